/*
 * Keeps skeletal effects for reuse; its pipeline turns an id into the path of the asset by way of
 * the table row, and logs an id that has none.
 */
using GameData;

namespace Game;

/// <summary>Skeletal effects by their ids. They are switched on by the one who plays them.</summary>
public class FXSpinePool : ActorPool<ActorFXSpine>
{
    private static FXSpinePool instance;

    private FXSpinePool() : base(new FXSpinePipeline(), new ObjectPoolOfFXSpine())
    {
    }

    public static FXSpinePool Instance => instance ??= new FXSpinePool();

    /// <summary>
    /// Left empty on purpose: FXSpineManager activates the effect after placing it.
    /// </summary>
    protected override void Start(ActorFXSpine actor)
    {
    }

    private sealed class FXSpinePipeline : ObjectPipeline
    {
        public override string? GetPath(int guid)
        {
            if (DataReader<FXSpine>.Get(guid) is { } row)
            {
                return FileSystem.GetPathOfSpine(row.name);
            }
            Log.Error("[FXSpine] no find, id = " + guid);
            return null;
        }
    }
}
