using GameData;
using Package;

namespace Game;

/// <summary>The gifts for levels and days, one behind the other, and the chosen one as it looks.</summary>
public class LoginGiftUI : UIBase<LoginGiftUI>
{
    private const int GoText = 513338;
    private const int AheadText = 530362;
    private const int ClaimText = 530363;
    private const int ClaimedText = 530224;
    private const float RowLength = 88;

    /// <summary>Rows above the chosen one that stay in sight.</summary>
    private const int RowsBefore = 3;

    private ChoiceList<LoginGiftItem, DengJiDengLu> gifts;

    private static LoginGiftManager Manager => LoginGiftManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        gifts = new(FindComponent<ListPool>("LevelGiftListPool"), static (row, gift) => row.UpdateItem(gift), ShowGift);
        OnSingle("ButtonBuyPro", OnClickBuyPro);
        On("BtnPreview", () => LoginGiftManager.ShowRewardUIByID(gifts.Chosen!.Key, true));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.LoginGiftProgressTip, () => ShowGifts(gifts.Chosen?.Key ?? 0));
        Listen<int>(EventNames.LoginGiftProgressHongDianTip, taken => ShowGifts(Manager.CheckCanGetRewardTip() ? Manager.GetCurrentShowBagID() : taken));
        Listen(RankUpChangeManager.EventNames.RankUp, () => ShowGifts(gifts.Chosen?.Key ?? 0));
    }

    protected override void UpdateDataUI()
    {
        ShowGifts(Manager.OpenShowIndex);
        var list = (RectTransform)FindTransform("LevelGiftListPool");
        var place = DataReader<DengJiDengLu>.DataList.FindIndex(static gift => gift.Key == Manager.OpenShowIndex);
        list.AnchoredPosition = list.AnchoredPosition with { Y = Math.Max(0, place - RowsBefore) * RowLength };
    }

    private void ShowGifts(int chosen)
    {
        var rows = DataReader<DengJiDengLu>.DataList;
        gifts.Show(rows, rows.FindIndex(gift => gift.Key == chosen));
    }

    private void ShowGift(DengJiDengLu gift)
    {
        SetText("GiftName", Words.Of(gift.Name));
        SetText("GiftAbout", Words.Of(gift.Chinese));
        ShowPart("BtnPreview", gift.RewardShow < 1);
        ShowLook(gift);
        var (words, isOn) = LoginGiftManager.GetLinkSystemID(gift.Key) > 0 ? (GoText, true) : Manager.GetLevelGiftInfoByID(gift.Key)?.Status switch
        {
            LevelGiftInfo.ENUM.canGet => (ClaimText, true),
            LevelGiftInfo.ENUM.hasGet => (ClaimedText, false),
            _ => (AheadText, false),
        };
        SetText("BtnConfirmText", Words.Of(words));
        Enable("ButtonBuyPro", isOn);
    }

    /// <summary>Somebody or something to turn around, or its picture.</summary>
    private void ShowLook(DengJiDengLu gift)
    {
        var career = EntityWorld.Instance.EntSelf?.TypeID;
        var model = gift.EquipModelID.Find(pair => pair.key == career)?.value
            ?? gift.ProfessionModelID.Find(pair => pair.key == career)?.value
            ?? gift.ModelID;
        ShowPart("RawImageModel", model > 0);
        ShowPart("BgImageTile", model == 0);
        if (model > 0)
        {
            var picture = FindComponent<DressedModel>("RawImageModel");
            picture.turn = gift.modelAngle.ElementAtOrDefault(1);
            picture.seen.Y = (GameTables.Instance.Row<AvatarModel>(model)?.height_HP ?? 0) / 10f; // tenths of a metre
            if (picture.Show(model) is { } shown && gift.modelOffset is [var x, var y, var z])
            {
                shown.Transform.LocalPosition += new Vector3(x, y, z);
            }
        }
        else
        {
            ResourceManager.SetSprite(FindComponent<Image>("BgImageTile"), GameDataUtils.GetIcon(gift.Icon > 0 ? gift.Icon : LoginGiftItem.FindIcon(gift)));
        }
    }

    private void OnClickBuyPro()
    {
        if (gifts.Chosen is not { Key: var gift })
        {
            return;
        }
        if (LoginGiftManager.GetLinkSystemID(gift) is > 0 and var system)
        {
            LinkNavigationManager.SystemLink(system, true, null);
        }
        else
        {
            Manager.SendOpenLevelGiftBagReq(gift);
        }
    }
}
