using GameData;

namespace Game;

/// <summary>Who is in the town at this point of the main line, and whom the role has met there.</summary>
public partial class MainTaskManager
{
    /// <summary>Metres before somebody where the role stops.</summary>
    private const float TalkDistance = 1;
    private const float ArrivalRadius = 0.5f;

    /// <summary>Those in whose range the role stands.</summary>
    private readonly List<int> npcIds = [];

    /// <summary>Whose range it came into last; 0 when it has left it.</summary>
    public int NpcId { get; private set; }

    /// <summary>The player has chosen somebody, and the role is on its way to him.</summary>
    public bool IsAutoGoingToNPC { get; private set; }

    /// <summary>What there is to gather in the scene, each with its state.</summary>
    public Dictionary<int, int> GoodsModels { get; } = [];

    public bool HasNpcId(int id) => id > 0 && npcIds.Contains(id);

    public List<NPCInformation> SelectShowNPC(List<NPC> people) =>
        [.. people.Where(IsShown).Select(row => new NPCInformation(row.id, new Vector3(row.position[0], row.position[1], row.position[2]), NPCStatus.STATIC))];

    /// <summary>Walks up to somebody, also into another town.</summary>
    /// <returns>true when the role stands there already</returns>
    public bool GoToNPC(int npcId)
    {
        if (DataReader<NPC>.Get(npcId) is not { } row || EntityWorld.Instance.EntSelf is not { } self || HasNpcId(npcId))
        {
            return HasNpcId(npcId);
        }
        var people = TaskNPCManager.Instance;
        EventDispatcher.Broadcast(EventNames.BeginNav);
        self.NavToNPC(row.scene, people.GetDefaultPos(npcId) + people.GetDefaultDir(npcId) * TalkDistance, ArrivalRadius, () => StopToNPC(false));
        return false;
    }

    /// <summary>He is there from the first task of his window to the last.</summary>
    private bool IsShown(NPC row) => (row.frontMainTask, row.behindMainTask) switch
    {
        ([], []) => true,
        ([_, var front], [_, var behind]) when front == MainTaskId && behind == MainTaskId =>
            mainTask.status is Package.Task.TaskStatus.TaskCanAccept or Package.Task.TaskStatus.TaskReceived,
        ([var from, var front], _) when front == MainTaskId =>
            mainTask.status >= (from == 1 ? Package.Task.TaskStatus.TaskCanAccept : Package.Task.TaskStatus.WaitingToClaimPrize),
        (_, [var until, var behind]) when behind == MainTaskId =>
            mainTask.status <= (until == 1 ? Package.Task.TaskStatus.TaskCanAccept : Package.Task.TaskStatus.TaskReceived),
        (var front, var behind) => (front is [] || (front is [_, var first] && first < MainTaskId)) && (behind is [] || (behind is [_, var last] && last > MainTaskId)),
    };

    private void OnEnterNPC(int npcId)
    {
        if (DataReader<NPC>.Get(npcId) is not { } row)
        {
            return;
        }
        NpcId = npcId;
        if (!npcIds.Contains(npcId))
        {
            npcIds.Add(npcId);
        }
        IsAutoGoingToNPC = false;
        TaskNPCManager.Instance.LookAtActorSelf(npcId);
        if (row.function.Count > 0)
        {
            EventDispatcher.Broadcast(EventNames.OpenNPCMenu, row);
        }
        else if (row.word.Count > 0)
        {
            EventDispatcher.Broadcast(EventNames.UpdateTalkBubble, true, npcId);
        }
    }

    private void OnExitNPC(int npcId)
    {
        NpcId = npcId == NpcId ? 0 : NpcId;
        npcIds.Remove(npcId);
        TaskNPCManager.Instance.ResetFaceDirection(npcId);
        EventDispatcher.Broadcast(EventNames.UpdateTalkBubble, false, npcId);
        EventDispatcher.Broadcast(EventNames.CloseNPCMenu);
    }

    private void OnSeleteNPC(int npcId)
    {
        IsAutoGoingToNPC = true;
        if (GoToNPC(npcId))
        {
            OnEnterNPC(npcId);
        }
    }
}
