using GameData;

namespace Game;

/// <summary>The rules of magic gems. Several of one kind make one of the next.</summary>
public static class MagicGemGlobal
{
    private const int MagicGem = 13; // first type
    private const int HighestText = 530260;
    private const int TooFewText = 530247;

    public static bool IsCanCompose(int typeId) =>
        Row(typeId) is { composeId: > 0 } row && BackpackManager.Instance.OnGetGoodCount(typeId) >= row.composeCostNum;

    /// <summary>Why it can't be done; empty when it can.</summary>
    public static string GetComposeGemTip(int typeId) =>
        IsCanCompose(typeId) ? "" : Words.Of(Row(typeId)?.composeId == 0 ? HighestText : TooFewText);

    public static bool IsGemEnoughLv(int typeId) => EntityWorld.Instance.EntSelf?.Lv >= (BackpackManager.Instance.GetItem(typeId)?.minLv ?? 0);

    /// <summary>What it gives, one attribute a line.</summary>
    public static List<string> GetStrAttrs(int typeId) =>
        Row(typeId) is { } row ? [.. row.attrType.Zip(row.attrValue, static (type, value) => AttrUtility.GetStandardAddDesc(type, value, "ff7d4b"))] : [];

    public static void ComposeGemOne(int typeId) => Compose(typeId, 0);

    public static void ComposeGemAll(int typeId) => Compose(typeId, 1);

    private static void Compose(int typeId, int method)
    {
        if (BackpackManager.Instance.GetItem(typeId)?.firstType == MagicGem)
        {
            MagicGemManager.Instance.SendMagicGemSysCompositeReq(typeId, method);
        }
    }

    private static MagicStone? Row(int itemId) => GameTables.Instance.Row<MagicStone>(itemId);
}
