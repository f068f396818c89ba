using Package;

namespace Game;

/// <summary>A ranking by score: the arena's, or that of a mode which fills it.</summary>
public class PVPRankingUI : UIBase<PVPRankingUI>
{
    private const int TitleText = 506018;
    private const int EmptyText = 530846;

    private ListPool rankingListpool;

    /// <param name="content">what the ranking is about</param>
    /// <param name="callBack">asks for it</param>
    public void RefreshUI(string content, Action? callBack)
    {
        SetText("LeftTips", content);
        callBack?.Invoke();
    }

    public void UpdatePVPList() => Show(PVPManager.Instance.RankingData, true);

    public void UpdatePyramidRankingList() => Show(
        PyramidGangFightManager.Instance.PyramidScoreRankInfoList.ConvertAll(static role => new RankingsItem
        {
            name = role.name,
            rank = role.rank,
            score = role.score,
            lv = role.lv,
            modelId = role.career,
            roleId = role.roleId,
        }),
        false);

    /// <param name="hasBadges">the scores are those of the arena's ladder</param>
    private void Show(List<RankingsItem> items, bool hasBadges)
    {
        ShowPart("TipsBg", items.Count == 0);
        rankingListpool.Create(items.Count, index => rankingListpool.GetItemComponent<PVPRankingItem>(index).UpdateItem(items[index], hasBadges));
    }

    protected override void InitUI()
    {
        base.InitUI();
        rankingListpool = FindComponent<ListPool>("RankingListPool");
        SetText("Header", Words.Of(TitleText));
        SetText("Tipstext", Words.Of(EmptyText));
    }

    protected override void AddListeners() => Listen(EventNames.PVPUpdateList, UpdatePVPList);
}
