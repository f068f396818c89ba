using GameData;
using Package;

namespace Game;

/// <summary>A gift on the ladder of levels and days.</summary>
public class LoginGiftItem : BaseUIBehaviour, IChoice
{
    public bool Selected { set => ShowPart("ItemSelectBg", value); }

    /// <summary>The gift's own icon, or the one for the role's career; 0 without one.</summary>
    public static int FindIcon(DengJiDengLu gift) =>
        gift.RewardIcon > 0 ? gift.RewardIcon : gift.Equipment.FindLast(static icon => icon.key == EntityWorld.Instance.EntSelf?.TypeID)?.value ?? 0;

    public void UpdateItem(DengJiDengLu gift)
    {
        SetText("ProductName", Words.Of(gift.Name));
        SetText("ProductDesc", Words.Of(gift.Chinese));
        ResourceManager.SetSprite(FindComponent<Image>("GoodsIcon"), GameDataUtils.GetIcon(FindIcon(gift)));
        var state = LoginGiftManager.Instance.GetLevelGiftInfoByID(gift.Key)?.Status;
        ShowPart("ItemFlag", state == LevelGiftInfo.ENUM.hasGet || LoginGiftManager.CheckHadRankUpChange(gift.Key));
        ShowPart("IsGetRewardTips", state == LevelGiftInfo.ENUM.canGet);
    }
}
