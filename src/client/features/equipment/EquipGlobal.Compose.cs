using GameData;
using Package;

namespace Game;

/// <summary>What several materials of one level become the next of.</summary>
public enum EquipComposeType
{
    EnchantmentCompose = 1,
    StarCompose = 2,
}

/// <summary>Making better materials of plain ones.</summary>
public static partial class EquipGlobal
{
    private const int HighestText = 530246;
    private const int TooFewText = 530247;
    private const int One = 1;
    private const int AsManyAsPossible = -1;

    public static bool IsCanCompose(int itemId, EquipComposeType type) =>
        Recipe(NextOf(itemId, type), type) is { } next && next.NeedId == itemId && BackpackManager.Instance.OnGetGoodCount(itemId) >= next.Amount;

    /// <summary>Why it can't be done; empty when it can.</summary>
    public static string GetEnchantmentComposeTip(int itemId, EquipComposeType type) =>
        IsCanCompose(itemId, type) ? "" : Words.Of(NextOf(itemId, type) > 0 ? TooFewText : HighestText);

    public static void SendComposeOne(int itemId, EquipComposeType type) => SendCompose(itemId, type, One);

    public static void SendComposeAll(int itemId, EquipComposeType type) => SendCompose(itemId, type, AsManyAsPossible);

    private static void SendCompose(int itemId, EquipComposeType type, int method)
    {
        if (NextOf(itemId, type) is > 0 and var next)
        {
            var kind = type == EquipComposeType.StarCompose ? DataCompositeReq.OpType.RisingStar : DataCompositeReq.OpType.Enchanting;
            EquipmentManager.Instance.SendDataCompositeReq(next, method, kind);
        }
    }

    /// <summary>0 for the highest.</summary>
    private static int NextOf(int itemId, EquipComposeType type) => Recipe(itemId, type)?.AfterId ?? 0;

    private static (int NeedId, int Amount, int AfterId)? Recipe(int itemId, EquipComposeType type) => type switch
    {
        EquipComposeType.StarCompose when Row<ShengXingCaiLiaoHeCheng>(itemId) is { } row => (row.needId, row.composeAmount, row.afterId),
        EquipComposeType.EnchantmentCompose when Row<FuMoDaoJuHeCheng>(itemId) is { } row => (row.needId, row.composeAmount, row.afterId),
        _ => null,
    };
}
