using GameData;
using Package;

namespace Game;

/// <summary>The talents of the role's career, in zones by level, and the points to learn them.</summary>
public class RoleTalentManager : BaseSubSystemManager, ISkillExtender
{
    /// <summary>Stands for the points among the items of a price.</summary>
    public const int TALENT_POINT_ITEM_ID = 1014;

    public static RoleTalentManager Instance { get; } = new();

    public List<RoleTalentInfo> RoleTalentInfos { get; } = [];

    public int TalentPoint { get; private set; }

    public int ResetTalentCount { get; private set; }

    /// <summary>There is something to learn for the points that are left.</summary>
    public bool TalentPointBadge => TalentPoint > 0 && SystemOpenManager.IsSystemOn(SystemID.RoleTalent)
        && ListProfessionTalent.Exists(row => row.lv == GetLevel(row.id) && row.nextLv > row.lv && GetPointsFor(row) <= TalentPoint && IsUpgradeCan(row));

    /// <summary>All levels of all talents of the career.</summary>
    public static List<Talent> ListProfessionTalent => DataReader<Talent>.DataList.FindAll(row => row.job == EntityWorld.Instance.EntSelf?.TypeID);

    /// <summary>By the level that the role needs for their first step.</summary>
    public static List<IGrouping<int, int>> ZoneToTalent =>
        [.. ListProfessionTalent.DistinctBy(static row => row.id).GroupBy(static row => row.minRoleLv, static row => row.id)];

    public override void Release()
    {
        RoleTalentInfos.Clear();
        (TalentPoint, ResetTalentCount) = (0, 0);
    }

    /// <summary>0 for one that isn't learned yet.</summary>
    public int GetLevel(int cfgId) => RoleTalentInfos.Find(talent => talent.cfgId == cfgId)?.lv ?? 0;

    public static Talent? GetData(int cfgId, int level) => DataReader<Talent>.DataList.Find(row => row.id == cfgId && row.lv == level);

    public Talent? GetDataCurrent(int cfgId) => GetData(cfgId, GetLevel(cfgId));

    public static int GetMaxLevel(int cfgId) => DataReader<Talent>.DataList.Find(row => row.id == cfgId && row.nextLv <= row.lv)?.lv ?? 0;

    /// <summary>All that the next step asks for but points.</summary>
    public bool IsUpgradeCan(Talent row) =>
        EntityWorld.Instance.EntSelf?.Lv >= row.minRoleLv
        && row.preTalent.TrueForAll(before => GetLevel(before.key) >= before.value)
        && ItemsOf(row).All(static item => BackpackManager.Instance.OnGetGoodCount(item.key) >= item.value);

    public static int GetPointsFor(Talent row) => row.activation.Find(static part => part.key == TALENT_POINT_ITEM_ID)?.value ?? 0;

    public static IEnumerable<Talent.ActivationPair> ItemsOf(Talent row) => row.activation.Where(static part => part.key != TALENT_POINT_ITEM_ID);

    /// <summary>In diamonds.</summary>
    public int GetResetPrice()
    {
        var prices = DataReader<ResetConsume>.DataList;
        return (prices.Find(row => row.resetTimes == ResetTalentCount + 1) ?? prices.LastOrDefault())?.needDiamond ?? 0;
    }

    public static void SendRoleTalentActivate(int cfgId) => VitalSend(new RoleTalentActivateReq { talentCfgId = cfgId });

    public static void SendRoleTalentUpgrade(int cfgId) => VitalSend(new RoleTalentUpgradeReq { talentCfgId = cfgId });

    /// <summary>All of them.</summary>
    public static void SendRoleTalentReset() => VitalSend(new RoleTalentResetReq());

    public IEnumerable<talent_template> GetTalents() =>
        RoleTalentInfos.Select(talent => GameTables.Instance.Row<talent_template>(GetData(talent.cfgId, talent.lv)?.templateId ?? 0)).OfType<talent_template>();

    protected override void AddListener()
    {
        Answer<RoleTalentInfoPush>(down =>
        {
            SetTalents(down.talents, down.resetTalentCount);
            SetPoints(down.talentPoints);
        });
        Answer<RoleTalentPointNty>(down => SetPoints(down.talentPoints));
        Answer<RoleTalentActivateRes>(down => Update(down.talent, RoleTalentUIView.LearnedFX));
        NetworkManager.AddListenEvent<RoleTalentUpgradeRes>(
            (state, down) =>
            {
                if (state == Status.SUCCESS)
                {
                    Update(down.talent, RoleTalentUIView.RaisedFX);
                }
                else
                {
                    StateManager.Instance.StateShow(state, down?.itemId ?? 0);
                }
            },
            ServerType.Data);
        Answer<RoleTalentResetRes>(down =>
        {
            SetTalents(down.talent, down.resetTalentCount);
            Shown?.PlayReset();
        });
    }

    private static RoleTalentUIView? Shown => RoleTalentUIView.Instance is { IsActiveAndEnabled: true } view ? view : null;

    private void SetTalents(List<RoleTalentInfo> talents, int resets)
    {
        RoleTalentInfos.Clear();
        RoleTalentInfos.AddRange(talents);
        ResetTalentCount = resets;
        Shown?.RefreshUI();
    }

    private void SetPoints(int points)
    {
        TalentPoint = points;
        EventDispatcher.Broadcast(EventNames.TalentPointBadge, TalentPointBadge);
        Shown?.RefreshUI();
    }

    private void Update(RoleTalentInfo talent, int effect)
    {
        RoleTalentInfos.RemoveAll(old => old.cfgId == talent.cfgId);
        RoleTalentInfos.Add(talent);
        Shown?.RefreshUI();
        Shown?.Play(talent.cfgId, effect);
    }
}
