using GameData;
using Package;

namespace Game;

/// <summary>The mines: whose they are, who is there, and what they yield.</summary>
public partial class GuildWarManager
{
    public const string OwnColor = "6adc32";
    public const string EnemyColor = "ff4040";

    private const int MineCount = 5;

    /// <summary>So many lie on the left side of the city.</summary>
    private const int LeftMines = 3;

    private const int YieldText = 530080;
    private const int NoOwnerText = 515110;

    public enum MineState
    {
        /// <summary>Nobody's.</summary>
        None = 0,
        My = 1,
        Enemy = 2,
        NoData = 3,
    }

    /// <summary>By mine, in the order in which they have come. Null after the logout.</summary>
    public XDict<int, GuildWarResBriefNty.GuildWarResBrief>? GuildWarResourceBriefDic { get; private set; }

    public static string GetMinePointName(int id) => Words.Of(GameTables.Instance.Row<JunTuanZhanCaiJi>(id)?.Name ?? 0);

    /// <summary>It lies on the side of the other guild.</summary>
    public bool CheckResourceIsEnemy(int id) => id <= LeftMines != IsMyGuildInSceneLeft;

    public int GetAddResourceNumByID(int id) => GameTables.Instance.Row<JunTuanZhanDou>(id) is { } row
        ? row.Resource + (CheckResourceIsEnemy(id) ? row.AddResource : 0)
        : 0;

    public string GetResourceAddNumDescByID(int id) => GameTables.Instance.Row<JunTuanZhanDou>(id) is { } row
        ? Words.Of(YieldText, id, row.CoordinateTime, GetAddResourceNumByID(id))
        : "";

    public MineState GetMineState(int id) => FindBrief(id)?.ownerGuildId switch
    {
        null => MineState.NoData,
        0 => MineState.None,
        var owner when owner == MyGuildID => MineState.My,
        var owner when owner == EnemyGuildID => MineState.Enemy,
        _ => MineState.NoData,
    };

    public MineState GetCurBattleMineState() => GetMineState(BattleNo);

    public string GetMineOwnerName(int id) => GetMineOwnerName(GetMineState(id));

    public string GetMineOwnerName(MineState state) => state switch
    {
        MineState.Enemy => TextColorMgr.GetTextWithColor(EnemyGuildName.Plain(), EnemyColor),
        MineState.My => TextColorMgr.GetTextWithColor(MyGuildName.Plain(), OwnColor),
        _ => Words.Of(NoOwnerText),
    };

    /// <summary>How many of the own guild are there, how many of the other, and whose it is. Null without news of it.</summary>
    public List<string>? GetMineLiveData(int id) => FindBrief(id) is { } brief
        ? [TextColorMgr.GetTextWithColor($"{brief.myMemberCount}", OwnColor), TextColorMgr.GetTextWithColor($"{brief.faceMemberCount}", EnemyColor), GetMineOwnerName(id)]
        : null;

    /// <summary>Null after the logout.</summary>
    public XDict<int, MineInfo>? GetMineInfo()
    {
        if (GuildWarResourceBriefDic == null)
        {
            return null;
        }
        var mines = new XDict<int, MineInfo>();
        GuildWarResourceBriefDic.Keys.ForEach(id => mines.Add(id, new MineInfo(id, GetMineState(id), GetMineOwnerName(id))));
        return mines;
    }

    private GuildWarResBriefNty.GuildWarResBrief? FindBrief(int id) =>
        GuildWarResourceBriefDic is { } briefs && briefs.ContainsKey(id) ? briefs[id] : null;

    /// <param name="ownerName">in its colour</param>
    public record struct MineInfo(int id, MineState state, string ownerName);
}
