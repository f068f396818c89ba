namespace Game;

/// <summary>How it enters a fight, is hurt, dies and comes back.</summary>
public abstract partial class EntityParent
{
    private bool isDead;
    private long damageSourceID;

    /// <summary>Each write lets it die or live again, also when it did already.</summary>
    public virtual bool IsDead
    {
        get => isDead;
        set
        {
            if (value && IsClientDominate)
            {
                ExitBattleFieldAnnouncer.Announce(this);
            }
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

    /// <summary>It comes in just now. Who comes late, or back, finds it fighting.</summary>
    public bool IsShowBornAction { get; set; }

    /// <summary>Who hurt it last.</summary>
    public long DamageSourceID
    {
        get => damageSourceID;
        set
        {
            damageSourceID = value;
            var self = EntityWorld.Instance.EntSelf;
            HasMarkHurt |= self != null && (value == self.ID || DamageSource?.Owner == self);
        }
    }

    public EntityParent? DamageSource => EntityWorld.Instance.GetEntityByID(DamageSourceID);

    /// <summary>The player or one of the player's has hurt it; from then on its blood is shown.</summary>
    public bool HasMarkHurt { get; set; }

    /// <summary>Its actor has played its birth.</summary>
    public virtual void BornEnd()
    {
    }

    public virtual void DebutBattle()
    {
        GetSkillManager()?.SetDebutCD();
        EnterBattleFieldAnnouncer.Announce(this);
    }

    public virtual void DieBegin()
    {
        EndControls();
        if (IsFighting)
        {
            IsFighting = false;
        }
        Actor?.SetDie();
        ShowBillboards(false);
    }

    /// <summary>Its actor has played its death.</summary>
    public virtual void DieEnd()
    {
    }

    public virtual void Revive()
    {
        StandUp();
        ShowBillboards(!IsDead && !IsCloseRenderer);
        EnterBattleFieldAnnouncer.Announce(this);
    }

    /// <summary>Its actor has struck its pose.</summary>
    public virtual void VictoryEnd()
    {
    }

    /// <summary>It was hurt or healed, and the player is to see it.</summary>
    public void SetHPChange(HPChangeMessage data)
    {
        if (!IsDead && Actor)
        {
            ThrowBloodEffect(data);
            UpdateHpChangeInfluence(data);
        }
    }

    protected virtual void UpdateHpChangeInfluence(HPChangeMessage data)
    {
    }

    /// <param name="text">a row of the fight's texts; 0 says nothing</param>
    protected void ShowLiveText(LiveTextKind kind, int text)
    {
        if (text > 0)
        {
            EventDispatcher.Broadcast(BattleUIEvent.LiveText, (int)kind, new LiveTextMessage { contentID = text, name = Name });
        }
    }

    protected void StandUp()
    {
        if (!IsFighting)
        {
            IsFighting = true;
        }
        EndControls();
        IsSuspended = false;
        Actor?.ChangeAction(ActionStatusName.IDLE, false, true);
    }

    /// <summary>Writes only what is set: each of them does something when it ends.</summary>
    private void EndControls()
    {
        if (IsStatic)
        {
            IsStatic = false;
        }
        if (IsDizzy)
        {
            IsDizzy = false;
        }
        if (IsWeak)
        {
            IsWeak = false;
        }
        if (IsFixed)
        {
            IsFixed = false;
        }
        if (IsAssault)
        {
            IsAssault = false;
        }
        if (IsHitMoving)
        {
            IsHitMoving = false;
        }
    }
}
