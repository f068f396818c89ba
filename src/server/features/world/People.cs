namespace Practice;

/// <summary>
/// Practice people: full roles whom nobody plays. They stroll through the towns, and are there to be met, beaten and
/// befriended by whoever plays alone.
/// </summary>
public sealed partial class People(PracticeServer server) : IFeature
{
    /// <summary>The group of points of a map among which they stroll.</summary>
    private const int Stroll = 20;

    private const int Surnames = 630001;
    private const int NamesOfMen = 631001;
    private const int NamesOfWomen = 632001;
    private const int MaleCareer = 4;

    /// <summary>The strongest of them, on the first day.</summary>
    private const int TopLevel = 40;

    /// <summary>So many reach the arena together with a player, as on the first day.</summary>
    private const int Beginners = 3;

    /// <summary>Seconds that they stand about.</summary>
    private const int ShortestRest = 4;
    private const int LongestRest = 18;

    /// <summary>Centimetres; who has further to go is there too late for the next way.</summary>
    private const float LongestWay = 2500;

    private List<Role> All => server.World.Roles.FindAll(static role => !role.IsPlayed);

    public void Register(Answers on) => on.Did += (player, deed) =>
    {
        if (deed.Kind == DeedKind.LevelReached && server.Content.Row<SystemOpen>(SystemID.PVP)?.level is { } first && deed.Id < first && deed.Amount >= first)
        {
            BeginWith(player.Role);
        }
    };

    /// <summary>Makes those who are missing, and lets them all go about.</summary>
    public void Wake(int count)
    {
        LiveOn();
        var people = All;
        bool hasTowns = server.Content.Points(Towns.First, Stroll).Count > 0; // a server on its own knows no places
        while (people.Count < count && hasTowns)
        {
            people.Add(Make(people.Count, 1 + (TopLevel - 1) * people.Count / Math.Max(1, count - 1)));
        }
        people.FindAll(WearsAnothersTitle).ForEach(Entitle);
        server.Feature<GuildPeople>().Settle(people);
        server.Feature<GuildPeople>().CareForGuilds();
        people.ForEach(Rest);
    }

    /// <summary>In an old world the others have outgrown who is new to the arena.</summary>
    private void BeginWith(Role beginner)
    {
        var people = All;
        int like = people.Count(role => role.Level - beginner.Level is 0 or 1);
        for (; people.Count > 0 && like < Beginners; like++)
        {
            var role = Make(people.Count + like, beginner.Level);
            server.Feature<Towns>().ShowAnew(role);
            Rest(role);
        }
    }

    private Role Make(int index, int level)
    {
        var careers = server.Content.All<RoleCreate>();
        int career = careers[index % careers.Count].profession;
        var role = new Role
        {
            Id = server.World.NextRoleId++,
            Name = FindName(career),
            Career = career,
            Created = server.Time.Second,
            Level = level,
            Map = FindHome(index),
        };
        (role.X, role.Y) = server.Random.Pick(server.Content.Points(role.Map, Stroll));
        server.Answers.Create(role);
        Outfit(role);
        Adorn(role, 0);
        server.World.Roles.Add(role);
        return role;
    }

    /// <summary>The first town has a few more than the others.</summary>
    private int FindHome(int index)
    {
        var homes = server.Content.All<ZhuChengPeiZhi>().Select(town => town.scene).Where(scene => server.Content.Points(scene, Stroll).Count > 0).ToList();
        return homes[index % 5 == 0 ? 0 : index % homes.Count];
    }

    private string FindName(int career)
    {
        var (surnames, names) = (server.Content.Names(Surnames), server.Content.Names(career == MaleCareer ? NamesOfMen : NamesOfWomen));
        string name;
        do
        {
            name = server.Random.Pick(surnames) + server.Random.Pick(names);
        }
        while (server.World.Find(name) != null);
        return name;
    }

    private void Rest(Role role) =>
        server.LinkTime.After(TimeSpan.FromSeconds(server.Random.Next(ShortestRest, LongestRest)), () =>
        {
            Walk(role);
            Rest(role);
        });

    /// <summary>Nobody sees them where nobody plays.</summary>
    private void Walk(Role role)
    {
        if (!server.PlayersAt(role.Place).Any())
        {
            return;
        }

        var near = server.Content.Points(role.Map, Stroll).Where(point => float.Hypot(point.X - role.X, point.Y - role.Y) < LongestWay).ToList();
        if (near.Count > 0)
        {
            var (x, y) = server.Random.Pick(near);
            server.Feature<Towns>().Walk(role, (x + server.Random.Next(-150, 150), y + server.Random.Next(-150, 150)));
        }
    }
}
