/*
 * Keeps the NPCs of the current town in step with the main task. UpdateMainTask leads to InitNPC,
 * which removes those no longer wanted, updates those who stay and creates the missing ones in
 * TaskNPCData. Positions, directions and the wanted status become a WalkingNPCState that the NPC
 * carries out. LookAtActorSelf and ResetFaceDirection belong together: one turns an NPC to the
 * role, the other puts him back as the table has him.
 */
using GameData;

namespace Game;

/// <summary>The people of the town where the role is. The tasks decide who is there and where.</summary>
public partial class TaskNPCManager : BaseSubSystemManager
{
    public static TaskNPCManager Instance { get; } = new();

    public NPCGroup TaskNPCData { get; } = new();

    /// <summary>Brings the people in line with the scene and the main task. Who stays is only told what to do.</summary>
    public void InitNPC()
    {
        // Without a scene or a main task it can't be known who belongs here, so the present people
        // are left as they are.
        if (!MySceneManager.Instance.IsSceneExist || MainTaskManager.Instance.MainTaskId == 0)
        {
            return;
        }
        var scene = MySceneManager.Instance.CurSceneID;
        // Rows without exactly three coordinates have no place to stand and are passed over.
        var people = DataReader<NPC>.DataList.FindAll(row => row.scene == scene && row.position.Count == 3);
        var shown = MainTaskManager.Instance.SelectShowNPC(people);
        // Copied to an array, since Remove changes the group while the loop runs. An escorted NPC
        // who still follows while the prize waits is spared, even if the task no longer shows him.
        foreach (var gone in TaskNPCData.Ids.Except(shown.Select(info => info.id)).Where(id => !IsBeingDelivered(id)).ToArray())
        {
            TaskNPCData.Remove(gone);
        }
        foreach (var info in shown)
        {
            if (TaskNPCData.Contains(info.id))
            {
                // Keeps the object and its loaded model; a new one would appear afresh at each
                // step of the task.
                UpdateNPC(info.id, info);
            }
            else if (!ActivityScoreRankManager.Instance.InitStatue(info.id))
            {
                CreateNPC(info.id, DataReader<NPC>.Get(info.id)!.model, info);
            }
        }
    }

    /// <param name="model">another one than the table says, as statues have it</param>
    public void CreateNPC(int npcDataID, int model, NPCInformation info)
    {
        // An id without a row creates nothing.
        if (DataReader<NPC>.Get(npcDataID) is { } row)
        {
            TaskNPCData.Create(npcDataID, model, new TaskNPCBehavior(row, SetNPCCurrentState(npcDataID, info)));
        }
    }

    /// <summary>
    /// Does nothing for an NPC who isn't there.
    /// </summary>
    public void UpdateNPC(int npcDataID, NPCInformation info) => TaskNPCData.Find(npcDataID)?.UpdateState(SetNPCCurrentState(npcDataID, info));

    public void ClearNPC() => TaskNPCData.Clear();

    public void UpdateAllShopNPC()
    {
        foreach (var id in TaskNPCData.Ids)
        {
            TaskNPCData.Find(id)?.UpdateHeadInfoState();
        }
    }

    /// <summary>
    /// Works only for an NPC whose row has turn 1 and who stands or has no state yet; one who walks
    /// or follows isn't interrupted.
    /// </summary>
    public void LookAtActorSelf(int npcDataID)
    {
        if (FindWhoTurns(npcDataID) is { } npc && EntityWorld.Instance.EntSelf?.Actor is { } self)
        {
            var place = npc.Transform.Position;
            // He keeps his place, and the direction is the way from him to the role: from (1, 0,
            // 1) to (4, 0, 1) it is (3, 0, 0).
            npc.UpdateState(new WalkingNPCState(WalkingNPCStateType.Stand, place, self.FixTransform.Position - place));
        }
    }

    public void ResetFaceDirection(int npcDataID) =>
        FindWhoTurns(npcDataID)?.UpdateState(new WalkingNPCState(WalkingNPCStateType.Stand, GetDefaultPos(npcDataID), GetDefaultDir(npcDataID)));

    /// <summary>
    /// Places come in hundredths, so 250 becomes 2.5. A follower gets no place of his own, and a
    /// status not named here means standing.
    /// </summary>
    public WalkingNPCState SetNPCCurrentState(int npcDataID, NPCInformation info) => info.status switch
    {
        NPCStatus.FOLLOW => new WalkingNPCState(WalkingNPCStateType.Follow, Vector3.Zero, Vector3.UnitZ),
        NPCStatus.NAV_TO_POINT => new WalkingNPCState(WalkingNPCStateType.NavToPos, info.position * 0.01f, GetDefaultDir(npcDataID)),
        _ => new WalkingNPCState(WalkingNPCStateType.Stand, info.position * 0.01f, GetDefaultDir(npcDataID)),
    };

    /// <summary>
    /// The table holds hundredths too: [150, 0, -320] gives (1.5, 0, -3.2). A missing row or too
    /// few numbers give zero.
    /// </summary>
    public Vector3 GetDefaultPos(int npcDataID) =>
        DataReader<NPC>.Get(npcDataID)?.position is [var x, var y, var z, ..] ? new Vector3(x, y, z) * 0.01f : Vector3.Zero;

    /// <summary>
    /// The angles are hundredths as well, so [0, 9000, 0] is a turn by 90 about the y axis, applied
    /// to the forward vector (0, 0, 1). Without them the result is the zero vector, which has no
    /// direction.
    /// </summary>
    public Vector3 GetDefaultDir(int npcDataID) => DataReader<NPC>.Get(npcDataID)?.face is [var x, var y, var z, ..]
        ? Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(new Vector3(x, y, z) * 0.01f))
        : Vector3.Zero;

    public override void Release() => ClearNPC();

    protected override void AddListener()
    {
        Listen(EventNames.UpdateMainTask, InitNPC);
        // An NPC stays in the group until his dying animation has ended, and only then is removed.
        Listen<int>(TaskNPCBehavior.OnNPCDieEnd, TaskNPCData.Remove);
    }

    /// <summary>Who has followed the role to the end of the way has a word in the talk there, and goes after it.</summary>
    private bool IsBeingDelivered(int npcDataID) =>
        MainTaskManager.Instance.GetTask(MainTaskManager.Instance.MainTaskId) is ProtectTask { Task.status: Package.Task.TaskStatus.WaitingToClaimPrize } escort
        && escort.BeginNpc == npcDataID
        && TaskNPCData.Find(npcDataID)?.GetState() == (int)WalkingNPCStateType.Follow;

    /// <summary>Who stands there and turns to those he talks to.</summary>
    private ActorNPC? FindWhoTurns(int npcDataID) =>
        DataReader<NPC>.Get(npcDataID)?.turn == 1
        && TaskNPCData.Find(npcDataID) is { } npc
        && (WalkingNPCStateType)npc.GetState() is WalkingNPCStateType.None or WalkingNPCStateType.Stand
            ? npc
            : null;
}
