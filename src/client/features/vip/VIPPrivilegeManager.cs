using GameData;

namespace Game;

/// <summary>How much of each privilege the player has.</summary>
public sealed class VIPPrivilegeManager
{
    // Pictures of the window that lists them.
    public const string SP_TREASURE = "tequan8";
    public const string SP_BACKGROUND = "kuang";
    public const string SP_VIPDESC_BG = "tequan";

    private const string PrizeTimes = "prizeTimes";

    private VIPPrivilegeManager()
    {
    }

    public static VIPPrivilegeManager Instance { get; } = new();

    /// <summary>Now: without the card a level grants nothing.</summary>
    public int GetVipTimesByType(int type) => EntityWorld.Instance.EntSelf is { } self ? CheckOwnEffect(type, self.VipLv)?.value1 ?? 0 : 0;

    /// <summary>At the highest level.</summary>
    public int GetMaxVipTimesByType(int type) =>
        EntityWorld.Instance.EntSelf == null ? 0 : GetVipEffect(type, VIPManager.Instance.MaxVipLevel)?.value1 ?? 0;

    /// <summary>Ten sweeps at once.</summary>
    public bool IsOpenSweepSeries() => EntityWorld.Instance.EntSelf is { } self && CheckOwnEffect(VIPPrivilegeType.OpenSweepSeries, self.VipLv) != null;

    public VipXiaoGuo? CheckOwnEffect(int type, int vipLevel) => EntityWorld.Instance.EntSelf == null
        ? null
        : VipEffects.Own(GameTables.Instance, type, vipLevel, VIPManager.Instance.IsVIPPrivilegeOn(), VIPManager.Instance.RunningCards, VIPManager.Instance.IsVIPCardOn());

    public VipXiaoGuo? GetVipEffect(int type, int vipLevel) => VipEffects.OfLevel(GameTables.Instance, type, vipLevel);

    /// <summary>How often elite dungeons pay. Only the one level counts, not those below it.</summary>
    public int GetPrizeTimes()
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return 0;
        }
        var times = DataReader<JJingYingFuBenPeiZhi>.Get(PrizeTimes)?.date is [var free, ..] ? free : 0;
        var vipLevel = VIPManager.Instance.IsVIPPrivilegeOn() ? self.VipLv : 0;
        var level = DataReader<VipDengJi>.DataList.Find(row => row.level == vipLevel);
        foreach (var id in level?.effect ?? [])
        {
            if (DataReader<VipXiaoGuo>.Get(id) is { type: VIPPrivilegeType.EliteCanGetPrizeTimes } effect)
            {
                times += effect.value1;
            }
        }
        return times;
    }

    /// <summary>0 for what is no chest.</summary>
    public int Effect2TreasureID(int effectId) => DataReader<VipXiaoGuo>.Get(effectId) is { type: VIPPrivilegeType.ObtainTreasure } effect ? effect.value1 : 0;

    public VipXiaoGuo? VIP2FirstObtainTreasure(int vipLevel) =>
        DataReader<VipDengJi>.Get(vipLevel) is { } level ? VipEffects.First(GameTables.Instance, level.effect, VIPPrivilegeType.ObtainTreasure) : null;
}
