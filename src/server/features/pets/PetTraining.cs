using System.Globalization;

namespace Practice;

/// <summary>What players do for their pets: calling one from its fragments, feeding it, raising its stars.</summary>
public sealed class PetTraining(PracticeServer server) : IFeature
{
    private const int Gold = 2;
    private const int Diamond = 3;

    /// <summary>As the table of features numbers them.</summary>
    private const int Feeding = 24;
    private const int Stars = 25;

    private Pets Owned => server.Feature<Pets>();

    public void Register(Answers on)
    {
        on.Request<ComposePetReq, ComposePetRes>(Compose);
        on.Request<PetLevelUpReq, PetLevelUpRes>(Feed);
        on.Request<PresResetPetLvReq, PresResetPetLvRes>((player, ask) => new PresResetPetLvRes
        {
            petUUId = ask.petUUId,
            needDiamond = Owned.Setting("resettingCost"),
            items = { Eaten(Owned.Find(player.Role, ask.petUUId).Pet).Select(static food => new ItemBriefInfo { cfgId = food.Item, count = food.Count }) },
        });
        on.Request<ResetPetLvReq, ResetPetLvRes>(Reset);
        on.Request<PresPetUpStarReq, PresPetUpStarRes>((player, ask) => ForeseeStar(Owned.Find(player.Role, ask.petUUId).Pet));
        on.Request<PetUpStarReq, PetUpStarRes>(RaiseStar);
        on.Request<ChangeMainCityFollowPetReq, ChangeMainCityFollowPetRes>((player, ask) =>
        {
            player.Role.Own<Companion>().Become(Owned.Find(player.Role, ask.petUUId).Pet);
            return new ChangeMainCityFollowPetRes { petUUId = ask.petUUId };
        });
    }

    private ComposePetRes Compose(Player player, ComposePetReq ask)
    {
        var row = server.Content.Row<Pet>((uint)ask.toPetId) ?? throw new Refusal(Status.NOT_EXIST_PET);
        if (player.Role.Own<OwnedPets>().Of(ask.toPetId) != null)
        {
            throw new Refusal(Status.PET_EXIST);
        }

        if (player.Role.Level < row.readNeedRoleLv || PetGrowth.ComesByItself(row))
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT);
        }

        int star = Math.Max(1, row.initStar);
        PayFragments(player, row, star, 0);
        var pet = Owned.Add(player.Role, ask.toPetId, star);
        player.Tell(Pets.Formations(player.Role));
        var (fragment, count) = PetGrowth.FragmentsFor(row, star);
        player.Did(DeedKind.ItemUsed, fragment, count);
        return new ComposePetRes { petInfo = Owned.Grown(player, pet) };
    }

    private static void PayFragments(Player player, Pet row, int star, int gold)
    {
        var (item, count) = PetGrowth.FragmentsFor(row, star);
        if (item == 0)
        {
            throw new Refusal(Status.HAS_REACH_MAX_STAR);
        }

        if (player.Server.Things.Count(player.Role, item) < count)
        {
            throw new Refusal(Status.HAS_NOT_ENOUGH_PET_FRAGMENT);
        }

        player.Pay([(item, count), (Gold, gold)]);
    }

    /// <summary>As many bites as it takes to be as far as its owner.</summary>
    private PetLevelUpRes Feed(Player player, PetLevelUpReq ask)
    {
        var pet = Owned.Find(player.Role, ask.petUUId).Pet;
        int worth = Foods().Contains(ask.itemId) ? server.Things.Worth(ask.itemId) : throw new Refusal(Status.INVALID_PARAMS);
        if (PetGrowth.IsFull(server.Content, pet.Level, pet.Exp, player.Role.Level))
        {
            throw new Refusal(Status.PET_LV_CAN_NOT_UPPER_PLAYER_LV);
        }

        int most = (int)Math.Min(Math.Max(1, ask.levelTimes), server.Things.Count(player.Role, ask.itemId));
        var (level, exp, eaten) = (pet.Level, pet.Exp, 0);
        do
        {
            eaten++;
            (level, exp) = PetGrowth.After(server.Content, level, exp + worth, player.Role.Level);
        }
        while (eaten < most && level < player.Role.Level);
        player.Pay(ask.itemId, eaten);
        (pet.Level, pet.Exp) = (level, exp);
        player.Did(DeedKind.SystemUsed, Feeding);
        return new PetLevelUpRes { petInfo = Owned.Grown(player, pet) };
    }

    private List<int> Foods() => [.. (server.Content.Row<CChongWuSheZhi>("upgradeCost")?.time ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static id => int.Parse(id, CultureInfo.InvariantCulture))];

    /// <summary>What led it to its level, in the largest pieces. What is left of a piece is gone.</summary>
    private List<(int Item, long Count)> Eaten(OwnedPet pet)
    {
        long left = pet.Exp + Enumerable.Range(1, pet.Level - 1).Sum(level => (long)(server.Content.Row<GenericAttribute>(level)?.petExp ?? 0));
        var eaten = new List<(int Item, long Count)>();
        foreach (var (food, worth) in Foods().Select(food => (food, server.Things.Worth(food))).Where(static food => food.Item2 > 0).OrderByDescending(static food => food.Item2))
        {
            if (left >= worth)
            {
                eaten.Add((food, left / worth));
                left %= worth;
            }
        }
        return eaten;
    }

    private ResetPetLvRes Reset(Player player, ResetPetLvReq ask)
    {
        var pet = Owned.Find(player.Role, ask.petUUId).Pet;
        if (pet.Level < Math.Max(2, Owned.Setting("resettingLv")))
        {
            throw new Refusal(Status.PET_NOT_REACH_LV);
        }

        player.Pay(Diamond, Owned.Setting("resettingCost"));
        var answer = new ResetPetLvRes { petUUId = ask.petUUId, items = { player.Give(Eaten(pet)) } };
        (pet.Level, pet.Exp) = (1, 0); // what its talents have learned stays
        answer.petInfo = Owned.Grown(player, pet);
        return answer;
    }

    private PresPetUpStarRes ForeseeStar(OwnedPet pet)
    {
        var (now, after) = (Owned.Strength(pet, pet.Star), Owned.Strength(pet, pet.Star + 1));
        return new PresPetUpStarRes
        {
            fighting = now[AttrType.Fighting],
            afterFighting = after[AttrType.Fighting],
            afterAtk = (int)after[AttrType.Atk],
            afterDefence = (int)after[AttrType.Defence],
            afterHpLmt = after[AttrType.HpLmt],
        };
    }

    private PetUpStarRes RaiseStar(Player player, PetUpStarReq ask)
    {
        if (!server.IsOpen(player.Role, Stars))
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT);
        }

        var (pet, row) = Owned.Find(player.Role, ask.petUUId);
        PayFragments(player, row, pet.Star + 1, PetGrowth.GoldFor(row, pet.Star + 1));
        pet.Star++;
        player.Did(DeedKind.SystemUsed, Stars);
        return new PetUpStarRes { petInfo = Owned.Grown(player, pet) };
    }
}
