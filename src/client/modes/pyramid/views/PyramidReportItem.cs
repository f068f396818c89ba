namespace Game;

/// <summary>A line of the report: somebody or something, and its points.</summary>
public class PyramidReportItem : BaseUIBehaviour
{
    public void Show(string name, string points, bool isOwn)
    {
        SetText("RankingInfoItemRoleName", name);
        SetText("RankingInfoItemScoreText", points);
        ShowPart("MyRankingInfoObj", isOwn);
    }
}
