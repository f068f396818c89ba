using GameData;
using Package;
using STATUS = Package.WorldBossStatus.STATUS;

namespace Game;

/// <summary>The bosses of the whole server: when they come, how the fight stands, and who has done how much.</summary>
public class WorldBossUI : UIBase<WorldBossUI>
{
    private const int Title = 110047; // IconCode
    private const int HelpTitle = 7000001;
    private const int HelpText = 7000002;
    private const int PyramidHelpTitle = 288000101;
    private const int PyramidHelpText = 288000201;
    private const int HpText = 7000027;
    private const int HoursText = 7000013;
    private const int DayText = 7000014;
    private const int EveryDayText = 7000015; // the names of the days follow
    private const int NoWayText = 7000036;
    private const int Sunday = 7;
    private const uint LongestWait = 10000; // milliseconds
    private const float BloodWidth = 254;

    private ChoiceList<WorldBossUITabUnit, (ShiJieBOSSXinXi Row, STATUS Status)> tabs;
    private ListPool rankInfoPool;
    private RolePreview preview;
    private DamageRanking3UITabs damageRanking3UI_TopLeftTabs;
    private bool isDataReady;
    private bool isModelReady;
    private bool isShowRankByGameID;
    private List<RoleRankHurtInfo> mRankList = [];
    private List<RoleRankHurtInfo> mRankList_GameId = [];

    /// <summary>What the boss has lost.</summary>
    private long mRank_totalDamage;

    /// <summary>The chosen boss; 0 without one.</summary>
    public int CurDataID { get; private set; }

    private static bool IsCross => KuaFuActivityManager.Instance.IsInKuaFu;

    /// <param name="bossData">those without a row are left out</param>
    public void SetData(XDict<int, STATUS> bossData)
    {
        var bosses = bossData.Keys.Zip(bossData.Values).Select(static boss => (Row: WorldBossManager.GetShiJieBossXinXiByID(boss.First)!, Status: boss.Second))
            .Where(static boss => boss.Row != null).ToList();
        if (bosses.Count > 0)
        {
            tabs.Show(bosses);
        }
    }

    public void UpdateBossDetailInfo(
        int dataID,
        STATUS bossState,
        long bossHp,
        long bossHpLmt,
        List<RoleRankHurtInfo> rankList,
        List<RoleRankHurtInfo> rankList_GameId,
        RoleRankHurtInfo? myRankInfo)
    {
        if (dataID != CurDataID)
        {
            return;
        }
        mRank_totalDamage = Math.Max(0, bossHpLmt - bossHp);
        (mRankList, mRankList_GameId) = (rankList, rankList_GameId);
        SetBossState(bossState);
        SetBossHp(bossHp, bossHpLmt);
        SetRankInfo();
        SetMyRankInfo(myRankInfo);
        isDataReady = true;
        CheckInitBossInfoEnd();
    }

    /// <summary>The player goes to the fight.</summary>
    public void Hide()
    {
        Show(false);
        UIStackManager.Instance.PopTownUI();
    }

    protected override void InitUI()
    {
        base.InitUI();
        tabs = new(FindComponent<ListPool>("WorldBossUITabUnitList"), static (tab, boss) => tab.SetData(boss.Row, boss.Status), OnClickTabBtn);
        rankInfoPool = FindComponent<ListPool>("WorldBossUIRankUnitList");
        preview = new RolePreview(FindComponent<RawImage>("WorldBossUIBossRawImage"), FindTransform("ImageTouchPlace").SceneObject);
        damageRanking3UI_TopLeftTabs = FindComponent<DamageRanking3UITabs>("DamageRanking3UITab");
        On("WorldBossUIDescBtn", OnClickDescBtn);
        On("WorldBossUIRewardBtn", () => WorldBossRewardUI.OpenView()?.SetData(CurDataID));
        On("WorldBossUIChallengeBtn", OnClickChallengeBtn);
    }

    protected override void AddListeners() => ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, ShowChosen); // it lives again

    protected override void OnEnable()
    {
        base.OnEnable();
        preview.Open();
        damageRanking3UI_TopLeftTabs.SceneObject.SetActive(IsCross);
        damageRanking3UI_TopLeftTabs.Show(IsCross, OnClickRanking3UITab);
        ShowPart("WorldBossUIRankBG", !IsCross);
    }

    protected override void OnDisable()
    {
        preview.Close();
        WaitUI.CloseUI(0);
        base.OnDisable();
    }

    /// <summary>Also when a view that covered it is gone: its picture was given up.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, back: KuaFuActivityManager.Instance.FindWayBack(this));
        ShowChosen();
    }

    private void ShowChosen()
    {
        if (tabs.Chosen is { Row: not null } boss)
        {
            OnClickTabBtn(boss);
        }
    }

    private static string GetBossTime(ShiJieBOSSXinXi row) =>
        row.OpenTime is [var start, var end, ..] ? Words.Of(HoursText, GetBossTimeDate(row.date), start, end) : "";

    private static string GetBossTimeDate(List<int> openDate)
    {
        var days = openDate.Where(static day => day is >= 0 and <= Sunday).Select(static day => day == 0 ? Sunday : day).Distinct().ToList();
        return days.Count is 0 or Sunday ? Words.Of(EveryDayText) : string.Join("，", days.Select(static day => Words.Of(DayText, Words.Of(EveryDayText + day))));
    }

    private static int ShareOf(long damage, long total) => total == 0 ? (damage > 0 ? 100 : 0) : (int)Math.Clamp(damage * 100.0 / total, 0, 100);

    private static string NameOf(RoleRankHurtInfo info, bool isByServer) => info.game_id switch
    {
        <= 0 => info.name,
        var server when isByServer => LoginManager.Instance.GetServerInfoNameByID(server, false),
        var server => $"{info.name}({LoginManager.Instance.GetServerInfoNameByID(server, true)})",
    };

    /// <summary>The screen waits until the boss stands there and the server has told how it is.</summary>
    private void OnClickTabBtn((ShiJieBOSSXinXi Row, STATUS Status) boss)
    {
        var row = boss.Row;
        CurDataID = row.Id;
        isDataReady = false;
        isModelReady = GameTables.Instance.Row<AvatarModel>(row.ModelId) == null;
        WaitUI.OpenUI(LongestWait);
        SetText("WorldBossUIBossName", Words.Of(row.nameId));
        SetText("WorldBossUIBossTime", GetBossTime(row));
        preview.ShowBoss(row.ModelId, row.modelOffset, row.modelAngle, () =>
        {
            isModelReady = true;
            CheckInitBossInfoEnd();
        });
        WorldBossManager.Instance.GetBossDetailInfo(CurDataID);
    }

    private void CheckInitBossInfoEnd()
    {
        if (isDataReady && isModelReady)
        {
            WaitUI.CloseUI(0);
        }
    }

    private void SetBossState(STATUS status)
    {
        ShowPart("WorldBossUIBossQuestionMark", status == STATUS.NotAppear);
        ShowPart("WorldBossUIBossKillMark", status == STATUS.BeKill);
        ShowPart("WorldBossUIBossNotKillMark", status == STATUS.NotBeKill);
        ShowPart("WorldBossUIBossBlood", status == STATUS.Appear);
        ShowPart("WorldBossUIChallengeBtn", status == STATUS.Appear);
    }

    private void SetBossHp(long hp, long hpLmt)
    {
        var bar = FindComponent<RectTransform>("WorldBossUIBossBloodFG");
        var share = hp == 0 || hpLmt == 0 ? 0 : Math.Min(1, (double)hp / hpLmt);
        bar.SizeDelta = bar.SizeDelta with { X = (float)(share * BloodWidth) };
        SetText("WorldBossUIBossBloodText", Words.Of(HpText, AttrUtility.GetAttrValueDisplay(AttrType.Hp, hp), AttrUtility.GetAttrValueDisplay(AttrType.Hp, hpLmt)));
    }

    private void SetRankInfo()
    {
        var list = isShowRankByGameID ? mRankList_GameId : mRankList;
        ShowPart("WorldBossUIRankInfo", list.Count > 0);
        ShowPart("WorldBossUINoRank", list.Count == 0);
        rankInfoPool.Create(list.Count, place => rankInfoPool.GetItemComponent<WorldBossUIRankUnit>(place).SetData(
            place + 1, NameOf(list[place], isShowRankByGameID), list[place].hurt, ShareOf(list[place].hurt, mRank_totalDamage)));
    }

    private void SetMyRankInfo(RoleRankHurtInfo? info)
    {
        var hasFought = info is { rank: > 0, hurt: > 0 };
        ShowPart("WorldBossUIMyRankInfoNoData", !hasFought);
        ShowPart("WorldBossUIMyRankInfoHasData", hasFought);
        if (hasFought)
        {
            FindComponent<WorldBossUIRankUnit>("WorldBossUIMyRankInfoHasData")
                .SetData(info!.rank, NameOf(info, false), info.hurt, ShareOf(info.hurt, mRank_totalDamage));
        }
    }

    private void OnClickRanking3UITab(bool isByServer)
    {
        if (isShowRankByGameID != isByServer)
        {
            isShowRankByGameID = isByServer;
            SetRankInfo();
        }
    }

    private static void OnClickDescBtn()
    {
        var isPyramid = PyramidGangFightManager.Instance.IsKuaFu;
        SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, isPyramid ? PyramidHelpTitle : HelpTitle, isPyramid ? PyramidHelpText : HelpText);
    }

    private void OnClickChallengeBtn()
    {
        if (IsCross)
        {
            WorldBossManager.Instance.EnterWorldBoss(CurDataID);
        }
        else if (WorldBossManager.Instance.NavToBoss(CurDataID))
        {
            Hide();
        }
        else
        {
            Toast.Show(NoWayText);
        }
    }
}
