namespace Game;

/// <summary>A loaded asset and the bytes that it takes.</summary>
public sealed record ObjectInfo(EngineObject Target, uint Size);

/// <summary>A kind of asset that the memory report lists, in groups where there is a function for them.</summary>
public sealed record TrackTypeInfo(Type TrackType, Func<ObjectInfo, object> GroupFunction);

/// <summary>Which kinds of assets the report on their memory lists.</summary>
public class ResourcesMemoryTracker
{
    public static ResourcesMemoryTracker Instance { get; } = new();

    public List<TrackTypeInfo> TypeInfoList { get; } = [];

    public void RegisterType<T>(Func<ObjectInfo, object> groupFunc) where T : EngineObject
    {
        if (TypeInfoList.Exists(static info => info.TrackType == typeof(T)))
        {
            Log.Error($"重复注册的类型: {typeof(T)}");
            return;
        }
        TypeInfoList.Add(new TrackTypeInfo(typeof(T), groupFunc));
    }
}
