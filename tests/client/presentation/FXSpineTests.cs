using GameData;

namespace Game.Tests;

public sealed class FXSpineTests : IDisposable
{
    private const int Burst = 1;
    private const int Two = 2;
    private const int Stays = 3;
    private const int Idle = 1450;
    private const int Missing = 5;

    private readonly GameScreen screen = new();
    private readonly Transform host = UINodesManager.MiddleUIRoot;
    private int ends;

    public FXSpineTests() => Tables.Fill(
        new FXSpine { id = Burst, name = "ui_burst", anim = "play", blendWay = 1, BrightnessRatio = 1 },
        new FXSpine { id = Two, name = "show_curtain_left", anim = "close;open", BrightnessRatio = 1 },
        new FXSpine { id = Stays, name = "ui_burst", anim = "play", blendWay = 1, BrightnessRatio = 1, stayLastFrame = 1 },
        new FXSpine { id = Idle, name = "ui_glow", anim = "idle", BrightnessRatio = 1 },
        new FXSpine { id = Missing });

    private static FXSpineManager Effects => FXSpineManager.Instance;

    public void Dispose()
    {
        Tables.Restore();
        screen.Dispose();
    }

    [Theory]
    [InlineData(Burst, 0.6f, false)]
    [InlineData(Two, 0.8f, false)]
    [InlineData(Stays, 0.6f, true)]
    [InlineData(Idle, 1.4f, true)]
    public void AnEffectPlaysItsAnimationsAndThenGoes(int id, float length, bool stays)
    {
        var uid = Play(id);
        Wait(length - 0.1f);
        Assert.NotNull(Effects.FindSpine(uid));
        Assert.Equal(0, ends);

        Wait(0.3f);
        Assert.Equal(stays, Effects.FindSpine(uid) != null);
        Assert.Equal(id == Idle ? 0 : 1, ends);
        Effects.DeleteSpine(uid, true);
        Assert.Null(Effects.FindSpine(uid));
        Assert.Equal(1, ends);
    }

    [Fact]
    public void AReplayKeepsTheNumberAndADeletedEffectNeverComes()
    {
        var uid = Play(Burst);
        Assert.Equal(uid + 1, Play(Burst));
        Wait(0.4f);
        Assert.Equal(uid, Effects.ReplaySpine(uid, Burst, host, "", 10));
        Wait(0.4f);
        Assert.NotNull(Effects.FindSpine(uid));

        AssetManager.AssetOfSpineManager.Clear();
        var late = Play(Burst);
        Effects.DeleteSpine(late, true);
        Wait(0.2f);
        Assert.Null(Effects.FindSpine(late));
    }

    [Fact]
    public void AtTheEndOfASceneOnlyTransitionsStay()
    {
        var (burst, idle) = (Play(Burst), Play(Idle));
        Wait(0.1f);
        var answer = -1;
        Effects.PlaySpine(Stays, host, "", 10, () => answer = Play(Burst));
        Wait(0.1f);

        Effects.DeleteAllSpine();

        Assert.Equal(0, answer);
        Assert.Null(Effects.FindSpine(burst));
        Assert.NotNull(Effects.FindSpine(idle));
        Effects.DeleteSpine(idle, false);
    }

    [Fact]
    public void TheSceneChangesAlsoWithoutEffects()
    {
        Assert.Equal(0, Play(Missing));
        SystemConfig.IsUIFXOn = false;
        Effects.ShowBattleStart1(0, () => ends++);
        SystemConfig.IsUIFXOn = true;
        Wait(0.1f);
        Assert.Equal(1, ends);
    }

    [Theory]
    [InlineData(Burst, 1, 0.6f)]
    [InlineData(Burst, 0, 1)]
    [InlineData(Missing, 1, 1)]
    [InlineData(Idle, 1, 1)]
    public void WhoWaitsForAnEffectGoesOnOnceWhateverBecomesOfIt(int id, float timeScale, float seconds)
    {
        FrameClock.TimeScale = timeScale;
        var uid = Effects.PlaySpineThen(id, host, "", 10, 1000, () => ends++);
        Wait(seconds - 0.1f);
        Assert.Equal(0, ends);
        Wait(0.3f);
        Assert.Equal(1, ends);
        FrameClock.TimeScale = 1;
        Wait(1.5f);
        Effects.DeleteSpine(uid, true);
        Assert.Equal(1, ends);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void WhoEndsAnEffectSaysWhetherTheWaitingOneGoesOn(bool isCallback, int expected)
    {
        var uid = Effects.PlaySpineThen(Burst, host, "", 10, 1000, () => ends++);
        Wait(0.1f);
        Effects.DeleteSpine(uid, isCallback);
        Wait(1.2f);
        Assert.Equal(expected, ends);
    }

    [Fact]
    public void AViewThatWasClosedDoesNotGoOnWhenItIsOpenedAgain()
    {
        var view = screen.Open<EliteMopResultUI>("EliteMopResultUI");
        var things = view.FindComponent<ListPool>("ItemShows").Items;
        view.Refresh([1], [1]);
        view.Close();
        screen.Open<EliteMopResultUI>("EliteMopResultUI");
        Wait(1.5f);
        Assert.Empty(things);

        view.Refresh([1], [1]);
        Wait(1.5f);
        Assert.Single(things);
        Assert.All(screen.TakeErrors(), static error => Assert.Contains("FXSpine", error));
    }

    /// <summary>Rows that two pages share name the first of them, which may be closed by now.</summary>
    [Fact]
    public void AnEffectIsSeenInTheViewThatItPlaysIn()
    {
        screen.Open<EliteMopResultUI>("EliteMopResultUI").Show(false);
        var other = screen.Open<RewardUI>("RewardUI");
        var uid = Effects.PlaySpine(Burst, other.Transform, "EliteMopResultUI", 10);
        Wait(0.1f);
        Assert.True(Effects.FindSpine(uid)._skeletonAnimation.IsShown);
        Effects.DeleteSpine(uid, false);
    }

    [Fact]
    public void EffectsThatLookAlikeShareTheirMaterial()
    {
        var (first, second, other) = (Play(Burst), Play(Stays), Play(Idle));
        Wait(0.1f);

        var materials = new[] { first, second, other }.Select(uid => Effects.FindSpine(uid)._skeletonAnimation.Material).ToArray();

        Assert.Same(materials[0], materials[1]);
        Assert.NotSame(materials[0], materials[2]);
        Effects.DeleteAllSpine();
        Effects.DeleteSpine(other, false);
    }

    private int Play(int id) => Effects.PlaySpine(id, host, "", 10, () => ends++);

    private void Wait(float seconds) => screen.Player.Step((int)MathF.Round(seconds * 30));
}
