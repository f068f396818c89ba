namespace Game;

/// <summary>The gems of the bag that fit an empty place. The chosen one can be put there, or made into a higher one.</summary>
public abstract class GemChooser<T> : UIBase<T> where T : GemChooser<T>
{
    private const int ShownAttributes = 2;

    private ChoiceList<PetID, MaterialGem> gems = null!;

    /// <summary>The same gem stays chosen as long as there is one.</summary>
    public void Refresh()
    {
        var before = gems.Chosen?.typeId;
        var left = FindGems();
        gems.Show(left, left.FindIndex(gem => gem.typeId == before));
        ShowPart("centre", gems.Chosen is not null);
        ShowPart("noGem", gems.Chosen is null);
    }

    protected abstract List<MaterialGem> FindGems();

    /// <summary>What it gives, whether a higher one can be made of it, and what there is to say about that.</summary>
    protected abstract (IEnumerable<string> Gains, bool CanCompose, string Tip) Describe(int item);

    protected abstract void Inlay(MaterialGem gem);

    protected abstract void Compose(int item, bool isAll);

    protected void Fill()
    {
        gems.Show([]);
        Refresh();
        FindComponent<ScrollRectCustom>("List").Move2First(true);
    }

    protected override void InitUI()
    {
        base.InitUI();
        gems = new(FindComponent<ListPool>("Gems"), static (cell, gem) => cell.SetGemIcon(gem.typeId, gem.count), gem => ShowChosen(gem.typeId));
        OnSingle("btnWear", () => Inlay(gems.Chosen!));
        On("btnComposeOne", () => Compose(gems.Chosen!.typeId, false));
        On("btnComposeAll", () => Compose(gems.Chosen!.typeId, true));
        On("BtnToShop", () =>
        {
            LinkNavigationManager.OpenXMarketUI2(); // gems lie on its second shelf
            Close();
        });
    }

    private void ShowChosen(int item)
    {
        var (gains, canCompose, tip) = Describe(item);
        SetText("texName", GameDataUtils.GetItemName(item));
        SetText("texAttr0", string.Join('\n', gains.Take(ShownAttributes)));
        SetText("texDesc", GameDataUtils.GetItemDesc1(BackpackManager.Instance.GetItem(item)));
        SetText("texBest", tip);
        Enable("btnComposeOne", canCompose);
        Enable("btnComposeAll", canCompose);
    }
}
