/*
 * Shows one quality of cart with its pay and, for quality 5, a button that buys it with diamonds.
 * SetData fills the row from the table entry and the road's pay; OnClickBast later checks the
 * player's rights and either asks to confirm the price or leads to the VIP pages. The purchase
 * itself goes through TramcarManager.SendRefreshTramcarReq.
 */
using GameData;

namespace Game;

/// <summary>A load, what it pays, and for the best one the way to have it at once.</summary>
public class TramcarItem : BaseUIBehaviour
{
    private const int Experience = 1;
    private const int Gold = 2;
    private const int FewestForBest = 5; // the quality that can be bought

    // Words.
    private const int ExperienceText = 530551;
    private const int GoldText = 530552;
    private const int BestText = 530549;
    private const int VipLevelText = 513178;
    private const int NoPrivilegeText = 508080;
    private const int PriceText = 513662;
    private const int CancelText = 500012;
    private const int ConfirmText = 500011;

    private ListPool rewards;

    public KuangChePinZhi? Data { get; private set; }

    public bool IsSelect
    {
        get => FindTransform("Select").SceneObject.ActiveSelf;
        set => ShowPart("Select", value);
    }

    private static TramcarManager Manager => TramcarManager.Instance;

    private static int VipLevel => EntityWorld.Instance.EntSelf?.VipLv ?? 0;

    /// <param name="pay">what a load of 100 per cent brings</param>
    public void SetData(KuangChePinZhi? data, XDict<int, long>? pay)
    {
        if (data == null)
        {
            return;
        }
        Data = data;
        // TRAMCAR_NAME is filled by the manager's Init and has an empty entry at 0, so the quality
        // indexes it directly; Init must have run before.
        SetText("txTitle", Manager.TRAMCAR_NAME[data.quality]);
        ResourceManager.SetIconSprite(FindComponent<Image>("ImgCar"), $"kuangche_{data.quality}");
        ShowPart("BtnBast", data.quality >= FewestForBest && CanBuy());
        var things = new List<(int Item, long Count)>();
        // Keys and Values are read side by side by index. Experience and gold go to their own
        // texts, and only the other items become reward icons: keys 1, 2 and 40 make one icon. A
        // null pay makes none.
        for (var i = 0; i < (pay?.Count ?? 0); i++)
        {
            var (item, count) = (pay!.Keys[i], CartPay.Of(pay.Values[i], data.parament));
            switch (item)
            {
                case Experience:
                    SetText("txExp", Words.Of(ExperienceText) + AttrUtility.GetExpValueStr(count));
                    break;
                case Gold:
                    SetText("txGold", Words.Of(GoldText) + AttrUtility.GetGoldValueStr(count));
                    break;
                default:
                    things.Add((item, count));
                    break;
            }
        }
        rewards.Create(things.Count, index => rewards.GetItemComponent<RewardItem>(index).SetRewardItem(things[index].Item, things[index].Count));
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewards = FindComponent<ListPool>("Rewards");
        On("BtnBast", OnClickBast);
    }

    /// <summary>
    /// A VIP card is enough by itself; without one, both the level and a running privilege are
    /// needed.
    /// </summary>
    private static bool CanBuy() => VIPManager.Instance.IsVIPCardOn() || (VipLevel >= Manager.BastTramcarVip && VIPManager.Instance.IsVIPPrivilegeOn());

    /// <summary>
    /// Rights are looked up again at the press, as they can change after SetData has shown the
    /// button. If the limit were 4, a player without a card would get the recharge question at
    /// level 3, and the privilege question at level 4 with no running privilege.
    /// </summary>
    private static void OnClickBast()
    {
        if (Manager.CurQuality >= TramcarUI.ITEM_COUNT)
        {
            Toast.Show(BestText);
        }
        else if (CanBuy())
        {
            // Nothing is sent before the player confirms, and the manager drops the request while
            // another refresh is under way.
            Dialog.Ask(
                Words.Of(PriceText, Manager.UseDiamond),
                static () => Manager.SendRefreshTramcarReq(FewestForBest, true),
                yesButton: ConfirmText,
                noButton: CancelText);
        }
        else if (VipLevel < Manager.BastTramcarVip)
        {
            Dialog.Ask(Words.Of(VipLevelText, Manager.BastTramcarVip), static () => LinkNavigationManager.OpenVIPUI2Recharge(true));
        }
        else
        {
            Dialog.Ask(Words.Of(NoPrivilegeText), LinkNavigationManager.OpenVIPUI2VipLimit);
        }
    }
}
