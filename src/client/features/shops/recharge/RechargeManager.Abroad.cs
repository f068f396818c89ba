using Package;

namespace Game;

// What the publishers abroad ask for. Their scripts decide by it.
public partial class RechargeManager
{
    /// <summary>Goods that were sold under other numbers, too: who has bought one of them no longer buys the first time.</summary>
    private static readonly int[][] Editions =
    [
        [802101, 802201, 802307],
        [802102, 802202, 802306],
        [802103, 802203, 802305],
        [802104, 802204, 802304],
        [802105, 802205, 802303],
        [802106, 802206, 802302],
        [802207, 802301],
    ];

    public enum PurchaseCountry
    {
        C_Philippines,
        C_Argentina,
        C_China,
        C_DEFAULT,
    }

    public static Dictionary<string, PurchaseCountry> PurchaseCountryMap { get; } = new()
    {
        ["PH"] = PurchaseCountry.C_Philippines,
        ["AR"] = PurchaseCountry.C_Argentina,
        ["CN"] = PurchaseCountry.C_China,
    };

    /// <summary>How often a day goods of a price may be bought.</summary>
    public List<AbroadRechargeInfo> RechargeLimitinfos { get; } = [];

    public static int sRecharge6yuanLimiteTimes => Instance.RechargeLimitinfos.Find(static limit => limit.rechargeNum == 6)?.rechargeLimitTimes ?? 1;

    /// <summary>Where the player has logged in, in two letters.</summary>
    public string sISOCountryCode { get; private set; } = "";

    public PurchaseCountry sPurchaseCountry { get; private set; } = PurchaseCountry.C_DEFAULT;

    public void VelkoraSetPurchaseLocation(string location)
    {
        sISOCountryCode = location;
        sPurchaseCountry = PurchaseCountryMap.GetValueOrDefault(location, sPurchaseCountry);
    }

    public bool isRechargeOutOfLimit(float rmb, int rechargeId) =>
        RechargeLimitinfos.Exists(limit => Math.Abs(limit.rechargeNum - rmb) < 0.01f && GetTodayRechargeCount(rechargeId) >= limit.rechargeLimitTimes);

    public bool IsFirstRechargeKorrin(int id) => (Array.Find(Editions, goods => goods.Contains(id)) ?? [id]).All(IsFirstRecharge);

    private void OnPushRechargeInfo(PushRechargeInfo down)
    {
        RechargeLimitinfos.RemoveAll(known => down.info.Exists(limit => limit.rechargeNum == known.rechargeNum));
        RechargeLimitinfos.AddRange(down.info);
    }
}
