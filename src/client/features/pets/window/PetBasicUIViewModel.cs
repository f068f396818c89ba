using GameData;
using Package;

namespace Game;

/// <summary>Which panel of the pets' window is open, and the chosen pet as all of its tabs show it.</summary>
public partial class PetBasicUIViewModel : ViewModelBase
{
    private const int MorphText = 500005; // the next one for the way back
    private const int FollowText = 727101;
    private const int FollowsText = 727102;
    private const int MainTypeText = 500099; // those of the types follow
    private const int BuyTitle = 530403;
    private const int BuyQuestion = 530402;
    private const int Diamonds = 3;

    /// <summary>Fifths.</summary>
    private const float BestRating = 5;

    private PolygenSytem radar;

    public static PetBasicUIViewModel? Instance { get => field ? field : null; private set; }

    /// <summary>Of the chosen pet; 0 for one that the player doesn't have.</summary>
    public static long PetUID { get; private set; }

    /// <summary>Its kind.</summary>
    public static int PetID { get; private set; }

    // The panels. Those of the first row exclude each other, and so do the tabs of a pet.

    public bool IsHome { get; private set => Set(ref field, value); } = true;

    public bool SubPanelPets
    {
        get;
        set
        {
            Set(ref field, value);
            Open(value, "PetChooseUI", "Node2PetChoose");
        }
    }

    public bool SubPanelFormation
    {
        get;
        set
        {
            Set(ref field, value);
            if (value)
            {
                SubPanelPetInfo = false;
            }
            Open(value, "PetFormationUI", "Node2PetChoose");
        }
    }

    public bool SubPanelCombination
    {
        get;
        set
        {
            Set(ref field, value);
            Open(value, "PetFetterUI", "Node2PetChoose");
        }
    }

    /// <summary>The chosen pet, level tab first.</summary>
    public bool SubPanelPetInfo
    {
        get;
        set
        {
            Set(ref field, value);
            IsHome = !value;
            PetBasicUIView.Instance?.SetBack(!value);
            if (value)
            {
                FnBtnLevel = true;
                ShowPetModel();
            }
        }
    }

    public bool FnBtnLevel
    {
        get;
        set
        {
            Set(ref field, value);
            if (value)
            {
                PetBasicUIView.Instance?.HidePanel();
                RefreshEXPUI();
            }
        }
    }

    public bool FnBtnUpgrade
    {
        get;
        set
        {
            Set(ref field, value);
            if (value)
            {
                PetBasicUIView.Instance?.HidePanel();
                RefreshUpgradeUI();
            }
        }
    }

    public bool FnBtnSkillEvo
    {
        get;
        set
        {
            Set(ref field, value);
            if (value)
            {
                SubPanelSkillEvo = true;
            }
        }
    }

    public bool SubPanelSkillEvo
    {
        get;
        set
        {
            Set(ref field, value);
            Open(value && FnBtnSkillEvo, "PetEvoSkillUI", "SubPanelEvo");
        }
    }

    public bool SubPanelNaturalEvo
    {
        get;
        set
        {
            Set(ref field, value);
            Open(value && FnBtnSkillEvo, "PetEvoNaturalUI", "SubPanelEvo");
        }
    }

    public bool FnBtnWaken
    {
        get;
        set
        {
            Set(ref field, value);
            Open(value, "PanelWaken", "SubPPIPanelR");
        }
    }

    public bool SubFormationBadge { get; set => Set(ref field, value); }

    public bool FnBtnSkillEvoBadge { get; set => Set(ref field, value); }

    public bool FnBtnWakenBadge { get; set => Set(ref field, value); }

    // The chosen pet.

    public bool ShowArrow { get; set => Set(ref field, value); } = true;

    public SpriteRenderer? PetTypeIcon { get; set => Set(ref field, value); }

    public SpriteRenderer? PetTypeZi { get; set => Set(ref field, value); }

    /// <summary>What it is best at.</summary>
    public string PetMainType { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? PetQuality { get; set => Set(ref field, value); }

    public string PetName { get; set => Set(ref field, value); } = "";

    public string PetLevel { get; set => Set(ref field, value); } = "";

    /// <summary>As the role looks when it has changed into it.</summary>
    public bool InFuse
    {
        get;
        set
        {
            field = value;
            MorphBtnText = Words.Of(value ? MorphText + 1 : MorphText);
        }
    }

    public bool MorphBtnShow { get; set => Set(ref field, value); }

    public string MorphBtnText { get; set => Set(ref field, value); } = "";

    public bool SupportSkillShow { get; set => Set(ref field, value); }

    public SpriteRenderer? SupportSkillIcon { get; set => Set(ref field, value); }

    /// <summary>Grey for a pet that the player lacks.</summary>
    public int SupportSkillHSV { get; set => Set(ref field, value); }

    public bool BtnFollowShow { get; set => Set(ref field, value); }

    public string BtnFollowName { get; set => Set(ref field, value); } = "";

    public string SkillPointInfo { get; set => Set(ref field, value); } = "";

    public bool SPBtnBuyEnable { get; set => Set(ref field, value); }

    private static PetManager Pets => PetManager.Instance;

    private static PetInfo? Own => Pets.MaplistPet.GetValueOrDefault(PetUID);

    private static Pet? Row => GameTables.Instance.Row<Pet>(PetID);

    /// <summary>At every opening: the list first.</summary>
    public void ResetAll()
    {
        (InFuse, SubPanelPetInfo, SubPanelPets) = (false, false, true);
        SkillPointInfo = Pets.SkillPointInfo;
        Pets.SetSkillPointBtnBuy();
    }

    public void ShowSelectedPetInfo(long petUid, int petId)
    {
        (PetUID, PetID) = (petUid, petId);
        ShowSelectedPetInfo();
        if (petUid != 0)
        {
            Pets.SendPetWakenInfoReq(petUid);
        }
    }

    public void ShowSelectedPetInfo()
    {
        if (Row is not { } row)
        {
            return;
        }
        var pet = Own;
        var star = pet?.star ?? Math.Max(1, row.initStar);
        (PetTypeIcon, PetTypeZi) = (PetManagerBase.GetPetType(row), PetManagerBase.GetPetZi(row));
        PetQuality = PetManager.GetPetQualityIcon(star);
        PetName = PetManager.GetPetName(row, star);
        PetLevel = "Lv" + (pet?.lv ?? PetManager.PET_INIT_LEVEL);
        ShowArrow = Pets.IsLinkPetMoreOne() && pet != null;
        MorphBtnShow = row.fuseModle > 0;
        SetSupportSkill();
        SetFollow(PetUID);
        SetPolygen(row);
        ShowPetModel();
        PetBasicUIView.Instance!.ShowFighting(pet?.publicBaseInfo.simpleInfo.Fighting ?? 0, 0);
        PanelWakenUI.SetStars(PetBasicUIView.Instance.FindTransform("StarsGroup"), (pet?.holeNum ?? 0) / PetGrowth.SlotsOfStar);
        RefreshEXPUI();
        RefreshUpgradeUI();
        CheckPetEvoBadge();
        CheckPetWakenBadge();
        Pets.UpdatePetEvoUI();
    }

    /// <summary>Its new look, if it has one, waits for its moment.</summary>
    public void ShowAwakened(PetInfo? old, PetInfo pet)
    {
        if (pet.id == PetUID)
        {
            PetBasicUIView.Instance!.ShowFighting(pet.publicBaseInfo.simpleInfo.Fighting, old?.publicBaseInfo.simpleInfo.Fighting ?? 0);
        }
    }

    public void ShowPetModel()
    {
        if (Row is { } row && SubPanelPetInfo)
        {
            PetBasicUIView.Instance!.Stage.SetModel(InFuse && row.fuseModle > 0 ? row.fuseModle : PetManagerBase.GetSelfPetModel(row));
        }
    }

    /// <summary>Only the player's own pets walk along.</summary>
    public void SetFollow(long id)
    {
        BtnFollowShow = Pets.MaplistPet.ContainsKey(id);
        BtnFollowName = Words.Of(Pets.IsFollow(id) ? FollowsText : FollowText);
    }

    public void CheckPetEvoBadge() => FnBtnSkillEvoBadge = Own != null && Pets.CheckCanSkillUp(PetID);

    public void CheckPetWakenBadge() => FnBtnWakenBadge = Pets.CheckCanWaken(Own);

    public void OnMorphBtnUp()
    {
        InFuse = !InFuse;
        ShowPetModel();
    }

    public void OnPPIArrowL() => Browse(false);

    public void OnPPIArrowR() => Browse(true);

    public void OnFollowUp()
    {
        if (!Pets.IsFollow(PetUID))
        {
            Pets.SendChangeMainCityFollowPet(PetUID);
        }
    }

    public void OnSPBtnBuyUp() => Dialog.Ask(
        Words.Of(BuyQuestion, TextColorMgr.GetColor(SettingOf("price") + GameDataUtils.GetItemName(Diamonds, false), "F87D04", ""), SettingOf("buyPoint")),
        Pets.SendPurchaseSkillPoint,
        title: BuyTitle);

    public void OnSupportSkillBtnDown(SceneObject go)
    {
        if (GameTables.Instance.Row<Skill>(Pets.GetSupportSkill(PetID)) is { } skill)
        {
            TipsUI.Instance.ShowTip(Words.Of(skill.name), Words.Of(skill.describeId), go.Transform.Position + Vector3.UnitY * 0.3f);
        }
    }

    public void OnSupportSkillBtnUp() => EventDispatcher.Broadcast(UIManagerControl.EventNames.HideTipsUI);

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void AddListeners() => Listen(EventNames.OnUpdateGoods, ShowThings);

    protected override void OnDisable() => (Pets.IsFormationFromInstance, Pets.IsFromLink) = (false, false);

    /// <summary>What has come or gone while the window is open.</summary>
    private void ShowThings()
    {
        if (!IsActiveAndEnabled || !SubPanelPetInfo || Row is not { } row)
        {
            return;
        }
        FnBtnLevelBadge = Pets.CheckCanLevelUp(Own);
        CheckUpgradeBadge(row);
        CheckPetEvoBadge();
        CheckPetWakenBadge();
        SetPetEXPs();
        SetFragment(row);
    }

    private static int SettingOf(string name) => GameTables.Instance.Row<CChongWuSheZhi>(name)?.num ?? 0;

    private static void Open(bool isOpen, string view, string place)
    {
        if (isOpen)
        {
            PetBasicUIView.Instance?.ShowPanel(view, place);
        }
    }

    private void Browse(bool next)
    {
        if (Pets.GetPetInfo(Pets.GetLinkPet(PetUID, next)) is { } pet)
        {
            ShowSelectedPetInfo(pet.id, pet.petId);
        }
    }

    private void SetSupportSkill()
    {
        var skill = GameTables.Instance.Row<Skill>(Pets.GetSupportSkill(PetID));
        SupportSkillShow = skill != null;
        SupportSkillIcon = GameDataUtils.GetIcon(skill?.icon ?? 0);
        SupportSkillHSV = Own == null ? ImageColorMgr.HSVId.WhiteBlack : ImageColorMgr.HSVId.Normal;
    }

    private void SetPolygen(Pet row)
    {
        PetMainType = Words.Of(MainTypeText + row.function);
        if (row.petEvaluate.Count >= PolygenSytem.Axes)
        {
            radar = radar ? radar : PetBasicUIView.Instance!.FindComponent<PolygenSytem>("RootPetPolygen");
            radar.SetValues([.. row.petEvaluate.Select(static rating => rating / BestRating)]);
        }
    }
}
