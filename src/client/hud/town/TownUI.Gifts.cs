using GameData;
using Package;

namespace Game;

/// <summary>Cards that lead to gifts, clothes, pets, mounts and the hours spent away.</summary>
public partial class TownUI
{
    private const string PetTaskRecommendItemName = "PetTaskRecommendItem";
    private const string NewRideRecommendItemName = "NewRideRecommendItem";
    private const int PetTaskIcon = 3016;
    private const int HookCard = 71005;
    private const int ShortHookTime = 3600;
    private const int LongAbsence = 300;

    private static readonly int[] HookCards = [71005, 71006, 71007];

    private SceneObject FirstPayRegion;
    private SceneObject FashionTimeoutRecommendRegion;
    private SceneObject NewFashionRecommendRegion;
    private EquipRecommendItem? mPetTaskRecommend;
    private EquipRecommendItem? mNewRideRecommend;
    private string lastNewFashionDataID = "";

    /// <summary>Once a login, while the role's level invites to it.</summary>
    public void SetFirstPayRecommend()
    {
        var manager = FirstPayManager.Instance;
        if (EntityWorld.Instance.EntSelf is not { } self || !manager.isFirstPayEver() || manager.IsFirstPayRecommend
            || RecommendTexts.Pair("firstRecharge_Lv") is not var (from, to) || self.Lv < from || self.Lv >= to
            || SystemOpenManager.Instance.IsSystemHideEntrance(SystemID.FirstCharge) || RecommendTexts.Read("firstRecharge_Chinese") is not var (title, name))
        {
            return;
        }
        manager.IsFirstPayRecommend = true;
        FirstPayRegion.SetActive(true);
        if (EquipRecommendItem.FindOrAdd(FirstPayRegion.Transform, "FirstPayItem") is { } card)
        {
            card.UpdateUIData(
                FindFirstPayItem(self.TypeID),
                title,
                Words.Of(530111),
                () => LinkNavigationManager.OpenFirstPayUI(null),
                true,
                null,
                EquipRecommendItem.UsualDepth);
            card.ItemNameContent = name;
            card.FightingRegionActive = false;
        }
    }

    public void SetFashionTimeoutRecommend(int iconID, string titleName, string itemName, string btnName, Action BtnCallBack, Action BtnCloseCallBack) =>
        EquipRecommendItem.FindOrAdd(FashionTimeoutRecommendRegion.Transform, "FashionRecommendItem")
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

    public void CheckNewPeopleGift()
    {
        var manager = NewPeoperGiftPackageManager.Instance;
        if (RecommendTexts.Pair("newGift_Lv") is not var (from, to) || EntityWorld.Instance.EntSelf is not { } self
            || self.Lv < from || self.Lv > to || manager.IsBuyFinish || manager.IsOpened || manager.isAlreadyBuy())
        {
            return;
        }
        ClearNewPlayerRecommendRegion();
        manager.GetRecommendItem(RecommendTexts.Number("newGift_Icon"), FindTransform("NewPlayerRecommendRegion"));
        manager.IsRecommendOpening = true;
    }

    public void ClearNewPlayerRecommendRegion() => Clear("NewPlayerRecommendRegion");

    public void ClearGrowUpPlanRecommendRegion() => Clear("GrowupPlanRecommendRegion");

    /// <summary>The hours that the role has learnt without its player, and whether they run out.</summary>
    public void UpdateCheckOffTime()
    {
        Array.ForEach(HookCards, card => OffHookManager.RemoveRecommendItem(card, FindTransform("OffLineRecommendRegion")));
        if (!SystemOpenManager.Instance.IsSystemOn(SystemID.OffHook))
        {
            return;
        }
        var manager = OffHookManager.Instance;
        if (manager.Info is not { } info || manager.isInit)
        {
            CheckLimitCardInBag();
            return;
        }
        manager.isInit = true;
        if (info.offTime >= LongAbsence)
        {
            UIBaseHelp.AddCustomData("OffHookUI", "ShowResultPanel");
            LinkNavigationManager.OpenOffHookUI();
        }
        if (!CheckLimitCardInBag() && (info.daily || info.hasTime is >= 0 and < ShortHookTime))
        {
            manager.GetRecommendItem(HookCard, FindTransform("OffLineRecommendRegion"), false);
        }
    }

    /// <summary>Proposes a card that the bag holds; true also when no card could add anything.</summary>
    public bool CheckLimitCardInBag()
    {
        if (!OffHookManager.Instance.IsOnLegalCheckHookTime())
        {
            return true;
        }
        var held = Array.Find(HookCards, card => BackpackManager.Instance.OnGetGoodCount(card) > 0);
        if (held > 0)
        {
            OffHookManager.Instance.GetRecommendItem(held, FindTransform("OffLineRecommendRegion"), true);
        }
        return held > 0;
    }

    private void BindGifts()
    {
        FirstPayRegion = FindTransform("FirstPayRegion").SceneObject;
        FashionTimeoutRecommendRegion = FindTransform("FashionTimeoutRecommendRegion").SceneObject;
        NewFashionRecommendRegion = FindTransform("NewFashionRecommendRegion").SceneObject;
    }

    private void onOpenGrowUpPlanRecommendTip()
    {
        ClearGrowUpPlanRecommendRegion();
        GrowUpPlanManager.Instance.GetRecommendItem(RecommendTexts.Number("levelGift_Icon"), FindTransform("GrowupPlanRecommendRegion"));
    }

    /// <summary>Of the items that tempt this career the best stands first.</summary>
    private static int FindFirstPayItem(int career) => FirstPayManager.ReadFor(career, DataReader<ShouChong>.DataList.FirstOrDefault()?.PromptIcon ?? "").FirstOrDefault();

    /// <summary>A view that is being destroyed may have lost it already.</summary>
    private void Clear(string region)
    {
        var cards = FindIfExist(region);
        for (var i = cards == null ? -1 : cards.ChildCount - 1; i >= 0; i--)
        {
            DestroyNow(cards!.GetChild(i).SceneObject);
        }
    }
}
