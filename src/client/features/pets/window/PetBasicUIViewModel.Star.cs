using GameData;

namespace Game;

/// <summary>The star tab: what the next star takes and what it brings. A pet that the player lacks is called here from its fragments.</summary>
public partial class PetBasicUIViewModel
{
    private const int MostStarsText = 500004;
    private const int NoMoreText = 505031;
    private const int UpgradeText = 530407;
    private const int RankText = 530406;
    private const int ComposeText = 727103;
    private const int OpenText = 727105;
    private const int NewText = 530408;
    private const int NoPowerText = 530283;
    private const int QuestionTitle = 500015;
    private const int Question = 500016;

    private static readonly AttrType[] Given = [AttrType.Atk, AttrType.Defence, AttrType.HpLmt];

    public ObservableCollection<OOPetBasicAttr> BasicAttrs { get; } = [];

    public string FragNum { get; set => Set(ref field, value); } = "";

    public float FragNumAmount { get; set => Set(ref field, value); }

    /// <summary>The fragment that the next star takes.</summary>
    public int UpgradeFragment { get; set => Set(ref field, value); }

    /// <summary>There is something that becomes this fragment.</summary>
    public bool ShowExchange { get; set => Set(ref field, value); }

    public bool UpgradeMax { get; set => Set(ref field, value); }

    public SpriteRenderer? UpgradePetNowFrame { get; set => Set(ref field, value); }

    public SpriteRenderer? UpgradePetNowIcon { get; set => Set(ref field, value); }

    public SpriteRenderer? UpgradePetNowQuality { get; set => Set(ref field, value); }

    public string UpgradePetNowFighting { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? UpgradePetUpFrame { get; set => Set(ref field, value); }

    public SpriteRenderer? UpgradePetUpIcon { get; set => Set(ref field, value); }

    public SpriteRenderer? UpgradePetUpQuality { get; set => Set(ref field, value); }

    public string UpgradePetUpFighting { get; set => Set(ref field, value); } = "";

    public bool ShowUpNaturalEvo { get; set => Set(ref field, value); }

    public SpriteRenderer? UpNaturalEvoIcon { get; set => Set(ref field, value); }

    public string UpNaturalEvoName { get; set => Set(ref field, value); } = "";

    public string UpNaturalEvoDesc { get; set => Set(ref field, value); } = "";

    public bool BtnUpgradeEnable { get; set => Set(ref field, value); }

    public string BtnUpgradeName { get; set => Set(ref field, value); } = "";

    public bool FnBtnUpgradeBadge { get; set => Set(ref field, value); }

    /// <summary>0 before the player has it.</summary>
    private static int Star => Own?.star ?? 0;

    private static int NextStar => Own is { } pet ? pet.star + 1 : Math.Max(1, Row?.initStar ?? 1);

    public void RefreshUpgradeUI()
    {
        if (Row is not { } row)
        {
            return;
        }
        CheckUpgradeBadge(row);
        if (!FnBtnUpgrade)
        {
            return;
        }
        SetFragment(row);
        SetUpgradePets(row);
        SetBasicAttrs(row);
        SetUpgradeButton(row);
    }

    /// <summary>What the server reckons.</summary>
    public void SetUpgradePetUpFighting(long fighting, long afterFighting) =>
        (UpgradePetNowFighting, UpgradePetUpFighting) = (fighting.ToString(), afterFighting.ToString());

    public void OnBtnUpgradeObtainUp() => LinkNavigationManager.ItemNotEnoughToLink(UpgradeFragment, true, null, true);

    public void OnBtnPreview() => UpgradePreviewUIView.OpenUpgradePreviewUI(UpgradePreviewUIView.PreviewType.Upgrade);

    public void OnBtnFragmentExchange() => UpgradeFragmentExchangeUI.OpenView();

    public void OnBtnUpgradeUp()
    {
        if (Row is not { } row || UpgradeMax)
        {
            return;
        }
        var (item, count) = PetGrowth.FragmentsFor(row, NextStar);
        if (BackpackManager.Instance.OnGetGoodCount(item) < count)
        {
            OnBtnUpgradeObtainUp();
        }
        else if (Own == null)
        {
            Pets.SendComposePet(PetID);
        }
        else if (PetGrowth.GoldFor(row, NextStar) is > 0 and var gold)
        {
            var price = gold > EntityWorld.Instance.EntSelf?.Gold ? TextColorMgr.GetColorByID(gold.ToString(), TextColorMgr.RGB.Red) : gold.ToString();
            Dialog.Ask(Words.Of(Question, price, GameDataUtils.GetItemName(item), count), static () => Pets.SendPetUpStar(PetUID), title: QuestionTitle);
        }
        else
        {
            Pets.SendPetUpStar(PetUID);
        }
    }

    private void CheckUpgradeBadge(Pet row) => FnBtnUpgradeBadge = Own is { } pet ? Pets.CheckCanUpgrade(pet) : Pets.CheckCanActivate(row);

    /// <summary>Calling a pet is open to everybody, but some come when they like.</summary>
    private void SetUpgradeButton(Pet row)
    {
        if (Own == null)
        {
            BtnUpgradeEnable = !PetGrowth.ComesByItself(row);
            BtnUpgradeName = Words.Of(BtnUpgradeEnable ? ComposeText : row.getTip);
            return;
        }
        var isOpen = SystemOpenManager.IsSystemOn(SystemID.PetUpgrade);
        var rank = PetManager.GetPetUpgradeJobLv(Star);
        BtnUpgradeEnable = isOpen && RankUpChangeManager.Instance.CurRank >= rank;
        BtnUpgradeName = BtnUpgradeEnable ? Words.Of(UpgradeText)
            : isOpen ? Words.Of(RankText, rank)
            : Words.Of(OpenText, GameTables.Instance.Row<SystemOpen>(SystemID.PetUpgrade)?.level ?? 0);
    }

    private void SetFragment(Pet row)
    {
        var (item, count) = PetGrowth.FragmentsFor(row, NextStar);
        UpgradeMax = item == 0;
        if (UpgradeMax)
        {
            (FragNum, FragNumAmount) = (Words.Of(MostStarsText), 1);
            return;
        }
        ShowExchange = Pets.FragmentExchangeList.Exists(offer => offer.exchangeItemId == item);
        var held = BackpackManager.Instance.OnGetGoodCount(item);
        (UpgradeFragment, FragNum, FragNumAmount) = count > 0 ? (item, $"{held}/{count}", Math.Min(1, (float)held / count)) : (item, "", 0);
    }

    private void SetUpgradePets(Pet row)
    {
        var star = Math.Max(1, Star);
        (UpgradePetNowFrame, UpgradePetNowIcon, UpgradePetNowQuality) = (PetManager.GetPetFrame01(star), PetManagerBase.GetSelfPetIcon2(row), PetManager.GetPetQualityIcon(star));
        (UpgradePetUpFrame, UpgradePetUpIcon, UpgradePetUpQuality) =
            (PetManager.GetPetFrame01(NextStar), PetManagerBase.GetPlayerPetIcon2(row, NextStar), PetManager.GetPetQualityIcon(NextStar));
        (UpgradePetNowFighting, UpgradePetUpFighting) = (Words.Of(NoPowerText), Words.Of(NoPowerText));
        if (Own is { } pet && !UpgradeMax)
        {
            Pets.SendPresPetUpStar(pet.id);
        }
        var talent = PetManager.GetActiveNatural(row, NextStar);
        ShowUpNaturalEvo = talent != null && !UpgradeMax;
        if (talent != null)
        {
            (UpNaturalEvoIcon, UpNaturalEvoName) = (ResourceManager.GetIconSprite(talent.picture), Words.Of(talent.name) + Words.Of(NewText));
            UpNaturalEvoDesc = PetEvoGlobal.GetDesc(talent.id, 1);
        }
    }

    /// <summary>What it gives its owner.</summary>
    private void SetBasicAttrs(Pet row)
    {
        BasicAttrs.Clear();
        BasicAttrs.Add(Given.Select(type => new OOPetBasicAttr
        {
            Name = AttrUtility.GetAttrName(type),
            Attr01 = (Own is { } pet ? Pets.GetAtt(type, row, pet) : 0).ToString(),
            Attr02 = UpgradeMax ? Words.Of(NoMoreText) : Pets.GetAtt(type, row, Own, Own != null).ToString(),
        }));
    }
}
