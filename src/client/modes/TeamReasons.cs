using Package;

namespace Game;

/// <summary>Why a team can't enter a fight, as the players hear it.</summary>
public static class TeamReasons
{
    private const int DungeonClosedText = 516129;

    /// <summary>Shows the first reason, or what the state says where there is none.</summary>
    /// <param name="isDungeonTold">the mode has dungeons that open one after another</param>
    public static void Show(short state, List<TeamDetailReason>? reasons, bool isDungeonTold)
    {
        var text = reasons is [{ reasonType: var reason }, ..] ? GetText(reason, isDungeonTold) : 0;
        if (text == 0)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else
        {
            Toast.Show(text);
        }
    }

    private static int GetText(TeamDetailReason.RSType reason, bool isDungeonTold) => reason switch
    {
        TeamDetailReason.RSType.LvLimit => 516123,
        TeamDetailReason.RSType.TimesLimit => 516120,
        TeamDetailReason.RSType.BagFull => 516122,
        TeamDetailReason.RSType.InFighting => 516115,
        TeamDetailReason.RSType.NotAgree or TeamDetailReason.RSType.NotAnswer => 516119,
        TeamDetailReason.RSType.DungeonLimit when isDungeonTold => DungeonClosedText,
        _ => 0,
    };
}
