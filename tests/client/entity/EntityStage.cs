/*
 * Sets up and tears down what entity tests share: a headless engine, a few tables, input, the
 * network service and a log. Its static helpers build server records for fighters and townspeople
 * and put the player's role into the world. Tests create one stage each, call CreateSelf when they
 * need the role, and dispose the stage at the end, since most of the state lives in singletons.
 */
using GameData;
using Package;

namespace Game.Tests;

/// <summary>A world without a picture, for entities that hear the server and have actors where a test gives them some.</summary>
public sealed class EntityStage : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public EntityStage()
    {
        TimerHeap.Clear(); // the clock of this world begins at 0
        Tables.Fill(new AvatarModel { id = 1, icon = 11, speed = 500, RotateSpeed = 720 });
        Tables.Fill(new RoleCreate { profession = 4, modle = 1 });
        new SceneObject("Input").AddComponent<XInputManager>();
        // The packet registry is static, so it is filled by whichever stage comes first and left
        // alone by later ones.
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        NetworkService.Instance.Init();
    }

    public LogRecorder Log { get; } = new();

    public static MapObjInfo Fighter(MapObjectType.ENUM kind, long id, long hp = 100, int camp = 1) => new()
    {
        objType = MapObjectType.ENUM.Soldier,
        id = id,
        name = "Fighter" + id,
        battleInfo = new BattleBaseInfo
        {
            wrapType = kind,
            camp = camp,
            publicBaseInfo = new PublicBaseInfo { HpLmt = hp },
            battleBaseAttr = new BattleBaseAttr { Hp = hp },
        },
    };

    /// <summary>
    /// Type 4 matches the profession in the RoleCreate table above, which leads to model 1.
    /// </summary>
    public static MapObjInfo Townsman(long id) => new() { objType = MapObjectType.ENUM.Role, id = id, typeId = 4, name = "Townsman" + id };

    public static EntitySelf CreateSelf(long id = 1)
    {
        var self = new EntitySelf { ID = id };
        // The world has to know its role before OnEnterField runs.
        EntityWorld.Instance.EntSelf = self;
        self.OnEnterField();
        return self;
    }

    /// <param name="step">does what a frame does besides</param>
    public void Pass(double seconds, Action<float> step)
    {
        const float Frame = 0.05f;
        // Rounds to whole frames: 0.12 s gives two and 0.13 s gives three. Half a frame of slack
        // also keeps rounding errors from adding one.
        for (; seconds > Frame / 2; seconds -= Frame)
        {
            host.Step(Frame);
            TimerHeap.Tick();
            step(Frame);
        }
    }

    public void Dispose()
    {
        EntityWorld.Instance.Release();
        BillboardManager.Instance.Release();
        NetworkService.Instance.Release();
        TimerHeap.Clear();
        Log.Dispose();
        host.Dispose();
        Tables.Restore();
    }
}
