using GameData;
using Package;

namespace Game;

/// <summary>Crowns, magic weapons and halos: the chosen one, its levels, its washing and its stones.</summary>
public class OrnamentMgrUI : UIBase<OrnamentMgrUI>
{
    private const int Title = 110060;
    private const int LevelUpFX = 102;
    private const uint LevelUpTime = 1500;
    private const int EffectDepth = ConstOfDepth.ROOT_ORDER_NORMAL + 1; // below what is asked over it
    private const int ActivatedText = 100000072;
    private const int MissingText = 100000073;
    private const int ActivateText = 100000074;
    private const int RaiseText = 100000075;
    private const int WornText = 100000076;
    private const int HelpTitle = 295500217;
    private const int HelpText = 295500218;
    private const int Kinds = 3;
    private const int MostCosts = 2;

    private TabRow kinds = null!;
    private TabRow pages = null!;
    private ChoiceList<OrnamentBookBtn, Magic> ornaments = null!;
    private ListPool attributes = null!;

    private static OrnamentMgrManager Manager => OrnamentMgrManager.Instance;

    private magicInformation? Chosen => ornaments.Chosen is { } row ? Manager.Find(row.id) : null;

    protected override void InitUI()
    {
        base.InitUI();
        attributes = FindComponent<ListPool>("Attributes");
        ornaments = new(FindComponent<ListPool>("Ornaments"), static (button, row) => button.UpdateBtn(row), static _ => Instance!.ShowChosen(true));
        kinds = FindTabs("Kind_", kind => ornaments.Show(DataReader<Magic>.DataList.FindAll(row => row.type == kind + 1)));
        pages = FindTabs("Page_", SwitchTabPage);
        OnSingle("btnActivate", () => Manager.MagicActivationReq(Chosen!.magicId));
        On("btnStrengthen", Raise);
        On("Btn_preview", () => OrnamentPreviewUI.Open(ornaments.Chosen!, UINodesManager.MiddleUIRoot));
        On("BtnQuestion", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    protected override void AddListeners()
    {
        Listen(OrnamentMgrManager.EventNames.Changed, () => ShowChosen(false));
        Listen(EventNames.OnUpdateGoods, () => ShowChosen(false));
        Listen(OrnamentMgrManager.EventNames.MagicActivationRes, static () => Toast.Show(ActivatedText));
        Listen<int>(OrnamentMgrManager.EventNames.MagicUpLvRes, risen =>
        {
            if (isVisible && risen == Manager.CurMagicID)
            {
                Manager.Send_MagicInlayStoneInfoReq(risen); // a new level may open a slot
                PlayThen(LevelUpFX, FindTransform("EquipCenter"), EffectDepth, LevelUpTime, static () => { });
            }
        });
        Listen<int>(OrnamentMgrManager.EventNames.MagicInlayStoneInfoRes, _ => ShowPart("EmbedBadge", Manager.CheckBadge()));
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        ShowPart("Page_2", SystemOpenManager.IsSystemOn(SystemID.MagicWashFun));
        ShowPart("Page_3", SystemOpenManager.IsSystemOn(SystemID.MagicEmbedFun));
        kinds.Choose(0);
        pages.Choose(0);
    }

    private void SwitchTabPage(int page)
    {
        ShowPart("panel_jingjie", page == 0);
        ShowPart("panel_xilian", page == 1);
        ShowPart("panel_embed", page == 2);
        ShowPart("BtnQuestion", page == 0); // the others explain themselves
    }

    /// <param name="isOther">another one than before: what washing and stones have brought it comes from the server</param>
    private void ShowChosen(bool isOther)
    {
        if (!isVisible || ornaments.Chosen is not { } row)
        {
            return;
        }
        var magic = Chosen;
        var isHave = magic?.isHave == true;
        SetText("OrnamentName", Words.Of(row.name));
        SetText("OrnamentLevel", isHave ? "Lv." + magic!.magicLv : Words.Of(MissingText));
        ShowModel(row, Math.Max(1, magic?.magicLv ?? 0));
        ShowAttributes(magic);
        ShowCosts(magic);
        Enable("btnActivate", isHave && !magic!.magicActivation);
        var isMax = isHave && magic!.nextAllAttr.Count == 0;
        Enable("btnStrengthen", isHave);
        ShowPart("btnStrengthen", !isMax);
        ShowPart("MaxLevel", isMax);
        ShowPart("CostTitle", !isMax);
        ShowPart("MissingTip", !isHave);
        SetText("activateText", Words.Of(!isHave ? MissingText : magic!.magicActivation ? WornText : ActivateText));
        SetText("strengthenText", Words.Of(isHave ? RaiseText : MissingText));
        if (isOther)
        {
            Manager.Send_MagicWashInfoReq(row.id);
            Manager.Send_MagicInlayStoneInfoReq(row.id);
        }
    }

    /// <summary>Each kind has a stage of its own, as they differ in size and place.</summary>
    private void ShowModel(Magic row, int level)
    {
        for (var kind = 1; kind <= Kinds; kind++)
        {
            ShowPart("Stage" + kind, kind == row.type);
        }
        FindComponent<PetTaskResultModel>("Stage" + row.type).SetModel(OrnamentMgrManager.FindBinMagicModelByIDAndLevel(row.id, level));
    }

    /// <summary>What it gives now, and what with its next level.</summary>
    private void ShowAttributes(magicInformation? magic)
    {
        var (now, next) = (magic?.curAllAttr ?? [], magic?.nextAllAttr ?? []);
        var types = (next.Count > 0 ? next : now).ConvertAll(static attribute => attribute.attrType);
        attributes.Create(types.Count, place => attributes.GetItemComponent<GrowthLine>(place).Show(
            AttrUtility.GetAttrName(types[place]),
            AttrUtility.GetAttrValueDisplay(types[place], now.ElementAtOrDefault(place)?.attrValue ?? 0),
            next.Count > 0 ? AttrUtility.GetAttrValueDisplay(types[place], next[place].attrValue) : ""));
    }

    private void ShowCosts(magicInformation? magic)
    {
        for (var i = 0; i < MostCosts; i++)
        {
            var cost = magic?.itemInfo.ElementAtOrDefault(i);
            ShowPart("ItemShow" + (i + 1), cost != null);
            if (cost != null)
            {
                CostItemShow.SetItem(FindTransform("ItemShow" + (i + 1)).SceneObject, cost.itemId, cost.itemNum);
            }
        }
    }

    private void Raise()
    {
        if (Chosen is { isHave: true } magic && ItemCost.CanPay(magic.itemInfo.Select(static cost => (cost.itemId, (long)cost.itemNum))))
        {
            Manager.MagicUpLvReq(magic.magicId);
        }
    }
}

/// <summary>An ornament to choose.</summary>
public class OrnamentBookBtn : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("ImageSelect", value);
    }

    public void UpdateBtn(Magic row)
    {
        SetText("TextName", Words.Of(row.name));
        ResourceManager.SetSprite(FindComponent<Image>("ImageBoss"), GameDataUtils.GetIcon(row.icon));
    }
}
