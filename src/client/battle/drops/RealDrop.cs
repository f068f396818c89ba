using GameData;

namespace Game;

/// <summary>An item that the server has placed. Whoever stays at it for a while gets it.</summary>
public class RealDrop : DropParent
{
    private const string ProgressView = "BattleProgressBarUI";

    private static readonly List<RealDrop> allRealDrop = [];

    /// <summary>What the bar says while it is picked up.</summary>
    private string collectText = "";

    /// <summary>The player has stayed long enough, and the server has the last word.</summary>
    private bool isAsked;

    /// <summary>By which the server knows it.</summary>
    public int Index { get; private set; }

    /// <param name="collectTextID">what the bar says while it is picked up; 0 for the name</param>
    public static RealDrop? CreateRealDrop(
        int theIndex, int theModelID, string theItemName, Vector3 originPoint, Vector3 waitPoint, int waitFxID, int collectTextID)
    {
        if (Create<RealDrop>(theModelID, originPoint, waitPoint, waitFxID) is not { } drop)
        {
            return null;
        }
        (drop.Index, drop.collectText) = (theIndex, collectTextID == 0 ? theItemName : Words.Of(collectTextID));
        allRealDrop.Add(drop);
        BillboardManager.Instance.AddBillboardsInfo(
            ActorType.Item, drop.Transform, DataReader<DiaoLuoMoXingBiao>.Get(theModelID)!.height_HP, theIndex, false, true, true);
        HeadInfoManager.Instance.SetName(theIndex, theItemName);
        return drop;
    }

    /// <summary>The server has refused the one that the player took. He may be at the next one by now.</summary>
    public static void LetPickAgain() => allRealDrop.Find(static drop => drop is { CurrentState: DropState.Leaving, isAsked: true })?.StopPicking();

    public static void DeleteRealDrop(List<int> IDList)
    {
        foreach (var drop in allRealDrop.FindAll(drop => IDList.Contains(drop.Index)))
        {
            drop.TakeAway();
        }
    }

    public static void DeleteAllRealDrop()
    {
        foreach (var drop in allRealDrop.ToArray())
        {
            drop.TakeAway();
        }
    }

    protected override void Awake()
    {
        base.Awake();
        EventDispatcher.AddListener(InstanceManagerEvent.SelfDie, OnSelfDie);
        EventDispatcher.AddListener(InstanceManagerEvent.SelfRelive, OnSelfRelive);
    }

    protected override void OnDestroy()
    {
        EventDispatcher.RemoveListener(InstanceManagerEvent.SelfDie, OnSelfDie);
        EventDispatcher.RemoveListener(InstanceManagerEvent.SelfRelive, OnSelfRelive);
        allRealDrop.Remove(this);
        base.OnDestroy();
    }

    /// <summary>Who stands at several picks them up one after another.</summary>
    protected override void OnTriggerStay(Collider other) => OnTriggerEnter(other);

    protected override void OnTriggerExit(Collider other)
    {
        if (CurrentState == DropState.Leaving && CameraGlobal.IsPlayerRole(other.Transform))
        {
            StopPicking();
        }
    }

    protected override void OnSelfEnter()
    {
        if (EntityWorld.Instance.EntSelf is { IsDead: false } && !allRealDrop.Exists(static drop => drop.CurrentState == DropState.Leaving))
        {
            Pick();
        }
    }

    private void OnSelfDie()
    {
        if (CurrentState == DropState.Leaving)
        {
            UIManagerControl.Instance.HideUI(ProgressView);
        }
    }

    private void OnSelfRelive()
    {
        if (CurrentState == DropState.Leaving)
        {
            Pick();
        }
    }

    private void Pick()
    {
        (CurrentState, isAsked) = (DropState.Leaving, false);
        if (BattleProgressBarUI.OpenView() is not { } view)
        {
            Ask();
            return;
        }
        var time = InstanceManager.CurrentCollectDropTime;
        view.SetData(collectText, time, time, () =>
        {
            UIManagerControl.Instance.HideUI(ProgressView);
            Ask();
            EntityWorld.Instance.EntSelf?.GetRealDrop();
        });
    }

    private void Ask()
    {
        isAsked = true;
        InstanceManager.CollectDrop(Index);
    }

    private void StopPicking()
    {
        CurrentState = DropState.Wait;
        UIManagerControl.Instance.HideUI(ProgressView);
    }

    private void TakeAway()
    {
        if (CurrentState == DropState.Leaving)
        {
            StopPicking();
        }
        allRealDrop.Remove(this);
        BillboardManager.Instance.RemoveBillboardsInfo(Index);
        Delete();
    }
}
