/*
 * Fills the mine page, the report page and the line of kills and resources from what
 * GuildWarManager holds. ShowMine and ShowReport switch their page, draw it anew when it opens,
 * and refresh the counters in either case. The Set methods can also be called while a page stays
 * open, to redraw it after news. InitUI has to run first, because it finds the pages and the list
 * of reports that the others write to.
 */
using GameData;
using MineState = Game.GuildWarManager.MineState;

namespace Game;

/// <summary>Two pages beside the city of the war and its fights: the mines, and what has happened. Below them stands how the player does.</summary>
public class MineAndReportUI : UIBase<MineAndReportUI>
{
    /// <summary>
    /// The widgets are numbered 0 to 4, the mines themselves 1 to 5, hence the i + 1 wherever a
    /// widget meets its mine.
    /// </summary>
    private const int MineCount = 5;
    private const int NoNewsText = 515111;
    private const int AtMineText = 515119;
    private const int AtNoMineText = 515129;

    private const string NobodysColor = "efefef";
    private const string SelfColor = "67ff7d";

    /// <summary>Less would leave the list without a ground.</summary>
    private const float LowestContent = 190;

    private SceneObject MineAndReportUIMine;
    private SceneObject MineAndReportUIReport;
    private RectTransform MineAndReportUIReportContent;
    private ListPool MineAndReportUIReportPool;

    private static GuildWarManager War => GuildWarManager.Instance;

    public void ShowMine(bool isShow)
    {
        MineAndReportUIMine.SetActive(isShow);
        if (isShow)
        {
            SetMineData();
        }
        // Outside the condition, so that the counters are refreshed on hiding too.
        SetKillData();
    }

    public void ShowReport(bool isShow)
    {
        MineAndReportUIReport.SetActive(isShow);
        if (isShow)
        {
            SetReportData();
        }
        SetKillData();
    }

    public void SetMineData()
    {
        SetMineInfo(War.GetMineInfo());
        // In the city scene 0 is passed whatever BattleNo says, so a number left over from a mine
        // is not shown there.
        SetMyMine(MySceneManager.Instance.IsCurrentGuildWarCityScene ? 0 : War.BattleNo); // a mine that was full keeps its number
    }

    public void SetKillData() => SetKillData(War.RoleKillCount, War.RoleTotalResourceNum);

    public void SetKillData(int killNum, int resourceNum)
    {
        SetText("MineAndReportUIKillInfoSign0Text", $"{killNum}");
        SetText("MineAndReportUIKillInfoSign1Text", $"{resourceNum}");
    }

    public void SetReportData() => SetReportData(War.ReportCache);

    protected override void Preprocessing() => isInterruptStick = isEndNav = false;

    protected override void InitUI()
    {
        base.InitUI();
        MineAndReportUIMine = FindTransform("MineAndReportUIMine").SceneObject;
        MineAndReportUIReport = FindTransform("MineAndReportUIReport").SceneObject;
        MineAndReportUIReportContent = FindComponent<RectTransform>("MineAndReportUIReportContent");
        MineAndReportUIReportPool = FindComponent<ListPool>("MineAndReportUIReportContent");
        for (var i = 0; i < MineCount; i++)
        {
            // A copy for the click handler: the handlers would otherwise share i, which is 5 once
            // the loop has ended, and every button would lead to mine 6.
            var mine = i + 1;
            On($"MineAndReportUIMineInfo{i}BG", () => War.NavToMine(mine));
        }
    }

    /// <summary>
    /// A state that is neither My nor Enemy, NoData among them, takes the last picture.
    /// </summary>
    private static string GetMinePointImageName(MineState mineState) => mineState switch { MineState.My => "kongxian", MineState.Enemy => "manglu", _ => "lixian" };

    private static string FormatMinePointTextColor(MineState mineState, string text) => TextColorMgr.GetTextWithColor(
        text, mineState switch { MineState.My => GuildWarManager.OwnColor, MineState.Enemy => GuildWarManager.EnemyColor, _ => NobodysColor });

    /// <summary>
    /// Null, a missing mine and a mine with id 0 come out alike: default has id 0, so name and
    /// guild both show the no-news text and the picture is that of NoData.
    /// </summary>
    private void SetMineInfo(XDict<int, GuildWarManager.MineInfo>? mineInfo)
    {
        for (var i = 0; i < MineCount; i++)
        {
            var mine = mineInfo != null && mineInfo.ContainsKey(i + 1) ? mineInfo[i + 1] : default;
            var isKnown = mine.id != 0;
            var state = isKnown ? mine.state : MineState.NoData;
            ResourceManager.SetIconSprite(FindComponent<Image>($"MineAndReportUIMineInfo{i}Point"), GetMinePointImageName(state));
            SetText($"MineAndReportUIMineInfo{i}Name", isKnown ? FormatMinePointTextColor(state, GuildWarManager.GetMinePointName(mine.id)) : Words.Of(NoNewsText));
            SetText($"MineAndReportUIMineInfo{i}GuildName", isKnown ? FormatMinePointTextColor(state, mine.ownerName) : Words.Of(NoNewsText));
        }
    }

    /// <param name="mineID">0 for who fights at none</param>
    private void SetMyMine(int mineID) => SetText("MineAndReportUIMyInfoText", TextColorMgr.GetTextWithColor(
        GameTables.Instance.Row<JunTuanZhanCaiJi>(mineID) != null ? Words.Of(AtMineText, GuildWarManager.GetMinePointName(mineID)) : Words.Of(AtNoMineText), SelfColor));

    /// <summary>
    /// The count is read again in the callback, so an index past the present end of the list is
    /// skipped. The content gets its height with the last row, since Height is set by SetData and
    /// the sum needs the rows before it filled. Three rows of 40.5 make 121.5, which is raised to
    /// 190; five make 202.5, which stays.
    /// </summary>
    private void SetReportData(List<string> reportTexts) => MineAndReportUIReportPool.Create(reportTexts.Count, index =>
    {
        if (index >= reportTexts.Count)
        {
            return;
        }
        MineAndReportUIReportPool.GetItemComponent<MineAndReportUIReportInfoUnit>(index).SetData(reportTexts[index]);
        if (index == reportTexts.Count - 1)
        {
            var height = Enumerable.Range(0, reportTexts.Count).Sum(row => MineAndReportUIReportPool.GetItemComponent<MineAndReportUIReportInfoUnit>(row).Height);
            MineAndReportUIReportContent.SizeDelta = MineAndReportUIReportContent.SizeDelta with { Y = Math.Max(LowestContent, height) };
        }
    });
}
