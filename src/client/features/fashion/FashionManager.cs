using GameData;
using Package;

namespace Game;

/// <summary>Clothes that the role has come by and lost: each is told once, by a card in town.</summary>
public partial class FashionManager : BaseSubSystemManager
{
    private readonly List<string> newFashionDataIDs = [];
    private readonly List<string> timeoutFashionDataIDs = [];

    public static FashionManager Instance { get; } = new();

    /// <summary>The oldest stays until its card is closed.</summary>
    public void TryShowNewFashionRecommend()
    {
        newFashionDataIDs.RemoveAll(static id => !DataReader<ShiZhuangXiTong>.Contains(id));
        if (newFashionDataIDs is [var id, ..] && TownUI.IsTownUIOn() && ItemOf(id) is { } item)
        {
            TownUI.Instance!.SetNewFashionRecommend(
                id,
                item.icon,
                GameDataUtils.GetChineseContent(1005026),
                GameDataUtils.GetChineseContent(item.name),
                GameDataUtils.GetChineseContent(1005025),
                static () => LinkNavigationManager.OpenActorUI(static () => LinkNavigationManager.OpenInFrontOfTown("FashionUI")),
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
                GameDataUtils.GetChineseContent(1005022),
                GameDataUtils.GetChineseContent(1005023),
                GameDataUtils.GetChineseContent(1005024),
                () =>
                {
                    UIBaseHelp.AddCustomData("BuyFashionUI", id);
                    LinkNavigationManager.OpenInFrontOfTown("BuyFashionUI");
                },
                TryShowTimeoutRecommend);
        }
    }

    public override void Release()
    {
        newFashionDataIDs.Clear();
        timeoutFashionDataIDs.Clear();
    }

    protected override void AddListener()
    {
        Answer<SendGivingFashion>(down =>
        {
            if (!newFashionDataIDs.Contains(down.fashionId))
            {
                newFashionDataIDs.Add(down.fashionId);
            }
            TryShowNewFashionRecommend();
        });
        Answer<SendFashionOverdue>(down =>
        {
            if (GameTables.Instance.Row<ShiZhuangXiTong>(down.fashionId) is { mallID: not 0 } && !timeoutFashionDataIDs.Contains(down.fashionId))
            {
                timeoutFashionDataIDs.Add(down.fashionId);
                TryShowTimeoutRecommend();
            }
        });
    }

    private static Items? ItemOf(string fashion) =>
        GameTables.Instance.Row<ShiZhuangXiTong>(fashion) is { } row ? GameTables.Instance.Row<Items>(row.itemsID) : null;
}
