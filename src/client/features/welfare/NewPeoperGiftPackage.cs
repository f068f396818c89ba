using GameData;

namespace Game;

/// <summary>The pack that a new player is offered: what is in it, how long it can be had, and its price.</summary>
public class NewPeoperGiftPackage : UIBase<NewPeoperGiftPackage>
{
    private const int ShortTitle = 510106;
    private const int ShortQuestion = 510107;
    private const int Cancel = 505113;
    private const int Confirm = 505114;
    private const int Bought = 4505; // an effect
    private const int EffectDepth = 3001;

    private ListPool items;

    private static NewPeoperGiftPackageManager Manager => NewPeoperGiftPackageManager.Instance;

    public void ShowPack()
    {
        AllowBuying();
        ShowTime();
        if (Manager.getNovicePacksPush?.pack is not { } pack)
        {
            return;
        }
        var row = GameTables.Instance.Row<XinShouLiBao>(pack.id);
        ResourceManager.SetSprite(FindComponent<Image>("IconImage"), GameDataUtils.GetIcon(row?.Chinese ?? 0));
        SetText("Count", "X" + pack.price);
        items.Create(pack.items.Count, index =>
        {
            var (item, marks) = (pack.items[index], row?.RewardShow.Find(pair => pair.key == pack.items[index].typeId)?.value);
            if (marks is { } number)
            {
                ItemShow.SetItem(items.Items[index]!, item.typeId, number, item.count, false);
            }
            else
            {
                ItemShow.SetItem(items.Items[index]!, item.typeId, item.count);
            }
        });
    }

    public void ShowTime() => SetText("ActivityTitleTime", TimeConverter.GetTime(Manager.SecondsLeft, TimeFormat.HHMMSS));

    /// <summary>Any answer wakes the button: a pack is bought once for each press.</summary>
    public void AllowBuying() => FindComponent<ButtonCustom>("ButtonBuyPro").Enabled = true;

    protected override void InitUI()
    {
        base.InitUI();
        items = FindComponent<ListPool>("Items");
        OnSingle("ButtonBuyPro", OnBuyProductClicked);
    }

    protected override void UpdateDataUI()
    {
        EventDispatcher.Broadcast(EventNames.ClearNewPlayerRecommendTip);
        ShowPack();
    }

    private void OnBuyProductClicked()
    {
        if (EntityWorld.Instance.EntSelf?.Diamond >= Manager.getNovicePacksPush?.pack.price)
        {
            FindComponent<ButtonCustom>("ButtonBuyPro").Enabled = false;
            FXSpineManager.Instance.PlaySpine(Bought, FindTransform("Icon"), prefabName, EffectDepth);
            Manager.sendBuyDiscountItemReq();
            return;
        }
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(ShortTitle),
            Words.Of(ShortQuestion),
            null,
            () =>
            {
                Close();
                LinkNavigationManager.OpenVIPUI2Recharge(true);
            },
            Words.Of(Cancel),
            Words.Of(Confirm));
    }
}
