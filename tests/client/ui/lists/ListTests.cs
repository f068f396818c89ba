/*
 * Exercises the list components: ListPool, which fills over frames, ListHelper, which fills at
 * once, ListView2, whose rows close gaps, and ListView, which keeps cells only near the visible
 * part. Add puts an empty list under the middle UI root; a test configures it, fills it, steps
 * frames and compares positions, reuse and callbacks. Rows feeds ListView and counts the cells
 * really made.
 */
namespace Game.Tests;

public sealed class ListTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<int> ready = [];

    public void Dispose() => screen.Dispose();

    [Fact]
    public void PoolFillsInBatchesAndUsesItsItemsAgain()
    {
        var list = Add<ListPool>();
        list.SetItem("PageDot");
        (list.spacing, list.padding, list.lineContainNum, list.LoadNumberFrame) = (100, 10, 2, 3);
        // New items come three per frame, so eight need three frames: 3, 3 and 2. With two to a
        // line, index 3 is in the second line, at 10 padding plus one spacing of 100.
        list.Create(8, ready.Add);
        screen.Player.Step();
        Assert.Equal([0, 1, 2], ready);
        Assert.Equal(200, ((RectTransform)list.Transform).SizeDelta.Y);
        screen.Player.Step(2);
        Assert.Equal(new Vector2(0, -110), ((RectTransform)list.Items[3].Transform).AnchoredPosition);
        var items = list.Items.ToArray();

        ready.Clear();
        // Items that exist already don't wait for batches: all five are active at once and
        // reported after one frame. The three spare ones stay in Items, inactive.
        list.Create(5, ready.Add);
        Assert.Equal(5, list.Items.Count(item => item.ActiveSelf));
        screen.Player.Step();
        Assert.Equal([0, 1, 2, 3, 4], ready);
        Assert.Equal(items, list.Items);
        Assert.NotNull(list.GetItemComponent<Toggle>(4));
        // An index past the end gives null, not an exception.
        Assert.Null(list.GetItemComponent<Toggle>(8));
    }

    [Fact]
    public void PoolWaitsItsIntervalAndMayBeFilledAnewFromItsCallback()
    {
        var list = Add<ListPool>();
        list.SetItem("PageDot");
        list.LoadInterval = 0.5f;
        // Zero items per frame still makes progress, as the callbacks below show.
        list.LoadNumberFrame = 0;
        list.Create(2, index =>
        {
            ready.Add(index);
            if (ready.Count == 1)
            {
                // Filling anew from the callback drops the rest of the running fill: the old index
                // 1 never arrives, only the new 0 and 1.
                list.Create(2, ready.Add);
            }
        });
        screen.Player.Step(15);
        Assert.Empty(ready);
        screen.Player.Step(60);
        Assert.Equal([0, 0, 1], ready);
    }

    [Fact]
    public void ItemsSlideToTheirPlacesOneAfterAnother()
    {
        var list = Add<ListPool>();
        list.SetItem("PageDot");
        (list.isAnimation, list.moveing, list.spacing, list.padding) = (true, new Vector2(500, 0), 50, 0);
        list.Create(2, ready.Add);
        screen.Player.Step(10);
        Assert.InRange(Place(0).X, 0, 5);
        Assert.InRange(Place(1).X, 100, 500);
        screen.Player.Step(40);
        Assert.Equal(new Vector2(0, -50), Place(1));

        Vector2 Place(int index) => ((RectTransform)list.Items[index].Transform).AnchoredPosition;
    }

    [Fact]
    public void HelperShowsAllItemsAtOnce()
    {
        var list = Add<ListHelper>();
        list.PrefabName = "PageDot";
        // Needs no frame step. Asking for fewer gives the same first items and only deactivates
        // the third, so Get(3) is null because no fourth was made.
        var first = list.Show<Toggle>(3);
        Assert.Equal(first.Take(2), list.Show<Toggle>(2));
        Assert.Equal(["_Item 0", "_Item 1", "_Item 2"], list.Transform.Select(child => child.Name));
        Assert.Equal([true, true, false], list.Transform.Select(child => child.SceneObject.ActiveSelf));
        Assert.Null(list.Get(3));
        Assert.Empty(list.Show<Toggle>(0));
    }

    [Fact]
    public void RowsCloseTheGapThatOneLeaves()
    {
        var list = Add<ListView2>();
        list.RowFrefabName = "PageDot";
        list.CreateRow(3);
        // Rows are 125 high, so three take 375.
        Assert.Equal(375, ((RectTransform)list.Transform).SizeDelta.Y);
        Assert.Equal([0, -125, -250], Places());
        list.RemoveRow(0);
        screen.Player.Step(25);
        // The argument is the total wanted, not a number to add: two rows are left and one more is
        // made. Names are numbered afresh from 0.
        list.CreateRow(3);
        screen.Player.Step(30);
        Assert.Equal([0, -125, -250], Places());
        Assert.Equal(["0", "1", "2"], list.Items.Select(row => row.Name));

        float[] Places() => [.. list.Items.Select(row => ((RectTransform)row.Transform).AnchoredPosition.Y)];
    }

    /// <summary>
    /// The vector is the drag direction that moves each style forward through its rows.
    /// </summary>
    [Theory]
    [InlineData(ListView.ListViewScrollStyle.Up, 0, 1)]
    [InlineData(ListView.ListViewScrollStyle.Down, 0, -1)]
    [InlineData(ListView.ListViewScrollStyle.Left, -1, 0)]
    [InlineData(ListView.ListViewScrollStyle.Right, 1, 0)]
    public void LongListKeepsOnlyTheRowsInSight(ListView.ListViewScrollStyle style, int x, int y)
    {
        var rows = new Rows { Count = 1000 };
        var list = Add<ListView>(new Vector2(300, 300));
        list.manager = rows;
        list.Init(style);
        list.Refresh();
        screen.Player.Step(2);
        // Three rows of 100 fill the 300 in sight, yet six are kept, so some wait beyond the edge.
        Assert.Equal(Enumerable.Range(0, 6), rows.Shown());

        for (var i = 0; i < 5; i++)
        {
            screen.Player.Drag((RectTransform)list.Transform, new Vector2(x, y) * 250);
            screen.Player.Step(60);
        }
        var first = rows.Shown().Min();
        Assert.True(first > 8);
        // However far the list moves, cells are reused, so their number stays near what is shown
        // and far from 1000.
        Assert.InRange(rows.Cells.Count, 6, 12);
        Assert.Contains(rows.Cells, cell => cell.row == first + 3 && screen.Player.Find($"row {cell.row}") != null);

        rows.Count = 0;
        list.Refresh();
        Assert.DoesNotContain(rows.Cells, cell => cell.content.ActiveSelf);
    }

    [Fact]
    public void RowsMayDifferInLength()
    {
        var rows = new Rows { Count = 4, Length = row => row % 2 == 0 ? 50 : 100 };
        var list = Add<ListView>(new Vector2(300, 300));
        list.manager = rows;
        list.Init(ListView.ListViewScrollStyle.Up);
        list.Refresh();
        // Lengths of 50, 100, 50 and 100 put the rows at 0, 50, 150 and 200, with 300 in total.
        Assert.Equal([0, -50, -150, -200], rows.Cells.Select(cell => ((RectTransform)cell.content.Transform).AnchoredPosition.Y));
        Assert.Equal(300, list.Content.SizeDelta.Y);
    }

    private static T Add<T>(Vector2? size = null) where T : Component
    {
        var made = new SceneObject("List", typeof(RectTransform));
        made.Transform.SetParent(UINodesManager.MiddleUIRoot, false);
        ((RectTransform)made.Transform).SizeDelta = size ?? new Vector2(100, 100);
        return made.AddComponent<T>();
    }

    private sealed class Rows : ListViewInterface
    {
        public readonly List<Cell> Cells = [];
        public uint Count;
        public Func<int, float> Length = _ => 100;

        /// <summary>
        /// Sorted, because reused cells stand in Cells in the order they were made, not by row.
        /// </summary>
        public IEnumerable<int> Shown() => Cells.Where(cell => cell.content.ActiveSelf).Select(cell => cell.row).Order();

        public uint CountOfRows(ListView listView) => Count;

        public float SpacingForRow(ListView listView, int row) => Length(row);

        public Cell CellForRow(ListView listView, int row)
        {
            // Null means that no cell is free for reuse; only then is one made and counted. The
            // name is written in both cases, since a reused cell still carries its former row.
            var cell = listView.CellForReuseIndentify("cell");
            if (cell == null)
            {
                cell = new Cell(listView) { identify = "cell", content = new SceneObject("", typeof(RectTransform), typeof(Image)) };
                Cells.Add(cell);
            }
            cell.content.Name = $"row {row}";
            return cell;
        }
    }
}
