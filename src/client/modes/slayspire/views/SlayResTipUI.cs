using Package;

namespace Game;

/// <summary>An ore point of somebody else, and the way to take it from him.</summary>
public class SlayResTipUI : UIBase<SlayResTipUI>
{
    private const int TitleText = 205000011;
    private const int QualityText = 205000012;
    private const int WaitText = 205000016;

    private const int IsFree = 0;

    /// <summary>From plain to the best.</summary>
    private const int Qualities = 4;

    private TimeCountDown? m_timeCountDown;
    private Action? m_action;

    /// <param name="action">goes to fight for it</param>
    public static void OpenSlayResTipUI(KillingTowerClickCaptureButtonRes data, Action action) => OpenView()?.SetData(data, action);

    public static string GetNameByQuality(int qua) => qua is >= 0 and < Qualities ? Words.Of(QualityText + qua) : "";

    /// <summary>The heading of an ore point.</summary>
    public static string TitleOf(int quality) => TextColorMgr.GetColorByQuality(Words.Of(TitleText, GetNameByQuality(quality)), quality + 1);

    public void SetData(KillingTowerClickCaptureButtonRes data, Action action)
    {
        m_action = action;
        SetPlunderState(data.status);
        DisplayCountDown(data.captureCoolTime);
        SetText("PlayerName", data.captureName);
        SetText("Title", TitleOf(data.quality));
        FindComponent<ListPool>("SlayRewardList").ShowOre(data.unitItemInfo);
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("PlunderBtn", OnClickPlunderBtn);
    }

    protected override void OnDisable()
    {
        m_timeCountDown?.Dispose();
        m_timeCountDown = null;
        base.OnDisable();
    }

    private void SetPlunderState(int status)
    {
        ShowPart("PlunderBtn", status == IsFree);
        ShowPart("CountDown", status != IsFree);
    }

    /// <param name="count">seconds in which nobody may take it</param>
    private void DisplayCountDown(int count)
    {
        m_timeCountDown?.Dispose();
        m_timeCountDown = null;
        if (count > 0)
        {
            m_timeCountDown = new TimeCountDown(count, TimeFormat.HHMMSS, ShowTime, () => SetPlunderState(IsFree), true);
            ShowTime();
        }
    }

    private void ShowTime() => SetText("CountDown", Words.Of(WaitText, m_timeCountDown?.GetTime() ?? ""));

    private void OnClickPlunderBtn()
    {
        m_action?.Invoke();
        Close();
    }
}
