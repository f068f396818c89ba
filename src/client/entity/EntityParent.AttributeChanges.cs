/*
 * Turns each attribute change into its consequences, with OnAttrChanged as the entry point that
 * the attribute sets call. A changed base value or amendment only recomputes the matching Real
 * value; writing that is a change too and comes back through the same switch to reach the actor,
 * the blood bar or the announcer. Handlers may therefore run nested inside one another, and they
 * read the properties again where a nested run may have altered them. UpdateAttr feeds in the
 * server's numbers.
 */
using Package;

namespace Game;

/// <summary>What follows when one of its numbers changes. The sets tell of it before the write returns.</summary>
public abstract partial class EntityParent
{
    /// <summary>Before its last change.</summary>
    public long OldRealHpLmt { get; protected set; }

    public int OldRealVpLmt { get; private set; }

    public virtual void OnAttrChanged(AttrType attrType, long oldValue, long newValue)
    {
        // A kind without a case here has no consequence and is merely stored.
        switch (attrType)
        {
            case AttrType.MoveSpeed or AttrType.BuffMoveSpeedMulPosAmend:
                // Either factor may be the one that changed, so both are read from the properties
                // instead of using newValue.
                RealMoveSpeed = (int)Amend(BuffMoveSpeedMulPosAmend, MoveSpeed);
                break;
            case AttrType.ActSpeed:
                // The unamended speed goes straight to the actor; the amended one follows through
                // RealActionSpeed.
                SetDefaultActionSpeed(newValue);
                CalculateRealActionSpeed();
                break;
            case AttrType.BuffActSpeedMulPosAmend:
                CalculateRealActionSpeed();
                break;
            case AttrType.HpLmt or AttrType.HpLmtMulAmend:
                RealHpLmt = Amend(HpLmtMulAmend, HpLmt);
                break;
            case AttrType.VpLmt or AttrType.VpLmtMulAmend:
                RealVpLmt = (int)Amend(VpLmtMulAmend, VpLmt);
                break;
            case AttrType.RealMoveSpeed:
                SetMoveSpeed(newValue);
                break;
            case AttrType.RealActionSpeed:
                SetRunActionSpeed(newValue);
                break;
            case AttrType.Lv:
                OnChangeLv(oldValue, newValue);
                break;
            case AttrType.Hp:
                OnChangeHp(oldValue, newValue);
                break;
            case AttrType.RealHpLmt:
                OnChangeRealHpLmt(oldValue, newValue);
                break;
            case AttrType.ActPoint:
                OnChangeActPoint(oldValue, newValue);
                break;
            case AttrType.ActPointLmt:
                OnChangeActPointLmt(oldValue, newValue);
                break;
            case AttrType.Vp:
                OnChangeVp(oldValue, newValue);
                break;
            case AttrType.RealVpLmt:
                OnChangeRealVpLmt(oldValue, newValue);
                break;
        }
    }

    protected virtual void OnChangeLv(long oldValue, long newValue) => UpdatePlateName();

    /// <summary>Holding it within its limits changes it again, so this runs once more inside.</summary>
    protected virtual void OnChangeHp(long oldValue, long newValue)
    {
        // With a limit of 1000, writing 1200 stores 1000 through the nested run. While the limit
        // is 0, a positive Hp becomes 0, so the limit has to be written before Hp. A negative
        // limit makes Math.Clamp throw.
        if (newValue < 0 || newValue > RealHpLmt)
        {
            Hp = Math.Clamp(newValue, 0, RealHpLmt);
        }
        // Compares IsDead with (Hp <= 0) and so works both for dying and reviving. Hp is read
        // afresh because newValue may lie outside the limits; if the nested run has already turned
        // IsDead, the two agree and it is not turned back.
        if (IsDead != Hp <= 0)
        {
            IsDead = !IsDead;
        }
        UpdateBlood();
        Announce(AttrType.Hp, oldValue, RealHpLmt, Hp, RealHpLmt);
    }

    /// <summary>What is above the new limit stays until it changes.</summary>
    protected virtual void OnChangeRealHpLmt(long oldValue, long newValue)
    {
        OldRealHpLmt = oldValue;
        // A first limit has no earlier share to compare with. Otherwise Hp stays and the share
        // moves: 500 Hp with a limit going from 1000 to 2000 falls from 0.5 to 0.25.
        if (oldValue > 0)
        {
            Announce(AttrType.Hp, Hp, oldValue, Hp, newValue);
        }
        UpdateBlood();
    }

    protected virtual void OnChangeActPoint(long oldValue, long newValue)
    {
        // Held within its limits in the same way as Hp, nested run included.
        if (newValue < 0 || newValue > ActPointLmt)
        {
            ActPoint = (int)Math.Clamp(newValue, 0, ActPointLmt);
        }
        Announce(AttrType.ActPoint, oldValue, ActPointLmt, ActPoint, ActPointLmt);
    }

    /// <summary>
    /// Calls the announcer directly because the last two arguments are the limits here, not the
    /// points.
    /// </summary>
    protected virtual void OnChangeActPointLmt(long oldValue, long newValue) =>
        AttrChangeAnnouncer.Announce(this, AttrType.ActPoint, (double)ActPoint / oldValue, (double)ActPoint / newValue, oldValue, newValue);

    protected virtual void OnChangeVp(long oldValue, long newValue)
    {
        // Without a limit there is no share to tell. Unlike Hp, the value is not clamped.
        if (RealVpLmt > 0)
        {
            Announce(AttrType.Vp, oldValue, RealVpLmt, newValue, RealVpLmt);
        }
    }

    protected virtual void OnChangeRealVpLmt(long oldValue, long newValue) => OldRealVpLmt = (int)oldValue;

    /// <summary>The server's word, also of others.</summary>
    protected virtual void UpdateAttr(short state, RoleAttrChangedNty? down)
    {
        // The message may concern another entity, so each takes only what bears its own ID. A null
        // message gives a null id, which never equals ID, and ends here too.
        if (state != Status.SUCCESS || down?.id != ID)
        {
            return;
        }
        foreach (var pair in down.attrs)
        {
            // Pairs are applied in the order sent, each with all its consequences before the next,
            // so a limit has to precede the value it bounds.
            SetValue((AttrType)pair.attrType, pair.attrValue);
        }
    }

    protected virtual void AddNetworkAttrChangeListener() => NetworkManager.AddListenEvent<RoleAttrChangedNty>(UpdateAttr, ServerType.Data);

    protected virtual void RemoveNetworkAttrChangeListener() => NetworkManager.RemoveListenEvent<RoleAttrChangedNty>(UpdateAttr, ServerType.Data);

    /// <param name="amend">per mille more</param>
    private static long Amend(int amend, long value) => (long)((amend * BaseAttrConst.Permillage + 1.0) * value);

    private void CalculateRealActionSpeed() => RealActionSpeed = (int)Amend(BuffActSpeedMulPosAmend, ActSpeed);

    /// <summary>
    /// The casts to double keep the shares fractional: 300 of 1000 is 0.3, where integer division
    /// would give 0.
    /// </summary>
    private void Announce(AttrType type, long oldValue, long oldLimit, long value, long limit) =>
        AttrChangeAnnouncer.Announce(this, type, (double)oldValue / oldLimit, (double)value / limit, oldValue, value);
}
