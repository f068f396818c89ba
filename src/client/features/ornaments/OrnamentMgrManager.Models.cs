using GameData;

namespace Game;

/// <summary>How ornaments look.</summary>
public partial class OrnamentMgrManager
{
    private const int LevelsOfId = 10000;

    /// <param name="worn">id × 10000 + level, as the records of roles have it</param>
    public static int FindBinMagicModel(int worn) => FindBinMagicModelByIDAndLevel(worn / LevelsOfId, worn % LevelsOfId);

    /// <summary>The model that an ornament has at a level; 0 without one.</summary>
    public static int FindBinMagicModelByIDAndLevel(int id, int level)
    {
        if (id == 0 || DataReader<Magic>.Get(id) is not { } row)
        {
            return 0;
        }
        var stage = row.colorLv.FindIndex(highest => highest >= (level == 0 ? 1 : level));
        return row.model.ElementAtOrDefault(stage);
    }

    /// <summary>The ornament that has this model at one of its levels.</summary>
    public static Magic? FindBinFileMagicByModelID(int model) => DataReader<Magic>.DataList.Find(row => row.model.Contains(model));
}
