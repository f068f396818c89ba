using GameData;

namespace Game;

/// <summary>A gate: whoever walks into it goes to another place.</summary>
public class HearthNPCBehavior(ChuanSongMenNPC row) : NPCBehavior
{
    // Both with the number of the gate.

    public const string OnEnterNPC = "HearthNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "HearthNPCBehavior.OnExitNPC";

    /// <summary>It has been taken away.</summary>
    private bool isReleased;

    private Collider? triggerCollider;

    public override void Init(int theID, int modelID, Transform root)
    {
        (id, Transform) = (theID, root);
        triggerCollider = CreateTrigger(row.triggeredRange);
        ApplyDefaultState();
        GetAsyncModel(modelID, static _ => { });
    }

    public override void ApplyDefaultState()
    {
        Place(row.position, row.face);
        triggerCollider?.Enabled = MySceneManager.Instance.IsSceneExist;
    }

    public override void OnEnter() => Tell(OnEnterNPC);

    public override void OnExit() => Tell(OnExitNPC);

    public override void Release()
    {
        isReleased = true;
        base.Release();
    }

    private void Tell(string eventType)
    {
        if (!isReleased)
        {
            EventDispatcher.Broadcast(eventType, row.id);
        }
    }
}
