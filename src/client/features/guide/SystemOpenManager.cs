using GameData;

namespace Game;

/// <summary>Why a system is closed, with the number that it waits for.</summary>
public enum SystemOpenFailedType
{
    None = 0,

    /// <summary>The role's level is too low.</summary>
    LevelOpen = 1,

    /// <summary>A task isn't finished.</summary>
    Task = 2,

    /// <summary>The role has outgrown it.</summary>
    LevelClose = 3,
}

/// <summary>Whether the player may enter a system: by level, by tasks done, and by what is for sale.</summary>
public static partial class SystemOpenManager
{
    private const int Hidden = 2;

    private const int OpensAtText = 530034;
    private const int AfterTaskText = 530035;
    private const int AfterSomeTaskText = 530036;
    private const int ClosesAboveText = 530037;
    private const int MultiInstanceText = 502255;

    private static readonly int[] SystemsOfPayment =
    {
        SystemID.LuckDraw, SystemID.FirstCharge, SystemID.OperatingOfActivities, SystemID.Gold, SystemID.VIP, SystemID.XMarket, SystemID.DayGift,
    };

    /// <summary>Systems without a row are open, and all are before there is a role.</summary>
    public static bool IsSystemOn(int systemId) => IsSystemOn(systemId, out _, out _);

    public static bool IsSystemOn(int systemId, out SystemOpenFailedType failedType, out int failedValue)
    {
        (failedType, failedValue) = Check(systemId);
        return failedType == SystemOpenFailedType.None;
    }

    /// <summary>Its button isn't shown before it is unlocked. Others are, and say what they wait for.</summary>
    public static bool IsSystemHideEntrance(int systemId) => GameTables.Instance.Row<SystemOpen>(systemId) is { effect: Hidden } && !IsSystemOn(systemId);

    public static int GetSystemOpenLv(int systemId) => GameTables.Instance.Row<SystemOpen>(systemId)?.level ?? 0;

    /// <param name="levelTipID">the text for too low a level; 0 for the usual one, below 0 for none</param>
    public static bool IsSystemClickOpen(int systemId, int levelTipID, bool isTip)
    {
        if (!SystemConfig.IsOpenPay && !ClientGMManager.Instance.IsAlwaysOpen && SystemsOfPayment.Contains(systemId))
        {
            Log.Info("充值未开放!!!");
            return false;
        }
        if (IsSystemOn(systemId, out var failedType, out var value))
        {
            return true;
        }
        if (isTip && Explain(systemId, levelTipID, failedType, value) is { Length: > 0 } text)
        {
            Toast.Show(text);
        }
        return false;
    }

    private static (SystemOpenFailedType, int) Check(int systemId)
    {
        if (ClientGMManager.Instance.IsAlwaysOpen || GameTables.Instance.Row<SystemOpen>(systemId) is not { } row || EntityWorld.Instance.EntSelf is not { } self)
        {
            return default;
        }
        return self.Lv < row.level ? (SystemOpenFailedType.LevelOpen, row.level)
            : row.taskId > 0 && !MainTaskManager.Instance.IsFinishedTask(row.taskId) ? (SystemOpenFailedType.Task, row.taskId)
            : row.levelClose > 0 && self.Lv > row.levelClose ? (SystemOpenFailedType.LevelClose, row.levelClose)
            : default;
    }

    private static string Explain(int systemId, int levelTipID, SystemOpenFailedType failedType, int value) => failedType switch
    {
        SystemOpenFailedType.LevelOpen when levelTipID < 0 => "",
        SystemOpenFailedType.LevelOpen when levelTipID > 0 => Words.Of(levelTipID, value),
        SystemOpenFailedType.LevelOpen when systemId == SystemID.MultiInstance => Words.Of(MultiInstanceText, value),
        SystemOpenFailedType.LevelOpen => Words.Of(OpensAtText) + value,
        SystemOpenFailedType.Task when GameTables.Instance.Row<RenWuPeiZhi>(value) is { } task => Words.Of(AfterTaskText, Words.Of(task.dramaIntroduce)),
        SystemOpenFailedType.Task => Words.Of(AfterSomeTaskText),
        _ => Words.Of(ClosesAboveText) + value,
    };
}
