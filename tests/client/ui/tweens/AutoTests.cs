/*
 * Checks the tweens that move and colour widgets over time. Each test starts a tween as a routine
 * on the image and advances the host by fixed steps of 0.1 s, which makes every value in between
 * predictable. The ends counter shows that the end callback comes, and comes once.
 */
namespace Game.Tests;

public sealed class AutoTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly Image image = new SceneObject("Panel", typeof(Image)).GetComponent<Image>();
    private int ends;

    public void Dispose()
    {
        // The time scale is static, so a test that fails while it is 0 would otherwise freeze the
        // tweens of later ones.
        FrameClock.TimeScale = 1;
        host.Dispose();
    }

    [Fact]
    public void AMoveIsEasedAndEndsExactly()
    {
        var rect = image.RectTransform;
        var move = Auto.MoveToAnchoredPosition(rect, new Vector2(100, 0), 0.3f, EaseType.QuadIn, () => ends++);
        // Set after the tween is made but before it starts, to show that the start is read when it
        // runs. QuadIn squares the time: after a third, 20 + 80 / 9 is 29; after two thirds, 20 +
        // 80 * 4 / 9 is 56.
        rect.AnchoredPosition = new Vector2(20, 0);
        image.StartRoutine(move);
        var places = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            host.Step(0.1f);
            places.Add(MathF.Round(rect.AnchoredPosition.X));
            // The target is reached in the third step, and the callback follows in the fourth.
            Assert.Equal(i == 3 ? 1 : 0, ends);
        }
        Assert.Equal([29, 56, 100, 100], places);
    }

    [Fact]
    public void ATweenWithoutTimeIsOverAtOnce()
    {
        // With no duration the whole tween, callback included, is done inside StartRoutine; no
        // step is needed.
        image.StartRoutine(Auto.MoveTo(image.RectTransform, new Vector3(1, 2, 3), 0, EaseType.Linear, () => ends++));
        Assert.Equal((1, new Vector2(1, 2), 3), (ends, image.RectTransform.AnchoredPosition, image.RectTransform.LocalPosition.Z));
    }

    [Fact]
    public void TheColourFadesInGameTime()
    {
        image.StartRoutine(Auto.ColorTo(image, Color.Clear, 0.2f, Ease.Linear));
        FrameClock.TimeScale = 0;
        host.Step(0.1f);
        Assert.Equal(Color.White, image.Color);
        FrameClock.TimeScale = 1;
        host.Step(0.1f);
        // The step at time scale 0 counted for nothing, so 0.1 s of 0.2 s has passed and each
        // channel is halfway from 1 to 0.
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.5f), image.Color);
    }
}
