using Play;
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

    private static BallElement Ball => BallRoad.Ball;

    private BallRoad Road => field ??= new BallRoad(screen.Player, isWon => Do((server, _) => server.Feature<Fights>().Of(server.Players[0])!.End(isWon)));

    [Fact]
    public void BlocksAreWonOneAfterTheOtherAndPetsDigInTheMines()
    {
        Open();
        Road.Press("h07");
        Assert.Equal("p01", Manager.m_elementCopyLoginPush!.lastBlock);
        Road.Press("h01");
        screen.Player.WaitFor("the find", () => screen.Shows("ElementInstanceRewardUI"));
        Assert.Equal(("h01", 2), (Manager.m_elementCopyLoginPush.lastBlock, Manager.m_elementCopyLoginPush.exploreEnergy));
        Road.CloseFinds();
        Road.Press("p01");
        screen.Player.WaitFor("the way back, for nothing", () => Manager is { m_isActorMoving: false, m_elementCopyLoginPush: { lastBlock: "p01", exploreEnergy: 2 } });
        Road.Press("h13");
        screen.Player.WaitFor("the bonus", () => screen.Player.WordsOf("TextBuffActor1") is { } words && words.Contains("+5%"));
        Road.Press("p01");
        screen.Player.WaitFor("the way back", () => Manager is { m_isActorMoving: false, m_elementCopyLoginPush.lastBlock: "p01" });

        Road.Press("h04");
        screen.Player.Click("BtnFight", "ElementInstanceMineDetailUI");
        Road.Win();
        Assert.Equal("h04", Manager.m_elementCopyLoginPush.lastBlock);
        screen.Player.Click("BtnChoosePet", "ElementInstanceMineDetailUI");
        screen.Player.Click("Touch", "ElementInstancePetChooseUI");
        screen.Player.Click("BtnConfirm", "ElementInstancePetChooseUI");
        screen.Player.WaitFor("the pet at work", () => Manager.GetMinePet("h04") != null && !screen.Shows("ElementInstanceMineDetailUI"));
        server.Skip(TimeSpan.FromHours(3));
        screen.Player.Click("BtnMines");
        screen.Player.WaitFor("what it has dug out", () => screen.Player.WordsOf("TextProduceValue") == "6");
        screen.Player.Click("BtnGet");
        screen.Player.WaitFor("it in the bag", () => CountThings(78102) >= 6 && screen.Player.WordsOf("TextProduceValue") == "0");
    }

    [Fact]
    public void WithoutEnergyMoreIsForSaleAndALostFightChangesNothing()
    {
        Open();
        Road.Press("h10");
        screen.Player.Click("BtnFight", "ElementInstanceMonsterMeet");
        Road.EndFight(false);
        screen.Player.WaitFor("the defeat", () => screen.Shows("BattleLoseUI"));
        screen.Player.Step(30);
        screen.Player.Click("BtnExit", "BattleLoseUI");
        Road.WaitForBall();
        Assert.Equal(("p01", 2), (Manager.m_elementCopyLoginPush!.lastBlock, Manager.m_elementCopyLoginPush.exploreEnergy));
        Do(role => role.Own<BallProgress>().Energy = 0);
        Manager.m_elementCopyLoginPush.exploreEnergy = 0;
        Road.Press("h13");
        Assert.True(screen.Player.Sees("1/1") || screen.Player.FindText(Words.Of(502309)) != null);
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("24 steps", () => Manager.m_elementCopyLoginPush.exploreEnergy == 24 && Ask(static role => role.Has(Currency.Diamond)) == 80);
        server.Skip(TimeSpan.FromHours(2));
        Assert.Equal(24, Ask(static role => role.Own<BallProgress>().Energy));
        server.Skip(TimeSpan.FromDays(1));
        screen.Player.WaitFor("the next day's refills", () => Manager.m_elementCopyLoginPush.purchaseNum == 0);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1000, 750)]
    public void WhereItIsHeldTheBallFollowsThePointer(int width, int height)
    {
        Screen.SetResolution(width, height, false);
        Open();
        var (hand, block) = (screen.Player.Hand, Ball.Find("p01")!);
        var start = BallRoad.PlaceOf(block);
        hand.Move(start);
        screen.Player.Step();
        hand.Press();
        screen.Player.Step();
        for (var step = 1; step <= 12; step++)
        {
            hand.Move(start + new Vector2(-14, -9) * step);
            screen.Player.Step();
            Assert.InRange(Vector2.Distance(BallRoad.PlaceOf(block), start + new Vector2(-14, -9) * step), 0, 1);
        }
        var held = Ball.Rotation;
        hand.Release();
        screen.Player.Step(6);
        Assert.InRange(Rotations.Angle(held, Ball.Rotation), 0, 4);
        screen.Player.Click("BtnShowActor");
        screen.Player.Step(25);
        Assert.InRange(Vector2.Distance(BallRoad.PlaceOf(block), start), 0, 3);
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

    [Fact]
    public void WhoChangesHisCareerFindsAnotherFigureOnTheBall()
    {
        Open();
        Assert.Contains(Ball.GetComponentsInChildren<Transform>(true), static part => part.SceneObject.Name.StartsWith("ball_boy"));
        screen.Player.Press(Key.Escape);
        screen.Player.WaitFor("the day's tasks", () => screen.Shows("DailyTaskUI"));
        screen.Player.Press(Key.Escape);
        Do(static role => role.Own<CareerBook>().Had = [4, 7]);
        ChangeCareerManager.Instance.SendChangeCareer(7);
        screen.Player.WaitFor("the change", () => screen.Shows("ChangeCareerSuccessUI"));
        ChangeCareerSuccessUIView.Instance!.GetComponent<ChangeCareerSuccessUIViewModel>()!.StopRolling();
        screen.Player.Click("BtnConfirm", "ChangeCareerSuccessUI");
        Open();
        Assert.Contains(Ball.GetComponentsInChildren<Transform>(true), static part => part.SceneObject.Name.StartsWith("ball_girl"));
    }

    private void Open()
    {
        screen.Player.FollowTask("没有边角的图");
        Road.WaitForBall();
    }
}
