using GameData;
using Package;

namespace Game;

/// <summary>What the bosses of a page have left, and to whom.</summary>
public class BossBookDropRecordUI : BossBookRecordUI<BossBookDropRecordUI>
{
    private const int TitleText = 517512;
    private const int LineText = 517514;

    /// <summary>Above it, the first item is as good as any.</summary>
    private const int Usual = 5;

    public void SetDropLog(List<BossDropLog> logList) => Fill(Words.Of(TitleText), logList, static (cell, entry) =>
    {
        cell.Show(Words.Of(LineText, TimeOf(entry.dateTimeSec), entry.roleName, HomeOf(entry.labelId), NameOf(entry.labelId)));
        cell.ShowDrop(GetBestQualityItem(entry.items) is >= 0 and var best ? GameTables.Instance.Row<Items>(entry.items[best].cfgId) : null);
    });

    /// <returns>its index; -1 without any</returns>
    public static int GetBestQualityItem(List<ItemBriefInfo>? items)
    {
        if (items is not { Count: > 0 })
        {
            return -1;
        }
        var best = 0;
        for (var i = 1; i < items.Count; i++)
        {
            if (QualityOf(items[best]) is { } top && QualityOf(items[i]) is { } quality && top <= Usual && quality > top)
            {
                best = i;
            }
        }
        return best;

        static int? QualityOf(ItemBriefInfo item) => GameTables.Instance.Row<Items>(item.cfgId)?.color;
    }
}
