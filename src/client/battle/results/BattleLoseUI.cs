/*
 * Runs the window after a lost fight, from the sign and the screen effects to the way out. InitUI
 * finds the parts and wires the buttons; OnEnable then fills in the power and the advice and
 * starts the effects, which OnDisable takes back. The mode that opens the window sets the exit and
 * retry actions and may change the layout or start a countdown through the public methods. These
 * use parts found in InitUI, so they can't be called before it has run. A press on a piece of
 * advice notes the view for the town and then leaves like the exit button.
 */
using GameData;

namespace Game;

/// <summary>
/// A fight is lost: the role's power, and up to three ways to more of it. The mode that opens it says how the fight is left;
/// a way to more power is shown on arrival in town.
/// </summary>
public class BattleLoseUI : UIBase<BattleLoseUI>
{
    private const int SignDepth = 2151;
    private const int NoChallengeLeftText = 505067;

    // Units from the middle that labels and buttons stand at when they have company.
    private const float PowerShift = 150;
    private const float ExitShift = 110;

    /// <summary>Milliseconds until the rest appears below the sign.</summary>
    private const uint FadeDelay = 600;

    private const float FadeTime = 0.3f;

    /// <summary>
    /// One button for each way; their number limits how many ways can be shown.
    /// </summary>
    private readonly List<Transform> upBtns = [];
    private Text MyPowerValue;
    private Text RecommendPowerValue;
    private Transform myPower;
    private Transform recommendPower;
    private SceneObject title;
    private SceneObject noWays;
    private SceneObject btnAgain;
    private SceneObject btnDamageCal;
    private Transform btnExit;
    private BaseTweenAlphaBaseTime AnimationObjs;
    private ExitCountDown countDown;
    private ResultSign sign;
    /// <summary>
    /// Kept so that OnDisable can cancel a fade that hasn't begun.
    /// </summary>
    private uint timer;

    /// <summary>
    /// Runs after the window has closed. With null, leaving still opens the loading view and
    /// closes.
    /// </summary>
    public Action? BtnExitAction { get; set; }

    public Action? BtnAgainAction { get; set; }

    /// <summary>Challenges that are left today; below 0 for any number.</summary>
    public int RemainingTimes { get; set; } = -1;

    /// <summary>Who may try again at once needs no other way.</summary>
    public void ShowBtnAgainBtn(bool isShow)
    {
        btnAgain.SetActive(isShow);
        if (isShow)
        {
            // OnEnable fills the ways, so this has an effect only after it. Hiding the button
            // later doesn't bring them back.
            ShowWays([]);
        }
        ResourceManager.SetSprite(btnExit.GetComponent<Image>(), ButtonColorMgr.GetButton(isShow ? ButtonColorMgr.BTN.YELLOW : ButtonColorMgr.BTN.ORANGE));
        // Exit moves 110 to the right to make room for the other button, and returns to the middle
        // when it stands alone.
        btnExit.LocalPosition = btnExit.LocalPosition with { X = isShow ? ExitShift : 0 };
    }

    public void ShowBtnDamageCal(bool isShow) => btnDamageCal.SetActive(isShow);

    /// <summary>The power that the fight asks for, beside the role's own.</summary>
    public void ShowRecommendPower(bool isShow, int theRecommendPower)
    {
        recommendPower.SceneObject.SetActive(isShow);
        RecommendPowerValue.Content = theRecommendPower.ToString();
        // The role's own power moves 150 to the left when it has company and is centred otherwise.
        myPower.LocalPosition = myPower.LocalPosition with { X = isShow ? -PowerShift : 0 };
    }

    /// <summary>Closes by itself.</summary>
    /// <param name="countTime">seconds</param>
    public void OnCountDown(int countTime, Action? countDownEndAction) => countDown.Start(countTime, () =>
    {
        // The caller's action runs while the window is still open, unlike the exit action, which
        // runs after closing.
        countDownEndAction?.Invoke();
        Close();
    });

    public void StopCountDown() => countDown.Stop();

    protected override void InitUI()
    {
        base.InitUI();
        MyPowerValue = FindComponent<Text>("MyPowerValue");
        RecommendPowerValue = FindComponent<Text>("RecommendPowerValue");
        myPower = FindTransform("MyPower");
        recommendPower = FindTransform("RecommendPower");
        title = FindTransform("Title").SceneObject;
        noWays = FindTransform("NoWays").SceneObject;
        btnAgain = FindTransform("BtnAgain").SceneObject;
        btnExit = FindTransform("BtnExit");
        btnDamageCal = FindTransform("BtnDamageCal").SceneObject;
        AnimationObjs = FindComponent<BaseTweenAlphaBaseTime>("AnimationObjs");
        countDown = new ExitCountDown(FindComponent<Text>("CountDownText"));
        sign = new ResultSign(FindTransform("fxRoot"), nameof(BattleLoseUI), SignDepth);
        upBtns.AddRange(FindTransform("UpBtns"));
        FindComponent<ButtonCustom>("BtnExit").onClickCustom = _ => Leave();
        FindComponent<ButtonCustom>("BtnAgain").onClickCustom = _ => FightAgain();
        FindComponent<ButtonCustom>("BtnDamageCal").onClickCustom = _ => countDown.OpenStatistics();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Blank when there is no own role.
        MyPowerValue.Content = EntityWorld.Instance.EntSelf?.Fighting.ToString() ?? "";
        // Advice without a view is dropped after the lowest three are picked, so fewer than three
        // may remain: if one has none, two buttons show. FillUpBtn relies on this, since it takes
        // the view as given.
        ShowWays(StrongerManager.Instance.GetLowest3StrongerData().FindAll(static way => ViewOf(way.Type) != null));
        sign.Play(InstanceResultType.Lose);
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_BG_BLUR, true, 30f, 0f);
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, true);
        // Hidden at once, so that the rest can't be seen beside the sign during the 600
        // milliseconds before the fade.
        AnimationObjs.SetAlpha(0);
        timer = TimerHeap.AddTimer(FadeDelay, 0, () => AnimationObjs.TweenAlpha(0, 1, 0, FadeTime));
        GuideManager.Instance.StopGuideOfFinish();
    }

    protected override void OnDisable()
    {
        // Everything OnEnable started is ended here. The blur and the death effect are broadcast
        // to others and would otherwise stay on after the window is gone.
        countDown.Stop();
        TimerHeap.DelTimer(timer);
        sign.Clear();
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_BG_BLUR, false, 0f, 0f);
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, false);
        base.OnDisable();
    }

    /// <summary>The view that the town shows for each kind of advice; none for what has no view of its own.</summary>
    private static string? ViewOf(StrongerType type) => type switch
    {
        StrongerType.Equip => SceneLoadedUISetting.SHOW_EQUIP,
        StrongerType.EquipStrength => SceneLoadedUISetting.SHOW_EQUIPLEVEL,
        StrongerType.EquipStarUp => SceneLoadedUISetting.SHOW_EQUIPQUALITY,
        StrongerType.EquipEnchantment => SceneLoadedUISetting.SHOW_ENCHANTMENT,
        StrongerType.Gem => SceneLoadedUISetting.SHOW_GEMLEVEL,
        StrongerType.Wing => SceneLoadedUISetting.SHOW_WING,
        StrongerType.PetLevel => SceneLoadedUISetting.SHOW_PETLEVEL,
        StrongerType.PetUpgrade => SceneLoadedUISetting.SHOW_PETSTRA,
        StrongerType.GodSoldier => SceneLoadedUISetting.SHOW_GODSOLDIER,
        _ => null,
    };

    /// <summary>
    /// An empty list hides the title and all buttons and shows the notice instead. Surplus buttons
    /// are switched off, because they may be left from an earlier call.
    /// </summary>
    private void ShowWays(List<StrongerInfoData> ways)
    {
        title.SetActive(ways.Count > 0);
        noWays.SetActive(ways.Count == 0);
        for (var i = 0; i < upBtns.Count; i++)
        {
            upBtns[i].SceneObject.SetActive(i < ways.Count);
            if (i < ways.Count)
            {
                FillUpBtn(upBtns[i], ways[i].Type);
            }
        }
    }

    private void FillUpBtn(Transform button, StrongerType type)
    {
        // Without a row the button keeps its old icon and caption but still gets its action.
        if (DataReader<BianQiangJieMianPeiZhi>.Get((int)type) is { } row)
        {
            ResourceManager.SetSprite(button.Find("Icon")!.GetComponent<Image>(), GameDataUtils.GetIcon(row.icon2));
            button.Find("Caption")!.GetComponent<Text>()!.Content = Words.Of(row.name2);
        }
        // Assigned, not added, so that a button filled again leads only to its newest way.
        button.GetComponent<ButtonCustom>()!.onClickCustom = _ =>
        {
            // Both are set before leaving, because the town reads them on arrival.
            SceneLoadedUIManager.Instance.IsFromBattleClick = true;
            SceneLoadedUISetting.CurrentType = ViewOf(type)!;
            Leave();
        };
    }

    private void Leave()
    {
        // Read before closing, so that it still runs if the property changes while the window
        // closes.
        var leave = BtnExitAction;
        LoadingUIView.Open(false);
        Close();
        leave?.Invoke();
    }

    private void FightAgain()
    {
        // Only exactly 0 stops the retry, and the window then stays open. The default of -1
        // passes, as does any number above 0.
        if (RemainingTimes == 0)
        {
            Toast.Show(NoChallengeLeftText);
            return;
        }
        Close();
        BtnAgainAction?.Invoke();
    }
}
