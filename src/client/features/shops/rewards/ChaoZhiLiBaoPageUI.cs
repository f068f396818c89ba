/*
 * Draws one shelf: its picture, then a row for each pack. A click on a row goes through the shared
 * delegate to OnClickBtnGet, which compares diamonds with the price before it sends anything.
 */
using Package;

namespace Game;

/// <summary>A shelf of packs: those that can be bought come first.</summary>
public class ChaoZhiLiBaoPageUI : BaseUIBehaviour
{
    private const int TooDearText = 510106;

    private readonly Action<RechargeActivitySuperGiftbagItemInfo> buy = Single<RechargeActivitySuperGiftbagItemInfo>(OnClickBtnGet);

    /// <summary>For scripts: the last one made.</summary>
    public static ChaoZhiLiBaoPageUI? Instance { get; private set; }

    public void RefreshItemList(RechargeActivitySuperGiftbagTabInfo shelf)
    {
        ResourceManager.SetTexture(FindComponent<RawImage>("Place"), shelf.picture);
        var packs = FindComponent<ListPool>("Packs");
        // OrderBy is stable: isBuy 1, 0, 0 becomes 0, 0, 1 and the two open packs keep their
        // order.
        var shown = shelf.items.OrderBy(static pack => pack.isBuy).ToList();
        packs.Create(shown.Count, index => packs.GetItemComponent<ChaoZhiLiBaoPageItemUI>(index).RefreshItem(shown[index], () => buy(shown[index])));
    }

    protected override void InitUI()
    {
        base.InitUI();
        Instance = this;
    }

    private static void OnClickBtnGet(RechargeActivitySuperGiftbagItemInfo pack)
    {
        // While there is no own entity the comparison with null is false, so the toast appears and
        // no request goes out.
        if (EntityWorld.Instance.EntSelf?.Diamond >= pack.price)
        {
            RechargeManager.Instance.RechargeActivitySuperGiftbagBuyReq(pack.id);
        }
        else
        {
            Toast.Show(TooDearText);
        }
    }
}
