/*
 * Places markers in the scene for positions and directions of actors, each kind behind a switch of
 * SystemConfig. Both Add methods ask the switch first and load a prefab only then. A position flag
 * goes under the shared FlagPool and is destroyed by a timer, whereas an arrow becomes a child of
 * its actor and stays with it.
 */
namespace Game;

public static partial class PosDirUtility
{
    private const string DirectionFlag = "Flag_MonsterForward";

    private static SceneObject? flagPool;

    public enum PositionFlagType
    {
        Self = 0,
        Player = 1,
        Pet = 2,
        Monster = 3,
    }

    public enum DirectionFlagType
    {
        Self = 0,
        Player = 1,
        Pet = 2,
        Monster = 3,
    }

    /// <summary>How long a position stays marked, in milliseconds.</summary>
    public static int PositionFlagRemainTime { get; set; } = 600;

    public static SceneObject FlagPool
    {
        get
        {
            // Made at first use, and made again if the former one no longer counts as there.
            // KeepOnLoad lets it outlast a change of scene.
            if (!flagPool)
            {
                flagPool = new SceneObject("FlagPool");
                EngineObject.KeepOnLoad(flagPool);
            }
            return flagPool;
        }
    }

    /// <summary>
    /// Players, pets and monsters share one switch; a value outside the enum is never marked.
    /// </summary>
    public static bool CheckPositionFlagEnable(PositionFlagType type) => type switch
    {
        PositionFlagType.Self => SystemConfig.IsSelfSyncPointFlagOn,
        PositionFlagType.Player or PositionFlagType.Pet or PositionFlagType.Monster => SystemConfig.IsPetAndMonsterSyncPointFlagOn,
        _ => false,
    };

    /// <summary>
    /// A player has no picture of its own and gets that of a pet, though its object is named apart
    /// from a pet's.
    /// </summary>
    public static string GetPositionFlagAssetName(PositionFlagType type) => type switch
    {
        PositionFlagType.Self => "Flag_Self",
        PositionFlagType.Monster => "Flag_Monster",
        _ => "Flag_Pet",
    };

    public static string GetPositionFlagObjectName(PositionFlagType type) => type switch
    {
        PositionFlagType.Self => "ZZZFlag_Self",
        PositionFlagType.Player => "ZZZFlag_Player",
        PositionFlagType.Monster => "ZZZFlag_Monster",
        _ => "ZZZFlag_Pet",
    };

    /// <summary>Marks a position for a moment, where that is switched on.</summary>
    public static void AddPositionFlag(PositionFlagType type, Vector3 position)
    {
        // The switch is tested first, so nothing is loaded while it is off. A prefab that can't be
        // loaded ends the call quietly.
        if (!CheckPositionFlagEnable(type) || Load(GetPositionFlagAssetName(type), FlagPool.Transform) is not { } flag)
        {
            return;
        }
        flag.Name = GetPositionFlagObjectName(type);
        flag.Transform.Position = position;
        // The time is cast to uint, so PositionFlagRemainTime mustn't be negative.
        TimerHeap.AddTimer((uint)PositionFlagRemainTime, 0, EngineObject.DestroyNow, flag);
    }

    /// <summary>
    /// One switch serves all four types; IsDefined turns away numbers outside 0 to 3.
    /// </summary>
    public static bool CheckDirectionFlagEnable(DirectionFlagType type) => SystemConfig.IsShowMonsterDir && Enum.IsDefined(type);

    public static string GetDirectionFlagAssetName(DirectionFlagType type) => DirectionFlag;

    public static string GetDirectionFlagObjectName(DirectionFlagType type) => DirectionFlag;

    /// <summary>Gives an object an arrow that points forward, where that is switched on.</summary>
    public static void AddDirectionFlag(DirectionFlagType type, Transform root)
    {
        // An arrow from an earlier call is found by its name, so a second call adds none. This
        // relies on the name being set below.
        if (!CheckDirectionFlagEnable(type)
            || root.Find(GetDirectionFlagObjectName(type))
            || Load(GetDirectionFlagAssetName(type), root) is not { } arrow)
        {
            return;
        }
        arrow.Name = GetDirectionFlagObjectName(type);
        arrow.Transform.LocalPosition = new Vector3(0, 0, 3);
        // The turn lays the arrow's Y axis, which is stretched to 6, along the actor's line of
        // sight.
        arrow.Transform.LocalEulerAngles = new Vector3(-90, 0, 0);
        arrow.Transform.LocalScale = new Vector3(0.1f, 6, 0.1f);
    }

    /// <summary>
    /// Gives a copy under the parent, so that changes to name, place or scale don't touch the
    /// loaded prefab.
    /// </summary>
    private static SceneObject? Load(string asset, Transform parent)
    {
        var template = AssetManager.AssetOfNoPool.LoadAssetNowNoAB(FileSystem.GetPathOfPrefab(asset), typeof(SceneObject)) as SceneObject;
        return template ? EngineObject.Instantiate(template, parent) : null;
    }
}
