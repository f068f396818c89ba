using Game;
using GameData;
using Package;
using DT = Package.DetailType.DT;

namespace Practice.Tests;

/// <summary>An evening of a guild: its field, the fire there and the quiz.</summary>
public sealed class GuildFieldTests : ServerTest
{
    private readonly WireClient ann;

    public GuildFieldTests()
        : base(hour: 19 + (59 / 60.0), people: 40)
    {
        ann = Come("ann", 20);
    }

    private Role Role => Server.Players[0].Role;

    private Guilds Guilds => Server.Feature<Guilds>();

    [Fact]
    public void MembersMeetAtTheFireWhileItBurns()
    {
        using var eve = WireClient.InGame(Server, "eve");
        Assert.False(eve.Expect<GuildFieldOpenStatusNty>().isOpen);
        Refused(Status.NOT_JOIN_IN_AGUILD);
        var guild = Guilds.All[0];
        Server.Do(() => Guilds.Enrol(guild, Role));
        Refused(Status.GUILD_FIELD_NOT_OPEN);
        Server.Skip(TimeSpan.FromMinutes(1));
        Assert.True(ann.Expect<GuildFieldOpenStatusNty>().isOpen);

        var home = (Role.Map, Role.X, Role.Y);
        Enter(guild);
        long before = Role.Exp;
        Assert.Equal(2, Pass(65).Count(static frame => frame.OpCode == DropItemsNotice.OP));
        Assert.Equal(2 * 43, Role.Exp - before);

        Server.Do(() => Server.Feature<Fights>().Begin(new FightPlan(10101) { Ended = static (_, _) => { } }, [Server.Players[0]]));
        Server.Do(() => Server.Feature<Fights>().Leave(Server.Players[0], new StringTipNty()));
        Assert.Equal(new Place(GuildField.Map, guild.Id), Role.Place); // not in an empty one

        ann.Send(new LeaveGuildFieldReq());
        ann.Expect<LeaveGuildFieldRes>();
        Assert.Equal(home, (Role.Map, Role.X, Role.Y));
        Enter(guild);
        ann.Send(new GuildExitReq());
        ann.Expect<LeaveGuildFieldRes>();
        ann.Expect<GuildExitRes>();
        Assert.Equal((home.Map, 0), (Role.Map, Role.Field));

        Server.Skip(TimeSpan.FromMinutes(30));
        Assert.False(ann.Expect<GuildFieldOpenStatusNty>().isOpen);
        Assert.DoesNotContain(Server.World.Roles, static role => role.Map == GuildField.Map);
    }

    [Fact]
    public void WhoeverComesBackAfterTheEveningIsInTown()
    {
        var away = new Role { Id = Server.World.NextRoleId++, Account = "eve", Name = "eve", Career = 4, Map = GuildField.Map, Level = 20 };
        Server.World.Roles.Add(away);
        using var eve = WireClient.InGame(Server, "eve");
        Assert.Equal(new Place(Towns.First, 0), away.Place);
    }

    [Fact]
    public void WhoIsSentAwayWhileHeIsOutOfTheGameIsNotSeenInTown()
    {
        var away = new Role { Id = Server.World.NextRoleId++, Account = "eve", Name = "eve", Career = 4, Map = GuildField.Map, Level = 20 };
        Server.World.Roles.Add(away);
        Server.Do(() => Guilds.Enrol(Guilds.Found(Role, "ours"), away));
        ann.ReadAll();
        ann.Send(new KickOffGuildMemberReq { roleId = away.Id });
        var heard = ann.ReadAll();
        Assert.Null(Guilds.Of(away));
        Assert.DoesNotContain(heard.Where(static frame => frame.OpCode == MapObjEnterMapNty.OP),
            frame => ((MapObjEnterMapNty)frame.Decode(typeof(MapObjEnterMapNty))).mapObjs[0].id == away.Id);
    }

    [Fact]
    public void AServerThatStoppedInTheEveningStartsAgain()
    {
        var folder = Directory.CreateTempSubdirectory();
        var options = new ServerOptions { WorldFile = Path.Combine(folder.FullName, "world.json") };
        using (var before = new PracticeServer(options))
        {
            before.World.Roles.Add(new Role { Id = 1, Name = "dan", Map = GuildField.Map });
        }
        using (var after = new PracticeServer(options))
        {
            Assert.Equal(Towns.First, after.World.Roles[0].Map);
        }
        folder.Delete(true);
    }

    [Fact]
    public void TheFirstRightAnswerWinsAndTheEveningHasAnEnd()
    {
        Server.Do(() => Guilds.Enrol(Guilds.All[0], Role));
        Server.Skip(TimeSpan.FromMinutes(1));
        Assert.True(ann.Expect<GuildQuestionOpenNty>().isOpen);
        Hear(DT.GuildQuestionNotice);
        Enter(Guilds.All[0]); // nobody strolls about there
        for (int number = 1; number <= 12; number++)
        {
            Server.Step(8);
            string asked = Hear(DT.GuildQuestion);
            Assert.StartsWith($"第{number}题|", asked, StringComparison.Ordinal);
            var row = Server.Content.All<GongHuiTiKu>().Single(row => asked.Contains(row.question, StringComparison.Ordinal));
            if (number == 12)
            {
                break;
            }

            if (number == 3)
            {
                Say(row.answer[1]);
                Say(row.answer[0]); // too late: only the first one counts
                Assert.DoesNotMatch("^ann ", HearLater(DT.GuildRightAnswer));
                continue;
            }
            Say("?");
            Say(number == 1 ? row.answer[0] : LetterOf(asked, row.answer[0]));
            Assert.StartsWith("ann ", Hear(DT.GuildRightAnswer), StringComparison.Ordinal);
            Assert.Equal([2, 14], ann.Expect<GuildQuestionRewardNty>().item.Select(static item => item.cfgId).Order());
            Say(row.answer[0]);
        }
        var end = Pass(45); // others know it, or nobody
        Assert.Equal([DT.GuildRightAnswer, DT.GuildQuestionNotice], end.Where(static frame => frame.OpCode == ChatNotify.OP)
            .Select(static frame => ((ChatNotify)frame.Decode(typeof(ChatNotify))).msgs.Single()).Where(IsOfQuiz).Select(static said => said.content.items.Single().type));
        Assert.Contains(end, static frame => frame.OpCode == GuildQuestionOpenNty.OP);
        Assert.Equal(10 * 5, Role.Own<GuildLife>().Contribution);
    }

    private static string LetterOf(string asked, string choice) =>
        asked.Split('\n', '\u3000').Single(line => line.EndsWith($" {choice}", StringComparison.Ordinal))[..1].ToLowerInvariant();

    private static bool IsOfQuiz(TalkMsg said) => said is { type: ChannelType.CT.Faction, sender: null };

    /// <summary>What the client hears meanwhile.</summary>
    private List<Frame> Pass(int seconds)
    {
        var heard = new List<Frame>();
        for (; seconds > 0; seconds -= 5)
        {
            Server.Step(5);
            heard.AddRange(ann.ReadAll());
        }
        return heard;
    }

    /// <summary>Second by second: the next question isn't asked yet when it comes.</summary>
    private string HearLater(DT part)
    {
        for (var second = 0; second <= 30; second++)
        {
            Server.Step(1);
            var heard = ann.ReadAll().Where(static frame => frame.OpCode == ChatNotify.OP).SelectMany(static frame => ((ChatNotify)frame.Decode(typeof(ChatNotify))).msgs);
            if (heard.FirstOrDefault(IsOfQuiz) is { } said)
            {
                Assert.Equal(part, said.content.items.Single().type);
                return said.content.text;
            }
        }
        throw new TimeoutException($"{part} does not come");
    }

    private void Refused(int state)
    {
        ann.Send(new EnterGuildFieldReq());
        ann.ExpectFrame<EnterGuildFieldRes>(state);
    }

    private void Enter(Guild guild)
    {
        ann.Send(new EnterGuildFieldReq());
        ann.Expect<EnterGuildFieldRes>();
        var there = ann.Expect<SwitchMapRes>();
        Assert.Equal((GuildField.Map, guild.Members.Count - 1), (there.newMapId, there.otherObjs.Count));
    }

    private void Say(string words) =>
        ann.Send(new TalkReq { audiences = { new Audience { type = ChannelType.CT.Faction } }, content = new ArticleContent { text = words } });

    /// <summary>The next words of the quiz; others may speak before.</summary>
    private string Hear(DT part)
    {
        while (true)
        {
            var said = ann.Expect<ChatNotify>().msgs.Single();
            if (IsOfQuiz(said))
            {
                Assert.Equal(part, said.content.items.Single().type);
                return said.content.text;
            }
        }
    }
}
