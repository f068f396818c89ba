using System.Globalization;
using GameData;

namespace Game;

/// <summary>A list of what has happened to bosses.</summary>
public abstract class BossBookRecordUI<T> : UIBase<T> where T : BossBookRecordUI<T>
{
    private ListPool cells;

    protected override void Preprocessing()
    {
        base.Preprocessing();
        ButtonCloseName = "BtnClose";
    }

    protected override void InitUI()
    {
        base.InitUI();
        cells = FindComponent<ListPool>("ScrollLayout");
    }

    protected void Fill<TEntry>(string title, List<TEntry> log, Action<BossBookRecordCell, TEntry> fill)
    {
        SetText("TextTitle", title);
        ((RectTransform)cells.Transform).AnchoredPosition = Vector2.Zero;
        ShowPart("txNone", log.Count == 0);
        cells.Create(log.Count, place => fill(cells.GetItemComponent<BossBookRecordCell>(place), log[place]));
    }

    protected static string TimeOf(int second) =>
        TimeConverter.GetTime(BossBookManager.StampToDateTime(second.ToString(CultureInfo.InvariantCulture)), TimeFormat.MDHHMM);

    protected static string NameOf(int boss) => GameTables.Instance.Row<BossBiaoQian>(boss) is { } row ? Words.Of(row.nameId) : "";

    protected static string HomeOf(int boss) =>
        GameTables.Instance.Row<BossBiaoQian>(boss) is { } row && GameTables.Instance.Row<ZhuChengPeiZhi>(row.scene) is { } home ? Words.Of(home.name) : "";
}
