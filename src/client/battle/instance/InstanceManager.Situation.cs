using Package;

namespace Game;

/// <summary>
/// Who has hurt whom, as the server counts it, by the ids of the roles. Each table keeps the last answer of its kind, also
/// into the next fight.
/// </summary>
public static partial class InstanceManager
{
    /// <summary>What cannot be measured against one's own share.</summary>
    private const float NoShare = -1000000;

    private static readonly XDict<long, BattleSituationInfo> bossHurtTable = new();
    private static readonly XDict<long, BattleSituationInfo> playerHurtTable = new();
    private static readonly XDict<long, BattleSituationInfo> playerHurtFromPlayerTable = new();
    private static readonly XDict<long, BattleSituationInfo> playerDamageTable = new();
    private static readonly Dictionary<BattleHurtInfoType, Action<XDict<long, BattleSituationInfo>>> queryBattleSituationCallBack = [];

    /// <param name="callBack">gets the table once; it takes the place of one of the same kind that still waits</param>
    public static void QueryBattleSituation(BattleHurtInfoType type, Action<XDict<long, BattleSituationInfo>>? callBack)
    {
        if (callBack != null)
        {
            queryBattleSituationCallBack[type] = callBack;
        }
        NetworkManager.Send(new QueryBattleInfoReq { hurtInfoType = type, needRoleName = 1 }, ServerType.Depend);
    }

    /// <summary>How much more damage to the boss is the player's than all others', measured by the player's.</summary>
    public static float GetPlayerBossDamagePercentage(long playerID)
    {
        float own = 0;
        float others = 0;
        foreach (var info in bossHurtTable.Values)
        {
            if (info.id == playerID)
            {
                own += info.num;
            }
            else
            {
                others += info.num;
            }
        }
        return own != 0 ? (own - others) / own : others != 0 ? NoShare : 0;
    }

    /// <summary>What the player has taken from players, measured by what it has taken from the boss.</summary>
    public static float GetPlayerFramedPercentage(long playerID) =>
        playerHurtTable.TryGetValue(playerID, out var boss) && boss.num != 0 && playerHurtFromPlayerTable.TryGetValue(playerID, out var players)
            ? (float)players.num / boss.num
            : 0;

    private static void SetBattleSituation(QueryBattleInfoRes down)
    {
        if (TableOf(down.hurtInfoType) is not { } table)
        {
            return;
        }
        table.Clear();
        down.info.ForEach(info => table.Add(info.roleId, new BattleSituationInfo { id = info.roleId, name = info.roleName, num = info.totalHurt }));
        if (queryBattleSituationCallBack.Remove(down.hurtInfoType, out var callBack))
        {
            callBack(table);
        }
    }

    private static XDict<long, BattleSituationInfo>? TableOf(BattleHurtInfoType type) => type switch
    {
        BattleHurtInfoType.RoleMakeBossHurt => bossHurtTable,
        BattleHurtInfoType.RoleBeBossHurt => playerHurtTable,
        BattleHurtInfoType.RoleBePkHurt => playerHurtFromPlayerTable,
        BattleHurtInfoType.RoleMakeTotalHurt => playerDamageTable,
        _ => null,
    };

    private static void ClearBattleSituation()
    {
        bossHurtTable.Clear();
        playerHurtTable.Clear();
        playerHurtFromPlayerTable.Clear();
        playerDamageTable.Clear();
        queryBattleSituationCallBack.Clear();
    }
}
