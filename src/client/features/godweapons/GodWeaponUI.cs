using GameData;
using Package;

namespace Game;

/// <summary>The god weapons by kind. One that is chosen stands there by itself: what it brings, how to get it, and the way to its fight.</summary>
public class GodWeaponUI : UIBase<GodWeaponUI>
{
    private const int Title = 110045;
    private const int Kinds = 4;
    private const int ByTask = 1;
    private const int ByOther = 4;
    private const int ByFight = 1;
    private const int LevelText = 530284;
    private const int OpensAtText = 530285;
    private const int NewFX = 3710;
    private const int EffectDepth = 2001;
    private const uint TimeOfNew = 1500;

    private TabRow kinds = null!;
    private ListPool list = null!;
    private List<HolyWeaponInfo> shown = [];
    private int index;

    /// <summary>Has just come: its place on the shelf says so as soon as it is filled.</summary>
    private HolyWeaponInfo? news;

    private static GodWeaponManager Weapons => GodWeaponManager.Instance;

    public void SwitchGodType(int type) => kinds.Choose(type - 1);

    /// <param name="place">among those of its kind</param>
    public void OpenDescPanel(int place)
    {
        index = place;
        ShowDetail(true);
        RefreshDescPanel();
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("Grid");
        kinds = FindTabs("Toggle", ShowKind);
        On("btnLeftArrow", () => OpenDescPanel(index - 1));
        On("btnRightArrow", () => OpenDescPanel(index + 1));
        On("btnChallenge", OnClickChallenge);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.GetGodWeaponListRes, Open);
        Listen<HolyWeaponInfo>(EventNames.GotGodWeaponNty, weapon => SwitchGodType(weapon.Type));
        Listen(EventNames.PlayGodWeaponUIEffect, PlayEffect);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        CurrenciesUIViewModel.Instance.SetSubUI(true, ResourceManager.GetCodeSprite(Title), "", GoBack);
        WaitUI.CloseUI(0);
        if (Weapons.WeaponList.Count == 0)
        {
            Weapons.SendGetGodWeaponInfos();
        }
        else
        {
            Open();
        }
    }

    /// <summary>On the weapon that a link leads to, on one that has just come, or at the beginning.</summary>
    private void Open()
    {
        for (var kind = 1; kind <= Kinds; kind++)
        {
            var weapons = Weapons.WeaponDict.GetValueOrDefault(kind, []);
            ShowPart("Toggle" + kind, weapons.Count > 0);
            ShowPart("Ready" + kind, weapons.Exists(static weapon => weapon.State == (int)GodWeaponItem.State.READY));
        }
        var asked = UIBaseHelp.GetCustomData(prefabName) is int id ? Weapons.WeaponList.Find(weapon => weapon.Id == id) : null;
        SwitchGodType(asked?.Type ?? Weapons.WeaponDict.Keys.DefaultIfEmpty(1).Min());
        if (asked != null)
        {
            OpenDescPanel(shown.IndexOf(asked));
        }
        else
        {
            PlayEffect();
        }
    }

    private void GoBack()
    {
        if (FindTransform("DescPanel").SceneObject.ActiveSelf)
        {
            ShowDetail(false);
            PlayEffect();
        }
        else
        {
            Close();
            SoundManager.SetBGMFade(true);
        }
    }

    private void ShowDetail(bool isOn)
    {
        ShowPart("DescPanel", isOn);
        ShowPart("ListPanel", !isOn);
    }

    /// <summary>Those that the role has come first, those that it knows nothing of last.</summary>
    private void ShowKind(int kind)
    {
        ShowDetail(false);
        shown = [.. Weapons.WeaponDict.GetValueOrDefault(kind + 1, []).OrderBy(weapon => (GodWeaponItem.State)weapon.State switch
        {
            GodWeaponItem.State.HAVE_GOT => 0,
            GodWeaponItem.State.NOT_OPEN => 2,
            _ => 1,
        })];
        list.Create(shown.Count, place =>
        {
            var item = list.GetItemComponent<GodWeaponItem>(place);
            item.SetData(shown[place]);
            item.GetComponentInChildren<ButtonCustom>()!.onClickCustom = _ => OpenDescPanel(place);
            if (shown[place] == news)
            {
                news = null;
                PlayThen(NewFX, item.Transform, EffectDepth, TimeOfNew, PlayEffect);
            }
        });
    }

    private void RefreshDescPanel()
    {
        ShowPart("btnLeftArrow", index > 0);
        ShowPart("btnRightArrow", index < shown.Count - 1);
        if (GameTables.Instance.Row<Artifact>(shown[index].Id) is not { } row)
        {
            return;
        }
        ResourceManager.SetSprite(FindComponent<Image>("WeaponImage"), GameDataUtils.GetIcon(row.model));
        FindComponent<LastingFX>("WeaponLight").Change(LightOf((GodWeaponSystem)row.system));
        SetText("txWeaponName", Words.Of(row.name));
        SetText("txWeaponDesc", Words.Of(row.explain));
        SetText("txGetDesc", HowToGet(row));
        ShowPart("btnChallenge", row.acquisitionMode == ByFight && shown[index].State == (int)GodWeaponItem.State.READY);
        var bonus = GodWeaponBonus.Of(row);
        ShowPart("SkillPanel", bonus != null);
        if (bonus != null)
        {
            SetText("txSkillTitleText", Words.Of(TitleOf((GodWeaponSystem)row.system)));
            ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(bonus.Icon));
            SetText("txSkillName", bonus.Name);
            SetText("txSkillDesc", bonus.Description);
        }
    }

    private static int TitleOf(GodWeaponSystem system) => system switch
    {
        GodWeaponSystem.Rune => 530282,
        GodWeaponSystem.Feature => 530593,
        GodWeaponSystem.Attributes => 530286,
        _ => 530281,
    };

    private static int LightOf(GodWeaponSystem system) => system switch
    {
        GodWeaponSystem.Skill or GodWeaponSystem.PassiveSkill => 3902,
        GodWeaponSystem.Feature => 3904,
        GodWeaponSystem.Rune => 3905,
        GodWeaponSystem.Attributes => 3906,
        _ => 0,
    };

    /// <summary>The text has places for a task and its level, or for another weapon and the level that it takes.</summary>
    private static string HowToGet(Artifact row)
    {
        if (row.system == (int)GodWeaponSystem.Feature && GameTables.Instance.Row<SystemOpen>(row.systemParameter.FirstOrDefault()?.value ?? 0) is { taskId: < 1 } feature)
        {
            return EntityWorld.Instance.EntSelf?.Lv < feature.level ? Words.Of(OpensAtText, feature.level) : "";
        }
        return row.activation switch
        {
            ByTask when GameTables.Instance.Row<RenWuPeiZhi>(row.activationParameter) is { } task =>
                Words.Of(row.access, Words.Of(task.dramaIntroduce), task.lv + Words.Of(LevelText)),
            ByOther when GameTables.Instance.Row<Artifact>(row.activationParameter) is { } other => Words.Of(row.access, Words.Of(other.name), row.lv),
            _ => Words.Of(row.access, row.activationParameter),
        };
    }

    /// <summary>Who is too weak for the fight is told so first.</summary>
    private void OnClickChallenge()
    {
        if (GameTables.Instance.Row<Artifact>(shown[index].Id) is not { } row)
        {
            return;
        }
        if (!GodWeaponManager.CheckEquipLevelAndQuality(row.id))
        {
            (LinkNavigationManager.OpenInFrontOfTown("GodWeaponChallengeUI") as GodWeaponChallengeUI)?.Open(row);
        }
        else
        {
            GodWeaponManager.ChallengeDungeon(row.battle, row.model);
        }
    }

    /// <summary>Shows those that have come, one after another.</summary>
    private void PlayEffect()
    {
        if (isVisible && !FindTransform("DescPanel").SceneObject.ActiveSelf && Weapons.UIPlayQueue.TryDequeue(out var id)
            && (news = Weapons.WeaponList.Find(weapon => weapon.Id == id)) != null)
        {
            SwitchGodType(news.Type);
        }
    }
}
