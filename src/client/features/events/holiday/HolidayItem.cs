/*
 * Serves two pages of HolidayUI with the same row: one Show for activity rewards, one for places
 * in the recharge ranking. Both write the title and the items through Fill, set the look of the
 * button through SetButton and leave in press what it does. The state comes from
 * HolidayActivityManager at the moment of the call, so the row must be shown again after a change.
 */
using Package;

namespace Game;

/// <summary>A row of the feast: a reward for being active, or one for a place in the ranking.</summary>
public class HolidayItem : BaseUIBehaviour
{
    private const int ToBeTaken = 1;
    private const int Taken = 2;
    private const int AsksText = 1008005;
    private const int ClaimText = 502209;
    private const int TakenText = 502214;
    private const int PlaceText = 1008008;
    private const int SumText = 1008011;
    private const int NobodyText = 1008012;
    private const int MarketText = 530347;

    private ListPool rewards;
    /// <summary>
    /// Replaced by each Show. The listener from InitUI reads it only when pressed, so a reused row
    /// does what it shows now.
    /// </summary>
    private Action press;

    private static HolidayActivityManager Manager => HolidayActivityManager.Instance;

    public void Show(MayInfoLoginPush.WuYiHeiFanTian row)
    {
        // A reward the server hasn't mentioned gets 0, which is neither state: the button says
        // claim but is gray and off.
        var status = Manager.GetCrazyInfoByCfgID(row.ID)?.status ?? 0;
        Fill(Words.Of(AsksText, row.value), row.itemId, row.num);
        SetButton(status == Taken ? TakenText : ClaimText, status == ToBeTaken, status == ToBeTaken ? ButtonColorMgr.BTN.ORANGE : ButtonColorMgr.BTN.GRAY);
        press = () => Manager.SendGetCrazyAwardReq(row.ID);
    }

    /// <param name="leave">the view, for the market</param>
    public void Show(MayInfoLoginPush.WuYiPaiHangBang row, Action leave)
    {
        // The row's ID doubles as the rank. Null leads to the text for a place nobody holds.
        var holder = Manager.GetConsumeRankInfoByRankIndex(row.ID);
        Fill(
            holder == null ? Words.Of(PlaceText, row.ID, Words.Of(NobodyText)) : Words.Of(PlaceText, row.ID, holder.roleName.Plain()) + "，" + Words.Of(SumText, holder.diamonds),
            row.itemId,
            row.num);
        SetButton(MarketText, true, ButtonColorMgr.BTN.YELLOW);
        press = () =>
        {
            // The feast is left before the market opens.
            leave();
            LinkNavigationManager.OpenXMarketUI2();
        };
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewards = FindComponent<ListPool>("RewardsListPool");
        OnSingle("BtnGet", () => press());
    }

    private void Fill(string title, List<int> items, List<int> counts)
    {
        SetText("TitleText", title);
        // The items set the number of cells. If counts is shorter the rest get 0: two items with
        // counts [5] show 5 and 0.
        rewards.Create(items.Count, index => rewards.GetItemComponent<GiftRewardItem>(index).SetItem(items[index], counts.ElementAtOrDefault(index)));
    }

    private void SetButton(int text, bool isOn, string face)
    {
        SetText("BtnText", Words.Of(text));
        Enable("BtnGet", isOn);
        ResourceManager.SetSprite(FindComponent<Image>("BtnGet"), ButtonColorMgr.GetButton(face));
    }
}
