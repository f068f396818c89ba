using EntitySubSystem;
using GameData;
using Package;
using Rules;

namespace Game.Tests;

/// <summary>A monster waits for what its rows of conditions say.</summary>
public sealed class ConditionTests : IDisposable
{
    private readonly FightStage stage = new();
    private readonly EntityMonster monster;

    public ConditionTests() => monster = stage.AddMonster(7, 2);

    public void Dispose() => stage.Dispose();

    /// <summary>It counts when the hit points come into the range, not while they stay there.</summary>
    [Theory]
    [InlineData("<=30", "40 25 20 60 28", "no yes no no yes")]
    [InlineData(">=20 and <=50", "60 35 20 10", "no yes no no")]
    [InlineData("<10 or >=90", "50 5 95", "no yes no")]
    public void AConditionWaitsForAShareOfTheHitPoints(string percentage, string shares, string woken)
    {
        Wait(new Condition { occasion = (int)ConditionType.AttrChange, target = 3, attr = 1, percentage = percentage });
        Assert.Equal(woken, string.Join(' ', shares.Split(' ').Select(share =>
        {
            monster.Hp = int.Parse(share);
            return Woken;
        })));
    }

    [Theory]
    [InlineData(1, 5, "yes")] // an enemy
    [InlineData(3, 7, "yes")] // itself
    [InlineData(2, 7, "no")] // a friend
    [InlineData(9, 7, "no")] // the player
    public void SomeoneMustHaveDoneIt(int target, long caster, string woken)
    {
        Wait(new Condition { occasion = (int)ConditionType.CauseCrit, target = target });
        CauseCritAnnouncer.Announce(EntityWorld.Instance.GetEntityByID(caster)!, monster);
        Assert.Equal(woken, Woken);
    }

    [Theory]
    [InlineData(1, "no")]
    [InlineData(0, "yes")]
    public void ItHappensAsOftenAsItMay(int count, string second)
    {
        Wait(new Condition { occasion = (int)ConditionType.RangeTrigger, rangeId = { 4 }, count = count });
        RangeTriggerAnnouncer.Announce(3);
        Assert.Equal("no", Woken);
        RangeTriggerAnnouncer.Announce(4);
        Assert.Equal("yes", Woken);
        RangeTriggerAnnouncer.Announce(4);
        Assert.Equal(second, Woken);
    }

    [Theory]
    [InlineData(1, 50, "yes")]
    [InlineData(3, 50, "no")]
    public void TheStateOfThoseConcernedCountsToo(int whose, int ownHp, string woken)
    {
        Tables.Fill(new ExtraInspection { id = 2, type = 2, checkType = whose, percentage = "<=50" });
        Wait(new Condition { occasion = (int)ConditionType.CauseDamageEffect, extraInspection = { 2 } });
        monster.Hp = ownHp;
        CauseDamageEffectAnnouncer.Announce(monster, stage.Self, 30);
        Assert.Equal(woken, Woken);
    }

    /// <summary>In the server's fights the server strikes back for it.</summary>
    [Theory]
    [InlineData(CommunicationType.Client, "use 3 at 0")]
    [InlineData(CommunicationType.Server, "")]
    public void WhoIsAimedAtStrikesBack(CommunicationType road, string heard)
    {
        Tables.Fill(new Skill { id = 3, type3 = 2, conditionId = 1 });
        Tables.Fill(new Condition { conditionId = 1, occasion = (int)ConditionType.BecameSkillTarget, target = 3, delay = 200 });
        monster.AddSkill(3, 1, null);
        monster.UpdateSkill();
        InstanceManager.CurrentCommunicationType = road;
        BacameSkillTargetAnnouncer.Announce(monster, stage.Self, 3);
        Assert.Empty(stage.Heard);
        stage.Step(0.4f);
        Assert.Equal(heard, string.Join(", ", stage.Heard));
    }

    /// <summary>Where the server lets pets in, the client reckons what comes of it.</summary>
    [Theory]
    [InlineData(CommunicationType.Mixed, "yes")]
    [InlineData(CommunicationType.Server, "no")]
    public void APetThatComesWasCalled(CommunicationType road, string woken)
    {
        Wait(new Condition { occasion = (int)ConditionType.SummonPet, target = 9 });
        InstanceManager.CurrentCommunicationType = road;
        var pet = new EntityPet { ID = 9, OwnerID = stage.Self.ID };
        pet.OnEnterField();
        EventDispatcher.Broadcast(BattleActionEvent.PetEnterBattleField, new BattleAction_PetEnterField { petId = 9, pos = new Pos(), vector = new Package.Vector2() }, true);
        Assert.Equal(woken, Woken);
    }

    private string Woken
    {
        get
        {
            var isWoken = monster.LastTriggerConditionID == 1;
            monster.LastTriggerConditionID = 0;
            return isWoken ? "yes" : "no";
        }
    }

    private void Wait(Condition condition)
    {
        condition.conditionId = 1;
        Tables.Fill(condition);
        monster.GetConditionManager()!.RegistThinkCondition([1]);
    }
}
