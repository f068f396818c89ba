/*
 * Keeps the mines of the war's city in a group keyed by their number. InitNPC creates one for
 * every row of the table, and the UpdateAllMineLiveData event makes UpdateNPC hand the manager's
 * current news to those that exist. Release empties the group.
 */
using GameData;

namespace Game;

/// <summary>The mines as they stand in the city of the war, by their numbers.</summary>
public class GuildWarMineNPCManager : BaseSubSystemManager
{
    private readonly NPCGroup guildWarNPCList = new();

    public static GuildWarMineNPCManager Instance { get; } = new();

    public void InitNPC()
    {
        // In other scenes nothing is created, which leaves UpdateNPC with nothing to go through.
        if (MySceneManager.Instance.IsCurrentGuildWarCityScene)
        {
            DataReader<JunTuanZhanCaiJi>.DataList.ForEach(row => CreateNPC(row.CollectionId, GuildWarManager.Instance.GetMineLiveData(row.CollectionId)));
        }
    }

    /// <param name="mineLiveData">as <see cref="GuildWarManager.GetMineLiveData"/> has it</param>
    public void CreateNPC(int id, List<string>? mineLiveData)
    {
        // A number that is already there or has no row is passed over, so repeated calls make no
        // second mine.
        if (!guildWarNPCList.Contains(id) && GameTables.Instance.Row<JunTuanZhanCaiJi>(id) is { } row)
        {
            guildWarNPCList.Create(id, row.ModelId, new GuildWarMineNPCBehavior(row, mineLiveData ?? []));
        }
    }

    public void RemoveNPC(int id) => guildWarNPCList.Remove(id);

    public void ClearNPC() => guildWarNPCList.Clear();

    /// <summary>Outside of the city there are none.</summary>
    public void UpdateNPC()
    {
        foreach (var id in guildWarNPCList.Ids)
        {
            // A mine without news keeps the name it has.
            if (GuildWarManager.Instance.GetMineLiveData(id) is { } news)
            {
                guildWarNPCList.Find(id)?.UpdateState(news);
            }
        }
    }

    public override void Release() => ClearNPC();

    protected override void AddListener() => Listen(GuildWarManagerEvent.UpdateAllMineLiveData, UpdateNPC);
}
