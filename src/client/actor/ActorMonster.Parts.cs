using GameData;

namespace Game;

// Parts of a bigger monster have nodes on the body's model and play their actions on its animator, where the names have a suffix.
public partial class ActorMonster
{
    /// <summary>Where effects hang on a model.</summary>
    private static readonly string[] EffectNodes = ["head_fx_node", "body_fx_node", "foot_fx_node"];

    private readonly List<Collider> imitationColliders = [];

    /// <summary>What the body's model shows of the part.</summary>
    private readonly List<SceneObject> pieces = [];

    /// <summary>None for a body and for a whole monster.</summary>
    private ActorMonster? body;
    private Transform? mountPoint;
    private string actionStatusPostfix = "";

    /// <summary>Its death plays on this body.</summary>
    private ActorMonster? dyingPart;

    /// <summary>Body and parts do the same: there is one animator for all.</summary>
    public override string CurActionStatus
    {
        get => body ? body.CurActionStatus : base.CurActionStatus;
        set
        {
            if (body)
            {
                body.CurActionStatus = value;
            }
            else
            {
                base.CurActionStatus = value;
            }
        }
    }

    public override string CurOutPutAction
    {
        get => body ? body.CurOutPutAction : base.CurOutPutAction;
        set
        {
            if (body)
            {
                body.CurOutPutAction = value;
            }
            else
            {
                base.CurOutPutAction = value;
            }
        }
    }

    protected override bool IsComponent => body;

    /// <returns>null for a model without the node that the part hangs on</returns>
    public ActorMonster? AddPart(PartMonster row, int modelID)
    {
        if (XUtility.RecursiveFindTransform(FixTransform, row.hangPoint) is not { } mount)
        {
            return null;
        }
        // Off until it has all that it looks for when it wakes.
        var node = new SceneObject(row.hangPoint);
        node.SetActive(false);
        node.Transform.SetParent(row.hangPointWay == 0 ? mount : FixTransform, false);
        CopyEffectNodes(mount, node.Transform);
        TakeOverShape(mount, node);
        var part = node.AddComponent<ActorMonster>();
        part.resGUID = modelID;
        (part.body, part.mountPoint, part.actionStatusPostfix, part.FixAnimator) = (this, mount, row.suffix, FixAnimator);
        part.SetImitationCollider(row);
        foreach (var name in row.texture)
        {
            if (XUtility.RecursiveFindTransform(FixTransform, name) is { } piece)
            {
                piece.SceneObject.SetActive(true);
                part.pieces.Add(piece.SceneObject);
            }
        }
        node.SetActive(true);
        return part;
    }

    /// <summary>What is seen of a part belongs to the model of its body.</summary>
    public void SetColour(List<float> colour)
    {
        ShaderEffectUtils.SetHSV(FixGameObject, colour);
        pieces.ForEach(piece => ShaderEffectUtils.SetHSV(piece, colour));
    }

    /// <summary>A part that begins to fight is where the animation has its node now, and stands upright there.</summary>
    public void SetPartActive(bool isActive)
    {
        SetAllCollider(isActive);
        if (isActive && mountPoint)
        {
            FixTransform.Position = mountPoint.Position;
            var forward = mountPoint.Forward with { Y = 0 };
            if (forward != Vector3.Zero)
            {
                FixTransform.Forward = Vector3.Normalize(forward);
            }
        }
    }

    public override void SetAllCollider(bool isEnable)
    {
        base.SetAllCollider(isEnable);
        imitationColliders.ForEach(shape => shape.Enabled = isEnable);
    }

    /// <summary>A body may die while it still shows the death of a part.</summary>
    public override bool CanChangeActionTo(string newAction, bool isCheckHitMoving = true, int candidateSkillID = 0, bool isLogOpen = false) =>
        (dyingPart && theEntity.IsDead) || base.CanChangeActionTo(OfPart(newAction), isCheckHitMoving, candidateSkillID, isLogOpen);

    public override bool ChangeAction(
        string newAction,
        bool isForceChange,
        bool isBreakChange,
        float extraSpeed = 1,
        int candidateSkillID = 0,
        int candidateSkillComboID = 0,
        string candidateSkillTag = "")
    {
        var isDeath = ActionStatusName.IsDieAction(newAction);
        if (body && theEntity.IsDead && (!isDeath || theEntity.IsNoumenonDead))
        {
            return false;
        }
        var isDone = base.ChangeAction(
            OfPart(newAction), isForceChange, isBreakChange, extraSpeed, candidateSkillID, candidateSkillComboID, candidateSkillTag);
        if (isDone && isDeath && body)
        {
            body.dyingPart = this;
        }
        return isDone;
    }

    public override void OnAnimationEnd(AnimationEndCmd cmd)
    {
        base.OnAnimationEnd(cmd);
        if (!dyingPart && theEntity is { IsNoumenon: true, IsDead: false } && ActionStatusName.IsDieAction(CurActionStatus))
        {
            EndAnimationResetToIdle();
        }
    }

    /// <summary>A body that doesn't fight shows how the first of its parts stands that does.</summary>
    public override void EndAnimationResetToIdle()
    {
        if (theEntity is { IsNoumenon: true, IsFighting: false, IsDead: false }
            && theEntity.AllParts.Find(part => part is { IsFighting: true, Actor: not null })?.Actor is { } fighting)
        {
            fighting.EndAnimationResetToIdle();
        }
        else
        {
            base.EndAnimationResetToIdle();
        }
    }

    /// <summary>From now on those fight that the event names, and nobody else.</summary>
    public override void OnActivePart(ActivePartCmd cmd)
    {
        var wanted = ReadTypes(cmd.args);
        var all = theEntity.AllParts;
        all.FindAll(part => !wanted.Contains(part.TypeID)).ForEach(part => part.SwitchPart(false));
        all.FindAll(part => wanted.Contains(part.TypeID)).ForEach(part => part.SwitchPart(true));
    }

    /// <summary>The event's number is 0 when it is meant for all, not only for the body.</summary>
    public override void OnDeactivePart(DeactivePartCmd cmd)
    {
        var named = ReadTypes(cmd.args);
        var all = cmd.args.IntParameter == 0 ? theEntity.AllParts : [theEntity];
        all.FindAll(part => named.Contains(part.TypeID)).ForEach(part => part.SwitchPart(false));
    }

    public override void Flash()
    {
        base.Flash();
        pieces.ForEach(piece => XUtility.AddMissingComponent<ActorHitEffect>(piece).SetActorHitEffect());
    }

    private static List<int> ReadTypes(AnimationEvent e) => [.. e.StringParameter.Split(',').Select(text => int.TryParse(text, out var type) ? type : 0)];

    private string OfPart(string action) => action.Length == 0 ? action : action + actionStatusPostfix;

    private void FadePieces() =>
        pieces.ForEach(piece => XUtility.AddMissingComponent<AdjustTransparency>(piece).SetFade(true, () => piece.SetActive(false)));

    private static void CopyEffectNodes(Transform mount, Transform part)
    {
        foreach (var name in EffectNodes)
        {
            var copy = new SceneObject(name).Transform;
            copy.SetParent(part, false);
            if (mount.Find(name) is { } original)
            {
                (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (original.LocalPosition, original.LocalRotation, original.LocalScale);
            }
        }
    }

    /// <summary>The model keeps its own, switched off: it comes again from its pool.</summary>
    private static void TakeOverShape(Transform mount, SceneObject part)
    {
        if (mount.GetComponent<CharacterController>() is { } original)
        {
            var shape = part.AddComponent<CharacterController>();
            (shape.Center, shape.Radius, shape.Height) = (original.Center, original.Radius, original.Height);
            original.Enabled = false;
        }
    }

    private void SetImitationCollider(PartMonster row)
    {
        for (var i = 0; i < row.colider.Count; i++)
        {
            if (Read(row.localPosition, i) is not { } position || Read(row.localRotation, i) is not { } angles || Read(row.localScale, i) is not { } scale)
            {
                continue;
            }
            var node = new SceneObject("ImitationCollider");
            node.Transform.SetParent(FixTransform, false);
            (node.Transform.LocalPosition, node.Transform.LocalRotation, node.Transform.LocalScale) = (position, Rotations.FromEuler(angles), scale);
            Collider? shape = row.colider[i] switch
            {
                1 => node.AddComponent<BoxCollider>(),
                2 => node.AddComponent<SphereCollider>(),
                3 => node.AddComponent<CapsuleCollider>(),
                _ => null,
            };
            if (shape)
            {
                imitationColliders.Add(shape);
            }
        }

        static Vector3? Read(List<float> values, int index) =>
            values.Count >= index * 3 + 3 ? new Vector3(values[index * 3], values[index * 3 + 1], values[index * 3 + 2]) : null;
    }
}
