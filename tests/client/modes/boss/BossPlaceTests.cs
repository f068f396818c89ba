using GameData;
using Practice;

namespace Game.Tests;

/// <summary>Where bosses walk about in the fields.</summary>
[Trait("Takes", "long")]
public sealed class BossPlaceTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First })
{
    private const float RoleRadius = 0.35f;

    [Theory]
    [InlineData(10002)]
    [InlineData(10003)]
    public void NobodyStandsInABossAndItClosesNoLane(int field)
    {
        PrefsExt.SetBool($"FirstArrival{Id}_{field}", true); // or a film would show it around first
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], field));
        Player.WaitFor("the field", () => CityManager.Instance.CurrentCityID == field && screen.Shows("TownUI") && !screen.Shows("LoadingUI"));
        var arrivals = DataReader<ChuanSongMenNPC>.DataList.Where(gate => gate.targetScene == field).Select(static gate => Metres(gate.transferBornPoint));
        var others = DataReader<NPC>.DataList.Where(npc => npc.scene == field).Select(static npc => Metres(npc.position))
            .Concat(DataReader<CaiJiPeiZhi>.DataList.Where(plant => plant.scene == field).Select(static plant => Metres(plant.position)))
            .Concat(DataReader<ChuanSongMenNPC>.DataList.Where(gate => gate.scene == field).Select(static gate => Metres(gate.position)))
            .Concat(arrivals).ToList();
        Assert.All(FindPlaces(field), boss =>
        {
            var room = boss.Radius + RoleRadius;
            Assert.True(Navigation.SamplePosition(boss.Place, 0.15f, out _), "no ground");
            Assert.All(others, other => Assert.True(XUtility.DistanceNoY(other, boss.Place) > room));
            var body = new SceneObject("Body");
            body.Transform.Position = boss.Place;
            body.AddComponent<WalkableHole>().Outline = [.. Enumerable.Range(0, 12).Select(hour => room * new Vector2(MathF.Cos(hour * MathF.Tau / 12), MathF.Sin(hour * MathF.Tau / 12)))];
            Assert.All(others, other => Assert.True(Navigation.CalculatePath(arrivals.First(), other, [])));
            EngineObject.DestroyNow(body);
        });
    }

    private static IEnumerable<(Vector3 Place, float Radius)> FindPlaces(int field) =>
        from home in DataReader<ShiJieBOSSXinXi>.DataList.Where(boss => boss.Scene == field).Select(static boss => (Group: boss.Point, boss.ModelId))
            .Concat(DataReader<YeWaiBOSSMoXing>.DataList.Where(row => row.scene == field).SelectMany(static row => row.pointboss)
                .Select(static home => (Group: home.key, DataReader<YeWaiBOSSXinXi>.Get(home.value)!.ModelId)))
        let model = DataReader<AvatarModel>.Get(home.ModelId)
        from point in MapDataManager.Instance.GetPointDataByGroupKey(field, home.Group)
        select (MySceneManager.GetTerrainPoint((float)point.x * 0.01f, (float)point.y * 0.01f, 0), model.modelRadius * model.scale);

    private static Vector3 Metres(List<int> place) => MySceneManager.GetTerrainPoint(place[0] * 0.01f, place[2] * 0.01f, 0);
}
