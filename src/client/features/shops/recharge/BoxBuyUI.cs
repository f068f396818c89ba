using GameData;

namespace Game;

/// <summary>Asks before a chest is paid for, and shows what can be in it.</summary>
public class BoxBuyUI : UIBase<BoxBuyUI>
{
    private const int TitleText = 508035;

    private ListPool contents;
    private Action? CallBack;

    public void SetShowItem(int itemId, string price, Action callback)
    {
        if (GameTables.Instance.Row<Items>(itemId) is not { } item)
        {
            Close();
            return;
        }
        SetText("titleName", Words.Of(TitleText, GameDataUtils.GetItemName(item, false)));
        SetText("BoxInfo", Words.Of(item.describeId1));
        SetText("BtnOKName", price);
        var goods = DropUtil.GetDropGoodsByDropID(item.effectId, 0);
        contents.Create(goods.Count, place => contents.GetItemComponent<RewardItem>(place).SetRewardItem(goods[place].Item, goods[place].Count, 0, false));
        CallBack = callback;
    }

    protected override void InitUI()
    {
        base.InitUI();
        contents = FindComponent<ListPool>("ScrollviewList");
        ShowPart("NothingPaid", !SDKManager.Instance.HasSDK());
        On("BtnOK", () =>
        {
            Close();
            CallBack?.Invoke();
        });
    }
}
