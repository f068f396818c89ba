namespace Practice;

/// <summary>All that outlives the server: the accounts and their roles, and what features keep for everybody.</summary>
public sealed class World : Owner
{
    public List<Role> Roles { get; set; } = [];
    public long NextRoleId { get; set; } = 100001;

    public IEnumerable<Role> RolesOf(string account) => Roles.Where(role => role.Account == account);

    public Role? Find(string name) => Roles.Find(role => role.Name == name);

    public Role? Find(long id) => Roles.Find(role => role.Id == id);
}
