using GameData;

namespace Game.Tests;

public sealed class BuffTests : IDisposable
{
    private readonly FightStage stage = new();

    public BuffTests() => Tables.Fill(new Buff { id = 1, type = 4, action = "_rage" }, new Buff { id = 2, action = "_fear" });

    public void Dispose() => stage.Dispose();

    /// <summary>The newest decides, and leaves with its buff.</summary>
    [Fact]
    public void ABuffChangesTheStance()
    {
        var monster = stage.AddMonster(7, 2);
        var buffs = monster.GetBuffManager()!;
        buffs.AddBuff(1);
        buffs.AddBuff(2);
        buffs.RemoveBuff(1);
        Assert.Equal(("_fear", false, true), (monster.Actor!.StageSuffix, buffs.HasTypeBuff(4), buffs.HasBuff(2)));
        buffs.ClearBuff();
        Assert.Equal(("", 0), (monster.Actor.StageSuffix, buffs.GetBuffList().Count));
    }

    [Fact]
    public void WhoIsNotThereYetTakesNone()
    {
        var monster = new EntityMonster { ID = 7, TypeID = 1 };
        monster.OnEnterField();
        Assert.False(monster.GetBuffManager()!.AddBuff(1));
        Assert.Empty(monster.GetBuffManager()!.GetBuffList());
    }
}
