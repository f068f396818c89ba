namespace Game;

/// <summary>The effects that an actor has about it: with its actions, with its buffs, where it is hit, and what it shoots.</summary>
public class FXSystem : AbstractColleague
{
    private readonly List<int> m_actorAllFXs = [];
    private readonly Dictionary<int, List<int>> m_buffFXs = [];

    /// <summary>By the action during which they began.</summary>
    private readonly Dictionary<int, List<int>> m_actionFXs = [];

    private Actor Owner => (Actor)mediator!;

    private Transform transform => Owner.Transform;

    private FXClassification Classification => (Owner as ActorParent)?.GetFXClassification() ?? FXClassification.Normal;

    private int ActionHash => Owner.GetCurrentActionHash();

    public override void OnCreate()
    {
    }

    public override void OnDestroy() => RemoveAllFX();

    /// <summary>Ends with the action that plays now.</summary>
    /// <param name="fxID">the number that it plays under</param>
    public void AddActionFX(int fxID) => Add(m_actionFXs, ActionHash, fxID);

    public void AddBuffFX(int buffID, int fxID) => Add(m_buffFXs, buffID, fxID);

    /// <summary>A sign at its feet for as long as it is there, in modes in which it is hard to tell who is who.</summary>
    public void AddAimMark(int effect) => m_actorAllFXs.Add(FXManager.Instance.PlayFX(effect, transform, Vector3.Zero, Quaternion.Identity));

    public void OnPlayActionFX(PlayActionFXCmd cmd)
    {
        switch (FXManager.FindRow(cmd.fxID)?.type1)
        {
            case 0:
                AddActionFX(PlayHere(cmd.fxID, 1, 1));
                break;
            case 1:
                AddActionFX(FXManager.Instance.PlayFX(
                    cmd.fxID, transform, Vector3.Zero, Quaternion.Identity, cmd.speed, rate: cmd.rate, fxClassification: Classification));
                break;
            case 2:
                PlayHere(cmd.fxID, cmd.speed, cmd.rate);
                break;
        }
    }

    /// <summary>Some effects go on to their own end.</summary>
    public void OnRemoveActionFX(RemoveActionFXCmd cmd)
    {
        if (!m_actionFXs.TryGetValue(ActionHash, out var effects))
        {
            return;
        }
        foreach (var uid in effects)
        {
            if (FXManager.Instance.GetActorByID(uid) is not { OnlyKilledBySuicide: true })
            {
                Delete(uid);
            }
        }
        effects.Clear();
    }

    public void OnChangeSpeedActionFX(ChangeSpeedActionFXCmd cmd)
    {
        foreach (var uid in m_actionFXs.GetValueOrDefault(cmd.actionID) ?? [])
        {
            FXManager.Instance.SetSpeed(uid, cmd.rate);
        }
    }

    public void OnPlayBuffFX(PlayBuffFXCmd cmd)
    {
        foreach (var effect in cmd.fxID)
        {
            AddBuffFX(cmd.buffID, FXManager.Instance.PlayFX(
                effect, transform, Vector3.Zero, Quaternion.Identity, scale: cmd.scale, time: cmd.time, syncNode: true));
        }
    }

    public void OnRemoveBuffFX(RemoveBuffFXCmd cmd)
    {
        if (m_buffFXs.Remove(cmd.buffID, out var effects))
        {
            effects.ForEach(Delete);
        }
    }

    /// <summary>On the side from which the blow comes, as high as the table's node.</summary>
    public void OnHitFX(HitFXCmd cmd)
    {
        if (!GameLevelManager.IsHitFXOn() || FXManager.FindRow(cmd.fxID) is not { } row || cmd.caster is not { } caster || !caster)
        {
            return;
        }
        if (XUtility.RecursiveFindTransform(transform, row.hook) is not { } mount)
        {
            Log.Warning($"Fx: {cmd.fxID} Cannot find mountPoint :{row.hook} in {Owner.Name}");
            return;
        }
        var way = caster.Position - transform.Position;
        var side = way == Vector3.Zero ? way : Vector3.Normalize(way) * XUtility.GetHitRadius(transform);
        var point = new XPoint { position = (transform.Position + side) with { Y = mount.Position.Y }, rotation = transform.Rotation };
        point = point.ApplyOffset(cmd.offsets);
        FXManager.Instance.PlayFX(cmd.fxID, null, point.position, point.rotation, scale: row.isScaleHit >= 1 ? cmd.scale : 1);
    }

    public void OnBulletFX(BulletFXCmd cmd)
    {
        var point = (cmd.point ?? new XPoint(transform)).ApplyOffset(cmd.offset);
        if (cmd.collisionCallback == null)
        {
            var height = cmd.useY || EntityWorld.Instance.TraSelf is not { } self ? point.position.Y : self.Position.Y;
            m_actorAllFXs.Add(FXManager.Instance.PlayFX(
                cmd.fxID, null, point.position with { Y = height }, point.rotation, scale: cmd.scale, fxClassification: Classification));
            return;
        }
        m_actorAllFXs.Add(FXManager.Instance.PlayFX(
            cmd.fxID, null, point.position, point.rotation, bulletLife: cmd.bulletLife, bulletCallback: cmd.collisionCallback));
    }

    public void OnChangeAllFXLayer(ChangeAllFXLayerCmd cmd)
    {
        foreach (var uid in m_actorAllFXs)
        {
            FXManager.Instance.GetActorByID(uid)?.ChangeLayer(cmd.layer);
        }
    }

    public void RemoveAllFX()
    {
        foreach (var uid in m_actorAllFXs)
        {
            FXManager.Instance.DeleteFX(uid);
        }
        m_actorAllFXs.Clear();
        m_buffFXs.Clear();
        m_actionFXs.Clear();
    }

    private int PlayHere(int effect, float speed, float rate) =>
        FXManager.Instance.PlayFX(effect, null, transform.Position, transform.Rotation, speed, rate: rate, fxClassification: Classification);

    private void Add(Dictionary<int, List<int>> effects, int key, int uid)
    {
        if (!effects.TryGetValue(key, out var own))
        {
            effects[key] = own = [];
        }
        own.Add(uid);
        m_actorAllFXs.Add(uid);
    }

    private void Delete(int uid)
    {
        FXManager.Instance.DeleteFX(uid);
        m_actorAllFXs.Remove(uid);
    }
}
