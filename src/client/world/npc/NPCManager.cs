namespace Game;

/// <summary>
/// Those whom the client itself puts into the towns: people, gates, things to gather. Each kind has a manager of its own,
/// which is asked for them when a town is there.
/// </summary>
public partial class NPCManager : BaseSubSystemManager
{
    public static NPCManager Instance { get; } = new();

    /// <summary>In the order of their coming.</summary>
    public List<ActorNPC> NPCLogicList { get; } = [];

    public ActorNPC CreateNPC(int id, int modelID, NPCBehavior npcEvent)
    {
        var node = new SceneObject { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.NPC) };
        node.Transform.SetParent(NPCPool.Instance.Root, false);
        var npc = node.AddComponent<ActorNPC>();
        npc.Init(id, modelID, npcEvent);
        NPCLogicList.Add(npc);
        return npc;
    }

    public void RemoveNPC(ActorNPC? npc)
    {
        if (npc is not null && npc)
        {
            NPCLogicList.Remove(npc);
            npc.Release();
        }
    }

    /// <summary>Before another scene.</summary>
    public void ClearAllNPCs()
    {
        TaskNPCManager.Instance.ClearNPC();
        HearthNPCManager.Instance.ClearNPC();
        CollectionNPCManager.Instance.ClearNPC();
        WildBossNPCManager.Instance.ClearNPC();
        WorldBossNPCManager.Instance.ClearNPC();
        GuildWarMineNPCManager.Instance.ClearNPC();
        foreach (var npc in NPCLogicList.ToArray())
        {
            RemoveNPC(npc);
        }
        NPCLogicList.Clear();
    }

    /// <summary>Back to their places, on the ground that has come.</summary>
    public void ApplyDefaultStates() => NPCLogicList.ForEach(npc => npc.ApplyDefaultState());

    public override void Release() => ClearAllNPCs();

    protected override void AddListener()
    {
        Listen(CityManagerEvent.EnteredCity, EnteredCity);
        Listen<Actor>(CameraEvent.SelectModel, actor => (actor as ActorNPC)?.OnSeleted());
    }

    private static void EnteredCity()
    {
        if (MySceneManager.IsMainScene(MySceneManager.Instance.CurSceneID))
        {
            TaskNPCManager.Instance.InitNPC();
            HearthNPCManager.Instance.InitNPC();
            CollectionNPCManager.Instance.InitNPC();
        }
        if (MySceneManager.Instance.IsCurrentGuildWarCityScene)
        {
            GuildWarMineNPCManager.Instance.InitNPC();
        }
    }
}
