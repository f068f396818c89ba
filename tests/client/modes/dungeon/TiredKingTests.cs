#nullable enable
using Practice;

namespace Game.Tests;

/// <summary>The mountain king as the content has him: out of breath he kneels, and can't strike until he has rested.</summary>
[Trait("Takes", "long")]
public sealed class TiredKingTests() : TownGame(new Practice.Role { Id = 90001, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First })
{
    private const int Stage = 10101;
    private const int King = 34001;
    private const int Court = 11;

    [Fact]
    public void HeRestsAndGoesOn()
    {
        var player = screen.Player;
        DungeonManager.Instance.SendChallengeDungeonReq(Stage);
        player.WaitFor("the fight", () => screen.Shows("BattleUI") && LocalInstanceHandler.Instance.LocalTime > 0);
        LocalInstanceHandler.Instance.CreateGMMonster(King, 1, 1, Court, false);
        EntityParent? king = null;
        player.WaitFor("the king", () => (king = FindKing()) is { Actor.CurActionStatus: "idle" or "run" });
        king!.Vp = 0;
        player.Step(2);
        Assert.Equal(("tired", true), (king.Actor!.CurActionStatus, king.IsWeak));
        player.WaitFor("his breath", () => !king.IsWeak);
        Assert.True(king.Vp > king.RealVpLmt / 2);
    }

    private static EntityParent? FindKing() => EntityWorld.Instance.GetEntities<EntityMonster>().Values.FirstOrDefault(static monster => monster.TypeID == King);
}
