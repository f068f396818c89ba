using Package;

namespace Game;

/// <summary>The player's own ore point: what it yields, and what lies there by now.</summary>
public class SlayOccupyReward : UIBase<SlayOccupyReward>
{
    private Func<bool> m_action;

    /// <param name="action">goes there, and says whether it could</param>
    public static void OpenSelfOccupyRewardUI(KillingTowerSeeResourceInfoRes data, Func<bool> action) => OpenView()?.SetData(data, action);

    public void SetData(KillingTowerSeeResourceInfoRes data, Func<bool> action)
    {
        m_action = action;
        SetText("Title", SlayResTipUI.TitleOf(data.quality));
        FindComponent<ListPool>("SlayRewardList1").ShowOre(data.unitItemInfo);
        FindComponent<ListPool>("SlayRewardList2").ShowOre(data.curItemInfo);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("CheckBtn", OnClickBtn);
    }

    private void OnClickBtn()
    {
        if (m_action())
        {
            Close();
        }
    }
}
