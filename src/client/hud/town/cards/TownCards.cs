using GameData;
using Package;

namespace Game;

/// <summary>Cards that propose a next step: a better piece to wear, something to use, an activity that has begun, what is new.</summary>
public class TownCards : BaseUIBehaviour
{
    private const string PetTaskRecommendItemName = "PetTaskRecommendItem";
    private const string NewRideRecommendItemName = "NewRideRecommendItem";
    private const string ActivityCard = "ActivityRecommendItem";
    private const int PaidChest = 44;
    private const int ItemDepth = 2005;
    private const int PetTaskIcon = 3016;

    private BetterPieceCard betterPiece;
    private ListPool itemUseRecommendTipListPool;
    private SceneObject activityRecommendRegion;
    private SceneObject NewFashionRecommendRegion;
    private EquipRecommendItem? mPetTaskRecommend;
    private EquipRecommendItem? mNewRideRecommend;
    private string lastNewFashionDataID = "";

    /// <summary>Guides wait for them: who leaves them a second time doesn't want them.</summary>
    private bool hasLeftCards;

    public bool IsProposing => FindComponent<CardDeck>("Cards").IsProposing;

    public void UpdateShowRecommendEquip() => betterPiece.Show();

    public void UpdateItemUseRecommendTip()
    {
        itemUseRecommendTipListPool.Clear();
        var items = BackpackManager.Instance.ItemCanUseRecommendTipList;
        if (items.Count > 0)
        {
            itemUseRecommendTipListPool.Create(items.Count, index => FillItemCard(index, items.ElementAtOrDefault(index)));
        }
    }

    /// <summary>Shows the first that has begun and that the role may join; when it is closed, the next.</summary>
    public void OnCurrentActivityShow()
    {
        var id = ActivityCenterManager.Instance.CurrentACInfoDic.Keys.FirstOrDefault(ActivityCenterManager.IsOfLevel);
        if (MySceneManager.Instance is { IsCurrentGuildFieldScene: true } or { IsCurrentGuildWarCityScene: true }
            || ActivityCenterManager.GetActivityCfgData(id) is not { } row)
        {
            SetActivityRecommendVisible(false);
            return;
        }
        SetActivityRecommendVisible(true);
        var isAllDay = id == (int)ActivityType.Tramcar;
        EquipRecommendItem.FindOrAdd(activityRecommendRegion.Transform, ActivityCard)?.UpdateUIData(
            row.Icon,
            row.activities,
            $"{(isAllDay ? "" : row.activities)}{Words.Of(isAllDay ? 513677 : 513147)}\n{ActivityCenterManager.Instance.GetFormatOpenTime(row, false, false, "")}",
            Words.Of(606103),
            () =>
            {
                ActivityCenterManager.Instance.OpenCurrentActivityUI(id);
                ActivityCenterManager.Instance.RemoveCurrentActivityTip(id);
            },
            () => ActivityCenterManager.Instance.RemoveCurrentActivityTip(id),
            true,
            EquipRecommendItem.UsualDepth);
    }

    public void SetActivityRecommendVisible(bool isShow) => activityRecommendRegion.SetActive(isShow);

    public void SetFashionTimeoutRecommend(int iconID, string titleName, string itemName, string btnName, Action BtnCallBack, Action BtnCloseCallBack) =>
        EquipRecommendItem.FindOrAdd(FindTransform("FashionTimeoutRecommendRegion"), "FashionRecommendItem")
            ?.UpdateUIData(iconID, titleName, itemName, btnName, BtnCallBack, BtnCloseCallBack, true, EquipRecommendItem.UsualDepth);

    /// <summary>The same piece isn't shown twice in a row.</summary>
    public void SetNewFashionRecommend(
        string currentNewFashionDataID,
        int iconID,
        string titleName,
        string itemName,
        string btnName,
        Action BtnCallBack,
        Action BtnCloseCallBack)
    {
        if (currentNewFashionDataID == lastNewFashionDataID)
        {
            BtnCloseCallBack();
            return;
        }
        lastNewFashionDataID = currentNewFashionDataID;
        NewFashionRecommendRegion.SetActive(true);
        EquipRecommendItem.FindOrAdd(NewFashionRecommendRegion.Transform, "FashionRecommendItem")
            ?.UpdateUIData(iconID, titleName, itemName, btnName, BtnCallBack, BtnCloseCallBack, true, EquipRecommendItem.UsualDepth);
    }

    /// <summary>Pets have come back with something.</summary>
    public void UpdatePetTaskRecommend()
    {
        if (PetTaskManager.Instance.CheckIsExistAchieve() == null)
        {
            ClearPetTaskRecommend();
            return;
        }
        mPetTaskRecommend = EquipRecommendItem.FindOrAdd(FindTransform("PetTaskRecommendRegion"), PetTaskRecommendItemName);
        mPetTaskRecommend?.UpdateUIData(
            PetTaskIcon,
            Words.Of(621264),
            Words.Of(530538),
            Words.Of(530539),
            LinkNavigationManager.OpenPetTaskUI,
            ClearPetTaskRecommend,
            true,
            EquipRecommendItem.UsualDepth);
    }

    public void ClearPetTaskRecommend() => mPetTaskRecommend?.SceneObject.SetActive(false);

    public void SetNewRideRecommend(MountInfo mountInfo)
    {
        if (GameTables.Instance.Row<ZuoQiDengJie>(mountInfo.cfgId) is not { } row || GameTables.Instance.Row<AvatarModel>(row.model) is not { } model)
        {
            return;
        }
        mNewRideRecommend = EquipRecommendItem.FindOrAdd(FindTransform("NewRideRecommendRegion"), NewRideRecommendItemName);
        mNewRideRecommend?.UpdateUIData(
            model.icon,
            RideManager.GetRideItemFrameColor(row),
            Words.Of(530540),
            Words.Of(row.name),
            Words.Of(530541),
            () => LinkNavigationManager.OpenRideUI(row.id),
            ClearNewRideRecommend,
            true,
            EquipRecommendItem.UsualDepth);
    }

    public void ClearNewRideRecommend() => mNewRideRecommend?.SceneObject.SetActive(false);

    /// <summary>What the player leaves unanswered isn't proposed again. A chapter's card and a talk come by themselves, a reward hides the cards, and a quest can lead out of the town before they are read.</summary>
    public void Hide()
    {
        var views = UIManagerControl.Instance;
        hasLeftCards = !hasLeftCards && EntityWorld.Instance.EntSelf != null && !MySceneManager.Instance.IsSceneExist;
        var comesBack = hasLeftCards || ChapterManager.Instance.IsCoveringTown || views.IsOpen("TalkUI") || views.IsOpen("RewardUI");
        if (!comesBack)
        {
            EquipmentManager.Instance.ShowRecommendTip = false;
            EquipmentManager.Instance.RecommendDic.Clear();
            NewPeoperGiftPackageManager.Instance.IsOpened |= NewPeoperGiftPackageManager.Instance.IsRecommendOpening;
            BackpackManager.Instance.ClearAllItemCanUseTip();
        }
        betterPiece.Clear();
        itemUseRecommendTipListPool.Clear();
        NewFashionRecommendRegion.SetActive(false);
    }

    /// <summary>The next role may be somebody else's.</summary>
    public void DropAll()
    {
        (hasLeftCards, lastNewFashionDataID) = (false, "");
        FindTransform("Cards").GetComponentsInChildren<EquipRecommendItem>(true).ForEach(static card => card.SceneObject.SetActive(false));
    }

    protected override void InitUI()
    {
        betterPiece = new BetterPieceCard(FindComponent<ListPool>("EquipRecommendRegion"));
        itemUseRecommendTipListPool = FindComponent<ListPool>("ItemUseTipListPool");
        activityRecommendRegion = FindTransform("ActivityRecommendRegion").SceneObject;
        NewFashionRecommendRegion = FindTransform("NewFashionRecommendRegion").SceneObject;
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateEquipRecommend, UpdateShowRecommendEquip);
        Listen(EventNames.UpdateItemUseRecommendTip, UpdateItemUseRecommendTip);
        Listen(EventNames.ActivityAnnounce, OnCurrentActivityShow);
        Listen(ParticularCityAttrChangedEvent.LvChanged, OnCurrentActivityShow);
    }

    private void FillItemCard(int index, long id)
    {
        if (itemUseRecommendTipListPool.GetItemComponent<EquipRecommendItem>(index) is not { } card
            || BackpackManager.Instance.OnGetGood(id)?.LocalItem is not { } item)
        {
            return;
        }
        card.UpdateUIData(
            item.id,
            Words.Of(621264),
            Words.Of(530537),
            () => Use(id, item),
            true,
            () => BackpackManager.Instance.ClearItemCanUseTip(id),
            ItemDepth);
        if (item.gogok > 0)
        {
            card.SetExcellentCount(item.gogok);
        }
    }

    /// <summary>All of them at once. What has a price is opened one by one.</summary>
    private static void Use(long id, Items item)
    {
        if (item.function <= 0)
        {
            return;
        }
        if (item.secondType != PaidChest && item.originalPrice.Count == 0)
        {
            BackpackManager.Instance.SendUseGood(id, (int)BackpackManager.Instance.OnGetGoodCount(id), item.promptWay);
            return;
        }
        PayTreasureUI.Open(item.id, () => BackpackManager.Instance.SendUseGood(id, 1, item.promptWay));
    }
}
