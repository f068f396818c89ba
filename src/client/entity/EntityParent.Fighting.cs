namespace Game;

/// <summary>What a fight does to it: who can't move, who can't be interrupted, who is dead.</summary>
public abstract partial class EntityParent
{
    private bool isFighting;
    private bool isStatic;
    private bool isHitMoving;
    private bool isSkillInTrustee;
    private bool isDead;

    public virtual bool IsInBattle { get; set; }

    /// <summary>False while it is dead or not there yet.</summary>
    public virtual bool IsFighting
    {
        get => isFighting;
        set
        {
            isFighting = value;
            SetIsFighting(value);
        }
    }

    /// <summary>Changed into a pet.</summary>
    public virtual bool IsFuse { get; set; }

    public bool IsFusing { get; set; }

    /// <summary>Frozen in place.</summary>
    public virtual bool IsStatic { get => isStatic; set => isStatic = value; }

    /// <summary>Stunned.</summary>
    public virtual bool IsDizzy { get; set; }

    /// <summary>Rooted.</summary>
    public bool IsFixed { get; set; }

    public bool IsTaunt { get; set; }

    /// <summary>Hits don't interrupt it.</summary>
    public bool IsEndure { get; set; }

    public bool IsIgnoreFormula { get; set; }

    /// <summary>Its model is hidden.</summary>
    public virtual bool IsCloseRenderer { get; set; }

    public bool IsMoveCast { get; set; }

    /// <summary>Dashes at somebody.</summary>
    public virtual bool IsAssault { get; set; }

    /// <summary>Is knocked back.</summary>
    public virtual bool IsHitMoving { get => isHitMoving; set => isHitMoving = value; }

    /// <summary>Is held in the air.</summary>
    public bool IsSuspended { get; set; }

    /// <summary>The server moves it while it casts.</summary>
    public virtual bool IsSkillInTrustee { get => isSkillInTrustee; set => isSkillInTrustee = value; }

    public bool IsSkillPressing { get; set; }

    public int PressingSkillID { get; set; }

    public bool IsLoading { get; set; }

    /// <summary>Nothing harms it.</summary>
    public bool IsUnconspicuous { get; set; }

    public virtual bool IsWeak { get; set; }

    public bool IsIncurable { get; set; }

    public virtual bool IsDead
    {
        get => isDead;
        set
        {
            isDead = value;
            if (value)
            {
                DieBegin();
            }
            else
            {
                Revive();
            }
        }
    }

    public bool IsShowBornAction { get; set; }

    /// <summary>The player or one of the player's has hurt it.</summary>
    public bool HasMarkHurt { get; set; }

    /// <summary>Who hurt it last.</summary>
    public long DamageSourceID { get; set; }

    public EntityParent? DamageSource => EntityWorld.Instance.GetEntityByID(DamageSourceID);

    public virtual void BornEnd()
    {
    }

    public virtual void DieBegin()
    {
    }

    /// <summary>Its actor has played its death.</summary>
    public virtual void DieEnd()
    {
    }

    public virtual void Revive()
    {
    }

    public virtual void VictoryEnd()
    {
    }

    protected virtual void SetIsFighting(bool state)
    {
    }
}
