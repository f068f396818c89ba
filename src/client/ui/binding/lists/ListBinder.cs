using System.Collections;

namespace Foundation.Core.Databinding;

/// <summary>
/// Shows a collection of the model, one copy of an item template a row. Copies are kept and used again; new ones appear
/// a few a frame, so that a long list never holds up the game.
/// </summary>
public class ListBinder : ItemBinder
{
    public const int MAX = 100;

    public int mLoadNumberFrame = MAX;

    /// <summary>What the copies are called, before their number.</summary>
    public string ITEM_NAME = "";

    /// <summary>An item within the view; without it the template named by <see cref="ItemBinder.PrefabName"/> is used.</summary>
    public SceneObject Prefab;

    /// <summary>Hidden as soon as the list is there.</summary>
    public SceneObject LoadingMask;

    public BindingInfo SourceBinding = new();

    /// <summary>A command to the scroll view, see <see cref="ListShifts"/>; given again when all rows are there.</summary>
    public BindingInfo ShiftBinding = new();

    /// <summary>Places for the first copies; the others stand in the list itself.</summary>
    public List<Transform> ParentNodes = [];

    public Transform Target2ScrollRect;

    private readonly List<Copy> m_listUse = [];
    private readonly List<Copy> m_listAll = [];

    /// <summary>Copies without a row; the first made is the first to get one again, so that rows keep their order.</summary>
    private readonly PriorityQueue<Copy, int> free = new();
    private readonly List<object> m_listData = [];
    private ScrollRectCustom? m_thisScrollRectCustom;
    private object? m_arg;

    private sealed record Copy(BindingContext Context, int Number);

    /// <summary>New copies a frame.</summary>
    public int LoadNumberFrame
    {
        get => mLoadNumberFrame;
        set => mLoadNumberFrame = Math.Clamp(value, 1, MAX);
    }

    public IObservableCollection? DataList { get; private set; }

    public override void InitBinding()
    {
        if (Prefab != null)
        {
            Prefab.SetActive(false);
            Enabled = PrepareItem(Prefab) != null;
        }
        if (LoadingMask != null)
        {
            LoadingMask.SetActive(false);
        }
        SourceBinding.Action = UpdateSource;
        ShiftBinding.Action = UpdateShift;
    }

    public void UpdateSource(object? value)
    {
        Unfollow();
        ClearData();
        if (value is IObservableCollection collection)
        {
            m_listData.AddRange(collection.GetObjects());
            Follow(collection);
        }
        else if (value is IEnumerable sequence)
        {
            m_listData.AddRange(sequence.Cast<object>());
        }
    }

    public void UpdateShift(object? value)
    {
        m_arg = value;
        Shift();
    }

    /// <summary>Until they are opened again; their rows stay.</summary>
    public void HideAll() => SetAllActive(false);

    protected override void Update()
    {
        var waiting = m_listData.Count;
        for (var i = 0; i < waiting && m_listData.Count > 0 && (i < LoadNumberFrame || free.Count > 0); i++)
        {
            PlaceNext();
        }
    }

    protected override void OnDestroy()
    {
        Unfollow();
        m_listAll.ForEach(static copy => Destroy(copy.Context));
        base.OnDestroy();
    }

    private void Follow(IObservableCollection collection)
    {
        DataList = collection;
        collection.OnObjectAdd += m_listData.Add;
        collection.OnObjectRemove += OnRemove;
        collection.OnObjectOpen += OnOpen;
        collection.OnObjectHide += OnHide;
        collection.OnObjectOpenAll += OnOpenAll;
        collection.OnObjectHideAll += HideAll;
        collection.OnObjectGet += OnGet;
        collection.OnClear += ClearData;
    }

    private void Unfollow()
    {
        if (DataList == null)
        {
            return;
        }
        DataList.OnObjectAdd -= m_listData.Add;
        DataList.OnObjectRemove -= OnRemove;
        DataList.OnObjectOpen -= OnOpen;
        DataList.OnObjectHide -= OnHide;
        DataList.OnObjectOpenAll -= OnOpenAll;
        DataList.OnObjectHideAll -= HideAll;
        DataList.OnObjectGet -= OnGet;
        DataList.OnClear -= ClearData;
        DataList = null;
    }

    private void PlaceNext()
    {
        var row = m_listData[0];
        m_listData.RemoveAt(0);
        if (!free.TryDequeue(out var copy, out _))
        {
            copy = MakeCopy();
        }
        if (copy == null)
        {
            m_listData.Clear();
            return;
        }
        copy.Context.Transform.LocalScale = Vector3.One;
        // Data first: a toggle that wakes with what it showed last would change its group.
        copy.Context.DataInstance = row;
        copy.Context.SceneObject.SetActive(true);
        m_listUse.Add(copy);
        if (m_listData.Count == 0)
        {
            Shift();
        }
    }

    private Copy? MakeCopy()
    {
        var index = m_listUse.Count;
        var parent = index < ParentNodes.Count ? ParentNodes[index] : Transform;
        var name = (string.IsNullOrEmpty(ITEM_NAME) ? "_Item " : ITEM_NAME) + index;
        var made = Prefab != null ? ViewTools.AddChild(parent, Prefab, true, name) : ResourceManager.GetInstantiate2Prefab(PrefabName)!;
        if (PrepareItem(made) is not { } context)
        {
            return null;
        }
        if (Prefab == null)
        {
            ViewTools.SetParent(parent, made, true, name);
        }
        var copy = new Copy(context, m_listAll.Count);
        m_listAll.Add(copy);
        return copy;
    }

    private void OnRemove(object row)
    {
        m_listData.Remove(row);
        if (Find(row) is { } copy)
        {
            m_listUse.Remove(copy);
            Recycle(copy);
        }
    }

    private void ClearData()
    {
        m_listData.Clear();
        m_listUse.ForEach(Recycle);
        m_listUse.Clear();
    }

    private void Recycle(Copy copy)
    {
        free.Enqueue(copy, copy.Number);
        copy.Context.DataInstance = null;
        copy.Context.SceneObject.SetActive(false);
    }

    private void OnOpen(object row)
    {
        if (Find(row) is { } copy)
        {
            copy.Context.SceneObject.SetActive(true);
        }
        else
        {
            Debuger.Error("not found obj");
        }
    }

    private void OnHide(object row) => Find(row)?.Context.SceneObject.SetActive(false);

    private void OnOpenAll() => SetAllActive(true);

    private object? OnGet(object row) => Find(row)?.Context.DataInstance;

    private void SetAllActive(bool isActive) => m_listUse.ForEach(copy => copy.Context.SceneObject.SetActive(isActive));

    private Copy? Find(object row) => m_listUse.Find(copy => ReferenceEquals(copy.Context.DataInstance, row));

    private void Shift() => ListShifts.SetShift(ListShiftBinder.FindScrollView(this, Target2ScrollRect, ref m_thisScrollRectCustom), m_arg);
}
