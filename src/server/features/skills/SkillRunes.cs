namespace Practice;

/// <summary>Runes, which change skills. Of a skill's four groups one is embedded at a time.</summary>
public sealed class SkillRunes(PracticeServer server) : IFeature
{

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var open = OpenTo(player.Role);
            player.Role.Own<RuneBook>().Known.UnionWith(open.Select(stone => stone.Key));
            player.Send(new RunedStoneLoginPush { stoneInfos = { Infos(player.Role, open) } });
        };
        on.Did += TellNew;
        on.Request<RunedStoneEmbedReq, RunedStoneEmbedRes>(Embed);
        on.Request<RunedStoneUpgradeReq, RunedStoneUpgradeRes>(Raise);
        on.Improves += (role, changes) =>
        {
            var book = role.Own<RuneBook>();
            foreach (var stone in OpenTo(role).Where(stone => book.Embedded.GetValueOrDefault(stone.Place) == stone.Row.runesGroup))
            {
                foreach (var template in (Level(stone.Row, book.LevelOf(stone.Key))?.templateId ?? []).Select(id => server.Content.Row<Runes_template>(id)).OfType<Runes_template>())
                {
                    changes.Extend(template.skillExtendId, book.LevelOf(stone.Key));
                    template.damageIncreaseId.ForEach(changes.Strengthen);
                }
            }
        };
    }

    private readonly record struct Stone(int Place, Runes_basic Row)
    {
        public int Key => RuneBook.Key(Place, Row.runesGroup);
    }

    private List<Stone> OpenTo(Role role) =>
    [
        .. from row in role.Own<CareerBook>().HasChanged ? server.Content.All<Runes_basic>() : []
           where role.Level >= row.unlockLv
           let place = server.Feature<Skills>().PlaceOf(role, row.skillId)
           where place > 0 && row.condition.TrueForAll(before => IsRaised(role, before))
           select new Stone(place, row),
    ];

    private bool IsRaised(Role role, Runes_basic.ConditionPair before) =>
        server.Content.Row<Runes_basic>(before.key) is { } row
        && role.Own<RuneBook>().LevelOf(RuneBook.Key(server.Feature<Skills>().PlaceOf(role, row.skillId), row.runesGroup)) >= before.value;

    private Runes? Level(Runes_basic row, int level) => server.Content.All<Runes>().FirstOrDefault(each => each.id == row.id && each.lv == level);

    private static IEnumerable<RunedStoneInfo> Infos(Role role, IEnumerable<Stone> open)
    {
        var book = role.Own<RuneBook>();
        foreach (var skill in open.GroupBy(stone => (stone.Place, stone.Row.skillId)))
        {
            var info = new RunedStoneInfo
            {
                skillId = skill.Key.skillId,
                embedGroupId = book.Embedded.GetValueOrDefault(skill.Key.Place),
                runedStones = { skill.Select(stone => new RunedStone { cfgId = stone.Row.id, lv = book.LevelOf(stone.Key), groupId = stone.Row.runesGroup }) },
            };
            yield return info;
        }
    }

    private void TellNew(Player player, Deed deed)
    {
        if (deed.Kind is not (DeedKind.LevelReached or DeedKind.GodWeaponGot or DeedKind.CareerChanged))
        {
            return;
        }

        var (open, known) = (OpenTo(player.Role), player.Role.Own<RuneBook>().Known);
        if (deed.Kind == DeedKind.CareerChanged)
        {
            player.Tell(new RunedStoneLoginPush { stoneInfos = { Infos(player.Role, open.Where(stone => known.Contains(stone.Key))) } });
        }
        var places = open.Where(stone => known.Add(stone.Key)).Select(stone => stone.Place).ToHashSet();
        if (places.Count > 0)
        {
            player.Tell(new RunedStoneChangedNty
            {
                changeType = RunedStoneChangedNty.ChangeType.Add,
                stoneInfos = { Infos(player.Role, open.Where(stone => places.Contains(stone.Place))) },
            });
        }
    }

    private RunedStoneEmbedRes Embed(Player player, RunedStoneEmbedReq ask)
    {
        var stone = OpenTo(player.Role).Find(stone => stone.Row.skillId == ask.skillId && stone.Row.runesGroup == ask.groupId);
        if (stone.Row == null)
        {
            throw new Refusal(Status.RUNE_STONE_NOT_OPEN);
        }

        player.Role.Own<RuneBook>().Embedded[stone.Place] = ask.groupId;
        return new RunedStoneEmbedRes { skillId = ask.skillId, groupId = ask.groupId };
    }

    private RunedStoneUpgradeRes Raise(Player player, RunedStoneUpgradeReq ask)
    {
        var stone = OpenTo(player.Role).Find(stone => stone.Row.id == ask.runedStoneCfgId && stone.Row.skillId == ask.skillId);
        if (stone.Row == null)
        {
            throw new Refusal(Status.RUNE_STONE_NOT_OPEN);
        }

        var book = player.Role.Own<RuneBook>();
        int level = book.LevelOf(stone.Key);
        if (Level(stone.Row, level) is not { materials: [var material, var count, ..] } row || Level(stone.Row, level + 1) == null)
        {
            throw new Refusal(Status.RUNE_STONE_REACH_MAX);
        }

        int chance = row.successRate;
        var price = new List<(int, long)> { (material, count) };
        if (ask.protectedStoneCfgId != 0)
        {
            if (row.protect is not [var item, var more, ..] || item != ask.protectedStoneCfgId)
            {
                throw new Refusal(Status.ITEM_NOT_CORRECT);
            }
            price.Add((item, 1));
            chance += more;
        }
        player.Pay(price);
        if (server.Random.Next(100) < chance)
        {
            book.Levels[stone.Key] = ++level;
        }
        player.Did(DeedKind.SystemUsed, Game.SystemID.Skill);
        return new RunedStoneUpgradeRes { skillId = ask.skillId, runedStoneCfgId = ask.runedStoneCfgId, runedStoneLv = level };
    }
}
