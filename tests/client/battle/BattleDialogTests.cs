using GameData;

namespace Game.Tests;

public sealed class BattleDialogTests : IDisposable
{
    private const int Beast = 31001;
    private const int Growl = 703101;
    private const int Howl = 703102;

    private readonly GameScreen screen = new();

    public BattleDialogTests()
    {
        if (!BattleDialogManager.Instance.IsFirstInited)
        {
            BattleDialogManager.Instance.Init();
        }
        Tables.Fill(new FuBenJiChuPeiZhi { id = 1, waveShow = 511615 });
        InstanceManager.ChangeInstanceManager(new BattleInstanceParent<object> { InstanceDataID = 1 }, true);
    }

    public void Dispose()
    {
        EntityWorld.Instance.Release();
        InstanceManager.Release();
        screen.Dispose();
        Tables.Restore();
    }

    [Theory]
    [InlineData(BattleDialogType.Time, "30.0", "30", false)]
    [InlineData(BattleDialogType.Time, "30.0", "31", true)]
    [InlineData(BattleDialogType.Wave, "2", "2", true)]
    [InlineData(BattleDialogType.Wave, "2", "3", false)]
    [InlineData(BattleDialogType.MonsterBlood, "31001,5000", "0.51", false)]
    [InlineData(BattleDialogType.MonsterBlood, "31001,5000", "0.5", true)]
    [InlineData(BattleDialogType.MonsterBlood, "31001,5000", "0", false)]
    [InlineData(BattleDialogType.Skill, "31001,7.0", "7", true)]
    [InlineData(BattleDialogType.Skill, "31002,7", "7", false)]
    [InlineData(BattleDialogType.MonsterDeath, "31001", "", true)]
    public void SaysWhatTheOccasionAsksFor(int type, string args, string arg, bool isSaid)
    {
        Load(Row(type, args, 3, Growl));
        Trigger(type, new EntityMonster { TypeID = Beast }, arg);
        Assert.Equal(isSaid, screen.Player.Sees(Words.Of(Growl)));
    }

    [Fact]
    public void RowsAreForTheirInstanceAndForSoManyTimes()
    {
        var elsewhere = Row(BattleDialogType.MonsterBorn, "31001", 3, Howl);
        elsewhere.counterpart[0] = 2;
        var rare = Row(BattleDialogType.MonsterBorn, "31001", 3, Growl);
        rare.probability = 0;
        Load(elsewhere, rare);
        var monster = new EntityMonster { TypeID = Beast };
        Trigger(BattleDialogType.MonsterBorn, monster, "");
        rare.probability = 10000;
        Trigger(BattleDialogType.MonsterBorn, monster, "");
        Assert.False(screen.Player.Sees(Words.Of(Growl)));
        Assert.False(screen.Player.Sees(Words.Of(Howl)));

        Load(rare);
        Trigger(BattleDialogType.MonsterBorn, monster, "");
        Assert.True(screen.Player.Sees(Words.Of(Growl)));
    }

    [Fact]
    public void ABossWhoMakesHisEntranceIsNotAnnouncedAsAWave()
    {
        UIManagerControl.Instance.FakeHideAllUI(true);
        Trigger(BattleDialogType.Wave, null, "3");
        screen.Player.Step(70);
        Assert.False(screen.Shows("BattleToastUI"));

        UIManagerControl.Instance.FakeHideAllUI(false);
        Trigger(BattleDialogType.Wave, null, "4");
        screen.Player.WaitFor("the next wave", () => screen.Shows("BattleToastUI"));
    }

    [Fact]
    public void WhoGetsNewWordsSaysThoseThatWaitBefore()
    {
        var monster = new EntityMonster { ID = 9, TypeID = Beast, ModelID = Beast };
        EntityWorld.Instance.AddEntity(monster);
        monster.Actor = new SceneObject("Beast").AddComponent<ActorMonster>();
        var bubbles = new MonsterBubbles();
        bubbles.Add(monster, new("one", 0, 400));
        Assert.Equal("one", Said());
        bubbles.Add(monster, new("two", 0, 10_000));
        Assert.Equal("two", Said());
        bubbles.Add(monster, new("three", 0, 300));
        Assert.Equal("three", Said());
        screen.Player.WaitFor("silence", static () => BubbleDialogueManager.Instance.GetBubbleDialogueUnit(9) == null);
    }

    private static JuQingZhiYinBuZou Row(int triggerType, string args, int type, params int[] typeArgs)
    {
        var row = new JuQingZhiYinBuZou { id = typeArgs[0], off = 1, triggerType = triggerType, type = type, probability = 10000, amount = 1 };
        row.counterpart.Add(0);
        row.args.AddRange(args.Split(','));
        row.typeArgs.AddRange(typeArgs);
        return row;
    }

    private void Load(params JuQingZhiYinBuZou[] rows)
    {
        Tables.Fill(rows);
        EventDispatcher.Broadcast(SceneManagerEvent.LoadSceneEnd, 1);
    }

    private void Trigger(int type, EntityMonster monster, string arg)
    {
        EventDispatcher.Broadcast(EventNames.BattleDialogTrigger, type, monster, arg);
        screen.Player.Step(15);
    }

    private string Said()
    {
        screen.Player.Step(2);
        return BubbleDialogueManager.Instance.GetBubbleDialogueUnit(9)?.GetComponentInChildren<Text>(true).Content;
    }
}
