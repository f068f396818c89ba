/*
 * Computes a role's attributes anew on each call, layer upon layer. `Of` takes the row for career
 * and level, lets the features add theirs through `Answers.Grow`, and rates the result as fighting
 * power. `InTown` puts experience and money on top for the client, while `Fighter` builds on `Of`
 * alone and turns the sum into a battle record with skills. The only state kept between calls is
 * the index of level rows.
 */
namespace Practice;

/// <summary>What makes roles strong: their level, and whatever features add. Works for anybody, in the game or not.</summary>
public sealed class Growth(PracticeServer server)
{
    private const string ActPointLimit = "actionpoint_limit_i";

    /// <summary>
    /// Filled by the first `AddLevel` and kept from then on, so rows that change later are not
    /// seen. If two rows share career and level, the last one counts.
    /// </summary>
    private readonly Dictionary<(int Career, int Level), RoleAttr> levels = [];

    /// <summary>The role's attributes and its fighting power.</summary>
    public Attributes Of(Role role)
    {
        var sum = new Attributes();
        AddLevel(role, sum);
        server.Answers.Grow(role, sum);
        // Rated before level and VIP level are written below, so these two writes don't count
        // towards the power.
        sum[AttrType.Fighting] = FightingPower.Of(server.Content, sum.Types.Select(type => ((int)type, sum[type])));
        sum[AttrType.Lv] = role.Level;
        sum[AttrType.VipLv] = role.VipLevel;
        return sum;
    }

    /// <summary>The same with what it owns and is paid with: all numbers that a client shows of its own role.</summary>
    public Attributes InTown(Role role)
    {
        var sum = Of(role);
        sum[AttrType.Exp] = role.Exp;
        sum[AttrType.ExpLmt] = Levels.Limit(server.Content, role.Level);
        sum[AttrType.EnergyLmt] = Role.EnergyLimit;
        // A currency's number is also the number of the attribute that shows it, which is why the
        // cast is enough. New currencies have to keep to that.
        foreach (var (currency, amount) in role.Purse)
        {
            sum[(AttrType)currency] = amount;
        }
        sum[AttrType.RechargeDiamond] = role.Own<VipState>().Recharged;
        return sum;
    }

    /// <summary>The role as it enters a fight.</summary>
    /// <param name="formation">which of its groups of pets comes along</param>
    public BattleBaseInfo Fighter(Role role, int formation = 0)
    {
        var sum = Of(role);
        // A fight starts with full health: the limit after its multiplier. This has to follow
        // `Of`, or what features add to the limit would be missing.
        sum[AttrType.Hp] = sum.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        sum[AttrType.Vp] = sum.Amended(AttrType.VpLmt, AttrType.VpLmtMulAmend);
        sum.Add(AttrType.ActPointLmt, server.Content.Setting(ActPointLimit));
        var fighter = new BattleBaseInfo
        {
            wrapType = MapObjectType.ENUM.Role,
            publicBaseInfo = Public(sum),
            battleBaseAttr = sum.Fill(new BattleBaseAttr()),
        };
        fighter.skills.AddRange(CareerSkills.Of(role.Career));
        server.Answers.Arm(role, fighter, formation);
        // Comes after `Arm`, so that skills put into the fighter there are handed to `Apply` as
        // well.
        var changes = SkillsOf(role);
        changes.Apply(fighter.skills, fighter.skillExs);
        // The record was filled from the sum further up, so a change to the sum would no longer
        // reach it.
        fighter.battleBaseAttr.ActPoint += changes.InitActPoint;
        return fighter;
    }

    /// <summary>What makes its skills better.</summary>
    public SkillChanges SkillsOf(Role role)
    {
        var changes = new SkillChanges(server.Content);
        server.Answers.Improve(role, changes);
        return changes;
    }

    public static PublicBaseInfo Public(Attributes sum)
    {
        var info = sum.Fill(new PublicBaseInfo());
        info.simpleInfo = sum.Fill(new SimpleBaseInfo());
        return info;
    }

    private void AddLevel(Role role, Attributes sum)
    {
        if (levels.Count == 0)
        {
            foreach (var each in server.Content.All<RoleAttr>())
            {
                levels[(each.typeId, each.lv)] = each;
            }
        }

        // Career leads to model and model to speed; a gap in either step gives 0.
        int model = server.Content.Row<RoleCreate>(role.Career)?.modle ?? 0;
        sum[AttrType.MoveSpeed] = server.Content.Row<AvatarModel>(model)?.speed ?? 0;
        // Without a row for this level the role has just its speed here, and features still add to
        // that.
        if (!levels.TryGetValue((role.Career, role.Level), out var row))
        {
            return;
        }

        sum[AttrType.Atk] = row.atk;
        sum[AttrType.Defence] = row.defence;
        sum[AttrType.HpLmt] = row.hp;
        sum[AttrType.HitRatio] = row.hit;
        sum[AttrType.DodgeRatio] = row.dex;
        sum[AttrType.CritRatio] = row.crt;
        sum[AttrType.DecritRatio] = row.penetration;
        sum[AttrType.ParryRatio] = row.parry;
        sum[AttrType.DeparryRatio] = row.vigour;
        sum[AttrType.ActSpeed] = row.attackSpeed;
        sum[AttrType.PvpHurtDeRatio] = row.PvpHurtDeRatio;
    }
}
