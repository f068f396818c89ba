using GameData;

namespace Game;

/// <summary>Which mode runs.</summary>
public static partial class InstanceManager
{
    /// <summary>
    /// A mode takes its place by its class name alone; names without a class are modes that this build doesn't have.
    /// </summary>
    private static readonly Dictionary<InstanceType, string> modes = new()
    {
        [InstanceType.DungeonNormal] = "DungeonNormalInstance",
        [InstanceType.DungeonElite] = "DungeonEliteInstance",
        [InstanceType.DungeonMutiPeople] = "MultiPlayerInstance",
        [InstanceType.Arena] = "PVPInstance",
        [InstanceType.GangFight] = "GangFightInstance",
        [InstanceType.SurvivalChallenge] = "SurvivalInstance",
        [InstanceType.Element] = "ElementInstance",
        [InstanceType.Defence] = "TowerInstance",
        [InstanceType.Escort] = "TowerInstance",
        [InstanceType.Salvation] = "TowerInstance",
        [InstanceType.Experience] = "ExperienceInstance",
        [InstanceType.GuildWar] = "GuildWarInstance",
        [InstanceType.Bounty] = "BountyInstance",
        [InstanceType.ChangeCareer] = "ChangeCareerInstance",
        [InstanceType.Field] = "FieldInstance",
        [InstanceType.WildBossSingle] = "WildBossSingleInstance",
        [InstanceType.ExperienceCopy] = "ExperienceCopyInstance",
        [InstanceType.WildBossMulti] = "WildBossMultiInstance",
        [InstanceType.Hook] = "HookInstance",
        [InstanceType.GuildBoss] = "GuildBossInstance",
        [InstanceType.MultiPVP] = "MultiPVPInstance",
        [InstanceType.DarkTrial] = "DarkTrialInstance",
        [InstanceType.Tramcar] = "TramcarInstance",
        [InstanceType.WorldBoss] = "WorldBossInstance",
        [InstanceType.DefendZero] = "DefendZeroInstance",
        [InstanceType.PyramidGangFight] = "PyramidGangFightInstance",
        [InstanceType.SlaySpire] = "SlaySpireInstance",
        [InstanceType.SlaySpireDZ] = "SlaySpireDefendZeroInstance",
        [InstanceType.SlaySpireTramCar] = "SlaySpireTramcarInstance",
        [InstanceType.SlaySpireElite] = "SlaySpireEliteInstance",
        [InstanceType.SlaySpirePVP] = "SlaySpirePVPInstance",
        [InstanceType.ClientTest] = "ClientTestInstance",
        [InstanceType.ServerTest] = "ServerTestInstance",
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
        modes.TryGetValue(type, out var name) ? Feature.Get<InstanceParent>(name, "Instance") : null;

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
