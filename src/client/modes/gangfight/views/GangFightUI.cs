namespace Game;

/// <summary>The hall of the gang fights: the longest rows of victories, the player's own numbers, and how long it is open.</summary>
public class GangFightUI : UIBase<GangFightUI>
{
    private const int Title = 110016;
    private const int CrossTitle = 92000015;
    private const int FirstRowText = 505004;
    private const int UnitText = 505008;
    private const int StreakText = 505014;
    private const int WinsText = 510108;
    private const int HoursText = 510115;
    private const int LeftText = 510116;
    private const int Rows = 3;

    /// <summary>From the first place on.</summary>
    private static readonly string[] Places = ["Gold", "Silver", "Copper"];

    private TimeCountDown? remainTimeCD;

    private static GangFightManager Manager => GangFightManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnStart", OnClickBtnStart);
        On("BtnGangFightReport", OnClickBtnGangFightReport);
        for (var row = 1; row <= Rows; row++)
        {
            SetText($"TextRow{row}", Words.Of(FirstRowText + row - 1));
            SetText($"Text{row}Unit", Words.Of(UnitText));
        }
        foreach (var place in Places)
        {
            SetText($"Text{place}Title", Words.Of(StreakText));
        }
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetGangFightPersonalInfo, ShowNumbers);
        Listen(EventNames.OnGetCombatWinRankingsInfo, ResetCombatWinRankingsInfo);
        Listen(EventNames.CloseGangfight, RefreshGangFightActivityTime);
        ListenWhileShown(EventNames.ActivityAnnounce, RefreshGangFightActivityTime);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, Manager.QueryCombatWinRankingsInfo);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, KuaFuActivityManager.Instance.IsInKuaFu ? CrossTitle : Title);
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI(GangFightInstance.GangFightInstanceDataID);
        Manager.QueryCombatWinRankingsInfo();
        Manager.QueryFightRecordInfo();
        ShowNumbers();
        RefreshGangFightActivityTime();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StopCounting();
    }

    public static void OnClickBtnStart()
    {
        if (Manager.CheckGangFightIsOpen())
        {
            Manager.SendStartGangFight();
        }
        else
        {
            Toast.ShowNotNow();
        }
    }

    public static void OnClickBtnGangFightReport() => (LinkNavigationManager.OpenInFrontOfTown("BattleLogUI") as BattleLogUI)?.RefreshUI();

    private void ShowNumbers()
    {
        SetText("Text1Num", $"{Manager.historyCombatWin}");
        SetText("Text2Num", $"{Manager.topCombatWin}");
        SetText("Text3Num", $"{Manager.totalWin}");
    }

    private void ResetCombatWinRankingsInfo()
    {
        foreach (var (place, item) in Places.Zip(Manager.CombatWinRankingsItems))
        {
            ShowPart("HavePerson" + place, true);
            ShowPart("NoPerson" + place, false);
            ShowPart($"Text{place}Title", true);
            SetText($"Text{place}Name", item.name);
            SetText($"Text{place}Lv", $"Lv.{item.lv}");
            SetText("TextNum" + place, item.winCount + Words.Of(WinsText));
            FindComponent<DressedModel>("ImageHead" + place).Show(ExteriorArithmeticUnit.Guess(item.modelId, item.lv));
        }
    }

    private void RefreshGangFightActivityTime() =>
        SetRemainTimeCD(Manager.CheckGangFightIsOpen() ? (int)(Manager.dateTimeClose - GangFightManager.severTime).TotalSeconds : 0);

    private void SetRemainTimeCD(int remainTime)
    {
        StopCounting();
        if (remainTime < 1)
        {
            SetGangFightOpenTime();
            return;
        }
        remainTimeCD = new TimeCountDown(remainTime, TimeFormat.HHMMSS, ShowLeft, RefreshGangFightActivityTime, true);
        ShowLeft();
    }

    private void ShowLeft() => SetText("TextTimeLessDes", Words.Of(LeftText).Replace("{s1}", remainTimeCD!.GetTime()));

    private void SetGangFightOpenTime() =>
        SetText("TextTimeLessDes", Words.Of(HoursText).Replace("{s1}", $"{Manager.openTime}-{Manager.closeTime}"));

    private void StopCounting()
    {
        remainTimeCD?.Dispose();
        remainTimeCD = null;
    }
}
