namespace Practice;

/// <summary>Who has which pets, how strong these are, and the groups in which they go into fights. Some join a role as it grows.</summary>
public sealed class Pets(PracticeServer server) : IFeature
{
    private const int Groups = 3;
    private const int MostInGroup = 3;

    /// <summary>The place of the first skill that calls a pet, among those of its owner.</summary>
    private const int SummonSkill = 21;

    // What talents give: skills, attributes for the owner, points with which the owner begins.
    private const int SkillTalent = 10;
    private const int OwnerTalent = 12;
    private const int PointTalent = 8;

    /// <summary>The place of the skill with which a pet comes.</summary>
    internal const int Debut = 4;

    /// <summary>First type of things that are a pet.</summary>
    private const int PetItem = 6;

    /// <summary>Clients number the monsters of their own fights from 1.</summary>
    private const long FirstId = 1L << 40;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var owned = player.Role.Own<OwnedPets>();
            owned.All.FindAll(pet => pet.Level == 0).ForEach(pet => pet.Level = player.Role.Level);
            Join(player.Role);
            player.Send(new PetInfos { info = { owned.All.Where(pet => RowOf(pet) != null).Select(pet => Info(player.Role, pet)) } });
            player.Send(Formations(player.Role));
            player.Send(server.Feature<PetTalents>().Extras(player.Role));
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind != DeedKind.LevelReached)
            {
                return;
            }

            GrowAlong(player);
            if (Join(player.Role) is { Count: > 0 } joined)
            {
                player.TellAll(); // the picture of the new level comes first
                player.Tell(Formations(player.Role));
                joined.ForEach(pet => player.Tell(new ObtainPetNty { petInfo = Info(player.Role, pet), getStar = pet.Star }));
                player.Tell(server.Feature<PetTalents>().Extras(player.Role)); // the first one walks along at once
            }
        };
        on.Fights += (role, fighter, formation) =>
        {
            Rear(role);
            foreach (var pet in Group(role, formation))
            {
                fighter.skills.Add(new BattleSkillInfo { skillId = RowOf(pet)!.summonSkill, skillIdx = SummonSkill + fighter.ownedIds.Count });
                fighter.ownedIds.Add(pet.Id);
            }
            fighter.battleBaseAttr.ActPoint += role.Own<OwnedPets>().All.Sum(PointsOf);
        };
        on.Grows += Strengthen;
        on.Uses(static item => item.firstType == PetItem, (player, item, count) =>
        {
            for (; count > 0; count--)
            {
                Obtain(player, server.Content.Row<ConsumeEffect>(item.effectId)?.value ?? 0, Math.Max(1, item.level), item.id);
            }
        });
        on.Request<SetFormationReq, SetFormationRes>(SetFormation);
        on.Request<SetCurFormationIdReq, SetCurFormationIdRes>((player, ask) =>
        {
            CheckGroup(ask.formationId);
            player.Role.Own<OwnedPets>().Group = ask.formationId;
            return new SetCurFormationIdRes { formationId = ask.formationId };
        });
    }

    /// <summary>The pets that a role takes into a fight, before they are called.</summary>
    /// <param name="formation">0 for the group that the role has chosen</param>
    public IEnumerable<(MapObjInfo Info, Attributes Attributes)> Followers(Role role, int formation) =>
        Group(role, formation).Select((pet, index) => Follower(role, pet, index));

    /// <summary>Those of one formation, for whoever looks at their owner.</summary>
    public IEnumerable<PetInfo> Members(Role role, int formation)
    {
        Rear(role);
        return Group(role, formation).Select(pet => Info(role, pet));
    }

    /// <summary>Seconds for which it stays when it is called.</summary>
    public static int StayOf(Pet row, int star) => PetGrowth.AtStar(row.keepTime, star);

    /// <summary>How close it is to its owner.</summary>
    public static int AffinityOf(OwnedPet pet) => PetGrowth.AffinityOf(pet.Level, pet.Star, pet.Holes / PetGrowth.SlotsOfStar);

    public static PetFormationPush Formations(Role role)
    {
        var owned = role.Own<OwnedPets>();
        return new PetFormationPush { formationId = owned.Group, formations = { Enumerable.Range(1, Groups).Select(id => Formation(owned, id)) } };
    }

    public Pet? RowOf(OwnedPet pet) => server.Content.Row<Pet>((uint)pet.Pet);

    /// <summary>The role's own pet with this id, or the `Refusal`.</summary>
    public (OwnedPet Pet, Pet Row) Find(Role role, long id) =>
        role.Own<OwnedPets>().All.Find(pet => pet.Id == id) is { } pet && RowOf(pet) is { } row ? (pet, row) : throw new Refusal(Status.PET_ID_NOT_EXIST);

    /// <summary>It goes with the first group while there is room, if its owner is far enough, and, the first of all, for walks.</summary>
    public OwnedPet Add(Role role, int kind, int star)
    {
        var owned = role.Own<OwnedPets>();
        var pet = new OwnedPet { Id = FirstId + server.World.NextThingId++, Pet = kind, Star = Math.Max(1, star), Level = 1 };
        owned.All.Add(pet);
        if (owned.Members(1) is { Count: < MostInGroup } first && MayFight(role, pet))
        {
            first.Add(pet.Id);
        }
        if (role.Own<Companion>() is { Pet: 0 } companion)
        {
            companion.Become(pet);
        }
        return pet;
    }

    public PetInfo Info(Role role, OwnedPet pet)
    {
        var row = RowOf(pet)!;
        var info = new PetInfo
        {
            id = pet.Id,
            petId = pet.Pet,
            modelId = PetGrowth.ModelOf(row, pet.Star, pet.Holes / PetGrowth.SlotsOfStar),
            name = server.Content.Text(row.name),
            lv = pet.Level,
            exp = pet.Exp,
            star = pet.Star,
            quality = 1,
            holeNum = pet.Holes,
            affinity = AffinityOf(pet),
            publicBaseInfo = Growth.Public(Strength(pet, pet.Star)),
        };
        info.talentIds.AddRange(TalentsOf(pet, row));
        info.petTalents.AddRange(info.talentIds.Select(talent => new PetTalent { talentId = talent, talentLv = pet.TalentLevel(talent) }));
        return info;
    }

    /// <summary>Rows of attributes that its owner has while it fights beside him.</summary>
    public List<int> HelpOf(OwnedPet pet) =>
    [
        .. from talent in TalentsOf(pet, RowOf(pet)!)
           let gift = server.Content.Row<ChongWuTianFu>(talent)
           where gift is { effect: OwnerTalent }
           from attributes in gift.parameter
           select server.Content.Row<TianFuShuXing>($"{attributes}_{pet.TalentLevel(talent)}")?.attributeTemplateID ?? 0,
    ];

    /// <summary>Action points with which every fight of its owner begins, whether or not it comes along.</summary>
    private int PointsOf(OwnedPet pet) => RowOf(pet) is not { } row ? 0 : TalentsOf(pet, row)
        .Select(server.Content.Row<ChongWuTianFu>)
        .Sum(static talent => talent is { effect: PointTalent, parameter: [var points, ..] } ? points : 0);

    /// <summary>For the answer to what has changed a pet. Who walks along shows it at once.</summary>
    public PetInfo Grown(Player player, OwnedPet pet)
    {
        if (player.Role.Own<Companion>() is { } companion && companion.Id == pet.Id)
        {
            companion.Become(pet);
        }
        server.Feature<PetBonds>().Look(player);
        return Info(player.Role, pet);
    }

    /// <summary>A number among the settings of pets.</summary>
    public int Setting(string name) => server.Content.Row<CChongWuSheZhi>(name)?.num ?? 0;

    /// <summary>Its own attributes, as it is or as it would be with other stars.</summary>
    public Attributes Strength(OwnedPet pet, int star)
    {
        var row = RowOf(pet)!;
        var sum = new Attributes();
        sum.Add(server.Content.Row<Attrs>(PetGrowth.AtStar(row.attributeTemplateID, star)));
        sum.Add(server.Content.Row<Attrs>(PetGrowth.AtStar(row.attributeTemplateGrowID, star)), pet.Level);
        if (PetGrowth.SlotOf(server.Content, pet.Pet, pet.Holes) is { } awakening)
        {
            foreach (var (type, value) in awakening.attrType.Zip(awakening.attrValue))
            {
                sum.Add((AttrType)type, value);
            }
        }
        sum[AttrType.Fighting] = FightingPower.Of(server.Content, sum.Types.Select(type => ((int)type, sum[type])));
        sum[AttrType.MoveSpeed] = server.Content.Row<AvatarModel>(PetGrowth.ModelOf(row, star, pet.Holes / PetGrowth.SlotsOfStar))?.speed ?? 0;
        sum[AttrType.Lv] = pet.Level;
        sum[AttrType.Affinity] = AffinityOf(pet);
        return sum;
    }

    private static IEnumerable<int> TalentsOf(OwnedPet pet, Pet row) =>
        row.talent.Zip(row.talentStart).Where(talent => PetGrowth.IsOpen(talent.Second, pet.Star, pet.Holes)).Select(static talent => talent.First);

    /// <summary>Of two of a kind the one with more stars stays, and the other becomes fragments.</summary>
    internal void Obtain(Player player, int kind, int star, int item)
    {
        var row = server.Content.Row<Pet>((uint)kind) ?? throw new Refusal(Status.PET_ID_NOT_EXIST);
        var own = player.Role.Own<OwnedPets>().Of(kind);
        if (own == null)
        {
            own = Add(player.Role, kind, star);
            player.Tell(Formations(player.Role));
        }
        else
        {
            player.Give(row.fragmentId, row.returnFragment.Take(Math.Min(own.Star, star)).Sum());
            own.Star = Math.Max(own.Star, star);
        }
        player.Tell(new ObtainPetNty { petInfo = Info(player.Role, own), getStar = star, itemId = item });
        Grown(player, own); // its bonds come behind it
    }

    /// <summary>The pets of practice people are as far as these.</summary>
    private void Rear(Role role)
    {
        if (!role.IsPlayed)
        {
            Join(role);
            role.Own<OwnedPets>().All.ForEach(pet => pet.Level = role.Level);
        }
    }

    /// <summary>Those who want no fragments, when their time has come.</summary>
    private List<OwnedPet> Join(Role role) =>
    [
        .. server.Content.All<Pet>()
            .Where(row => PetGrowth.ComesByItself(row) && row.fightRoleLv > 0 && row.fightRoleLv <= role.Level && role.Own<OwnedPets>().Of((int)row.id) == null)
            .ToList()
            .Select(row => Add(role, (int)row.id, row.initStar)),
    ];

    /// <summary>Those that have eaten their fill only waited for their owner.</summary>
    private void GrowAlong(Player player)
    {
        var grown = new List<OwnedPet>();
        foreach (var pet in player.Role.Own<OwnedPets>().All)
        {
            var (level, exp) = PetGrowth.After(server.Content, pet.Level, pet.Exp, player.Role.Level);
            if (level > pet.Level)
            {
                (pet.Level, pet.Exp) = (level, exp);
                grown.Add(pet);
            }
        }
        if (grown.Count > 0)
        {
            player.Tell(new PetInfos { info = { grown.ConvertAll(pet => Grown(player, pet)) } });
        }
    }

    private bool MayFight(Role role, OwnedPet pet) => RowOf(pet)?.fightRoleLv <= role.Level;

    /// <summary>What the pets of the chosen group give their owner.</summary>
    private void Strengthen(Role role, Attributes sum)
    {
        var group = Group(role, 0);
        foreach (var pet in group)
        {
            var row = RowOf(pet)!;
            sum.Add(server.Content.Row<Attrs>(PetGrowth.AtStar(row.attributeAddToPlayerID, pet.Star)));
            sum.Add(server.Content.Row<Attrs>(PetGrowth.AtStar(row.attributeAddToPlayerGrowID, pet.Star)), pet.Level);
        }
        foreach (var together in server.Content.All<ChongWuJiBan>().Where(row => row.linkedPetId.TrueForAll(kind => group.Exists(pet => pet.Pet == kind))))
        {
            sum.Add(server.Content.Row<Attrs>(together.linkedAttrId));
        }
    }

    private SetFormationRes SetFormation(Player player, SetFormationReq ask)
    {
        CheckGroup(ask.formation.formationId);
        var owned = player.Role.Own<OwnedPets>();
        var wanted = ask.formation.petFormationArr?.Int64Array.OrderBy(place => place.index).Select(place => place.value).ToList() ?? [];
        var group = owned.Members(ask.formation.formationId);
        int refused =
            wanted.Count > MostInGroup ? Status.INVALID_PET_FORMATION_ID
            : wanted.Distinct().Count() < wanted.Count ? Status.PET_FORMATION_PARAM_REPEAT
            : !wanted.TrueForAll(id => owned.All.Exists(pet => pet.Id == id)) ? Status.PET_ID_NOT_EXIST
            : !wanted.Except(group).All(id => MayFight(player.Role, owned.All.Find(pet => pet.Id == id)!)) ? Status.ROLE_LEVEL_LIMIT
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        group.Clear();
        group.AddRange(wanted);
        return new SetFormationRes { formation = Formation(owned, ask.formation.formationId) };
    }

    private static void CheckGroup(int id)
    {
        if (id is < 1 or > Groups)
        {
            throw new Refusal(Status.INVALID_PET_FORMATION_ID);
        }
    }

    private static PetFormation Formation(OwnedPets owned, int id)
    {
        var places = new Int64ArrayMsg { Int64Array = { owned.Members(id).Select((pet, index) => new Int64IndexValue { index = index, value = pet }) } };
        return new PetFormation { formationId = id, petFormationArr = places };
    }

    private List<OwnedPet> Group(Role role, int formation)
    {
        var owned = role.Own<OwnedPets>();
        return [.. owned.Members(formation == 0 ? owned.Group : formation).Select(id => owned.All.Find(pet => pet.Id == id)).OfType<OwnedPet>().Where(pet => RowOf(pet) != null)];
    }

    private (MapObjInfo Info, Attributes Attributes) Follower(Role role, OwnedPet pet, int index)
    {
        var known = Info(role, pet);
        var strength = Strength(pet, pet.Star);
        var battle = new BattleBaseInfo
        {
            wrapType = MapObjectType.ENUM.Pet,
            publicBaseInfo = known.publicBaseInfo,
            battleBaseAttr = strength.Fill(new BattleBaseAttr()),
            ownedListIdx = index,
            finalOwnerId = role.Id,
            isFighting = false,
        };
        foreach (var talent in known.petTalents)
        {
            if (server.Content.Row<ChongWuTianFu>(talent.talentId) is { effect: SkillTalent } row)
            {
                battle.skills.AddRange(row.parameter.Zip(row.parameter2, (skill, slot) => new BattleSkillInfo { skillId = skill, skillIdx = slot, skillLv = talent.talentLv }));
            }
        }
        var info = new MapObjInfo
        {
            objType = MapObjectType.ENUM.Soldier,
            id = pet.Id,
            ownerId = role.Id,
            typeId = pet.Pet,
            modelId = known.modelId,
            name = known.name,
            rankValue = pet.Star,
            holeNum = pet.Holes,
            battleInfo = battle,
        };
        return (info, strength);
    }
}
