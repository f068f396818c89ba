using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>A box that was won, as far as the slot on the board and the question about its price show the same.</summary>
public readonly record struct BountyBox(ProductionInfo Info, DateTime ReadyAt)
{
    private const int FirstQualityFrame = 5050;

    public ShengChanJiDi? Row => GameTables.Instance.Row<ShengChanJiDi>(Info.typeId);

    public SpriteRenderer? QualityFrame => GameDataUtils.GetIcon((Row?.baseQuality ?? 0) + FirstQualityFrame);

    public static SpriteRenderer? CoinIcon => GameDataUtils.GetIcon(GameTables.Instance.Row<Items>(Setting("quickenCoinType"))?.littleIcon ?? 0);

    private static DateTime Now => TimeManager.Instance.PreciseServerTime;

    public bool IsReady => ReadyAt <= Now;

    /// <summary>Of opening it now.</summary>
    public int Price => BountyRules.PriceOf(ReadyAt - Now, Setting("quickenCost"), Setting("quickenTime"));

    public string WriteTimeLeft()
    {
        var left = IsReady ? TimeSpan.Zero : ReadyAt - Now;
        return string.Create(CultureInfo.InvariantCulture, $"{(int)left.TotalHours:00}:{left:mm\\:ss}");
    }

    private static int Setting(string key) => DataReader<XuanShangSheZhi>.Get(key)?.num ?? 0;
}
