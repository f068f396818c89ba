using Engine;
using Game;
using GameData;
using Play;

namespace Drive;

/// <summary>
/// Wins the first stage with each career by keys. The first career plays on: once more with the role fighting by itself, once
/// losing by not striking, and then the other stages, on the levels that quests bring on the way.
/// </summary>
internal sealed class StoryFights(Person player, DesktopHand hand, Road road, RunningServer server)
{
    private const int FirstStage = 10101;

    private readonly KeyFighter fighter = new(player, hand);
    private string who = "";
    private int stage;

    /// <param name="careers">some of them; none for all</param>
    public void Play(string[] careers)
    {
        road.Launch();
        foreach (var (career, number) in new[] { ("sword", 1), ("lance", 2), ("spirit", 3) }.Where(each => careers.Length == 0 || careers.Contains(each.Item1)))
        {
            (who, stage) = (career, FirstStage);
            road.LogIn(career);
            MakeRole(number);
            WaitForFight();
            Win(() => fighter.Fight(1));
            ReturnToTown();
            if (number == 1)
            {
                FightAgain();
                PlayOn();
            }
            ClientApp.Instance.ReInit();
        }
    }

    private void FightAgain()
    {
        InstanceManager.AILimitLevel = 1;
        OpenStage();
        WaitForFight();
        player.Click("BtnAuto");
        Win(() => player.Step(5));
        ReturnToTown();

        OpenStage();
        WaitForFight();
        Dawdle();
        player.Step(60);
        Take("lost");
        player.Click("BtnExit", "BattleLoseUI");
        player.WaitFor("the map", () => player.Find("InstanceSelectUI") is not null && player.Find("LoadingUI") is null, 40);
        player.Step(30);
        Take("back-at-the-map");
    }

    private void PlayOn()
    {
        foreach (var next in (ReadOnlySpan<int>)[10102, 10103, 10104])
        {
            stage = next;
            server.Do(server => Commands.Grow(server.Players[0], server.Content.Row<ZhuXianPeiZhi>(next)!.minLv + 1));
            player.Step(60);
            CloseLevels();
            OpenStage();
            WaitForFight();
            Win(() => fighter.Fight(1));
            ReturnToTown();
        }
    }

    /// <summary>Walks to the first enemies and up and down among them: a role whose player does nothing fights by itself.</summary>
    private void Dawdle()
    {
        player.Press(Key.Up, 60);
        player.WaitFor("the defeat", () =>
        {
            if (player.Find("BattleUI") is not null)
            {
                player.Press(Key.Left, 8);
                player.Press(Key.Right, 8);
            }
            return player.Find("BattleLoseUI") is not null;
        }, 200);
    }

    private void MakeRole(int number)
    {
        player.WaitFor("the creation of a role", () => player.Find("SelectRoleUI") is not null);
        player.Step(60);
        if (number > 1)
        {
            player.Click($"role_{number}_3");
            player.Step(40);
        }
        player.TypeInto("inputField", who);
        player.Click("btnCreateRole");
    }

    private void WaitForFight()
    {
        player.WaitFor("the fight", () => !player.TurnPage() && InstanceManager.CurrentInstanceDataID == stage && LocalInstanceHandler.Instance.LocalTime > 0 && player.Find("BattleUI") is not null, 60);
        Take("fight");
    }

    private void Win(System.Action fight)
    {
        var court = 0;
        while (player.Find("CommonBattlePassUI") is null)
        {
            fight();
            if (LocalInstanceHandler.Instance.CurrentBatch != court && KeyFighter.IsNearEnemy)
            {
                court = LocalInstanceHandler.Instance.CurrentBatch;
                Take($"court-{court}");
            }
            if (player.Find("BattleLoseUI") is not null)
            {
                throw new TimeoutException($"{who} has lost");
            }
        }
        fighter.Stop();
        var board = BattleBlackboard.Instance;
        Console.WriteLine($"{who} {stage}: {board.FinishTime} seconds, {100 - board.SelfCurrentHPPercentage:0} % of the health lost");
        player.Step(60);
        Take("won");
    }

    private void ReturnToTown()
    {
        player.Click("BtnExit", "CommonBattlePassUI");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null && InstanceManager.CurrentInstanceDataID == 0, 60);
        player.Step(60);
        Take("town");
        CloseLevels();
        PutOnFinds();
    }

    /// <summary>They may wait for other windows.</summary>
    private void CloseLevels()
    {
        for (var quiet = 0; quiet < 4; quiet++)
        {
            if ((player.Find("BtnConfirm", "LevelUpUI") ?? player.Find("BtnConfirm", "PetObtainUI") ?? player.Find("Skip", "PetObtainUI")) is { } confirm)
            {
                player.Click(confirm);
                quiet = 0;
            }
            player.Step(20);
        }
    }

    /// <summary>Cards propose them one by one.</summary>
    private void PutOnFinds()
    {
        for (var most = 8; most > 0 && player.Find("BtnReplace", "TownUI") is { } card; most--)
        {
            Take("find");
            player.Click(card);
            player.Step(40);
            if (player.Find("BtnGet", "RewardUI") is { } thanks)
            {
                player.Click(thanks);
                player.Step(20);
            }
        }
    }

    private void OpenStage()
    {
        if (player.Find("InstanceSelectUI") is null)
        {
            player.Click("FightType", "TownUI");
            player.Step(20);
            player.Click("ItemStory", "BattleTypeUI");
        }
        player.Step(30);
        Take("map");
        player.Click(stage.ToString());
        player.Step(30);
        Take("stage");
        player.Click("BtnEnter", "InstanceDetailUI");
    }

    private void Take(string name) => road.Take($"{who}-{stage}-{name}");
}
