using GameData;

namespace Game.Tests;

public sealed class BattleUITests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly BattleBlackboard fight = BattleBlackboard.Instance;
    private readonly List<int> presses = [];
    private readonly EntitySelf self = new() { ID = 5, IsInBattle = true };
    private readonly BattleUI view;

    public BattleUITests()
    {
        fight.ResetData();
        EventDispatcher.AddListener<int, bool>(XInputManagerEvent.PressSkillKey, OnPress);
        new SceneObject("Input").AddComponent<XInputManager>();
        EntityWorld.Instance.EntSelf = self;
        self.Lv = 20;
        view = screen.Open<BattleUI>("BattleUI");
        screen.Player.Step(10);
    }

    public void Dispose()
    {
        EventDispatcher.RemoveListener<int, bool>(XInputManagerEvent.PressSkillKey, OnPress);
        SelfAIControlManager.Instance.ManualCount = 0;
        fight.ResetData();
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
    }

    [Theory]
    [InlineData(10000, 5000, 1, 0.5f, "5", null)]
    [InlineData(15000, 15000, 1, 1, "5", null)]
    [InlineData(27000, 27000, 3, 1, "4", "3")]
    [InlineData(27000, 20000, 3, 0, "4", "3")]
    [InlineData(27000, 19999, 2, 1, "4", "5")]
    [InlineData(27000, 5000, 1, 0.5f, "5", null)]
    [InlineData(32000, 26000, 3, 0.5f, "4", "3")]
    [InlineData(100000, 75000, 8, 0.5f, "1", "4")]
    [InlineData(27000, -5, 1, 0, "5", null)]
    public void TheBossLosesLayerAfterLayer(long limit, long hp, int layers, float fill, string colour, string next)
    {
        fight.SetBossProperty(0, "山魈", 9, hp, limit, 30, 60);
        screen.Player.Step();
        var (up, down) = (view.FindComponent<Image>("BossBloodUp"), view.FindComponent<Image>("BossBloodDown"));
        var digits = view.FindTransform("BossBloodBarNumListIcon").GetComponentsInChildren<Image>();
        Assert.Equal((fill, "new_boss_blood" + colour, next != null), (up.FillAmount, up.Sprite.Name, down.SceneObject.ActiveInHierarchy));
        Assert.Equal(layers.ToString(), string.Concat(digits.Select(static digit => digit.Sprite.Name[^1])));
        if (next != null)
        {
            Assert.Equal("new_boss_blood" + next, down.Sprite.Name);
        }
    }

    [Fact]
    public void TheBossGivesWayToTheNextAndGoesWhenHeDies()
    {
        fight.SetBossProperty(0, "山魈", 9, 100, 100, 30, 60);
        screen.Player.Step();
        fight.SetBossProperty(0, "玄武", 12, 100, 100, 30, 60);
        screen.Player.Step();
        Assert.Equal(("玄武", "12"), (screen.Player.WordsOf("BossName"), screen.Player.WordsOf("BossLv")));
        fight.BossDead = true;
        screen.Player.Step(2);
        Assert.Null(screen.Player.Find("Boss"));
    }

    [Fact]
    public void ASkillThatCoolsDownCanBePressedAgainAfterwards()
    {
        fight.AddSelfSkill(BattleUIButtonID.BtnSkill1, 4111, 0, default);
        screen.Player.Click("BtnSkill1");
        fight.SetSelfSkillCD(new XDict<int, KeyValuePair<float, DateTime>> { [BattleUIButtonID.BtnSkill1] = new(5000, DateTime.Now.AddSeconds(-4)) }, true);
        screen.Player.Click("BtnSkill1");
        Assert.Equal([BattleUIButtonID.BtnSkill1], presses);
        screen.Player.Step(50);
        screen.Player.Click("BtnSkill1");
        Assert.Equal([BattleUIButtonID.BtnSkill1, BattleUIButtonID.BtnSkill1], presses);
        Assert.Equal(0, SelfAIControlManager.Instance.ManualCount);
    }

    /// <summary>One press from the button, then after 150 ms and each further 300.</summary>
    [Fact]
    public void AHeldAttackGoesOnUntilTheFingerSlidesOff()
    {
        var attack = screen.Player.Find("BtnAttack");
        screen.Player.Hand.Move(Play.Person.PointOf(attack));
        screen.Player.Step();
        screen.Player.Hand.Press();
        screen.Player.Step(30);
        Assert.Equal(4, presses.Count);
        screen.Player.Hand.Move(new Vector2(640, 360));
        screen.Player.Step(30);
        screen.Player.Hand.Release();
        screen.Player.Step();
        Assert.Equal((4, 0), (presses.Count, SelfAIControlManager.Instance.ManualCount));
    }

    [Fact]
    public void WhoDoesNothingForAWhileFightsByHimself()
    {
        var patience = (int)GlobalNumbers.Get("autoSetAutoTime") * 30 / 1000;
        view.IsInAuto = false;
        screen.Player.Step(patience - 30);
        screen.Player.Click("BtnRoll");
        screen.Player.Step(patience - 30);
        Assert.False(view.IsInAuto);
        screen.Player.Step(2 * 30);
        Assert.True(view.IsInAuto && SelfAIControlManager.Instance.IsUIAuto);

        view.IsPauseCheck = true;
        screen.Player.Click("BtnAuto");
        Assert.Equal((false, true), (view.IsInAuto, SelfAIControlManager.Instance.IsUIAuto));
        view.IsPauseCheck = false;
        Assert.False(SelfAIControlManager.Instance.IsUIAuto);

        view.Show(false);
        screen.Player.Step(patience + 30);
        Assert.False(view.IsInAuto);
    }

    [Fact]
    public void LowLevelsAreToldWhyTheyCannot()
    {
        self.Lv = 0;
        view.IsInAuto = true;
        screen.Player.Click("BtnAuto");
        Assert.False(view.IsInAuto);
        Assert.True(screen.Shows("ToastUI"));
    }

    /// <summary>200 ms in, as long as asked for, a second out. A newer one takes the place of the first.</summary>
    [Fact]
    public void AToastGoesByItself()
    {
        UIManagerControl.Instance.ShowBattleToastText("first", 1);
        screen.Player.Step(15);
        UIManagerControl.Instance.ShowBattleToastText("second", 2);
        screen.Player.Step(2 * 30);
        Assert.True(screen.Player.Sees("second") && !screen.Player.Sees("first"));
        screen.Player.Step(45);
        Assert.False(screen.Shows("BattleToastUI"));
    }

    [Fact]
    public void TheSameNewsDoesNotStayLonger()
    {
        Tables.Fill(new ZhanDouXinXi { messageId = 7, info = "{0}倒下了" }, new ZhanDouXinXi { messageId = 8, info = "{0}受伤了" });
        Tell(7);
        screen.Player.Step(45);
        Tell(7);
        Assert.True(screen.Player.Sees("白露倒下了"));
        screen.Player.Step(30);
        Assert.Equal(0, view.FindComponent<CanvasGroup>("LiveMessage").Alpha);
        Tell(8);
        Assert.True(screen.Player.Sees("白露受伤了"));
    }

    /// <summary>Hits that come during a pop are shown at its end.</summary>
    [Fact]
    public void TheNumberOfHitsIsTheLastOne()
    {
        view.SetCombo(true, 99);
        screen.Player.Step(2);
        view.SetCombo(true, 100);
        view.SetCombo(true, 1500);
        Assert.Equal("99", Combo());
        screen.Player.Step(15);
        Assert.Equal("999", Combo());
        view.SetCombo(false, 0);
        Assert.Null(screen.Player.Find("ComboNumRoot"));
    }

    private static void Tell(int text) =>
        EventDispatcher.Broadcast(BattleUIEvent.LiveText, (int)LiveTextKind.PetDeath, new LiveTextMessage { contentID = text, name = "白露" });

    private string Combo() => string.Concat(
        view.FindTransform("ComboNumL1").GetComponentsInChildren<Image>().Where(static digit => digit.Enabled).Select(static digit => digit.Sprite.Name[^1]));

    private void OnPress(int index, bool isSame) => presses.Add(index);
}
