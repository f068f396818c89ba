/*
 * Draws one title of a list, owned or not: bonuses, condition, marks and time. UpdateItem stores
 * the title and whether it is owned, then fills the parts; RefreshTime uses the stored pair, so it
 * can be called again on its own to bring the time up to date. The button asks TitleManager to
 * wear the stored title.
 */
using GameData;
using Package;

namespace Game;

/// <summary>A title, what it gives, and what it takes or how long it lasts.</summary>
public class TitleUiItem : BaseUIBehaviour
{
    private const int MostBonuses = 4;
    private const string Emphasis = "ff7d4b";

    // Kinds of conditions whose size is the number of a row.
    private const int ArenaTier = 2;
    private const int Stage = 10;

    private const int TimeLeft = 502264;
    private const int Lasts = 513304;

    /// <summary>
    /// Decides how the stored title's remainTime is read.
    /// </summary>
    private bool isOwn;
    private TitleInfo? title;

    public void UpdateItem(bool isOwned, TitleInfo info)
    {
        (isOwn, title) = (isOwned, info);
        var row = DataReader<ChengHao>.Get(info.titleId)!;
        var isWorn = info.titleId == TitleManager.Instance.OwnCurrId;
        TitleSign.Show(info.titleId, FindComponent<Text>("Title"), FindComponent<Image>("TitleImage"));
        ShowBonuses(GameTables.Instance.Row<Attrs>(row.gainProperty));
        SetText("Condition", isOwn ? Words.Of(row.gainIntroduction) : Describe(row));
        ShowPart("New", isOwn && !info.lookFlag);
        ShowPart("Wear", isOwn && isWorn);
        ShowPart("GotoBtn", isOwn && !isWorn);
        ShowPart("NoHave", !isOwn);
        RefreshTime();
    }

    public void RefreshTime()
    {
        if (title is null)
        {
            return;
        }
        var isForAWhile = GameTables.Instance.Row<ChengHao>(title.titleId) is { duration: > 0 };
        // For an owned title remainTime is a moment, turned into the seconds left; otherwise it is
        // already a length and is shown as it stands.
        var seconds = isOwn ? TimeManager.Instance.GetRemainSecond(title.remainTime) : title.remainTime;
        // Hidden for a title without a duration and for one whose time is up.
        ShowPart("ValidityPeriod", isForAWhile && seconds > 0);
        SetText("ValidityPeriod", Words.Of(isOwn ? TimeLeft : Lasts, TimeConverter.GetLeft(seconds)));
    }

    protected override void InitUI() => On("GotoBtn", () => TitleManager.Instance.SendReplaceCurrTiltle(title!.titleId));

    private void ShowBonuses(Attrs? gain)
    {
        for (var i = 0; i < MostBonuses; i++)
        {
            // Without a row of attributes the comparison is false and all the places are hidden;
            // with two attributes, places 0 and 1 are shown.
            var isGiven = i < gain?.attrs.Count;
            ShowPart("Bonus" + i, isGiven);
            if (isGiven)
            {
                SetText("BonusesDesc" + i, AttrUtility.GetAttrName(gain!.attrs[i]));
                SetText("BonusesNum" + i, AttrUtility.GetAddAttrValueDisplay(gain.attrs[i], gain.values[i]));
            }
        }
    }

    private static string Describe(ChengHao row)
    {
        // A stage whose row is missing falls through to the last case, which shows the bare
        // number.
        var condition = row.condition switch
        {
            ArenaTier => Words.Of(row.introduction, Stress(Words.Of(GameTables.Instance.Row<JingJiChangFenDuan>(row.size)?.name ?? 0))),
            Stage when GameTables.Instance.Row<ZhuXianPeiZhi>(row.size) is { } stage => Words.Of(
                row.introduction, GameTables.Instance.Row<ZhuXianZhangJiePeiZhi>(stage.chapterId)?.chapterOrder ?? 0, stage.instance, Words.Of(stage.name)),
            _ => Words.Of(row.introduction, Stress($"{row.size}")),
        };
        // A negative schedule means no counter. Progress is capped: 12 of 10 reads (10/10).
        return row.schedule < 0 ? condition : $"{condition}({Math.Min(TitleManager.Instance.ProgressOf(row.id), row.schedule)}/{row.schedule})";
    }

    private static string Stress(string text) => TextColorMgr.GetTextWithColor(text, Emphasis);
}
