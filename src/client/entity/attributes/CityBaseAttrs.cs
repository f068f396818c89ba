/*
 * Keeps the player's town numbers in an AttrValues that calls OnAttrChanged for each number that
 * Set alters. Server records come in through AssignAllAttrs, and BattleBaseAttrs reads the numbers
 * when a battle starts. The real speeds aren't stored: reading one gives the base speed, by name
 * and by kind alike.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The player's own numbers outside of battles, with the purse.</summary>
public sealed class CityBaseAttrs : DevelopBaseAttrs, ICityBaseAttr
{
    private readonly AttrValues values;

    public CityBaseAttrs()
    {
        // Made here and not beside the field, as a field initializer can't hand over this object's
        // own OnAttrChanged.
        values = new AttrValues([.. AttrKinds.Simple, .. AttrKinds.Developed, .. AttrKinds.Town], OnAttrChanged);
        // ResetAllAttrs reads Reputation for its arguments before anything is cleared, so values
        // has to exist by now. This first time the read gives 0.
        ResetAllAttrs();
    }

    public long Exp { get => GetValue(AttrType.Exp); set => SetValue(AttrType.Exp, value); }
    public long ExpLmt { get => GetValue(AttrType.ExpLmt); set => SetValue(AttrType.ExpLmt, value); }
    public int Energy { get => GetInt(AttrType.Energy); set => SetValue(AttrType.Energy, value); }
    public int EnergyLmt { get => GetInt(AttrType.EnergyLmt); set => SetValue(AttrType.EnergyLmt, value); }
    public int Diamond { get => GetInt(AttrType.Diamond); set => SetValue(AttrType.Diamond, value); }
    public long Gold { get => GetValue(AttrType.Gold); set => SetValue(AttrType.Gold, value); }
    public int RechargeDiamond { get => GetInt(AttrType.RechargeDiamond); set => SetValue(AttrType.RechargeDiamond, value); }
    public int Honor { get => GetInt(AttrType.Honor); set => SetValue(AttrType.Honor, value); }
    public int CompetitiveCurrency { get => GetInt(AttrType.CompetitiveCurrency); set => SetValue(AttrType.CompetitiveCurrency, value); }
    public int KuaFuCompetitiveCurrency { get => GetInt(AttrType.KuaFuCompetitiveCurrency); set => SetValue(AttrType.KuaFuCompetitiveCurrency, value); }
    public int FriendshipPoint { get => GetInt(AttrType.FriendshipPoint); set => SetValue(AttrType.FriendshipPoint, value); }
    public long SkillPoint { get => GetValue(AttrType.SkillPoint); set => SetValue(AttrType.SkillPoint, value); }
    public long Reputation { get => GetValue(AttrType.Reputation); set => SetValue(AttrType.Reputation, value); }

    /// <summary>Nothing slows a player in town: writing it only tells the owner to look at the speed again.</summary>
    public int RealMoveSpeed
    {
        get => MoveSpeed;
        // The value is ignored. AttrValues.Set stays silent when a number is unchanged, so the
        // handler is called directly, with the same speed as old and new.
        set => OnAttrChanged(AttrType.RealMoveSpeed, MoveSpeed, MoveSpeed);
    }

    public int RealActionSpeed
    {
        get => ActSpeed;
        set => OnAttrChanged(AttrType.RealActionSpeed, ActSpeed, ActSpeed);
    }

    public override long GetValue(AttrType type) => type switch
    {
        AttrType.RealMoveSpeed => MoveSpeed,
        AttrType.RealActionSpeed => ActSpeed,
        _ => values.Get(type),
    };

    public override void SetValue(AttrType type, long value) => values.Set(type, value);

    public void AssignAllAttrs(CityBaseInfo origin)
    {
        // While the player is in KuaFu, KuaFuCompetitiveCurrency is skipped and keeps the number
        // it had; the other kinds are taken from the record.
        foreach (var type in values.Types)
        {
            // The shared server's purse isn't in the records that it sends.
            if (type != AttrType.KuaFuCompetitiveCurrency || !KuaFuActivityManager.Instance.IsInKuaFu)
            {
                Assign(type, AttrRecords.Get(origin, type));
            }
        }
    }

    /// <summary>Tells nobody. The reputation stays.</summary>
    public void ResetAllAttrs() => values.Reset(
        (AttrType.MoveSpeed, 1),
        (AttrType.ActSpeed, 1),
        (AttrType.Lv, 1),
        (AttrType.ActPointRecoverSpeedAmend, 1),
        (AttrType.VpLmtMulAmend, 1),
        (AttrType.VpAtkMulAmend, 1),
        (AttrType.Reputation, Reputation));
}
