namespace Game;

public enum ListDir
{
    Right = 0,
    Down = 1,
    Left = 2,
    Up = 3,
}

/// <summary>
/// A list of items from one template. A view calls <see cref="Create"/> on every refresh and fills each item when it is
/// reported; the items come in batches over the next frames, and those left over stay hidden for the next time.
/// </summary>
public class ListPool : Behaviour
{
    private const float LastSlide = 0.3f;

    public int MAX = 100;
    public int mLoadNumberFrame = 100;

    /// <summary>Seconds between batches; 0 for one every frame.</summary>
    public float LoadInterval;

    /// <summary>A template within the list. Without it the one named by <see cref="temp_prefabname"/> is used.</summary>
    public SceneObject temp;

    public string temp_prefabname;

    /// <summary>The first lines slide in, one item after another.</summary>
    public bool isAnimation;

    /// <summary>How many lines slide.</summary>
    public int maxShow = 6;

    /// <summary>Items in a line. They share its position; a layout group or their own anchors spread them.</summary>
    public int lineContainNum = 1;

    public float spacing = 1;

    /// <summary>Of the first line from the origin.</summary>
    public float padding = 1;

    public float duration = 1;
    public ListDir Dir = ListDir.Down;

    /// <summary>Where an item slides in from, seen from its place.</summary>
    public Vector2 moveing = new(1, 0);

    public Vector2 offsets;

    /// <summary>The list grows with its items.</summary>
    public bool isAutoCalcalateLayout = true;

    [NotSaved] public List<SceneObject?> Items = new();

    private bool IsContainLayoutWidget;
    private int mNum;
    private int mIndex;
    private float mDeltaTime;
    private Action<int> LoadSuccess;

    public int LoadNumberFrame
    {
        get => mLoadNumberFrame;
        set => mLoadNumberFrame = Math.Clamp(value, 1, MAX);
    }

    private Vector2 Direction => Dir switch
    {
        ListDir.Right => Vector2.UnitX,
        ListDir.Left => -Vector2.UnitX,
        ListDir.Up => Vector2.UnitY,
        _ => -Vector2.UnitY,
    };

    public void SetItem(string name) => temp_prefabname = name;

    /// <param name="loadSuccess">told the index of each item that is ready to be filled</param>
    public void Create(int num, Action<int> loadSuccess)
    {
        IsContainLayoutWidget |= GetComponent<LayoutGroup>() != null;
        LoadSuccess = loadSuccess;
        Restart(num);
    }

    /// <summary>Hides all items.</summary>
    public void Clear() => Restart(0);

    /// <summary>Destroys all items.</summary>
    public void Release()
    {
        mNum = 0;
        Items.ForEach(DestroyNow);
        Items.Clear();
    }

    /// <summary>For items that have been reported as ready; null for others.</summary>
    public T GetItemComponent<T>(int index) where T : class =>
        (index >= 0 && index < Items.Count && Items[index] is { } item ? item.GetComponent<T>() : null)!;

    protected override void Start()
    {
        if (temp != null)
        {
            temp.SetActive(false);
        }
    }

    protected override void Update()
    {
        if (LoadInterval > 0)
        {
            mDeltaTime += FrameClock.DeltaTime;
            if (mDeltaTime <= LoadInterval)
            {
                return;
            }
            mDeltaTime = 0;
        }
        else
        {
            while (mIndex < mNum && IsShown(mIndex))
            {
                PrepareNext();
            }
        }
        for (var i = 0; i < mLoadNumberFrame && mIndex < mNum; i++)
        {
            PrepareNext();
        }
    }

    private void Restart(int num)
    {
        mNum = num;
        mIndex = 0;
        for (var i = num; i < Items.Count; i++)
        {
            if (Items[i] != null)
            {
                Items[i]!.SetActive(false);
            }
        }
    }

    private bool IsShown(int index) => index < Items.Count && Items[index] is { ActiveSelf: true };

    /// <summary>The callback may fill the list anew.</summary>
    private void PrepareNext()
    {
        var index = mIndex++;
        var item = GetItem(index);
        if (item != null)
        {
            item.SetActive(true);
            SlideIn((RectTransform)item.Transform, index);
        }
        if (isAutoCalcalateLayout)
        {
            Resize(index + 1);
        }
        LoadSuccess?.Invoke(index);
    }

    private SceneObject? GetItem(int index)
    {
        if (index == Items.Count)
        {
            Items.Add(null);
        }
        return Items[index] != null ? Items[index] : Items[index] = MakeItem(index)!;
    }

    private SceneObject? MakeItem(int index)
    {
        var item = temp != null ? ViewTools.AddChild(Transform, temp, false) : ResourceManager.GetInstantiate2Prefab(temp_prefabname);
        if (item == null)
        {
            return null;
        }
        if (temp == null)
        {
            ViewTools.SetParent(Transform, item, false);
        }
        item.Name = (temp != null ? temp.Name : temp_prefabname) + index;
        if (!IsContainLayoutWidget || isAnimation)
        {
            ((RectTransform)item.Transform).AnchoredPosition = GetPos(index);
        }
        return item;
    }

    private void SlideIn(RectTransform item, int index)
    {
        if (!isAnimation || index >= maxShow * lineContainNum)
        {
            return;
        }
        var place = GetPos(index);
        item.AnchoredPosition = place + moveing;
        StartRoutine(Auto.MoveToAnchoredPosition(item, place, duration * duration * duration * index + LastSlide, EaseType.CubeOut));
    }

    private Vector2 GetPos(int index) => Direction * (spacing * (index / lineContainNum) + padding) + offsets;

    private void Resize(int count)
    {
        var length = (count + lineContainNum - 1) / lineContainNum * spacing;
        ((RectTransform)Transform).SizeDelta = Dir is ListDir.Right or ListDir.Left ? new Vector2(length, 0) : new Vector2(0, length);
    }
}
