/*
 * Runs waves of monsters through the local instance handler on a staged fight, with time moved by
 * hand. A test fills the wave tables with Waves and then calls Begin, which completes the instance
 * row, hands it to the handler and starts it. After that stage.Pass lets delays and clocks run,
 * and Kill takes monsters away. The handler is shared, and what it tells about the end of the
 * instance lands in results, where true stands for a win. Waves has to come before Begin, because
 * Begin reads the wave ids back out of the table.
 */
using GameData;

namespace Game.Tests;

/// <summary>Waves, the clock, and when an instance of the client is won or lost.</summary>
public sealed class LocalInstanceHandlerTests : IDisposable
{
    private const int Biter = 7;
    private const int Elite = 8;

    private readonly LocalFightStage stage = new();
    private readonly LocalInstanceHandler instance = LocalFightStage.Instance;
    private readonly List<bool> results = [];

    public LocalInstanceHandlerTests()
    {
        // The masses matter to the wave that may end early: a biter weighs 1, an elite 2.
        Tables.Fill<Monster>(new() { id = Biter, AttributeTemplateID = 1, mass = 1 }, new() { id = Elite, AttributeTemplateID = 1, mass = 2, npcMark = 1 });
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 100 });
        stage.Listen<bool>(LocalInstanceEvent.LocalInstanceFinish, results.Add);
    }

    /// <summary>
    /// Gathered anew on each read, so a list taken before a kill doesn't shrink with it.
    /// </summary>
    private static List<EntityMonster> Living => [.. EntityWorld.Instance.GetEntities<EntityMonster>().Values.Cast<EntityMonster>().Where(monster => !monster.IsDead)];

    public void Dispose()
    {
        // Begin wrote its row id into the current instance of InstanceManager, which outlives this
        // object.
        InstanceManager.Release();
        stage.Dispose();
    }

    [Fact]
    public void WavesFollowEachOtherUntilTheLastBossIsDead()
    {
        // The first wave waits 500 ms, so nobody stands there after 0.4 s and both biters do after
        // 0.6 s. In the second wave the elite carries target 2, the mark of the one whose death
        // wins.
        Waves([new() { num = 2, bornDelay = 500 }], [new() { num = 1 }, new() { monster = Elite, num = 1, target = 2 }]);
        Begin(new() { completeTarget = 1, failJudge = 1 });
        stage.Pass(0.4);
        Assert.Empty(Living);
        stage.Pass(0.2);
        Assert.Equal(2, Living.Count);

        // One of two is dead, and the survivor still holds the wave. The next kill moves the batch
        // on to 2.
        Kill(Biter);
        Assert.Equal(1, instance.CurrentBatch);
        Kill(Biter);
        Assert.Equal(2, instance.CurrentBatch);
        stage.Pass(0.2);
        Assert.Equal(2, Living.Count);
        // A biter of the same wave is still alive here. The win doesn't wait for it, and it is
        // cleared from the field.
        Kill(Elite);
        Assert.Equal([true], results);
        Assert.Empty(Living);
        // Ending it once more, even with the other outcome, must not tell a second result.
        instance.Finish(false);
        Assert.Single(results);
    }

    [Fact]
    public void AFullFieldHoldsMonstersBack()
    {
        Waves([new() { num = 3 }], []);
        Begin(new() { limit = 2 });
        stage.Pass(0.2);
        Assert.Equal(2, Living.Count);
        // Three are due and two fit. The kill makes room for the third at once, so two live again
        // and the batch stays 1.
        Kill(Biter);
        Assert.Equal((2, 1), (Living.Count, instance.CurrentBatch));
    }

    /// <summary>Those that don't hold their wave may be bound to it.</summary>
    [Fact]
    public void AWaveTakesWithItThoseBoundToIt()
    {
        // The elites are marked alwaysExist, so the biter's death alone brings batch 2. By
        // dieBatch 1 they go with the first wave, which leaves the biter of the second as the
        // single one alive.
        Waves([new() { num = 1 }, new() { monster = Elite, num = 2, alwaysExist = 1, dieBatch = 1 }], [new() { num = 1 }], [new() { num = 1 }]);
        Begin(new());
        stage.Pass(0.2);
        Kill(Biter);
        stage.Pass(0.2);
        Assert.Equal((2, Biter), (instance.CurrentBatch, Living.Single().TypeID));
    }

    [Fact]
    public void AWaveThatIsLightEnoughLetsTheNextCome()
    {
        // Three biters weigh 3. After one kill 2 are left, more than minMass, and the batch stays;
        // after the second kill 1 is left, which is light enough.
        Waves([new() { num = 3, minMass = 1 }], [new() { num = 1 }]);
        Begin(new());
        stage.Pass(0.2);
        Kill(Biter);
        Assert.Equal(1, instance.CurrentBatch);
        Kill(Biter);
        Assert.Equal(2, instance.CurrentBatch);
    }

    [Fact]
    public void AWaveWithoutMonstersDoesNotStopTheInstance()
    {
        Waves([new() { num = 1 }], [], [new() { num = 1 }]);
        Begin(new());
        stage.Pass(0.2);
        // The second wave is empty, so this one kill leads from batch 1 straight to 3, with no
        // time passing between.
        Kill(Biter);
        Assert.Equal(3, instance.CurrentBatch);
    }

    /// <summary>
    /// Kind 2 is the one that goes by time. In the first row it stands on both sides and the win
    /// prevails. In the second it can only lose, and in the third no losing condition is set, so
    /// the time of the instance itself runs out and loses it.
    /// </summary>
    [Theory]
    [InlineData(2, 2, true)]
    [InlineData(1, 2, false)]
    [InlineData(1, 0, false)]
    public void TimeEndsIt(int winCondition, int loseCondition, bool isWon)
    {
        // A single wave needs the second pair of brackets, or its rows would be taken for the
        // array of waves.
        Waves([[new() { num = 1, target = 2 }]]);
        Begin(new() { completeTarget = winCondition, failJudge = loseCondition, targetValue = { 3 }, time = loseCondition == 0 ? 3 : 100 });
        // The limit is 3 s, yet the result comes between 3.8 and 4.2 s.
        stage.Pass(3.8);
        Assert.Empty(results);
        stage.Pass(0.4);
        Assert.Equal([isWon], results);
    }

    [Fact]
    public void TheDeathOfThePlayerLosesItAndTheDeathOfAFriendTells()
    {
        Waves([[new() { monster = Elite, num = 2, selfType = 1 }, new() { num = 1, target = 2 }]]);
        Begin(new() { completeTarget = 1, failJudge = 3, targetValue = { 100 } });
        stage.Pass(0.2);
        Assert.Equal(stage.Self.Camp, Living[0].Camp);
        // The result is there when the call returns, without any time passing.
        instance.SetSpiritCurHp(stage.Self, 0);
        Assert.Equal([false], results);
    }

    /// <summary>
    /// ByID takes a total and then the kinds that count: of 9 7 9 8 only 7 and 8 do, so the fourth
    /// kill ends it. Or and And take pairs of kind and number: with 7 twice or 8 once, 7 9 8 ends
    /// at the 8; with both asked for, 8 8 7 7 ends at the second 7.
    /// </summary>
    [Theory]
    [InlineData(KillCountDownType.TotalNum, "3", "7 8 9", 3)]
    [InlineData(KillCountDownType.TotalNumByID, "2 7 8", "9 7 9 8", 4)]
    [InlineData(KillCountDownType.Or, "7 2 8 1", "7 9 8", 3)]
    [InlineData(KillCountDownType.And, "7 2 8 1", "8 8 7 7", 4)]
    public void KillsAreCounted(KillCountDownType kind, string args, string kills, int last)
    {
        var countDown = new LocalKillCountDown(kind, Array.ConvertAll(args.Split(' '), int.Parse));
        // FindIndex stops at the first kill that ends the count, so no later kill is fed in. One
        // is added to count from 1, and 0 would mean that it never ended.
        Assert.Equal(last, Array.FindIndex(kills.Split(' '), typeID => countDown.Count(int.Parse(typeID))) + 1);
    }

    [Fact]
    public void NothingComesAfterAReset()
    {
        Waves([[new() { num = 1, bornDelay = 300 }]]);
        Begin(new());
        // The biter is due after 300 ms. The reset has to drop what is already scheduled, or it
        // would appear within the 0.5 s.
        instance.ResetData();
        stage.Pass(0.5);
        Assert.Empty(Living);
    }

    private static void Kill(int typeID)
    {
        // Throws if nobody of that kind is alive, so a test can't kill too many unnoticed.
        var monster = Living.First(monster => monster.TypeID == typeID);
        // The handler hears of the death first and reacts before it returns; then the entity gets
        // its own Hp of 0.
        LocalFightStage.Instance.SetSpiritCurHp(monster, 0);
        monster.Hp = 0;
    }

    /// <summary>One list a wave. What a row doesn't say: an enemy, a biter, with the wave, at level 1.</summary>
    private static void Waves(params List<MonsterRefresh>[] waves)
    {
        var rows = new List<BoCiBiao>();
        for (var i = 0; i < waves.Length; i++)
        {
            rows.Add(new BoCiBiao { refreshId = i + 1 });
            foreach (var row in waves[i])
            {
                // The ids follow from wave and place: the second row of wave 2 gets 20 + 1 = 21.
                // An eleventh row in a wave would take the first id of the next.
                row.monsterRefreshId = (i + 1) * 10 + rows[i].monsterRefreshId.Count;
                (row.refreshType, row.monsterLv, row.way) = (1, 1, row.way == 0 ? 1 : row.way);
                // A zero means that the test left it out.
                row.monster = row.monster == 0 ? Biter : row.monster;
                rows[i].monsterRefreshId.Add(row.monsterRefreshId);
            }
        }
        Tables.Fill([.. rows]);
        Tables.Fill([.. waves.SelectMany(wave => wave)]);
    }

    private void Begin(FuBenJiChuPeiZhi row)
    {
        // Zero stands for a limit or time the test doesn't care about, and both become large
        // enough not to interfere.
        row.limit = row.limit == 0 ? 100 : row.limit;
        row.time = row.time == 0 ? 300 : row.time;
        // The waves come in the order of the table, whose ids Waves counted up from 1.
        row.refreshId.AddRange(DataReader<BoCiBiao>.DataList.Select(wave => wave.refreshId));
        row.id = 1;
        Tables.Fill(row);
        // The current instance must know its row before the handler starts.
        InstanceManager.CurrentInstance.InstanceDataID = row.id;
        instance.SetData(row, 0);
        instance.Start();
    }
}
