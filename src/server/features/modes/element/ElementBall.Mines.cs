using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Practice;

/// <summary>Mines that were won. A pet works there for a shift; what it digs out lies there until it is fetched, and then it goes on.</summary>
public sealed partial class ElementBall
{
    private const int Hour = 3600;

    private int Shift => Setting("mineTime").num;

    private void RegisterMines(Answers on)
    {
        on.Request<MineInfoReq, MineInfoRes>((player, _) => new MineInfoRes
        {
            mineInfos = { Workers(Of(player.Role)).Select(worker => Describe(player, worker.blockId)) },
        });
        on.Request<SelectPetToMiningReq, SelectPetToMiningRes>(Send);
        on.Request<EvacuatePetReq, EvacuatePetRes>((player, ask) =>
        {
            var mine = Worked(player, ask.mineBlockId);
            Collect(player, mine);
            mine.Pet = 0;
            TellWorkers(player);
            return new EvacuatePetRes();
        });
        on.Request<AcceptDebrisReq, AccepttDebrisRes>((player, ask) =>
        {
            if (!Collect(player, Worked(player, ask.mineBlockId)))
            {
                throw new Refusal(Status.NOT_DEBRIS_CAN_ACCEPT);
            }

            var mine = Describe(player, ask.mineBlockId);
            player.Tell(new MineInfoResidueTimeChangeNty { mineInfoResidueTimes = { new MineInfoResidueTime { blockId = mine.blockId, residueTime = mine.lastModifyTime } } });
            return new AccepttDebrisRes { mineInfo = mine };
        });
    }

    private static IEnumerable<MinePetInfo> Workers(BallProgress ball) =>
        ball.Blocks.Where(static block => block.Value.Pet != 0).Select(static block => new MinePetInfo { blockId = block.Key, petId = block.Value.Pet });

    private void TellWorkers(Player player)
    {
        player.Tell(new MineInfoChangedNty { minePetinfos = { Workers(Of(player.Role)) } });
    }

    private BallBlock Worked(Player player, string name) =>
        Of(player.Role).Blocks.GetValueOrDefault(name) is { Pet: not 0 } mine ? mine : throw new Refusal(Status.MINE_NOT_OCCUPY);

    /// <summary>It takes the place of the one who works there.</summary>
    private SelectPetToMiningRes Send(Player player, SelectPetToMiningReq ask)
    {
        var ball = Of(player.Role);
        server.Feature<Pets>().Find(player.Role, ask.petId);
        if (ball.Blocks.GetValueOrDefault(ask.mineBlockId) is not { Kind: IncidentType.MINE, IsDone: true } mine)
        {
            throw new Refusal(Status.NOT_MINE_BLOCK);
        }
        if (ball.Blocks.Values.Any(block => block.Pet == ask.petId))
        {
            throw new Refusal(Status.PET_HAS_OCCUPY_MINE);
        }

        if (mine.Pet != 0)
        {
            Collect(player, mine);
        }
        (mine.Pet, mine.WorksSince) = (ask.petId, server.Time.Second);
        TellWorkers(player);
        return new SelectPetToMiningRes();
    }

    /// <summary>Gives what lies there and begins another shift. False when there is nothing.</summary>
    private bool Collect(Player player, BallBlock mine)
    {
        int dug = Dug(player.Role, mine);
        if (dug == 0)
        {
            return false;
        }

        player.Give(RowOf(mine).item[0], dug);
        mine.WorksSince = server.Time.Second;
        return true;
    }

    private YKuangJingKu RowOf(BallBlock mine) => server.Content.Row<YKuangJingKu>(mine.Row)!;

    private int Dug(Role role, BallBlock mine) => Rate(role, mine) * Worked(mine) / Hour;

    /// <summary>Seconds. The clock may have been ahead when the pet was sent.</summary>
    private int Worked(BallBlock mine)
    {
        mine.WorksSince = Math.Min(mine.WorksSince, server.Time.Second);
        return Math.Min(Shift, server.Time.Second - mine.WorksSince);
    }

    /// <summary>An hour. A pet of the mine's element brings more, the more stars it has.</summary>
    private int Rate(Role role, BallBlock mine)
    {
        var row = RowOf(mine);
        var (pet, kind) = server.Feature<Pets>().Find(role, mine.Pet);
        return row.itemAddTime[0] + (kind.element == row.petType ? row.petStar.ElementAtOrDefault(pet.Star - 1) : 0);
    }

    private MineInfo Describe(Player player, string name)
    {
        var mine = Of(player.Role).Blocks[name];
        var info = new MineInfo
        {
            blockId = name,
            petId = mine.Pet,
            mineType = mine.Row,
            petStar = server.Feature<Pets>().Find(player.Role, mine.Pet).Pet.Star,
            lastModifyTime = Shift - Worked(mine),
        };
        if (Dug(player.Role, mine) is > 0 and var dug)
        {
            info.debrisInfos.Add(new DebrisInfo { debrisId = RowOf(mine).item[0], debrisNum = dug });
        }
        return info;
    }
}
