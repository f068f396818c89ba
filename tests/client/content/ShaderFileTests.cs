/*
 * Builds shader sources in a temporary ContentFolder, then checks either the passes, blend modes,
 * queue and defaults of the loaded Shader, or the mistakes that Build returns. xUnit makes a new
 * instance of the class for each test case, so each has a headless EngineHost of its own, disposed
 * of afterwards.
 */
namespace Game.Tests.Content;

public sealed class ShaderFileTests : IDisposable
{
    private const string Piece = "@vertex\nvoid main() {}\n@fragment\nout vec4 pixel;";

    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    /// <summary>The game asks for some passes by number; those between draw the first.</summary>
    [Fact]
    public void PassesStandWhereTheGameLooksForThem()
    {
        using var folder = new ContentFolder(
            ("shaders/pieces/screen.glsl", Piece),
            ("shaders/Glow.glsl", "@shader Hidden/Glow (Fine)\n@also Glow\n@on screen\n@set queue=3000 _Color=1,0.5\nuniform vec4 _Color;\n@pass\nfirst\n@pass 2 4 additive\nlast"));
        Assert.Empty(folder.Build());

        var shader = folder.Load("shader/shader").LoadAsset<Shader>("GlowProgram");
        // Splitting behind the shared uniform line leaves a pass's own code. The pass without
        // numbers fills 0, 1 and 3, the other one its named places 2 and 4.
        Assert.Equal(["first\n", "first\n", "last\n", "first\n", "last\n"], shader.Passes.Select(pass => pass.Fragment.Split("_Color;\n")[1]));
        Assert.Equal((BlendMode.Opaque, BlendMode.Additive), (shader.Passes[3].Blend, shader.Passes[4].Blend));
        Assert.Equal((3000, new Vector4(1, 0.5f, 0, 0)), (shader.Queue, shader.Defaults["_Color"]));
    }

    [Theory]
    [InlineData("@pass\nvoid main() {}", "shaders/a.glsl:1: a shader has a name")]
    [InlineData("@shader a\n\n@on nothing\n@pass", "shaders/a.glsl:3: there is no piece 'nothing'")]
    [InlineData("@shader a\n@set _Amount\n@pass", "shaders/a.glsl:2: expected NAME=VALUE")]
    [InlineData("@shader a\n@parse\n@pass", "shaders/a.glsl:2: expected @shader")]
    public void AMistakeIsNamedWithItsPlace(string text, string expected)
    {
        using var folder = new ContentFolder(("shaders/a.glsl", text));
        Assert.StartsWith(expected, Assert.Single(folder.Build()));
    }
}
