namespace Practice;

/// <summary>Things that somebody left behind. A quest, a level or another weapon leads to each; some want to be fought for besides.</summary>
public sealed class GodWeapons(PracticeServer server) : IFeature
{
    // What leads to a weapon.
    private const int Quest = 1;
    private const int Level = 2;
    private const int OtherWeapon = 4;

    private const int ByFight = 1;
    private const int GivesExtensions = 2;

    /// <summary>Each weapon has a row of attributes behind this one.</summary>
    private const int Attributes = 1940000;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            Refresh(player.Role);
            player.Send(All(player.Role));
            player.Send(Passive(player.Role));
        };
        on.Request<GetHolyWeaponsInfoReq, GetHolyWeaponsInfoRes>((player, _) => All(player.Role));
        on.Did += Follow;
        on.Grows += (role, sum) =>
        {
            foreach (var row in Owned(role))
            {
                sum.Add(server.Content.Row<Attrs>(Attributes + row.id));
            }
        };
        on.Improves += (role, changes) =>
        {
            foreach (int extension in PassiveSkills(role).Where(skill => skill.skillType == GivesExtensions).SelectMany(skill => skill.effect))
            {
                changes.Extend(extension, 1);
            }
        };
    }

    public IEnumerable<Artifact> Owned(Role role) => server.Content.All<Artifact>().Where(row => role.Own<GodWeaponStore>().Has(row.id));

    private IEnumerable<ArtifactSkill> PassiveSkills(Role role) => server.Content.All<ArtifactSkill>()
        .Where(skill => (skill.job == 0 || skill.job == role.Career) && role.Own<GodWeaponStore>().Has(skill.activation));

    private GetHolyWeaponsInfoRes All(Role role) => new() { Info = { server.Content.All<Artifact>().Select(row => Info(role, row)) } };

    private static HolyWeaponInfo Info(Role role, Artifact row) =>
        new() { Id = row.id, Type = row.type, State = (int)role.Own<GodWeaponStore>().States.GetValueOrDefault(row.id) };

    private PassiveSkillPush Passive(Role role) =>
        new() { skill = { PassiveSkills(role).Select(skill => new PassiveSkillInfo { Id = skill.id, Lv = 1, State = true }) } };

    private void Follow(Player player, Deed deed)
    {
        if (deed.Kind == DeedKind.CareerChanged)
        {
            player.Tell(Passive(player.Role));
        }
        else if (deed.Kind is DeedKind.LevelReached or DeedKind.MainTaskDone or DeedKind.SideTaskDone or DeedKind.StageWon
            && Refresh(player.Role, deed.Kind == DeedKind.StageWon ? deed.Id : 0) is { Count: > 0 } changed)
        {
            player.Tell(new HolyWeaponPush { weapon = { changed.Select(row => Info(player.Role, row)) } });
            foreach (var row in changed.Where(row => player.Role.Own<GodWeaponStore>().Has(row.id)))
            {
                player.Tell(Passive(player.Role));
                player.Did(DeedKind.GodWeaponGot, row.id);
                player.Did(DeedKind.SystemUsed, Game.SystemID.GodWeapon);
            }
        }
    }

    /// <summary>Looks how near each weapon is now. One can lead to the next.</summary>
    /// <param name="won">the stage that has just been won</param>
    private List<Artifact> Refresh(Role role, int won = 0)
    {
        var store = role.Own<GodWeaponStore>();
        var changed = new List<Artifact>();
        foreach (var row in server.Content.All<Artifact>().Where(row => !store.Has(row.id)))
        {
            var now = !IsReached(role, row) ? role.Level < row.lv ? GodWeaponState.NotOpen : GodWeaponState.Waiting
                : row.acquisitionMode == ByFight && row.battle != won ? GodWeaponState.Ready
                : GodWeaponState.Got;
            if (now != store.States.GetValueOrDefault(row.id))
            {
                store.States[row.id] = now;
                changed.Add(row);
            }
        }
        return changed;
    }

    private static bool IsReached(Role role, Artifact row) => role.Level >= row.lv && row.activation switch
    {
        Quest => Quests.IsDone(role, row.activationParameter),
        Level => role.Level >= row.activationParameter,
        OtherWeapon => role.Own<GodWeaponStore>().Has(row.activationParameter),
        _ => false,
    };
}
