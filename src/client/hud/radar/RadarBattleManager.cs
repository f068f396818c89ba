namespace Game;

/// <summary>The maps of all other scenes.</summary>
public class RadarBattleManager : RadarSource
{
    public static RadarBattleManager Instance { get; } = new();

    public override List<RadarItemMessage>? RadarItemList => null;

    public override bool TryUpdateData(int scene)
    {
        if (GameTables.Instance.Row<Scene>(scene) is not { anchorPoint.Count: > 0 } row)
        {
            return false;
        }
        (minimapName, titleIcon, minimap, anchorPoint, linkWay) = (row.name, row.title, row.miniMap, row.anchorPoint, row.@interface);
        return true;
    }

    public override void Release()
    {
    }
}
