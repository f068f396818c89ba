namespace Game;

/// <summary>A column of rows that rise into place, and close the gap when one of them leaves.</summary>
public class ListView2 : Behaviour
{
    private const float WayOut = 1500;
    private const uint DelayOfRow = 100;

    /// <summary>A row within the list, to be copied.</summary>
    public SceneObject RowFrefab;

    /// <summary>The template of the rows, in place of <see cref="RowFrefab"/>.</summary>
    public string RowFrefabName = "";

    /// <summary>From one row to the next; downwards is negative.</summary>
    public int height = -125;

    /// <summary>Where the first row stands.</summary>
    public int offset;

    // Milliseconds: a row leaving, the others closing up, the first row rising.
    public uint DurationDel = 750;
    public uint DurationUp = 450;
    public uint DurationUpStart = 350;

    public int upInitX;
    public int upInitY = -670;

    [NotSaved] public List<SceneObject> Items = new();

    private int movingCount;
    private bool isAddAtMoving;

    public void CreateRow(int num, SceneObject? grid = null)
    {
        var rect = (RectTransform)Transform;
        rect.SizeDelta = rect.SizeDelta with { Y = -(num * height + 2 * offset) };
        isAddAtMoving |= num > Items.Count && movingCount != 0;
        for (var missing = num - Items.Count; missing > 0; missing--)
        {
            AddRow();
        }
        for (var i = 0; i < Items.Count; i++)
        {
            Items[i].SetActive(i < num);
            if (i < num)
            {
                Items[i].Name = i.ToString();
            }
        }
    }

    public void RemoveRow(int index)
    {
        if (index < 0 || index >= Items.Count)
        {
            return;
        }
        var row = Items[index];
        Items.RemoveAt(index);
        var rect = (RectTransform)row.Transform;
        StartRoutine(Auto.MoveToAnchoredPosition(rect, rect.AnchoredPosition - new Vector2(WayOut, 0), DurationDel / 1000f, EaseType.Linear, () =>
        {
            Destroy(row);
            moveToPos();
        }));
    }

    public void DoAnimation()
    {
        for (var i = 0; i < Items.Count; i++)
        {
            var row = (RectTransform)Items[i].Transform;
            row.AnchoredPosition = new Vector2(upInitX, upInitY);
            StartRoutine(Auto.MoveToAnchoredPosition(row, PlaceOf(i), (DurationUpStart + DelayOfRow * i) / 1000f, EaseType.CubeOut));
        }
    }

    protected override void Start()
    {
        if (RowFrefab != null)
        {
            RowFrefab.SetActive(false);
        }
    }

    private Vector2 PlaceOf(int index) => new(0, offset + index * height);

    private void AddRow()
    {
        var row = string.IsNullOrEmpty(RowFrefabName) ? ViewTools.AddChild(Transform, RowFrefab, true) : ResourceManager.GetInstantiate2Prefab(RowFrefabName);
        if (row == null)
        {
            return;
        }
        ViewTools.SetParent(Transform, row, true);
        var rect = (RectTransform)row.Transform;
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.5f, 1);
        rect.AnchoredPosition = new Vector2(0, Items.Count > 0 ? ((RectTransform)Items[^1].Transform).AnchoredPosition.Y + height : offset);
        Items.Add(row);
    }

    /// <summary>Rows that were added meanwhile are placed when a move has ended.</summary>
    private void moveToPos()
    {
        for (var i = 0; i < Items.Count; i++)
        {
            movingCount++;
            StartRoutine(Auto.MoveToAnchoredPosition((RectTransform)Items[i].Transform, PlaceOf(i), DurationUp / 1000f, EaseType.Linear, () =>
            {
                movingCount--;
                if (isAddAtMoving)
                {
                    isAddAtMoving = false;
                    moveToPos();
                }
            }));
        }
    }
}
