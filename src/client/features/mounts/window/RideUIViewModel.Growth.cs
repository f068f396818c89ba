/*
 * Fills the panels for levels, grades and breaking from the mount that RideCfgID points to, and
 * passes the player's wishes to RideManager. The setters of the three panel flags go through Open,
 * which stores the flag and then calls RefreshGrowth; ShowSelectedRide calls it as well.
 * RefreshGrowth works out all the badges, but fills just the panels that are open. The button
 * handlers check the cost and send a request without touching the shown values, so a result
 * appears with the next refresh.
 */
namespace Game;

/// <summary>What makes the chosen mount stronger: levels, grades, and breaking its limits.</summary>
public partial class RideUIViewModel
{
    private const int HealthText = 530430;
    private const int AttackText = 530431;
    private const int SpeedText = 530432;
    private const int BaseHealthText = 530448;
    private const int BaseAttackText = 530449;
    private const int AttackGrowthText = 530450;
    private const int HealthGrowthText = 530451;
    private const int AttackBreakText = 530452;
    private const int HealthBreakText = 530453;
    private const int BestLevelText = 530465;
    private const int BestGradeText = 530474;
    private const int GradeText = 530437;
    private const int GrowText = 530466;
    private const int RankText = 1009914;
    private const int NotYetText = 1009002;
    private const int AtRoleLevelText = 728303;
    private const int ExperienceText = 728305;
    private const int HelpText = 728306; // about levels; those about grades, breaking and skills follow

    public bool FnBtnLevel { get; set => Open(ref field, value); }

    public bool FnBtnUpgrade { get; set => Open(ref field, value); }

    public bool FnBtnBreak { get; set => Open(ref field, value); }

    /// <summary>
    /// The sum of the three badges below; RefreshGrowth sets it after them.
    /// </summary>
    public bool SubBtnAttrBadge { get; set => Set(ref field, value); }

    public bool FnBtnLevelBadge { get; set => Set(ref field, value); }

    public bool FnBtnUpgradeBadge { get; set => Set(ref field, value); }

    public bool FnBtnBreakBadge { get; set => Set(ref field, value); }

    public string LevelNum { get; set => Set(ref field, value); } = "";

    public string LevelEXPNum { get; set => Set(ref field, value); } = "";

    public float LevelEXPAmount { get; set => Set(ref field, value); }

    /// <summary>There are levels left.</summary>
    public bool BtnLevelShow { get; set => Set(ref field, value); }

    public string UpgradeNum { get; set => Set(ref field, value); } = "";

    public string UpgradeEXPNum { get; set => Set(ref field, value); } = "";

    public float UpgradeEXPAmount { get; set => Set(ref field, value); }

    public bool BtnUpgradeShow { get; set => Set(ref field, value); }

    /// <summary>
    /// Tells whether the role's rank is high enough, not whether there are items enough: those are
    /// checked at the press.
    /// </summary>
    public bool BtnUpgradeOn { get; set => Set(ref field, value); }

    public string BtnUpgradeName { get; set => Set(ref field, value); } = "";

    public bool BreakShow { get; set => Set(ref field, value); }

    public string BreakNoTip { get; set => Set(ref field, value); } = "";

    public void OnBtnLevelOne() => Feed(false);

    public void OnBtnLevelAll() => Feed(true);

    /// <summary>
    /// Through WithMount, so a press without a mount leads to OnBtnObtain.
    /// </summary>
    public void OnBtnUpgrade() => WithMount(static mount =>
    {
        // The price depends on the mount's present star, so it is asked for at each press.
        if (ItemCost.CanPay((Rides.UpgradeItemId, RideManager.GetUpgradeItemNum(mount, mount.star))))
        {
            Rides.SendAdvance(mount.mountId, Rides.UpgradeItemId);
        }
    });

    public void OnBtnBreak1() => Break(1);

    public void OnBtnBreak10() => Break(10);

    /// <summary>
    /// The skill tab is asked first, because it stands in another row and a growth panel may still
    /// be flagged open behind it. Skills give 728309, grades 728307, breaking 728308; levels and
    /// whatever else is open give 728306.
    /// </summary>
    public void OnBtnQuestion() => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, NoticeTitle, HelpText + (SubBtnSkill ? 3 : FnBtnUpgrade ? 1 : FnBtnBreak ? 2 : 0));

    private static void Break(int times)
    {
        var item = RideUIView.Instance!.BreakItem;
        // Without a mount nothing happens here, unlike the buttons that go through WithMount. One
        // held item is enough to send the request, and the number of times goes along with it.
        if (Mount is { } mount && ItemCost.CanPay((item, 1)))
        {
            Rides.SendBreak(mount.mountId, item, times);
        }
    }

    private void Feed(bool isAll) => WithMount(mount =>
    {
        // A mount can't be fed past the role's level: with both at 40 the dialog comes and offers
        // a way to experience, with the mount at 39 the cost is checked. Without a role the
        // comparison is false and the cost decides.
        if (mount.lv >= EntityWorld.Instance.EntSelf?.Lv)
        {
            Dialog.Tell(AtRoleLevelText, InstanceManagerUI.OpenSpecialInstanceExperienceUI, button: ExperienceText);
        }
        else if (ItemCost.CanPay((Rides.LevelItemId, 1)))
        {
            Rides.SendMountLevelUp(mount.mountId, Rides.LevelItemId, isAll);
        }
    });

    /// <summary>
    /// The compiler puts the property's name into the last parameter, for instance "FnBtnLevel". It
    /// is handed on to Set, which is called from here and not from the property itself.
    /// </summary>
    private void Open(ref bool field, bool value, [System.Runtime.CompilerServices.CallerMemberName] string name = "")
    {
        // Stored before the refresh, since RefreshGrowth reads the flag to decide which panel to
        // fill. Closing a panel needs no refresh.
        Set(ref field, value, name);
        if (value)
        {
            RefreshGrowth();
        }
    }

    private void RefreshGrowth()
    {
        // The flags can be set while there is no view; the values are then left as they are.
        if (RideUIView.Instance is not { } view)
        {
            return;
        }
        // IsActive is true just when Mount isn't null, and && stops before the call otherwise;
        // that is what the "!" relies on.
        FnBtnLevelBadge = IsActive && Rides.CheckCanLevel(Mount!);
        FnBtnUpgradeBadge = IsActive && Rides.CheckCanUpgrade(Mount!);
        FnBtnBreakBadge = IsActive && Rides.CheckCanBreak(Mount!);
        SubBtnAttrBadge = FnBtnLevelBadge || FnBtnUpgradeBadge || FnBtnBreakBadge;
        // Three separate questions, not a chain, because more than one flag can be true for a
        // while as the window comes in.
        if (FnBtnLevel)
        {
            RefreshLevelUI(view);
        }
        if (FnBtnUpgrade)
        {
            RefreshUpgradeUI(view);
        }
        if (FnBtnBreak)
        {
            RefreshBreakUI(view);
        }
    }

    private void RefreshLevelUI(RideUIView view)
    {
        var isLast = Rides.IsMaxLevel(Mount);
        // At the last level the next values are asked for as the present ones. Both texts are then
        // equal, and ShowLines leaves the second empty.
        var next = isLast ? RideManager.AttWay.Now : RideManager.AttWay.NextLv;
        view.ShowLines("LevelAttr", Line(HealthText, AttrType.HpLmt), Line(AttackText, AttrType.Atk), Line(SpeedText, AttrType.MoveSpeed));
        view.ShowLevelItem(Rides.LevelItemId);
        BtnLevelShow = Mount != null && !isLast;
        LevelNum = Mount is { } mount ? "Lv." + mount.lv : "";
        // The experience that the present level asks for. The line below has three cases: no mount
        // gives an empty text and bar, the last level its own text and a full bar, and 30 of 120
        // gives "30/120" and 0.25. The divisor is at least 1, so a limit of 0 can't divide by
        // zero.
        var limit = Mount is { } own ? RideManager.GetLevelExp(own.lv) : 0;
        (LevelEXPNum, LevelEXPAmount) = Mount == null ? ("", 0) : isLast ? (Words.Of(BestLevelText), 1) : ($"{Mount.exp}/{limit}", (float)Mount.exp / Math.Max(1, limit));

        (int, string, string) Line(int name, AttrType type) => (name, Value(type, RideManager.AttCalculationType.BasicWithGrow, RideManager.AttWay.Now), Value(type, RideManager.AttCalculationType.BasicWithGrow, next));
    }

    private void RefreshUpgradeUI(RideUIView view)
    {
        // Base and growth stand on lines of their own here, while the level panel shows them
        // together through BasicWithGrow.
        view.ShowLines(
            "UpgradeAttr",
            Line(BaseHealthText, AttrType.HpLmt, RideManager.AttCalculationType.Basic),
            Line(BaseAttackText, AttrType.Atk, RideManager.AttCalculationType.Basic),
            Line(HealthGrowthText, AttrType.HpLmt, RideManager.AttCalculationType.Grow),
            Line(AttackGrowthText, AttrType.Atk, RideManager.AttCalculationType.Grow),
            Line(SpeedText, AttrType.MoveSpeed, RideManager.AttCalculationType.Basic));
        var row = RideManager.Grade(RideCfgID);
        UpgradeNum = row == null ? "" : row.quality + Words.Of(GradeText);
        // num is what the next grade costs in items; 0 marks the last grade. A missing row
        // compares as false, so the button hides in both cases.
        BtnUpgradeShow = row?.num > 0;
        if (row is not { num: > 0 })
        {
            (UpgradeEXPNum, UpgradeEXPAmount) = row == null ? ("", 0) : (Words.Of(BestGradeText), 1);
            // BtnUpgradeOn and BtnUpgradeName keep their former values, which is no matter while
            // the button is hidden.
            return;
        }
        BtnUpgradeOn = RankUpChangeManager.Instance.CurRank >= row.advancedStep;
        // With too low a rank the caption names the rank that is needed instead of the action.
        BtnUpgradeName = BtnUpgradeOn ? Words.Of(GrowText) : Words.Of(RankText, row.advancedStep);
        // The guard above has made sure that num is over 0. Holding 3 of 12 gives "3/12" and 0.25;
        // 15 of 12 gives "15/12", while the bar stops at 1.
        var held = BackpackManager.Instance.OnGetGoodCount(Rides.UpgradeItemId);
        (UpgradeEXPNum, UpgradeEXPAmount) = ($"{held}/{row.num}", Math.Min(1, (float)held / row.num));

        static (int, string, string) Line(int name, AttrType type, RideManager.AttCalculationType act) =>
            (name, Value(type, act, RideManager.AttWay.Now), Value(type, act, RideManager.AttWay.NextUpgrade));
    }

    private void RefreshBreakUI(RideUIView view)
    {
        // Without a mount the comparison is false, so the tip with the needed level shows.
        BreakShow = Mount?.lv >= Rides.BreakLockLevel;
        BreakNoTip = BreakShow ? "" : Words.Of(NotYetText, Rides.BreakLockLevel);
        // The item for attack stands first and so is the choice until the player makes another.
        view.ShowBreakItems([Rides.BreakItemAtkId, Rides.BreakItemHpId]);
        // These lines have no next value: what is reached and the limit of the grade share one
        // text, such as "12/50". Without a grade row the text is empty.
        view.ShowLines("BreakAttr", Line(AttackBreakText, Mount?.atk, AttrType.Atk), Line(HealthBreakText, Mount?.hp, AttrType.HpLmt));

        static (int, string, string) Line(int name, int? now, AttrType type) =>
            (name, RideManager.Grade(RideCfgID) is { } row ? $"{now}/{MountGrowth.LimitOf(row, type)}" : "", "");
    }

    private static string Value(AttrType type, RideManager.AttCalculationType act, RideManager.AttWay way) => RideManager.GetAtt(Mount, type, act, way);
}
