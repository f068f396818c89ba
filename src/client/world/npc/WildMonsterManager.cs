using GameData;

namespace Game;

/// <summary>A kind of monster that walks about in a scene.</summary>
/// <param name="bornPoint">the group of points where they come</param>
/// <param name="aiId">what they have in mind</param>
/// <param name="id">their row</param>
public sealed record WildSceneMonsterInfo(int sceneId, int monsterRefreshId, int bornPoint, int num, string aiId, int id, int name, int model);

/// <summary>The monsters around the towns. They are there for every player alone.</summary>
public partial class WildMonsterManager : BaseSubSystemManager
{
    /// <summary>Their entities count from here on, where the server's never are.</summary>
    private const long addIdValue = 1000000;

    public static WildMonsterManager Instance { get; } = new();

    /// <summary>The kinds of the current scene.</summary>
    public List<WildSceneMonsterInfo> WildMonsterInfo { get; private set; } = [];

    public override void Release()
    {
        WildMonsterInfo = [];
        EntityWorld.Instance.ClearEntities<EntityCityMonster>();
    }

    protected override void AddListener() => Listen<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);

    private void LoadSceneEnd(int sceneID)
    {
        if (!MySceneManager.IsMainScene(sceneID))
        {
            return;
        }
        EntityWorld.Instance.ClearEntities<EntityCityMonster>();
        WildMonsterInfo = [.. DataReader<YeWaiGuaiWu>.DataList.Where(row => row.sceneId == sceneID).Select(GetInfo).OfType<WildSceneMonsterInfo>()];
        var next = addIdValue;
        foreach (var kind in WildMonsterInfo)
        {
            for (var i = 0; i < kind.num; i++)
            {
                CreateEntityCityMonster(next++, kind);
            }
        }
    }

    private static WildSceneMonsterInfo? GetInfo(YeWaiGuaiWu place) =>
        DataReader<MonsterRefresh>.Get(place.monsterRefreshId) is { } refresh && DataReader<Monster>.Get(refresh.monster) is { } monster
            ? new WildSceneMonsterInfo(place.sceneId, place.monsterRefreshId, refresh.bornPoint, refresh.num, refresh.aiId, refresh.monster, monster.name, monster.model)
            : null;

    private static void CreateEntityCityMonster(long id, WildSceneMonsterInfo kind)
    {
        var monster = new EntityCityMonster();
        monster.SetData(id, kind);
        monster.OnEnterField();
        monster.CreateActor();
    }
}
