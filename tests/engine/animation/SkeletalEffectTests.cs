namespace Engine.Tests;

public sealed class SkeletalEffectTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> ended = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void AnimationsFollowEachOtherAndALoopNeverEnds()
    {
        var player = CreatePlayer();
        player.Completed += ended.Add;
        player.Play("in", false);
        player.Enqueue("idle", true);
        host.StepSeconds(0.9f);
        Assert.Empty(ended);
        host.StepSeconds(5);
        Assert.Equal(["in"], ended);
        Assert.Equal("idle", player.AnimationName);
        Assert.True(player.IsPlaying);
    }

    [Fact]
    public void PicturesFollowTheirBonesAndSkins()
    {
        var player = CreatePlayer();
        player.Play("in", false);
        host.StepSeconds(1.1f);
        Assert.False(player.IsPlaying);
        // The arm hangs 10 to the right of its parent, which has turned by 90 degrees.
        Assert.Equal((new Vector3(0, 10, 0), 4), Draw(player));

        player.SkinName = "large";
        Assert.Equal((new Vector3(0, 10, 0), 8), Draw(player));
    }

    [Fact]
    public void AnUnknownAnimationShowsTheEffectAtRest()
    {
        var player = CreatePlayer();
        player.Play("nothing", false);
        Assert.False(player.IsPlaying);
        Assert.Equal((new Vector3(10, 0, 0), 4), Draw(player));
    }

    private static (Vector3 Center, int Width) Draw(SkeletalEffectPlayer player)
    {
        player.Refresh(1);
        var corners = player.Geometry.Vertices;
        var center = (corners[0].Position + corners[2].Position) / 2;
        return (new Vector3(MathF.Round(center.X), MathF.Round(center.Y), 0), (int)MathF.Round(Vector3.Distance(corners[0].Position, corners[3].Position)));
    }

    private static SkeletalEffectPlayer CreatePlayer()
    {
        var player = new SceneObject("effect", typeof(RectTransform)).AddComponent<SkeletalEffectPlayer>();
        EffectSkin Skin(string name, float size) => new(name, [new EffectAttachment(0, "star", new Rect(0, 0, 1, 1), new Vector2(size))]);
        player.Effect = new SkeletalEffect
        {
            Texture = Texture.White,
            Bones = [new EffectBone("root", -1, Vector2.Zero, 0, Vector2.One), new EffectBone("arm", 0, new Vector2(10, 0), 0, Vector2.One)],
            Slots = [new EffectSlot("star", 1, "star")],
            Skins = [Skin("large", 8), Skin("default", 4)],
            Animations =
            [
                new EffectAnimation("in", 1, [new EffectTrack(EffectTrackKind.BoneRotation, 0, new Curve([0, 1], [Vector4.Zero, new Vector4(90, 0, 0, 0)]))]),
                new EffectAnimation("idle", 0.3f, []),
            ],
        };
        return player;
    }
}
