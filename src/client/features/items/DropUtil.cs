using GameData;

namespace Game;

/// <summary>What a drop can give, for previews. What it really gives is the server's to roll.</summary>
public static class DropUtil
{
    private const int OfGroup = 2; // drop type

    private static ILookup<int, int>? groupsByRule;
    private static ILookup<int, DiaoLuoZu>? itemsByGroup;

    /// <summary>What a chest can hold.</summary>
    public static List<(int Item, long Count)> GetGoodsOfChest(Items chest) =>
        GetDropGoodsByDropID(GameTables.Instance.Row<ConsumeEffect>(chest.effectId)?.value ?? chest.effectId);

    /// <summary>Everything that can come for the player's level.</summary>
    /// <param name="carrer">0 for the player's own</param>
    public static List<(int Item, long Count)> GetDropGoodsByDropID(int dropId, int carrer = 0)
    {
        var self = EntityWorld.Instance.EntSelf;
        var items = new List<(int, long)>();
        foreach (var line in DropRules.LinesFor(GameTables.Instance, dropId, self?.Lv ?? 0, carrer < 1 ? self?.TypeID ?? 0 : carrer))
        {
            if (line.IsItem)
            {
                items.Add((line.Row.goodsId, line.Row.minNum));
            }
            items.AddRange(line.Choices.Select(choice => (choice.itemId, choice.Num)));
        }
        return items;
    }

    /// <summary>The lines of a drop for the player's level; all of them before there is a role.</summary>
    public static List<DiaoLuo> GetDropsByRuleId(int ruleId, bool include_dropType_2 = false)
    {
        var lines = DataReader<DiaoLuo>.DataList.FindAll(row => row.ruleId == ruleId);
        return EntityWorld.Instance.EntSelf is { } self
            ? lines.FindAll(row => DropRules.Fits(row.minLv, row.maxLv, self.Lv) && (include_dropType_2 || row.dropType != OfGroup))
            : lines;
    }

    /// <summary>"Gold x100;Jade x2".</summary>
    public static string GetDropsString(int ruleId) =>
        string.Join(';', GetDropsByRuleId(ruleId, true).Select(row => $"{GameDataUtils.GetItemName(row.goodsId)}x{row.minNum}"));

    /// <summary>What the group behind the first line of a drop gives at a level; 0 without one.</summary>
    public static long GetDropNum(int ruleId, int level, out int itemId)
    {
        itemId = 0;
        if (GetDropsByRuleId(ruleId, true).FirstOrDefault() is not { dropType: OfGroup } first
            || DataReader<Zu>.DataList.Find(row => row.groupId == first.goodsId && DropRules.Fits(row.minLv, row.maxLv, level)) is not { } found)
        {
            return 0;
        }
        itemId = found.itemId;
        return found.Num;
    }

    /// <summary>The items of all groups of a rule, for everybody.</summary>
    public static List<DiaoLuoZu> GetItemList(int dropId)
    {
        groupsByRule ??= DataReader<DiaoLuoGuiZe>.DataList.ToLookup(row => row.ruleId, row => row.groupId);
        itemsByGroup ??= DataReader<DiaoLuoZu>.DataList.ToLookup(row => row.groupId);
        return [.. groupsByRule[dropId].SelectMany(group => itemsByGroup[group])];
    }
}
