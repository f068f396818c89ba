namespace Game;

/// <summary>What a fight does to it: who can't move, who can't be interrupted, who is thrown about.</summary>
public abstract partial class EntityParent
{
    private const int CanceledSkill = 3;

    private bool isFighting;
    private bool isStatic;
    private bool isDizzy;
    private bool isFixed;
    private bool isWeak;
    private bool isAssault;
    private bool isHitMoving;
    private bool isSkillInTrustee;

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

    /// <summary>Frozen in place, in the middle of what it did.</summary>
    public virtual bool IsStatic
    {
        get => isStatic;
        set
        {
            var hasThawed = isStatic && !value;
            isStatic = value;
            if (value)
            {
                EndThrows();
                Actor?.ClearFreezeFrame();
                Actor?.ClearStraight();
            }
            if (value || hasThawed)
            {
                Actor?.UpdateMoveSpeed();
                Actor?.UpdateActionSpeed();
            }
            if (hasThawed)
            {
                Actor?.CastAction(ActionStatusName.IDLE);
            }
        }
    }

    /// <summary>Stunned.</summary>
    public virtual bool IsDizzy
    {
        get => isDizzy;
        set
        {
            isDizzy = value;
            if (value)
            {
                EndThrows();
            }
            Actor?.UpdateMoveSpeed();
        }
    }

    /// <summary>Rooted to the spot.</summary>
    public bool IsFixed
    {
        get => isFixed;
        set
        {
            isFixed = value;
            if (value)
            {
                IsAssault = false;
                Actor?.StopRunning();
            }
            Actor?.UpdateMoveSpeed();
        }
    }

    public virtual bool IsWeak
    {
        get => isWeak;
        set
        {
            isWeak = value;
            Actor?.UpdateMoveSpeed();
        }
    }

    /// <summary>Dashes at somebody.</summary>
    public virtual bool IsAssault
    {
        get => isAssault;
        set
        {
            isAssault = value;
            Actor?.UpdateMoveSpeed();
        }
    }

    /// <summary>Is knocked back. A new blow ends the last one first.</summary>
    public virtual bool IsHitMoving
    {
        get => isHitMoving;
        set
        {
            if (isHitMoving && value)
            {
                Actor?.EndHitMove();
            }
            isHitMoving = value;
            if (value)
            {
                IsAssault = false;
            }
        }
    }

    /// <summary>Is held in the air.</summary>
    public bool IsSuspended { get; set; }

    /// <summary>A skill of its own moves it, and the server watches over it.</summary>
    public virtual bool IsSkillInTrustee
    {
        get => isSkillInTrustee;
        set
        {
            isSkillInTrustee = value;
            if (!value)
            {
                GetSkillManager()?.ClearSkillTrusteeMessage();
            }
        }
    }

    public bool IsTaunt { get; set; }

    /// <summary>Hits don't interrupt it.</summary>
    public bool IsEndure { get; set; }

    public bool IsIgnoreFormula { get; set; }

    public bool IsMoveCast { get; set; }

    public bool IsSkillPressing { get; set; }

    public int PressingSkillID { get; set; }

    /// <summary>Its player hasn't come into the fight yet.</summary>
    public bool IsLoading { get; set; }

    /// <summary>Nothing harms it.</summary>
    public bool IsUnconspicuous { get; set; }

    public bool IsIncurable { get; set; }

    /// <summary>The server has ended what moved it.</summary>
    /// <param name="canceledType">0 for nothing</param>
    /// <param name="isCheckCancelSkillInTrusteeTip">tells the player who did it by a blow</param>
    public void CheckCancelManage(long casterID, int canceledType, bool isCheckCancelSkillInTrusteeTip)
    {
        if (canceledType == 0)
        {
            return;
        }
        if (IsAssault)
        {
            IsAssault = false;
        }
        if (IsHitMoving)
        {
            IsHitMoving = false;
        }
        IsSuspended = false;
        if (!IsSkillInTrustee)
        {
            return;
        }
        if (isCheckCancelSkillInTrusteeTip
            && canceledType == CanceledSkill
            && IsWorthBreaking
            && EntityWorld.Instance.EntSelf is { Actor: not null } self
            && self.ID == casterID)
        {
            SetHPChange(HPChangeMessage.GetBreakMessage(self, this));
        }
        IsSkillInTrustee = false;
    }

    public void CancelAssault()
    {
        Actor?.CancelAssault();
        IsAssault = false;
    }

    public void CancelHitMove()
    {
        Actor?.CancelHitMove();
        IsHitMoving = false;
        IsSuspended = false;
    }

    public void CancelSkillTrustee()
    {
        Actor?.CancelSkillTrustee();
        IsSkillInTrustee = false;
    }

    /// <summary>Whom the client moves has a mind; the others listen to the server.</summary>
    protected void StartActing()
    {
        if (IsClientDominate)
        {
            GetAIManager()?.Active();
        }
        else
        {
            AddNetworkMoveRotateTeleportGoUpAndDownListener();
        }
    }

    protected void StopActing()
    {
        if (IsClientDominate)
        {
            GetAIManager()?.Deactive();
        }
        else
        {
            RemoveNetworkMoveRotateTeleportGoUpAndDownListener();
        }
    }

    protected virtual void SetIsFighting(bool state)
    {
    }

    /// <summary>Whoever waits for the end of a push hears of it.</summary>
    private void EndThrows()
    {
        IsAssault = false;
        if (IsHitMoving)
        {
            Actor?.EndHitMove();
        }
        IsHitMoving = false;
        IsSuspended = false;
    }
}
