using GameData;

namespace Game;

/// <summary>Effects of the world by their ids. They are switched on by the one who plays them.</summary>
public class FXPool : ActorPool<ActorFX>
{
    private static FXPool? instance;

    private FXPool() : base(new FXPipeline(), new ObjectPool())
    {
    }

    public static FXPool Instance => instance is { IsAlive: true } ? instance : instance = new FXPool();

    /// <summary>Some effects have a form that costs less, for weak devices and for what others do.</summary>
    public static string GetPathWithLOD(string path, bool isLow)
    {
        var low = path + "_low";
        return (isLow || GameLevelManager.GameLevelVariable.GetRealLODLEVEL() < GameLevelManager.LODLevel.Excellent) && FileSystem.HasValue(low) ? low : path;
    }

    public ActorFX? Get(int guid, bool isLow) =>
        DataReader<Fx>.Get(guid) is { } row ? Take(GetPathWithLOD(row.path, isLow), guid) : null;

    protected override void Start(ActorFX actor)
    {
    }

    private sealed class FXPipeline : ObjectPipeline
    {
        public override string? GetPath(int guid) => DataReader<Fx>.Get(guid)?.path;
    }
}
