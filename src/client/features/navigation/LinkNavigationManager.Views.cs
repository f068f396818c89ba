namespace Game;

public static partial class LinkNavigationManager
{
    private const int MonthSign = 0;

    public static void OpenGangFightUI() => Open(SystemID.Melee, "GangFightUI", null, false, UIType.FullScreen);

    public static void OpenMushroomHitUI() => Open(SystemID.MushroomHit, "MushroomHitStartUI", null, true, UIType.FullScreen);

    public static void OpenLuckDrawUI(int luckDrawType) => Open(SystemID.LuckDraw, "LuckDrawUI", null, true, UIType.FullScreen, luckDrawType);

    public static void OpenSignInUI() => Open(SystemID.SignIn, "SignInUI", UINodesManager.NormalUIRoot, true, UIType.Pop, MonthSign);

    public static void OpenDailyTaskUI()
    {
        if (!IsOpen(SystemID.DailyTask))
        {
            return;
        }
        MaskUntilFilled("DailyTaskUI", 5000);
        Open(0, "DailyTaskUI", null, true, UIType.FullScreen);
    }

    public static void OpenTramcarUI() => Open(SystemID.SpecialOfEscort, "TramcarUI", null, false, UIType.FullScreen);

    public static void OpenMemCollabUI() => Open(SystemID.MemCollab, "MemCollabUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenGodSoldierUI()
    {
        if (!IsOpen(SystemID.GodSoldier))
        {
            return;
        }
        MaskUntilFilled("GodSoldierUI", 5000);
        Open(0, "GodSoldierUI", null, true, UIType.FullScreen);
    }

    public static void OpenFirstPayUI(Action? finish_callback)
    {
        if (!IsOpen(SystemID.FirstCharge))
        {
            return;
        }
        EventDispatcher.Broadcast(EventNames.HuaweiLocalPriceTips);
        if (Open(0, "FirstPayGiftUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush))
        {
            finish_callback?.Invoke();
        }
    }

    public static void OpenGodWeaponUI(int id)
    {
        if (!IsOpen(SystemID.GodWeapon))
        {
            return;
        }
        MaskUntilFilled("GodWeaponUI", 8000);
        Open(0, "GodWeaponUI", null, true, UIType.FullScreen, id);
    }

    /// <param name="pageId">0 for the first</param>
    public static void OpenBossBookUI(int pageId) =>
        Open(SystemID.BossBook, "BossBookUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush, pageId);

    /// <param name="mapId">0 for the first</param>
    public static void OpenHuntUI(int mapId) => Open(SystemID.Hunt, "HuntUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen, mapId);

    public static void OpenAchievementUI() => Open(0, "AchievementUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenSevenDayUI() => Open(SystemID.SevenDay, "SevenDayUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenZeroTaskUI()
    {
        if (!IsOpen(SystemID.ZeroTask))
        {
            return;
        }
        MaskUntilFilled("ZeroTaskUI", 10000);
        Open(0, "ZeroTaskUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
    }

    public static void OpenMultiPVPUI() => Open(SystemID.MultiPVP, "MultiPVPUI", null, true, UIType.FullScreen);

    public static void OpenMultiPVEUI() => Open(SystemID.MultiPVE, "DarkTrialUI", null, true, UIType.FullScreen);

    public static void OpenPetTaskUI() => Open(0, "PetTaskUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    /// <summary>It takes the place of the chat, beside the town.</summary>
    public static void OpenFriendUI()
    {
        if (OpenInFront(SystemID.Friend, "FriendUI", UINodesManager.MiddleUIRoot, false, UIType.Pop))
        {
            UIManagerControl.Instance.HideUI("ChatUI");
            FriendUIViewModel.Instance!.SetChannel(0);
        }
    }

    public static void OpenLuckyWheelUI()
    {
        if (IsOpen(SystemID.LuckyWheel) && IsItsDay(LuckyWheelManager.Instance.IsOpen))
        {
            OpenDailyWheelUI();
        }
    }

    /// <summary>The same wheel, whatever day it is.</summary>
    public static void OpenDailyWheelUI() => Open(0, "LuckyWheelUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenRideUI(int mountId) => Open(0, "RideUI", null, false, UIType.FullScreen, mountId);

    public static void OpenDefendZeroUI() => Open(SystemID.DefendZero, "DefendZeroUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenHolidayActivityUI() => OpenInFront(SystemID.MayHoliday, "HolidayUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenBigWheelUI()
    {
        if (IsOpen(SystemID.BigWheel) && IsItsDay(BigWheelManager.Instance.BigWheelInfo is { isOpen: true }))
        {
            Open(0, "BigWheelUI", UINodesManager.NormalUIRoot, true, UIType.Pop);
        }
    }

    public static void OpenAcOpenServerUI() => OpenInFront(SystemID.KaiFuHuoDong, "AcOpenServerUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenActivityCenterUI() => Open(SystemID.ActivityCenter, "ActivityCenterUI", null, true, UIType.FullScreen);

    public static void OpenPVPRankingUI() => Open(SystemID.PVP, "PVPRankingUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenKuaFuUI() => OpenInFront(SystemID.KuaFuHuoDong, "KuaFuUI", UINodesManager.MiddleUIRoot, true, UIType.Pop);

    public static void OpenTownUI() => Open(0, "TownUI", null, false, UIType.FullScreen);

    public static void OpenSetttingUI() => Open(0, "SettingUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenMailUI() => Open(0, "MailUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen);

    /// <param name="profession">the career to show; 0 for the first</param>
    public static void OpenChangeCareerUI(int profession = 0) =>
        Open(SystemID.ChangeCareer, "ChangeCareerUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen, profession);

    public static void OpenGuildWarInfoUI() => OpenInFront(0, "GuildWarInfoUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenStrongerUI() => Open(0, "StrongerUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenGrowUpPlanUI() => Open(SystemID.GrowUpPlan, "GrowUpPlanUI", null, true, UIType.FullScreen);

    public static void OpenOffHookUI() => Open(SystemID.OffHook, "OffHookUI", UINodesManager.TopUIRoot, false, UIType.NonPush);

    public static void OpenGiftExchangeUI() => Open(0, "GiftExchangeUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenDayGfitUI() => Open(0, "DayGiftUI", UINodesManager.TopUIRoot, false, UIType.Pop);

    public static void OpenVipTasteCardUI() => OpenVipCard(1);

    public static void OpenVipExprieCardUI() => OpenVipCard(2);

    public static void OpenVipLimitardExprieUI() => OpenVipCard(3);

    public static void OpenActivityTossDiscountUI() => Open(SystemID.ActivityTossDiscount, "ActivityTossDiscountUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenNewPeoperGiftUI() => Open(SystemID.NewPeoperGiftPackageUI, "NewPeoperGiftPackage", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenSuperVIPUI() => Open(0, "SuperVIP", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenLoginGiftUI() => Open(SystemID.LoginGiftUI, "LoginGiftUI", UINodesManager.MiddleUIRoot, true, UIType.Pop);

    public static void OpenCheckPlayerInfoUI() => Open(0, "CheckPlayerInfoUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenDrawMachineUI() => Open(0, "DrawMachineUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenActivityBoardUI() => OpenInFront(0, "ActivityBoardUI", UINodesManager.TopUIRoot, false, UIType.Pop);

    public static void OpenNpcShopUIUI()
    {
        if (!IsOpen(0))
        {
            return;
        }
        MaskUntilFilled("NpcShopUI", 5000);
        Open(0, "NpcShopUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
    }

    /// <summary>The view opens with the answer: there may be no packet left.</summary>
    public static void OpenRedBagUI() => RedBagManager.Instance.SendGetRedPacketReq();

    public static void OpenGoldBuyUI() => Open(SystemID.Gold, "GoldBuyUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenEquipDecomposeUI() => Open(0, "EquipDecomposeUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    /// <param name="itemId">the card that pays for the new name</param>
    public static void OpenRenameUI(int itemId) => Open(0, "RenameUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush, itemId);

    public static void OpenTreasureMapUI() => Open(SystemID.TreasureMap, "TreasureMapUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenPyramidGangFightUI(bool isKuaFu) => Open(SystemID.PyramidGangFight, "PyramidGangFightUI", null, true, UIType.FullScreen);

    public static void OpenRoleTalentUI()
    {
        if (IsOpen(SystemID.RoleTalent))
        {
            OpenAfterCareerChange("RoleTalentUI");
        }
    }

    public static void OpenSkillRuneUI()
    {
        if (SystemOpenManager.IsSystemOn(SystemID.Skill))
        {
            OpenAfterCareerChange("SkillRuneUI");
        }
    }

    private static void OpenAfterCareerChange(string view)
    {
        if (ChangeCareerManager.Instance.IsCareerChanged())
        {
            Open(0, view, null, false, UIType.FullScreen);
        }
        else
        {
            Toast.Show(530604);
        }
    }

    private static void OpenVipCard(int mode) => Open(0, "VipTasteCardUI", UINodesManager.MiddleUIRoot, false, UIType.Pop, mode);

    /// <summary>These views take the mask away as soon as they are filled. One that is open already won't.</summary>
    private static void MaskUntilFilled(string view, uint longest)
    {
        if (!UIManagerControl.Instance.IsOpen(view))
        {
            WaitUI.OpenUI(longest);
        }
    }

    /// <summary>Links lead to events on other days, too.</summary>
    private static bool IsItsDay(bool isOn)
    {
        if (!isOn)
        {
            Toast.ShowNotNow();
        }
        return isOn;
    }

    /// <summary>The player may enter the system; otherwise a toast has said why not. 0 asks nothing.</summary>
    private static bool IsOpen(int systemId) => systemId == 0 || SystemOpenManager.IsSystemClickOpen(systemId, 0, true);

    /// <summary>False when the check refuses or the view can't be opened.</summary>
    /// <param name="page">where in the view the link leads; the view takes it with <see cref="UIBaseHelp.GetCustomData"/></param>
    internal static bool Open(int systemId, string view, Transform? root, bool hideTheVisible, UIType type, object? page = null)
    {
        if (!IsOpen(systemId))
        {
            return false;
        }
        HandOver(view, page);
        return UIManagerControl.Instance.OpenUI(view, root, hideTheVisible, type) != null;
    }

    /// <summary>Above the other views of its root.</summary>
    private static bool OpenInFront(int systemId, string view, Transform? root, bool hideTheVisible, UIType type, object? page = null)
    {
        var isOpen = Open(systemId, view, root, hideTheVisible, type, page);
        if (isOpen)
        {
            UIManagerControl.Instance.GetUIIfExist(view)?.SetAsLastSibling();
        }
        return isOpen;
    }

    private static void HandOver(string view, object? page)
    {
        if (page != null)
        {
            UIBaseHelp.AddCustomData(view, page);
        }
    }
}
