/*
 * Holds the frame of the result window: its texts, buttons, sign and count-down. InitUI finds the
 * widgets and has FindRewards do the same for the rewards. OnEnable then writes the battle time as
 * a default, which the fill operations may replace, so they belong after it. PlayAnimation picks
 * the backgrounds and starts the sign with a short delay. Button clicks go to the callbacks that
 * the opener has set, and OnDisable stops everything that still runs on a timer.
 */
namespace Game;

/// <summary>
/// The window at the end of nearly every fight. The mode that has ended opens it, fills it with one of its fill operations
/// and says what its buttons do; the window itself leaves nothing and asks the server nothing.
/// </summary>
public partial class CommonBattlePassUI : UIBase<CommonBattlePassUI>
{
    private const int PassTimeText = 501004;

    /// <summary>Milliseconds until the sign bursts in.</summary>
    private const uint SignDelay = 50;

    /// <summary>
    /// Used for the sign and also for the effect on the divine weapon.
    /// </summary>
    private const int SignDepth = 2001;

    private Text norewardText;
    private Text passTimeText;
    private Text btnTipText;
    private Text btnExitText;
    private Text btnAgainText;
    private Text btnStatictisText;
    private Text btnMultipleText;
    private SceneObject btnExit;
    private SceneObject btnAgain;
    private SceneObject btnStatictis;
    private SceneObject btnMultiple;
    private SceneObject passTimeTrans;
    private SceneObject currentStageTrans;
    private ResultSign sign;
    /// <summary>
    /// Kept so that a second PlayAnimation or the closing of the window can cancel a sign that
    /// hasn't burst in yet.
    /// </summary>
    private uint signTimer;
    /// <summary>
    /// Shares its line with BtnTipTextContent: each tick overwrites that text, and stopping a
    /// running count-down empties it.
    /// </summary>
    private ExitCountDown countDown;

    /// <summary>
    /// Runs after the window has closed, when the player clicks the exit button. The count-down has
    /// an end action of its own.
    /// </summary>
    public Action? ExitCallback { get; set; }

    public Action? AgainCallback { get; set; }

    /// <summary>The player pays for a multiple of the reward.</summary>
    public Action? MultipleCallback { get; set; }

    public Action? HookRewardCallback { get; set; }

    public bool BtnExitVisibility { get => btnExit.ActiveSelf; set => btnExit.SetActive(value); }

    public bool BtnAgainVisibility { get => btnAgain.ActiveSelf; set => btnAgain.SetActive(value); }

    public bool BtnStatictisVisibity { get => btnStatictis.ActiveSelf; set => btnStatictis.SetActive(value); }

    public bool BtnMultipleVisibility { get => btnMultiple.ActiveSelf; set => btnMultiple.SetActive(value); }

    /// <summary>The line under the buttons; a count-down writes into it.</summary>
    public bool BtnTipTextVisibility { get => btnTipText.SceneObject.ActiveSelf; set => btnTipText.SceneObject.SetActive(value); }

    public bool PassTimeVisibility { get => passTimeTrans.ActiveSelf; set => passTimeTrans.SetActive(value); }

    public bool CurrentStageVisibility { get => currentStageTrans.ActiveSelf; set => currentStageTrans.SetActive(value); }

    public string BtnExitContent { get => btnExitText.Content; set => btnExitText.Content = value; }

    public string BtnAgainContent { get => btnAgainText.Content; set => btnAgainText.Content = value; }

    public string BtnStatictisContent { get => btnStatictisText.Content; set => btnStatictisText.Content = value; }

    public string BtnMultipleTextContent { get => btnMultipleText.Content; set => btnMultipleText.Content = value; }

    public string BtnTipTextContent { get => btnTipText.Content; set => btnTipText.Content = value; }

    public string PassTimeTextContent { get => passTimeText.Content; set => passTimeText.Content = value; }

    /// <summary>Why there is no reward.</summary>
    public string NoRewardTipText { get => norewardText.Content; set => norewardText.Content = value; }

    /// <summary>
    /// Only Lose brings the gloomy backgrounds; every other type gets the bright ones. The old sign
    /// and its pending timer go first, so two calls within 50 milliseconds show only the later
    /// sign.
    /// </summary>
    public void PlayAnimation(InstanceResultType type)
    {
        ShowBackgrounds(type == InstanceResultType.Lose);
        sign.Clear();
        TimerHeap.DelTimer(signTimer);
        signTimer = TimerHeap.AddTimer(SignDelay, 0, () => sign.Play(type));
    }

    /// <summary>Leaves by itself after some seconds, unless the player does.</summary>
    public void OnCountDownToExit(int countTime, Action? countDownEndAction) => countDown.Start(countTime, countDownEndAction);

    /// <summary>
    /// Does nothing when no count-down runs, so the line then keeps its text.
    /// </summary>
    public void StopCountDown() => countDown.Stop();

    protected override void InitUI()
    {
        base.InitUI();
        norewardText = FindComponent<Text>("NoRewardText");
        passTimeText = FindComponent<Text>("PassTimeNum");
        btnTipText = FindComponent<Text>("BtnTipText");
        btnExitText = FindComponent<Text>("BtnExitName");
        btnAgainText = FindComponent<Text>("BtnAgainName");
        btnStatictisText = FindComponent<Text>("BtnStatisticsName");
        btnMultipleText = FindComponent<Text>("BtnMultipleName");
        btnExit = FindButton("BtnExit", OnClickExit);
        // The callback is read at the click, not here. It can therefore be set or exchanged after
        // InitUI, and a click without one does nothing.
        btnAgain = FindButton("BtnAgain", () => AgainCallback?.Invoke());
        btnStatictis = FindButton("BtnStatistics", () => countDown.OpenStatistics());
        btnMultiple = FindButton("BtnMultiple", () => MultipleCallback?.Invoke());
        FindButton("HookRewardsBtn", () => HookRewardCallback?.Invoke());
        passTimeTrans = FindTransform("PassTime").SceneObject;
        currentStageTrans = FindTransform("CurrentStage").SceneObject;
        // Must come after btnTipText has been found, because the count-down receives that text
        // here and keeps writing into it.
        countDown = new ExitCountDown(btnTipText);
        sign = new ResultSign(FindTransform("FXRoot"), nameof(CommonBattlePassUI), SignDepth);
        FindRewards();
    }

    protected override void AddListeners()
    {
        // This way out closes the window without the loading view and without ExitCallback.
        Listen(EventNames.ExitExperienceSuccess, Close);
        // The doubled experience appears only on this event, not at the click on the button.
        Listen(EventNames.GetExperienceCopyRewardRes, RefreshMultReward);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Overwrites whatever the line held before, so a mode with its own time or text must set
        // it after the window is enabled.
        PassTimeTextContent = PassTime(BattleTimeManager.Instance.UsedTime);
    }

    protected override void OnDisable()
    {
        // A count-down left running would still call its end action for a window that is gone. The
        // sign's timer is deleted before the sign is cleared, so that it can't bring the sign
        // back.
        countDown.Stop();
        TimerHeap.DelTimer(signTimer);
        sign.Clear();
        base.OnDisable();
    }

    /// <param name="isGloomy">as after a defeat</param>
    private void ShowBackgrounds(bool isGloomy)
    {
        // Each side has two objects, such as BackgroundL and BackgroundL2, of which exactly one is
        // switched on.
        foreach (var name in (ReadOnlySpan<string>)["BackgroundL", "BackgroundR"])
        {
            FindTransform(name).SceneObject.SetActive(!isGloomy);
            FindTransform(name + "2").SceneObject.SetActive(isGloomy);
        }
    }

    /// <summary>
    /// Sets the click handler in place of any earlier one and returns the button's object, through
    /// which the visibility properties switch it.
    /// </summary>
    private SceneObject FindButton(string name, Action onClick)
    {
        var button = FindComponent<ButtonCustom>(name);
        button.onClickCustom = _ => onClick();
        return button.SceneObject;
    }

    private void OnClickExit()
    {
        // Taken before Close, so the callback that runs last is the one that was set at the click,
        // whatever closing changes.
        var leave = ExitCallback;
        LoadingUIView.Open(false);
        Close();
        leave?.Invoke();
    }
}
