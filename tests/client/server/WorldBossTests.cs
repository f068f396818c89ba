/*
 * Tests a boss whose wounds belong to it and not to a single fight: when its only player leaves,
 * the fight is over, and the next one starts from the hit points that are left. Enter brings a
 * client in, Strike hurts the boss and Leave takes the client out. The damage each has done is
 * kept too and paid by letter, when the boss is killed, when its time runs out or when the day
 * ends.
 */
using Game;
using Package;
using STATUS = Package.WorldBossStatus.STATUS;

namespace Practice.Tests;

public sealed class WorldBossTests : ServerTest
{
    private const int Bell = 121001;
    private const int Ferry = 10003;

    private readonly WireClient ann;

    public WorldBossTests()
        : base(people: 12) => ann = Come("ann");

    private WorldBoss Boss => Server.Feature<WorldBosses>().All.First(static boss => boss.Row.Id == Bell);

    private Fighter Monster => Boss.Fight.Fighters.First(static fighter => fighter.Monster != null);

    /// <summary>Nobody heals it by going away.</summary>
    [Fact]
    public void ItsWoundsAndWhoMadeThemOutlastAFight()
    {
        Enter(ann);
        long damage = Strike(ann, "ann", 1000);
        // Clears older notices, so that the rank read next was sent after the blow.
        ann.ReadAll();
        Server.Step(1);
        var own = ann.Expect<WorldBossOwnerHurtNty>().ownerRank;
        Assert.Equal((1, damage), (own.rank, own.hurt));
        long left = Monster.Hp;
        Assert.Equal(Boss.HpLimit - damage, left);
        Leave(ann);
        Assert.True(Boss.Fight.IsOver);

        using var ben = Come("ben");
        Enter(ben);
        // This is a new fight with its own Monster, which goes on from HpLimit minus ann's damage.
        Assert.Equal((left, Boss.HpLimit), (Monster.Hp, Monster.HpLimit));
        Strike(ben, "ben", 3000);
        ann.Send(new GetWorldBossHurtRankReq { bossId = Bell });
        var detail = ann.Expect<GetWorldBossHurtRankRes>();
        // Others may be in the list, so only these two are compared. An attack of 3000 against
        // 1000 puts ben in front, while ann's damage from the ended fight still counts.
        Assert.Equal(["ben", "ann"], detail.rankList.Where(static share => share.name is "ann" or "ben").Select(static share => share.name));
        Assert.Equal(damage, detail.ownerRank.hurt);
    }

    [Fact]
    public void PracticePeopleStandAroundItAndNotInIt()
    {
        Enter(ann);
        for (int second = 0; second < 12; second++)
        {
            Server.Step(1);
        }
        // A fighter with a Role but no Player is one of the practice people. Their places are
        // taken relative to the monster, so the checks below fail for a crowd inside it or on one
        // side only.
        var places = Boss.Fight.Fighters.Where(static fighter => fighter is { Role: not null, Player: null }).Select(fighter => (X: fighter.X - Monster.X, Y: fighter.Y - Monster.Y)).ToList();
        Assert.NotEmpty(places);
        Assert.All(places, static place => Assert.True(float.Hypot(place.X, place.Y) > 200));
        Assert.Contains(places, static place => place.X < -100);
        Assert.Contains(places, static place => place.X > 100);
    }

    [Fact]
    public void WhoHelpedToKillItIsPaidByLetterAndItComesBack()
    {
        using var ben = Come("ben");
        Enter(ann);
        Enter(ben);
        Assert.Same(Server.Feature<Fights>().Of(Find("ann")), Server.Feature<Fights>().Of(Find("ben")));
        // ben strikes first and ann last, which earns her one letter more than him.
        Strike(ben, "ben", 1000);
        Strike(ann, "ann", 3000);
        Server.Do(() => Boss.Fight.End(true));
        Assert.True(ann.Expect<WorldBossCloseNty>().bossBeKill);
        Assert.Equal(["大肚钟倒下了", "大肚钟：谁出了力", "最后一击"], Letters("ann"));
        Assert.Equal(["大肚钟倒下了", "大肚钟：谁出了力"], Letters("ben"));
        Assert.True(Find("ben").Role.Exp > 0);
        Assert.Single(ben.ReadAll(), static frame => frame.OpCode == RedPacketNty.OP); // not one of each
        Leave(ann);
        ann.Send(new EnterWorldBossBattleReq { bossId = Bell });
        ann.Expect<EnterWorldBossBattleRes>(Status.WORLD_BOSS_NOT_APPEAR);

        ann.ReadAll();
        Server.Skip(TimeSpan.FromHours(1));
        Assert.Equal(STATUS.Appear, Assert.Single(ann.Expect<WorldBossStatusNty>().bossList).Status);
        Assert.Equal(Boss.HpLimit, Boss.Hp);
    }

    /// <summary>When the three minutes are over, it goes.</summary>
    [Fact]
    public void ItLeavesWhomItHasOutlasted()
    {
        Enter(ann);
        Strike(ann, "ann", 1000);
        var heard = new List<Frame>();
        for (int seconds = 0; seconds < 300 && heard.Count == 0; seconds += 5)
        {
            Server.Step(5);
            heard.AddRange(ann.ReadAll().Where(static frame => frame.OpCode == WorldBossCloseNty.OP)); // a silent link is cut
        }
        Assert.False(((WorldBossCloseNty)Assert.Single(heard).Decode(typeof(WorldBossCloseNty))).bossBeKill);
        Assert.Equal(STATUS.NotBeKill, Boss.Status);
        Assert.Equal(["大肚钟：谁出了力"], Letters("ann"));
    }

    [Fact]
    public void WhoHasLeftItIsPaidWhenItsDayEnds()
    {
        int parts = 0;
        Server.Answers.Did += (_, deed) => parts += deed.Kind == DeedKind.SystemUsed ? 1 : 0;
        // Two visits to the same boss count as one use of the system.
        for (int visit = 0; visit < 2; visit++)
        {
            Enter(ann);
            Strike(ann, "ann", 1000);
            Leave(ann);
        }
        Assert.Equal(1, parts);
        Assert.Empty(Letters("ann"));
        // Skips to midnight: at 15:00 it would be 24 - 15 = 9 hours.
        Server.Skip(Server.Time.Now.Date.AddHours(24) - Server.Time.Now);
        Assert.Equal(["大肚钟：谁出了力"], Letters("ann"));
    }

    /// <summary>Five steps, for gold and then for diamonds; they last as long as this boss does.</summary>
    [Fact]
    public void StrengtheningIsPaidStepByStep()
    {
        Enter(ann);
        var ann1 = Boss.Fight.Find(Find("ann").Role.Id);
        ann.Send(new BuyWorldBossBuffReq());
        // The refusal carries a buffCount of 1 as well, the same as the first paid step below.
        Assert.Equal(1, ann.Expect<BuyWorldBossBuffRes>(Status.GOLD_NOT_ENOUGH).buffCount);

        var purse = Find("ann").Role.Purse;
        (purse[Currency.Gold], purse[Currency.Diamond]) = (10000, 100);
        for (int step = 1; step <= 5; step++)
        {
            ann.Send(new BuyWorldBossBuffReq());
            Assert.Equal(step, ann.Expect<BuyWorldBossBuffRes>().buffCount);
        }
        ann.Send(new BuyWorldBossBuffReq());
        ann.Expect<BuyWorldBossBuffRes>(Status.WORLD_BOSS_BUFF_MAX);
        // The five steps have cost 10000 - 4000 = 6000 gold and 100 - 70 = 30 diamonds, and have
        // given 700 together.
        Assert.Equal((4000L, 70L, 700L), (purse[Currency.Gold], purse[Currency.Diamond], ann1.Attributes[GameData.AttrType.AtkMulAmend]));
        Leave(ann);
        Assert.Equal(5, Enter(ann).buffCount);
        // The steps outlast the fight, but the fighter does not: ann has to be looked up again, as
        // ann1 belongs to the fight she left.
        Assert.Equal(700, Boss.Fight.Find(Find("ann").Role.Id).Attributes[GameData.AttrType.AtkMulAmend]);
    }

    [Fact]
    public void NobodyIsStrengthenedWhenItHasFallen()
    {
        Enter(ann);
        // With gold in the purse, the refusal cannot be for want of it.
        Find("ann").Role.Purse[Currency.Gold] = 10000;
        Server.Do(() => Boss.Fight.End(true));
        ann.Send(new BuyWorldBossBuffReq());
        ann.Expect<BuyWorldBossBuffRes>(Status.BATTLE_FIELD_NOT_FOUND);
    }

    /// <summary>
    /// Each row breaks one condition and keeps the other: too low a level on the right map, then a
    /// sufficient level on the wrong one.
    /// </summary>
    [Theory]
    [InlineData(23, Ferry, Status.WORLD_BOSS_LV_NOT_ENOUGH)]
    [InlineData(28, 10002, Status.WORLD_BOSS_SCENE_WRONG)]
    public void NotEverybodyGetsToIt(int level, int map, int state)
    {
        Server.Do(() =>
        {
            Find("ann").Role.Level = level;
            Server.Feature<Towns>().Move(Find("ann"), map);
        });
        ann.Send(new EnterWorldBossBattleReq { bossId = Bell });
        ann.Expect<EnterWorldBossBattleRes>(state);
    }

    private WireClient Come(string account) => Come(account, 28, player => Server.Feature<Towns>().Move(player, Ferry));

    /// <summary>
    /// Keeps the order of a client that goes in: the answer, the change of map, the report that the
    /// map is loaded, then the fight's times. The answer is returned for its buffCount.
    /// </summary>
    private EnterWorldBossBattleRes Enter(WireClient client)
    {
        client.Send(new EnterWorldBossBattleReq { bossId = Bell });
        var answer = client.Expect<EnterWorldBossBattleRes>();
        client.Expect<SwitchMapRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1.5);
        return answer;
    }

    private static void Leave(WireClient client)
    {
        client.Send(new LeaveWorldBossBattleReq());
        client.Expect<LeaveWorldBossBattleRes>();
    }

    /// <returns>the damage</returns>
    private long Strike(WireClient client, string account, long attack)
    {
        var role = Find(account).Role;
        // Changes the fighter of the current fight, so the client must have entered before. The
        // attack is not yet the damage, which is therefore read from the fight's own Facts
        // afterwards.
        Server.Do(() => Boss.Fight.Find(role.Id).Attributes[GameData.AttrType.Atk] = attack);
        Strike(client, account, Monster);
        return Boss.Fight.Facts.Of(role.Id).BossDamage;
    }

    /// <summary>
    /// Sorted by ordinal value, so expected lists follow that order and not the order of arrival.
    /// The welcome letter is left out.
    /// </summary>
    private IEnumerable<string> Letters(string account) =>
        Find(account).Role.Own<LetterBox>().Letters.Select(static letter => letter.Title).Where(static title => title != "欢迎来到云栖镇").Order(StringComparer.Ordinal);
}
