using GameData;
using Package;

namespace Game;

/// <summary>The plan that is bought once and pays back with every level.</summary>
public sealed class GrowUpPlanManager : BaseSubSystemManager
{
    private const int Bought = 513183;
    private const int RewardTitle = 530030;
    private const int LookText = 530567;

    private GrowthPlanListPush? dataList;

    private GrowUpPlanManager()
    {
    }

    public static GrowUpPlanManager Instance { get; } = new();

    /// <summary>The player has seen the plan since the login.</summary>
    public bool IsOpened { get; set; }

    /// <summary>The level from which the next reward can be had; -1 without one.</summary>
    public int GrowUpPlanLevel { get; private set; } = -1;

    /// <summary>Null before the server has told.</summary>
    public GrowthPlanListPush? GetGrowUpPlanData() => dataList;

    /// <summary>A reward can be claimed.</summary>
    public bool CheckGrwoUpPlanReward() => dataList?.item.Exists(static step => step.canGetFlag) == true;

    public bool isLevelUpOpenTips() => GrowUpPlanLevel != -1 && EntityWorld.Instance.EntSelf?.Lv >= GrowUpPlanLevel;

    public void SendBuyPlanReq() => VitalSend(new BuyGrowthPlanReq { typeId = OperateActivityTypeID.GrowUpPlan });

    public void SendGetRewardReq(int typeId, int roleLv) =>
        VitalSend(new GetActivityItemPrizeReq { typeId = typeId, activityItemId = roleLv });

    /// <summary>A step was claimed: shows what it has brought, if the player still looks at the plan.</summary>
    public void OnGetRewardRes(GetActivityItemPrizeRes down)
    {
        if (UIManagerControl.Instance.IsOpen("GrowUpPlanUI") && GameTables.Instance.Row<ChengChangJiHua>(down.activityItemId) is { ItemId.Count: > 0 } step
            && LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(RewardTitle), [.. step.ItemId.Zip(step.ItemNum)], true, false, null);
        }
    }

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
                Words.Of(LookText),
                OpenPlan,
                () => IsOpened = true,
                true,
                EquipRecommendItem.UsualDepth);
        }
    }

    public override void Init()
    {
        base.Init();
        (IsOpened, GrowUpPlanLevel) = (false, -1);
    }

    public override void Release()
    {
    }

    protected override void AddListener()
    {
        Answer<GrowthPlanListPush>(OnUpdatePanel);
        Answer<BuyGrowthPlanRes>(static _ => Toast.Show(Bought));
        Answer<OnRoleLevelUpNty>(down =>
        {
            // Who has seen the plan and doesn't want it isn't asked at every level.
            if (GrowUpPlanLevel != -1 && down.lv >= GrowUpPlanLevel && (!IsOpened || dataList is { hasBuy: true }))
            {
                EventDispatcher.Broadcast(EventNames.OpenGrowUpPlanRecommendTip);
            }
        });
    }

    private void OnUpdatePanel(GrowthPlanListPush down)
    {
        GrowUpPlanLevel = down.item.Find(static step => step is { canGetFlag: false, hasGetPrize: false })?.roleLv ?? -1;
        dataList = down;
        EventDispatcher.Broadcast(EventNames.UpdateGrowUpPlanReward, OperateActivityTypeID.GrowUpPlan);
    }

    private void OpenPlan()
    {
        IsOpened = true;
        LinkNavigationManager.OpenOperateActivity(OperateActivityTypeID.GrowUpPlan);
    }
}
