using GameData;
using Package;
using static Package.GuildLogType;

namespace Game;

/// <summary>A line of a guild's diary. A press shows the thing that it speaks of.</summary>
public class GuildLogItem : BaseUIBehaviour
{
    private int item;

    public void RefreshUI(GuildLogTrace logTrace)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        item = logTrace.items is [var first, ..] ? first.itemId : 0;
        var time = TimeManager.Instance.CalculateLocalServerTimeBySecond(logTrace.logTimeUtc);
        SetText("LogTime", logTrace.logType == GDLT.GuildStorageEquipDonate ? $"{time.Month}-{time.Day}" : $"{time:yyyy-MM-dd HH:mm:ss}");
        SetText("Content", GetLogContent(logTrace.logType, logTrace.roleName.Plain(), logTrace.value, item));
    }

    public static string GetLogContent(GDLT type, string roleName, int value, int itemID)
    {
        if (GameTables.Instance.Row<GongHuiRiZhi>((int)type) is not { } row)
        {
            return "";
        }
        return type switch
        {
            GDLT.GuildLevelUp => string.Format(row.log, value),
            GDLT.GuildAppoint => string.Format(row.log, roleName, GuildManager.GetTitleName((MemberTitleType.MTT)value)),
            GDLT.GuildShoping or GDLT.GuildEquipBuild or GDLT.GuildStorageEquipDonate => string.Format(row.log, roleName, GameDataUtils.GetItemName(itemID)),
            _ => string.Format(row.log, roleName, value),
        };
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("Line", () =>
        {
            if (item > 0)
            {
                ItemTipUIViewModel.ShowItem(item);
            }
        });
    }
}
