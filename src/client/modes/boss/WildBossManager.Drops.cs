using GameData;
using Package;

namespace Game;

/// <summary>What a dead boss has left in the field. Whoever walks over it gets something.</summary>
public partial class WildBossManager
{
    /// <summary>A row of the models of drops.</summary>
    private const int CityFakeDropModel = 10003;

    private static void AddDropListeners()
    {
        Listen(WildBossManagerEvent.GetCityFakeDrop, static () => Send(new PickUpWildBossItemReq())); // a vital one would swallow the next heap
        Answer<PickUpWildBossItemRes>(static down => down.item.ForEach(static item =>
            Toast.Show(GameDataUtils.GetItemName(item.typeId, true, item.count))));
    }

    private static void CreateCityFakeDrop(WildBossCityDropNty down)
    {
        var origin = PosDirUtility.ToTerrainPoint(down.pos, 0);
        var places = SetCityFakeDropWaitingPosition(down.bossCode, origin);
        for (var i = 0; i < down.dropCount; i++)
        {
            CityFakeDrop.CreateCityFakeDrop(CityFakeDropModel, origin, places.Count > 0 ? places[i % places.Count] : origin, 0);
        }
    }

    /// <summary>Around the middle, beginning anywhere; empty for a boss whose model names no angle.</summary>
    private static List<Vector3> SetCityFakeDropWaitingPosition(int typeID, Vector3 origin)
    {
        var places = new List<Vector3>();
        if (GameTables.Instance.Row<Monster>(typeID) is not { } monster || GameTables.Instance.Row<AvatarModel>(monster.model) is not { flopAngle: > 0 } model)
        {
            return places;
        }
        var first = Random.Shared.Next(360);
        for (var angle = 0; angle < 360; angle += model.flopAngle)
        {
            var distance = model.flopRange * 0.01f * (0.5f + (0.5f * Random.Shared.NextSingle()));
            places.Add(origin + Vector3.Transform(Vector3.UnitZ * distance, Rotations.AxisAngle(Vector3.UnitY, first + angle)));
        }
        return places;
    }
}
