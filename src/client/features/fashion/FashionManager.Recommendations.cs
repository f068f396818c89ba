using GameData;
using Package;

namespace Game;

// What has come and what is over is told once, by a card in town.
public partial class FashionManager
{
    private readonly List<string> newFashionDataIDs = [];
    private readonly List<string> timeoutFashionDataIDs = [];

    /// <summary>The oldest stays until its card is closed.</summary>
    public void TryShowNewFashionRecommend()
    {
        if (newFashionDataIDs is [var id, ..] && TownUI.IsTownUIOn() && ItemOf(id) is { } item)
        {
            TownUI.Instance!.SetNewFashionRecommend(
                id,
                item.icon,
                Words.Of(1005026),
                Words.Of(item.name),
                Words.Of(1005025),
                () => LinkNavigationManager.OpenActorUI(() => OpenFashionUI(KindOf(id))),
                () =>
                {
                    newFashionDataIDs.Remove(id);
                    TryShowNewFashionRecommend();
                });
        }
    }

    public void TryShowTimeoutRecommend()
    {
        if (timeoutFashionDataIDs is not [var id, ..] || !TownUI.IsTownUIOn())
        {
            return;
        }
        timeoutFashionDataIDs.RemoveAt(0);
        if (ItemOf(id) is { } item)
        {
            TownUI.Instance!.SetFashionTimeoutRecommend(
                item.icon,
                Words.Of(1005022),
                Words.Of(1005023),
                Words.Of(1005024),
                () => OpenBuyFashionUI(id),
                TryShowTimeoutRecommend);
        }
    }

    /// <summary>Those that have come since the tab was looked at last. They are new only once.</summary>
    public List<string> GetNewFashionDataIDs(FashionDataSelete kind)
    {
        var news = newFashionDataIDs.FindAll(id => KindOf(id) == kind);
        newFashionDataIDs.RemoveAll(news.Contains);
        return news;
    }

    private void AddRecommendationListeners()
    {
        Answer<SendGivingFashion>(down =>
        {
            if (RowOf(down.fashionId) != null && !newFashionDataIDs.Contains(down.fashionId))
            {
                newFashionDataIDs.Add(down.fashionId);
            }
            TryShowNewFashionRecommend();
        });
        Answer<SendFashionOverdue>(down =>
        {
            if (RowOf(down.fashionId) is { mallID: not 0 } && !timeoutFashionDataIDs.Contains(down.fashionId))
            {
                timeoutFashionDataIDs.Add(down.fashionId);
                TryShowTimeoutRecommend();
            }
        });
    }

    private static Items? ItemOf(string fashion) => GameTables.Instance.Row<Items>(RowOf(fashion)?.itemsID ?? 0);
}
