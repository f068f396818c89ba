using GameData;

namespace Game;

/// <summary>Which mode runs.</summary>
public static partial class InstanceManager
{
    /// <summary>Each mode is made when it is first played.</summary>
    private static readonly Dictionary<InstanceType, Func<InstanceParent>> modes = new()
    {
        [InstanceType.DungeonNormal] = static () => DungeonNormalInstance.Instance,
        [InstanceType.DungeonElite] = static () => DungeonEliteInstance.Instance,
        [InstanceType.DungeonMutiPeople] = static () => MultiPlayerInstance.Instance,
        [InstanceType.Arena] = static () => PVPInstance.Instance,
        [InstanceType.GangFight] = static () => GangFightInstance.Instance,
        [InstanceType.SurvivalChallenge] = static () => SurvivalInstance.Instance,
        [InstanceType.Element] = static () => ElementInstance.Instance,
        [InstanceType.Defence] = static () => TowerInstance.Instance,
        [InstanceType.Escort] = static () => TowerInstance.Instance,
        [InstanceType.Salvation] = static () => TowerInstance.Instance,
        [InstanceType.Experience] = static () => ExperienceInstance.Instance,
        [InstanceType.GuildWar] = static () => GuildWarInstance.Instance,
        [InstanceType.Bounty] = static () => BountyInstance.Instance,
        [InstanceType.ChangeCareer] = static () => ChangeCareerInstance.Instance,
        [InstanceType.Field] = static () => FieldInstance.Instance,
        [InstanceType.WildBossSingle] = static () => WildBossSingleInstance.Instance,
        [InstanceType.ExperienceCopy] = static () => ExperienceCopyInstance.Instance,
        [InstanceType.WildBossMulti] = static () => WildBossMultiInstance.Instance,
        [InstanceType.Hook] = static () => HookInstance.Instance,
        [InstanceType.GuildBoss] = static () => GuildBossInstance.Instance,
        [InstanceType.MultiPVP] = static () => MultiPVPInstance.Instance,
        [InstanceType.DarkTrial] = static () => DarkTrialInstance.Instance,
        [InstanceType.Tramcar] = static () => TramcarInstance.Instance,
        [InstanceType.WorldBoss] = static () => WorldBossInstance.Instance,
        [InstanceType.DefendZero] = static () => DefendZeroInstance.Instance,
        [InstanceType.PyramidGangFight] = static () => PyramidGangFightInstance.Instance,
        [InstanceType.SlaySpire] = static () => SlaySpireInstance.Instance,
        [InstanceType.SlaySpireDZ] = static () => SlaySpireDefendZeroInstance.Instance,
        [InstanceType.SlaySpireTramCar] = static () => SlaySpireTramcarInstance.Instance,
        [InstanceType.SlaySpireElite] = static () => SlaySpireEliteInstance.Instance,
        [InstanceType.SlaySpirePVP] = static () => SlaySpirePVPInstance.Instance,
        [InstanceType.ClientTest] = static () => ClientTestInstance.Instance,
        [InstanceType.ServerTest] = static () => ServerTestInstance.Instance,
    };

    private static InstanceParent? currentInstance;

    public static InstanceParent CurrentInstance => currentInstance ??= new InstanceParent();

    public static InstanceType CurrentInstanceType => CurrentInstance.Type;

    public static int CurrentInstanceDataID => CurrentInstance.InstanceDataID;

    public static FuBenJiChuPeiZhi? CurrentInstanceData => CurrentInstance.InstanceData;

    /// <summary>The mode before the current one.</summary>
    public static InstanceType LastInstanceType { get; set; } = InstanceType.None;

    /// <summary>The instance belongs to the main task that is under way.</summary>
    public static bool IsCurrentInstanceWithTask { get; set; }

    public static bool IsLastInstanceWithTask { get; set; }

    /// <summary>An instance that there isn't, or whose mode there isn't, changes nothing.</summary>
    /// <param name="isForceChange">as for the other</param>
    public static void ChangeInstanceManager(int instanceDataID, bool isForceChange)
    {
        if (DataReader<FuBenJiChuPeiZhi>.Get(instanceDataID) is not { } row || GetMode((InstanceType)row.type) is not { } mode)
        {
            Log.Error($"There is no instance {instanceDataID}, or no mode for it");
            return;
        }
        mode.InstanceDataID = instanceDataID;
        ChangeInstanceManager(mode, isForceChange);
    }

    /// <param name="isForceChange">also when the mode is the current one: it starts over</param>
    public static void ChangeInstanceManager(InstanceParent newManager, bool isForceChange)
    {
        if (newManager == currentInstance && !isForceChange)
        {
            return;
        }
        DeactiveCurrentInstance();
        currentInstance = newManager;
        newManager.AddInstanceListeners();
        ResetSwitches(newManager.InstanceData is { defaultAiState: not 0 });
        ResetDrops(false);
    }

    private static InstanceParent? GetMode(InstanceType type) =>
        modes.TryGetValue(type, out var mode) ? mode() : null;

    private static void DeactiveCurrentInstance()
    {
        ResetInstanceProcessArgument();
        if (currentInstance == null)
        {
            return;
        }
        LastInstanceType = currentInstance.Type;
        IsLastInstanceWithTask = IsCurrentInstanceWithTask;
        currentInstance.RemoveInstanceListeners();
        currentInstance.ReleaseData();
    }
}
