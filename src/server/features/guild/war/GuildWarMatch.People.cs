namespace Practice;

/// <summary>The practice people of both guilds: where nobody is they go, and where they aren't they lose.</summary>
public sealed partial class GuildWarMatch
{
    /// <summary>Centimetres a second.</summary>
    private const float Pace = 500;

    /// <summary>Centimetres from the middle of a mine.</summary>
    private const int Edge = 260;

    /// <summary>They look around so many seconds before they go on.</summary>
    private const int ShortestLook = 2;
    private const int LongestLook = 9;

    /// <summary>Of the seconds in which both sides are at a mine without a player: somebody falls in one of so many.</summary>
    private const int FallsOnceIn = 6;

    /// <summary>How much a foe deters them, in mines that aren't theirs. It draws every third of them.</summary>
    private const double Caution = 0.6;

    /// <summary>In the order in which they are called.</summary>
    private readonly Dictionary<Guild, List<Role>> people = [];

    /// <summary>Those who are about as far as the players of the two guilds come first.</summary>
    private void CallPeople()
    {
        var members = new[] { Left, Right }.ToDictionary(static guild => guild, guild => server.Feature<Guilds>().People(guild).ToList());
        double level = members.Values.SelectMany(static side => side).Where(static role => role.IsPlayed).Select(static role => role.Level).DefaultIfEmpty(int.MaxValue).Average();
        foreach (var (guild, side) in members)
        {
            people[guild] = [.. side.Where(static role => !role.IsPlayed).OrderBy(role => Math.Abs(role.Level - level))];
        }
        FillPlaces();
    }

    /// <summary>As many on both sides: practice people stand in for players who don't come or have gone, and make room for who does.</summary>
    private void FillPlaces()
    {
        if (IsOver)
        {
            return;
        }

        var players = fighters.Values.Where(static fighter => fighter is { IsThere: true, Role.IsPlayed: true }).ToLookup(static fighter => fighter.Guild);
        int fewest = Setting("FewestPeople");
        int size = Math.Clamp(people.Min(side => side.Value.Count + players[side.Key].Count()), fewest, Math.Max(fewest, Setting("People")));
        foreach (var (guild, side) in people)
        {
            int places = Math.Max(0, size - players[guild].Count());
            side.Take(places).Where(role => Find(role) is not { IsThere: true }).ToList().ForEach(role => Call(role, guild));
            side.Skip(places).Select(Find).OfType<GuildWarFighter>().Where(static fighter => fighter.IsThere).ToList().ForEach(SendHome);
        }
    }

    private void Call(Role role, Guild guild)
    {
        Towns.Remember(role);
        server.Feature<Towns>().Put(role, City, BaseOf(guild), Field);
        Wait(Enter(role, guild));
    }

    private void SendHome(GuildWarFighter fighter)
    {
        if (fighter.Mine != 0)
        {
            ComeUp(fighter);
        }
        Leave(fighter);
        var (map, to) = server.Feature<Towns>().HomeOf(fighter.Role);
        server.Feature<Towns>().Put(fighter.Role, map, to);
    }

    private void LeadPeople()
    {
        foreach (var fighter in fighters.Values.Where(static fighter => fighter is { IsThere: true, IsUp: true, Role.IsPlayed: false }))
        {
            if (fighter.Way.At > server.Time.Second)
            {
                continue;
            }
            if (fighter.Mine == 0 && mines.Find(mine => mine.Id == fighter.Way.Mine) is { } goal)
            {
                if (HasRoom(goal, fighter.Guild))
                {
                    GoDown(fighter, goal);
                }
                Wait(fighter);
            }
            else if (Choose(fighter) is { } next && next.Id != fighter.Mine)
            {
                Walk(fighter, next);
            }
            else
            {
                Wait(fighter);
            }
        }
    }

    private void Wait(GuildWarFighter fighter) => fighter.Way = (0, server.Time.Second + server.Random.Next(ShortestLook, LongestLook));

    /// <summary>What isn't theirs yet and is badly guarded. Who holds a mine against somebody stays.</summary>
    private GuildWarMine? Choose(GuildWarFighter fighter)
    {
        if (mines.Find(mine => mine.Id == fighter.Mine) is { } here && (here.Owner != fighter.Guild || At(here, Other(fighter.Guild)).Count > 0))
        {
            return here;
        }
        double liking = fighter.Role.Id % 3 == 0 ? Caution : -Caution;
        return mines.Where(mine => HasRoom(mine, fighter.Guild)).MaxBy(mine =>
            (mine.Owner == fighter.Guild ? 0 : 1) + liking * At(mine, Other(fighter.Guild)).Count - At(mine, fighter.Guild).Count + server.Random.NextDouble());
    }

    private void Walk(GuildWarFighter fighter, GuildWarMine goal)
    {
        var (role, towns) = (fighter.Role, server.Feature<Towns>());
        if (fighter.Mine != 0)
        {
            ComeUp(fighter);
        }
        var (x, y) = PlaceOf(goal, fighter.Guild);
        fighter.Way = (goal.Id, server.Time.Second + (int)Math.Ceiling(float.Hypot(x - role.X, y - role.Y) / Pace));
        towns.Walk(role, (x, y));
    }

    /// <summary>Before it, on his own side.</summary>
    private (float X, float Y) PlaceOf(GuildWarMine mine, Guild guild) =>
        server.Content.Row<JunTuanZhanCaiJi>(mine.Id)?.CoordinatePoint is [var x, _, var z, ..] ? (x + (guild == Left ? -Edge : Edge), z) : BaseOf(guild);

    private void GoDown(GuildWarFighter fighter, GuildWarMine mine)
    {
        (fighter.Mine, fighter.ResourcesHere, hasChanged) = (mine.Id, 0, true);
        server.Feature<Towns>().Put(fighter.Role, City, PlaceOf(mine, fighter.Guild), -fighter.Role.Id);
        mine.Fight?.Do(() => mine.Fight?.Bring(fighter.Role));
    }

    private void ComeUp(GuildWarFighter fighter)
    {
        var mine = mines.Find(mine => mine.Id == fighter.Mine);
        mine?.Fight?.Do(() => mine.Fight?.Dismiss(fighter.Role));
        (fighter.Mine, hasChanged) = (0, true);
        server.Feature<Towns>().Put(fighter.Role, City, fighter.IsUp ? (fighter.Role.X, fighter.Role.Y) : BaseOf(fighter.Guild), Field);
    }

    /// <summary>Where nobody plays somebody falls now and then, sooner the weaker side.</summary>
    private void Reckon(List<GuildWarFighter> left, List<GuildWarFighter> right)
    {
        if (server.Random.Next(FallsOnceIn) > 0)
        {
            return;
        }

        double share = PowerOf(left) / (PowerOf(left) + PowerOf(right));
        var (winners, losers) = server.Random.NextDouble() < share ? (left, right) : (right, left);
        var loser = server.Random.Pick(losers);
        Fall(loser, server.Random.Pick(winners));
        ComeUp(loser);
        Wait(loser);

        double PowerOf(List<GuildWarFighter> side) => 1.0 + side.Sum(fighter => Keenness.PowerOf(server, fighter.Role));
    }
}
