namespace Practice;

/// <summary>What members learn for their contribution. It stays with them when they leave, but only a guild teaches more.</summary>
public sealed class GuildSkills(PracticeServer server) : IFeature
{
    private const string Limits = "SkillLevelLimited";

    private IReadOnlyList<LegionSkill> Rows => server.Content.All<LegionSkill>();

    public void Register(Answers on)
    {
        on.Grows += (role, sum) =>
        {
            foreach (var (skill, level) in role.Own<GuildTrained>().Levels)
            {
                sum.Add(server.Content.Row<Attrs>(GuildTraining.Row(Rows, skill, level)?.attrs ?? 0));
            }
        };
        on.Request<GetGuildSkillReq, GetGuildSkillRes>((player, _) => Describe(player.Role));
        on.Request<UpGuildSkillReq, UpGuildSkillRes>(Raise);
    }

    private GetGuildSkillRes Describe(Role role) => new()
    {
        skillInfo = { Rows.Select(static row => row.id).Distinct().Select(skill => new GuildSkillInfo { skillId = skill, skillLv = LevelOf(role, skill) }) },
    };

    private static int LevelOf(Role role, int skill) => role.Own<GuildTrained>().Levels.GetValueOrDefault(skill);

    private UpGuildSkillRes Raise(Player player, UpGuildSkillReq ask)
    {
        var guild = server.Feature<Guilds>().Demand(player.Role);
        int level = LevelOf(player.Role, ask.skillId);
        if (GuildTraining.Row(Rows, ask.skillId, level + 1) is not { } next)
        {
            throw new Refusal(level > 0 ? Status.GUILD_SKILL_MAX : Status.NOT_GUILD_SKILL);
        }
        if (GuildTraining.IsCapped(server.Content.Row<GongHuiXinXi>(Limits), guild.Level, level))
        {
            throw new Refusal(Status.ON_MAX_GUILD_SKILL_LV);
        }

        player.Pay(Guilds.ContributionItem, next.cost);
        player.Role.Own<GuildTrained>().Levels[next.id] = next.level;
        return new UpGuildSkillRes { skillId = next.id, skillLv = next.level };
    }
}

public sealed class GuildTrained
{
    public Dictionary<int, int> Levels { get; set; } = [];
}
