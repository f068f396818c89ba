/*
 * Gives one NPC of the town its model, its name and, if he keeps a shop, a speech bubble. Init
 * builds the ranges and asks for the model, which arrives later in ShowModel; what needs the model
 * is done there. Entering, leaving, selecting, dying and being created are broadcast through Tell
 * with the row's id, so listeners such as TaskNPCManager need no reference to the object.
 */
using GameData;

namespace Game;

/// <summary>One of the people of a town. The tasks lead to them, and say who is there.</summary>
public class TaskNPCBehavior(NPC row, WalkingNPCState state) : WalkingNPCBehavior(state)
{
    // Each with the number of the row.

    public const string OnEnterNPC = "TaskNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "TaskNPCBehavior.OnExitNPC";
    public const string OnSeleteNPC = "TaskNPCBehavior.OnSeleteNPC";
    public const string OnNPCDieEnd = "TaskNPCBehavior.OnNPCDieEnd";
    public const string OnNPCCreated = "TaskNPCBehavior.OnNPCCreated";

    /// <summary>
    /// Once set, Tell stays silent, which matters because a model or the end of an animation can
    /// arrive after the release.
    /// </summary>
    private bool isReleased;
    private float height;

    public NPC Row => row;

    /// <summary>The shop that he keeps, if the first of his functions is one.</summary>
    private int Shop => row.function is [TransactionNPCManager.SystemId, var shop, ..] ? shop : 0;

    public override void Init(int theID, int modelID, Transform root)
    {
        // Without a row for the model nothing is built or loaded, and no creation is announced.
        if (GameTables.Instance.Row<AvatarModel>(modelID) == null)
        {
            return;
        }
        (id, Transform) = (theID, root);
        // An empty action in the table keeps the default idle one.
        if (row.action.Length > 0)
        {
            DefaultIdleActionStatus = row.action;
        }
        Build(row.touchRange, row.triggeredRange);
        GetAsyncModel(modelID, ShowModel);
    }

    public override void OnEnter() => Tell(OnEnterNPC);

    public override void OnExit() => Tell(OnExitNPC);

    public override void OnSeleted() => Tell(OnSeleteNPC);

    /// <summary>What his shop says has changed.</summary>
    public override void UpdateHeadInfoState()
    {
        if (Shop != 0)
        {
            BubbleDialogueManager.Instance.SetContentsByShopNpc(id, Shop, int.MaxValue);
        }
    }

    public override void Release()
    {
        // Set before the base releases, so that nothing it triggers is broadcast any more.
        isReleased = true;
        base.Release();
    }

    protected override void DeadAnimationEnd() => Tell(OnNPCDieEnd);

    private void ShowModel(AvatarModel model)
    {
        // Known only now, and needed below to place the bubble.
        height = model.height_HP;
        CastAction(DefaultIdleActionStatus);
        // A statue is labelled as a player of the city, though it is an NPC for everything else
        // here.
        ShowHeadInfo(ActivityScoreRankManager.isStatue(id) ? ActorType.CityPlayer : ActorType.NPC, model, row.name);
        ShadowController.ShowShadow(id, Transform, false, model.id);
        ActorVisibleManager.Instance.Add(id, Transform, ActorType.NPC, 0);
        // The contents are filled only if the bubble was granted.
        if (Shop != 0 && BubbleDialogueManager.Instance.AddBubbleDialogueLimit(Transform, height, id, 0))
        {
            UpdateHeadInfoState();
        }
        // Comes last, so listeners find name, shadow and bubble in place.
        Tell(OnNPCCreated);
    }

    private void Tell(string eventType)
    {
        if (!isReleased)
        {
            EventDispatcher.Broadcast(eventType, row.id);
        }
    }
}
