using GameData;
using Package;

namespace Game.Tests;

/// <summary>Loot of somebody who has fallen at (5, 5); the player's role stands at (0, -5).</summary>
public sealed class DropTests : IDisposable
{
    private const int Potion = 100;
    private const int Gold = 2;

    private readonly ActorStage stage = new();
    private readonly Transform corpse = new SceneObject("Corpse").Transform;

    public DropTests()
    {
        Tables.Fill(new DiaoLuoMoXingBiao { id = 1, path = "coin" }, new DiaoLuoMoXingBiao { id = 2, path = "bottle" });
        Tables.Fill(new GlobalParams { key = "flopDwellTime", value = "1500" });
        Tables.Fill(new Items { id = Potion, modelId = 2 }, new Items { id = Gold }, new Items { id = 101 });
        var coins = new JinBiDiaoLuoBiao { flopId = 9, modelId1 = 1 };
        coins.num1.AddRange([3, 3]);
        Tables.Fill(coins);
        var monster = new Monster { id = 7 };
        monster.golds.Add(9);
        Tables.Fill(monster);
        corpse.Position = new Vector3(5, 0, 5);
        for (var i = 0; i < 3; i++)
        {
            AddToPool("coin");
            AddToPool("bottle");
        }
        InstanceManager.IsShowInstanceDrop = InstanceManager.IsShowMonsterDrop = true;
    }

    private static List<FakeDrop> Drops => EngineObject.FindObjectsOfType<FakeDrop>();

    public void Dispose()
    {
        InstanceManager.Release();
        GameObjectLoader.Instance.Clear();
        stage.Dispose();
    }

    [Fact]
    public void LiesThereAndThenFliesToThePlayer()
    {
        InstanceManager.SetMonsterDrop(7, corpse, 1, 2, 120);
        Assert.Equal(3, Drops.Count);
        stage.Step(1.1f);
        Assert.All(Drops, drop => Assert.InRange(Vector3.Distance(drop.Transform.Position, corpse.Position), 1, 2.01f));
        Assert.Equal(3, Drops.Select(drop => drop.Transform.Position).Distinct().Count());
        Assert.All(Drops, drop => Assert.Equal(DropState.Wait, drop.CurrentState));
        stage.Step(1.5f);
        Assert.All(Drops, drop => Assert.Equal(DropState.Leaving, drop.CurrentState));
    }

    [Fact]
    public void GoesToWhoeverOfThePlayersWalksThere()
    {
        InstanceManager.SetMonsterDrop(7, corpse, 1, 1, 120);
        stage.Step(1.1f);
        stage.Actor.Transform.Position = Drops[0].Transform.Position;
        stage.Step(0.1f);
        Assert.Equal(2, Drops.Count);
        FakeDrop.DeleteAllFakeDrop();
        stage.Step(0.1f);
        Assert.Empty(Drops);
    }

    /// <summary>What the fight has brought is known only after the boss has fallen.</summary>
    [Fact]
    public void ABossLeavesItemsAndItsCoins()
    {
        InstanceManager.SetInstanceDrop([new(Potion, 1)]);
        Assert.Empty(Drops);
        InstanceManager.SetInstanceDropPreData(7, 1, corpse, 1, 2, 60);
        InstanceManager.SetInstanceDrop([new(Gold, 500), new(Potion, 2), new(101, 1), new(102, 1)]);
        Assert.Equal(5, Drops.Count);
        InstanceManager.IsShowInstanceDrop = false;
        InstanceManager.SetInstanceDrop([new(Potion, 1)]);
        Assert.Equal(5, Drops.Count);
    }

    [Fact]
    public void WhatTheServerHasPlacedIsPickedUpOneByOneByWhoStaysThere()
    {
        var place = corpse.Position + Vector3.UnitX * 3;
        var drops = new[] { 4, 5 }.Select(index => RealDrop.CreateRealDrop(index, 1, "", corpse.Position, place, 0, 0)!).ToList();
        Assert.Null(RealDrop.CreateRealDrop(6, 99, "", corpse.Position, place, 0, 0));
        stage.Step(1.1f);
        Assert.Equal((place, DropState.Wait), (drops[0].Transform.Position, drops[0].CurrentState));
        stage.Actor.Transform.Position = place;
        stage.Step(0.1f);
        Assert.Equal([DropState.Leaving, DropState.Wait], drops.Select(drop => drop.CurrentState));
        RealDrop.DeleteRealDrop([4]);
        stage.Step(0.1f);
        Assert.Equal([false, true], drops.Select(drop => (bool)drop));
        Assert.Equal(DropState.Leaving, drops[1].CurrentState);
        RealDrop.LetPickAgain();
        Assert.Equal(DropState.Wait, drops[1].CurrentState);
        stage.Step(0.1f);
        Assert.Equal(DropState.Leaving, drops[1].CurrentState);
        stage.Actor.Transform.Position = Vector3.UnitZ * -5;
        stage.Step(0.1f);
        Assert.Equal(DropState.Wait, drops[1].CurrentState);
        RealDrop.DeleteAllRealDrop();
    }

    private static void AddToPool(string name)
    {
        var model = new SceneObject(name);
        model.AddComponent<BaseBehaviour>().ResName = name;
        GameObjectLoader.Instance.PoolRecycle(model);
    }
}
