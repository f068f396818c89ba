using Package;

namespace Game;

/// <summary>All that belongs to the role in one place: itself, its equipment, pets, skills and bag.</summary>
public class RoleUI : UIBase<RoleUI>
{
    private const int RoleTitle = 110027;
    private const uint BadgeDelay = 300;

    private ButtonCustom ItemRoleButton;

    public void OnClickRole(SceneObject sender) => LinkNavigationManager.OpenActorUI(null);

    public void OnClickEquip(SceneObject sender) => LinkNavigationManager.OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, null);

    public void OnClickPet(SceneObject sender) => LinkNavigationManager.OpenPetUI(null);

    public void OnClickSkill(SceneObject sender) => LinkNavigationManager.OpenSkillUI(null);

    public void OnClickBackPack(SceneObject sender) => LinkNavigationManager.OpenBackpackUI(null);

    public void OnClickElement(SceneObject sender)
    {
        if (SystemOpenManager.IsSystemClickOpen(SystemID.Element, 0, true))
        {
            ElementUI.OpenView();
        }
    }

    public void OnClickRefining(SceneObject sender)
    {
        if (SystemOpenManager.IsSystemClickOpen(SystemID.Refining, 0, true))
        {
            CharacterUI.OpenView();
        }
    }

    public void CheckBadge()
    {
        BadgeManager.Instance.ResetAllBadgeData();
        ShowBadge("ItemRoleButton", BadgeType.Actor);
        ShowBadge("ItemBackPackButton", BadgeType.Backpack);
        ShowBadge("ItemSkillButton", BadgeType.Skill);
        ShowBadge("ItemPetButton", BadgeType.Pet);
        ShowBadge("ItemRefiningButton", BadgeType.Equip);
        Utils.SetTransformZOn(FindTransformByParent("ItemElementButton", "ImageBadge"), ElementManager.Instance.CheckAllCanUpdate());
    }

    public void SetRoleButtonImage() =>
        ResourceManager.SetSprite(ItemRoleButton.Transform.Find("ImgeIcon")?.GetComponent<Image>(), UIUtils.GetRoleSelfMenuIcon());

    protected override void InitUI()
    {
        base.InitUI();
        ItemRoleButton = Entrance("ItemRoleButton", OnClickRole);
        Entrance("ItemRefiningButton", OnClickEquip);
        Entrance("ItemPetButton", OnClickPet);
        Entrance("ItemSkillButton", OnClickSkill);
        Entrance("ItemBackPackButton", OnClickBackPack);
        Entrance("ItemElementButton", OnClickElement);
        Entrance("ItemBodyButton", OnClickRefining);
    }

    protected override void UpdateDataUI()
    {
        SetRoleButtonImage();
        CurrenciesUIViewModel.Show(true);
        CurrenciesUIViewModel.Instance.SetSubUI(true, ResourceManager.GetCodeSprite(RoleTitle), "", GoBack);
        TimerHeap.AddTimer(BadgeDelay, 0, () =>
        {
            if (this)
            {
                CheckBadge();
            }
        });
    }

    private ButtonCustom Entrance(string name, ButtonCustom.VoidDelegateObj onClick)
    {
        var button = FindComponent<ButtonCustom>(name);
        button.onClickCustom = onClick;
        return button;
    }

    private void GoBack()
    {
        Close();
        SoundManager.SetBGMFade(true);
    }

    private void ShowBadge(string button, BadgeType badge) =>
        Utils.SetTransformZOn(FindTransformByParent(button, "ImageBadge"), BadgeManager.Instance.GetBadgeTypeIsShow(badge));
}
