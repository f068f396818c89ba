using GameData;

namespace Game;

/// <summary>Models of people and creatures.</summary>
public class ModelPipeline : ObjectPipeline
{
    public override string? GetPath(int guid)
    {
        if (DataReader<AvatarModel>.Get(guid) is { } row)
        {
            return row.path;
        }
        Log.Error("[AvatarModel] no find, id = " + guid);
        return null;
    }
}
