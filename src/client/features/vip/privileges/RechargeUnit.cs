using Package;
using Names = Game.OORechargeUnit.Names;

namespace Game;

/// <summary>Diamonds or a chest for money.</summary>
public partial class OORechargeUnit(RechargeGoodsInfo goods) : ObservableObject
{
    private const int FirstText = 508001;
    private const int MoreText = 508000;
    private const int VipText = 508002;
    private const int DiamondsText = 508008;
    private const int LeftText = 530732;
    private const int NoneLeftText = 530731;
    private const int NoMoreTodayText = 517002;

    private readonly int chest = goods.dropID.FirstOrDefault()?.key ?? 0;

    private static RechargeManager Manager => RechargeManager.Instance;

    public SpriteRenderer? BigIcon => chest > 0 ? GameDataUtils.GetItemIcon(chest) : GameDataUtils.GetIcon(goods.diamondsIcon);

    public string DiamondNum => chest > 0 ? GameDataUtils.GetItemName(chest, false) : Words.Of(DiamondsText, goods.diamonds);

    public string PriceNum { get; } = Manager.ooGetRechargeUnitPrice(goods);

    /// <summary>What comes on top, or how many one may still buy today.</summary>
    public string ExtraNum =>
        chest > 0 ? Manager.GetBoxesLeft(goods.ID) is > 0 and var left ? Words.Of(LeftText, left) : Words.Of(NoneLeftText)
        : goods.firstDiamonds > 0 && Manager.IsFirstRecharge(goods.ID) ? Words.Of(FirstText)
        : goods.addDiamonds > 0 ? Words.Of(MoreText, goods.addDiamonds)
        : "";

    public string VIPTipNum => VIPManager.Instance.ReachVIPLevel(goods.diamonds) is var level && level > EntityWorld.Instance.EntSelf!.VipLv ? Words.Of(VipText, level) : "";

    public void OnBtnUp()
    {
        if (chest == 0)
        {
            UIManagerControl.Instance.OpenUI("DiamondBuyUI", UINodesManager.MiddleUIRoot);
            DiamondBuyUI.Instance!.SetShowItem(BigIcon, DiamondNum, PriceNum, Buy);
        }
        else if (Manager.GetBoxesLeft(goods.ID) > 0)
        {
            UIManagerControl.Instance.OpenUI("BoxBuyUI", UINodesManager.MiddleUIRoot);
            BoxBuyUI.Instance!.SetShowItem(chest, PriceNum, Buy);
        }
        else
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(NoMoreTodayText));
        }
    }

    private void Buy() => Manager.ExecutionToRechargeDiamond(goods.ID);
}

public class RechargeUnit : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("DiamondIcon", Names.Attr_BigIcon);
        BindText("DiamondNum", Names.Attr_DiamondNum);
        BindText("PriceNum", Names.Attr_PriceNum);
        BindText("ExtraNum", Names.Attr_ExtraNum);
        BindText("VIPTipNum", Names.Attr_VIPTipNum);
    }

    protected override void EventsBinding() => BindClick(".", Names.Event_OnBtnUp);
}
