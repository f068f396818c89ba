#nullable enable
using System.Numerics;
using Engine;
using Game;
using GameData;
using Package;
using IncidentType = Package.RandomIncidentType.IncidentType;
using Vector2 = System.Numerics.Vector2;

namespace Play;

/// <summary>Explores the ball as a player does, by presses on its blocks.</summary>
/// <param name="end">ends the fight that the player is in: won or lost</param>
public sealed class BallRoad(Person player, Action<bool> end)
{
    private const int Seconds = 60;

    public static BallElement Ball => BallElement.Instance!;

    private static ElementInstanceManager Manager => ElementInstanceManager.Instance;

    private static ElementCopyLoginPush Known => Manager.m_elementCopyLoginPush!;

    /// <summary>Where a block is on the screen. Presses meet the ball a little above the blocks' own places.</summary>
    public static Vector2 PlaceOf(BallElementItem block)
    {
        var camera = CamerasMgr.Camera2RTCommon;
        var point = camera.WorldToScreenPoint(Vector3.Lerp(Ball.Transform.Position, block.Transform.Position, Ball.GetComponent<SphereCollider>()!.Radius));
        return new Vector2(point.X * Screen.Width / camera.PixelWidth, point.Y * Screen.Height / camera.PixelHeight);
    }

    public void WaitForBall()
    {
        player.WaitFor("the ball", () => player.Find("ElementInstanceUI") is not null && player.Find("LoadingUI") is null && !InstanceManager.IsCurrentInBattle, Seconds);
        player.Step(25);
    }

    public void Press(string block)
    {
        player.ClickAt(PlaceOf(Ball.Find(block)!));
        player.Step(20);
    }

    /// <summary>To the nearest block that is new, over known ones, and through a fight if somebody holds it.</summary>
    public void ExploreNext()
    {
        var way = FindWay();
        foreach (var block in way)
        {
            player.Click("BtnShowActor", "ElementInstanceUI");
            player.Step(30);
            Press(block);
            if (Manager.GetBlockInfo(block) is { isChallenge: false, incidentType: IncidentType.MONSTER or IncidentType.MINE } held)
            {
                player.Click("BtnFight", held.incidentType == IncidentType.MINE ? "ElementInstanceMineDetailUI" : "ElementInstanceMonsterMeet");
                Win();
            }
            player.WaitFor($"the figure on {block}", () => Known.lastBlock == block && !Manager.m_isActorMoving);
            player.Step(30);
            CloseFinds();
        }
    }

    public void Win()
    {
        EndFight(true);
        player.WaitFor("what it has brought", () => player.Find("ElementInstanceSettleUI") is not null, Seconds);
        player.Click("BtnQuit", "ElementInstanceSettleUI");
        WaitForBall();
    }

    public void EndFight(bool isWon)
    {
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.Element && player.Find("BattleUI") is not null, Seconds);
        player.Step(30);
        end(isWon);
    }

    public void CloseFinds()
    {
        foreach (var view in (string[])["ElementInstanceRewardUI", "ElementInstanceMineDetailUI"])
        {
            (UIManagerControl.Instance.IsOpen(view) ? UIManagerControl.Instance.GetUIIfExist(view) : null)?.Close();
        }
        player.Step(10);
    }

    private static List<string> FindWay()
    {
        var ways = new Queue<List<string>>([[Known.lastBlock]]);
        var seen = new HashSet<string> { Known.lastBlock };
        while (ways.TryDequeue(out var way))
        {
            foreach (var block in DataReader<YBanKuaiSuoYin>.Get(way[^1])!.around.Where(seen.Add))
            {
                List<string> longer = [.. way, block];
                switch (Manager.GetBlockInfo(block))
                {
                    case { isChallenge: true }:
                        ways.Enqueue(longer);
                        break;
                    case { incidentType: not IncidentType.ROADBLOCK }:
                        return longer[1..];
                }
            }
        }
        throw new InvalidOperationException("nothing new can be reached");
    }
}
