namespace Practice;

/// <summary>All that outlives the server: the accounts and their roles, and what features keep for everybody.</summary>
public sealed class World : Owner
{
    public List<Role> Roles { get; set; } = [];

    /// <summary>Seconds since 1970.</summary>
    public int Opened { get; set; }

    /// <summary>Begins at the second when the world opened: clients keep things by these numbers, so a new world uses none of an older one.</summary>
    public long NextRoleId { get; set; }

    /// <summary>For stacks and pieces of equipment.</summary>
    public long NextThingId { get; set; } = 1;

    internal void Open(int second)
    {
        if (Opened == 0)
        {
            Opened = Roles.Count == 0 ? second : Roles.Min(role => role.Created);
        }

        NextRoleId = Math.Max(NextRoleId, Opened);
    }

    public IEnumerable<Role> RolesOf(string account) => Roles.Where(role => role.Account == account);

    public Role? Find(string name) => Roles.Find(role => role.Name == name);

    public Role? Find(long id) => Roles.Find(role => role.Id == id);
}
