using Package;

namespace Game;

/// <summary>The gems of the bag that fit an empty hole. The chosen one can be inlaid, or made into a higher one.</summary>
public class GemSelectUI : UIBase<GemSelectUI>
{
    private const int ShownAttributes = 2;

    private ChoiceList<PetID, MaterialGem> gems;
    private EquipLibType.ELT part;
    private int hole;

    public static void Open(EquipLibType.ELT part, int hole)
    {
        if (OpenView() is { } view)
        {
            (view.part, view.hole) = (part, hole);
            view.gems.Show(GemGlobal.GetMaterialGems(part, hole));
            view.ShowAny();
            view.FindComponent<ScrollRectCustom>("List").Move2First(true);
        }
    }

    /// <summary>The same gem stays chosen as long as there is one.</summary>
    public void Refresh()
    {
        var before = gems.Chosen?.typeId;
        var left = GemGlobal.GetMaterialGems(part, hole);
        gems.Show(left, left.FindIndex(gem => gem.typeId == before));
        ShowAny();
    }

    protected override void InitUI()
    {
        base.InitUI();
        gems = new(FindComponent<ListPool>("Gems"), static (cell, gem) => cell.SetGemIcon(gem.typeId, gem.count), gem => ShowChosen(gem.typeId));
        OnSingle("btnWear", () => GemManager.Instance.SendGemSysEmbedReq(part, hole, gems.Chosen!.gemId));
        On("btnComposeOne", () => GemGlobal.ComposeGemOne(gems.Chosen!.typeId));
        On("btnComposeAll", () => GemGlobal.ComposeGemAll(gems.Chosen!.typeId));
        On("BtnToShop", () =>
        {
            LinkNavigationManager.OpenXMarketUI();
            Close();
        });
        ShowPart("BtnToShop", LinkNavigationManager.IsBuilt("XShopUI"));
    }

    private void ShowAny()
    {
        ShowPart("centre", gems.Chosen is not null);
        ShowPart("noGem", gems.Chosen is null);
    }

    private void ShowChosen(int item)
    {
        SetText("texName", GameDataUtils.GetItemName(item));
        SetText("texAttr0", string.Join('\n', GemGlobal.GetStrAttrs(item).Take(ShownAttributes)));
        SetText("texDesc", GameDataUtils.GetItemDesc1(BackpackManager.Instance.GetItem(item)));
        SetText("texBest", GemGlobal.GetComposeGemTip(item));
        Enable("btnComposeOne", GemGlobal.IsCanCompose(item));
        Enable("btnComposeAll", GemGlobal.IsCanCompose(item));
    }
}
