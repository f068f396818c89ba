namespace Game;

/// <summary>Who appears in a cut-scene while the player's own people step aside.</summary>
public class SceneCast
{
    private readonly List<ActorModel> npcs = [];

    /// <summary>The role, its pets, and what lies over the game.</summary>
    public static void ShowGame(bool isShown)
    {
        EntityWorld.Instance.EntSelf?.ShowSelf(isShown);
        foreach (var pet in EntityWorld.Instance.EntCurPet.Values)
        {
            pet.IsVisible = isShown;
        }
        UIManagerControl.Instance.FakeHideAllUI(!isShown);
    }

    /// <summary>Comes on when it isn't there yet. Null without a model.</summary>
    /// <param name="nameId">tells apart those with the same model</param>
    public ActorModel? Get(int model, int nameId = 0)
    {
        if (Find(model, nameId) is { } known)
        {
            return known;
        }
        if (ModelPool.Instance.Get(model) is not { } npc)
        {
            return null;
        }
        (npc.nameId, npc.ModelType, npc.ModelLayer) = (nameId, ActorModelType.CG, LayerSystem.Layers.Default);
        npc.ShowShadow(true, model);
        npcs.Add(npc);
        return npc;
    }

    public void Dismiss(int model, int nameId = 0)
    {
        if (Find(model, nameId) is { } npc)
        {
            npcs.Remove(npc);
            EngineObject.Destroy(npc);
        }
    }

    public void Clear()
    {
        npcs.FindAll(static npc => npc).ForEach(static npc => EngineObject.Destroy(npc));
        npcs.Clear();
    }

    private ActorModel? Find(int model, int nameId) => npcs.Find(npc => npc && npc.resGUID == model && npc.nameId == nameId);
}
