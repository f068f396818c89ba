namespace Practice;

/// <summary>The active skills of a career: which of them a role has, how good they are, and which stand on its three buttons.</summary>
public sealed class Skills(PracticeServer server) : IFeature
{
    private const string OpenLevel = "skillOpenLevel";
    private const int ByArtifact = 2;

    /// <summary>The buttons of a fight follow the one with this number.</summary>
    private const int FirstButton = 10;

    public void Register(Answers on)
    {
        on.Entered += player => Everything(player.Role).ForEach(record => player.Send(record));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                Everything(player.Role).ForEach(player.Tell);
            }
            else if (deed.Kind == DeedKind.GodWeaponGot && Known(player.Role).FirstOrDefault(row => WeaponOf(row) == deed.Id) is { } learned)
            {
                player.Tell(new SkillTrainChangeNty { skills = { Train(player.Role, learned) } });
            }
        };
        on.Fights += (role, fighter, _) => fighter.skills.AddRange(OnButtons(role));
        on.Request<SkillUpReq, SkillUpRes>(Raise);
        on.Request<SkillConfigReq, SkillConfigRes>(Put);
    }

    /// <summary>The skill of the role's career at this place; null for one that it hasn't.</summary>
    internal JiNengJieSuoBiao? Find(Role role, int place) => Known(role).FirstOrDefault(row => row.sortNum == place);

    /// <summary>0 for a skill that the role hasn't.</summary>
    internal int PlaceOf(Role role, int skill) => Known(role).FirstOrDefault(row => row.skillId == skill)?.sortNum ?? 0;

    private List<object> Everything(Role role) =>
    [
        new SkillTrainLoginPush { skills = { Known(role).Select(row => Train(role, row)) } },
        new SkillConfigInfoLoginPush { infos = { Buttons(role) } },
    ];

    /// <summary>None of those that the role has can get any better.</summary>
    internal bool IsFull(Role role) => Known(role).All(row => Next(role, row) == null);

    /// <summary>Those that come with a weapon go by the weapon.</summary>
    private IEnumerable<JiNengJieSuoBiao> Known(Role role) => server.Content.All<JiNengJieSuoBiao>()
        .Where(row => row.typeId == role.Career && (WeaponOf(row) == 0 || role.Own<GodWeaponStore>().Has(WeaponOf(row))));

    private static int WeaponOf(JiNengJieSuoBiao row) => row.deblockingType.IndexOf(ByArtifact) is >= 0 and var place ? row.condition[place] : 0;

    private static SkillTrainInfo Train(Role role, JiNengJieSuoBiao row) => new()
    {
        number = row.sortNum,
        skillLv = role.Own<SkillBook>().LevelOf(row.sortNum),
        skillGroupId = row.groupId,
        skillId = row.skillId,
    };

    private SkillConfigInfo Buttons(Role role)
    {
        int[] places = role.Own<SkillBook>().Buttons;
        return new SkillConfigInfo { skillConfigNum = 1, notch1 = Notch(0), notch2 = Notch(1), notch3 = Notch(2) };

        SkillNotchInfo Notch(int button) => new() { skillId = Find(role, places[button])?.skillId ?? 0, skillNumber = places[button] };
    }

    private IEnumerable<BattleSkillInfo> OnButtons(Role role) =>
        from button in role.Own<SkillBook>().Buttons.Index()
        let row = Find(role, button.Item)
        where row != null
        select new BattleSkillInfo { skillIdx = FirstButton + button.Index + 1, skillId = row.skillId, skillLv = LevelOf(role, row.sortNum) };

    /// <summary>Practice people keep up with the players.</summary>
    private int LevelOf(Role role, int place) => role.IsPlayed
        ? role.Own<SkillBook>().LevelOf(place)
        : Math.Clamp(1 + (role.Level - server.Content.Setting(OpenLevel)) / 2, 1, server.Content.All<JiNengShengJiBiao>().Max(row => row.lv));

    /// <summary>Null at its highest level.</summary>
    private JiNengShengJiBiao? Next(Role role, JiNengJieSuoBiao skill) =>
        server.Content.All<JiNengShengJiBiao>().FirstOrDefault(row => row.skillId == skill.skillId && row.lv == role.Own<SkillBook>().LevelOf(skill.sortNum) + 1);

    private SkillUpRes Raise(Player player, SkillUpReq ask)
    {
        var book = player.Role.Own<SkillBook>();
        var skill = Find(player.Role, ask.sortNum) ?? throw new Refusal(Status.NOT_HAD_THE_SKILL);
        if (player.Role.Level < server.Content.Setting(OpenLevel))
        {
            throw new Refusal(Status.ROLE_LV_LIMIT);
        }

        var next = Next(player.Role, skill) ?? throw new Refusal(Status.SKILL_LV_MAX);
        player.Pay(Currency.SkillPoint, next.itemNum[0]);
        book.Levels[ask.sortNum] = next.lv;
        player.Tell(new SkillTrainChangeNty { skills = { Train(player.Role, skill) } });
        player.Did(DeedKind.SystemUsed, Game.SystemID.Skill);
        return new SkillUpRes();
    }

    private SkillConfigRes Put(Player player, SkillConfigReq ask)
    {
        var book = player.Role.Own<SkillBook>();
        if (ask.skillConfigNum != 1 || ask.index < 1 || ask.index > book.Buttons.Length)
        {
            throw new Refusal(Status.NOT_HAD_THIS_SKILL_CONFIG);
        }

        if (Find(player.Role, ask.sourceNum) == null)
        {
            throw new Refusal(Status.NOT_HAD_THE_SKILL);
        }

        book.Put(ask.sourceNum, ask.index);
        player.Tell(new SkillConfigInfoChangeNty { infos = { Buttons(player.Role) } });
        return new SkillConfigRes();
    }
}
