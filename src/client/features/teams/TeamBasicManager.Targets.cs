using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>What teams can be formed for, and which fights they may enter.</summary>
public partial class TeamBasicManager
{
    /// <summary>A target that others stand below.</summary>
    private const int FirstLevel = 1;

    private const int LeaveQuestion = 516134;

    private static IReadOnlyList<DuiWuMuBiao> Targets => DataReader<DuiWuMuBiao>.DataList;

    private static int SelfLevel => EntityWorld.Instance.EntSelf?.Lv ?? 0;

    /// <summary>The modes that are entered as a team.</summary>
    public List<int> ShouldMakeTeamInstanceTypeList { get; } = [];

    /// <summary>The target that the list of teams begins with.</summary>
    public int SelectTeamTargetID { get; set; } = 1;

    /// <summary>Null where the parameters don't say which of several it is.</summary>
    public static DuiWuMuBiao? GetTeamTargetCfg(DungeonType.ENUM dungeonType, List<int>? dungeonParams) =>
        Targets.Where(row => row.Type == (int)dungeonType).ToList() switch
        {
            [var only] => only,
            var several when dungeonParams is [var dungeon, ..] => several.Find(row => row.FuBen is [var first, ..] && first == dungeon),
            _ => null,
        };

    public static string GetTeamTargetName(DungeonType.ENUM dungeonType, List<int>? dungeonParams) =>
        GetTeamTargetCfg(dungeonType, dungeonParams) is { } row ? Words.Of(row.goal) : "";

    public static List<DuiWuMuBiao> GetTeamTargetFirstTypeCfgList() =>
        [.. Targets.Where(row => row.label == FirstLevel && SystemOpenManager.IsSystemOn(row.SystemId))];

    /// <summary>The targets that a team can be set to: those below the first level, or the first where there are none.</summary>
    public static List<DuiWuMuBiao> GetAllTeamTargetCfgList() => [.. GetTeamTargetFirstTypeCfgList().SelectMany(first =>
    {
        var below = Targets.Where(row => row.Type == first.Type && row.Group == first.Group && row.label != FirstLevel).ToList();
        return below.Count == 0 ? [first] : below.Where(row => row.Lv <= SelfLevel);
    })];

    public static bool CheckSelectTeamTargetIsOpen(int selectID) =>
        DataReader<DuiWuMuBiao>.Get(selectID) is { } row && SystemOpenManager.IsSystemOn(row.SystemId) && SelfLevel >= row.Lv;

    /// <summary>Where the team's target stands in a list; the first place where it doesn't.</summary>
    public int GetSelectTeamTargetCfgIndex(List<DuiWuMuBiao>? teamTargetList)
    {
        var target = MyTeamData is { } team ? GetTeamTargetCfg(team.TargetDungeonType, team.ChallengeIDParams) : null;
        return Math.Max(0, teamTargetList?.FindIndex(row => row.Id == target?.Id) ?? 0);
    }

    /// <summary>Shows the teams for a dungeon.</summary>
    /// <param name="param">which one, where there are several; otherwise 0</param>
    public void OpenSeekTeamUI(DungeonType.ENUM dungeonType, int param, Transform? transParent)
    {
        SelectTeamTargetID = GetTeamTargetCfg(dungeonType, param > 0 ? [param] : [])?.Id ?? 1;
        if (LinkNavigationManager.Open(0, "TeamJoinUI", transParent ?? UINodesManager.MiddleUIRoot, false, UIType.NonPush))
        {
            UIManagerControl.Instance.GetUIIfExist("TeamJoinUI")?.SetAsLastSibling();
        }
    }

    public void SetMakeTeamInstanceType()
    {
        ShouldMakeTeamInstanceTypeList.Clear();
        ShouldMakeTeamInstanceTypeList.AddRange(GetSetting("Type")
            .Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(type => (int)double.Parse(type, CultureInfo.InvariantCulture))
            .Distinct());
    }

    public bool IsTeamTypeByInstanceType(int instanceType)
    {
        if (ShouldMakeTeamInstanceTypeList.Count == 0)
        {
            SetMakeTeamInstanceType();
        }
        return ShouldMakeTeamInstanceTypeList.Contains(instanceType);
    }

    /// <summary>Nobody goes alone while the team waits: the player leaves the team first, or stays.</summary>
    public bool IsTeamTypeCheck(InstanceType instanceType, Action? passAction, Action? blockAndCancelAction)
    {
        if (CurrentTeam == null || IsTeamTypeByInstanceType((int)instanceType))
        {
            return true;
        }
        Dialog.Ask(
            LeaveQuestion,
            () =>
            {
                SendPartnerLeaveTeamReq();
                passAction?.Invoke();
            },
            blockAndCancelAction,
            canTapAway: false);
        return false;
    }
}
