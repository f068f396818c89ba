/*
 * Checks what a guild's stove does: melting equipment gives the guild fund and essence, and
 * building equipment uses essence and the player's contribution. Melt and Make send the requests
 * of ann's client and compare the state; the tests then look at the answer as well as at the guild
 * and the role. The last test calls the rules in GuildForge directly, without a client. The
 * constructor founds no guild, so a test does it when it needs one.
 */
using Game;
using GameData;
using Package;
using Rules;

namespace Practice.Tests;

/// <summary>What the stove of a guild takes and gives, whatever a client asks.</summary>
public sealed class GuildStoveTests : ServerTest
{
    private const int Sword = 401015; // purple, of step 4; the orange one comes next

    private readonly WireClient client;
    private readonly Role role;

    public GuildStoveTests()
    {
        client = Come("ann", 20);
        role = RoleOf("ann");
    }

    private Guild Ours => Server.Feature<Guilds>().All.Single();

    /// <summary>
    /// An orange piece gives 60 essence (three give 180), so the purple one gives 20 of the first
    /// 80. The fund grows by 40 and then by 60; at 100 the day is full, and the next piece brings
    /// essence alone.
    /// </summary>
    [Fact]
    public void PiecesBecomeEssenceAndAsMuchFundAsADayAllows()
    {
        long first = Give(Sword), second = Give(Sword + 1);
        Melt(Status.NOT_JOIN_IN_AGUILD, first);
        Server.Do(() => Server.Feature<Guilds>().Found(role, "ours"));
        // One worn piece among them refuses the whole request, so the loose one has to be in the
        // bag still.
        Melt(Status.EQUIP_IS_WEARING, first, role.Own<Wardrobe>().Worn.First().equipId);
        Assert.Equal(2, role.Own<Bag>().Stacks.Count(static stack => stack.Item is Sword or Sword + 1));

        // An id sent twice is melted and paid for once.
        var answer = Melt(Status.SUCCESS, first, first, second);
        Assert.Equal([first, second], answer.equipIds);
        Assert.Equal([(Guilds.FundItem, 40L), (Guilds.EssenceItem, 80L)], answer.itemInfo.Select(static item => (item.cfgId, item.count)));
        Assert.Equal((40L, 80L), (Ours.Fund, Ours.Essence));
        Melt(Status.ITEM_NOT_EXIST, first);

        answer = Melt(Status.SUCCESS, Give(Sword + 1), Give(Sword + 1), Give(Sword + 1));
        Assert.Equal([60L, 180L], answer.itemInfo.Select(static item => item.count));
        answer = Melt(Status.SUCCESS, Give(Sword));
        Assert.Equal((Guilds.EssenceItem, 100L), (Assert.Single(answer.itemInfo).cfgId, Ours.Fund));
        // Empties what came before, so that the push read below is the one of the new day.
        client.ReadAll();
        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal(0, client.Expect<EquipSmeltInfoPush>().dayFund);
    }
    /// <summary>The guild's level allows step 2, the player's 3.</summary>
    [Fact]
    public void APieceIsForTheOneWhoPaysAndEachOfTheDayCostsMore()
    {
        Server.Do(() => Server.Feature<Guilds>().Found(role, "ours"));
        (Ours.Essence, role.Own<GuildLife>().Contribution) = (100, 60);
        // The first piece costs 10 contribution and the second 20, while the essence is 40 both
        // times: 60 and 100 become 50 and 60, then 30 and 20.
        foreach (var (part, contribution, essence) in ((int, long, long)[])[(3, 50, 60), (10, 30, 20)])
        {
            long piece = Make(part, Status.SUCCESS);
            Assert.Equal((contribution, essence), (role.Own<GuildLife>().Contribution, Ours.Essence));
            var row = Server.Content.Row<zZhuangBeiPeiZhiBiao>(role.Own<Bag>().Find(piece).Item);
            // Step 2 is the lower of the two limits. The piece also has to fit the part asked for
            // and the player's career.
            Assert.Equal((part, role.Career, 2), (row.position, row.occupation, row.step));
            Assert.InRange(row.quality, 6, 9);
        }
        // The 20 essence left are less than the 40 a piece costs.
        Make(1, Status.GUILD_ESSENCE_NOT_ENOUGH);
        Make(11, Status.INVALID_PARAMS);
        (Ours.Essence, role.Own<GuildLife>().Contribution) = (100, 29);
        Make(1, Status.GUILD_CONTRIBUTION_NOT_ENOUGH);
        // A refusal takes neither of the two, and only the pieces really built are in the log.
        Assert.Equal((29, 100), (role.Own<GuildLife>().Contribution, Ours.Essence));
        Assert.Equal(2, Ours.Log.Count(static line => line is { logType: GuildLogType.GDLT.GuildEquipBuild, items: [{ itemId: > 0 }] }));
    }

    /// <summary>Steps and prices where the settings say nothing, too.</summary>
    [Fact]
    public void SettingsAreReadByTheirNumbers()
    {
        // Level 1 gives step 2 and level 3 gives step 5; levels 2 and 4 are not listed and fall
        // back to 1.
        var steps = new GongHuiXinXi { value = "1:2;3:5" };
        Assert.Equal([2, 1, 5, 1], ((int[])[1, 2, 3, 4]).Select(level => GuildForge.Find(steps, level, 1)));
        // Read as start, increase and upper limit: after 3 pieces 100 + 3 × 50 = 250, after 8 it
        // would be 500 and stays at 400. A missing or incomplete setting costs 0.
        var costs = new GongHuiXinXi { value = "100;50;400" };
        Assert.Equal([100, 250, 400], ((int[])[0, 3, 8]).Select(built => GuildForge.Contribution(costs, built)));
        Assert.Equal((0, 0), (GuildForge.Contribution(null, 2), GuildForge.Contribution(new GongHuiXinXi { value = "100;50" }, 2)));
        equipSmith[] smiths = [new() { minLevel = 1, maxLevel = 40, maxEquipStep = 3 }, new() { minLevel = 41, maxLevel = 60, maxEquipStep = 6 }];
        // Both ends of a range belong to it, so 40 still gives 3. Level 61 is in no range and gets
        // 1.
        Assert.Equal([3, 6, 1], ((int[])[40, 45, 61]).Select(level => GuildForge.StepFor(smiths, level)));
    }

    /// <summary>
    /// Puts a new piece into the bag and returns its own id, not that of its kind. The id leaves
    /// the server's work through the captured variable.
    /// </summary>
    private long Give(int item)
    {
        long id = 0;
        Server.Do(() => id = Server.Things.Give(role, item)[0].uId);
        return id;
    }

    /// <summary>
    /// Returns the decoded answer only on success and null otherwise, so callers that expect a
    /// refusal must not read the result.
    /// </summary>
    private SmeltEquipRes Melt(int state, params long[] pieces)
    {
        var info = new DecomposeEquipInfo { position = 1 };
        info.equipIds.AddRange(pieces);
        client.Send(new SmeltEquipReq { equipInfo = { info } });
        var answer = client.ExpectFrame<SmeltEquipRes>(state);
        return state == Status.SUCCESS ? (SmeltEquipRes)answer.Decode(typeof(SmeltEquipRes)) : null;
    }

    /// <summary>
    /// Returns the id of the new piece, or 0 when a refusal was expected.
    /// </summary>
    private long Make(int part, int state)
    {
        client.Send(new BuildEquipReq { position = part });
        var answer = client.ExpectFrame<BuildEquipRes>(state);
        return state == Status.SUCCESS ? ((BuildEquipRes)answer.Decode(typeof(BuildEquipRes))).equipId : 0;
    }
}
