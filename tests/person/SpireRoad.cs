using Game;

namespace Play;

/// <summary>Climbs the tower as a player does: a look behind the doors, then through one of them.</summary>
/// <param name="win">ends a fight that the player is in</param>
public sealed class SpireRoad(Person player, Action win)
{
    private const int Seconds = 60;

    private static SlaySpireManager Tower => SlaySpireManager.Instance;

    public void Enter()
    {
        player.Click("SlaySpireButton", "TownUI");
        WaitForDoors();
    }

    /// <summary>What is behind a door, as the server numbers it. Looks beyond the free ones are paid for.</summary>
    public int LookBehind(int door)
    {
        var isFree = Tower.ProphesyTimes > 0;
        if (Tower.DoorInfos[door].status == (int)PreviewDoor.DoorState.Prophesy)
        {
            Push(door);
            if (!isFree)
            {
                player.Click("BtnRight", "DialogBoxUI");
            }
            player.WaitFor("a look behind the door", () => Tower.DoorInfos[door].status == (int)PreviewDoor.DoorState.Challenge);
        }
        return Tower.DoorInfos[door].doorType;
    }

    /// <summary>Up the stairs behind it, if it takes several games at the door.</summary>
    public void GoThrough(int door)
    {
        var floor = Tower.CurrentLevel;
        var kind = (PreviewDoor.DoorType)LookBehind(door);
        switch (kind)
        {
            case PreviewDoor.DoorType.Treasure:
                Push(door);
                player.Click("BoxIcon", "SlayTreasureBox");
                TakePrize();
                break;
            case PreviewDoor.DoorType.Gestures:
                PlayUntilWon(door, floor);
                break;
            default:
                Fight(door);
                break;
        }
        player.WaitFor("the next floor", () => Tower.CurrentLevel == floor + 1);
        WaitForDoors();
    }

    public void WaitForDoors()
    {
        player.WaitFor("the doors", () => player.Find("PreviewDoor0", "SlaySpireUI") is not null && Tower.CurrentSelect == Tower.CurrentLevel, Seconds);
        player.Step(20);
        if (player.Find("RewardDisplay") is not null)
        {
            player.Click("ConfirmBtn", "RewardDisplay");
            player.Step(10);
        }
    }

    /// <summary>The button of a door.</summary>
    public void Push(int door) => player.Click("BtnLeft", $"PreviewDoor{door}");

    private void PlayUntilWon(int door, int floor)
    {
        while (Tower.CurrentLevel == floor)
        {
            Push(door);
            player.Click("Hand2", "SlayCaiQuan");
            player.Click("ConfirmBtn", "SlayCaiQuan");
            player.WaitFor("the other hand", static () => SlayCaiQuanUI.Instance is { IsAbleToClose: true });
            player.Step(20);
            player.Click("ConfirmBtn", "SlayCaiQuan");
            player.Step(10);
        }
        TakePrize();
    }

    private void TakePrize()
    {
        player.WaitFor("the prize", () => player.Find("RewardUI") is not null);
        player.Step(20);
        player.Click("BtnGet", "RewardUI");
    }

    private void Fight(int door)
    {
        Push(door);
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType is InstanceType.SlaySpire or InstanceType.SlaySpireDZ or InstanceType.SlaySpireTramCar && player.Find("BattleUI") is not null, Seconds);
        player.Step(60);
        win();
        player.WaitFor("the result", () => player.Find("CommonBattlePassUI") is not null, Seconds);
        player.Step(40);
        player.Click("BtnExit", "CommonBattlePassUI");
        player.WaitFor("the tower", () => player.Find("SlaySpireUI") is not null && player.Find("LoadingUI") is null, Seconds);
    }
}
