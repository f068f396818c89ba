using Package;

namespace Game;

/// <summary>How long it took, the grade for it, and what it has brought.</summary>
public class MemCollabRewardUIView : UIBase<MemCollabRewardUIView>
{
    private const int TimeText = 530374;
    private const int TimeUpText = 530375;
    private const int BurstFX = 1001;
    private const int Depth = 3001;
    private const int SecondsOfMinute = 60;

    public void Show(int seconds, List<ItemBriefInfo> rewards)
    {
        SetText("GameTime", seconds > MemCollabManager.MAX_SECOND
            ? Words.Of(TimeUpText, MemCollabManager.MAX_SECOND / SecondsOfMinute)
            : Words.Of(TimeText, seconds));
        ResourceManager.SetIconSprite(FindComponent<Image>("GameScore"), MemCollabManager.GradeOf(seconds)?.imgScore ?? "");
        FXSpineManager.Instance.PlaySpine(BurstFX, FindTransform("Title"), prefabName, Depth);
        var list = FindComponent<ListPool>("Rewards");
        list.Create(rewards.Count, index => list.GetItemComponent<GiftRewardItem>(index).SetItem(rewards[index].cfgId, rewards[index].count));
    }
}
