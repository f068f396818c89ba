using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>Things are to be gathered one after another. Targets: the things, then how many.</summary>
public class CollectTask(Package.Task task) : TriggerTask(task)
{
    private const int TooNearText = 505300;

    /// <summary>Metres from which the role can reach it.</summary>
    private const float Reach = 1;

    private const float ArrivalRadius = 0.5f;

    private List<CaiJiPeiZhi> mGoodsList = [];
    private CaiJiPeiZhi? mCurGoods;
    private uint nextStep;

    /// <summary>The role is at it.</summary>
    public bool IsCollecting { get; private set; }

    /// <summary>The next one.</summary>
    public CaiJiPeiZhi? CurGoods => mCurGoods;

    /// <summary>What stands there for it.</summary>
    protected virtual IEnumerable<CaiJiPeiZhi> Left => mGoodsList.Skip(Task.count);

    protected bool IsLast => Task.count >= mGoodsList.Count;

    private static Dictionary<int, int> States => Manager.GoodsModels;

    public List<CaiJiPeiZhi> GetGoodsDataList() => mGoodsList;

    public IEnumerable<CaiJiPeiZhi> WantedIn(int scene) =>
        Task.status == TaskReceived ? Left.Where(row => row.model > 0 && row.scene == scene) : [];

    /// <summary>After the last one it is the first again.</summary>
    public virtual CaiJiPeiZhi? GetGoodsData()
    {
        if (mGoodsList.Count > 0)
        {
            return mGoodsList[Math.Max(Task.count, 0) % mGoodsList.Count];
        }
        Log.Warning($"<color=red>Error:</color>采集任务[{Task.taskId}]配置有误!!!");
        return null;
    }

    public override void SetTask(Package.Task task, bool isRecycle)
    {
        base.SetTask(task, isRecycle);
        IsCollecting = false;
        mGoodsList = [.. (Targets ?? []).SkipLast(1).Select(GameTables.Instance.Row<CaiJiPeiZhi>).OfType<CaiJiPeiZhi>()];
        RefreshCollect();
    }

    public override void KillTask()
    {
        mGoodsList.ForEach(static row => States.Remove(row.id));
        mGoodsList = [];
        base.KillTask();
        Manager.AddWantedGoods(MySceneManager.Instance.CurSceneID);
    }

    /// <summary>Some things take a moment to go.</summary>
    public override void FinishAfter()
    {
        if (mCurGoods is { action2.Length: > 0 })
        {
            ExecuteSoon();
        }
        else if (mCurGoods != null)
        {
            Execute(false, false);
        }
    }

    /// <param name="isAuto">the time is up; otherwise it was broken off</param>
    public void OnStopCollect(bool isAuto)
    {
        if (EntityWorld.Instance.EntSelf?.Actor is { } self && self.CurActionStatus is not (ActionStatusName.RUN or ActionStatusName.IDLE))
        {
            self.CastAction(ActionStatusName.IDLE);
        }
        if (!isAuto)
        {
            SetState(CollectionNPCStateType.Normal, EventNames.StopCollecting);
        }
        IsCollecting = false;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<int>(CollectionNPCBehavior.OnEnterNPC, OnEnterCollect);
        Listen<int>(CollectionNPCBehavior.OnExitNPC, OnExitCollect);
        Listen<int>(CollectionNPCBehavior.OnSeleteNPC, OnSelectCollect);
        Listen<bool>(EventNames.FlyShoeTransportRes, OnFlyShoeTransportRes);
    }

    /// <summary>Who is sent elsewhere doesn't turn back to the next one.</summary>
    protected override void OnStopExecuteTask()
    {
        base.OnStopExecuteTask();
        TimerHeap.DelTimer(nextStep);
    }

    protected override void StartExecute(bool isFastNav)
    {
        if (EntityWorld.Instance.EntSelf is not { Actor: { } actor } self || mCurGoods is not { } goods)
        {
            return;
        }
        var isHere = goods.scene == MySceneManager.Instance.CurSceneID;
        var point = ToPoint(goods.position);
        var distance = XUtility.DistanceNoY(actor.FixTransform.Position, point);
        if (isFastNav && (!isHere || (distance > Manager.UseFlyShoeMinDist && !IsTrigger)))
        {
            IsAutoNav = true;
            Manager.DelaySendFlyShoe(!isHere, goods.scene, ToPoint(goods.flyPosition));
        }
        else if (!isHere)
        {
            IsAutoNav = false;
            MainTaskManager.StartTransmit(Task.taskId, goods.scene);
        }
        else if (isFastNav && !Manager.IsAutoFast)
        {
            Toast.Show(TooNearText);
        }
        else if (distance > Reach && !IsTrigger)
        {
            IsAutoNav = true;
            EventDispatcher.Broadcast(EventNames.BeginNav);
            self.NavToNPC(goods.scene, point, ArrivalRadius, OnStopNav);
        }
        else
        {
            IsAutoNav = false;
            EnterCollect(goods.id);
        }
    }

    /// <summary>Somebody has come to one of the things.</summary>
    protected virtual void OnExitCollect(int goodsId)
    {
        if (IsActive && goodsId == mCurGoods?.id)
        {
            IsTrigger = false;
        }
    }

    protected virtual void OnFinishCollect()
    {
        TakeGoods();
        if (IsLast)
        {
            Complete();
            return;
        }
        GoOnWithNext();
        FinishAfter();
    }

    /// <summary>It is gone, and counts.</summary>
    protected void TakeGoods()
    {
        SetState(CollectionNPCStateType.Collected, EventNames.FinishCollecting);
        if (mCurGoods != null)
        {
            Manager.RemoveGoodsById(mCurGoods.id);
        }
        Task.count++;
    }

    protected void Complete()
    {
        Task.count = mGoodsList.Count;
        SendFinish();
    }

    protected void GoOnWithNext()
    {
        IsCollecting = false;
        RefreshCollect();
        EventDispatcher.Broadcast<Package.Task?>(EventNames.UpdateTaskData, Task);
    }

    private static Vector3 ToPoint(List<int> centimetres) => centimetres is [var x, var y, var z] ? new Vector3(x, y, z) * 0.01f : Vector3.Zero;

    private void ExecuteSoon()
    {
        TimerHeap.DelTimer(nextStep);
        nextStep = TimerHeap.AddTimer(DEALY_EXECUTE_1, 0, () =>
        {
            if (IsActive && Manager.CurTaskId == Task.taskId)
            {
                Execute(false, false);
            }
        });
    }

    /// <summary>What is still to be gathered here is there.</summary>
    private void RefreshCollect()
    {
        mCurGoods = GetGoodsData();
        var here = WantedIn(MySceneManager.Instance.CurSceneID).ToList();
        here.ForEach(static row => States[row.id] = (int)CollectionNPCStateType.Normal);
        if (here.Count > 0)
        {
            EventDispatcher.Broadcast(EventNames.RefreshCollect);
        }
    }

    private void SetState(CollectionNPCStateType state, string eventType)
    {
        if (mCurGoods != null && States.ContainsKey(mCurGoods.id))
        {
            States[mCurGoods.id] = (int)state;
            EventDispatcher.Broadcast(eventType);
        }
    }

    private void OnStopNav()
    {
        if (IsAutoNav && mCurGoods != null)
        {
            EnterCollect(mCurGoods.id);
        }
    }

    private void OnEnterCollect(int goodsId)
    {
        if (!IsActive)
        {
            return;
        }
        IsTrigger |= goodsId == mCurGoods?.id;
        if (Task.status != TaskReceived)
        {
            return;
        }
        if (CityManager.Instance.NeedDelayEnterNPC)
        {
            TimerHeap.AddTimer(DEALY_EXECUTE_1, 0, () => EnterCollect(goodsId));
        }
        else if (IsAutoNav)
        {
            EnterCollect(goodsId);
        }
    }

    /// <summary>The player chooses which one is next.</summary>
    private void OnSelectCollect(int goodsId)
    {
        var chosen = mGoodsList.FindIndex(row => row.id == goodsId);
        if (!IsActive || Task.status != TaskReceived || IsCollecting || chosen < Task.count || Task.count < 0)
        {
            return;
        }
        (mGoodsList[chosen], mGoodsList[Task.count]) = (mGoodsList[Task.count], mGoodsList[chosen]);
        IsTrigger &= mCurGoods?.id == goodsId;
        mCurGoods = GetGoodsData();
        Manager.ExecuteTask(this, false, true);
    }

    private void EnterCollect(int goodsId)
    {
        if (!IsCollecting && goodsId == mCurGoods?.id)
        {
            Manager.StopToNPC(false); // before the countdown, which it would end
            PlayCollect(mCurGoods);
        }
        CityManager.Instance.NeedDelayEnterNPC = false;
    }

    private void PlayCollect(CaiJiPeiZhi goods)
    {
        IsCollecting = true;
        EntityWorld.Instance.EntSelf?.Actor?.CastAction(goods.action);
        SetState(CollectionNPCStateType.Collecting, EventNames.StartCollecting);
        TownCountdownUI.OpenView()?.StartCountdown(
            goods.time * 0.001f, Words.Of(goods.tips), Task.taskId, OnFinishCollect, OnStopCollect);
    }

    private void OnFlyShoeTransportRes(bool isSuccess)
    {
        if (Manager.CurTaskId != Task.taskId || !isSuccess)
        {
            return;
        }
        if (CityManager.Instance.NeedSwitchCity)
        {
            Manager.IsSwitchCityByTask = true;
        }
        else
        {
            ExecuteSoon();
        }
    }
}
