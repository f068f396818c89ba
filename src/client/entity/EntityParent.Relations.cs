namespace Game;

/// <summary>Who belongs to whom, and who is after whom.</summary>
public abstract partial class EntityParent
{
    private readonly List<long> ownedIDs = [];
    private long ownerID;
    private EntityParent? owner;
    private EntityParent? aiTarget;
    private EntityParent? moveAroundCenter;

    /// <summary>Of a pet or of what was summoned.</summary>
    public long OwnerID
    {
        get => ownerID;
        set
        {
            ownerID = value;
            SetOwner(value);
        }
    }

    /// <summary>The first owner that was found stays, whatever the id becomes.</summary>
    public EntityParent? Owner => SetOwner(OwnerID);

    /// <summary>The top of a chain of owners.</summary>
    public long FinalOwnerID { get; set; }

    /// <summary>Its place among those of its owner.</summary>
    public int OwnerListIdx { get; set; }

    /// <summary>Takes a copy of what it is given.</summary>
    public virtual List<long> OwnedIDs
    {
        get => ownedIDs;
        set
        {
            var ids = value?.ToArray() ?? [];
            ownedIDs.Clear();
            ownedIDs.AddRange(ids);
        }
    }

    public bool IsPlayerMate => EntityWorld.Instance.EntSelf is { } self && Camp == self.Camp;

    public bool IsPlayerTeamMate => EntityWorld.Instance.EntSelf is { } self && Camp == self.Camp && TeamID == self.TeamID;

    /// <summary>Null as soon as it doesn't fight any more.</summary>
    public EntityParent? AITarget
    {
        get => aiTarget is { IsFighting: true } ? aiTarget : null;
        set => aiTarget = value;
    }

    public long AITargetID { get; set; }

    /// <summary>Where its mind wants it to go.</summary>
    public XPoint? AIToPoint { get; set; }

    public EntityParent? FollowTarget { get; set; }

    /// <summary>What its mind was woken by and hasn't thought of yet; 0 for nothing.</summary>
    public int LastTriggerConditionID { get; set; }

    public EntityParent? MoveAroundCenter
    {
        get => moveAroundCenter is { IsFighting: true, IsDead: false } ? moveAroundCenter : null;
        set => moveAroundCenter = value;
    }

    public EntityParent? SetOwner(long id) => owner ??= EntityWorld.Instance.GetEntityByID(id);
}
