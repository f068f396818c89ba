using Package;

namespace Game;

/// <summary>A fund with rewards for its days, as the server describes it.</summary>
public class InvestFundUI : UIBase<InvestFundUI>
{
    private ListPool m_awardlist;

    public void Fill(FundListPush fund)
    {
        SetText("Text_buy_cost", $"{fund.price}");
        m_awardlist.Create(fund.item.Count, index => m_awardlist.GetItemComponent<InvestFundItem>(index).UpdateItem(fund.item[index]));
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_awardlist = FindComponent<ListPool>("List_award");
    }
}
