using Package;

namespace Game;

/// <summary>The page of the equipment view.</summary>
public enum EquipDetailedUIState
{
    None = 0,
    EquipStrengthen = 1,
    EquipGem = 2,
    EquipWash = 3,
    EquipStarUp = 4,
    EquipEnchantment = 5,
    EquipSuitForge = 6,
}

/// <summary>Views that open once their atlases are loaded. The callback runs then, and never when the check refuses.</summary>
public static partial class LinkNavigationManager
{
    public static void OpenPetUI(Action? finish_callback) => OpenAsync(SystemID.Pet, "PetBasicUI", finish_callback);

    public static void OpenActorUI(Action? finish_callback) => OpenAsync(SystemID.Role, "ActorUI", finish_callback);

    public static void OpenSkillUI(Action? finish_callback) => OpenAsync(SystemID.Skill, "SkillUI", finish_callback);

    public static void OpenGuildUI(Action? finish_Callback) => OpenAsync(SystemID.Guild, "GuildUI", finish_Callback);

    public static void OpenBackpackUI(Action? finish_callback) => OpenAsync(0, "BackpackUI", finish_callback);

    public static void OpenEquipStrengthenUI(EquipLibType.ELT elt, Action? finish_callback) =>
        OpenEquipment(SystemID.EquipStrengthen, EquipDetailedUIState.EquipStrengthen, elt, finish_callback);

    public static void OpenEquipGemUI(EquipLibType.ELT elt, Action? finish_callback) =>
        OpenEquipment(SystemID.Gem, EquipDetailedUIState.EquipGem, elt, finish_callback);

    public static void OpenEquipWashUI(EquipLibType.ELT elt, Action? finish_callback) =>
        OpenEquipment(SystemID.EquipWash, EquipDetailedUIState.EquipWash, elt, finish_callback);

    /// <summary>Unlike its siblings it asks nothing.</summary>
    public static void OpenEquipStarUpUI(EquipLibType.ELT elt, Action? finish_callback) =>
        OpenEquipment(0, EquipDetailedUIState.EquipStarUp, elt, finish_callback);

    public static void OpenEquipEnchantmentUI(EquipLibType.ELT elt, Action? finish_callback) =>
        OpenEquipment(SystemID.EquipEnchantment, EquipDetailedUIState.EquipEnchantment, elt, finish_callback);

    public static void OpenEquipSuitForgeUI(EquipLibType.ELT pos, Action? finish_callback) =>
        OpenEquipment(SystemID.EquipSuitForge, EquipDetailedUIState.EquipSuitForge, pos, finish_callback);

    public static void OpenVIPUI2Privilege() => OpenAsync(SystemID.VIP, "PrivilegeUI", null);

    public static void OpenVIPUI2VipLimit() => OpenAsync(SystemID.VIP, "PrivilegeUI", null, "OnBtnVipLimit");

    public static void OpenVIPUI2VipInvest() => OpenAsync(SystemID.VIP, "PrivilegeUI", null, "OnBtnInvest");

    public static void OpenVIPUI2VipInvest2() => OpenAsync(SystemID.VIP, "PrivilegeUI", null, "OnBtnInvest2");

    /// <summary>Some stores name the prices in the player's money: they are asked first, until they have answered.</summary>
    public static void OpenVIPUI2Recharge(bool isAsync)
    {
        if (!PrivilegeUIViewModel.IsFirstTimeOpenPrivilegeView || SDKManager.Instance.GetSDKType() is not (804 or 808))
        {
            OpenVIP2RechargeSync(!isAsync);
            return;
        }
        SDKManager.Instance.HWOpenPrivilegeUIView((code, prices) =>
        {
            if (code == SDKStatusCode.SUCCESS && prices != null)
            {
                PrivilegeUIViewModel.IsFirstTimeOpenPrivilegeView = false;
                RechargeManager.Instance.HWRefreshGoodsList(prices);
            }
            OpenVIP2RechargeSync(!isAsync);
        });
    }

    public static void OpenVIP2RechargeSync(bool isSync)
    {
        const string Page = "OnBtnRechargeUp";
        if (isSync)
        {
            OpenInFront(SystemID.VIP, "PrivilegeUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush, Page);
        }
        else
        {
            OpenAsync(SystemID.VIP, "PrivilegeUI", () => UIManagerControl.Instance.GetUIIfExist("PrivilegeUI")?.SetAsLastSibling(), Page);
        }
    }

    /// <summary>The first page is where the window opens anyway; a link to another asks for that page.</summary>
    private static void OpenEquipment(int systemId, EquipDetailedUIState state, EquipLibType.ELT elt, Action? callback)
    {
        OpenAsync(systemId, "EquipDetailedUI", callback, (state, elt));
    }

    private static void OpenAsync(int systemId, string view, Action? loaded, object? page = null)
    {
        if (IsOpen(systemId))
        {
            HandOver(view, page);
            UIManagerControl.Instance.OpenUI_Async(view, _ => loaded?.Invoke());
        }
    }
}
