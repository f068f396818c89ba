namespace Game;

/// <summary>Where a <see cref="ListView"/> has its rows from.</summary>
public interface ListViewInterface
{
    uint CountOfRows(ListView listView);

    /// <summary>The length of the row along the list.</summary>
    float SpacingForRow(ListView listView, int row);

    /// <summary>
    /// The row, filled: on a cell from <see cref="ListView.CellForReuseIndentify"/>, or on a new one when that has none.
    /// </summary>
    Cell CellForRow(ListView listView, int row);
}

/// <summary>A list of any length that keeps only the rows in sight and uses the others again. Rows may differ in length.</summary>
public class ListView : ScrollView
{
    public enum ListViewScrollStyle
    {
        /// <summary>From the top downwards.</summary>
        Up = 0,

        /// <summary>From the bottom upwards.</summary>
        Down = 1,

        /// <summary>From the left edge on.</summary>
        Left = 2,

        /// <summary>From the right edge on.</summary>
        Right = 3,
    }

    /// <summary>The owner sets it before <see cref="Init"/>.</summary>
    [NotSaved] public ListViewInterface manager;

    private readonly List<Cell> m_listCellOfUnuse = new();
    private readonly List<Cell> m_listCellOfAll = new();

    /// <summary>The cells in their places, by row.</summary>
    private readonly SortedList<int, Cell> shownCells = new();

    /// <summary>Where each row begins, and where the last one ends.</summary>
    private readonly List<float> m_listOffsets = new();

    private ListViewScrollStyle m_listViewScrollStyle;
    private SceneObject m_contentView;
    private int m_countOfRows;

    /// <summary>Rows this far behind the edge are placed before they come into sight.</summary>
    private float lookAhead;
    private float m_lastOffsetReal;
    private bool m_isInited;

    public ListViewScrollStyle ScrollStyle => m_listViewScrollStyle;

    private bool IsVertical => m_listViewScrollStyle is ListViewScrollStyle.Up or ListViewScrollStyle.Down;

    private float ViewLength => ViewBounds.Size[IsVertical ? 1 : 0];

    private float ContentLength => m_countOfRows == 0 ? 0 : m_listOffsets[m_countOfRows];

    /// <summary>How far the list is scrolled from its first row.</summary>
    private float OffsetReal => MathF.Max(0, ContentLength - ViewLength) * m_listViewScrollStyle switch
    {
        ListViewScrollStyle.Up => 1 - VerticalNormalizedPosition,
        ListViewScrollStyle.Down => VerticalNormalizedPosition,
        ListViewScrollStyle.Left => HorizontalNormalizedPosition,
        _ => 1 - HorizontalNormalizedPosition,
    };

    /// <summary>Only the first call counts.</summary>
    public void Init(ListViewScrollStyle scrollStyle)
    {
        if (m_isInited)
        {
            return;
        }
        if (manager == null)
        {
            Log.Error($"{Name}: Init()  err : manager == null  && return");
            return;
        }
        m_isInited = true;
        m_contentView = new SceneObject("ContentView", typeof(RectTransform), typeof(Image));
        ShowContentBackgroud(false);
        ViewTools.SetParent(Transform, m_contentView, false);
        Content = (RectTransform)m_contentView.Transform;
        SetScrollStyle(scrollStyle);
        Mask();
    }

    public void SetScrollStyle(ListViewScrollStyle scrollStyle)
    {
        m_listViewScrollStyle = scrollStyle;
        Horizontal = !IsVertical;
        Vertical = IsVertical;
        Cell.Hang(Content!, scrollStyle);
        Content!.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Asks for everything again; after every change of the rows.</summary>
    public void Refresh()
    {
        if (manager == null)
        {
            Log.Error($"{Name}: ReloadData()  err : manager == null  && return");
            return;
        }
        Clear();
        m_countOfRows = (int)manager.CountOfRows(this);
        Measure();
        var view = ViewBounds.Size;
        Content!.SizeDelta = IsVertical ? new Vector2(view.X, ContentLength) : new Vector2(ContentLength, view.Y);
        LoadCurrentShow();
    }

    /// <summary>A cell that is free, shown again; null when there is none of this kind.</summary>
    public Cell? CellForReuseIndentify(string indentify)
    {
        for (var i = 0; i < m_listCellOfUnuse.Count; i++)
        {
            var cell = m_listCellOfUnuse[i];
            if (cell.identify == indentify)
            {
                m_listCellOfUnuse.RemoveAt(i);
                ShowCell(cell, true);
                return cell;
            }
        }
        return null;
    }

    public void ShowCell(Cell cell, bool isShow)
    {
        if (cell?.content != null)
        {
            cell.content.SetActive(isShow);
        }
    }

    public void ShowContentBackgroud(bool show) => m_contentView.GetComponent<Image>()!.Enabled = show;

    /// <summary>Destroys all cells.</summary>
    public void Release()
    {
        m_listCellOfAll.ForEach(cell => cell.Destory());
        m_listCellOfAll.Clear();
        m_listCellOfUnuse.Clear();
        shownCells.Clear();
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (!GuideLocks.ForbidsDragging)
        {
            base.OnBeginDrag(e);
        }
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!GuideLocks.ForbidsDragging)
        {
            base.OnDrag(e);
        }
    }

    protected override void LateUpdate()
    {
        base.LateUpdate();
        if (m_countOfRows > 0 && MathF.Abs(OffsetReal - m_lastOffsetReal) > 1)
        {
            LoadCurrentShow();
        }
    }

    private void Mask()
    {
        if (GetComponent<Mask>() == null && GetComponent<RectMask>() == null)
        {
            SceneObject.AddComponent<RectMask>();
        }
        if (GetComponent<Graphic>() == null)
        {
            SceneObject.AddComponent<Image>().Color = Color.Clear;
        }
    }

    private void Clear()
    {
        shownCells.Clear();
        m_listCellOfUnuse.Clear();
        m_listCellOfUnuse.AddRange(m_listCellOfAll);
        m_listCellOfAll.ForEach(cell => ShowCell(cell, false));
    }

    private void Measure()
    {
        m_listOffsets.Clear();
        m_listOffsets.Add(0);
        var (shortest, longest) = (float.MaxValue, 0f);
        for (var row = 0; row < m_countOfRows; row++)
        {
            var length = manager.SpacingForRow(this, row);
            (shortest, longest) = (MathF.Min(shortest, length), MathF.Max(longest, length));
            m_listOffsets.Add(m_listOffsets[row] + length);
        }
        lookAhead = shortest + longest;
    }

    private void LoadCurrentShow()
    {
        m_lastOffsetReal = OffsetReal;
        var first = FindRow(m_lastOffsetReal);
        var end = Math.Min(FindRow(m_lastOffsetReal + ViewLength + lookAhead) + 1, m_countOfRows);
        for (var i = shownCells.Count - 1; i >= 0; i--)
        {
            if (shownCells.GetKeyAtIndex(i) < first || shownCells.GetKeyAtIndex(i) >= end)
            {
                m_listCellOfUnuse.Add(shownCells.GetValueAtIndex(i));
                shownCells.RemoveAt(i);
            }
        }
        for (var row = first; row < end; row++)
        {
            if (!shownCells.ContainsKey(row))
            {
                Place(row);
            }
        }
    }

    /// <summary>Also for a list that is pulled beyond its beginning.</summary>
    private int FindRow(float offset)
    {
        var index = m_listOffsets.BinarySearch(offset);
        return index >= 0 ? index : Math.Max(0, ~index - 1);
    }

    private void Place(int row)
    {
        var cell = manager.CellForRow(this, row);
        cell.row = row;
        shownCells.Add(row, cell);
        if (!m_listCellOfAll.Contains(cell))
        {
            m_listCellOfAll.Add(cell);
        }
        if (cell.content != null)
        {
            var offset = m_listOffsets[row];
            var rect = (RectTransform)cell.content.Transform;
            rect.LocalScale = Vector3.One;
            rect.AnchoredPosition = m_listViewScrollStyle switch
            {
                ListViewScrollStyle.Up => new Vector2(0, -offset),
                ListViewScrollStyle.Down => new Vector2(0, offset),
                ListViewScrollStyle.Left => new Vector2(offset, 0),
                _ => new Vector2(-offset, 0),
            };
        }
    }
}
