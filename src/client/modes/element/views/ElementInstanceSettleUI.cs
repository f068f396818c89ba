using GameData;
using Package;

namespace Game;

/// <summary>What a fight on the ball has brought, gold and experience apart, and the way back.</summary>
public class ElementInstanceSettleUI : UIBase<ElementInstanceSettleUI>
{
    private const float FadeTime = 0.5f;

    private ListPool GridItems;

    public void RefreshUI(List<CopyReward> copyRewards)
    {
        ResultSign.Sound(InstanceResultType.Win);
        GetComponent<BaseTweenAlphaBaseTime>()!.TweenAlpha(0, 1, 0, FadeTime);
        var (gold, experience) = (DataReader<YWanFaSheZhi>.Get("goldID")?.num, DataReader<YWanFaSheZhi>.Get("expID")?.num);
        ShowMoney("Gold", copyRewards.Find(reward => reward.itemId == gold));
        ShowMoney("Exp", copyRewards.Find(reward => reward.itemId == experience));
        var things = copyRewards.FindAll(reward => reward.itemId != gold && reward.itemId != experience);
        GridItems.Create(things.Count, index => GridItems.GetItemComponent<GiftRewardItem>(index).SetItem(things[index].itemId, things[index].itemNum));
    }

    protected override void InitUI()
    {
        base.InitUI();
        GridItems = FindComponent<ListPool>("GridItems");
        OnSingle("BtnQuit", () => ElementInstanceManager.Instance.SendExitElementCopyReq(Close));
    }

    private void ShowMoney(string part, CopyReward? reward)
    {
        ShowPart(part, reward is { itemNum: not 0 });
        SetText($"{part}Num", $"{reward?.itemNum}");
    }
}
