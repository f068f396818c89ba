/*
 * Writes real bundle files into a temporary folder and starts the loaders on them. Each Add method
 * writes one bundle at once and notes it in the manifest and the map, and templates also in the
 * table of names. Start writes the manifest and the map to disk and sets up the loaders, so
 * everything must be added before it and loaded after it. Errors then holds what was logged since.
 */
using System.Text.Json;

namespace Game.Tests;

/// <summary>A small built content in a folder of its own, and a running host that loads from it.</summary>
public sealed class BundleFixture : IDisposable
{
    /// <summary>
    /// Created with the fields, so the engine runs before the constructor makes its first
    /// SceneObject.
    /// </summary>
    public readonly EngineHost Host = new(HostOptions.Headless);
    public readonly List<string> Errors = new();

    /// <summary>
    /// Names both the folder of the bundles and the bundle that holds the manifest, so the two have
    /// to agree.
    /// </summary>
    private readonly string platform = Application.Platform == Platform.Android ? "android" : "windows";
    private readonly GameFolder folder = new();
    /// <summary>
    /// From the asset's path with "Assets/Resources/" in front to the bundle that holds it.
    /// </summary>
    private readonly XDict<string, AssetBundleInfo> map = new();
    /// <summary>
    /// From a file name to its path without ending: "ShopUI.prefab" leads to "UGUI/Prefabs/ShopUI".
    /// Of two paths with the same file name the later one wins.
    /// </summary>
    private readonly Dictionary<string, string> names = new();
    private readonly BundleManifest manifest = new();

    public BundleFixture()
    {
        Log.Received += Collect;
        Loom.Initialize();
        new SceneObject("GameManager").AddComponent<GameManager>();
    }

    public string BundlePath(string bundle) => $"{folder.Content}/assets/{platform}/{bundle}";

    /// <summary>A bundle of one template for each path; a path "UGUI/Prefabs/X" is found as the view X.</summary>
    public BundleFixture Add(string bundle, string[] needs, params string[] paths)
    {
        manifest.Add(bundle, needs);
        Write(bundle, writer =>
        {
            foreach (var path in paths)
            {
                writer.Add(path, AssetFormats.Template, new ObjectTemplate { Name = Path.GetFileName(path) }.Write);
                map.Add("Assets/Resources/" + path, new AssetBundleInfo { filename = bundle });
                names[Path.GetFileName(path) + ".prefab"] = path;
            }
        });
        return this;
    }

    /// <summary>The views and items of a file of the game's markup, each without its pictures.</summary>
    public BundleFixture AddViews(string file)
    {
        var bundle = $"view/{file}.vbnd".ToLowerInvariant();
        manifest.Add(bundle, []);
        Write(bundle, writer =>
        {
            foreach (var view in ViewMarkup.Read(file))
            {
                var path = "UGUI/Prefabs/" + view.Name;
                writer.Add(path, AssetFormats.Template, view.Write);
                map.Add("Assets/Resources/" + path, new AssetBundleInfo { filename = bundle });
                names[view.Name + ".prefab"] = path;
            }
        });
        return this;
    }

    public BundleFixture AddText(string path, byte[] bytes)
    {
        var bundle = path.ToLowerInvariant() + ".vbnd";
        manifest.Add(bundle, []);
        Write(bundle, writer => writer.Add(path, AssetFormats.Text, file =>
        {
            // The length stands before the bytes in the written asset.
            file.Write(bytes.Length);
            file.Write(bytes);
        }));
        // The hash is taken from the finished bundle file, so this has to follow Write.
        map.Add("Assets/Resources/" + path, new AssetBundleInfo { filename = bundle, hash = MD5Util.EncryptFile(BundlePath(bundle)) });
        return this;
    }

    /// <summary>A view with a component of the named class and children of the given names.</summary>
    public BundleFixture AddView(string name, string type = "UIBase", params string[] children) =>
        AddTemplate("UGUI/Prefabs/" + name, Template(name, children, type));

    public BundleFixture AddCanvases() => AddTemplate("Reserved/UICanvasNoEvents", Template("UICanvasNoEvents", [], "Canvas"))
        .AddTemplate("Reserved/UICanvasEvents", Template("UICanvasEvents", [], "Canvas", "GraphicRaycaster"));

    /// <summary>
    /// Whatever is added after this call is missing from the manifest and the map on disk.
    /// </summary>
    public void Start()
    {
        Write(platform + ".vbnd", writer => writer.Add("AssetBundleManifest", AssetFormats.Manifest, manifest.Write));
        Directory.CreateDirectory(folder.Content + "/StreamingAssets");
        // The serializer skips public fields unless IncludeFields is set.
        File.WriteAllText(folder.Content + "/StreamingAssets/abmap.txt", JsonSerializer.Serialize(map, new JsonSerializerOptions { IncludeFields = true }));
        FileSystem.DoResetResourcePaths(names);
        AssetLoader.BeginAnew();
        AssetBundleLoader.Instance.Initialize(null);
        // Complaints from the setup are dropped, so a test sees only those of its own loads.
        Errors.Clear();
    }

    public void Dispose()
    {
        AssetManager.ReleaseAll();
        // Gives queued unloads time to finish while the host still runs.
        Host.StepSeconds(0.2f);
        Host.Dispose();
        AssetLoader.BeginAnew();
        // The event is static: without this the fixture would stay in memory and go on collecting
        // the errors of later tests.
        Log.Received -= Collect;
        folder.Dispose();
    }

    /// <summary>
    /// Every template gets a RectTransform before the named components. The children are built by
    /// the same method with an Image and no children of their own, so the tree is two levels deep.
    /// </summary>
    private static ObjectTemplate Template(string name, string[] children, params string[] components)
    {
        var template = new ObjectTemplate { Name = name };
        template.Components.Add(new TemplateComponent("RectTransform"));
        template.Components.AddRange(components.Select(type => new TemplateComponent(type)));
        template.Children.AddRange(children.Select(child => Template(child, [], "Image")));
        return template;
    }

    private BundleFixture AddTemplate(string path, ObjectTemplate template)
    {
        // Named after the last part of the path: "Reserved/UICanvasEvents" becomes
        // "uicanvasevents.vbnd".
        var bundle = Path.GetFileName(path).ToLowerInvariant() + ".vbnd";
        manifest.Add(bundle, []);
        Write(bundle, writer => writer.Add(path, AssetFormats.Template, template.Write));
        map.Add("Assets/Resources/" + path, new AssetBundleInfo { filename = bundle });
        names[Path.GetFileName(path) + ".prefab"] = path;
        return this;
    }

    private void Write(string bundle, Action<AssetBundle.Writer> fill)
    {
        var writer = new AssetBundle.Writer();
        fill(writer);
        // Bundle names may contain folders, such as "view/...", so the folder is made for each
        // file.
        Directory.CreateDirectory(Path.GetDirectoryName(BundlePath(bundle)));
        using var file = File.Create(BundlePath(bundle));
        writer.Save(file);
    }

    private void Collect(LogKind kind, string message, string stack)
    {
        // Warnings and information are left out; only errors and exceptions count as complaints.
        if (kind is LogKind.Error or LogKind.Exception)
        {
            Errors.Add(message);
        }
    }
}
