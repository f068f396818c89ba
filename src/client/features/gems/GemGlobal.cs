using GameData;

namespace Game;

/// <summary>The rules of gems. Several of one level make one of the next.</summary>
public static partial class GemGlobal
{
    private const int Gem = 5; // first type
    private const int HighestText = 530260;
    private const int TooFewText = 530247;
    private const int UsableLaterText = 621011;

    /// <summary>The row of attributes that a gem gives.</summary>
    public static int GetAttrId(int itemId) => Row(itemId)?.propertyType ?? 0;

    /// <summary>The gem of the next level; 0 for the highest.</summary>
    public static int GetAfterId(int itemId) => Row(itemId)?.afterId ?? 0;

    /// <summary>The gem of the level below, of which it is made; 0 for the lowest.</summary>
    public static int GetNeedId(int itemId) => Row(itemId)?.needId ?? 0;

    public static int GetGemLv(int itemId) => Row(itemId)?.lv ?? 0;

    /// <summary>0 when there is no such gem.</summary>
    public static int GetGemId(int type, int lv) => DataReader<BaoShiShengJi>.DataList.Find(row => row.type == type && row.lv == lv)?.id ?? 0;

    public static string GetGemName(int type, int lv) => GameDataUtils.GetItemName(GetGemId(type, lv), true);

    public static int GetComposeAmount(int itemId) => Row(itemId)?.composeAmount ?? 0;

    /// <summary>The role may use it.</summary>
    public static bool IsGemEnoughLv(int itemId) => EntityWorld.Instance.EntSelf?.Lv >= BackpackManager.Instance.GetItem(itemId)?.minLv;

    /// <summary>Smaller gems of any level, and the inlaid one, are worth as much as this gem.</summary>
    public static bool CanComposeOfAnyLevel(int itemId, int inlaid) => Row(itemId) is { } gem
        && GemRules.Collect(GameTables.Instance, gem, gem.value - (Row(inlaid)?.value ?? 0), true, BackpackManager.Instance.OnGetGoodCount) is not null;

    public static bool IsCanCompose(int typeId) =>
        Row(GetAfterId(typeId)) is { } next && BackpackManager.Instance.OnGetGoodCount(typeId) >= next.composeAmount;

    /// <summary>Why it can't be done, or that the role is too low for what comes of it; else empty.</summary>
    public static string GetComposeGemTip(int typeId) => GetAfterId(typeId) switch
    {
        0 => Words.Of(HighestText),
        _ when !IsCanCompose(typeId) => Words.Of(TooFewText),
        var next when !IsGemEnoughLv(next) => Words.Of(UsableLaterText, BackpackManager.Instance.GetItem(next)?.minLv ?? 0),
        _ => "",
    };

    public static void ComposeGemOne(int typeId) => Compose(typeId, 1);

    public static void ComposeGemAll(int typeId) => Compose(typeId, -1);

    private static void Compose(int typeId, int method)
    {
        if (BackpackManager.Instance.GetItem(typeId)?.firstType == Gem)
        {
            GemManager.Instance.SendGemSysCompositeReq(GetAfterId(typeId), method);
        }
    }

    private static BaoShiShengJi? Row(int itemId) => GameTables.Instance.Row<BaoShiShengJi>(itemId);
}
