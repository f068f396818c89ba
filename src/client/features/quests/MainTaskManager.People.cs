using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>Whom the role meets in towns, and who is there at this point of the main line.</summary>
public partial class MainTaskManager
{
    /// <summary>Those in whose range the role stands.</summary>
    private readonly List<int> mNpcIdList = [];

    /// <summary>Whose range it came into last; 0 when it has left it, or the town.</summary>
    public int NpcId { get => HasNpcId(field) ? field : 0; private set; }

    /// <summary>The player has chosen somebody, and the role is on its way to him.</summary>
    public bool IsAutoGoingToNPC { get; private set; }

    // Whom the role met while the town was covered: what he offers shows when it is back.

    public NPC? OpenNpcSystemAgainOnEnable { get; set; }

    public NPC? OpenNpcMenuAgainOnEnable { get; set; }

    public bool HasNpcId(int id) => id > 0 && mNpcIdList.Contains(id);

    public void ClearNpcIds() => mNpcIdList.Clear();

    /// <summary>People of one group stand for each other.</summary>
    public static bool IsSameNpc(int idA, int idB) =>
        idA > 0 && idB > 0 && (idA == idB
            || (GameTables.Instance.Row<NPC>(idA) is { sameNpc: > 0 and var group } && GameTables.Instance.Row<NPC>(idB)?.sameNpc == group));

    /// <summary>The current task needs him now.</summary>
    public bool IsTaskNpc(int npcId) => GetTask(CurTaskId, out var task) && IsTaskNpc(task, npcId);

    private static bool IsTaskNpc(BaseTask task, int npcId)
    {
        if (npcId <= 0 || task.Data is not { } row)
        {
            return false;
        }
        return task.Task.status switch
        {
            TaskCanAccept => IsSameNpc(row.linkNpc1, npcId),
            WaitingToClaimPrize => IsSameNpc(row.linkNpc2, npcId),
            TaskReceived => task switch
            {
                ProtectTask escort => IsSameNpc(escort.TargetNpc, npcId) || IsSameNpc(escort.BeginNpc, npcId),
                FightTask => npcId == row.instanceNpc,
                TalkTask or ChangeTask or UpgradeTask => IsSameNpc(((TriggerTask)task).TargetNpc, npcId),
                _ => false,
            },
            _ => false,
        };
    }

    /// <summary>Those whom the role meets and who aren't shown any more are met no longer.</summary>
    public List<NPCInformation> SelectShowNPC(List<NPC> people)
    {
        List<NPCInformation> shown = [];
        if (GetTask(MainTaskId, out var main))
        {
            var (begin, end) = main.Data is { type: 3, target: [var follower, var goal] } ? (follower, goal) : (0, 0);
            foreach (var row in people)
            {
                if (FindStatus(row, main.Task, begin, end) is { } status)
                {
                    shown.Add(new NPCInformation(row.id, new Vector3(row.position[0], row.position[1], row.position[2]), status));
                }
            }
        }
        mNpcIdList.RemoveAll(id => !shown.Exists(info => info.id == id));
        return shown;
    }

    /// <returns>null for who isn't there</returns>
    private NPCStatus? FindStatus(NPC row, Package.Task main, int begin, int end)
    {
        if (row.id == begin)
        {
            return main.status switch
            {
                TaskNotOpen or TaskCanAccept => NPCStatus.STATIC,
                TaskReceived => CareerTaskId > 0 && SelfLevel >= CareerMaxLevel ? NPCStatus.NAV_TO_POINT : NPCStatus.FOLLOW,
                _ => null,
            };
        }
        return (row.id == end && main.status == WaitingToClaimPrize) || IsShown(row, main) ? NPCStatus.STATIC : null;
    }

    /// <summary>He is there from the first task of his window to the last.</summary>
    private static bool IsShown(NPC row, Package.Task main) => (row.frontMainTask, row.behindMainTask) switch
    {
        ([], []) => true,
        ([_, var front], [_, var behind]) when front == main.taskId && behind == main.taskId => main.status is TaskCanAccept or TaskReceived,
        ([var from, var front], _) when front == main.taskId => from switch
        {
            1 => main.status >= TaskCanAccept,
            2 => main.status >= WaitingToClaimPrize,
            _ => false,
        },
        (_, [var until, var behind]) when behind == main.taskId => until switch
        {
            1 => main.status <= TaskCanAccept,
            2 => main.status <= TaskReceived,
            _ => false,
        },
        (var front, var behind) => (front is [] || (front is [_, var first] && first < main.taskId)) && (behind is [] || (behind is [_, var last] && last > main.taskId)),
    };

    /// <summary>Who has just been led somewhere, or looks at something, doesn't want to talk.</summary>
    private static bool IsMeetingBarred(string what)
    {
        if (GuideManager.Instance.IsNPCEnterLock)
        {
            Log.Info(what + "NPC触发被指引打断!!!");
            return true;
        }
        if (GodWeaponManager.Instance.WeaponLock)
        {
            Log.Info(what + "NPC触发被神器打断!!!");
            return true;
        }
        return false;
    }

    private void OnEnterNPC(int npcId)
    {
        if (GameTables.Instance.Row<NPC>(npcId) is not { } row)
        {
            return;
        }
        // Also of whom it can't talk to yet: he doesn't notice it a second time.
        NpcId = npcId;
        if (!mNpcIdList.Contains(npcId))
        {
            mNpcIdList.Add(npcId);
        }
        if (IsMeetingBarred("进入"))
        {
            EndFlightHere();
            return;
        }
        Log.Info($"====>>>进入[{npcId}]NPC范围");
        mEnterNpcCount = 0;
        TaskNPCManager.Instance.LookAtActorSelf(npcId);
        if (UIManagerControl.Instance.IsWindowOpen && (IsAutoGoingToNPC || IsTaskNpc(npcId)))
        {
            MeetLater(npcId);
        }
        else if (IsTaskNpc(npcId) && GetTask(CurTaskId, out var task))
        {
            if (CityManager.Instance is { NeedDelayEnterNPC: true, NeedSwitchCity: false })
            {
                EnterNPCSoon(task, npcId);
            }
            else
            {
                task.OnEnterNPC(npcId);
            }
            IsAutoGoingToNPC = false;
        }
        else if (IsAutoGoingToNPC)
        {
            IsAutoGoingToNPC = false;
            Address(row);
        }
        Offer(row);
    }

    /// <summary>A talk would take the window that the player has opened on the way.</summary>
    private void MeetLater(int npcId)
    {
        StopToNPC(false);
        EndFlightHere();
        if (IsTaskNpc(npcId))
        {
            WaitForPlayer();
        }
    }

    /// <summary>The player came to him for what he has to say or to offer.</summary>
    private void Address(NPC row)
    {
        if (row.function.Count == 0)
        {
            NormalTalkUI();
        }
        else if (UIManagerControl.Instance.IsOpen("TownUI"))
        {
            EventDispatcher.Broadcast(EventNames.OpenNPCSystem, row);
            CityManager.Instance.NeedDelayEnterNPC = false;
        }
        else
        {
            Log.Info("进入NPC打开系统被未显示主城打断!!!");
            OpenNpcSystemAgainOnEnable = row;
        }
    }

    private void Offer(NPC row)
    {
        if (row.function.Count == 0)
        {
            if (row.word.Count > 0)
            {
                EventDispatcher.Broadcast(EventNames.UpdateTalkBubble, true, row.id);
            }
        }
        else if (UIManagerControl.Instance.IsOpen("TownUI"))
        {
            EventDispatcher.Broadcast(EventNames.OpenNPCMenu, row);
        }
        else
        {
            Log.Info("进入NPC打开菜单被未显示主城打断!!!");
            OpenNpcMenuAgainOnEnable = row;
        }
    }

    private void OnExitNPC(int npcId)
    {
        NpcId = npcId == NpcId ? 0 : NpcId;
        mNpcIdList.Remove(npcId);
        if (IsMeetingBarred("离开"))
        {
            return;
        }
        Log.Info($"<<<====离开[{npcId}]NPC范围");
        TaskNPCManager.Instance.ResetFaceDirection(npcId);
        EventDispatcher.Broadcast(EventNames.UpdateTalkBubble, false, npcId);
        EventDispatcher.Broadcast(EventNames.CloseNPCMenu);
        if (npcId == TaskDescUI.OpenByNpc)
        {
            UIManagerControl.Instance.HideUI("TaskDescUI");
        }
        GetTask(CurTaskId)?.OnExitNPC(npcId);
    }

    private void OnSeleteNPC(int npcId)
    {
        if (npcId < 1)
        {
            return;
        }
        if (!IsTaskNpc(npcId) && mTaskMap.Values.FirstOrDefault(task => task.IsActive && IsTaskNpc(task, npcId)) is { } other)
        {
            CurTaskId = other.Task.taskId;
        }
        StopToNPC(false); // also what a task was about to do by itself
        IsAutoGoingToNPC = true;
        if (GoToNPC(npcId))
        {
            OnEnterNPC(npcId);
        }
    }
}
