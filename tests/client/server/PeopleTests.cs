using GameData;
using Package;

namespace Practice.Tests;

/// <summary>Those whom nobody plays, while the days pass.</summary>
public sealed class PeopleTests() : ServerTest(people: 24)
{
    private List<Role> People => Server.World.Roles.FindAll(static role => !role.IsPlayed);

    [Fact]
    public void TheyGrowWithTheDaysAndBeginnersStillMeetTheirLike()
    {
        var before = People.ToDictionary(static role => role, static role => role.Level);
        Server.Skip(TimeSpan.FromDays(30));
        var grown = People.FindAll(role => role.Level > before[role]);
        Assert.InRange(grown.Count, 16, 20);
        Assert.All(grown.Where(role => before[role] < 10), static role => Assert.InRange(role.Level, 20, 36));
        Assert.All(grown, role => Assert.All(role.Own<Wardrobe>().Worn, piece => Assert.True(LevelOf(piece.cfgId) > role.Level - 10)));
        Assert.Equal(People.Sum(static role => role.Own<Wardrobe>().Worn.Count()), People.Sum(static role => role.Own<Wardrobe>().Parts.Sum(static part => part.equips.Count)));
        Assert.Contains(People, static role => role.Level < 10);
    }

    [Fact]
    public void NobodyWearsWhatOnlyChampionsHave()
    {
        var prize = Server.Content.Row<JunTuanZhanJiangLi>(1)!;
        People[^1].Own<OwnedTitles>().Worn = 31; // from an older world
        Server.Do(() => Server.Feature<People>().Wake(24));
        Assert.All(People.Select(static role => role.Own<OwnedTitles>().Worn).Where(static title => title != 0), title => Assert.NotEqual(0, Server.Content.Row<ChengHao>(title)!.condition));
        Assert.All(People.SelectMany(static role => role.Own<OwnedFashions>().Worn.Values), fashion => Assert.DoesNotContain($"{Server.Content.Row<ShiZhuangXiTong>(fashion)!.itemsID}", prize.Clothes));
    }

    /// <summary>Luck has given her the points of the strongest.</summary>
    [Fact]
    public void StrengthCountsBesidePointsInTheArena()
    {
        var ann = Come("ann", 16);
        ann.Send(new QueryRankingsInfoReq());
        ann.Expect<QueryRankingsInfoRes>();
        Server.Do(() => RoleOf("ann").Own<Scores>().Boards["arena"].Points = 2600);
        ann.Send(new StartChallengingReq());
        ann.Expect<StartChallengingRes>();
        Server.Step(9);
        Assert.InRange(ann.Expect<MatchRoleInfo>().lv, 12, 28);
    }

    [Fact]
    public void ABeginnerMeetsBeginnersInTheArenaOfAnOldWorld()
    {
        Server.Skip(TimeSpan.FromDays(30));
        var ann = Come("ann");
        Server.Do(() =>
        {
            while (!Server.IsOpen(RoleOf("ann"), Game.SystemID.PVP))
            {
                Find("ann").Give(1, 50);
            }
        });
        ann.Send(new StartChallengingReq());
        Server.Step(9);
        Assert.InRange(ann.Expect<MatchRoleInfo>().lv, 12, 13);
    }

    private int LevelOf(int piece) => Server.Content.Row<zZhuangBeiPeiZhiBiao>(piece).level;
}
