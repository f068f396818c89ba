using Package;

namespace Game;

/// <summary>The plan that pays back with every level.</summary>
public partial class GrowUpPlanManager : BaseSubSystemManager
{
    private const int PageOfPlan = 8;

    public static GrowUpPlanManager Instance { get; } = new();

    /// <summary>The player has seen the plan since the login.</summary>
    public bool IsOpened { get; set; }

    /// <summary>The level from which the next reward can be had; -1 without one.</summary>
    public int GrowUpPlanLevel { get; private set; } = -1;

    public bool isLevelUpOpenTips() => GrowUpPlanLevel != -1 && EntityWorld.Instance.EntSelf?.Lv >= GrowUpPlanLevel;

    /// <summary>Lays the card that leads to the plan.</summary>
    public void GetRecommendItem(int itemCfgID, Transform trans)
    {
        if (EquipRecommendItem.Add(trans, "TasteCard_" + itemCfgID) is { } card && RecommendTexts.Read("levelGift_Chinese") is var (title, name))
        {
            card.UpdateUIData(
                itemCfgID,
                RecommendTexts.Number("levelGift_color"),
                title,
                name,
                GameDataUtils.GetChineseContent(530567),
                OpenPlan,
                () => IsOpened = true,
                true,
                EquipRecommendItem.UsualDepth);
        }
    }

    public override void Release() => (IsOpened, GrowUpPlanLevel) = (false, -1);

    protected override void AddListener()
    {
        Answer<GrowthPlanListPush>(down => GrowUpPlanLevel = down.item.Find(step => step is { canGetFlag: false, hasGetPrize: false })?.roleLv ?? -1);
        Answer<OnRoleLevelUpNty>(down =>
        {
            if (GrowUpPlanLevel != -1 && down.lv >= GrowUpPlanLevel)
            {
                EventDispatcher.Broadcast(EventNames.OpenGrowUpPlanRecommendTip);
            }
        });
    }

    private void OpenPlan()
    {
        IsOpened = true;
        LinkNavigationManager.OpenOperateActivity(PageOfPlan);
    }
}
