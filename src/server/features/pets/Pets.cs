using Game;
using GameData;
using Package;
using Rules;

namespace Practice;

/// <summary>Pets that fight beside a role. They join it as it grows, are as strong as its level allows, and go into fights in groups.</summary>
public sealed class Pets : IFeature
{
    private const int Groups = 3;
    private const int MostInGroup = 3;

    /// <summary>The place of the first skill that calls a pet, among those of its owner.</summary>
    private const int SummonSkill = 21;

    /// <summary>A talent that gives skills, and the place of the one with which a pet comes.</summary>
    private const int SkillTalent = 10;
    private const int Debut = 4;

    /// <summary>Clients number the monsters of their own fights from 1.</summary>
    private const long FirstId = 1L << 40;

    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Entered += player =>
        {
            Join(player.Role);
            player.Send(Infos(player.Role, player.Role.Own<OwnedPets>().All));
            player.Send(Formations(player.Role));
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                Grow(player);
            }
        };
        on.Fights += (role, fighter, formation) =>
        {
            if (!role.IsPlayed)
            {
                Join(role);
            }
            foreach (var pet in Group(role, formation))
            {
                fighter.skills.Add(new BattleSkillInfo { skillId = RowOf(pet)!.summonSkill, skillIdx = SummonSkill + fighter.ownedIds.Count });
                fighter.ownedIds.Add(pet.Id);
            }
        };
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

    /// <summary>Seconds for which it stays when it is called.</summary>
    public static int StayOf(Pet row, int star) => At(row.keepTime, Math.Max(1, star));

    /// <summary>Those whose time has come. They go with the first group and, the first of all, for walks.</summary>
    private List<OwnedPet> Join(Role role)
    {
        var owned = role.Own<OwnedPets>();
        var joined = server.Content.All<Pet>()
            .Where(row => row.fightRoleLv > 0 && row.fightRoleLv <= role.Level && !owned.All.Exists(pet => pet.Pet == row.id))
            .Select(row => new OwnedPet { Id = FirstId + server.World.NextThingId++, Pet = (int)row.id, Star = Math.Max(1, row.initStar) })
            .ToList();
        foreach (var pet in joined)
        {
            owned.All.Add(pet);
            if (owned.Members(1) is { Count: < MostInGroup } first)
            {
                first.Add(pet.Id);
            }
            if (role.Own<Companion>() is { Pet: 0 } companion)
            {
                (companion.Id, companion.Pet, companion.Star) = (pet.Id, pet.Pet, pet.Star);
            }
        }
        return joined;
    }

    private void Grow(Player player)
    {
        var joined = Join(player.Role);
        player.Tell(Infos(player.Role, player.Role.Own<OwnedPets>().All.Except(joined)));
        if (joined.Count > 0)
        {
            joined.ForEach(pet => player.Tell(new ObtainPetNty { petInfo = Info(player.Role, pet), getStar = pet.Star }));
            player.Tell(Formations(player.Role));
        }
    }

    private SetFormationRes SetFormation(Player player, SetFormationReq ask)
    {
        CheckGroup(ask.formation.formationId);
        var owned = player.Role.Own<OwnedPets>();
        var wanted = ask.formation.petFormationArr?.Int64Array.OrderBy(place => place.index).Select(place => place.value).ToList() ?? [];
        int refused =
            wanted.Count > MostInGroup ? Status.INVALID_PET_FORMATION_ID
            : wanted.Distinct().Count() < wanted.Count ? Status.PET_FORMATION_PARAM_REPEAT
            : !wanted.TrueForAll(id => owned.All.Exists(pet => pet.Id == id)) ? Status.PET_ID_NOT_EXIST
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        owned.Members(ask.formation.formationId).Clear();
        owned.Members(ask.formation.formationId).AddRange(wanted);
        return new SetFormationRes { formation = Formation(owned, ask.formation.formationId) };
    }

    private static void CheckGroup(int id)
    {
        if (id is < 1 or > Groups)
        {
            throw new Refusal(Status.INVALID_PET_FORMATION_ID);
        }
    }

    private static PetFormationPush Formations(Role role)
    {
        var owned = role.Own<OwnedPets>();
        var push = new PetFormationPush { formationId = owned.Group };
        push.formations.AddRange(Enumerable.Range(1, Groups).Select(id => Formation(owned, id)));
        return push;
    }

    private static PetFormation Formation(OwnedPets owned, int id)
    {
        var places = new Int64ArrayMsg();
        places.Int64Array.AddRange(owned.Members(id).Select((pet, index) => new Int64IndexValue { index = index, value = pet }));
        return new PetFormation { formationId = id, petFormationArr = places };
    }

    private PetInfos Infos(Role role, IEnumerable<OwnedPet> pets)
    {
        var infos = new PetInfos();
        infos.info.AddRange(pets.Where(pet => RowOf(pet) != null).Select(pet => Info(role, pet)));
        return infos;
    }

    private Pet? RowOf(OwnedPet pet) => server.Content.Row<Pet>((uint)pet.Pet);

    private List<OwnedPet> Group(Role role, int formation)
    {
        var owned = role.Own<OwnedPets>();
        return [.. owned.Members(formation == 0 ? owned.Group : formation).Select(id => owned.All.Find(pet => pet.Id == id)).OfType<OwnedPet>().Where(pet => RowOf(pet) != null)];
    }

    /// <summary>What it does when it comes is its client's matter.</summary>
    private (MapObjInfo Info, Attributes Attributes) Follower(Role role, OwnedPet pet, int index)
    {
        var known = Info(role, pet);
        var strength = Strength(role, pet, RowOf(pet)!, known.modelId);
        var battle = new BattleBaseInfo
        {
            wrapType = MapObjectType.ENUM.Pet,
            publicBaseInfo = known.publicBaseInfo,
            battleBaseAttr = strength.Fill(new BattleBaseAttr()),
            ownedListIdx = index,
            finalOwnerId = role.Id,
            isFighting = false,
        };
        foreach (var talent in known.talentIds.Select(server.Content.Row<ChongWuTianFu>).OfType<ChongWuTianFu>().Where(talent => talent.effect == SkillTalent))
        {
            battle.skills.AddRange(talent.parameter.Zip(talent.parameter2, (skill, slot) => new BattleSkillInfo { skillId = skill, skillIdx = slot }).Where(skill => skill.skillIdx != Debut));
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
            battleInfo = battle,
        };
        return (info, strength);
    }

    private PetInfo Info(Role role, OwnedPet pet)
    {
        var row = RowOf(pet)!;
        int model = row.model.ElementAtOrDefault(pet.Star - 1) is var grown and > 0 ? grown : row.model[0];
        var info = new PetInfo
        {
            id = pet.Id,
            petId = pet.Pet,
            modelId = model,
            name = server.Content.Text("pets", row.name),
            lv = role.Level,
            star = pet.Star,
            quality = 1,
            publicBaseInfo = Growth.Public(Strength(role, pet, row, model)),
        };
        info.talentIds.AddRange(row.talent.Zip(row.talentStart).Where(talent => talent.Second <= pet.Star).Select(talent => talent.First));
        info.petTalents.AddRange(info.talentIds.Select(talent => new PetTalent { talentId = talent, talentLv = 1 }));
        return info;
    }

    private Attributes Strength(Role role, OwnedPet pet, Pet row, int model)
    {
        var sum = new Attributes();
        sum.Add(server.Content.Row<Attrs>(At(row.attributeTemplateID, pet.Star)));
        sum.Add(server.Content.Row<Attrs>(At(row.attributeTemplateGrowID, pet.Star)), role.Level);
        sum[AttrType.Fighting] = FightingPower.Of(server.Content, sum.Types.Select(type => ((int)type, sum[type])));
        sum[AttrType.MoveSpeed] = server.Content.Row<AvatarModel>(model)?.speed ?? 0;
        sum[AttrType.Lv] = role.Level;
        return sum;
    }

    /// <summary>The last one holds for all higher stars.</summary>
    private static int At(List<int> byStar, int star) => byStar.Count == 0 ? 0 : byStar[Math.Min(star, byStar.Count) - 1];
}

/// <summary>The pets of a role, and its groups of them by their numbers.</summary>
public sealed class OwnedPets
{
    public List<OwnedPet> All { get; set; } = [];
    public Dictionary<int, List<long>> Groups { get; set; } = [];

    /// <summary>The one for the next fight.</summary>
    public int Group { get; set; } = 1;

    public List<long> Members(int group) => Groups.TryGetValue(group, out var members) ? members : Groups[group] = [];
}

public sealed class OwnedPet
{
    public long Id { get; set; }

    /// <summary>A row of the pets.</summary>
    public int Pet { get; set; }
    public int Star { get; set; }
}
