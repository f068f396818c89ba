using GameData;
using Package;

namespace Game;

/// <summary>The rankings by score, and the statues of those who lead: one of this server, one of all.</summary>
public partial class ActivityScoreRankManager : BaseSubSystemManager
{
    // Rows of the table of people.
    private const int LOCAL_STATUE = 999001;
    private const int CROSS_STATUE = 998001;

    private const string NameColor = "ffeb4b";

    // Titles that nobody else has.
    private const int LocalTitle = 30;
    private const int CrossTitle = 31;

    public static ActivityScoreRankManager Instance { get; } = new();

    /// <summary>Who stands for this server; null before the server has said it. Without a career nobody does.</summary>
    public WorshipInfoPush? TopScoreInfo
    {
        get;
        private set
        {
            field = value;
            Place(LOCAL_STATUE, value);
        }
    }

    /// <summary>The same for all servers together.</summary>
    public WorshipInfoPush? TopGuildInfo
    {
        get;
        private set
        {
            field = value;
            Place(CROSS_STATUE, value);
        }
    }

    public static bool isStatue(int id) => id is LOCAL_STATUE or CROSS_STATUE;

    /// <param name="isGold">the one across servers</param>
    public static int GetModelByRole(bool isGold, int roletype) => (roletype, isGold) switch
    {
        (4, false) => 999001,
        (7, false) => 999002,
        (8, false) => 999003,
        (7, true) => 998002,
        (8, true) => 998003,
        _ => 998001,
    };

    public void SendGetVitalityRank(int rankType) => Ask(new GetVitalityRank { rankType = rankType });

    public void OpenScoreRankUI() => ScoreRankUI.OpenView();

    /// <summary>For who puts people into a town.</summary>
    /// <returns>false for everybody else, whom the caller has to make</returns>
    public bool InitStatue(int npcDataId)
    {
        if (!isStatue(npcDataId))
        {
            return false;
        }
        if (InfoOf(npcDataId) is { roleType: not 0 } info)
        {
            CreateStatue(npcDataId, info);
        }
        return true;
    }

    public override void Release() => (TopScoreInfo, TopGuildInfo) = (null, null);

    protected override void AddListener()
    {
        Answer<GetVitalityRankRes>(static down => ScoreRankUI.Instance?.OnUpdateRankBoard(down));
        Answer<WorshipInfoPush>(down =>
        {
            if (down.type == 0)
            {
                TopScoreInfo = down;
            }
            else
            {
                TopGuildInfo = down;
            }
        });
        Listen<int>(TaskNPCBehavior.OnNPCCreated, Label);
    }

    private WorshipInfoPush? InfoOf(int statue) => statue == LOCAL_STATUE ? TopScoreInfo : TopGuildInfo;

    private static void Place(int statue, WorshipInfoPush? info)
    {
        if (info is { roleType: not 0 })
        {
            CreateStatue(statue, info);
        }
        else
        {
            EventDispatcher.Broadcast(TaskNPCBehavior.OnNPCDieEnd, statue);
        }
    }

    private static void CreateStatue(int statue, WorshipInfoPush info)
    {
        var scene = MySceneManager.Instance.CurSceneID;
        if (scene != 0 && MainTaskManager.Instance.MainTaskId != 0 && GameTables.Instance.Row<NPC>(statue) is { position: [var x, var y, var z] } row && row.scene == scene)
        {
            var model = GetModelByRole(statue == CROSS_STATUE, info.roleType);
            TaskNPCManager.Instance.CreateNPC(statue, model, new NPCInformation(statue, new Vector3(x, y, z), default));
        }
    }

    /// <summary>Who it is. One that nobody stands for any more goes.</summary>
    private void Label(int statue)
    {
        if (!isStatue(statue))
        {
            return;
        }
        if (InfoOf(statue) is not { roleType: not 0 } info)
        {
            EventDispatcher.Broadcast(TaskNPCBehavior.OnNPCDieEnd, statue);
            return;
        }
        var server = statue == CROSS_STATUE ? LoginManager.Instance.GetServerInfoNameByID(info.gameId, true) : "";
        var plates = HeadInfoManager.Instance;
        plates.SetName(statue, TextColorMgr.GetTextWithColor($"LV.{info.lv} {info.name.Plain()} {server}", NameColor));
        plates.SetTitle(statue, statue == CROSS_STATUE ? CrossTitle : LocalTitle);
        if (info.guildName.Length > 0)
        {
            plates.ShowGuildTitle(statue, true);
            plates.SetGuildTitle(statue, $"[{info.guildName.Plain()}]");
        }
    }
}
