using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Practice;

/// <summary>
/// The ball that is explored. A step to a new block takes energy, which comes back by the clock, and shows what lies around
/// it. When nothing is left to do, the next day brings another ball.
/// </summary>
public sealed partial class ElementBall(PracticeServer server) : IFeature
{
    private const string Kind = "element ball";
    private const int NoBonus = 100;

    private readonly HashSet<Player> recovering = [];

    public void Register(Answers on)
    {
        on.NewDay += (player, _) =>
        {
            if (Of(player.Role).Blocks.Values.All(static block => block.IsDone || block.Kind == IncidentType.ROADBLOCK))
            {
                Renew(player);
            }
            player.Tell(Describe(player)); // energy can be bought again
        };
        on.Entered += player =>
        {
            player.Send(Describe(player));
            Recover(player);
        };
        on.LostClient += player => recovering.Remove(player);
        on.Request<ExploreBlockReq, ExploreBlockRes>(Explore);
        on.Request<RecoveryToFullEnergyReq, RecoveryToFullEnergyRes>(Refill);
        RegisterFights(on);
        RegisterMines(on);
    }

    private YWanFaSheZhi Setting(string key) => server.Content.Row<YWanFaSheZhi>(key) ?? throw new InvalidDataException($"the ball has no setting {key}");

    private YBanKuaiSuoYin RowOf(string block) => server.Content.Row<YBanKuaiSuoYin>(block) ?? throw new Refusal(Status.NOT_PLATES);

    private BallProgress Of(Role role)
    {
        var ball = role.Own<BallProgress>();
        if (ball.At.Length == 0)
        {
            (ball.At, ball.Energy) = (Setting("startBlock").value, Setting("powerTopLine").num);
            ball.Blocks[ball.At] = new BallBlock { Kind = IncidentType.EMPTY, IsDone = true };
            Open(role, ball);
        }
        Rest(ball);
        return ball;
    }

    /// <summary>The energy stays; what pets have dug out comes home with them.</summary>
    private void Renew(Player player)
    {
        var ball = Of(player.Role);
        foreach (var mine in ball.Blocks.Values.Where(static block => block.Pet != 0))
        {
            Collect(player, mine);
        }
        ball.Blocks.Clear();
        ball.RoleBonuses.Clear();
        ball.PetBonuses.Clear();
        ball.Log.Clear();
        ball.At = "";
        int energy = ball.Energy;
        Of(player.Role).Energy = energy;
    }

    private ElementCopyLoginPush Describe(Player player)
    {
        var ball = Of(player.Role);
        var push = new ElementCopyLoginPush
        {
            lastBlock = ball.At,
            exploreEnergy = ball.Energy,
            purchaseNum = Daily.Of(player, Kind).Bought,
            residueRecoverTime = UntilRecovery(ball),
        };
        push.mineBlockId.AddRange(server.Content.All<YBanKuaiSuoYin>().Where(static row => row.mine == 1).Select(static row => row.ballId));
        push.exploreLogs.AddRange(ball.Log.Select(static line => new ExploreLog { logType = (int)line.Kind, content = line.Block }));
        push.activateBlocks.AddRange(ball.Blocks.Select(static block => Describe(block.Key, block.Value)));
        push.playerProperty.AddRange(Describe(ball.RoleBonuses));
        push.petProperty.AddRange(Describe(ball.PetBonuses));
        push.minePetInfos.AddRange(Workers(ball));
        return push;
    }

    private static BlockInfo Describe(string name, BallBlock block) =>
        new() { blockId = name, isChallenge = block.IsDone, incidentType = block.Kind, incidentTypeId = block.Row };

    private static IEnumerable<PropertyInfo> Describe(Dictionary<int, int> bonuses) =>
        bonuses.Select(static bonus => new PropertyInfo { propertyId = bonus.Key, propertyValue = NoBonus + bonus.Value });

    /// <summary>A known block can be crossed again for nothing.</summary>
    private ExploreBlockRes Explore(Player player, ExploreBlockReq ask)
    {
        var ball = Of(player.Role);
        var block = Beside(player, ball, ask.targetBlockId);
        if (ask.targetBlockId == ball.At || ask.sourceBlockId != ball.At)
        {
            throw new Refusal(Status.SAME_BLOCK);
        }
        if (block.Kind == IncidentType.ROADBLOCK || (!block.IsDone && block.Kind is IncidentType.MONSTER or IncidentType.MINE))
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        if (!block.IsDone)
        {
            Spend(player, ball);
            player.Did(DeedKind.SystemUsed, SystemID.ElementMine);
        }
        return new ExploreBlockRes { newOpenBlocks = { Step(player, ball, ask.targetBlockId) } };
    }

    /// <summary>The block, if one can go there from where the role stands.</summary>
    private BallBlock Beside(Player player, BallProgress ball, string name) =>
        server.IsOpen(player.Role, SystemID.ElementMine) && RowOf(ball.At).around.Contains(name) && ball.Blocks.TryGetValue(name, out var block)
            ? block
            : throw new Refusal(Status.BLOCK_NOT_ACTIVATE);

    /// <summary>The role stands there now; what was there happens.</summary>
    /// <returns>the blocks that it sees for the first time</returns>
    private List<BlockInfo> Step(Player player, BallProgress ball, string name)
    {
        ball.At = name;
        player.Tell(new LastBlockChangedNty { blockId = name });
        var block = ball.Blocks[name];
        if (!block.IsDone)
        {
            block.IsDone = true;
            Happen(player, ball, block);
            ball.Log.Add(new BallLine { Block = name, Kind = block.Kind });
            player.Tell(new ExploreLogChangedNty { exploreLogs = { new ExploreLog { logType = (int)block.Kind, content = name } } });
            player.Tell(new BlockStatusChangedNty { blockInfo = { Describe(name, block) } });
        }
        return [.. Open(player.Role, ball).Select(opened => Describe(opened, ball.Blocks[opened]))];
    }

    private void Happen(Player player, BallProgress ball, BallBlock block)
    {
        switch (block.Kind)
        {
            case IncidentType.TOOL:
                player.Tell(new DropItemsNotice { type = DropType.DT.Production, items = { player.GiveDrop(server.Content.Row<YDaoJuKu>(block.Row)!.dropId) } });
                break;
            case IncidentType.RECOVRYENERGY:
                ball.Energy += server.Content.Row<YNengLiangHuiFu>(block.Row)!.powerPoint;
                TellEnergy(player, ball);
                break;
            case IncidentType.PLAYERPROPERTY:
                var own = server.Content.Row<YJiaoSeJiaChengKu>(block.Row)!;
                Strengthen(player, ball.RoleBonuses, own.propertyId, own.addNum, ObjectType.ObjectKind.PLAYER);
                break;
            case IncidentType.PETPROPERTY:
                var pets = server.Content.Row<YChongWuJiaChengKu>(block.Row)!;
                Strengthen(player, ball.PetBonuses, pets.propertyId, pets.addNum, ObjectType.ObjectKind.PET);
                break;
        }
    }

    private static void Strengthen(Player player, Dictionary<int, int> bonuses, int property, int more, ObjectType.ObjectKind whom)
    {
        bonuses[property] = bonuses.GetValueOrDefault(property) + more;
        player.Tell(new PropertyChangedNty { @object = whom, propertyInfo = { Describe(bonuses) } });
    }

    /// <summary>What lies around the role is decided when it is first seen.</summary>
    private List<string> Open(Role role, BallProgress ball)
    {
        var opened = RowOf(ball.At).around.Where(name => !ball.Blocks.ContainsKey(name)).ToList();
        foreach (string name in opened)
        {
            ball.Blocks[name] = Draw(role, ball, name);
        }
        return opened;
    }

    private BallBlock Draw(Role role, BallProgress ball, string name)
    {
        var row = RowOf(name);
        List<(IncidentType Kind, int Row, int Weight)> choices = row.mine == 1 ? Mines()
            : row.pentagon == 1 ? Monsters()
            : [.. Monsters(), .. Others(), (IncidentType.EMPTY, 0, Setting("emptyWeight").num)];
        // Never two rocks side by side: so there is always a way around.
        if (row is { mine: 0, pentagon: 0 } && !row.around.Exists(other => ball.Blocks.GetValueOrDefault(other)?.Kind == IncidentType.ROADBLOCK))
        {
            choices.Add((IncidentType.ROADBLOCK, 0, Setting("roadBlockWeight").num));
        }
        var drawn = server.Random.Draw(choices, static choice => choice.Weight);
        return new BallBlock { Kind = drawn.Kind, Row = drawn.Row };

        List<(IncidentType, int, int)> Mines() => [.. server.Content.All<YKuangJingKu>().Select(static mine => (IncidentType.MINE, mine.id, mine.probability))];

        List<(IncidentType, int, int)> Monsters() =>
            [.. server.Content.All<YGuaiWuKu>().Where(foe => foe.lessLevel <= role.Level).Select(static foe => (IncidentType.MONSTER, foe.id, foe.probability))];
    }

    private IEnumerable<(IncidentType Kind, int Row, int Weight)> Others() =>
    [
        .. server.Content.All<YDaoJuKu>().Select(static row => (IncidentType.TOOL, row.id, row.probability)),
        .. server.Content.All<YChongWuJiaChengKu>().Select(static row => (IncidentType.PETPROPERTY, row.id, row.probability)),
        .. server.Content.All<YJiaoSeJiaChengKu>().Select(static row => (IncidentType.PLAYERPROPERTY, row.id, row.probability)),
        .. server.Content.All<YNengLiangHuiFu>().Select(static row => (IncidentType.RECOVRYENERGY, row.id, row.probability)),
    ];
}
