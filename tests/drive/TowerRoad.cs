using System.Text;
using Game;
using Play;
using Practice;

namespace Drive;

/// <summary>
/// Ten floors of the tower through every kind of door, and an ore point taken from somebody. Then the client and the server start
/// anew, and everything must be as it was.
/// </summary>
/// <param name="memory">the file in which the first half leaves how far the role has come</param>
internal sealed class TowerRoad(Person player, Road road, RunningServer server, string memory)
{
    private const string Account = "tower";
    private const int Level = 36;
    private const int Floors = 10;
    private const int Diamonds = 3;

    private static SlaySpireManager Tower => SlaySpireManager.Instance;

    private SpireRoad Spire => field ??= new SpireRoad(player, Win);

    public void Play()
    {
        server.Do(static server => server.World.Roles.Add(new Practice.Role
        {
            Id = server.World.NextRoleId++,
            Account = Account,
            Name = Account,
            Career = 4,
            Level = Level,
            Logins = 1,
            Created = server.Time.Second,
            Map = Towns.First,
        }));
        TownRoad.RefuseOffers();
        road.EnterAgain(Account);
        server.Do(server =>
        {
            server.Players[0].Give(Diamonds, 500);
            server.Feature<People>().Wake(20);
        });
        Spire.Enter();
        road.Take("tower");
        var missing = new HashSet<int> { 1, 2, 3, 4, 5, 6 };
        while (Tower.CurrentLevel <= Floors)
        {
            var kinds = Enumerable.Range(0, Tower.DoorInfos.Count).ToLookup(Spire.LookBehind);
            road.Take($"floor-{Tower.CurrentLevel}");
            var kind = kinds.Select(static same => same.Key).OrderByDescending(missing.Contains).First();
            missing.Remove(kind);
            Spire.GoThrough(kinds[kind].First());
        }
        if (missing.Count > 0)
        {
            throw new TimeoutException($"no door of kind {string.Join(", ", missing)} on {Floors} floors");
        }
        Spire.TakeOre();
        Spire.GoToFloor(Tower.CurrentDigOre);
        road.Take("ore");
        File.WriteAllText(memory, Describe());
    }

    public void ComeBack()
    {
        road.EnterAgain(Account);
        Spire.Enter();
        Road.Compare(memory, Describe());
    }

    private void Win()
    {
        road.Take($"{InstanceManager.CurrentInstanceType}");
        server.Do(server => server.Feature<Fights>().Of(server.Players[0])!.End(true));
    }

    private static string Describe()
    {
        Tower.CurrentSelectDoor = -1;
        return new StringBuilder()
            .AppendLine($"floor {Tower.CurrentLevel}, {Tower.CurHp} of {Tower.MaxHp} left, {Tower.ChallengeTimes} climbs")
            .AppendLine($"ore on floor {Tower.CurrentDigOre}")
            .ToString();
    }
}
