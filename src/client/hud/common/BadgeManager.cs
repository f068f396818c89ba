namespace Game;

/// <summary>The ways into what makes a role stronger.</summary>
public enum BadgeType
{
    Actor = 0,
    Pet = 1,
    Skill = 2,
    Backpack = 3,
    Equip = 4,
    Ride = 5,
}

/// <summary>The red dots on the buttons around the role. A view asks for a new look at all of them and then reads them.</summary>
public class BadgeManager : BaseSubSystemManager
{
    /// <summary>What lights each; the first that is true will do. Features add their own.</summary>
    private static readonly Dictionary<BadgeType, Func<bool>[]> Checks = new()
    {
        [BadgeType.Equip] =
        [
            () => EquipmentManager.Instance.CheckCanShowEnchantmentTipAllPos(),
            () => EquipmentManager.Instance.CheckCanShowStrengthenTipAllPos(),
            () => EquipmentManager.Instance.CheckCanShowStarUpTipAllPos(),
            () => GemManager.Instance.IsCanWearGem(),
        ],
        [BadgeType.Skill] =
        [
            SkillUIManager.Instance.CheckRoleSkillsCanUpgrade,
            static () => RoleTalentManager.Instance.TalentPointBadge,
            static () => GodWeaponManager.Instance.IsAnyReady,
        ],
        [BadgeType.Actor] = [() => EquipmentManager.Instance.CheckCanChangeEquipAllPos(), () => TitleManager.Instance.HasNewTitle(), WingManager.CheckAllBadge],
        [BadgeType.Pet] = [() => PetManager.Instance.CheckBadge()],
        [BadgeType.Ride] = [() => RideManager.Instance.CheckAllBadge()],
        [BadgeType.Backpack] = [() => BackpackManager.Instance.IsCanShowRedPoint],
    };

    private readonly Dictionary<BadgeType, bool> badges = Enum.GetValues<BadgeType>().ToDictionary(type => type, _ => false);

    public static BadgeManager Instance { get; } = new();

    public bool GetBadgeTypeIsShow(BadgeType badgeType) => badges.GetValueOrDefault(badgeType);

    public void SetBadgeType(BadgeType badgeType, bool show)
    {
        if (badges.ContainsKey(badgeType))
        {
            badges[badgeType] = show;
        }
        else
        {
            Log.Error("字典内不存在 badgeType " + badgeType);
        }
    }

    public void ResetAllBadgeData()
    {
        foreach (var (type, checks) in Checks)
        {
            SetBadgeType(type, Array.Exists(checks, check => check()));
        }
    }

    public override void Release()
    {
    }

    protected override void AddListener()
    {
    }
}
