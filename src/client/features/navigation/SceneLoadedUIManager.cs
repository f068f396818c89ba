using Package;

namespace Game;

/// <summary>Brings the right view back after the town has loaded: the town's own, the ones before the fight, or a feature's.</summary>
public class SceneLoadedUIManager
{
    private const string TownView = "TownUI";
    private const string BattleView = "BattleUI";

    private static SceneLoadedUIManager instance;

    /// <summary>A button of a result screen made the choice.</summary>
    public bool IsFromBattleClick;

    private readonly Dictionary<string, Callback> handlers;

    private SceneLoadedUIManager() => handlers = new Dictionary<string, Callback>
    {
        [SceneLoadedUISetting.SHOW_TOWN_UI] = ShowTownUI,
        [SceneLoadedUISetting.SHOW_PREVIOUS_UI] = ShowPreUI,
        [SceneLoadedUISetting.SHOW_EQUIPQUALITY] = ShowEquipQua,
        [SceneLoadedUISetting.SHOW_EQUIP] = ShowEquip,
        [SceneLoadedUISetting.SHOW_EQUIPLEVEL] = ShowEquipLv,
        [SceneLoadedUISetting.SHOW_ENCHANTMENT] = ShowEnchantment,
        [SceneLoadedUISetting.SHOW_GEMLEVEL] = ShowEquipGem,
        [SceneLoadedUISetting.SHOW_SKILL] = ShowSkill,
        [SceneLoadedUISetting.SHOW_PETLEVEL] = ShowPetLv,
        [SceneLoadedUISetting.SHOW_PETSTRA] = ShowPetStar,
        [SceneLoadedUISetting.SHOW_PETSKILL] = ShowPetSkill,
        [SceneLoadedUISetting.SHOW_CHANGE_CAREER_UI] = ShowChangeCareerUI,
        [SceneLoadedUISetting.SHOW_GODSOLDIER] = ShowGodSoldier,
        [SceneLoadedUISetting.SHOW_WING] = ShowWing,
    };

    public static SceneLoadedUIManager Instance => instance ??= new SceneLoadedUIManager();

    /// <summary>Runs again after every return to the login; the listeners are there once, and the next role arrives without the last one's choice.</summary>
    public void Init()
    {
        Release();
        IsFromBattleClick = false;
        SceneLoadedUISetting.CurrentType = SceneLoadedUISetting.SHOW_TOWN_UI;
        foreach (var (name, handler) in handlers)
        {
            EventDispatcher.AddListener(name, handler);
        }
    }

    public void Release()
    {
        foreach (var (name, handler) in handlers)
        {
            EventDispatcher.RemoveListener(name, handler);
        }
    }

    public void ShowTownUI()
    {
        UIStackManager.Instance.RemoveStack(BattleView);
        UIStackManager.Instance.PopTownUI();
    }

    public void ShowPreUI()
    {
        UIStackManager.Instance.RemoveStack(BattleView);
        UIStackManager.Instance.PopUILast_FullScreen();
    }

    public void ShowEquipQua() => ShowOverTown(() => LinkNavigationManager.OpenEquipStarUpUI(EquipLibType.ELT.Weapon, null));

    public void ShowEquip() => ShowOverTown(() => LinkNavigationManager.OpenActorUI(null));

    /// <summary>Better pieces can be put on in any case.</summary>
    public void ShowEquipLv()
    {
        if (SystemOpenManager.IsSystemOn(SystemID.EquipStrengthen))
        {
            ShowOverTown(() => LinkNavigationManager.OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, null));
        }
        else
        {
            ShowEquip();
        }
    }

    public void ShowEnchantment() => ShowOverTown(() => LinkNavigationManager.OpenEquipEnchantmentUI(EquipLibType.ELT.Weapon, null));

    public void ShowEquipGem() => ShowOverTown(() => LinkNavigationManager.OpenEquipGemUI(EquipLibType.ELT.Weapon, null));

    public void ShowSkill() => ShowOverTown(() => LinkNavigationManager.OpenSkillUI(null));

    public void ShowPetLv() => ShowOverTown(LinkNavigationManager.OpenPetLevelUI);

    public void ShowPetSkill() => ShowOverTown(LinkNavigationManager.OpenPetSkillUI);

    public void ShowGodSoldier() => ShowOverTown(LinkNavigationManager.OpenGodSoldierUI);

    public void ShowWing() => ShowOverTown(() => LinkNavigationManager.SystemLink(SystemID.Wing, true, null));

    public void ShowPetStar()
    {
        UIStackManager.Instance.ClearPush();
        LinkNavigationManager.OpenTownUI();
        LinkNavigationManager.OpenPetStarUI();
    }

    /// <summary>After the trial of a career; a trial that was won changes it.</summary>
    public void ShowChangeCareerUI()
    {
        var trial = ChangeCareerInstanceManager.Instance;
        ShowChangeCareerUI(trial.dst_profession);
        if (trial.IsWinWithChange)
        {
            ChangeCareerManager.Instance.SendChangeCareer(trial.dst_profession);
        }
    }

    public void ShowChangeCareerUI(int profession) => ShowOverTown(() => LinkNavigationManager.OpenChangeCareerUI(profession));

    /// <summary>Closing the feature's view leads to the town's.</summary>
    private static void ShowOverTown(Action open)
    {
        UIStackManager.Instance.ClearPush();
        UIStackManager.Instance.PushUI(TownView, UIType.FullScreen, UINodesManager.NormalUIRoot);
        open();
    }
}
