/*
 * Checks who owns materials, bone nodes and temporary textures, and which shaders open when walls
 * are seen through. Create makes a box with a given shared material, or none. The tests read the
 * results directly, without stepping the host. SeeThrough.OpensWalls is static, so Dispose sets it
 * back as well as ending the host.
 */
namespace Engine.Tests;

public sealed class RendererTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose()
    {
        SeeThrough.OpensWalls = false;
        host.Dispose();
    }

    [Fact]
    public void ARendererThatChangesItsMaterialLeavesTheSharedOneAlone()
    {
        var shared = new Material(Shader.FindBuiltIn("Lit")) { Color = Color.Red };
        var (a, b) = (Create(shared), Create(shared));
        Assert.Same(shared, a.SharedMaterial);

        // Reading Material gives this renderer a copy of its own, which then also stands as its
        // SharedMaterial. The other renderer keeps the red one.
        a.Material!.Color = Color.Blue;
        Assert.Equal(Color.Blue, a.SharedMaterial!.Color);
        Assert.Equal(Color.Red, b.SharedMaterial!.Color);
        var own = a.Material;
        Assert.Same(own, a.Material);
        EngineObject.DestroyNow(a.SceneObject);
        // Engine objects count as false once destroyed, though the variable still refers to one.
        // The copy goes with its renderer, while the shared material stays.
        Assert.False(own);
        Assert.True(shared);
    }

    [Fact]
    public void BonesAreNodesThatThingsCanHangOn()
    {
        var renderer = new SceneObject("person").AddComponent<SkinnedMeshRenderer>();
        renderer.Transform.Position = new Vector3(10, 0, 0);
        renderer.Skeleton = new Skeleton(
            new Bone("Body", -1, Vector3.UnitY, Quaternion.Identity, Vector3.One),
            new Bone("Hand", 0, Vector3.UnitX, Quaternion.Identity, Vector3.One));
        var weapon = new SceneObject("weapon");
        // Setting the skeleton has already made the nodes, so Find works without a step. Passing
        // false keeps the weapon's local position at zero, which puts it on the hand: 10 + 1 along
        // x and 1 up.
        weapon.Transform.SetParent(renderer.Transform.Find("Body/Hand"), false);
        Assert.Equal(new Vector3(11, 1, 0), weapon.Transform.Position);

        var copy = EngineObject.Instantiate(renderer.SceneObject);
        var bones = copy.GetComponent<SkinnedMeshRenderer>()!.Bones;
        Assert.Same(copy.Transform.Find("Body/Hand"), bones[1]);
        // A single child proves that the copy took over the copied nodes and didn't build a second
        // set from the skeleton.
        Assert.Equal(1, copy.Transform.ChildCount);
    }

    [Fact]
    public void TexturesForOnePictureServeTheNextOfTheirShape()
    {
        var first = TemporaryTextures.Take(64, 32);
        Assert.NotSame(first, TemporaryTextures.Take(64, 32));
        // From here the texture is free, yet it is given out again only for the same width, height
        // and format; swapped sides or another format get a different one.
        TemporaryTextures.Return(first);
        Assert.NotSame(first, TemporaryTextures.Take(32, 64));
        Assert.NotSame(first, TemporaryTextures.Take(64, 32, RenderTextureFormat.Distance));
        Assert.Same(first, TemporaryTextures.Take(64, 32));
    }

    /// <summary>A lamp shines, and its post doesn't; what has lost its material may be a person.</summary>
    [Fact]
    public void ALampOpensWithItsPostAndPeopleStayWhole()
    {
        var (post, lamp) = (Create(new Material(Shader.FindBuiltIn("Lit"))), Create(new Material(Shader.FindBuiltIn("Unlit"))));
        var (person, bare) = (Create(new Material(Shader.FindBuiltIn("Toon"))), Create(null));
        Assert.DoesNotContain(true, new[] { post, lamp, person, bare }.Select(IsOpen));
        // The same renderers are asked again, so the switch must work on materials that already
        // exist.
        SeeThrough.OpensWalls = true;
        Assert.Equal([true, true, false, false], new[] { post, lamp, person, bare }.Select(IsOpen));

        // Looks at the material the part is really drawn with, which exists even if none was set,
        // and asks whether a pass drawn there contains the see-through code.
        static bool IsOpen(Renderer renderer) =>
            renderer.GetPartMaterial(0).Shader!.Passes.Any(static pass => pass.IsDrawn(5) && pass.Fragment.Contains(SeeThrough.Declarations));
    }

    private static MeshRenderer Create(Material? material)
    {
        var renderer = new SceneObject("box").AddComponent<MeshRenderer>();
        renderer.SharedMaterial = material;
        return renderer;
    }
}
