/*
 * Counts down the seconds in which a fallen role may get up, and offers buying and leaving as
 * buttons. The opener calls SetCountDown, ShowBuyBtn and ShowExitBtn, each of which stores its
 * callback and updates its widgets. From then on the second event lowers restSecond, and the end
 * callback runs when it reaches 0. Both button operations finish by placing the buttons anew, so
 * they can be called in either order. Disabling the view drops all three callbacks.
 */
namespace Game;

/// <summary>
/// The player's role has fallen where it may get up again: seconds that run out, and up to two ways on. Who opens the view
/// says what they do, and closes it.
/// </summary>
public class GlobalReliveUI : UIBase<GlobalReliveUI>
{
    private const int CostText = 505187;

    private ReliveDigits digits;
    private Text GlobalReliveUITip;
    private SceneObject GlobalReliveUIBuy;
    private SceneObject GlobalReliveUIBuyInfo;
    private Text GlobalReliveUIBuyInfoText;
    private Image GlobalReliveUIBuyInfoIcon;
    private SceneObject GlobalReliveUIExit;
    private Vector3 GlobalReliveUIBtnSlot0;
    private Vector3 GlobalReliveUIBtnSlot1;
    private Vector3 GlobalReliveUIBtnSlot2;
    /// <summary>
    /// Seconds still to go; below 1 the count-down is over and further ticks are ignored.
    /// </summary>
    private int restSecond;

    public Action? countDownEndCallBack { get; set; }

    public Action? buyBtnCallBack { get; set; }

    public Action? exitBtnCallBack { get; set; }

    /// <summary>
    /// Stores the callback before testing the time, because a start with less than 1 second calls
    /// it at once instead of waiting for a tick.
    /// </summary>
    public void SetCountDown(int second, Action? theCountdownEndCallBack)
    {
        restSecond = second;
        countDownEndCallBack = theCountdownEndCallBack;
        digits.Show(restSecond);
        if (restSecond < 1)
        {
            countDownEndCallBack?.Invoke();
        }
    }

    /// <param name="itemID">what it costs; 0 for nothing</param>
    public void ShowBuyBtn(bool isShow, Action? theBuyBtnCallBack, int itemID, long count)
    {
        buyBtnCallBack = theBuyBtnCallBack;
        GlobalReliveUIBuy.SetActive(isShow);
        // The price is switched apart from the button, so a free revival shows the button alone.
        GlobalReliveUIBuyInfo.SetActive(itemID > 0);
        if (itemID > 0)
        {
            GlobalReliveUIBuyInfoText.Content = Words.Of(CostText, count);
            ResourceManager.SetSprite(GlobalReliveUIBuyInfoIcon, GameDataUtils.GetItemIcon(itemID));
        }
        // Must follow SetActive, since the places depend on which buttons are switched on.
        UpdateBtnPosition();
    }

    public void ShowExitBtn(bool isShow, Action? theExitBtnCallBack)
    {
        exitBtnCallBack = theExitBtnCallBack;
        GlobalReliveUIExit.SetActive(isShow);
        UpdateBtnPosition();
    }

    public void ShowTip(bool isShow, string text)
    {
        GlobalReliveUITip.SceneObject.SetActive(isShow);
        GlobalReliveUITip.Content = text;
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);

    protected override void InitUI()
    {
        base.InitUI();
        digits = new ReliveDigits(this, nameof(GlobalReliveUI));
        GlobalReliveUITip = FindComponent<Text>("GlobalReliveUITip");
        GlobalReliveUIBuy = FindTransform("GlobalReliveUIBuy").SceneObject;
        GlobalReliveUIBuyInfo = FindTransform("GlobalReliveUIBuyInfo").SceneObject;
        GlobalReliveUIBuyInfoText = FindComponent<Text>("GlobalReliveUIBuyInfoText");
        GlobalReliveUIBuyInfoIcon = FindComponent<Image>("GlobalReliveUIBuyInfoIcon");
        GlobalReliveUIExit = FindTransform("GlobalReliveUIExit").SceneObject;
        // The slots serve only as marks; their local positions are read once and later given to
        // the buttons.
        GlobalReliveUIBtnSlot0 = PlaceOf("GlobalReliveUIBtnSlot0");
        GlobalReliveUIBtnSlot1 = PlaceOf("GlobalReliveUIBtnSlot1");
        GlobalReliveUIBtnSlot2 = PlaceOf("GlobalReliveUIBtnSlot2");
        // Both handlers look up their callback at the click, so the opener may set it later, and a
        // click without one does nothing.
        OnSingle("GlobalReliveUIBuyBtn", () => buyBtnCallBack?.Invoke());
        On("GlobalReliveUIExitBtn", () => exitBtnCallBack?.Invoke());
    }

    /// <summary>The next death brings its own.</summary>
    protected override void OnDisable()
    {
        // Otherwise a button or tick could still call what was meant for the previous death.
        countDownEndCallBack = buyBtnCallBack = exitBtnCallBack = null;
        base.OnDisable();
    }

    private Vector3 PlaceOf(string slot) => FindTransform(slot).LocalPosition;

    private void OnSecondPast()
    {
        // Seconds don't count while the view is hidden. The test for less than 1 also keeps the
        // end callback from running again on each later tick.
        if (!SceneObject.ActiveInHierarchy || restSecond < 1)
        {
            return;
        }
        // From 2, the first tick shows 1 and the second shows 0 and calls the end callback.
        restSecond--;
        digits.Show(restSecond);
        if (restSecond < 1)
        {
            countDownEndCallBack?.Invoke();
        }
    }

    private void UpdateBtnPosition()
    {
        // ActiveSelf asks for the button's own switch, so the result is right even while a parent
        // is inactive.
        var areBoth = GlobalReliveUIBuy.ActiveSelf && GlobalReliveUIExit.ActiveSelf;
        // Together, exit takes slot 1 and buying slot 2; a button on its own takes slot 0. With
        // only one shown, the hidden one lies on slot 0 too, which nobody sees.
        GlobalReliveUIExit.Transform.LocalPosition = areBoth ? GlobalReliveUIBtnSlot1 : GlobalReliveUIBtnSlot0;
        GlobalReliveUIBuy.Transform.LocalPosition = areBoth ? GlobalReliveUIBtnSlot2 : GlobalReliveUIBtnSlot0;
    }
}
