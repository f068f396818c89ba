/*
 * Loads and unloads scenes, either in slices over several frames or in one blocking call. Each
 * operation does its work in Advance and ends with Complete: the async methods queue it in the
 * world's Operations, while Load calls Advance itself until it is over. SceneLoad first fetches
 * the asset, then copies its roots under a time budget, and at last brings the scene into the
 * world. Until that last step the new scene is missing from the loaded list.
 */
namespace Engine;

public enum SceneLoadMode
{
    Single,
    Additive,
}

/// <summary>What a scene file holds: templates of its roots, and its surroundings.</summary>
public sealed class SceneAsset : EngineObject
{
    public List<SceneObject> Roots { get; } = [];

    public SceneSettings Settings { get; init; } = new();
}

/// <summary>Loads and unloads scenes by name. Where they come from is set by whoever owns the assets.</summary>
public static class Scenes
{
    /// <summary>Gives the asset of a scene, or null where there is none of that name.</summary>
    public static Func<string, SceneAsset?> Source { get; set; } = static _ => null;

    /// <summary>
    /// Raised when the roots have been switched on, just before the operation's Completed. Scenes
    /// replaced by a single load have raised Unloaded by then.
    /// </summary>
    public static event Action<Scene, SceneLoadMode>? Loaded;

    public static event Action<Scene>? Unloaded;

    public static Scene Active
    {
        get => World.Current.ActiveScene;
        set => World.Current.ActiveScene = value;
    }

    public static IReadOnlyList<Scene> All => World.Current.Loaded;

    /// <summary>
    /// The scene loaded earliest wins if several share the name.
    /// </summary>
    public static Scene? Get(string name) => World.Current.Loaded.Find(s => s.Name == name);

    /// <summary>Loads over several frames; a single scene replaces all others once it is ready.</summary>
    public static SceneOperation LoadAsync(string name, SceneLoadMode mode = SceneLoadMode.Single) =>
        new SceneLoad(name, mode).Begin();

    public static SceneOperation UnloadAsync(string name) => new SceneUnload(name).Begin();

    public static void Load(string name, SceneLoadMode mode = SceneLoadMode.Single)
    {
        // Goes through the same steps as LoadAsync, but isn't queued, so the events are raised
        // before this returns.
        var load = new SceneLoad(name, mode);
        while (!load.IsOver)
        {
            load.Advance();
        }
    }

    /// <summary>An empty scene beside the others.</summary>
    public static Scene Create(string name)
    {
        // Neither becomes the active scene nor raises Loaded.
        var scene = new Scene(name);
        World.Current.Loaded.Add(scene);
        return scene;
    }

    internal static void Reset()
    {
        Loaded = null;
        Unloaded = null;
        Source = static _ => null;
    }

    internal static void RaiseLoaded(Scene scene, SceneLoadMode mode) => Loaded?.Invoke(scene, mode);

    internal static void Remove(Scene scene)
    {
        // Roots gives a fresh list, so destroying objects may change the scene's own list during
        // the loop.
        foreach (var root in scene.Roots)
        {
            EngineObject.DestroyNow(root);
        }
        scene.IsLoaded = false;
        World.Current.Loaded.Remove(scene);
        Unloaded?.Invoke(scene);
    }
}

/// <summary>A load or unload that goes on over frames; a routine can yield it.</summary>
public abstract class SceneOperation : Wait
{
    private bool isOver;

    public override bool IsOver => isOver;

    public float Progress { get; private protected set; }

    public event Action<SceneOperation>? Completed;

    /// <summary>
    /// Does one slice of work. An implementation must reach Complete at some point, or Load would
    /// loop forever.
    /// </summary>
    internal abstract void Advance();

    internal SceneOperation Begin()
    {
        World.Current.Operations.Add(this);
        return this;
    }

    private protected void Complete()
    {
        // The state is final before the handlers run. Completion doesn't mean success: an unknown
        // name ends here too.
        Progress = 1;
        isOver = true;
        Completed?.Invoke(this);
    }
}

internal sealed class SceneLoad(string name, SceneLoadMode mode) : SceneOperation
{
    /// <summary>Milliseconds of one frame that making the objects may take.</summary>
    private const double Budget = 8;

    private SceneAsset? asset;
    private Scene? scene;
    /// <summary>
    /// Index of the next template to copy; it carries the position from one call to the next.
    /// </summary>
    private int next;

    internal override void Advance()
    {
        if (scene is null)
        {
            Open();
            return;
        }
        var start = System.Diagnostics.Stopwatch.GetTimestamp();
        while (next < asset!.Roots.Count)
        {
            // Adopt would wake an active root at once, so the copies come in inactive and wait for
            // Activate.
            scene.Adopt(Copier.CopyInactive(asset.Roots[next++]));
            // Checked after the copy, so every call makes at least one root, however long that
            // takes.
            if (System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds > Budget)
            {
                break;
            }
        }
        // With 2 of 4 roots made this is 0.1 + 0.8 * 2 / 4 = 0.5; all of them give 0.9, and
        // Complete sets 1. Max avoids a division by zero for a scene without roots.
        Progress = 0.1f + 0.8f * next / Math.Max(1, asset.Roots.Count);
        if (next == asset.Roots.Count)
        {
            Activate();
        }
    }

    private void Open()
    {
        asset = Scenes.Source(name);
        if (asset is null)
        {
            Log.Error($"no scene is named '{name}'");
            Complete();
            return;
        }
        scene = new Scene(name) { IsLoaded = false, Settings = asset.Settings };
        Progress = 0.1f;
    }

    private void Activate()
    {
        var world = World.Current;
        if (mode == SceneLoadMode.Single)
        {
            // Works on a copy, because Remove takes each scene out of the list.
            foreach (var old in world.Loaded.ToArray())
            {
                Scenes.Remove(old);
            }
            world.ActiveScene = scene!;
        }
        world.Loaded.Add(scene!);
        scene!.IsLoaded = true;
        var roots = asset!.Roots;
        // Code that wakes may add or remove roots, hence the copy. Templates and roots match by
        // index; with 3 templates and 4 roots, the root at index 3 has no template and is switched
        // on.
        var made = scene.RootList.ToArray();
        for (var i = 0; i < made.Length; i++)
        {
            made[i].SceneObject.SetActive(i >= roots.Count || roots[i].ActiveSelf);
        }
        Scenes.RaiseLoaded(scene, mode);
        Complete();
    }
}

internal sealed class SceneUnload(string name) : SceneOperation
{
    internal override void Advance()
    {
        // The name is looked up when the work is done, not when the unload is requested.
        if (Scenes.Get(name) is { } scene)
        {
            Scenes.Remove(scene);
        }
        else
        {
            Log.Warning($"the scene '{name}' isn't loaded");
        }
        Complete();
    }
}
