using GameData;

namespace Game;

/// <summary>Whether the player may enter a system: by level, by tasks done, and by what is for sale.</summary>
public partial class SystemOpenManager
{
    private const int Hidden = 2;

    private static readonly int[] SystemsOfPayment =
    {
        SystemID.LuckDraw, SystemID.FirstCharge, SystemID.OperatingOfActivities, SystemID.Gold, SystemID.VIP, SystemID.XMarket, SystemID.DayGift,
    };

    public static readonly SystemOpenManager Instance = new();

    public bool IsSystemOn(int systemId) => FindReason(systemId, 0) == null;

    /// <summary>Its button isn't shown before it is unlocked. Others are, and say what they wait for.</summary>
    public bool IsSystemHideEntrance(int systemId) => DataReader<SystemOpen>.Contains(systemId) && DataReader<SystemOpen>.Get(systemId).effect == Hidden && !IsSystemOn(systemId);

    /// <param name="levelTipID">The text for too low a level; 0 for the usual one.</param>
    public bool IsSystemClickOpen(int systemId, int levelTipID, bool isTip)
    {
        if (!SystemConfig.IsOpenPay && SystemsOfPayment.Contains(systemId))
        {
            Log.Info("充值未开放!!!");
            return false;
        }
        var reason = FindReason(systemId, levelTipID);
        if (reason != null && isTip)
        {
            UIManagerControl.Instance.ShowToastText(reason());
        }
        return reason == null;
    }

    /// <summary>The text that tells why not; null when the system is open.</summary>
    private static Func<string> FindReason(int systemId, int levelTipID)
    {
        var row = systemId < 1 ? null : DataReader<SystemOpen>.Get(systemId);
        if (row == null || EntityWorld.Instance.EntSelf is not { } self)
        {
            return null;
        }
        if (self.Lv < row.level)
        {
            return () => LevelText(systemId, levelTipID, row.level);
        }
        if (row.taskId > 0 && !MainTaskManager.Instance.IsFinishedTask(row.taskId))
        {
            return () => GameDataUtils.GetChineseContent(530036);
        }
        return row.levelClose > 0 && self.Lv > row.levelClose
            ? () => GameDataUtils.GetChineseContent(530037) + row.levelClose
            : null;
    }

    private static string LevelText(int systemId, int levelTipID, int level)
    {
        var id = levelTipID > 0 ? levelTipID : systemId == SystemID.MultiInstance ? 502255 : 0;
        return id > 0 ? string.Format(GameDataUtils.GetChineseContent(id), level) : GameDataUtils.GetChineseContent(530034) + level;
    }
}
