namespace Game;

/// <summary>What can be had for nothing, in a menu beside its button.</summary>
public static class BenefitsMenu
{
    public static List<ButtonInfoData> Find()
    {
        var benefits = new List<ButtonInfoData>();
        Add(645009, IsOn(SystemID.SignIn), SignInManager.Instance.ChckeBadage(), LinkNavigationManager.OpenSignInUI);
        Add(530542, IsOn(SystemID.Gold) && SystemConfig.IsOpenPay, GoldBuyManager.Instance.remainingFreeTimes > 0, () => LinkNavigationManager.SystemLink(SystemID.Gold, true, null));
        Add(530543, IsOn(SystemID.OffHook), false, LinkNavigationManager.OpenOffHookUI);
        Add(530544, IsOn(SystemID.DayGift) && OperateActivityManager.Instance.isSevenDayOn(), SignInManager.Instance.CheckSeverSignBadage(), LinkNavigationManager.OpenSevenDayUI);
        Add(530545, DrawMachineManager.Instance.ActIsOpen, DrawMachineManager.Instance.IsShowRedPoint(), LinkNavigationManager.OpenDrawMachineUI);
        Add(709541, IsOn(SystemID.ActivityCenter), false, LinkNavigationManager.OpenActivityCenterUI);
        Add(785130, benefits.Count > 0, AchievementManager.Instance.CanClaimAny, LinkNavigationManager.OpenAchievementUI); // without a system of their own they come with the first of the others
        return benefits;

        bool IsOn(int system) => SystemOpenManager.IsSystemOn(system) && !SystemOpenManager.IsSystemHideEntrance(system);

        void Add(int text, bool isThere, bool hasDot, Action open)
        {
            if (isThere)
            {
                benefits.Add(new ButtonInfoData
                {
                    buttonName = Words.Of(text),
                    onCall = open,
                    color = ButtonColorMgr.BTN.YELLOW,
                    isShowRedPoint = hasDot,
                });
            }
        }
    }

    public static void Open(Transform button)
    {
        var benefits = Find();
        if (benefits.Count == 0)
        {
            return;
        }
        var menu = UIManagerControl.Instance.OpenUI("PopButtonsAdjustUI", UINodesManager.MiddleUIRoot)!;
        menu.Transform.Position = button.Position with { Z = menu.Transform.Position.Z };
        PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(benefits);
    }
}
