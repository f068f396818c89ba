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
            player.Step(20); // two quick presses count as one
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
            case PreviewDoor.DoorType.Elite:
                Push(door);
                InvitePartner();
                player.Click("ChallengeBtn", "SlayChallengeUI");
                Fight(InstanceType.SlaySpireElite);
                break;
            default:
                Push(door);
                Fight(kind switch
                {
                    PreviewDoor.DoorType.Cart => InstanceType.SlaySpireTramCar,
                    PreviewDoor.DoorType.Defence => InstanceType.SlaySpireDZ,
                    _ => InstanceType.SlaySpire,
                });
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

    public void GoToFloor(int floor)
    {
        player.Click($"{floor}", "LevelList");
        player.WaitFor($"floor {floor}", () => Tower.CurrentSelect == floor);
        player.Step(20);
    }

    /// <summary>Takes an ore point below from somebody of the world, by a fight.</summary>
    public void TakeOre()
    {
        for (var floor = Tower.CurrentLevel - 1; floor > 0; floor--)
        {
            GoToFloor(floor);
            foreach (var door in Tower.DoorInfos.Where(static door => door.status == (int)PreviewDoor.DoorState.PlayerOccupy).ToList())
            {
                Push(door.index);
                player.WaitFor("the ore point", () => player.Find("SlayResTipUI") is not null);
                player.Step(20);
                if (player.Find("PlunderBtn", "SlayResTipUI") is not null)
                {
                    player.Click("PlunderBtn", "SlayResTipUI");
                    Fight(InstanceType.SlaySpirePVP);
                    WaitForDoors();
                    return;
                }
                player.Click("CloseBtn", "SlayResTipUI");
                player.Step(20);
            }
        }
        throw new TimeoutException("nobody holds an ore point");
    }

    /// <summary>The button of a door.</summary>
    public void Push(int door) => player.Click("BtnLeft", $"PreviewDoor{door}");

    public void InvitePartner()
    {
        player.Step(20);
        player.Click("HeadIcon", "SlayChallengeUI");
        player.Step(20);
        player.ClickText("邀 请", "InviteButton"); // who was asked lately has seconds there instead
        player.WaitFor("a partner", () => player.Find("InviteUI") is null && player.Find("NameRoot", "SlayChallengeUI") is not null);
    }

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

    private void Fight(InstanceType type)
    {
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == type && player.Find("BattleUI") is not null, Seconds);
        player.Step(60);
        win();
        player.WaitFor("the result", () => player.Find("CommonBattlePassUI") is not null, Seconds);
        player.Step(40);
        player.Click("BtnExit", "CommonBattlePassUI");
        player.WaitFor("the tower", () => player.Find("SlaySpireUI") is not null && player.Find("LoadingUI") is null, Seconds);
    }
}
