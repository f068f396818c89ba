using Package;

namespace Practice.Tests;

public sealed class DefenceTests : ServerTest
{
    private const int Lamp = 10801;
    private const int Cart = 10951;
    private const int Guest = 33003;
    private const int LeftByGuest = 9;

    /// <summary>He is asked whether what he has won so far is enough for him.</summary>
    [Fact]
    public void WhoLeavesKeepsWhatTheGuestHasLeft()
    {
        var ann = Come("ann", 30, static player => player.Role.Own<GuestChance>().Rate = 100);
        ann.Send(new DefendFightReq { dungeonId = Lamp });
        ann.Expect<DefendFightRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        var fight = FightOf("ann");
        Fighter guest = null;
        for (int i = 0; i < 40 && guest == null; i++)
        {
            Server.Step(1);
            guest = fight.Fighters.FirstOrDefault(static fighter => fighter.Monster?.id == Guest);
        }
        Slay(ann, "ann", guest);
        ann.Send(new DefendFightExitBtlReq());
        ann.Expect<DefendFightExitBtlRes>();
        Assert.Equal(1, Server.Things.Count(RoleOf("ann"), LeftByGuest));
    }

    /// <summary>The question may stand while a new day brings free ones.</summary>
    [Fact]
    public void NobodyPaysForAnEntryWhileHeHasOne()
    {
        var ann = Come("ann", 30, static player => (player.Role.VipLevel, player.Role.Own<VipState>().CardUntil, player.Role.Purse[Currency.Diamond]) = (3, int.MaxValue, 100));
        Buy(Game.Status.DUNGEON_REMAINING_CHALLENGE_TIMES_NON_ZERO);
        Daily.Of(Server.Players[0], "experience copy").Used = Daily.Of(Server.Players[0], "defence Hold").Used = 2;
        Buy(0);
        Assert.True(RoleOf("ann").Has(Currency.Diamond) < 100);

        void Buy(int state)
        {
            ann.Send(new ExtendExperienceCopyTimeReq());
            ann.ExpectFrame<ExtendExperienceCopyTimeRes>(state);
            ann.Send(new DefendFightBuyChallengeReq { mode = DefendFightMode.DFMD.Hold });
            ann.ExpectFrame<DefendFightBuyChallengeRes>(state);
        }
    }

    /// <summary>It asks without a price, as the first one did.</summary>
    [Fact]
    public void TheFirstHelpOfTheCityIsFreeAlsoForANewClient()
    {
        const int City = 12501, Logs = 125011, Price = 5;
        var ann = Come("ann", 40, static player => player.Role.Purse[Currency.Diamond] = 100);
        ann.Send(new OrganizeTeamReq());
        ann.Expect<OrganizeTeamRes>();
        ann.Send(new EnterZerocityReq { dungeonId = City });
        ann.Expect<SwitchMapRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        Server.Step(10);
        Assert.Equal((100, 100 - Price), (LeftAfterHelp(ann), LeftAfterHelp(ann)));
        ann.Leave();
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal((100 - Price, 100 - 2 * Price), (LeftAfterHelp(again), LeftAfterHelp(again)));

        Server.Do(() => FightOf("ann").Fighters.Where(static fighter => fighter is { Camp: Fight.MonsterCamp, IsDead: false }).ToList().ForEach(FightOf("ann").Slay));
        again.Send(new DefendZerocityUseSkillReq { skillCfgId = Logs });
        again.Expect<DefendZerocityUseSkillRes>(Game.Status.NOT_FOUND_TARGETS);

        long LeftAfterHelp(WireClient client)
        {
            client.Send(new DefendZerocityUseSkillReq { skillCfgId = Logs });
            client.Expect<DefendZerocityUseSkillRes>();
            Server.Skip(TimeSpan.FromMinutes(2));
            return RoleOf("ann").Has(Currency.Diamond);
        }
    }

    [Fact]
    public void ACartThatIsAheadOfItsFoesMeetsTheNextOnesAllTheSame()
    {
        var ann = Come("ann", 30);
        ann.Send(new DefendFightReq { dungeonId = Cart });
        ann.Expect<DefendFightRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        var fight = FightOf("ann");
        Pass(() => fight.Fighters.Any(static fighter => fighter.Monster != null));
        var cart = fight.Fighters.First(static fighter => fighter.Monster != null);
        cart.Attributes[GameData.AttrType.MoveSpeed] = 100_000;
        Pass(() => Foes().Count > 0); // at the gate some lie in wait
        cart.Attributes[GameData.AttrType.MoveSpeed] = 0;
        Pass(() => Foes().Count == 6);
        Assert.Equal(1, fight.Wave);
        Server.Do(() => Foes().ForEach(fight.Slay));
        Assert.Equal(2, fight.Wave);

        List<Fighter> Foes() => [.. fight.Fighters.Where(static fighter => fighter is { Camp: Fight.MonsterCamp, IsDead: false })];

        void Pass(Func<bool> isThere)
        {
            for (int i = 0; i < 50 && !isThere(); i++)
            {
                Server.Step(0.2);
            }
            Assert.True(isThere());
        }
    }
}
