/*
 * Trains the talents of pets for items and skill points, and sells points when none are left. No
 * timer adds points: Points works them out from the clock whenever they are needed and stores the
 * result in OwnedPets. The timers of AwaitPoint only tell the client when the next one is there,
 * each starting the one after it until the points are full. Other methods should therefore read
 * the points through Points, not from the stored field.
 */
namespace Practice;

/// <summary>Talents of pets, and the points that they take. Points come back with time, up to a limit.</summary>
public sealed class PetTalents(PracticeServer server) : IFeature
{
    private const int Diamond = 3;

    private Pets Owned => server.Feature<Pets>();

    public void Register(Answers on)
    {
        on.Entered += player => AwaitPoint(player, Points(player.Role).Wait);
        on.Request<PetTalentTrainReq, PetTalentTrainRes>(Train);
        on.Request<PurchaseSkillPointReq, PurchaseSkillPointRes>(Buy);
    }

    /// <summary>The points, and who walks along.</summary>
    public PetExtraInfos Extras(Role role)
    {
        var (points, wait) = Points(role);
        return new PetExtraInfos { skillPoint = points, residueRecoverTime = wait, petUUId = role.Own<Companion>().Id };
    }

    private PetTalentTrainRes Train(Player player, PetTalentTrainReq ask)
    {
        var (pet, row) = Owned.Find(player.Role, ask.petUUId);
        // The place in the talent list also finds the star at which the talent opens.
        int place = row.talent.IndexOf(ask.talentId);
        if (place < 0 || server.Content.Row<ChongWuTianFu>(ask.talentId) is not { } talent)
        {
            throw new Refusal(Status.PET_TALENT_NOT_EXIST);
        }

        // An untrained talent counts as level 1, so its first training leads to 2.
        int next = pet.TalentLevel(ask.talentId) + 1;
        var price = PetGrowth.LevelOf(server.Content, talent.lvRuleId, next) ?? throw new Refusal(Status.HAS_REACH_MAX_TALENT_LV);
        // The first reason that applies is the one reported. A talent can't be trained beyond the
        // level of its pet.
        int refused =
            !PetGrowth.IsOpen(row.talentStart[place], pet.Star, pet.Holes) ? Status.PET_STAR_NOT_ENOUGH
            : pet.Level < next ? Status.PET_NOT_REACH_LV
            : Points(player.Role).Points < 1 ? Status.SKILL_POINT_NOT_ENOUGH
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        // Take(1) makes the first item the whole price, even if the row lists more.
        player.Pay(price.item.Take(1).Zip(price.num, static (item, count) => (item, (long)count)));
        pet.Talents[ask.talentId] = next;
        Spend(player);
        return new PetTalentTrainRes { petInfo = Owned.Grown(player, pet), skillPoint = Points(player.Role).Points };
    }

    private PurchaseSkillPointRes Buy(Player player, PurchaseSkillPointReq ask)
    {
        if (Points(player.Role).Points > 0)
        {
            throw new Refusal(Status.SKILL_POINT_NOT_EMPTY);
        }

        player.Pay(Diamond, Owned.Setting("price"));
        // Bought points may go beyond the limit; Points keeps such a surplus and adds nothing to
        // it.
        player.Role.Own<OwnedPets>().SkillPoints += Owned.Setting("buyPoint");
        return new PurchaseSkillPointRes { skillPoint = Points(player.Role).Points };
    }

    /// <summary>How many there are now, and the seconds until the next one; 0 for none to come.</summary>
    private (int Points, int Wait) Points(Role role)
    {
        var owned = role.Own<OwnedPets>();
        int most = Owned.Setting("skillPoint");
        // At least 1, since it is divided by below.
        int every = Math.Max(1, Owned.Setting("recoverTime"));
        int now = server.Time.Second;
        // A role seen for the first time starts with all its points.
        if (owned.PointsSince == 0)
        {
            (owned.SkillPoints, owned.PointsSince) = (most, now);
        }

        owned.PointsSince = Math.Min(owned.PointsSince, now); // the clock may have been ahead
        // With a limit of 10, 300 seconds a point, 7 points and 700 seconds gone, 2 points come.
        // The inner Max keeps the upper bound from falling below 0, for which Clamp would throw.
        int come = Math.Clamp((now - owned.PointsSince) / every, 0, Math.Max(0, most - owned.SkillPoints));
        owned.SkillPoints += come;
        // Moves on by whole points only, so in that example 100 seconds are kept and the wait is
        // 200. While the points are full no time is saved up.
        owned.PointsSince = owned.SkillPoints >= most ? now : owned.PointsSince + (come * every);
        return (owned.SkillPoints, owned.SkillPoints >= most ? 0 : owned.PointsSince + every - now);
    }

    private void Spend(Player player)
    {
        // Asked before the point is taken: if points were already on their way, their timers go
        // on, and another start would tell the client everything twice.
        bool wasFull = Points(player.Role).Wait == 0;
        player.Role.Own<OwnedPets>().SkillPoints--;
        var (points, wait) = Points(player.Role);
        player.Tell(new SkillPointChangedNty { petSkillPoint = points, residueRecoverTime = wait });
        if (wasFull)
        {
            AwaitPoint(player, wait);
        }
    }

    private void AwaitPoint(Player player, int wait)
    {
        if (wait <= 0)
        {
            return;
        }

        // Points are worked out again when the time comes, as some may have been spent or bought
        // meanwhile.
        player.At(server.Time.Second + wait, () =>
        {
            var (points, next) = Points(player.Role);
            player.Tell(new SkillPointChangedNty { petSkillPoint = points, residueRecoverTime = next });
            AwaitPoint(player, next);
        });
    }
}
