/*
 * Holds template names as compile-time strings, so that code which fills a list can name its row
 * template without a literal of its own. Each constant's value repeats its own identifier, and
 * nothing here loads a template or checks that one exists, so a wrong name shows only when the
 * template is looked up. Because constants are copied into the code that uses them, an assembly
 * that refers to one has to be rebuilt after its value changes.
 */
namespace Game;

/// <summary>The item templates that lists share.</summary>
public static class WidgetName
{
    public const string Button2Touch = "Button2Touch";
    public const string ButtonInfo = "ButtonInfo";
    /// <summary>
    /// Equal to the name of the behaviour that binds a row to OOButtonInfo2MVVM. The pop-up menus
    /// name templates of their own instead, ButtonInfo2Adjust and ButtonInfo2Privates.
    /// </summary>
    public const string ButtonInfo2MVVM = "ButtonInfo2MVVM";
    public const string ButtonToggle2SubUI = "ButtonToggle2SubUI";
    public const string Item2Check = "Item2Check";
    public const string Item2Draw = "Item2Draw";
    public const string Item2Face = "Item2Face";
    public const string Item2FaceSuit = "Item2FaceSuit";
    public const string Item2RoleShow = "Item2RoleShow";
    public const string Item2Show = "Item2Show";
    public const string Item2Text = "Item2Text";
    public const string RewardItem = "RewardItem";
    public const string PetBasicAttr = "PetBasicAttr";
    public const string PetChooseUnit = "PetChooseUnit";
    public const string PetChooseUnits = "PetChooseUnits";
    public const string PetEvoTalentCell = "PetEvoTalentCell";
    public const string PetEvoSkillCell = "PetEvoSkillCell";
    public const string PetEXPUnit = "PetEXPUnit";
    public const string PetFetterScrollCell = "PetFetterScrollCell";
    public const string PetChooseItem = "PetChooseItem";
    public const string PrivilegePage = "PrivilegePage";
    public const string PrivilegePageDetail = "PrivilegePageDetail";
    public const string PrivilegeSmallItem = "PrivilegeSmallItem";
    public const string RechargeUnit = "RechargeUnit";
    public const string InstanceChapterItem = "InstanceChapterItem";
    public const string InstanceBoxRewardItem = "InstanceBoxRewardItem";
    public const string InstancesLayoutItem = "InstancesLayoutItem";
    public const string InstancesLayoutBossItem = "InstancesLayoutBossItem";
    public const string InstanceCleanFinishItem = "InstanceCleanFinishItem";
    public const string DamageCalItemLevel2Left = "DamageCalItemLevel2Left";
    public const string DamageCalItemLevel2Right = "DamageCalItemLevel2Right";
    public const string ChangeWheelUIItem = "ChangeWheelUIItem";
}
