using Practice;

namespace Game.Tests;

/// <summary>A role meets the people of its town and goes on to the next, by gate and by the map of the world.</summary>
[Trait("Takes", "long")]
public sealed class TravelTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First },
    static (_, role) =>
    {
        role.Own<QuestLog>().Main = QuestAtTheLake;
        role.Own<QuestLog>().Open[QuestAtTheLake] = new QuestState { Status = Package.Task.TaskStatus.TaskReceived };
    },
    new ServerOptions { People = 6 })
{
    /// <summary>All places are open by then.</summary>
    private const int QuestAtTheLake = 100301;

    private static EntitySelf Self => EntityWorld.Instance.EntSelf!;

    [Fact]
    public void PeopleTurnToTheRoleAndGatesLeadToTheForest()
    {
        var people = TaskNPCManager.Instance.TaskNPCData;
        Assert.InRange(people.Ids.Count(), 6, 20);
        Assert.NotEmpty(EntityWorld.Instance.GetEntities<EntityCityPlayer>().Values);
        var elder = people.Find(100001)!;
        elder.OnSeleted();
        Player.WaitFor("the elder", () => MainTaskManager.Instance.NpcId == 100001);
        Player.Step(10);
        var way = Vector3.Normalize((EntityWorld.Instance.TraSelf!.Position - elder.Transform.Position) with { Y = 0 });
        Assert.True(Vector3.Dot(way, elder.Transform.Forward) > 0.95f);

        var forest = DataReader<GameData.ChuanSongMenNPC>.Get(1)!;
        Self.NavToSameScenePoint(0, -47.5f, 0, null);
        WaitForTown(forest.targetScene);
        Assert.Equal(forest.targetScene, Ask(static role => role.Map));
        Player.Step();
        Assert.DoesNotContain(TownUI.Instance.FindTransform("FXNav"), static effect => effect.SceneObject.ActiveSelf); // the way has ended with the town
        Assert.Null(people.Find(100001));
        Assert.Equal(9, EntityWorld.Instance.GetEntities<EntityCityMonster>().Count);
        Player.WaitFor("their names", static () => EntityWorld.Instance.GetEntities<EntityCityMonster>().Values.All(static monster => HeadInfoManager.Instance.GetData(monster.ID) is not null));
        Assert.Equal("s10002_far", Assert.Single(LightMaps.Current).Name);
        Assert.True(RainEffectManager.Instance!.m_listRainTimer is { Count: > 0 } showers && showers.TrueForAll(shower => shower));

        UIManagerControl.Instance.OpenUI("CitySelectUI");
        Player.Step(3);
        CitySelectUI.Instance!.OnUnitClick(10003);
        Player.Step(3);
        Assert.Equal(forest.targetScene, CityManager.Instance.CurrentCityID); // the way is still being drawn
        WaitForTown(10003);
        Assert.Empty(EntityWorld.Instance.GetEntities<EntityCityMonster>().Values);

        // The camera shows the role around.
        Player.WaitFor("the words", () => screen.Shows("SubtitlesUI"));
        Assert.Equal((CameraType.Timeline, false), (CameraGlobal.cameraType, Self.IsVisible));
        Player.Click("btnClose", "SubtitlesUI");
        Player.WaitFor("the role", () => CameraGlobal.cameraType == CameraType.Follow);
        Assert.Equal((true, false), (Self.IsVisible, UIManagerControl.Instance.IsFakeHideAllUI));
        var start = Ask(static role => role.Y);
        Self.NavToSameScenePoint(0, 10, 0, null);
        Player.WaitFor("steps that the server hears of", () => Ask(static role => role.Y) > start && Self.Actor is { IsClearTargetPosition: false });
    }

    [Fact]
    public void NobodyOfTheTownStandsInAFightWhenTheQuestChangesOnTheWay()
    {
        DungeonManager.Instance.SendChallengeDungeonReq(10101);
        Player.WaitFor("the way", static () => !MySceneManager.Instance.IsSceneExist);
        EventDispatcher.Broadcast(EventNames.UpdateMainTask);
        Player.WaitFor("the fight", () => screen.Shows("BattleUI") && !screen.Shows("LoadingUI"));
        Assert.Empty(NPCManager.Instance.NPCLogicList);
    }

    [Fact]
    public void WhatAQuestWantsGatheredIsThereThoughItWasTakenOnTheWay()
    {
        const int gathering = 100205;
        var things = DataReader<GameData.RenWuPeiZhi>.Get(gathering)!.target.SkipLast(1).ToList();
        var scene = DataReader<GameData.CaiJiPeiZhi>.Get(things[0])!.scene;
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], scene));
        Player.WaitFor("the way", static () => !MySceneManager.Instance.IsSceneExist);
        Do(static (server, _) => server.Feature<Quests>().Advance(server.Players[0], gathering));
        Player.WaitFor("the quest", static () => MainTaskManager.Instance.GetTask(gathering) is { Task.status: Package.Task.TaskStatus.TaskReceived });
        WaitForTown(scene);
        Player.WaitFor("the things", () => things.TrueForAll(thing => NPCManager.Instance.NPCLogicList.Exists(npc => npc.Name == thing.ToString())));
    }

    /// <summary>The map is closed while it draws the way: the role stays.</summary>
    [Fact]
    public void WhoeverClosesTheMapStays()
    {
        UIManagerControl.Instance.OpenUI("CitySelectUI");
        Player.Step(3);
        CitySelectUI.Instance!.OnUnitClick(10003);
        Player.Step(3);
        CitySelectUI.Instance.Close();
        Player.Step(90);
        Assert.Equal(Towns.First, CityManager.Instance.CurrentCityID);
    }

    /// <summary>Whoever is led to another town may press it, too.</summary>
    [Fact]
    public void APressOnTheMapDoesNotEndTheWayThatItDraws()
    {
        UIManagerControl.Instance.OpenUI("CitySelectUI");
        Player.Step(3);
        Self.NavigateToPoint(10003, Vector3.Zero, 0, null);
        var map = CitySelectUI.Instance!;
        map.OnUnitClick(10003);
        var town = map.SceneObject.GetComponentsInChildren<ButtonCustom>(true).First(static button => button.SceneObject.Name == "CitySelectUnitBtn");
        town.onClickCustom!(town.SceneObject);
        Assert.Equal((true, 10003), (Self.IsNavNeedChangeScene, Self.NavToScene));
    }

    private void WaitForTown(int scene) => Player.WaitFor(
        $"the town {scene}",
        () => MySceneManager.Instance is { IsSceneExist: true } scenes && scenes.CurSceneID == scene && !screen.Shows("LoadingUI") && screen.Shows("TownUI")
            && NPCManager.Instance.NPCLogicList.Count > 0);
}
