/*
 * Checks picture widgets and the size of the interface. The first two tests add a widget under the
 * middle UI root, step the screen and read the names of the sprites shown; the third changes the
 * resolution and reads the size computed from it.
 */
namespace Game.Tests;

public sealed class ImageTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        // The resolution is shared by the tests, so it is put back before the screen goes.
        Screen.SetResolution(1280, 720, false);
        screen.Dispose();
    }

    [Fact]
    public void PicturesRunThroughTheirRoundsAndStopAtTheLast()
    {
        var film = Add<ImageSequenceFrames>();
        var rounds = 0;
        film.PlayAnimation(["new_z_zln_1", "new_z_zln_2"], 0.1f, () => rounds++, 2);
        // A call during a running animation is ignored, its callback included.
        film.PlayAnimation(["new_z_zln_3"], 0.1f, () => Assert.Fail("the first still plays"));
        Assert.Null(film.Sprite);
        screen.Player.Step(5);
        Assert.Equal("new_z_zln_1", film.Sprite.Name);
        screen.Player.Step(20);
        // After two rounds of two pictures the last picture stays. The callback came once, for the
        // whole run and not for each round.
        Assert.Equal(("new_z_zln_2", 1, false), (film.Sprite.Name, rounds, film.IsAnimating));
    }

    [Fact]
    public void ANumberHasAPictureForEachDigit()
    {
        var number = Add<ImageNums>();
        number.Init(new Vector2(20, 30), "new_z_zln_");
        number.SetImageNum(777);
        // The second number replaces the first within the same frame; a digit left over from 777
        // would make the joined string longer than "105".
        number.SetImageNum(105);
        screen.Player.Step();
        Assert.Equal("105", string.Concat(number.GetComponentsInChildren<Image>().Select(digit => digit.Sprite.Name[^1])));
    }

    /// <summary>
    /// The smaller of width / 1280 and height / 720 is the scale. For 2400 x 1080 that is 1.5,
    /// giving 1600 x 720; for 1024 x 768 it is 0.8, giving 1280 x 960. One side thus keeps its base
    /// size and the other grows.
    /// </summary>
    [Theory]
    [InlineData(2400, 1080, 1600, 720)]
    [InlineData(1024, 768, 1280, 960)]
    [InlineData(1920, 1080, 1280, 720)]
    public void TheInterfaceStretchesToTheShapeOfTheScreen(int width, int height, float wide, float high)
    {
        Screen.SetResolution(width, height, false);
        UIConst.GetRealScreenSize(out var realWidth, out var realHeight);
        Assert.Equal((wide, high), (realWidth, realHeight));
    }

    private static T Add<T>() where T : Component
    {
        var item = new SceneObject(typeof(T).Name, typeof(RectTransform));
        item.Transform.SetParent(UINodesManager.MiddleUIRoot, false);
        return item.AddComponent<T>();
    }
}
