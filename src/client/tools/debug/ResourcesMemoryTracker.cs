/*
 * Estimates what loaded shaders, animation clips and textures take, and reports it kind by kind.
 * Sample notes the memory of the process, then DoTrack filters the loaded assets for each
 * registered kind, sums them and lists them by size. The lines leave through
 * ResourcesMemoryInfoFile, which has to be begun before Sample if they are to reach a file.
 */
using System.Globalization;

namespace Game;

/// <summary>A loaded asset and the bytes that it takes.</summary>
public sealed record ObjectInfo(EngineObject Target, uint Size);

/// <summary>A kind of asset that the memory report lists, in groups where there is a function for them.</summary>
public sealed record TrackTypeInfo(Type TrackType, Func<ObjectInfo, object>? GroupFunction);

/// <summary>What loaded assets take, the greatest first.</summary>
public sealed class ResourcesMemoryTracker
{
    private const float ByteToMB = 1048576;

    /// <summary>
    /// TypeInfoList is set by its initialiser before this body runs, so Init can clear it.
    /// </summary>
    private ResourcesMemoryTracker() => Init();

    public static ResourcesMemoryTracker Instance { get; } = new();

    public static float TotalAllocatedMemory { get; private set; }

    public List<TrackTypeInfo> TypeInfoList { get; } = [];

    public void Init()
    {
        // Makes a repeated Init harmless: without it each type would be refused as a duplicate.
        TypeInfoList.Clear();
        RegisterType<Shader>(null);
        RegisterType<AnimationClip>(null);
        RegisterType<Texture>(static info => info.Target is Texture { Filter: TextureFilter.Trilinear } ? "Scene" : "UI"); // only these have smaller copies
    }

    public void RegisterType<T>(Func<ObjectInfo, object>? groupFunc) where T : EngineObject
    {
        // The first registration stands. Only the very same type counts as a duplicate, not a base
        // or derived one.
        if (TypeInfoList.Exists(static info => info.TrackType == typeof(T)))
        {
            // Written with Engine in front because Log alone means the private method here.
            Engine.Log.Error($"重复注册的类型: {typeof(T)}");
            return;
        }
        TypeInfoList.Add(new TrackTypeInfo(typeof(T), groupFunc));
    }

    public void Sample()
    {
        // Has to precede DoTrack, which divides by it: the percentage of a kind is its share in
        // the whole process.
        TotalAllocatedMemory = Environment.WorkingSet;
        TypeInfoList.ForEach(DoTrack);
    }

    public static string ToMB(float size) => (size / ByteToMB).ToString("f2", CultureInfo.InvariantCulture) + "MB";

    public static string ToPercent(float ratio) => (ratio * 100).ToString("f2", CultureInfo.InvariantCulture) + "%";

    private static void DoTrack(TrackTypeInfo kind)
    {
        // Assets of derived types count as well.
        var all = AssetFormats.Loaded.Where(kind.TrackType.IsInstanceOfType).Select(static asset => new ObjectInfo(asset, SizeOf(asset))).ToList();
        var total = Sum(all);
        Log($"-----------{kind.TrackType} size: {ToMB(total)}  percent: {ToPercent(total / TotalAllocatedMemory)}--------------");
        if (kind.GroupFunction == null)
        {
            List(all.OrderByDescending(static info => info.Size));
            return;
        }
        foreach (var group in all.GroupBy(kind.GroupFunction))
        {
            Log($"---group {group.Key} begin---");
            List(group.OrderByDescending(static info => info.Size).ThenBy(static info => info.Target.Name, StringComparer.Ordinal));
            // Here the share is that of the group in its kind, not in the process.
            Log($"---group {group.Key} end : size: {ToMB(Sum(group))}   percent: {ToPercent(Sum(group) / total)}");
        }
    }

    /// <summary>
    /// Added as float, so a total beyond the range of uint doesn't overflow, at the cost of
    /// exactness.
    /// </summary>
    private static float Sum(IEnumerable<ObjectInfo> infos) => infos.Sum(static info => (float)info.Size);

    private static void List(IEnumerable<ObjectInfo> infos)
    {
        foreach (var info in infos)
        {
            Log($"name: {info.Target.Name}\tsize: {ToMB(info.Size)}");
        }
    }

    private static void Log(string line) => ResourcesMemoryInfoFile.Instance.WriteLine(line);

    /// <summary>
    /// Worked out, not measured. A texture counts four bytes a pixel whatever its format: 1024 by
    /// 1024 makes 4.00MB, or about 5.33MB with trilinear filtering. A clip takes 20 bytes for each
    /// key time, so 30 of them make 600, and a shader two bytes for each letter of its passes.
    /// Other types count as 0.
    /// </summary>
    private static uint SizeOf(EngineObject asset) => asset switch
    {
        Texture texture => (uint)(texture.Width * texture.Height * 4 * (texture.Filter == TextureFilter.Trilinear ? 4 / 3f : 1)),
        AnimationClip clip => (uint)clip.Tracks.Sum(static track => track.Curve.Times.Length * 5 * sizeof(float)),
        Shader shader => (uint)shader.Passes.Sum(static pass => (pass.Vertex.Length + pass.Fragment.Length) * sizeof(char)),
        _ => 0,
    };
}
