namespace Foundation.Core.Databinding;

/// <summary>Shows a long collection of the model in a <see cref="ListView"/>, which keeps only the rows in sight.</summary>
public class ListViewBinder : ItemBinder, ListViewInterface
{
    private const string CellKind = "cell";

    public BindingInfo SourceBinding = new();
    public string ITEM_NAME = "_item";
    public ListView.ListViewScrollStyle m_scrollStype;

    /// <summary>The length of a row that <see cref="m_listSpacing"/> says nothing about.</summary>
    public float m_spacing;

    public List<float> m_listSpacing = [];

    private readonly List<object> alldataList = [];
    private IObservableCollection? dataList;
    private ListView lv;
    private bool isStale;

    public override void InitBinding() => SourceBinding.Action = UpdateSource;

    public void UpdateSource(object? value)
    {
        Unfollow();
        alldataList.Clear();
        lv = GetComponent<ListView>()!;
        if (lv != null)
        {
            lv.manager = this;
            lv.Init(m_scrollStype);
        }
        if (value is IObservableCollection collection)
        {
            alldataList.AddRange(collection.GetObjects());
            dataList = collection;
            collection.OnObjectAdd += OnAdd;
            collection.OnObjectRemove += OnRemove;
            collection.OnClear += OnClear;
        }
        isStale = true;
    }

    public virtual Cell CellForRow(ListView listView, int row)
    {
        var cell = listView.CellForReuseIndentify(CellKind) ?? MakeCell(listView);
        if (row < alldataList.Count && cell.content?.GetComponent<BindingContext>() is { } context)
        {
            context.DataInstance = alldataList[row];
        }
        return cell;
    }

    public virtual float SpacingForRow(ListView listView, int row) => row < m_listSpacing?.Count ? m_listSpacing[row] : m_spacing;

    public virtual uint CountOfRows(ListView listView) => (uint)alldataList.Count;

    /// <summary>Once for all changes of a frame.</summary>
    protected override void Update()
    {
        if (isStale && lv != null)
        {
            isStale = false;
            lv.Refresh();
        }
    }

    protected override void OnDestroy()
    {
        Unfollow();
        base.OnDestroy();
    }

    private void Unfollow()
    {
        if (dataList == null)
        {
            return;
        }
        dataList.OnObjectAdd -= OnAdd;
        dataList.OnObjectRemove -= OnRemove;
        dataList.OnClear -= OnClear;
        dataList = null;
    }

    private void OnAdd(object row)
    {
        alldataList.Add(row);
        isStale = true;
    }

    private void OnRemove(object row)
    {
        var index = alldataList.FindIndex(known => ReferenceEquals(known, row));
        if (index >= 0)
        {
            alldataList.RemoveAt(index);
            isStale = true;
        }
    }

    private void OnClear()
    {
        alldataList.Clear();
        isStale = true;
    }

    private Cell MakeCell(ListView listView)
    {
        var item = ResourceManager.GetInstantiate2Prefab(PrefabName)!;
        if (PrepareItem(item) != null)
        {
            item.Transform.LocalScale = Vector3.One;
            item.SetActive(true);
        }
        return new Cell(listView) { identify = CellKind, content = item };
    }
}
