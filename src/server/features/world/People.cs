using GameData;

namespace Practice;

/// <summary>
/// Practice people: full roles whom nobody plays. They stroll through the towns, and are there to be met, beaten and
/// befriended by whoever plays alone.
/// </summary>
public sealed class People(PracticeServer server) : IFeature
{
    /// <summary>The group of points of a map among which they stroll.</summary>
    private const int Stroll = 20;

    private const int Surnames = 630001;
    private const int NamesOfMen = 631001;
    private const int NamesOfWomen = 632001;
    private const int MaleCareer = 4;

    /// <summary>A kind of fashion.</summary>
    private const int Clothes = 1;

    /// <summary>The strongest of them.</summary>
    private const int TopLevel = 40;

    /// <summary>Seconds that they stand about.</summary>
    private const int ShortestRest = 4;
    private const int LongestRest = 18;

    /// <summary>Centimetres; who has further to go is there too late for the next way.</summary>
    private const float LongestWay = 2500;

    /// <summary>Makes those who are missing, and lets them all go about.</summary>
    public void Wake(int count)
    {
        var people = server.World.Roles.Where(role => !role.IsPlayed).ToList();
        bool hasTowns = server.Content.Points(Towns.First, Stroll).Count > 0; // a server on its own knows no places
        while (people.Count < count && hasTowns)
        {
            people.Add(Make(people.Count, count));
        }
        server.Feature<GuildPeople>().Settle(people);
        people.ForEach(Rest);
    }

    private Role Make(int index, int count)
    {
        var careers = server.Content.All<RoleCreate>();
        int career = careers[index % careers.Count].profession;
        var role = new Role
        {
            Id = server.World.NextRoleId++,
            Name = FindName(career),
            Career = career,
            Created = server.Time.Second,
            Level = 1 + (TopLevel - 1) * index / Math.Max(1, count - 1),
            Map = FindHome(index),
        };
        (role.X, role.Y) = server.Random.Pick(server.Content.Points(role.Map, Stroll));
        server.Answers.Create(role);
        Outfit(role);
        Adorn(role);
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

    /// <summary>The best that its level can wear, in any quality.</summary>
    private void Outfit(Role role)
    {
        var pieces = server.Content.All<zZhuangBeiPeiZhiBiao>().Where(row => row.occupation == role.Career && row.level <= role.Level);
        foreach (var part in pieces.GroupBy(row => row.position))
        {
            int level = part.Max(row => row.level);
            var row = server.Random.Pick([.. part.Where(row => row.level == level)]);
            Wearing.Wear(role, role.Own<Wardrobe>().Part(row.position), server.Things.Give(role, row.id)[0].uId);
        }
    }

    /// <summary>The higher, the finer.</summary>
    private void Adorn(Role role)
    {
        if (server.Content.All<ChengHao>().Take(role.Level / 4).ToList() is { Count: > 0 } titles)
        {
            role.Own<OwnedTitles>().Worn = server.Random.Pick(titles).id;
        }
        if (role.Level >= 12 && server.Content.All<Pet>() is { Count: > 0 } pets)
        {
            var pet = role.Own<Companion>();
            (pet.Id, pet.Pet, pet.Star) = (server.World.NextThingId++, (int)server.Random.Pick(pets).id, 1 + role.Level / 20);
        }
        if (role.Level >= 18 && server.Content.All<ZuoQiDengJie>() is { Count: > 0 } mounts)
        {
            int kind = server.Random.Pick(mounts).type;
            var owned = role.Own<OwnedMounts>();
            owned.All.Add(new OwnedMount { Kind = kind, Level = role.Level });
            (owned.Active, owned.Ridden) = (kind, server.Random.Next(2) * kind);
        }
        if (role.Level >= 20 && server.Content.All<wings>() is { Count: > 0 } wings)
        {
            role.Own<WornWing>().Wing = server.Random.Pick(wings).id;
        }
        if (role.Level >= 24 && server.Random.Next(3) == 0
            && server.Content.All<ShiZhuangXiTong>().Where(row => row.career == role.Career && row.kind == Clothes).ToList() is { Count: > 0 } costumes)
        {
            role.Own<OwnedFashions>().Worn[Clothes] = server.Random.Pick(costumes).ID;
        }
        if (role.Level >= 30)
        {
            var ornaments = role.Own<WornOrnaments>();
            ornaments.Ids.AddRange(new int[WornOrnaments.Kinds]);
            foreach (var kind in server.Content.All<Magic>().GroupBy(row => row.type).Where(kind => kind.Key is >= 1 and <= WornOrnaments.Kinds))
            {
                ornaments.Ids[kind.Key - 1] = server.Random.Pick([.. kind]).id;
            }
        }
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
