/*
 * Plays the dungeons, arenas, bosses and smaller games of a simulated player's day against the
 * server under test. PlayModes goes through the table in Modes: each entry's Enter sends the
 * request that starts it, then FightOn steps the server and strikes the foes until the fight is
 * over, and Leave sends exit requests until Fight is null. Ordinary stages need no live fight:
 * WinStage enters, reports a result and exits. Both ways take the result from IsStrong, which
 * compares Power with the growth sheet. Time spent is added up in minutes, and the longer loops
 * check IsTired before they go on.
 */
using Game;
using GameData;
using Package;

namespace Practice.Tests;

internal sealed partial class DiligentPlayer
{
    /// <summary>Of the power that the sheet of growth gives a level, so much is enough against its monsters.</summary>
    private const double Enough = 0.7;
    /// <summary>
    /// Charged by WinStage for each ordinary stage that lets him in, and by Advance for a fight in
    /// the open land.
    /// </summary>
    private const double MinutesOfStage = 1;
    /// <summary>
    /// The most energy that one call of SpendEnergy may use; whatever he holds above it is kept.
    /// </summary>
    private const int EnergyOfDay = 120;

    /// <summary>
    /// With an ideal strength of 1000, a Power of 700 is enough. Levels outside 1 to 40 use the
    /// nearest row, and a missing row asks for 0.
    /// </summary>
    private bool IsStrong(int level) => Power >= Enough * (Row<DangQianDengJiLiLunZhanLi>(Math.Clamp(level, 1, 40))?.idealStrength ?? 0);

    /// <summary>
    /// Null means that the stage is an ordinary one. WinStage and SpendEnergy tell the two kinds
    /// apart by this.
    /// </summary>
    private JingYingFuBenPeiZhi FindElite(int stage) => server.Content.All<JingYingFuBenPeiZhi>().FirstOrDefault(elite => elite.copyId == stage);

    /// <returns>whether he was let in</returns>
    private bool WinStage(int stage)
    {
        // An elite stage is entered by the elite row's own id, not by the stage's, and is fought
        // live. FightOn does the counting and leaving there, so nothing is settled here.
        if (FindElite(stage) is { } elite)
        {
            bool isIn = Do(new EliteChallengeReq { copyId = elite.id });
            FightOn();
            return isIn;
        }
        if (!Do(new ChallengeDungeonReq { dungeonId = stage }))
        {
            return false;
        }

        // Won or lost is decided here, before the report, by the level that the stage asks for, or
        // by his own level if the stage has no row. The return value doesn't tell it: a lost stage
        // still gives true.
        bool isWon = IsStrong(Row<ZhuXianPeiZhi>(stage)?.minLv ?? Role.Level);
        Count(isWon);
        Do(new SettleDungeonReq
        {
            isWin = isWon,
            elapseSec = 60,
            killTargetUsedTime = 60,
            selfDead = false,
            friendDead = false,
            npcDead = false,
            minimumHpPcnt = 90,
            minimumHpPcntPet = 90,
            remainingHpPcnt = 90,
            allPetNotDead = true,
        });
        Do(new ExitChallengeReq());
        minutes += MinutesOfStage;
        return true;
    }

    private void Count(bool isWon) => (Won, Lost) = isWon ? (Won + 1, Lost) : (Won, Lost + 1);

    /// <summary>The last stage that he gets into brings the most. Saved energy is for another day.</summary>
    private void SpendEnergy()
    {
        // With 300 energy 180 is saved and 120 may be spent; with 100 nothing is saved and all of
        // it may go.
        long saved = Math.Max(0, Role.Has(Currency.Energy) - EnergyOfDay);
        // Highest id first, so the loop below tries the latest stages before the earlier ones.
        // Elite stages and stages of chapters without a row are left out.
        var stages = server.Content.All<ZhuXianPeiZhi>().Where(stage => Row<ZhuXianZhangJiePeiZhi>(stage.chapterId) != null && FindElite(stage.id) == null).OrderByDescending(static stage => stage.id).ToList();
        bool isIn = true;
        // The last of the list has the lowest id, and its price sets how much energy must be left
        // for another round. When no stage lets him in, isIn ends the loop, which could otherwise
        // go on without spending anything.
        while (!IsTired && isIn && Role.Has(Currency.Energy) - saved >= stages[^1].expendVit)
        {
            // Any stops at the first stage that accepts, so one round plays one stage. A sweep is
            // tried first, and only if it is refused does he enter the stage himself. Stages whose
            // forerunners aren't all won are passed over.
            isIn = stages.Where(stage => stage.frontInstance.TrueForAll(Role.Own<DungeonProgress>().HasWon))
                .Any(stage => Do(new MopUpDungeonReq { dungeonId = stage.id }) || WinStage(stage.id));
        }
    }

    /// <summary>Modes that are open and that he never got into, by their features' numbers.</summary>
    public IEnumerable<int> Unseen => Modes.Where(mode => mode.Days == 0 && !used.Contains(mode.System) && IsOpen(mode.System)).Select(static mode => mode.System);

    /// <summary>
    /// Built once and then kept, because each entry carries its Days from one day to the next. The
    /// numbers are times a day and minutes for each; the optional last one is the number of waves.
    /// Entries with 0 minutes add to minutes themselves while they run, and their methods return
    /// false, so they run once a day.
    /// </summary>
    private List<Mode> Modes => field ??=
    [
        new(SystemID.ExpertInstance, 4, 1.5, () => server.Content.All<JingYingFuBenPeiZhi>().OrderByDescending(static elite => elite.level).Any(elite => elite.level <= Role.Level && Do(new EliteChallengeReq { copyId = elite.id }))),
        new(SystemID.ExpInstance, 2, 4, () => Do(new ChallengeExperienceCopyReq()), 11),
        new(SystemID.SurvivalChallenge, 1, 4, () => Do(new ChallengeSecretAreaReq()), 15),
        new(SystemID.MultiInstance, 2, 2, () => Do(new DarkTrainChallengeReq())),
        new(SystemID.PVP, 3, 1, () => Do(new StartChallengingReq())),
        new(SystemID.Melee, 3, 1, () => Do(new StartGangFightingReq())),
        new(SystemID.MultiPVP, 1, 5, () => Do(new MultiPvpBeginMatchReq())),
        new(SystemID.PyramidGangFight, 1, 5, () => Do(new EnterPyramidPvpBattleReq())),
        new(SystemID.SpecialOfGuard, 1, 3, () => Do(new DefendFightReq { dungeonId = Row<FShouHuShuiJingFuBenPeiZhi>("dungeonId").num })),
        new(SystemID.SpecialInstance, 1, 3, () => Do(new DefendFightReq { dungeonId = Row<FHuSongKuangCheFuBenPeiZhi>("dungeonId").num })),
        new(SystemID.SpecialOfAttack, 1, 3, () => Do(new DefendFightReq { dungeonId = Row<FXueCaiDianFengFuBenPeiZhi>("dungeonId").num })),
        new(SystemID.SpecialOfEscort, 1, 4, () => Do(new ProtectFightReq { mapId = server.Content.All<KuangCheDiTuPeiZhi>().FirstOrDefault(road => Role.Level >= road.minLv && Role.Level <= road.maxLv)?.id ?? 0 })),
        new(SystemID.MultiPVE, 1, 3, () => Do(new EnterMultiPveReq { dungeonId = server.Content.All<DarkGroup>()[0].FubenId[0] })),
        new(SystemID.DefendZero, 1, 4, () => Do(new EnterZerocityReq { dungeonId = server.Content.All<guardDungeon>()[0].id })),
        new(SystemID.BountyTask, 3, 1.5, () => Do(new BountyAcceptTaskReq { taskId = Role.Own<BountyLog>().Task }) && Do(new AutoMatchReq { matchType = AutoMatchType.ENUM.Rule2 })),
        new(SystemID.BOSS, 3, 1.5, MeetWildBoss),
        new(SystemID.WorldBossID, 1, 3, MeetWorldBoss),
        new(SystemID.SlaySpire, 1, 0, Climb),
        new(SystemID.ElementMine, 1, 0, Explore),
        new(SystemID.Hunt, 1, 5, Hunt),
        new(SystemID.GodWeapon, 1, 0, FightForWeapons),
        new(SystemID.MushroomHit, 2, 1, HitMushrooms),
        new(SystemID.Plunder, 1, 1, Plunder),
        new(SystemID.PetTask, 1, 0.5, SendPets),
        new(SystemID.MemCollab, 1, 1, PairCards),
        new(SystemID.ZeroTask, 1, 0, TakeRounds),
    ];

    /// <summary>Those that a quest waits for come first, then those that he has played on the fewest days.</summary>
    private void PlayModes(Func<Mode, bool> chosen)
    {
        // True sorts after false, hence the descending order for what quests ask for. Among
        // equals, few Days come first, so that a mode left out when he was tired gets its turn on
        // a later day.
        foreach (var mode in Modes.Where(chosen).OrderByDescending(mode => IsAskedFor(mode.System)).ThenBy(static mode => mode.Days).ToList())
        {
            Note($"{mode.System}", () =>
            {
                double begun = minutes;
                // Enter stands last because it sends requests: it must not run once the day's
                // times are used up, he is tired or the feature is closed.
                for (int times = 0; times < mode.Times && !IsTired && IsOpen(mode.System) && mode.Enter(); times++)
                {
                    minutes += mode.Minutes;
                    // Some entries return true with no fight running, such as Plunder or Hunt,
                    // which has already left. FightOn then gives up after its 12 steps of waiting.
                    FightOn(mode.Waves);
                }
                // Judged by the minutes and not by Enter's result, so that Climb or Explore, which
                // return false, still count as a day played if they took time.
                mode.Days += minutes > begun ? 1 : 0;
            });
        }
    }

    private void FightOn(int waves = int.MaxValue)
    {
        // A fight may start some time after the request, so up to 12 steps of one second are
        // given. If none comes, nothing is counted as won or lost.
        for (int seconds = 0; seconds < 12 && Fight == null; seconds++)
        {
            server.Step(1); // others are looked for
        }
        if (Fight is not { } fight)
        {
            client.ReadAll();
            return;
        }

        // Settled once before the fight, by his own level, so that each strike and the final count
        // agree.
        bool isWon = IsStrong(Role.Level);
        client.Send(new MapLoadDoneReport());
        // At most 700 steps of half a second, which is 350 seconds of the server's time. Messages
        // are read on every tenth step, or each 5 seconds.
        for (int moment = 0; moment < 700 && !fight.IsOver; moment++)
        {
            server.Step(0.5);
            if (moment % 10 == 0)
            {
                client.ReadAll();
            }
            server.Do(() => Strike(fight, waves, isWon));
            // In a survival fight the server is told whether he goes on once a wave with a boss
            // has no living monster left. With 15 waves he goes on after wave 10 and stops after
            // wave 15.
            if (!fight.IsOver && fight.Plan.Kind == BattleFieldLogicType.BFLT.Survival && Row<TiaoZhanBoCi>(fight.Wave) is { bossId: > 0 } && fight.Fighters.All(static fighter => fighter.Monster == null || fighter.IsDead))
            {
                Do(new ContinueSecretAreaChallengeReq { isContinue = fight.Wave < waves });
            }
        }
        // Also reached when the steps ran out, so a fight that never finished by itself is ended
        // here with the result chosen above.
        server.Do(() => fight.End(isWon));
        Count(isWon);
        Leave();
    }

    private static void Strike(Fight fight, int waves, bool isWon)
    {
        // The foes are gathered into a list of their own first, so that slaying them and calling
        // Died doesn't disturb the walk through fight.Fighters.
        var foes = fight.Fighters.Where(static foe => !foe.IsDead && foe.Camp != Fight.PlayerCamp).ToList();
        // Having had enough ends the fight as not won, even for a strong player: with 11 waves
        // this happens as soon as wave 12 begins.
        if (!isWon || fight.Wave > waves)
        {
            fight.End(false);
        }
        else if (foes.Exists(static foe => foe.Role != null))
        {
            fight.End(true); // the mode says what a win over people is
        }
        else
        {
            foes.ForEach(foe =>
            {
                fight.Slay(foe);
                fight.Plan.Died?.Invoke(fight, foe);
            });
        }
    }

    /// <summary>By the mode's own door: each pays or tells something there.</summary>
    private void Leave()
    {
        client.ReadAll();
        // He doesn't keep track of which mode he is in. The exits are tried in turn, answers
        // ignored, until one of them has cleared Fight.
        foreach (object door in (object[])
        [
            new ExitExperienceCopyReq(), new ExitSecretAreaChallengeReq(), new PveExitBattleReq(), new ArenaRoomDestoryReq(), new ExitFromGangFightFieldReq(), new LeaveMultiPvpReq(),
            new LeavePyramidPvpBattleReq(), new DefendFightExitBtlReq(), new ExitProtectFightReq(), new BountyTaskExitBtlReq(), new ExitWildBossReq(), new LeaveWorldBossBattleReq(), new EliteExitReq(),
            new LeaveMultiPveReq(), new LeaveZerocityReq(), new KillingTowerKillBossLeaveReq(), new ExitElementCopyReq(), new ExitRoomReq(), new ExitMirrorReq(),
        ])
        {
            if (Fight == null)
            {
                break;
            }
            Do(door);
        }
    }

    private bool MeetWildBoss()
    {
        // The hardest boss that he is up to: at level 25, with bosses from 10, 20 and 30, he takes
        // the one from 20. If none is there, MaxBy gives null and he stays where he is.
        var boss = server.Feature<WildBosses>().All.Where(boss => !boss.IsForTeams && boss.Status == WildBossStatus.ENUM.Born && boss.Row.Lv[0] <= Role.Level).MaxBy(static boss => boss.Row.Lv[0]);
        return boss != null && Go(boss.Map) && Do(new ChallengeWildBossReq { idx = boss.Number });
    }

    private bool MeetWorldBoss()
    {
        // Takes the first that fits in the order of the list, not the hardest as with wild bosses.
        var boss = server.Feature<WorldBosses>().All.FirstOrDefault(boss => boss.Status == WorldBossStatus.STATUS.Appear && Role.Level >= boss.Row.Lv);
        return boss != null && Go(boss.Row.Scene) && Do(new EnterWorldBossBattleReq { bossId = boss.Row.Id });
    }

    /// <summary>
    /// Moves him on the server directly, without a request. The result is true so that it can stand
    /// in a chain between finding a boss and challenging it.
    /// </summary>
    private bool Go(int map)
    {
        server.Do(() => server.Feature<Towns>().Move(Player, map));
        client.ReadAll();
        return true;
    }

    private bool Climb()
    {
        Do(new KillingTowerResetReq());
        Do(new KillingTowerSweepReq());
        // At most four floors with four doors each. The inner loop ends as soon as the floor
        // changes, since the remaining doors belong to a floor that he has left.
        for (int floor = 0; floor < 4 && !IsTired; floor++)
        {
            int before = Role.Own<SpireClimb>().Floor;
            for (int door = 0; door < 4 && Role.Own<SpireClimb>().Floor == before; door++)
            {
                Do(new KillingTowerOpenDoorReq { index = door });
                minutes++;
                // The door's content is found by trying: a box, then a stone, and only if both are
                // refused a fight. The first that is accepted ends the chain.
                if (!Do(new KillingTowerPickBoxReq { index = door }) && !Do(new KillingTowerStoneReq { index = door, info = 1 }) && Do(new KillingTowerChallengeDoorReq { index = door }))
                {
                    FightOn();
                }
            }
        }
        return false;
    }

    private bool Explore()
    {
        var ball = Role.Own<BallProgress>();
        for (int step = 0; step < 8 && ball.Energy > 0 && ball.At.Length > 0 && !IsTired; step++)
        {
            // Among the neighbours that aren't roadblocks, those not done come first, as false
            // sorts before true. When all are done he walks back over one of them.
            var next = Row<YBanKuaiSuoYin>(ball.At).around.Where(name => ball.Blocks[name] is { Kind: not RandomIncidentType.IncidentType.ROADBLOCK }).OrderBy(name => ball.Blocks[name].IsDone).First();
            minutes += 0.5;
            // A fight is asked for only when the block can't simply be explored. At half a minute
            // a step, eight steps take 4 minutes.
            if (!Do(new ExploreBlockReq { sourceBlockId = ball.At, targetBlockId = next }) && Do(new StartToFightReq { blockId = next }))
            {
                FightOn();
            }
        }
        return false;
    }

    /// <summary>Pets dig in the mines of the ball.</summary>
    private void WorkMines()
    {
        foreach (var (mine, _) in Role.Own<BallProgress>().Blocks.Where(static block => block.Value is { Kind: RandomIncidentType.IncidentType.MINE, IsDone: true }).ToList())
        {
            // What was dug is fetched first. Only if there is nothing to accept is a pet sent, and
            // Exists stops at the first pet that the server takes.
            if (!Do(new AcceptDebrisReq { mineBlockId = mine }))
            {
                Role.Own<OwnedPets>().All.Exists(pet => Do(new SelectPetToMiningReq { mineBlockId = mine, petId = pet.Id }));
            }
        }
    }

    private bool Hunt()
    {
        // The highest area that lets him in is taken, and its first room: area 401 gives room
        // 401001.
        if (!new[] { 401, 301, 201, 101 }.Any(area => Do(new EnterRoomReq { area = area, roomId = area * 1000 + 1 })))
        {
            return false;
        }

        client.Send(new MapLoadDoneReport());
        // Up to 60 seconds of hunting. Strike always gets true here, so his strength isn't asked
        // and the hunt isn't counted among the won and lost.
        for (int moment = 0; moment < 120 && Fight is { } fight; moment++)
        {
            server.Step(0.5);
            client.ReadAll();
            server.Do(() => Strike(fight, int.MaxValue, true));
        }
        Leave();
        return true;
    }

    private bool FightForWeapons()
    {
        // The ready weapons are listed before the first battle, so one that becomes ready through
        // a win waits for the next call.
        foreach (var weapon in server.Content.All<Artifact>().Where(weapon => Role.Own<GodWeaponStore>().States.GetValueOrDefault(weapon.id) == GodWeaponState.Ready).ToList())
        {
            WinStage(weapon.battle);
        }
        return false;
    }

    private bool HitMushrooms()
    {
        if (!Do(new HitMouseStartReq()))
        {
            return false;
        }

        // The server's clock has to move on by the 30 seconds that the next request claims to have
        // used.
        server.Step(30);
        return Do(new HitMouseSettleReq { score = 300, useSec = 30 });
    }

    private bool Plunder()
    {
        client.Send(new OffLineCanGrabInfoReq());
        // Each sleeper on the list is tried and refusals are ignored. An empty list still gives
        // true and so costs the mode's minute.
        client.Expect<OffLineCanGrabInfoRes>().canGrabInfo.ForEach(sleeper => Do(new OffLineGrabReq { roleId = sleeper.roleId }));
        return true;
    }

    private bool SendPets()
    {
        foreach (var errand in Role.Own<Errands>().All.ToList())
        {
            // The reward comes before the new errand, so that one which has ended can be taken up
            // again in the same visit. One fitting pet is sent, named by its Pet and not by its Id
            // as in the mines.
            Do(new GetPetTaskRewardReq { idx = errand.Id });
            Role.Own<OwnedPets>().All.Exists(pet => errand.Fitting.Contains(pet.Pet) && Do(new PickUpPetTaskReq { idx = errand.Id, pets = { pet.Pet } }));
        }
        return true;
    }

    private bool PairCards()
    {
        client.Send(new BeginMemoryFlopReq());
        if (client.ExpectAny<BeginMemoryFlopRes>() is not { } dealt)
        {
            return false;
        }

        var end = new EndMemoryFlopReq();
        // Sorting by card puts equal cards side by side, and their places are sent in that order.
        // Cards 7, 3, 7, 3 become the places 1, 3, 0, 2.
        end.cardArrange.AddRange(dealt.cardIndex.Select(static (card, place) => (card, place)).OrderBy(static card => card.card).Select(static card => card.place));
        server.Step(40);
        return Do(end);
    }

    /// <param name="Times">a day</param>
    /// <param name="Minutes">that each takes</param>
    /// <param name="Waves">after these he has had enough</param>
    private sealed record Mode(int System, int Times, double Minutes, Func<bool> Enter, int Waves = int.MaxValue)
    {
        /// <summary>On which he had time for it.</summary>
        public int Days { get; set; }
    }
}
