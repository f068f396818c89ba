using GameData;
using Package;

namespace Game;

/// <summary>Composing: the kinds of things at the left, what one could make beside them, and at the right what that takes.</summary>
public class MeltingPotUI : UIBase<MeltingPotUI>
{
    private const int Title = 110052;
    private const int HelpTitle = 19052001;
    private const int HelpText = 19052002;
    private const int ShortText = 530232;
    private const int DoneText = 200100105;
    private const int Most = 99;

    private ChoiceList<ComposeNode, Compose> firstNodes;
    private ChoiceList<ComposeNode, Compose> secondNodes;
    private ChoiceList<PetID, Compose> products;
    private InputFieldCustom m_InputField;
    private int quantity = 1;

    private static NewComposeManager Manager => NewComposeManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        firstNodes = new(FindComponent<ListPool>("m_Node1parent"), static (node, recipe) => node.Show(recipe.firstTypeNameId, Manager.FindComposeMaxNum(recipe.firstType)), recipe => secondNodes.Show(Manager.GetComposeSecondTypeNode(recipe.firstType)));
        secondNodes = new(FindComponent<ListPool>("TreeView"), static (node, recipe) => node.Show(recipe.secondTypeNameId, Manager.FindComposeMaxNum(recipe.secondType)), recipe => products.Show(Manager.GetComposeThridTypeNode(recipe.secondType)));
        products = new(FindComponent<ListPool>("Products"), static (cell, recipe) => cell.SetGemIcon(recipe.id, Manager.FindComposeMaxNum(recipe.id, recipe.extendValueDst)), _ => SetQuantity(1));
        m_InputField = FindComponent<InputFieldCustom>("m_InputField");
        m_InputField.EditEnded += OnInputEndEdit;
        On("btn_desc", () => SetQuantity(quantity - 1));
        On("btn_add", OnClickbtn_add);
        On("btn_min", () => SetQuantity(1));
        On("btn_max", () => SetQuantity(FindMost()));
        OnSingle("btnCompose", OnClickComposeBtn);
        On("btn_RuleDesc", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnUpdateGoods, Refresh);
        Listen(EventNames.OnGoldChanged, Refresh);
        Listen<ComposeItemRes>(EventNames.OnComposeItemResEvent, OnComposeItemResEvent);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        firstNodes.Show(Manager.GetComposeFirstTypeNode());
    }

    private static long OwnedOf((int Item, int Count, int Gogok) cost) => BackpackManager.Instance.OnGetEquipCountByCfgIDGoGoK(cost.Item, cost.Gogok);

    /// <summary>What one piece takes.</summary>
    private List<(int Item, int Count, int Gogok)> Costs() => products.Chosen is not { } recipe ? [] :
        [.. recipe.itemId.Select((item, i) => (item, recipe.itemNum[i], recipe.extendValue.ElementAtOrDefault(i)))];

    private void Refresh()
    {
        if (isVisible && products.Chosen is not null)
        {
            SetQuantity(quantity);
        }
    }

    /// <summary>At least one, even if there isn't enough for it.</summary>
    private int FindMost() => (int)Math.Clamp(Costs().Min(cost => OwnedOf(cost) / cost.Count), 1, Most);

    private void SetQuantity(int count)
    {
        quantity = Math.Clamp(count, 1, Most);
        m_InputField.Text = quantity.ToString();
        if (products.Chosen is not { } recipe)
        {
            return;
        }
        SetText("ProductName", GameDataUtils.GetItemName(recipe.id));
        ItemShow.SetItem(FindTransform("equipslot_dest").SceneObject, recipe.id, recipe.extendValueDst, quantity, false);
        var costs = Costs();
        for (var i = 0; FindIfExist($"equipslot{i + 1}") is { } cell; i++)
        {
            cell.SceneObject.SetActive(i < costs.Count);
            if (i < costs.Count)
            {
                CostItemShow.SetItem(cell.SceneObject, costs[i].Item, costs[i].Gogok, costs[i].Count * quantity, true);
            }
        }
    }

    /// <summary>Whoever asks for too much is told what is short.</summary>
    private bool IsEnoughFor(int count)
    {
        foreach (var cost in Costs())
        {
            if (OwnedOf(cost) < (long)cost.Count * count)
            {
                Toast.Show(ShortText, GameDataUtils.GetItemName(cost.Item));
                return false;
            }
        }
        return true;
    }

    private void OnClickbtn_add()
    {
        if (IsEnoughFor(quantity + 1))
        {
            SetQuantity(quantity == Most ? 1 : quantity + 1);
        }
    }

    private void OnInputEndEdit(string typed)
    {
        var count = int.TryParse(typed, out var number) ? number : quantity;
        SetQuantity(IsEnoughFor(count) ? count : FindMost());
    }

    private void OnClickComposeBtn()
    {
        if (products.Chosen is { } recipe && IsEnoughFor(quantity))
        {
            Manager.ComposeItemReq(recipe, quantity);
        }
    }

    private void OnComposeItemResEvent(ComposeItemRes down)
    {
        if (down.notEnoughItemId > 0)
        {
            Toast.Show(ShortText, GameDataUtils.GetItemName(down.notEnoughItemId));
            return;
        }
        Toast.Show(DoneText, down.composeItemNum, GameDataUtils.GetItemName(down.composeItemId));
        ShowCounts();
        SetQuantity(1);
    }

    /// <summary>All nodes again, with the same ones chosen.</summary>
    private void ShowCounts()
    {
        var (first, second, product) = (firstNodes.Chosen!, secondNodes.Chosen!, products.Chosen!);
        Show(firstNodes, Manager.GetComposeFirstTypeNode(), first);
        Show(secondNodes, Manager.GetComposeSecondTypeNode(first.firstType), second);
        Show(products, Manager.GetComposeThridTypeNode(second.secondType), product);

        static void Show<T>(ChoiceList<T, Compose> list, List<Compose> recipes, Compose chosen) where T : Behaviour => list.Show(recipes, recipes.IndexOf(chosen));
    }
}
