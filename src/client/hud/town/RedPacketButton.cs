namespace Game;

/// <summary>The red packets that wait for the role. They run on the server's clock, and one is opened at a time.</summary>
public class RedPacketButton : BaseUIBehaviour
{
    private const int ClickPause = 2;

    private Text TextRedBagTime;
    private TimeCountDown? redBagTimeCoundDown;
    private TimeCountDown? redBagTimeCD;
    private bool isCanClickRedBag = true;
    private int redBagBtnFxID;
    private int redBagBtnFxID2;

    public void Show()
    {
        var isActive = RedBagManager.Instance.CheckRedBagActive() && !TownUI.IsBarred;
        Utils.SetTransformZOn(FindTransform("RedBagBtn"), isActive);
        Attention.Draw(ref redBagBtnFxID, isActive, FindTransform("RedBagBtnEffect"), 4507, 1997, scale: 1.5f);
        Attention.Draw(ref redBagBtnFxID2, isActive, FindTransform("RedBagBtnEffect2"), 4506, 2000, scale: 3.5f);
        SetText("RedBagCountLab", $"{RedBagManager.Instance.GetRedBagNum()}");
        CheckRedBagTime();
    }

    public void EndEffects()
    {
        Attention.End(ref redBagBtnFxID);
        Attention.End(ref redBagBtnFxID2);
    }

    public void Hide()
    {
        redBagTimeCoundDown?.Dispose();
        redBagTimeCD?.Dispose();
        redBagTimeCoundDown = redBagTimeCD = null;
        isCanClickRedBag = true;
        EndEffects();
    }

    protected override void InitUI()
    {
        TextRedBagTime = FindComponent<Text>("RedBagTimeLab");
        On("RedBagBtn", OnClickRedBagBtn);
    }

    protected override void AddListeners() => Listen(EventNames.RedBagFresh, Show);

    private void OnClickRedBagBtn()
    {
        if (isCanClickRedBag)
        {
            isCanClickRedBag = false;
            SetRedBagTimeCoundDown();
            RedBagManager.Instance.SendGetRedPacketReq();
        }
    }

    private void SetRedBagTimeCoundDown()
    {
        redBagTimeCD?.Dispose();
        redBagTimeCD = new TimeCountDown(ClickPause, TimeFormat.SECOND, null!, () => isCanClickRedBag = true, true);
    }

    private void CheckRedBagTime()
    {
        redBagTimeCoundDown?.Dispose();
        TextRedBagTime.Content = "";
        var seconds = RedBagManager.Instance.GetRedBagLeftTime();
        redBagTimeCoundDown = seconds < 1 ? null : new TimeCountDown(
            seconds,
            TimeFormat.HHMMSS,
            () => TextRedBagTime.Content = redBagTimeCoundDown!.GetTime(),
            () => TextRedBagTime.Content = "",
            true);
    }
}
