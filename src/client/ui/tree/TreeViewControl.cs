namespace Game;

/// <summary>A row of a <see cref="TreeViewControl"/>.</summary>
public class TreeViewData
{
    public string Name;

    /// <summary>-1 for a root, otherwise the index of an earlier row.</summary>
    public int ParentID;

    /// <summary>What the view wants to find again on the item's button.</summary>
    public string strPara;
}

/// <summary>A small tree of buttons. A click tells the view and opens or closes what lies below the item.</summary>
public class TreeViewControl : Behaviour
{
    private const string RootName = "0";
    private const string FirstLevelName = "2";
    private const string DeeperName = "3";

    [NotSaved] public List<TreeViewData> Data;

    /// <summary>The look of roots and of what hangs on row 0.</summary>
    public SceneObject Template;

    public SceneObject SecondTemplate;
    public Transform TreeItems;
    public int VerticalItemSpace = 2;

    /// <summary>How much deeper items are indented.</summary>
    public int HorizontalItemSpace = 2;

    public int ItemWidth = 220;
    public int ItemHeight = 2;

    private readonly List<TreeViewItem> items = new();
    private readonly HashSet<TreeViewItem> placed = new();
    private int _yIndex;
    private int _hierarchy;

    public delegate void ClickItemdelegate(SceneObject item);

    /// <summary>Told the button that was clicked.</summary>
    public event ClickItemdelegate ClickItemEvent;

    /// <summary>Makes all items anew. A root keeps the state of its template: when that is hidden, its children are the top.</summary>
    public void GenerateTreeView()
    {
        items.ForEach(item => Destroy(item.SceneObject));
        items.Clear();
        foreach (var row in Data)
        {
            items.Add(MakeItem(row));
        }
    }

    /// <summary>Puts what is visible below each other: the children of an open item right behind it, all else in the order of the rows.</summary>
    public void RefreshTreeView()
    {
        _yIndex = 0;
        _hierarchy = 0;
        placed.Clear();
        foreach (var item in items)
        {
            if (item.SceneObject.ActiveSelf && !placed.Contains(item))
            {
                Place(item);
            }
        }
        GetComponent<ScrollView>()!.Content!.SizeDelta = new Vector2(ItemWidth + _hierarchy * HorizontalItemSpace, -_yIndex);
    }

    public void ClickItem(SceneObject item) => ClickItemEvent?.Invoke(item);

    /// <summary>For trees with check boxes.</summary>
    public bool ItemIsCheck(string itemName) => items.Find(item => item.CheckText == itemName) is { IsChecked: true };

    public List<string> ItemsIsCheck() => items.Where(item => item.IsChecked).Select(item => item.CheckText).ToList();

    private TreeViewItem MakeItem(TreeViewData row)
    {
        var isRoot = row.ParentID == -1;
        var made = ViewTools.AddChild(TreeItems, row.ParentID <= 0 ? Template : SecondTemplate, !isRoot);
        made.Name = isRoot ? RootName : row.ParentID == 0 ? FirstLevelName : DeeperName;
        var item = XUtility.AddMissingComponent<TreeViewItem>(made);
        item.Controler = this;
        if (!isRoot)
        {
            var parent = items[row.ParentID];
            item.SetHierarchy(parent.GetHierarchy() + 1);
            item.SetParent(parent);
            parent.AddChildren(item);
        }
        item.Fill(row.Name, row.strPara);
        return item;
    }

    private void Place(TreeViewItem item)
    {
        placed.Add(item);
        item.Transform.LocalPosition = new Vector3(item.GetHierarchy() * HorizontalItemSpace, _yIndex, 0);
        _yIndex -= ItemHeight + VerticalItemSpace;
        _hierarchy = Math.Max(_hierarchy, item.GetHierarchy());
        for (var i = 0; item.IsExpanding && i < item.GetChildrenNumber(); i++)
        {
            Place(item.GetChildrenByIndex(i)!);
        }
    }
}
