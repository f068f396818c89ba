using GameData;

namespace Game;

/// <summary>Cards that lead to gifts, and to the hours that a role learns without its player.</summary>
public class GiftCards : BaseUIBehaviour
{
    private const int HookCard = 71005;
    private const int ShortHookTime = 3600;
    private const int LongAbsence = 300;

    private static readonly int[] HookCards = [71005, 71006, 71007];

    private SceneObject FirstPayRegion;

    private Transform AwayCards => FindTransform("OffLineRecommendRegion");

    /// <summary>Once a login, while the role's level invites to it.</summary>
    public void SetFirstPayRecommend()
    {
        var manager = FirstPayManager.Instance;
        if (EntityWorld.Instance.EntSelf is not { } self || !manager.isFirstPayEver() || manager.IsFirstPayRecommend
            || RecommendTexts.Pair("firstRecharge_Lv") is not var (from, to) || self.Lv < from || self.Lv >= to
            || SystemOpenManager.IsSystemHideEntrance(SystemID.FirstCharge) || RecommendTexts.Read("firstRecharge_Chinese") is not var (title, name))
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
        Array.ForEach(HookCards, card => OffHookManager.RemoveRecommendItem(card, AwayCards));
        if (!SystemOpenManager.IsSystemOn(SystemID.OffHook))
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
            manager.GetRecommendItem(HookCard, AwayCards, false);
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
            OffHookManager.Instance.GetRecommendItem(held, AwayCards, true);
        }
        return held > 0;
    }

    public void Hide()
    {
        FirstPayRegion.SetActive(false);
        ClearNewPlayerRecommendRegion();
    }

    protected override void InitUI() => FirstPayRegion = FindTransform("FirstPayRegion").SceneObject;

    protected override void AddListeners()
    {
        Listen(EventNames.ClearNewPlayerRecommendTip, ClearNewPlayerRecommendRegion);
        Listen(EventNames.ClearGrowUpPlanRecommendTip, ClearGrowUpPlanRecommendRegion);
        Listen(EventNames.OpenGrowUpPlanRecommendTip, onOpenGrowUpPlanRecommendTip);
        Listen(ParticularCityAttrChangedEvent.LvChanged, CheckNewPeopleGift);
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
