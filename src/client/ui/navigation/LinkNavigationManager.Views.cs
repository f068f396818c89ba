/*
 * Opens views by name, with a system check where an id is given. The public methods end in Open,
 * which asks IsOpen whether the player may enter, asks HasView whether the prefab exists, and only
 * then calls UIManagerControl. Where something must happen before the view opens, a method asks
 * IsOpen itself and passes 0 to Open, so that the check and its toast don't run twice. Where
 * something must follow, it acts on the bool that Open returns. Feature is given classes and
 * members as strings, so renaming one means changing its string here.
 */
namespace Game;

public static partial class LinkNavigationManager
{
    public static void OpenGangFightUI() => Open(14, "GangFightUI", null, false, UIType.FullScreen);

    public static void OpenMushroomHitUI() => Open(66, "MushroomHitStartUI", null, true, UIType.FullScreen);

    public static void OpenLuckDrawUI(int luckDrawType)
    {
        if (!IsOpen(7))
        {
            return;
        }
        // Stored before the view opens, so that the type is already there when the view starts. A
        // refused check returns earlier and leaves the old value alone.
        Feature.Set("LuckDrawUI", "sPoolTypeInit", luckDrawType);
        Open(0, "LuckDrawUI", null, true, UIType.FullScreen);
    }

    public static void OpenSignInUI()
    {
        if (!IsOpen(10))
        {
            return;
        }
        // Puts the state back to 0 ahead of the opening, whatever an earlier visit left in it.
        Feature.Set("SignInUI", "currentState", 0);
        Open(0, "SignInUI", UINodesManager.NormalUIRoot, true, UIType.Pop);
    }

    public static void OpenDailyTaskUI()
    {
        if (!IsOpen(11))
        {
            return;
        }
        // The wait view comes only after the check has passed, so a refusal doesn't bring it up.
        WaitUI.OpenUI(5000);
        Open(0, "DailyTaskUI", null, true, UIType.FullScreen);
    }

    public static void OpenTramcarUI() => Open(55, "TramcarUI", null, false, UIType.FullScreen);

    public static void OpenMemCollabUI() => Open(61, "MemCollabUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenGodSoldierUI()
    {
        if (!IsOpen(65))
        {
            return;
        }
        WaitUI.OpenUI(5000);
        Open(0, "GodSoldierUI", null, true, UIType.FullScreen);
    }

    /// <summary>
    /// The callback runs only when the view has opened. A refused check, a missing prefab or a null
    /// from OpenUI ends without it, so a caller can't count on being called back. It may be null.
    /// </summary>
    public static void OpenFirstPayUI(Action finish_callback)
    {
        if (!IsOpen(9))
        {
            return;
        }
        // Sent once entry is granted but before the opening, so listeners are told even if the
        // view then fails to open.
        EventDispatcher.Broadcast(EventNames.HuaweiLocalPriceTips);
        if (Open(0, "FirstPayGiftUI", UINodesManager.MiddleUIRoot, true, UIType.NonPush))
        {
            finish_callback?.Invoke();
        }
    }

    public static void OpenGodWeaponUI(int id)
    {
        if (!IsOpen(67))
        {
            return;
        }
        WaitUI.OpenUI(8000);
        // The id has to be in place before Open. Unlike the page in OpenBossBookUI it is passed on
        // as it is, 0 and negative values included.
        Feature.Set("GodWeaponManager", "OpenDescId", id);
        Open(0, "GodWeaponUI", null, true, UIType.FullScreen);
    }

    public static void OpenBossBookUI(int pageId)
    {
        // The page is turned on the open view, so the call has to follow Open. A pageId of 3 opens
        // the book and turns to 3; 0 or less only opens it.
        if (Open(68, "BossBookUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush) && pageId > 0)
        {
            Feature.Call("BossBookUI", "TurnToPage", pageId);
        }
    }

    public static void OpenHuntUI(int mapId)
    {
        // The map is asked for only after a successful opening, and a mapId of 0 or less leaves
        // the view as it opened.
        if (Open(74, "HuntUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen) && mapId > 0)
        {
            Feature.Call("HuntUI", "OpenHuntCityById", mapId);
        }
    }

    public static void OpenSevenDayUI() => Open(75, "SevenDayUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenZeroTaskUI()
    {
        if (!IsOpen(104))
        {
            return;
        }
        WaitUI.OpenUI(10000);
        Open(0, "ZeroTaskUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
    }

    public static void OpenMultiPVPUI() => Open(110, "MultiPVPUI", null, true, UIType.FullScreen);

    /// <summary>
    /// The view's name differs from the method's: the prefab looked for is that of DarkTrialUI.
    /// </summary>
    public static void OpenMultiPVEUI() => Open(111, "DarkTrialUI", null, true, UIType.FullScreen);

    public static void OpenPetTaskUI() => Open(0, "PetTaskUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenFriendUI()
    {
        // The view is opened and raised first, then its view model is set to channel 0. If the
        // opening fails, the channel isn't touched.
        if (OpenInFront(79, "FriendUI", UINodesManager.NormalUIRoot, true, UIType.Pop))
        {
            Feature.Call("FriendUIViewModel", "SetChannel", 0);
        }
    }

    public static void OpenLuckyWheelUI() => Open(115, "LuckyWheelUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    /// <summary>
    /// Shares its view with OpenLuckyWheelUI but asks no system check, so a refusal for system 115
    /// doesn't stop it.
    /// </summary>
    public static void OpenDailyWheelUI() => Open(0, "LuckyWheelUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenRideUI(int mountId)
    {
        if (!IsOpen(0))
        {
            return;
        }
        // Set ahead of Open, so that the mount's id is already there when the view comes up.
        Feature.Set("RideUIView", "mSelectedCfgId", mountId);
        Open(0, "RideUI", null, false, UIType.FullScreen);
    }

    public static void OpenDefendZeroUI() => Open(120, "DefendZeroUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen);

    public static void OpenHolidayActivityUI() => OpenInFront(117, "HolidayUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenBigWheelUI() => Open(144, "BigWheelUI", UINodesManager.NormalUIRoot, true, UIType.Pop);

    public static void OpenAcOpenServerUI() => OpenInFront(146, "AcOpenServerUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenActivityCenterUI() => Open(41, "ActivityCenterUI", null, true, UIType.FullScreen);

    public static void OpenPVPRankingUI() => Open(13, "PVPRankingUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenKuaFuUI() => OpenInFront(138, "KuaFuUI", UINodesManager.MiddleUIRoot, true, UIType.Pop);

    public static void OpenTownUI() => Open(0, "TownUI", null, false, UIType.FullScreen);

    public static void OpenSetttingUI() => Open(0, "SettingUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenMailUI() => Open(0, "MailUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen);

    public static void OpenChangeCareerUI() => Open(34, "ChangeCareerUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen);

    public static void OpenGuildWarInfoUI() => OpenInFront(0, "GuildWarInfoUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenStrongerUI() => Open(0, "StrongerUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenGrowUpPlanUI() => Open(57, "GrowUpPlanUI", null, true, UIType.FullScreen);

    public static void OpenOffHookUI() => Open(64, "OffHookUI", UINodesManager.TopUIRoot, false, UIType.NonPush);

    public static void OpenGiftExchangeUI() => Open(0, "GiftExchangeUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenDayGfitUI() => Open(0, "DayGiftUI", UINodesManager.TopUIRoot, false, UIType.Pop);

    public static void OpenVipTasteCardUI()
    {
        // Three methods share VipTasteCardUI and differ only in the mode: 1 here, 2 in
        // OpenVipExprieCardUI and 3 in OpenVipLimitardExprieUI. The mode is switched after the
        // opening, and not at all if that fails.
        if (Open(0, "VipTasteCardUI", UINodesManager.MiddleUIRoot, false, UIType.Pop))
        {
            Feature.Call("VipTasteCardUI", "SwitchMode", 1);
        }
    }

    public static void OpenVipExprieCardUI()
    {
        if (Open(0, "VipTasteCardUI", UINodesManager.MiddleUIRoot, false, UIType.Pop))
        {
            Feature.Call("VipTasteCardUI", "SwitchMode", 2);
        }
    }

    public static void OpenVipLimitardExprieUI()
    {
        if (Open(0, "VipTasteCardUI", UINodesManager.MiddleUIRoot, false, UIType.Pop))
        {
            Feature.Call("VipTasteCardUI", "SwitchMode", 3);
        }
    }

    public static void OpenActivityTossDiscountUI() => Open(109, "ActivityTossDiscountUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    /// <summary>
    /// The spelling of the view's name is part of the key that HasView looks for, so changing it
    /// here alone would keep the view from opening.
    /// </summary>
    public static void OpenNewPeoperGiftUI() => Open(114, "NewPeoperGiftPackage", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenSuperVIPUI() => Open(0, "SuperVIP", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenLoginGiftUI() => Open(118, "LoginGiftUI", UINodesManager.MiddleUIRoot, true, UIType.Pop);

    public static void OpenCheckPlayerInfoUI() => Open(0, "CheckPlayerInfoUI", UINodesManager.MiddleUIRoot, false, UIType.Pop);

    public static void OpenDrawMachineUI() => Open(0, "DrawMachineUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenActivityBoardUI() => OpenInFront(0, "ActivityBoardUI", UINodesManager.TopUIRoot, false, UIType.Pop);

    public static void OpenNpcShopUIUI()
    {
        if (!IsOpen(0))
        {
            return;
        }
        WaitUI.OpenUI(5000);
        Open(0, "NpcShopUI", UINodesManager.NormalUIRoot, true, UIType.NonPush);
    }

    public static void OpenRedBagUI()
    {
        // The request goes out only once the view is open, so a failed opening sends nothing.
        if (Open(0, "RedBagUI", UINodesManager.NormalUIRoot, false, UIType.NonPush))
        {
            Feature.Call("RedBagManager", "SendGetRedPacketReq");
        }
    }

    public static void OpenTreasureMapUI() => Open(119, "TreasureMapUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static void OpenPyramidGangFightUI(bool isKuaFu) => Open(122, "PyramidGangFightUI", null, true, UIType.FullScreen);

    public static void OpenRoleTalentUI()
    {
        // A refusal here has its own toast and ends the method, so the toast about the career
        // isn't shown on top of it.
        if (IsOpen(36))
        {
            OpenAfterCareerChange("RoleTalentUI");
        }
    }

    public static void OpenSkillRuneUI()
    {
        // Asks IsSystemOn directly instead of going through IsOpen, and does nothing more when the
        // answer is no.
        if (SystemOpenManager.Instance.IsSystemOn(3))
        {
            OpenAfterCareerChange("SkillRuneUI");
        }
    }

    private static void OpenAfterCareerChange(string view)
    {
        // The callers have already asked about the system, so Open gets 0. Without a career change
        // the player sees a toast instead of the view.
        if (Feature.Ask("ChangeCareerManager", "IsCareerChanged"))
        {
            Open(0, view, null, false, UIType.FullScreen);
        }
        else
        {
            UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(530604));
        }
    }

    /// <summary>The player may enter the system; otherwise a toast has said why not. 0 asks nothing.</summary>
    private static bool IsOpen(int systemId) => systemId == 0 || SystemOpenManager.Instance.IsSystemClickOpen(systemId, 0, true);

    /// <summary>False when the check refuses or the view can't be opened.</summary>
    private static bool Open(int systemId, string view, Transform root, bool hideTheVisible, UIType type) =>
        IsOpen(systemId) && HasView(view) && UIManagerControl.Instance.OpenUI(view, root, hideTheVisible, type) != null;

    /// <summary>Above the other views of its root.</summary>
    private static bool OpenInFront(int systemId, string view, Transform root, bool hideTheVisible, UIType type)
    {
        // Open has to come first: the view can be raised among its siblings only once it exists,
        // and a refusal leaves their order alone.
        var isOpen = Open(systemId, view, root, hideTheVisible, type);
        if (isOpen)
        {
            UIManagerControl.Instance.GetUIIfExist(view)?.SetAsLastSibling();
        }
        return isOpen;
    }

    private static bool HasView(string view)
    {
        // For TownUI the key is "TownUI" followed by the prefab suffix. Asking first turns a
        // missing prefab into a log line and false, so Open never passes its name to OpenUI.
        var exists = FileSystem.HasKey(view + FileSystem.key_suffix_prefab);
        if (!exists)
        {
            Log.Info($"there is no view {view} yet");
        }
        return exists;
    }
}
