#nullable enable
using Practice;

namespace Game.Tests;

/// <summary>dev only</summary>
[Trait("Takes", "long")]
public sealed class WholeRoadTests
{
    [Fact]
    public void Road()
    {
        using var server = new PracticeServer(new ServerOptions { WorldFile = "/tmp/quests/world.json" });
        server.Do(() =>
        {
            if (server.World.Find(90001L) is null)
            {
                var role = new Practice.Role { Id = 90001, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Purse = { [Currency.Energy] = 120 } };
                typeof(Answers).GetMethod("Create", System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.Invoke(server.Answers, [role]);
                server.World.Roles.Add(role);
            }
            server.World.Find(90001L)!.Purse[Currency.Energy] = 120;
            if (Environment.GetEnvironmentVariable("QUEST") is { } quest)
            {
                var log = server.World.Find(90001L)!.Own<QuestLog>();
                log.Open.Clear();
                log.Main = int.Parse(quest);
            }
        });
        server.Start();
        using var screen = new GameScreen(server);
        screen.EnterTown("ann");
        try
        {
            new Play.TrackerRoad(screen.Player, quest => File.AppendAllText("/tmp/quests/told", DateTime.Now.ToString("HH:mm:ss ") + quest + "\n" + string.Join("\n", screen.TakeErrors()))).Play();
        }
        catch (Exception e)
        {
            File.AppendAllText("/tmp/quests/told", e.Message + "\n" + string.Join("\n", screen.Errors) + "\n");
            throw;
        }
    }
}
