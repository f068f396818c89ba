namespace Practice;

/// <summary>A role becomes one of its pets that is out, for a while: then it has the pet's body and skills.</summary>
public sealed partial class Fight
{
    // The places of skills, as clients know them.
    private const int BlowPlace = 1;
    private const int SkillPlace = 11;
    private const int RitualPlace = 101;

    /// <summary>While a pet is out, its owner has the skill that changes him into it.</summary>
    private void OfferForm(Fighter pet, Fighter owner)
    {
        if (RowOf(pet).fuseNeedSkill is not 0 and var ritual && owner.FindSkill(ritual) == null)
        {
            var skill = new BattleSkillInfo { skillIdx = RitualPlace, skillId = ritual, skillLv = 1 };
            owner.Learn(skill);
            News.TellAll(new BattleAction_AddSkill { soldierId = owner.Id, skillInfo = skill });
        }
    }

    private void WithdrawForm(Fighter pet)
    {
        if (RowOf(pet).fuseNeedSkill is not 0 and var ritual && Find(pet.Info.ownerId) is { } owner && owner.Forget(ritual))
        {
            News.TellAll(new BattleAction_RemoveSkill { soldierId = owner.Id, skillId = ritual });
        }
    }

    /// <param name="ritual">the skill, which tells the pet</param>
    internal void Become(Fighter role, int ritual)
    {
        if (PetsOf(role.Id).Find(pet => RowOf(pet).fuseNeedSkill == ritual) is not { IsDead: false } pet
            || !fighters.Remove(pet.Id)
            || RowOf(pet) is not { } row
            || row.fuseSkill.Find(skill => skill.key == role.Info.typeId) is not { } own)
        {
            return;
        }

        EndForm(role);
        foreach (var changed in (ReadOnlySpan<Fighter>)[role, pet])
        {
            Buffs.TakeOff(changed);
        }
        WithdrawForm(pet);
        pet.Info.battleInfo.isFighting = false;
        resting[pet.Id] = pet;
        role.Form = new Form(pet, [.. role.Info.battleInfo.skills], role.Attributes[AttrType.MoveSpeed])
        {
            Ends = server.LinkTime.Now + TimeSpan.FromSeconds(PetGrowth.SecondsAsPet((int)pet.Attributes[AttrType.Affinity], (int)pet.Attributes[AttrType.Lv])),
        };
        role.SetSkills(
            [new BattleSkillInfo { skillIdx = BlowPlace, skillId = row.fuseNormalSkill, skillLv = 1 }, new BattleSkillInfo { skillIdx = SkillPlace, skillId = own.value, skillLv = 1 }],
            server.Content);
        News.TellAll(Describe(role, role.Form));
        Run(role, server.Content.Row<AvatarModel>(row.fuseModle)?.speed ?? role.Form.OwnSpeed);
    }

    /// <summary>A new client meets its role in its own body, so it must not get the skills of a pet.</summary>
    internal void BecomeSelf(Role role)
    {
        if (Find(role.Id) is { } fighter)
        {
            Do(() => EndForm(fighter));
        }
    }

    /// <summary>It is itself again, with its own skills and speed.</summary>
    /// <param name="isDead">clients let it lie there as the pet first</param>
    private void EndForm(Fighter role, bool isDead = false)
    {
        if (role.Form is not { } form)
        {
            return;
        }

        role.Form = null;
        role.SetSkills(form.OwnSkills, server.Content);
        if (!isDead)
        {
            Buffs.TakeOff(role);
            News.TellAll(new BattleAction_ExitFit { roleId = role.Id, petId = form.Pet.Id, roleModelId = role.Info.modelId, roleSkills = { form.OwnSkills } });
        }
        Run(role, form.OwnSpeed);
    }

    private void EndForms()
    {
        foreach (var fighter in fighters.Values)
        {
            if (fighter.Form is { } form && form.Ends <= server.LinkTime.Now)
            {
                EndForm(fighter);
            }
        }
    }

    /// <summary>Who comes late sees pets where others fight as such.</summary>
    private void ShowForms(Player late)
    {
        foreach (var fighter in fighters.Values)
        {
            if (fighter.Form is { } form && fighter.Player != late)
            {
                late.Tell(new BattleNty { actions = { FightNews.Pack(Describe(fighter, form)) } });
            }
        }
    }

    private BattleAction_Fit Describe(Fighter role, Form form) => new()
    {
        roleId = role.Id,
        fitPetId = form.Pet.Id,
        fitModelId = RowOf(form.Pet).fuseModle,
        fitSkills = { role.Info.battleInfo.skills },
        durationTime = (int)(form.Ends - server.LinkTime.Now).TotalMilliseconds,
    };

    private void Run(Fighter role, long speed)
    {
        role.Attributes[AttrType.MoveSpeed] = speed;
        News.TellAll(role.DescribeAttributes(AttrType.MoveSpeed));
    }
}
