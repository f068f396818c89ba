using GameData;
using Play;
using Practice;
using StepType = Game.GuideManager.StepType;

namespace Game.Tests;

/// <summary>Steps of all kinds, one after another, with a player who answers them.</summary>
[Trait("Takes", "long")]
public sealed class GuideStepTests : TownGame
{
    private const int Group = 900;
    private const int Forge = 103;
    private const int Welfare = 106;
    private const int Strengthen = 131;
    private const int SkillOfFight = 991;
    private const int OtherSkill = 992;
    private const int Stage = 10101;

    private const int Locked = GuideManager.LockMode.InInstanceLockScreen;
    private const int Free = GuideManager.LockMode.NoLockScreen;

    public GuideStepTests() : base(
        new Practice.Role { Id = 90001, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First },
        static (server, role) => role.Own<OwnedTitles>().All.AddRange(server.Content.All<ChengHao>().Select(static row => new OwnedTitle { Id = row.id }))) // a new one would cover the button
    {
        Tables.Fill<UINameTable>([.. DataReader<UINameTable>.DataList, new UINameTable { id = 990, name = "BattleUI" }]);
        Tables.Fill<UIWidgetTable>([
            .. DataReader<UIWidgetTable>.DataList,
            new UIWidgetTable { id = SkillOfFight, uiId = 990, widgetName = "BtnSkill2" },
            new UIWidgetTable { id = OtherSkill, uiId = 990, widgetName = "BtnSkill3" },
        ]);
    }

    private static GuideManager Guide => GuideManager.Instance;

    [Fact]
    public void APressAnswersOnlyTheStepThatItWasMeantFor()
    {
        Begin(Step(StepType.Finger_InstructionBubble, Locked, Forge), Step(StepType.InstructionRole, Locked), Step(StepType.Finger_None, Free, Strengthen), Step(StepType.InstructionRole, Free));
        Player.Click("ItemRefiningButton");
        Player.Step(10);
        Assert.Equal(2, Guide.guide_step);
        Player.ClickAt(new Vector2(300, 500));
        Player.WaitFor("the button in the window", static () => Guide.guide_step == 3);

        // Its window closes and comes back: nobody waits for the button any more.
        UIManagerControl.Instance.HideUI("EquipDetailedUI");
        Guide.StopGuideOfGM();
        screen.Open<UIBase>("EquipDetailedUI");
        Assert.False(WidgetSystem.FindWidgetOnUI(Strengthen, true)!.GetComponent<GuideFocusWidget>()!.Enabled);
    }

    [Fact]
    public void WhatDoesNotComeIsLeftAloneAfterAWhile()
    {
        var late = Step(StepType.WidgetsOn, Free);
        late.dynamicWidgets.Add(Strengthen);
        Begin(Step(StepType.Finger_InstructionBubble, Free, Forge), late, Step(StepType.Finger_None, Free, OtherSkill));
        Player.Click("ItemRefiningButton");
        Player.Click("BtnBack"); // nothing keeps the player from it
        Player.WaitFor("the end", static () => Guide is { guide_group: 0, guide_lock: false });
    }

    [Fact]
    public void AFightStandsStillUntilTheSkillIsUsed()
    {
        DungeonManager.Instance.SendChallengeDungeonReq(Stage);
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceDataID == Stage && Player.Find("BtnSkill2") is not null && BattleTimeManager.Instance.UsedTime > 1);

        var hidden = Step(StepType.WidgetsOff, Free);
        var shown = Step(StepType.WidgetsOn, Free);
        hidden.dynamicWidgets.Add(OtherSkill);
        shown.dynamicWidgets.Add(OtherSkill);
        Begin(hidden, Step(StepType.Finger_None, GuideManager.LockMode.InInstanceLockScreenAndSlow, SkillOfFight), Step(StepType.InstructionRole, Locked), shown);
        Player.WaitFor("slow motion", static () => FrameClock.TimeScale < 0.5f);
        var second = BattleTimeManager.Instance.UsedTime;
        Player.Step(60);
        Assert.Equal(second, BattleTimeManager.Instance.UsedTime);
        Assert.Null(Player.Find("BtnSkill3"));

        Player.Click("BtnSkill2");
        Player.WaitFor("the next step", static () => Guide.guide_step == 3 && FrameClock.TimeScale == 1);
        Player.Step(60); // the press that used the skill hasn't answered this one too
        Player.Click("ButtonSkip");
        Player.WaitFor("the fight to go on", () => BattleTimeManager.Instance.UsedTime > second);
        Assert.NotNull(Player.Find("BtnSkill3"));
    }

    /// <summary>Its key answers a lesson as its button does, others rest meanwhile, and who knows a skill isn't taught it.</summary>
    [Fact]
    public void ALessonIsForWhoNeedsIt()
    {
        const int Biter = 31001;
        DungeonManager.Instance.SendChallengeDungeonReq(Stage);
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceDataID == Stage && Player.Find("BtnSkill2") is not null && BattleTimeManager.Instance.UsedTime > 1);

        Meet(Group);
        Assert.Equal(Group, Guide.guide_group);
        Player.WaitFor("the finger", static () => !Guide.finger_move_lock);
        Player.Press(Key.J, 3);
        Assert.True(Guide.instance_time_lock);
        Player.Press(Key.U, 3);
        Player.WaitFor("the end", static () => Guide is { guide_group: 0, instance_time_lock: false });

        Meet(Group + 1);
        Assert.Equal((0, true), (Guide.guide_group, Guide.IsGuideComplete(Group + 1)));

        void Meet(int lesson)
        {
            var step = Step(StepType.Finger_None, Locked, SkillOfFight);
            (step.group, step.step) = (lesson, 1);
            Tables.Fill(step);
            Tables.Fill(new Guide { id = lesson, triggerType = GuideManager.TriggerType.InstanceOfBorn, args = { Stage, Biter, 0 }, guideTimes = 1 });
            Guide.Init();
            EventDispatcher.Broadcast(GuideManager.EventNames.MonsterBorn, Biter);
            Player.Step(5);
        }
    }

    /// <summary>One picture elsewhere would flash over who fights.</summary>
    [Fact]
    public void WordsAreBesideTheirButtonFromTheirFirstPictureOn()
    {
        List<Vector2> places = [];
        EventDispatcher.AddListener(GuideManager.EventNames.StepSuccess, Note);
        Begin(Step(StepType.Finger_InstructionBubble, Free, Welfare));
        EventDispatcher.RemoveListener(GuideManager.EventNames.StepSuccess, Note);
        Note();
        Assert.InRange(Vector2.Distance(places[0], places[^1]), 0, 40); // the town settles meanwhile

        void Note() => places.Add(Person.PointOf(Player.Find("InstructionBubbleUI")!));
    }

    /// <summary>A finger is answered by its button, words by a press anywhere.</summary>
    private static GuideStep Step(int type, int lockMode, int widget = 0) => new()
    {
        group = Group,
        type = type,
        lockMode = lockMode,
        widgetId = widget,
        instructionId = 785011,
        direction = 2,
        successMode = { widget > 0 ? GuideManager.StepSuccessMode.TriggerButton : GuideManager.StepSuccessMode.ClickAll },
    };

    private void Begin(params GuideStep[] steps)
    {
        for (var i = 0; i < steps.Length; i++)
        {
            (steps[i].id, steps[i].step) = (i + 1, i + 1);
        }
        Guide.StopGuideOfGM();
        Player.Find("Cards")?.SceneObject.SetActive(false); // a guide steps back from what the town proposes
        Tables.Fill(new Guide { id = Group, guideTimes = 1 });
        Tables.Fill(steps);
        Guide.Init();
        Guide.TriggerPassOfGMNow(Group);
        Guide.StopGM();
        Player.Step(5);
    }
}
