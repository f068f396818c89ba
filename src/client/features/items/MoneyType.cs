/*
 * Maps a kind of money to the player's balance and, through the item in its HuoBi row, to an icon
 * and a name. Balances are read at each call from the own role or the guild managers; nothing is
 * kept here.
 */
using GameData;

namespace Game;

/// <summary>What shops take. Each kind of money has an item that stands for it.</summary>
public static class MoneyType
{
    public const int Diamond = 1;
    public const int Gold = 2;
    public const int CompetitiveCurrency = 3;
    public const int ExpeditionCurrency = 4;
    public const int GuildContribution = 5;
    public const int GuildFund = 6;
    public const int EqiupEssence = 7;
    public const int KuaFuCompetitiveCurrency = 8;
    public const int GuildStoragePoint = 19;

    /// <summary>What the player has of it.</summary>
    public static long GetNum(int moneyType) => moneyType switch
    {
        Diamond => Self.Diamond,
        Gold => Self.Gold,
        CompetitiveCurrency => Self.CompetitiveCurrency,
        KuaFuCompetitiveCurrency => Self.KuaFuCompetitiveCurrency,
        GuildContribution => GuildManager.Instance.MyMemberInfo?.contribution ?? 0,
        GuildFund => GuildManager.Instance.MyGuildnfo?.guildFund ?? 0,
        EqiupEssence => GuildManager.Instance.MyGuildnfo?.equipEssence ?? 0,
        GuildStoragePoint => GuildStorageManager.Instance.GuildStoragePersonalInfo?.points ?? 0,
        _ => 0,
    };

    public static SpriteRenderer? GetIcon(int moneyType) => GameDataUtils.GetItemIcon(GetItemId(moneyType));

    /// <summary>
    /// A kind without a row, or whose row names no item, has item id 0 and gets the asterisks.
    /// </summary>
    public static string GetName(int moneyType) => GetItemId(moneyType) is > 0 and var item ? GameDataUtils.GetItemName(item) : "***";

    public static int GetItemId(int moneyType) => GameTables.Instance.Row<HuoBi>(moneyType)?.items ?? 0;

    /// <summary>
    /// The four kinds read from the role need it to exist, while the guild kinds give 0 as long as
    /// their info is missing.
    /// </summary>
    private static EntitySelf Self => EntityWorld.Instance.EntSelf!;
}
