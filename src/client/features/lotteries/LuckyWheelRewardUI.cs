using GameData;

namespace Game;

/// <summary>What some turns of the lucky wheel have brought, beside what was bought with them, and the same again.</summary>
public class LuckyWheelRewardUI : UIBase<LuckyWheelRewardUI>
{
    private ListPool things = null!;

    public static void Open(List<ChouJiangDaoJu> rewards) => OpenView()?.SetData(rewards);

    protected override void InitUI()
    {
        base.InitUI();
        things = FindComponent<ListPool>("Grid");
        OnSingle("BtnConfirm", Close);
        OnSingle("BtnBuyAgain", () =>
        {
            Close();
            LuckyWheelManager.Instance.SendLuckyDrawRotaryTableReq(0);
        });
    }

    private void SetData(List<ChouJiangDaoJu> rewards)
    {
        things.Create(rewards.Count, place => things.GetItemComponent<RewardItem>(place).SetRewardItem(rewards[place].items, rewards[place].num));
        if (GameTables.Instance.Row<GouMaiDaoJu>(LuckyWheelManager.Instance.LastType) is { } row)
        {
            ItemShow.SetItem(FindTransform("BuyItem").SceneObject, row.items, row.num);
            SetText("txPrice", row.diamond.ToString());
            SetText("txTips", Words.Of(row.gift > 1 ? 1011032 : 1007010, row.gift));
        }
    }
}
