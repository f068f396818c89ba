namespace Practice;

/// <summary>The pets of the roles. They come when they are called, stay for a while and may come again, unless they have died.</summary>
public sealed partial class Fight
{
    /// <summary>Those who aren't out. Clients know them from the beginning.</summary>
    private readonly Dictionary<long, Fighter> resting = [];

    /// <summary>Those whose owners are the stronger for them, from their first call until they fall.</summary>
    private readonly HashSet<Fighter> helping = [];

    internal Dictionary<long, Fighter>.ValueCollection Resting => resting.Values;

    /// <summary>Also a pet that isn't out any more.</summary>
    internal Fighter? FindKnown(long id) => Find(id) ?? resting.GetValueOrDefault(id);

    private void AddPets(Fighter owner)
    {
        var pets = server.Feature<Pets>();
        foreach (var (info, attributes) in pets.Followers(owner.Role!, Plan.Formation))
        {
            (info.pos, info.vector) = (owner.Info.pos, owner.Info.vector);
            (info.battleInfo.camp, info.battleInfo.clientDrive) = (owner.Camp, IsMixed);
            var pet = new Fighter(info, attributes);
            if (row.petType > 0 && RowOf(pet).petType == row.petType)
            {
                owner.Forget(RowOf(pet).summonSkill); // its kind stays outside
                continue;
            }
            Enter(pet);
            fighters.Remove(pet.Id);
            resting[pet.Id] = pet;
        }
    }

    /// <summary>The one whom this skill calls comes to the caster's side.</summary>
    internal void CallPet(Fighter owner, int skill)
    {
        var own = PetsOf(owner.Id);
        if (own.Find(pet => RowOf(pet).summonSkill == skill) is not { IsDead: false } called)
        {
            return;
        }

        var row = RowOf(called);
        if (row.only != 0)
        {
            own.Where(pet => pet != called).ToList().ForEach(SendAway);
        }
        called.Info.battleInfo.isFighting = true;
        resting.Remove(called.Id);
        fighters[called.Id] = called;
        if (helping.Add(called))
        {
            Help(called, owner, 1);
        }
        (called.X, called.Y, called.Facing) = (owner.X + row.summonOffset.FirstOrDefault(), owner.Y, owner.Facing);
        int stay = Pets.StayOf(row, called.Info.rankValue) + server.Growth.SkillsOf(owner.Role!).PetTime(row);
        News.TellAll(new BattleAction_PetEnterField
        {
            petId = called.Id,
            pos = new Pos { x = called.X, y = called.Y },
            vector = new Package.Vector2 { x = called.Facing.X, y = called.Facing.Y },
            exitTime = stay,
        });
        OfferForm(called, owner);
        Minds.Announce(new SummonPetConditionMessage(owner, row.petType));
        Minds.AnnounceEntry(called);
        Minds.CastDebut(called);
        var until = called.Thoughts.StaysUntil = server.LinkTime.Now + TimeSpan.FromSeconds(stay);
        server.LinkTime.After(TimeSpan.FromSeconds(stay), () => Do(() =>
        {
            if (called.Thoughts.StaysUntil == until)
            {
                SendAway(called);
            }
        }));
    }

    private void LoseHelp(Fighter fallen)
    {
        if (helping.Remove(fallen) && Find(fallen.Info.ownerId) is { } owner)
        {
            WithdrawForm(fallen);
            Help(fallen, owner, -1);
            int call = RowOf(fallen).summonSkill;
            if (owner.Forget(call))
            {
                News.TellAll(new BattleAction_RemoveSkill { soldierId = owner.Id, skillId = call }); // it would take points for nobody
            }
        }
    }

    private void Help(Fighter pet, Fighter owner, int times)
    {
        if (owner.Role!.Own<OwnedPets>().All.Find(own => own.Id == pet.Id) is { } own)
        {
            server.Feature<Pets>().HelpOf(own).ForEach(gift => Buffs.Grant(owner, gift, times));
        }
    }

    private List<Fighter> PetsOf(long role) =>
        [.. resting.Values.Concat(fighters.Values).Where(fighter => fighter.Kind == MapObjectType.ENUM.Pet && fighter.Info.ownerId == role)];

    private void SendAway(Fighter pet)
    {
        if (!pet.IsDead && fighters.Remove(pet.Id))
        {
            pet.Info.battleInfo.isFighting = false;
            resting[pet.Id] = pet;
            WithdrawForm(pet);
            News.TellAll(new BattleAction_PetLeaveField { petId = pet.Id });
            Minds.Announce(new ConditionMessage(ConditionType.ExitBattleField, pet));
        }
    }

    internal Pet RowOf(Fighter pet) => server.Content.Row<Pet>((uint)pet.Info.typeId)!;
}
