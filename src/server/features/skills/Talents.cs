namespace Practice;

/// <summary>Talents, learned for the points that levels bring once the career was changed.</summary>
public sealed class Talents(PracticeServer server) : IFeature
{
    /// <summary>Stands for the points among the items of a price.</summary>
    private const int Point = 1014;

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(All(player.Role));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                player.Tell(All(player.Role));
            }
            else if (deed.Kind == DeedKind.LevelReached && PointsOf(player.Role) is > 0 and var points)
            {
                player.Tell(new RoleTalentPointNty { talentPoints = points });
            }
        };
        on.Request<RoleTalentActivateReq, RoleTalentActivateRes>((player, ask) => new RoleTalentActivateRes { talent = Raise(player, ask.talentCfgId, isNew: true) });
        on.Request<RoleTalentUpgradeReq, RoleTalentUpgradeRes>((player, ask) => new RoleTalentUpgradeRes { talent = Raise(player, ask.talentCfgId, isNew: false) });
        on.Request<RoleTalentResetReq, RoleTalentResetRes>(Reset);
        on.Improves += (role, changes) =>
        {
            foreach (var (number, level) in role.Own<TalentBook>().Levels)
            {
                if (server.Content.Row<talent_template>(Row(role, number, level)?.templateId ?? 0) is { } talent)
                {
                    changes.Extend(talent);
                }
            }
        };
    }

    private IEnumerable<int> Tree(Role role) => server.Content.All<Talent>().Where(row => row.job == role.Career).Select(row => row.id).Distinct();

    private Talent? Row(Role role, int number, int level)
    {
        int id = Tree(role).ElementAtOrDefault(number);
        return server.Content.All<Talent>().FirstOrDefault(row => row.id == id && row.lv == level);
    }

    private int LevelOf(Role role, int id) => role.Own<TalentBook>().Levels.GetValueOrDefault(Tree(role).ToList().IndexOf(id));

    private RoleTalentInfoPush All(Role role)
    {
        var tree = Tree(role).ToList();
        return new RoleTalentInfoPush
        {
            talents = { role.Own<TalentBook>().Levels.Where(talent => talent.Key < tree.Count).Select(talent => new RoleTalentInfo { cfgId = tree[talent.Key], lv = talent.Value }) },
            talentPoints = PointsOf(role),
            resetTalentCount = role.Own<TalentBook>().Resets,
        };
    }

    /// <summary>Those that are left.</summary>
    private int PointsOf(Role role)
    {
        if (!role.Own<CareerBook>().HasChanged)
        {
            return 0;
        }

        var gains = server.Content.All<talentValueGain>().Where(row => row.minLv <= role.Level).OrderBy(row => row.minLv).ToList();
        int gained = gains.Index().Sum(gain =>
            ((gain.Index + 1 < gains.Count ? gains[gain.Index + 1].minLv - 1 : role.Level) - gain.Item.minLv) / gain.Item.step * gain.Item.talentValue + gain.Item.talentValue);
        int spent = role.Own<TalentBook>().Levels.Sum(talent => Enumerable.Range(0, talent.Value).Sum(level => PriceOf(Row(role, talent.Key, level))));
        return gained - spent;
    }

    private static int PriceOf(Talent? row) => row?.activation.Find(part => part.key == Point)?.value ?? 0;

    private RoleTalentInfo Raise(Player player, int id, bool isNew)
    {
        int number = Tree(player.Role).ToList().IndexOf(id);
        int level = player.Role.Own<TalentBook>().Levels.GetValueOrDefault(number);
        var row = Row(player.Role, number, level);
        int refused =
            !player.Role.Own<CareerBook>().HasChanged ? Status.TALENT_NEVER_CHANGE_CAREER
            : number < 0 || row == null ? Status.TALENT_CAREER_NOT_SUITED
            : isNew && level > 0 ? Status.TALENT_HAS_EXIST
            : !isNew && level == 0 ? Status.TALENT_HAS_NOT_EXIST
            : row.nextLv <= level ? Status.TALENT_REACH_MAX_LV
            : player.Role.Level < row.minRoleLv ? Status.ROLE_LV_LIMIT
            : row.preTalent.Exists(before => LevelOf(player.Role, before.key) == 0) ? Status.TALENT_PRES_COND_NOT_SUITED
            : row.preTalent.Exists(before => LevelOf(player.Role, before.key) < before.value) ? Status.TALENT_PRES_COND_LV_NOT_REACH
            : PointsOf(player.Role) < PriceOf(row) ? Status.TALENT_POINT_NOT_ENOUGH
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        player.Pay(row!.activation.Where(part => part.key != Point).Select(part => (part.key, (long)part.value)));
        player.Role.Own<TalentBook>().Levels[number] = row.nextLv;
        player.Tell(new RoleTalentPointNty { talentPoints = PointsOf(player.Role) });
        player.Did(DeedKind.SystemUsed, SystemID.RoleTalent);
        return new RoleTalentInfo { cfgId = id, lv = row.nextLv };
    }

    private RoleTalentResetRes Reset(Player player, RoleTalentResetReq ask)
    {
        var book = player.Role.Own<TalentBook>();
        if (book.Levels.Count == 0)
        {
            throw new Refusal(Status.TALENT_HAS_NOT_EXIST);
        }

        var prices = server.Content.All<ResetConsume>();
        player.Pay(Currency.Diamond, (prices.FirstOrDefault(row => row.resetTimes == book.Resets + 1) ?? prices.LastOrDefault())?.needDiamond ?? 0);
        book.Levels.Clear();
        book.Resets++;
        player.Tell(new RoleTalentPointNty { talentPoints = PointsOf(player.Role) });
        return new RoleTalentResetRes { resetTalentCount = book.Resets };
    }
}
