using GameData;
using Package;

namespace Game;

/// <summary>In town: the next gift for a level or a day, and how far it is.</summary>
public class LoginGiftProgressUI : BaseUIBehaviour
{
    private static LoginGiftManager Manager => LoginGiftManager.Instance;

    public void SetCurrenShowLevelGift(int currentID)
    {
        if (GameTables.Instance.Row<DengJiDengLu>(currentID) is { } gift)
        {
            ResourceManager.SetSprite(FindComponent<Image>("SystemIcon"), GameDataUtils.GetIcon(LoginGiftItem.FindIcon(gift)));
            SetText("SystemTip", Words.Of(Manager.IsCanGetRewardByID(currentID) ? gift.Name : gift.ShowChinese));
            UpdateProgressSlider(gift);
        }
        ShowPart("IsGetRewardTips", Manager.CheckCanGetRewardTip());
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("TouchRegionBtn", static () => Manager.OpenLoginGiftUI(LoginGiftOpenType.None));
    }

    protected override void AddListeners()
    {
        Listen<int>(EventNames.LoginGiftProgressHongDianTip, _ => Refresh());
        Listen(ParticularCityAttrChangedEvent.LvChanged, Refresh);
        Listen(EventNames.OnRoleSignNty, Refresh);
    }

    private void Refresh() => SetCurrenShowLevelGift(Manager.GetCurrentShowBagID());

    private void UpdateProgressSlider(DengJiDengLu gift)
    {
        var (have, need) = gift.Lv > 0 ? (EntityWorld.Instance.EntSelf?.Lv ?? 0, gift.Lv) : (Manager.RoleSignDay, gift.Day);
        var isFull = Manager.GetLevelGiftInfoByID(gift.Key) is { Status: LevelGiftInfo.ENUM.canGet or LevelGiftInfo.ENUM.hasGet };
        FindComponent<Image>("ProgressSlider").FillAmount = isFull ? 1 : need == 0 ? 0 : (float)have / need;
        SetText("ProgressBarNum", $"{Math.Min(have, need)}/{need}");
    }
}
