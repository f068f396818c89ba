namespace Engine.Tests;

public class BundleTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> errors = [];

    public BundleTests() => Log.Received += Collect;

    public void Dispose()
    {
        Log.Received -= Collect;
        host.Dispose();
    }

    private void Collect(LogKind kind, string message, string stack) => errors.Add(message);

    public sealed class Door : Behaviour
    {
        public float Speed;
        public Vector2[] Path = [];
        public Transform? Handle;
        public TextAsset? Sign;
        [Saved] private string m_label = "";

        public string Label => m_label;
    }

    [Fact]
    public void ATemplateComesBackWithItsValuesAndReferences()
    {
        var template = new ObjectTemplate { Name = "door" };
        template.Components.Add(new TemplateComponent("RectTransform"));
        template.Components[0].Set("sizeDelta", "30, 40");
        var door = new TemplateComponent("Door");
        door.Set("speed", "1.5");
        door.Set("path", "1,2;3,4");
        door.Set("handle", "frame/handle");
        door.Set("sign", "texts/sign");
        door.Set("label", "入口");
        door.Set("colour", "red");
        template.Components.Add(door);
        template.Children.Add(new ObjectTemplate { Name = "frame" });
        template.Children[0].Children.Add(new ObjectTemplate { Name = "handle", IsActive = false });

        Load("a", w => w.Add("texts/sign", AssetFormats.Text, b =>
        {
            b.Write(2);
            b.Write("hi"u8);
        }));
        var bundle = Load("b", w => w.Add("doors/door", AssetFormats.Template, template.Write));
        var asset = bundle.LoadAsset<SceneObject>("door")!;
        var made = EngineObject.Instantiate(asset).GetComponent<Door>()!;

        Assert.Equal(new Vector2(30, 40), ((RectTransform)made.Transform).Size);
        Assert.Equal((1.5f, "入口", "hi"), (made.Speed, made.Label, made.Sign!.Text));
        Assert.Equal([new Vector2(1, 2), new Vector2(3, 4)], made.Path);
        Assert.Same(made.Transform.Find("frame/handle"), made.Handle);
        Assert.Equal(["doors/door: Door.colour of 'door': there is no such field"], errors);
    }

    [Fact]
    public void APictureInUseIsSharedWithABundleThatComesAgain()
    {
        var first = Take(10);

        Assert.Same(first, Take(10));
        Assert.NotSame(first, Take(20)); // an update has brought another one

        static Texture Take(byte red)
        {
            var bundle = Load("atlas", w => w.Add("atlas/common", AssetFormats.Texture, new Texture(1, 1, [red, 0, 0, 255]).Write));
            var picture = bundle.LoadAsset<Texture>("common")!;
            bundle.Unload(false);
            return picture;
        }
    }

    [Fact]
    public void ADamagedBundleIsOneLogLine()
    {
        var bytes = Save(w => w.Add("x", AssetFormats.Text, b => b.Write(new byte[100])));
        Assert.Null(AssetBundle.LoadMemory(bytes[..20], "cut"));
        Assert.Single(errors);
        bytes[^3] ^= 0xff;
        Assert.Null(AssetBundle.LoadMemory(bytes[..^9], "short")?.LoadAsset<TextAsset>("x"));
        Assert.Equal(2, errors.Count);
    }

    private static AssetBundle Load(string name, Action<AssetBundle.Writer> fill) => AssetBundle.LoadMemory(Save(fill), name)!;

    private static byte[] Save(Action<AssetBundle.Writer> fill)
    {
        var writer = new AssetBundle.Writer();
        fill(writer);
        var file = new MemoryStream();
        writer.Save(file);
        return file.ToArray();
    }
}
