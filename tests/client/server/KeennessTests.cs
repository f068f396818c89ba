using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>In the evening, when everything is open in which people fight each other.</summary>
public sealed class KeennessTests() : ServerTest(hour: 18, people: 60)
{
    public static TheoryData<object> Fields => [new MultiPvpBeginMatchReq(), new EnterPyramidPvpBattleReq()];

    [Theory]
    [MemberData(nameof(Fields))]
    public void PracticePeopleAreNoEasyPrey(object enter)
    {
        var ann = Come("ann", 36);
        ann.Send(enter);
        ann.Settle();
        Server.Step(8); // of looking for others
        ann.Expect<SwitchMapRes>();
        var people = FightOf("ann").Fighters.Where(static fighter => fighter.Role is { IsPlayed: false }).ToList();
        Assert.NotEmpty(people);
        Assert.All(people, fighter => Assert.True(fighter.Attributes[AttrType.Atk] > Server.Growth.Of(fighter.Role)[AttrType.Atk]));
    }
}
