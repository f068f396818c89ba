using Game;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>What players see of each other, from the moment in which one puts it on until its time is over.</summary>
public sealed class LooksTests : IDisposable
{
    private const int Level = 1;
    private const int Forever = 1;
    private const int ForAnHour = 2;

    private readonly PracticeServer server = new(new ServerOptions
    {
        SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc),
        QuietAtMost = TimeSpan.FromDays(2),
    });

    public LooksTests()
    {
        server.Content.Fill(new Attrs { id = 1, attrs = { (int)AttrType.Atk }, values = { 50 } });
        server.Content.Fill(
            new ChengHao { id = Forever, belong = 3, condition = Level, size = 5, gainProperty = 1 },
            new ChengHao { id = ForAnHour, belong = 3, condition = Level, size = 10, duration = 3600, gainProperty = 1 });
        server.Start();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void TitlesAreEarnedWornAndLost()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        var role = server.World.Find("ann")!;
        var player = server.Playing(role.Id)!;
        long attack = server.Growth.Of(role)[AttrType.Atk];
        ann.Send(new ReplaceCurrTitleReq { titleId = Forever });
        ann.ExpectFrame<ReplaceCurrTitleRes>(Status.NOT_OWN_THIS_TITLE);
        server.Do(() => player.Did(DeedKind.LevelReached, amount: 10));
        Assert.Equal(Forever, ann.Expect<TitleChangeNty>().infos[0].titleId);
        Assert.Equal(3600, ann.Expect<TitleChangeNty>().infos[0].remainTime);
        Assert.Equal($"{Forever}", bob.Expect<RoleInfoBroadcastNty>().newValue);
        Assert.Equal(attack + 100, server.Growth.Of(role)[AttrType.Atk]);

        ann.Send(new ReplaceCurrTitleReq { titleId = ForAnHour });
        ann.Expect<ReplaceCurrTitleRes>();
        Assert.Equal($"{ForAnHour}", bob.Expect<RoleInfoBroadcastNty>().newValue);
        using (var late = WireClient.InGame(server, "late"))
        {
            late.Send(new EnterMainCityReq { cityId = Towns.First });
            Assert.Contains(late.Expect<SwitchMapRes>().otherObjs, other => other.id == role.Id && other.titleId == ForAnHour);
        }

        server.Step(3600);
        Assert.Equal((ForAnHour, 0), (ann.Expect<SvrRemoveNty>().titleId, role.Own<OwnedTitles>().Worn));
        Assert.Equal("0", bob.Expect<RoleInfoBroadcastNty>().newValue);
        Assert.Equal(attack + 50, server.Growth.Of(role)[AttrType.Atk]);
    }
}
