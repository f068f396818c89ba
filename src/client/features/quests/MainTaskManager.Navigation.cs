using GameData;
using Package;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>Ways to the people and places that tasks lead to: on foot, to another town, or at once with a fly shoe.</summary>
public partial class MainTaskManager
{
    /// <summary>The item that takes the role to its goal at once.</summary>
    public const int FlyShoe = 37001;

    /// <summary>Statues are looked at from their side, as many times further away.</summary>
    private const int WayAroundStatue = 3;

    private const int TooNearText = 505300;
    private const int CantFlyText = 505109;

    /// <summary>Metres: closer than this the role is there.</summary>
    private const float NearDistance = 1;

    private const float ArrivalRadius = 0.5f;

    /// <summary>So often in a row a task sent the role to somebody whom it can't reach.</summary>
    private const int MostTries = 10;

    private readonly SelfReleasingLock mUseFlyShoeLock = new(() => (uint)Math.Max(Instance.FlyShoeCD, 0));
    private readonly SelfReleasingLock mSwitchCityLock = new(3000);
    private int mLastEnterNpcId;
    private int mEnterNpcCount;

    public bool UseFlyShoeLock
    {
        get => mUseFlyShoeLock.IsSet;
        set => mUseFlyShoeLock.IsSet = value;
    }

    /// <summary>A task has just sent the role to another town; it isn't sent again meanwhile.</summary>
    public bool SwitchCityLock
    {
        get => mSwitchCityLock.IsSet;
        set => mSwitchCityLock.IsSet = value;
    }

    /// <param name="taskId">the one that leads there; 0 for none</param>
    /// <param name="offset">metres before him where the role stops</param>
    /// <returns>true when the role stands there already; otherwise it is on its way</returns>
    public bool GoToNPC(int npcId, int taskId = 0, bool isFastNav = false, float offset = 1) =>
        GoToNPC(GameTables.Instance.Row<NPC>(npcId), taskId, isFastNav, offset);

    public bool GoToNPC(NPC? npc, int taskId, bool isFastNav, float offset)
    {
        if (npc == null)
        {
            Log.Error("寻路失败，目标 Npc数据 为 null");
            return false;
        }
        if (EntityWorld.Instance.EntSelf is not { Actor: { } actor } self)
        {
            Log.Error("寻路失败，角色 EntSelf 为 null");
            return false;
        }
        if (mEnterNpcCount >= MostTries)
        {
            Log.Error("进入了寻路死循环，返回true");
            mLastEnterNpcId = mEnterNpcCount = 0;
            return true;
        }
        (mLastEnterNpcId, mEnterNpcCount) = (npc.id, npc.id == mLastEnterNpcId ? mEnterNpcCount + 1 : 0);
        if (HasNpcId(npc.id))
        {
            return true;
        }
        var target = GetNpcPosition(npc, offset);
        if (npc.scene == MySceneManager.Instance.CurSceneID)
        {
            var distance = XUtility.DistanceNoY(actor.FixTransform.Position, target);
            return isFastNav ? FastGotoNpc(self, npc, target, distance) : NormalGotoNpc(self, npc, target, distance);
        }
        if (isFastNav)
        {
            DelaySendFlyShoe(true, npc.scene, target);
        }
        else
        {
            StartTransmit(taskId, npc.scene);
            self.IsNavigating = true;
        }
        return false;
    }

    public Vector3 GetNpcPosition(NPC npc, float offset)
    {
        var (place, facing) = (TaskNPCManager.Instance.GetDefaultPos(npc.id), TaskNPCManager.Instance.GetDefaultDir(npc.id));
        return place + (ActivityScoreRankManager.isStatue(npc.id) ? Vector3.Cross(Vector3.UnitY, facing) * WayAroundStatue : facing) * offset;
    }

    /// <summary>The way to another town begins with a moment in which the player can change his mind.</summary>
    public static void StartTransmit(int taskId, int scene) =>
        TownCountdownUI.OpenView()?.StartTransmit(taskId, scene);

    /// <param name="pos">metres</param>
    public void DelaySendFlyShoe(bool needSwitchCity, int sceneId, Vector3 pos)
    {
        var towns = CityManager.Instance;
        if (UseFlyShoeLock || towns.NeedDelayEnterNPC)
        {
            Toast.Show(CantFlyText);
            return;
        }
        UseFlyShoeLock = towns.NeedDelayEnterNPC = true;
        towns.NeedSwitchCity = needSwitchCity;
        if (needSwitchCity)
        {
            StopToNPC(false);
            towns.SendFlyShoeTransport(sceneId, Pos.FromScenePos(pos));
            return;
        }
        TownUI.Instance?.PlayFastTransMask();
        TimerHeap.AddTimer(TownUI.FLYSHOE_DELAY, 0, () =>
        {
            if (!UIManagerControl.Instance.IsOpen("LoadingUI"))
            {
                towns.SendFlyShoeTransport(sceneId, Pos.FromScenePos(pos));
            }
        });
    }

    /// <summary>On to the town where the task goes on.</summary>
    public void SwitchCity(int sceneId)
    {
        SwitchCityLock = IsSwitchCityByTask = true;
        EventDispatcher.Broadcast(CityManagerEvent.ChangeCityByIntegrationHearth, sceneId);
    }

    /// <summary>The current task is to be done in this instance.</summary>
    public bool IsGoingTask(int turnId) =>
        GetTask(CurTaskId) is { Task.status: TaskReceived, Data: { type: > 3, target: [var place, ..] } } && place == turnId;

    /// <summary>Where the role should arrive in another town for the current task.</summary>
    public bool GetHearthPosition(out Vector3 position)
    {
        position = Vector3.Zero;
        if (!GetTask(CurTaskId, out var task))
        {
            return false;
        }
        IsSwitchCityByTask = true;
        if (task is not { Task.status: TaskReceived, Data.transferPoint: [var x, var y, var z] })
        {
            return false;
        }
        position = new Vector3(x, y, z) * 0.01f;
        return true;
    }

    private void ReleaseNavigation()
    {
        UseFlyShoeLock = SwitchCityLock = IsAutoGoingToNPC = false;
        mLastEnterNpcId = mEnterNpcCount = NpcId = ShowTalkUINpc = 0;
        OpenNpcSystemAgainOnEnable = OpenNpcMenuAgainOnEnable = null;
        ClearNpcIds();
    }

    private bool FastGotoNpc(EntitySelf self, NPC npc, Vector3 target, float distance)
    {
        if (distance > UseFlyShoeMinDist)
        {
            Log.Info($"<快速导航[{npc.id}]NPC>{target}");
            DelaySendFlyShoe(false, npc.scene, target);
            return false;
        }
        if (IsAutoFast)
        {
            return NormalGotoNpc(self, npc, target, distance);
        }
        Toast.Show(TooNearText);
        return false;
    }

    private bool NormalGotoNpc(EntitySelf self, NPC npc, Vector3 target, float distance)
    {
        if (distance <= NearDistance)
        {
            return !IsMeetingBarred("进入");
        }
        Log.Info($"<自动导航[{npc.id}]NPC>{target}");
        EventDispatcher.Broadcast(EventNames.BeginNav);
        self.NavToNPC(npc.scene, target, ArrivalRadius, () => StopToNPC(false));
        return false;
    }
}
