using Package;
using Practice;
using IncidentType = Package.RandomIncidentType.IncidentType;
using Role = Practice.Role;
using Vector2 = System.Numerics.Vector2;

namespace Game.Tests;

/// <summary>A player explores the ball: everything that a block can hold lies around the first one.</summary>
[Trait("Takes", "long")]
public sealed class ElementBallTests() : TownGame(
    new Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First, Purse = { [Currency.Diamond] = 100 } },
    static (server, role) =>
    {
        var ball = role.Own<BallProgress>();
        (ball.At, ball.Energy) = ("p01", 3);
        ball.RestsSince = server.Time.Second;
        ball.Blocks = new Dictionary<string, BallBlock>
        {
            ["p01"] = new() { Kind = IncidentType.EMPTY, IsDone = true },
            ["h01"] = new() { Kind = IncidentType.TOOL, Row = 1 },
            ["h04"] = new() { Kind = IncidentType.MINE, Row = 2 },
            ["h07"] = new() { Kind = IncidentType.ROADBLOCK },
            ["h10"] = new() { Kind = IncidentType.MONSTER, Row = 1 },
            ["h13"] = new() { Kind = IncidentType.PLAYERPROPERTY, Row = 1 },
        };
    })
{
    private static ElementInstanceManager Manager => ElementInstanceManager.Instance;

    private static BallElement Ball => BallElement.Instance!;

    [Fact]
    public void BlocksAreWonOneAfterTheOtherAndPetsDigInTheMines()
    {
        Open();
        Press("h07");
        Assert.Equal("p01", Manager.m_elementCopyLoginPush!.lastBlock);
        Press("h01");
        screen.Player.WaitFor("the find", () => screen.Shows("ElementInstanceRewardUI"));
        Assert.Equal(("h01", 2), (Manager.m_elementCopyLoginPush.lastBlock, Manager.m_elementCopyLoginPush.exploreEnergy));
        UIManagerControl.Instance.HideUI("ElementInstanceRewardUI");
        Press("p01");
        screen.Player.WaitFor("the way back, for nothing", () => Manager is { m_isActorMoving: false, m_elementCopyLoginPush: { lastBlock: "p01", exploreEnergy: 2 } });
        Press("h13");
        screen.Player.WaitFor("the bonus", () => screen.Player.WordsOf("TextBuffActor1") is { } words && words.Contains("+5%"));
        Press("p01");
        screen.Player.WaitFor("the way back", () => Manager is { m_isActorMoving: false, m_elementCopyLoginPush.lastBlock: "p01" });

        Press("h04");
        screen.Player.Click("BtnFight", "ElementInstanceMineDetailUI");
        Win();
        Assert.Equal("h04", Manager.m_elementCopyLoginPush.lastBlock);
        screen.Player.Click("BtnChoosePet", "ElementInstanceMineDetailUI");
        screen.Player.Click("Touch", "ElementInstancePetChooseUI");
        screen.Player.Click("BtnConfirm", "ElementInstancePetChooseUI");
        screen.Player.WaitFor("the pet at work", () => Manager.GetMinePet("h04") != null && !screen.Shows("ElementInstanceMineDetailUI"));
        server.Skip(TimeSpan.FromHours(3));
        screen.Player.Click("BtnMines");
        screen.Player.WaitFor("what it has dug out", () => screen.Player.WordsOf("TextProduceValue") == "6");
        screen.Player.Click("BtnGet");
        screen.Player.WaitFor("it in the bag", () => role.Own<Practice.Bag>().Count(78102) >= 6 && screen.Player.WordsOf("TextProduceValue") == "0");
    }

    [Fact]
    public void WithoutEnergyMoreIsForSaleAndALostFightChangesNothing()
    {
        Open();
        Press("h10");
        screen.Player.Click("BtnFight", "ElementInstanceMonsterMeet");
        Fight(false);
        screen.Player.WaitFor("the defeat", () => screen.Shows("BattleLoseUI"), 40);
        screen.Player.Step(30);
        screen.Player.Click("BtnExit", "BattleLoseUI");
        AwaitBall();
        Assert.Equal(("p01", 2), (Manager.m_elementCopyLoginPush!.lastBlock, Manager.m_elementCopyLoginPush.exploreEnergy));
        server.Do(() => role.Own<BallProgress>().Energy = 0);
        Manager.m_elementCopyLoginPush.exploreEnergy = 0;
        Press("h13");
        Assert.True(screen.Player.Sees("1/1") || screen.Player.FindText(GameDataUtils.GetChineseContent(502309)) != null);
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("24 steps", () => Manager.m_elementCopyLoginPush.exploreEnergy == 24 && role.Has(Currency.Diamond) == 80);
        server.Skip(TimeSpan.FromHours(2));
        Assert.Equal(24, role.Own<BallProgress>().Energy);
    }

    [Fact]
    public void WhereItIsHeldTheBallFollowsThePointer()
    {
        Open();
        var (hand, block) = (screen.Player.Hand, Ball.Find("p01")!);
        var start = PlaceOf(block);
        hand.Move(start);
        screen.Player.Step();
        hand.Press();
        screen.Player.Step();
        for (var step = 1; step <= 12; step++)
        {
            hand.Move(start + new Vector2(-14, -9) * step);
            screen.Player.Step();
            Assert.InRange(Vector2.Distance(PlaceOf(block), start + new Vector2(-14, -9) * step), 0, 1);
        }
        var held = Ball.Rotation;
        hand.Release();
        screen.Player.Step(6);
        Assert.InRange(Rotations.Angle(held, Ball.Rotation), 0, 4);
        screen.Player.Click("BtnShowActor");
        screen.Player.Step(25);
        Assert.InRange(Vector2.Distance(PlaceOf(block), start), 0, 3);
    }

    /// <summary>The table of neighbours and the model are written by one program, but at different times.</summary>
    [Fact]
    public void BlocksTouchThoseAroundThem()
    {
        Open();
        foreach (var row in DataReader<GameData.YBanKuaiSuoYin>.DataList)
        {
            var place = Ball.Find(row.ballId)!.Transform.Position;
            var nearest = DataReader<GameData.YBanKuaiSuoYin>.DataList
                .OrderBy(other => Vector3.Distance(place, Ball.Find(other.ballId)!.Transform.Position)).Take(row.pentagon == 1 ? 6 : 7);
            Assert.Equal(nearest.Select(static other => other.ballId).Order(), row.around.Order());
        }
        Assert.Equal((72, 12), (DataReader<GameData.YBanKuaiSuoYin>.DataList.Count, DataReader<GameData.YBanKuaiSuoYin>.DataList.Count(static row => row.pentagon == 1)));
    }

    private void Open()
    {
        LinkNavigationManager.Open(0, "ElementInstanceUI", null, false, UIType.FullScreen);
        AwaitBall();
    }

    private void AwaitBall()
    {
        screen.Player.WaitFor("the ball", () => screen.Shows("ElementInstanceUI") && !screen.Shows("LoadingUI") && !InstanceManager.IsCurrentInBattle, 60);
        screen.Player.Step(20);
    }

    private void Press(string block)
    {
        screen.Player.ClickAt(PlaceOf(Ball.Find(block)!));
        screen.Player.Step(20);
    }

    /// <summary>On the screen; presses meet the ball a little above the blocks' own places.</summary>
    private static Vector2 PlaceOf(BallElementItem block)
    {
        var (camera, ball) = (CamerasMgr.Camera2RTCommon, Ball.GetComponent<SphereCollider>()!);
        var point = camera.WorldToScreenPoint(Vector3.Lerp(Ball.Transform.Position, block.Transform.Position, ball.Radius));
        return new Vector2(point.X * Screen.Width / camera.PixelWidth, point.Y * Screen.Height / camera.PixelHeight);
    }

    private void Fight(bool isWon)
    {
        screen.Player.WaitFor("the fight", () => screen.Shows("BattleUI") && server.Feature<Fights>().Of(server.Players[0]) is { Wave: > 0 }, 60);
        server.Do(() => server.Feature<Fights>().Of(server.Players[0])!.End(isWon));
    }

    private void Win()
    {
        Fight(true);
        screen.Player.WaitFor("what it has brought", () => screen.Shows("ElementInstanceSettleUI"), 40);
        screen.Player.Click("BtnQuit", "ElementInstanceSettleUI");
        AwaitBall();
    }
}
