using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>In the evening, when everything is open in which people fight each other, or side by side.</summary>
public sealed class KeennessTests() : ServerTest(hour: 18, people: 60)
{
    public static TheoryData<object> Fields => [new MultiPvpBeginMatchReq(), new EnterPyramidPvpBattleReq(), new EnterRoomReq { area = 201, roomId = 201001 }];

    [Theory]
    [MemberData(nameof(Fields))]
    public void PracticePeopleAreNoEasyPrey(object enter)
    {
        var ann = Come("ann", 36);
        ann.Send(enter);
        ann.Settle();
        Server.Step(8); // of looking for others
        ann.Expect<SwitchMapRes>();
        ExpectKeenPeople();
    }

    [Fact]
    public void AFriendIsAHelpOnTheRoad()
    {
        var ann = Come("ann", 36);
        var friend = Server.World.Roles.Where(static role => !role.IsPlayed).MaxBy(static role => role.Level);
        Server.Do(() => RoleOf("ann").Own<Acquaintances>().All[friend.Id] = BuddyRelation.BR.Buddy);
        ann.Send(new InviteFriendReq { roleId = friend.Id });
        ann.Expect<InviteFriendRes>();
        Server.Step(4);
        ann.Send(new ProtectFightReq { mapId = 3 });
        ann.Expect<ProtectFightRes>();
        ExpectKeenPeople();
    }

    /// <summary>Or sixty of them would leave nothing of it.</summary>
    [Fact]
    public void ACrowdComesToABossAsItIs()
    {
        var ann = Come("ann", 36, player => Server.Feature<Towns>().Move(player, 10003));
        ann.Send(new EnterWorldBossBattleReq { bossId = 121001 });
        ann.Expect<EnterWorldBossBattleRes>();
        Assert.All(FindPeople(), fighter => Assert.Equal(AttackOf(fighter.Role), fighter.Attributes[AttrType.Atk]));
    }

    [Fact]
    public void APersonLooksAsStrongEverywhere()
    {
        var ann = Come("ann", 36);
        var person = Server.World.Roles.Where(static role => !role.IsPlayed).MaxBy(static role => role.Level);
        ann.Send(new FindBuddyReq { id = person.Id });
        var seen = ann.Expect<FindBuddyRes>();
        ann.Send(new RankInfoReq { rankingType = (int)RankingType.ENUM.Fighting });
        var ranked = ann.Expect<FightingRankInfoRes>().items.Find(item => item.roleId == person.Id);
        long met = Keenness.PowerOf(Server, person);
        Assert.Equal((met, met, met), (seen.info.fighting, ranked.fighting, Server.Records.OnMap(person).otherInfo.Fighting));
        Assert.True(seen.infoExt.atk > Server.Growth.Of(person)[AttrType.Atk]);
    }

    private void ExpectKeenPeople() => Assert.All(FindPeople(), fighter => Assert.True(fighter.Attributes[AttrType.Atk] > AttackOf(fighter.Role)));

    private List<Fighter> FindPeople()
    {
        var people = FightOf("ann").Fighters.Where(static fighter => fighter.Role is { IsPlayed: false }).ToList();
        Assert.NotEmpty(people);
        return people;
    }

    private long AttackOf(Role role) => Server.Growth.Of(role)[AttrType.Atk];
}
