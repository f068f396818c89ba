using System.Numerics;
using Engine;
using Game;
using Play;

namespace Drive;

/// <summary>Enters the yard and fights its waves with the keys of a player.</summary>
internal sealed class YardFight(Person player, DesktopHand hand, Action<string> take)
{
    private const int Yard = 10198;

    /// <summary>Metres from which a blow hits.</summary>
    private const float Reach = 2.2f;

    private static readonly Key[] Skills = [Key.J, Key.U, Key.I];

    private readonly HashSet<Key> held = [];
    private bool? hasWon;
    private int turns;

    public void Play()
    {
        void onFinish(bool isWon) => hasWon = isWon;
        EventDispatcher.AddListener<bool>(LocalInstanceEvent.LocalInstanceFinish, onFinish);
        Enter();
        take("yard");
        var wave = 0;
        while (hasWon == null)
        {
            if (LocalInstanceHandler.Instance.CurrentBatch != wave && Near() is { } first && first.Length() < Reach)
            {
                wave = LocalInstanceHandler.Instance.CurrentBatch;
                Fight(6);
                take($"wave-{wave}");
            }
            Fight(1);
        }
        Steer(Vector3.Zero);
        take(hasWon == true ? "won" : "lost");
        player.Step(45);
        take("after-the-fight");
        EventDispatcher.RemoveListener<bool>(LocalInstanceEvent.LocalInstanceFinish, onFinish);
    }

    private void Enter()
    {
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0 && player.Find("BattleUI") is not null);
    }

    private void Fight(int moments)
    {
        for (; moments > 0; moments--)
        {
            var way = Near() ?? Vector3.Zero;
            Steer(way.Length() > Reach ? way : Vector3.Zero);
            if (way != Vector3.Zero && way.Length() <= Reach)
            {
                var key = ++turns % 6 == 0 ? Skills[turns / 6 % Skills.Length] : Key.K;
                hand.Press(key);
                player.Step(2);
                hand.Release(key);
            }
            player.Step(4);
        }
    }

    /// <summary>The way to the nearest enemy.</summary>
    private static Vector3? Near() => EntityWorld.Instance.GetEntities<EntityMonster>().Values
        .Where(static monster => monster is { IsDead: false, Actor: not null })
        .Select(static monster => (Vector3?)((monster.Actor!.FixTransform.Position - EntityWorld.Instance.TraSelf!.Position) with { Y = 0 }))
        .MinBy(static way => way!.Value.Length());

    /// <summary>Holds the arrows that lead there on the screen.</summary>
    private void Steer(Vector3 way)
    {
        var camera = CamerasMgr.CameraMain.Transform;
        var right = Vector3.Dot(way, camera.Right);
        var ahead = Vector3.Dot(way, Vector3.Normalize(camera.Forward with { Y = 0 }));
        var most = Math.Max(Math.Abs(right), Math.Abs(ahead)) * 0.4f;
        Hold(Key.Right, right > most);
        Hold(Key.Left, -right > most);
        Hold(Key.Up, ahead > most);
        Hold(Key.Down, -ahead > most);
    }

    private void Hold(Key key, bool isHeld)
    {
        if (isHeld && held.Add(key))
        {
            hand.Press(key);
        }
        else if (!isHeld && held.Remove(key))
        {
            hand.Release(key);
        }
    }
}
