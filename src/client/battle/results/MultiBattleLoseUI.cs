/*
 * Runs the result window of a lost fight, whose two buttons and countdown all leave through
 * CloseWith. InitUI builds the countdown and wires the buttons, so it must have run before
 * OnCountDown, StopCountDown or OnDisable touches the countdown.
 */
namespace Game;

/// <summary>A fight of several players is lost. It leaves by itself after a while, if it is told to.</summary>
public class MultiBattleLoseUI : UIBase<MultiBattleLoseUI>
{
    private ExitCountDown countDown;

    public Action? exitCallBack { get; set; }

    public Action? againCallBack { get; set; }

    public void ShowButton(bool isShowExitBtn, bool isShowAgainBtn, bool isShowCountDown)
    {
        FindTransform("BtnExit").SceneObject.SetActive(isShowExitBtn);
        FindTransform("BtnNext").SceneObject.SetActive(isShowAgainBtn);
        FindTransform("countDownText").SceneObject.SetActive(isShowCountDown);
    }

    /// <param name="countTime">seconds</param>
    public void OnCountDown(int countTime, Action? countDownEndAction) => countDown.Start(countTime, () => CloseWith(countDownEndAction));

    public void StopCountDown() => countDown.Stop();

    protected override void InitUI()
    {
        base.InitUI();
        countDown = new ExitCountDown(FindComponent<Text>("countDownText"));
        // The callback is read at the press, not here, so the opener may set exitCallBack after
        // InitUI; the same holds for againCallBack.
        FindComponent<ButtonCustom>("BtnExit").onClickCustom = _ => CloseWith(exitCallBack);
        FindComponent<ButtonCustom>("BtnNext").onClickCustom = _ => CloseWith(againCallBack);
    }

    protected override void OnDisable()
    {
        // A count left running would end after the window is gone and go through CloseWith once
        // more.
        countDown.Stop();
        base.OnDisable();
    }

    private void CloseWith(Action? follow)
    {
        Close();
        follow?.Invoke();
    }
}
