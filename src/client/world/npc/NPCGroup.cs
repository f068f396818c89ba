namespace Game;

/// <summary>The NPCs of one kind that are in the scene, by the numbers of their rows.</summary>
public sealed class NPCGroup
{
    private readonly Dictionary<int, ActorNPC> members = [];

    public IEnumerable<int> Ids => members.Keys;

    public bool Contains(int id) => members.ContainsKey(id);

    public ActorNPC? Find(int id) => members.GetValueOrDefault(id) is { } npc && npc ? npc : null;

    /// <summary>Takes the place of one that has the same number.</summary>
    public void Create(int id, int modelID, NPCBehavior behavior)
    {
        Remove(id);
        members.Add(id, NPCManager.Instance.CreateNPC(id, modelID, behavior));
    }

    public void Remove(int id)
    {
        if (members.Remove(id, out var npc))
        {
            NPCManager.Instance.RemoveNPC(npc);
        }
    }

    public void Clear()
    {
        foreach (var id in members.Keys.ToArray())
        {
            Remove(id);
        }
    }
}
