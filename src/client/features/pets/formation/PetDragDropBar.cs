namespace Game;

/// <summary>A row of up to four things that the player puts in order by dragging them.</summary>
public class PetDragDropBar : Behaviour
{
    private const int MostItems = 4;

    /// <summary>Seconds.</summary>
    private const float GlideTime = 0.2f;

    public float posY = -5;

    /// <summary>Of the first one.</summary>
    public float startS = -164;

    public float spaceX = 110;

    private List<PetDragDropItem> listDragDropItems = [];

    /// <summary>There is nothing to put in order.</summary>
    public bool IsFixed { get; set; }

    /// <summary>Also while the press that ends it still counts as one.</summary>
    public bool IsDragging { get; private set; }

    /// <summary>In their order.</summary>
    public IReadOnlyList<PetDragDropItem> Items => listDragDropItems;

    public void AddPetItem(SceneObject dragDropItem)
    {
        if (listDragDropItems.Count < MostItems)
        {
            var item = XUtility.AddMissingComponent<PetDragDropItem>(dragDropItem);
            item.petDragBar = this;
            item.Transform.LocalPosition = PlaceOf(listDragDropItems.Count);
            listDragDropItems.Add(item);
        }
    }

    /// <summary>Those behind it close the gap.</summary>
    public void OnDragBegin(PetDragDropItem dragged)
    {
        if (IsFixed)
        {
            return;
        }
        IsDragging = true;
        dragged.Transform.SetAsLastSibling();
        for (var i = listDragDropItems.IndexOf(dragged) + 1; i < listDragDropItems.Count; i++)
        {
            Glide(i, i - 1);
        }
    }

    public void OnEndDrag()
    {
        if (!IsDragging)
        {
            return;
        }
        IsDragging = false;
        listDragDropItems = [.. listDragDropItems.OrderBy(static item => item.Transform.LocalPosition.X)];
        Settle();
        TimerHeap.AddTimer((uint)(GlideTime * 1000), 0, static () => EventDispatcher.Broadcast(DungeonManagerEvent.PetDragDropItemOnDrag));
    }

    /// <summary>The last time may have ended in the middle of a drag.</summary>
    protected override void OnEnable()
    {
        IsDragging = false;
        Settle();
    }

    private void Settle()
    {
        for (var i = 0; i < listDragDropItems.Count; i++)
        {
            Glide(i, i);
        }
    }

    private Vector3 PlaceOf(int index) => new(startS + spaceX * index, posY, 0);

    private void Glide(int item, int place) => XUtility.AddMissingComponent<BaseTweenPostion>(listDragDropItems[item].SceneObject).MoveTo(PlaceOf(place), GlideTime);
}

/// <summary>Follows the pointer while it is dragged.</summary>
public class PetDragDropItem : Behaviour
{
    public PetDragDropBar petDragBar;

    protected override void Awake()
    {
        var pointer = EventTriggerListener.Get(SceneObject);
        pointer.onBeginDrag = _ => petDragBar.OnDragBegin(this);
        pointer.onDrag = Follow;
        pointer.onEndDrag = _ => petDragBar.OnEndDrag();
    }

    private void Follow(PointerEvent e)
    {
        var camera = GetComponentInParent<Canvas>()?.Root.WorldCamera;
        if (petDragBar.IsDragging && petDragBar.GetComponent<RectTransform>()!.TryGetLocalPoint(e.Position, camera, out var place))
        {
            Transform.LocalPosition = new Vector3(place, 0);
        }
    }
}
