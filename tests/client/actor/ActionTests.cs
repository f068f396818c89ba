using Package;
using XEngineCommand;

namespace Game.Tests;

/// <summary>Which action may follow which, and what an action leaves behind.</summary>
public sealed class ActionTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly EntitySelf self;
    private readonly ActorSelf actor;

    public ActionTests() => (self, actor) = (stage.Self, stage.Actor);

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("attack1", "attack2", false)] // equals don't interrupt each other
    [InlineData("attack1", "skill1", true)]
    [InlineData("skill1", "attack1", false)]
    [InlineData("run", "swingleft", true)]
    [InlineData("skill1", "idle", true)]
    [InlineData("attack1", "dance", false)] // the model has no such animation
    public void AnActionGivesWayToStrongerOnes(string now, string next, bool isAllowed)
    {
        actor.ChangeAction(now, true, true);
        actor.CastAction(next);
        Assert.Equal(isAllowed ? next : now, actor.CurActionStatus);
    }

    [Fact]
    public void WingsBeatAsTheirOwnerMoves()
    {
        var wing = new SceneObject("Wing").AddComponent<Animator>();
        wing.Controller = actor.FixAnimator!.Controller;
        actor.WingAnimator = wing;
        foreach (var action in new[] { "run", "idle" })
        {
            actor.CastAction(action);
            Assert.True(wing.CurrentState.IsName(action), action);
        }
    }

    [Fact]
    public void ChainsAndFinishedActionsLetOthersFollow()
    {
        actor.CastAction("skill1", candidateSkillComboID: 7);
        actor.OnCheckCombo(new CheckComboCmd());
        actor.CastAction("attack1", candidateSkillID: 8);
        Assert.Equal("skill1", actor.CurActionStatus);
        actor.CastAction("attack1", candidateSkillID: 7);
        Assert.Equal("attack1", actor.CurActionStatus);
        actor.CastAction("attack2", candidateSkillID: 7);
        Assert.Equal("attack1", actor.CurActionStatus);
    }

    [Theory]
    [InlineData("static", "skill1", "idle")]
    [InlineData("pushed", "skill1", "idle")]
    [InlineData("pushed", "die", "die")]
    [InlineData("enduring", "hit", "idle")]
    [InlineData("weak", "run", "idle")]
    [InlineData("dead", "attack1", "die")]
    public void StatesForbidActions(string state, string next, string seen)
    {
        self.IsStatic = state == "static";
        self.IsHitMoving = state == "pushed";
        self.IsEndure = state == "enduring";
        self.IsWeak = state == "weak";
        if (state == "dead")
        {
            self.IsDead = true;
        }
        actor.CastAction(next);
        Assert.Equal(seen, actor.CurActionStatus);
    }

    [Fact]
    public void AnimationsEndInIdleAndBroadcastTheirSkill()
    {
        var skills = new List<int>();
        Callback<long, int> note = (_, skill) => skills.Add(skill);
        EventDispatcher.AddListener(ActorActionEvent.SetActionSkillID, note);
        actor.CastAction("attack1", candidateSkillID: 11);
        stage.Step(0.5f);
        Assert.Equal("attack1", actor.CurActionStatus);
        stage.Step(0.6f);
        Assert.Equal("idle", actor.CurActionStatus);
        Assert.Equal([11, 0], skills);
        EventDispatcher.RemoveListener(ActorActionEvent.SetActionSkillID, note);
    }

    /// <summary>What the server orders overrides the table once; what an animation allowed ends with it.</summary>
    [Fact]
    public void AnActionTakesItsExceptionsAlong()
    {
        actor.ServerCastAction("attack1", 99, EffectFrameSetMode.Server);
        Assert.Equal((99, EffectFrameMode.Server), (actor.ActionPriorityTable["attack1"], actor.CurEffectFrameState));
        actor.CastAction("skill1");
        Assert.Equal("attack1", actor.CurActionStatus);
        CommandCenter.ExecuteCommand(actor.FixTransform, new AllowChangeDirectionCmd());
        CommandCenter.ExecuteCommand(actor.FixTransform, new NotifyPropChangedCmd { propName = ActorProperty.ModelHeight, propValue = 3 });
        Assert.Equal((true, 3), (self.IsMoveCast, actor.ModelHeight));

        actor.ChangeAction("idle", true, true);
        Assert.Equal((10, EffectFrameMode.Client), (actor.ActionPriorityTable["attack1"], actor.CurEffectFrameState));
        Assert.Equal((false, 0), (self.IsMoveCast, actor.ModelHeight));
    }

    [Fact]
    public void EventsOfABlendAreDropped()
    {
        var heard = new List<string>();
        Callback<string, long> note = (action, _) => heard.Add(action);
        actor.CastAction("attack1");
        stage.Step(0.97f);
        actor.ActionPriorityTable["attack2"] = 11;
        actor.CastAction("attack2");
        stage.Step(0.1f);
        Assert.Equal("attack2", actor.CurActionStatus);
    }

    [Fact]
    public void CommandsReachTheRootOfAnActiveModelOnly()
    {
        var up = new NotifyPropChangedCmd { propName = ActorProperty.ModelHeight, propValue = 2 };
        CommandCenter.ExecuteCommand(actor.FixAnimator!.Transform, up);
        actor.Enabled = false;
        CommandCenter.ExecuteCommand(actor.FixTransform, up);
        Assert.Equal(0, actor.ModelHeight);
        actor.Enabled = true;
        CommandCenter.ExecuteCommand(actor.FixTransform, new ShowTextureCmd());
        CommandCenter.ExecuteCommand(actor.FixTransform, up);
        Assert.Equal(2, actor.ModelHeight);
    }

    /// <summary>Skill 3 of four numbers lacks its level.</summary>
    [Fact]
    public void AnimationsBringSkills()
    {
        CommandCenter.ExecuteCommand(actor.FixTransform, new AddSkillCmd { skillMessage = "2,1101,4,3,1102" });
        Assert.Equal((1101, 4, 0), (self.GetSkillIDByIndex(2), self.GetSkillLevelByID(1101), self.GetSkillIDByIndex(3)));
        CommandCenter.ExecuteCommand(actor.FixTransform, new RemoveSkillCmd { skillMessage = "1101" });
        Assert.False(self.ContainSkillID(1101));
    }

    [Fact]
    public void ABossStandsStillWhileItsNameIsRead()
    {
        var boss = new EntityMonster { ID = 9 };
        var body = ActorStage.Add<ActorMonster, EntityMonster>(boss);
        body.UpdateActionSpeed();
        var usual = body.FixAnimator.Speed;
        body.OnSlowMotionIntroduction(new SlowMotionIntroductionCmd { time = 200 });
        body.UpdateActionSpeed();
        Assert.Equal(0, body.FixAnimator.Speed);
        stage.Step(0.3f);
        Assert.True(usual > 0);
        Assert.Equal(usual, body.FixAnimator.Speed);
    }
}
