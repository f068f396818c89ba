using Package;

namespace Game;

/// <summary>What a passed floor gives back: health, and things that can help again.</summary>
public class RewardDisplayUI : UIBase<RewardDisplayUI>
{
    private const string Template = "RewardDisplay";
    private const int HealthText = 19051722;

    // Heights of the window, with things and without.
    private const float m_LargeSize = 400;
    private const float m_MiniSize = 300;

    private ListPool m_ItemListPool;

    public static void OpenRewardDisplayUI(KillingTowerPassRewardEx info) => (UIManagerControl.Instance.OpenUI(Template) as RewardDisplayUI)?.SetData(info);

    public void SetData(KillingTowerPassRewardEx info)
    {
        var things = info.resetResourceitemId;
        SetText("Label1", Words.Of(HealthText, info.addHp));
        ShowPart("Label2", things.Count > 0);
        var ground = FindComponent<RectTransform>("Bg");
        ground.SizeDelta = ground.SizeDelta with { Y = things.Count > 0 ? m_LargeSize : m_MiniSize };
        m_ItemListPool.Create(things.Count, index => m_ItemListPool.GetItemComponent<RewardItem>(index).SetRewardItem((int)things[index], -1));
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_ItemListPool = FindComponent<ListPool>("IconListNode");
        On("ConfirmBtn", Close);
    }
}
