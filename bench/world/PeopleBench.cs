/*
 * Measures the frame time of a client in the first town with 0, 50, 100 and 200 other people
 * there. One game with 200 people serves all rounds: Gather spreads the roles on the server, the
 * player is moved into the town again, and the client is given time to show everyone. Only then
 * does WalkAll send them off, so that they are on their way while Measure runs.
 */
using Engine;
using Game;
using Practice;

/// <summary>A frame of the game in a town full of people who walk about, without drawing. Wants built content.</summary>
internal static class PeopleBench
{
    public static void Run()
    {
        using var game = new BenchedGame(HostOptions.Headless, 200);
        var (server, player) = (game.Server, game.Player);
        foreach (var count in new[] { 0, 50, 100, 200 })
        {
            server.Do(() => Gather(server, count));
            AOIService.MaxCounter = count;
            server.Do(() => server.Feature<Towns>().Move(server.Playing(BenchedGame.RoleId)!, Towns.First));
            player.Step(60);
            // Waits until at least that many others have an actor, not just an entity; with 0 only
            // the loading counts.
            player.WaitFor("the people", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null
                && EntityWorld.Instance.GetEntities<EntityCityPlayer>().Values.Count(other => other.Actor) >= count, 60);
            player.Step(200);
            server.Do(() => WalkAll(server));
            player.Step(20);
            BenchedGame.MoveUnseen();
            Measure(game, count);
        }
    }

    /// <summary>So many of them are in the first town, the others elsewhere.</summary>
    private static void Gather(PracticeServer server, int count)
    {
        var places = server.Content.Points(Towns.First, 20);
        // The index counts only roles nobody plays, so with 50 the roles 0 to 49 go to the town
        // and the rest to map 0. Places are reused in turn when there are more roles than points.
        foreach (var (role, i) in server.World.Roles.Where(role => !role.IsPlayed).Select((role, i) => (role, i)))
        {
            role.Map = i < count ? Towns.First : 0;
            (role.X, role.Y) = places[i % places.Count];
        }
    }

    private static void WalkAll(PracticeServer server)
    {
        var places = server.Content.Points(Towns.First, 20);
        foreach (var role in server.World.Roles.Where(role => !role.IsPlayed && role.Map == Towns.First))
        {
            // Only places more than 1,500 away are picked, so the walk is long enough to last
            // through the measurement.
            server.Feature<Towns>().Walk(role, server.Random.Pick([.. places.Where(place => float.Hypot(place.X - role.X, place.Y - role.Y) > 1500)]));
        }
    }

    private static void Measure(BenchedGame game, int count)
    {
        var (milliseconds, slow, kilobytes) = game.Measure();
        // Counted after the measured frames, so the printed number shows whether people really
        // walked until the end.
        var walking = EntityWorld.Instance.GetEntities<EntityCityPlayer>().Values.Count(other => other.Actor?.CurActionStatus == "run");
        Console.WriteLine(
            $"{count} people, {ActorVisibleManager.Instance.StatisticsShowPeople} shown, {walking} still walking: {milliseconds:0.00} ms a frame, 1 in 20 above {slow:0.00} ms, {kilobytes:0.0} kB");
    }
}
