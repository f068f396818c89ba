using GameData;
using Package;

namespace Game;

/// <summary>
/// The fight for experience: its entries of the day, its blessings and its reward. For the views it also knows where the other
/// special fights have their data.
/// </summary>
public sealed class SpecialFightManager : BaseSubSystemManager
{
    private const int MostBuffs = 10;
    private const int NoMoreBuffsText = 502323;

    private static readonly int[] Systems = [SystemID.SpecialOfGuard, SystemID.SpecialOfEscort, SystemID.SpecialOfAttack, SystemID.ExpInstance];

    private SpecialFightCommonTableData commonData = new();

    /// <summary>Blessings for the next fight.</summary>
    private List<int> Waiting { get; } = [];

    private SpecialFightManager()
    {
    }

    public static SpecialFightManager Instance { get; } = new();

    /// <summary>Only the fight for experience is in it, from the first word of the server on.</summary>
    public Dictionary<SpecialFightMode, SpecialFightInfo> SFightInfo { get; } = [];

    /// <summary>Whose page the window showed last.</summary>
    public SpecialFightMode SelectDetailMode { get; set; }

    /// <summary>The window shows a page, and will show it again after a fight.</summary>
    public bool isInDetailPanel { get; set; }

    /// <summary>Blessings bought in the running fight for experience.</summary>
    public int CurBuffCount { get; private set; }

    public override void Init()
    {
        base.Init();
        commonData = SpecialFightCommonTableData.Read<FJingYanFuBenPeiZhi>(static row => row.num, static row => row.date);
    }

    public override void Release()
    {
        isInDetailPanel = false;
        ResetBuffs();
        SFightInfo.Clear();
        Waiting.Clear();
    }

    public void ResetBuffs() => CurBuffCount = 0;

    public SpecialFightInfo? GetFightInfo(SpecialFightMode mode) => SFightInfo.GetValueOrDefault(mode);

    /// <summary>A `SpecialFightInfo`, or the `DefendFightModeInfo` of one of the other three.</summary>
    public static object? GetSpecialFightInfo(SpecialFightMode mode) =>
        GetModeCroup(mode) == SpecialFightModeGroup.Defend ? DefendFightManager.Instance.GetModeInfo((DefendFightMode.DFMD)mode) : Instance.GetFightInfo(mode);

    public static SpecialFightCommonTableData? GetSpecialFightCommonTableData(SpecialFightMode mode) => GetModeCroup(mode) switch
    {
        SpecialFightModeGroup.Defend => DefendFightManager.Instance.GetSpecialFightCommonTableData((DefendFightMode.DFMD)mode),
        SpecialFightModeGroup.Expericence => Instance.commonData,
        _ => null,
    };

    /// <summary>The feature whose level opens it; 0 for none.</summary>
    public static int GetSystemIDByMode(SpecialFightMode mode) => Systems.ElementAtOrDefault((int)mode - 1);

    public static SpecialFightModeGroup GetModeCroup(SpecialFightMode mode) => mode switch
    {
        SpecialFightMode.Hold or SpecialFightMode.Protect or SpecialFightMode.Save => SpecialFightModeGroup.Defend,
        SpecialFightMode.Expericence => SpecialFightModeGroup.Expericence,
        _ => SpecialFightModeGroup.None,
    };

    public bool CanShowBuyExperienceTimesInDailyTask() => GetFightInfo(SpecialFightMode.Expericence) is { m_RestTimes: < 1 };

    /// <summary>Nobody can buy more, whatever the player's level.</summary>
    public bool IsFinishExperienceTimes() =>
        GetFightInfo(SpecialFightMode.Expericence)?.m_ExtendTimes >= VIPPrivilegeManager.Instance.GetMaxVipTimesByType(VIPPrivilegeType.ExpBuyTimes);

    public void OnBuyExperienceTimes()
    {
        if (GetFightInfo(SpecialFightMode.Expericence) is { m_ExtendTimes: var bought })
        {
            FurtherEntries.Ask(bought, GetAllowance(), commonData.priceList, ExtendExperienceTimeReq);
        }
    }

    /// <summary>After the last one the player hears that there are no more.</summary>
    public bool CanBuyBuff()
    {
        var count = InstanceManager.IsCurrentInBattle ? CurBuffCount : Waiting.Count;
        if (count < MostBuffs && GameTables.Instance.Row<FZengYibuffPeiZhi>(count + 1) != null)
        {
            return true;
        }
        Toast.Show(NoMoreBuffsText);
        return false;
    }

    /// <summary>One at a time.</summary>
    public void BuyExperienceCopyBuffReq(int id)
    {
        if (CanBuyBuff() && !IsUnderWay<BuyExperienceCopyBuffReq>())
        {
            VitalSend(new BuyExperienceCopyBuffReq { id = id });
        }
    }

    /// <summary>Goes in, if nothing else that the player does stands against it.</summary>
    public void ChallengeExperienceReq() => InstanceManager.SecurityCheck(
        InstanceType.ExperienceCopy,
        static () => SendEntry(new ChallengeExperienceCopyReq()),
        null);

    public void ExtendExperienceTimeReq() => VitalSend(new ExtendExperienceCopyTimeReq());

    public void ExitExperienceReq(bool isDouble) => VitalSend(new ExitExperienceCopyReq { doubleReward = isDouble });

    public void SendGetExperienceCopyReward(bool isDouble) => VitalSend(new GetExperienceCopyRewardReq { doubleReward = isDouble });

    /// <summary>What a wave brings on the player's level.</summary>
    public long GetBatchExp(int batch) =>
        batch > 0
        && EntityWorld.Instance.EntSelf is { Lv: var level }
        && DataReader<FJingYanFuBenBoCi>.DataList.Find(wave => wave.id == batch) is { rewardId: var rule }
            ? DataReader<DiaoLuo>.DataList.Find(row => row.ruleId == rule && row.minLv == level)?.minNum ?? 0
            : 0;

    /// <summary>Of all waves up to this one.</summary>
    public long GetTotalExp(int batch) => Enumerable.Range(1, Math.Max(0, batch)).Sum(GetBatchExp);

    protected override void AddListener()
    {
        Answer<ExperienceCopyInfoNty>(InitExperienceFightData);
        Answer<ChallengeExperienceCopyRes>(_ =>
        {
            CurBuffCount = Waiting.Count;
            Waiting.Clear();
        });
        Answer<ExtendExperienceCopyTimeRes>(static _ => FurtherEntries.TellDailyTasks());
        Answer<ExitExperienceCopyRes>(_ =>
        {
            EventDispatcher.Broadcast(EventNames.ExitExperienceSuccess);
            ResetBuffs();
        }, InstanceManager.OnExitRefused);
        Answer<GetExperienceCopyRewardRes>(static _ => EventDispatcher.Broadcast(EventNames.GetExperienceCopyRewardRes));
        Answer<ResultExperienceCopyNty>(ExperienceCopyInstance.Instance.GetInstanceResult);
        Answer<BuyExperienceCopyBuffRes>(
            _ => KeepBuff(),
            static _ => EventDispatcher.Broadcast(EventNames.SpecialInstanceBuffFail));
    }

    private void InitExperienceFightData(ExperienceCopyInfoNty news)
    {
        SFightInfo[SpecialFightMode.Expericence] = new SpecialFightInfo
        {
            m_Mode = SpecialFightMode.Expericence,
            m_RestTimes = news.restChallengeTimes,
            m_ExtendTimes = news.extendTimes,
            m_InstanceID = commonData.dungeonID,
            m_BuffIds = Waiting,
        };
        EventDispatcher.Broadcast(EventNames.UpdateSpecialInstanceDetailUI);
        FurtherEntries.TellDailyTasks();
    }

    /// <summary>The server also tells so at the login of those that wait for the next fight.</summary>
    private void KeepBuff()
    {
        if (InstanceManager.IsCurrentInBattle)
        {
            CurBuffCount++;
            EventDispatcher.Broadcast(EventNames.BuySpecialBuffSuccess);
        }
        else
        {
            Waiting.Add(Waiting.Count + 1);
            EventDispatcher.Broadcast(EventNames.UpdateSpecialInstanceDetailUI);
        }
    }

    /// <summary>By the player's VIP level while its card runs; a trial adds its own.</summary>
    private static int GetAllowance()
    {
        var level = VIPManager.Instance.IsVIPPrivilegeOn() ? EntityWorld.Instance.EntSelf?.VipLv ?? 0 : 0;
        var allowances = GameTables.Instance.Row<FJingYanFuBenPeiZhi>("buyTimes")?.date ?? [];
        return allowances.ElementAtOrDefault(Math.Min(level, allowances.Count - 1))
            + (level < 1 && VIPManager.Instance.IsVIPCardOn() ? VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.ExpBuyTimes) : 0);
    }
}
