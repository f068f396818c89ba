using GameData;

namespace Game;

/// <summary>The maps of the towns, and which of them one can travel to.</summary>
public class RadarCityManager : RadarSource
{
    private List<RadarItemMessage>? radarItemList;

    public static RadarCityManager Instance { get; } = new();

    public override List<RadarItemMessage> RadarItemList => radarItemList ??= FindTowns();

    public override bool TryUpdateData(int scene)
    {
        if (GetMainCity(scene) is not { } row)
        {
            return false;
        }
        (minimapName, titleIcon, minimap, anchorPoint, linkWay) = (row.name, row.title, row.miniMap, row.anchorPoint, row.@interface);
        return true;
    }

    public override void Release() => radarItemList = null;

    private static ZhuChengPeiZhi? GetMainCity(int scene) => DataReader<ZhuChengPeiZhi>.DataList.Find(row => row.scene == scene);

    private static List<RadarItemMessage> FindTowns()
    {
        var towns = DataReader<ZhuChengPeiZhi>.DataList
            .Where(row => row.listDisplay == 1)
            .Select(row => new RadarItemMessage(row.scene, row.name, row.sort))
            .ToList();
        towns.Sort(ComparisonUtility.RadarItemComparison);
        return towns;
    }
}
