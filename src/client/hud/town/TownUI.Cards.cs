using GameData;
using Package;

namespace Game;

/// <summary>Cards that propose a next step: a better piece to wear, something to use, an activity that has begun.</summary>
public partial class TownUI
{
    private const int PaidChest = 44;
    private const int OrangeQuality = 4;
    private const int ItemDepth = 2005;
    private const string ActivityCard = "ActivityRecommendItem";

    private ListPool equipRecommendRootListPool;
    private ListPool itemUseRecommendTipListPool;
    private SceneObject activityRecommendRegion;
    private SceneObject mGoStrongerTips;
    private int mStrongerFxId;

    /// <summary>Guides wait for them: who leaves them a second time doesn't want them.</summary>
    private bool hasLeftCards;

    /// <summary>A card waits for its answer.</summary>
    public bool IsProposing => FindTransform("Cards").GetComponentInChildren<EquipRecommendItem>() is { SceneObject.ActiveInHierarchy: true };

    /// <summary>Proposes the first of the better pieces.</summary>
    public void UpdateShowRecommendEquip()
    {
        equipRecommendRootListPool.Clear();
        if (EquipmentManager.Instance is { ShowRecommendTip: true, RecommendDic.Count: > 0 } manager)
        {
            var (position, equipId) = manager.RecommendDic.First();
            equipRecommendRootListPool.Create(1, _ => FillEquipCard(position, equipId));
        }
    }

    public void UpdateItemUseRecommendTip()
    {
        itemUseRecommendTipListPool.Clear();
        var items = BackpackManager.Instance.ItemCanUseRecommendTipList;
        if (items.Count > 0)
        {
            itemUseRecommendTipListPool.Create(items.Count, index => FillItemCard(index, items.ElementAtOrDefault(index)));
        }
    }

    public void UpdateShowPromoteWay()
    {
        var isShown = StrongerManager.Instance.CheckCanShowPromoteWay() && !IsBarred;
        mGoStrongerTips.SetActive(isShown);
        if (isShown)
        {
            mStrongerFxId = Attract(mStrongerFxId, mGoStrongerTips);
        }
        else
        {
            RemovePromoteWayFXs();
        }
    }

    public void RemovePromoteWayFXs() => StopEffect(ref mStrongerFxId);

    /// <summary>Shows the first that has begun and that the role may join; when it is closed, the next.</summary>
    public void OnCurrentActivityShow()
    {
        var id = ActivityCenterManager.Instance.CurrentACInfoDic.Keys.FirstOrDefault(ActivityCenterManager.IsOfLevel);
        if (IsGuildField || IsGuildWarCity || ActivityCenterManager.GetActivityCfgData(id) is not { } row)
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

    private void BindCards()
    {
        equipRecommendRootListPool = FindComponent<ListPool>("EquipRecommendRegion");
        itemUseRecommendTipListPool = FindComponent<ListPool>("ItemUseTipListPool");
        activityRecommendRegion = FindTransform("ActivityRecommendRegion").SceneObject;
        mGoStrongerTips = FindTransform("BtnBeStrongerTip").SceneObject;
    }

    private void AddCardListeners()
    {
        Listen(EventNames.ActivityAnnounce, OnCurrentActivityShow);
        Listen(EventNames.UpdateEquipRecommend, UpdateShowRecommendEquip);
        Listen(EventNames.UpdatePromoteWayTip, UpdateShowPromoteWay);
        Listen(EventNames.UpdateItemUseRecommendTip, UpdateItemUseRecommendTip);
        Listen(EventNames.VipTasteCardNty, OnUpdateVipTasteCard);
        Listen(EventNames.VipTimeLimitNty, OnUpdateVipColor);
        Listen(EventNames.OnNewPeoperGiftPackage, () => ControlSystemOpens(false, SystemID.NewPeoperGiftPackageUI));
        Listen(EventNames.ControllNewPeopleGiftBtn, () => Show("NewPeoperGiftButton", false));
        Listen(EventNames.ClearNewPlayerRecommendTip, ClearNewPlayerRecommendRegion);
        Listen(EventNames.ClearGrowUpPlanRecommendTip, ClearGrowUpPlanRecommendRegion);
        Listen(EventNames.OpenGrowUpPlanRecommendTip, onOpenGrowUpPlanRecommendTip);
        Listen(EventNames.LoginGiftProgressTip, () => ShowLoginGiftProgressUI(true));
        Listen(ParticularCityAttrChangedEvent.LvChanged, CheckNewPeopleGift);
        Listen(ParticularCityAttrChangedEvent.LvChanged, OnCurrentActivityShow);
    }

    private void ShowCards() => DoAll(
        UpdateCheckOffTime,
        UpdateShowRecommendEquip,
        UpdateShowPromoteWay,
        UpdateItemUseRecommendTip,
        OnCurrentActivityShow,
        FashionManager.Instance.TryShowTimeoutRecommend,
        FashionManager.Instance.TryShowNewFashionRecommend,
        UpdatePetTaskRecommend,
        CheckVipTasteCard,
        CheckVipTasteCardTime,
        CheckNewPeopleGift,
        OnRedBagFresh,
        SetFirstPayRecommend);

    /// <summary>What the player leaves unanswered isn't proposed again. A chapter's card and a talk come by themselves, a reward hides the cards, and a quest can lead out of the town before they are read.</summary>
    private void HideCards()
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
        equipRecommendRootListPool.Clear();
        itemUseRecommendTipListPool.Clear();
        RemovePromoteWayFXs();
        NewFashionRecommendRegion.SetActive(false);
        FirstPayRegion.SetActive(false);
        ClearNewPlayerRecommendRegion();
        if (EntityWorld.Instance.EntSelf == null) // the next role may be somebody else's
        {
            FindTransform("Cards").GetComponentsInChildren<EquipRecommendItem>(true).ForEach(static card => card.SceneObject.SetActive(false));
        }
    }

    private void FillEquipCard(int position, long equipId)
    {
        if (equipRecommendRootListPool.GetItemComponent<EquipRecommendItem>(0) is not { } card
            || EquipmentManager.Instance.dicEquips.GetValueOrDefault(equipId) is not { } piece
            || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row)
        {
            return;
        }
        card.SceneObject.Name = "Equip_" + position;
        var isLooked = IsWorthALook(position, piece.cfgId, row);
        card.UpdateUIData(
            piece.cfgId,
            Words.Of(530249),
            Words.Of(isLooked ? 530111 : 530250),
            isLooked ? () => LookAtEquip(position) : () => Wear(piece, row),
            false,
            null,
            EquipRecommendItem.UsualDepth);
        card.FightingContent = $"{EquipmentManager.Instance.GetEquipFightingByEquipID(equipId)}";
        card.SetExcellentCount(EquipGlobal.GetExcellentAttrsCountByColor(equipId, 1));
        card.SetEquipBinding(piece.binding);
    }

    /// <summary>
    /// Where a good piece would break up others that count together, the player chooses in the role's view. At an empty
    /// place there is nothing to break.
    /// </summary>
    private static bool IsWorthALook(int position, int itemId, zZhuangBeiPeiZhiBiao row)
    {
        var wornId = EquipGlobal.GetEquipCfgIDByPos((EquipLibType.ELT)position);
        if (EntityWorld.Instance.EntSelf?.Lv < Setting("checkLv")
            || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(wornId) is not { } worn
            || GameTables.Instance.Row<Items>(itemId) is not { } item || GameTables.Instance.Row<Items>(wornId) is not { } wornItem)
        {
            return false;
        }
        var isFine = row.step > worn.step ? item.color >= OrangeQuality : row.step == worn.step && item.color >= Math.Max(wornItem.color, OrangeQuality);
        return isFine
            && (EquipGlobal.GetWearingEquipNumByMinColor(item.color) < Setting("checkNum" + item.color)
                || EquipGlobal.GetWearingEquipNumByMinStep(row.step) < Setting("rankNum"));
    }

    private static int Setting(string key) =>
        GameDataUtils.ToNumber(GameTables.Instance.Row<zZhuangBeiSheZhi>(key)?.value);

    private static void LookAtEquip(int position) => LinkNavigationManager.OpenActorUI(() =>
    {
        UIBaseHelp.AddCustomData("EquipDetailedPopUI", (EquipLibType.ELT)position);
        LinkNavigationManager.OpenInFrontOfTown("EquipDetailedPopUI");
    });

    private static void Wear(EquipSimpleInfo piece, zZhuangBeiPeiZhiBiao row)
    {
        if (EntityWorld.Instance.EntSelf?.Lv < row.level)
        {
            Toast.Show(Words.Of(510113).Replace("{s1}", $"{row.level}"));
            return;
        }
        EquipmentManager.Instance.SendPutOnEquipmentReq(row.position, piece.equipId, piece.cfgId);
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
