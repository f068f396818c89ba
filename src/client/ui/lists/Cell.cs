namespace Game;

/// <summary>Numbers the cells of all lists.</summary>
public static class CellID
{
    public static long cellID;
}

/// <summary>Holds one visible row of a <see cref="ListView"/>, now this one, now that one.</summary>
public class Cell
{
    public readonly long cellID;

    /// <summary>The row that it shows.</summary>
    public int row;

    /// <summary>Rows of one look share it.</summary>
    public string identify;

    private ListView? listView;
    private SceneObject? m_content;

    public Cell(ListView listViewOwner)
    {
        cellID = CellID.cellID++;
        listView = listViewOwner;
    }

    /// <summary>Goes below the list when it is set.</summary>
    public SceneObject? content
    {
        get => m_content;
        set
        {
            m_content = value;
            if (value != null)
            {
                value.Transform.SetParent(listView!.Content, false);
                SetCellScrollStyle(listView.ScrollStyle);
            }
        }
    }

    /// <summary>Hangs the row at the edge that the list begins at.</summary>
    public void SetCellScrollStyle(ListView.ListViewScrollStyle scrollStyle) => Hang((RectTransform)m_content!.Transform, scrollStyle);

    public void Destory()
    {
        listView = null;
        if (m_content != null)
        {
            EngineObject.Destroy(m_content);
        }
        m_content = null;
    }

    internal static void Hang(RectTransform rect, ListView.ListViewScrollStyle scrollStyle) =>
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = scrollStyle switch
        {
            ListView.ListViewScrollStyle.Up => new Vector2(0.5f, 1),
            ListView.ListViewScrollStyle.Down => new Vector2(0.5f, 0),
            ListView.ListViewScrollStyle.Left => new Vector2(0, 0.5f),
            _ => new Vector2(1, 0.5f),
        };
}
