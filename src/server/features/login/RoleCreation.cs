/*
 * Creates roles on request. Create takes the first fault among account, career and name; without
 * one, Make builds the role, lets the features add to it and puts it into the world. Make checks
 * nothing itself, so whoever calls it must have checked the name and career before.
 */
namespace Practice;

public sealed class RoleCreation : IFeature
{
    private const int LongestName = 16;

    /// <summary>No name may contain one of these, in whatever case.</summary>
    public List<string> ForbiddenWords { get; } = ["admin", "gamemaster", "system"];

    public void Register(Answers on) => on.Opening<CreateRoleReq>(Create);

    /// <summary>Why nobody can take this name; 0 when somebody can.</summary>
    public int FindFault(World world, string name) =>
        !IsAllowed(name) ? Status.ILLEGALITY_NAME
        : world.Find(name) != null ? Status.ROLE_NAME_HAS_EXIST
        : 0;

    private void Create(Player player, CreateRoleReq ask)
    {
        var world = player.Server.World;
        // The order matters: a missing account is reported before an unknown career, and the name
        // is looked at last. The value 0 stands for no fault.
        int refused =
            player.Account == null ? Status.SECURITY_ERROR
            : player.Server.Content.Row<RoleCreate>(ask.typeId) == null ? Status.TYPE_ID_ERROR
            : FindFault(world, ask.roleName);
        if (refused != 0)
        {
            player.Refuse<CreateRoleRes>(refused);
            return;
        }
        var role = Make(player.Server, player.Account!, ask.roleName, ask.typeId);
        player.Send(new CreateRoleRes { info = player.Server.Records.Brief(role) });
    }

    /// <summary>With all that a new role begins with.</summary>
    public static Role Make(PracticeServer server, string account, string name, int career)
    {
        var (x, y) = server.Content.Arrival(Towns.First);
        // Taking the id also moves NextRoleId on, so the next role gets the following number.
        var role = new Role
        {
            Id = server.World.NextRoleId++,
            Account = account,
            Name = name,
            Career = career,
            Created = server.Time.Second,
            Map = Towns.First,
            X = x,
            Y = y,
            Purse = { [Currency.Energy] = 120, [Currency.Gold] = 1000, [Currency.Diamond] = 100 },
        };
        // Runs before the role joins the world. If it throws, the role is not added, though its id
        // stays used.
        server.Answers.Create(role);
        server.World.Roles.Add(role);
        return role;
    }

    /// <summary>
    /// A name of 16 characters passes and one of 17 does not. Forbidden words count anywhere inside
    /// the name, so "MySystem7" is refused because of "system".
    /// </summary>
    private bool IsAllowed(string name) =>
        !string.IsNullOrWhiteSpace(name)
        && name.Length <= LongestName
        && !name.Any(char.IsControl)
        && !ForbiddenWords.Exists(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
}
