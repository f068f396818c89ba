using System.Globalization;
using GameData;

namespace Game;

public enum CollectionNPCStateType
{
    Normal = 0,
    Collecting = 1,

    /// <summary>It shows its end, and nothing changes it any more.</summary>
    Collected = 2,
}

/// <summary>Something to gather: a herb, a chest, ore.</summary>
public class CollectionNPCBehavior(CaiJiPeiZhi row, CollectionNPCStateType collectionState) : NPCBehavior
{
    // Each with its number.

    public const string OnEnterNPC = "CollectionNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "CollectionNPCBehavior.OnExitNPC";
    public const string OnSeleteNPC = "CollectionNPCBehavior.OnSeleteNPC";
    public const string OnNPCDieEnd = "CollectionNPCBehavior.OnNPCDieEnd";

    /// <summary>Milliseconds from the end of its last action until it goes.</summary>
    private const uint DeleteDelay = 20;

    private bool isReleased;
    private int collectingFxID;
    private uint deleteCollectingFxTimer;
    private uint collectedDeleteTimer;
    private Collider? notTriggerCollider;
    private Collider? triggerCollider;

    public override void Init(int theID, int modelID, Transform root)
    {
        (id, Transform) = (theID, root);
        notTriggerCollider = CreateBody(row.touchRange);
        triggerCollider = CreateTrigger(row.triggeredRange);
        ApplyDefaultState();
        GetAsyncModel(modelID, model =>
        {
            ShowHeadInfo(ActorType.NPC, model, row.name);
            ShadowController.ShowShadow(id, Transform, false, model.id);
            ApplyState();
        });
    }

    public override void ApplyDefaultState()
    {
        Place(row.position, row.face);
        UpdateColliders();
        ApplyState();
    }

    public override int GetState() => (int)collectionState;

    public override void UpdateState(object state)
    {
        if (collectionState == CollectionNPCStateType.Collected || state is not CollectionNPCStateType next || next == collectionState)
        {
            return;
        }
        collectionState = next;
        UpdateColliders();
        ApplyState();
    }

    public override void OnEnter() => Tell(OnEnterNPC);

    public override void OnExit()
    {
        if (collectionState != CollectionNPCStateType.Collected)
        {
            DeleteCollectingFx();
        }
        Tell(OnExitNPC);
    }

    public override void OnSeleted() => Tell(OnSeleteNPC);

    public override void OnAnimationEnd(AnimationEndCmd cmd)
    {
        base.OnAnimationEnd(cmd);
        if (collectionState == CollectionNPCStateType.Collected && cmd.actName == row.action2)
        {
            CollectedActionEnd();
        }
    }

    public override void Release()
    {
        isReleased = true;
        if (collectionState != CollectionNPCStateType.Collected)
        {
            DeleteCollectingFx();
        }
        TimerHeap.DelTimer(collectedDeleteTimer);
        base.Release();
    }

    /// <summary>Whoever stands by it when its trigger goes counts as gone.</summary>
    private void UpdateColliders()
    {
        var isThere = collectionState != CollectionNPCStateType.Collected;
        notTriggerCollider?.Enabled = isThere;
        triggerCollider?.Enabled = isThere && MySceneManager.Instance.IsSceneExist;
    }

    private void ApplyState()
    {
        switch (collectionState)
        {
            case CollectionNPCStateType.Normal:
                CastAction(DefaultIdleActionStatus);
                DeleteCollectingFx();
                break;
            case CollectionNPCStateType.Collecting:
                PlayCollectingFx();
                TurnSelf();
                break;
            case CollectionNPCStateType.Collected:
                EndCollecting();
                break;
        }
    }

    private void PlayCollectingFx()
    {
        if (row.position2 is [var x, var y, var z, ..] && GetEffect() is { } effect && collectingFxID == 0)
        {
            collectingFxID = FXManager.Instance.PlayFX(effect.Template, null, new Vector3(x, y, z) * 0.01f, Transform.Rotation);
        }
    }

    /// <summary>The player's role looks at what it does.</summary>
    private void TurnSelf()
    {
        if (row.LockLookPoint.Count > 2 && EntityWorld.Instance.EntSelf?.Actor is { } self)
        {
            var point = row.LockLookPoint.ConvertAll(text => int.Parse(text, CultureInfo.InvariantCulture) * 0.01f);
            self.TurnToPos(new Vector3(point[0], point[1], point[2]));
        }
    }

    private void EndCollecting()
    {
        if (GetEffect() is { } effect)
        {
            deleteCollectingFxTimer = TimerHeap.AddTimer(effect.GoesOn, 0, DeleteCollectingFx);
        }
        if (HasAction(row.action2))
        {
            CastAction(row.action2);
        }
        else
        {
            CollectedActionEnd();
        }
    }

    private void CollectedActionEnd()
    {
        TimerHeap.DelTimer(collectedDeleteTimer);
        collectedDeleteTimer = TimerHeap.AddTimer(DeleteDelay, 0, () => Tell(OnNPCDieEnd));
    }

    /// <summary>The one that plays meanwhile, and the milliseconds that it goes on afterwards.</summary>
    private (int Template, uint GoesOn)? GetEffect() => row.specialEffects.Split(';') is [var template, var rest, ..]
        ? (int.Parse(template, CultureInfo.InvariantCulture), uint.Parse(rest, CultureInfo.InvariantCulture))
        : null;

    private void DeleteCollectingFx()
    {
        TimerHeap.DelTimer(deleteCollectingFxTimer);
        FXManager.Instance.DeleteFX(collectingFxID);
        collectingFxID = 0;
    }

    private void Tell(string eventType)
    {
        if (!isReleased)
        {
            EventDispatcher.Broadcast(eventType, row.id);
        }
    }
}
