/*
 * Plays two small games through the client and checks that their progress outlasts a restart. Play
 * makes the role on the server, enters both games by way of the tasks and writes the result of
 * Describe to the memory file. ComeBack, run later against the restarted pair, logs in to the same
 * account and compares a new description with that file. So Play must have finished before
 * ComeBack can run.
 */
using Game;
using Play;
using Practice;

namespace Drive;

/// <summary>
/// Ten blocks of the ball and a game of mushrooms, both entered by the day's tasks. Then the client and the server start anew,
/// and everything must be as it was.
/// </summary>
/// <param name="memory">the file in which the first half leaves how far the player has come</param>
internal sealed class GamesRoad(Person player, Road road, RunningServer server, string memory)
{
    private const string Account = "games";
    private const int Blocks = 10;

    private static ElementInstanceManager Manager => ElementInstanceManager.Instance;

    public void Play()
    {
        server.Do(server =>
        {
            var role = RoleCreation.Make(server, Account, "江南客", 4);
            (role.Level, role.Logins) = (20, 1);
        });
        TownRoad.RefuseOffers();
        road.EnterAgain(Account);
        player.FollowTask("没有边角的图");
        // The ball road gets a way to end a fight with a given result directly on the server; it
        // takes the first player there, who must be in a fight at that moment.
        var ball = new BallRoad(player, isWon => server.Do(server => server.Feature<Fights>().Of(server.Players[0])!.End(isWon)));
        ball.WaitForBall();
        road.Take("ball");
        for (var block = 1; block <= Blocks; block++)
        {
            // Odd blocks wait 0.6 seconds and even ones not at all. The last block, 10, is even,
            // so the mushrooms begin without a delay.
            server.Data.Faults.Delay = TimeSpan.FromSeconds(block % 2 * 0.6); // also on a slow server
            ball.ExploreNext();
            road.Take($"block {block}");
        }
        UIStackManager.Instance.PopTownUI();
        player.Step(30);
        HitMushrooms();
        File.WriteAllText(memory, Describe());
    }

    public void ComeBack()
    {
        TownRoad.RefuseOffers();
        road.EnterAgain(Account);
        Road.Compare(memory, Describe());
    }

    private void HitMushrooms()
    {
        player.FollowTask("敲蘑菇");
        player.Click("BtnEnter", "MushroomHitStartUI");
        player.WaitFor("the game", static () => MushroomHitUI.Instance is { Status: MushroomHitUI.MushroomHitStatus.Start });
        // When no mushroom is grown, the loop only steps on; the steps are what lets the game
        // reach its end.
        while (MushroomHitUI.Instance!.Status != MushroomHitUI.MushroomHitStatus.End)
        {
            if (MushroomHitUI.Instance.FindGrown() is { } mushroom)
            {
                player.Click(mushroom);
            }
            player.Step(3);
        }
        player.WaitFor("the result", () => player.Find("MushroomHitEndUI") is not null);
        player.Step(90);
        road.Take("mushrooms");
        player.Click("BtnExit", "MushroomHitEndUI");
        player.WaitFor("the games left", static () => MushroomHitManager.Instance.gameTimes == 1);
    }

    private string Describe()
    {
        // The number of games left is asked for anew, and the steps give the answer time to arrive
        // before it is read.
        MushroomHitManager.Instance.SendGetHitMouseInfoReq();
        player.Step(30);
        var ball = Manager.m_elementCopyLoginPush!;
        // The blocks are sorted as text, so a different order in the list after the restart
        // doesn't count as a difference.
        return $"on {ball.lastBlock} with {ball.exploreEnergy} steps left, {ball.activateBlocks.Count(static block => block.isChallenge)} of {ball.activateBlocks.Count} blocks explored\n"
            + $"{string.Join(' ', ball.activateBlocks.Select(static block => $"{block.blockId}:{block.incidentType}{block.incidentTypeId}").Order())}\n"
            + $"games of mushrooms left: {MushroomHitManager.Instance.gameTimes}";
    }
}
