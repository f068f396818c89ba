/*
 * Tests achievements on a practice server with a few rows of content of its own. A wire client
 * claims awards and reads the answers, while server.Do reports deeds and reads the purse on the
 * server's side. Hunter and GreatHunter form a chain over the monsters killed, and Rider is
 * reached by using an item.
 */
using Game;
using GameData;
using Package;

namespace Practice.Tests;

public sealed class AchievementTests : IDisposable
{
    private const int Hunter = 1;
    private const int GreatHunter = 2;
    private const int Rider = 3;
    private const int Rope = 4;
    /// <summary>
    /// Item ids and achievement ids belong to different tables, so 3 can be both these diamonds and
    /// Rider.
    /// </summary>
    private const int Diamonds = 3;
    private const int Reward = 100;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = DateTime.UnixEpoch.AddYears(60) });

    public AchievementTests()
    {
        // The content has to be complete before Start, which is why the server is started at the
        // end.
        server.Content.Fill(
            new Items { id = Diamonds, firstType = 4, effectId = (int)Currency.Diamond },
            new Items { id = Rope, firstType = 11, function = 1, effectId = Rope, tab = 1, overlay = 1 });
        server.Content.Fill(new RoleCreate { profession = 4 });
        // Minimum and maximum are both 10 and this is the sole row of its rule, so an award is
        // worth exactly 10 diamonds.
        server.Content.Fill(new DiaoLuo { id = 1, ruleId = Reward, dropType = 1, goodsId = Diamonds, minNum = 10, maxNum = 10, weigh = 1000 });
        // Through nextId, GreatHunter follows Hunter. It has no isFrist, so it is not open from
        // the beginning.
        server.Content.Fill(
            new Achievement { id = Hunter, nextId = GreatHunter, isFrist = 1, linkSystem = 2, size = { 3 }, schedule = 3, dropId = Reward },
            new Achievement { id = GreatHunter, linkSystem = 2, size = { 5 }, schedule = 5, dropId = Reward },
            new Achievement { id = Rider, isFrist = 1, linkSystem = 10, size = { 1 }, schedule = 1, dropId = Reward });
        server.Content.Fill(new ConsumeEffect { id = Rope, value = 1 });
        server.Content.Fill(new ZuoQiDengJie { id = 101, type = 1, quality = 1 });
        server.Start();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void EachIsPaidOnceAndBringsTheNext()
    {
        using var client = WireClient.InGame(server, "ann");
        long before = 0;
        server.Do(() => before = server.Players[0].Role.Purse[Currency.Diamond]);
        // Nothing has been done yet, so the claim must be refused.
        client.Send(new acceptAchievementAwardReq { achievementId = Hunter });
        client.Expect<acceptAchievementAwardRes>(Status.GIFT_REAWARD_CAN_NOT_GET);

        server.Do(() =>
        {
            // Four kills are reported against a goal of three. The client is told 3, as progress
            // stops at the goal, but the fourth kill is not lost: GreatHunter later starts at 4 of
            // 5.
            server.Players[0].Did(DeedKind.MonsterKilled, 1, 4);
            server.Players[0].Did(DeedKind.StageWon, 1);
        });
        Assert.Equal((Stages.Reached, 3), StateOf(client.Expect<AchievementItemChangedNty>().achievementItemInfos[0]));
        // A won stage moves none of the three, so no message may go out for it.
        server.Do(() => server.Players[0].Did(DeedKind.StageWon, 1));
        Assert.DoesNotContain(client.ReadAll(), static frame => frame.OpCode == AchievementItemChangedNty.OP); // there is nothing new

        client.Send(new acceptAchievementAwardReq { achievementId = Hunter });
        var next = client.Expect<acceptAchievementAwardRes>().achievementItemInfo;
        Assert.Equal((GreatHunter, (Stages.Ahead, 4)), (next.achievementId, StateOf(next)));
        // GreatHunter has taken Hunter's place, so a second claim fails by its status. The purse,
        // up by 10 and not 20, shows that nothing was paid for it.
        client.Send(new acceptAchievementAwardReq { achievementId = Hunter });
        client.Expect<acceptAchievementAwardRes>(Status.NOT_CURRENT_ACHIEVEMENT);
        server.Do(() => Assert.Equal(before + 10, server.Players[0].Role.Purse[Currency.Diamond]));
    }

    [Fact]
    public void AMountCountsAtOnce()
    {
        using var client = WireClient.InGame(server, "ann");
        long rope = 0;
        server.Do(() => rope = server.Players[0].Give(Rope)[0].uId);
        client.Send(new UseItemReq { id = rope, count = 1 });
        // Single also checks that Rider's change comes alone, without the untouched hunters.
        Assert.Equal((Stages.Reached, 1), StateOf(Assert.Single(client.Expect<AchievementItemChangedNty>().achievementItemInfos)));
    }

    private static (int State, int Done) StateOf(AchievementItemInfo info) => (info.isAccept, info.completeProgress[0]);
}
