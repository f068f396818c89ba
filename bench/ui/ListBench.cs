/*
 * Times a list view of 1,000 rows under a headless engine host and prints both results on one
 * line. Run opens the list five times under one canvas and keeps the shortest opening, then
 * scrolls the last list through two equal passes and measures only the second. An instance of the
 * class serves as the list's data source: Open hands it over as the manager before Init and
 * Refresh, and it answers with the row count, the spacing and the cells.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using Game;

/// <summary>A list of 1,000 rows: what opening it takes of a frame, and what scrolling it takes and allocates.</summary>
internal sealed class ListBench : ListViewInterface
{
    private const int Rows = 1000;
    private const int Frames = 2000;
    private const float RowLength = 60;
    private const double FrameTime = 1000 / 60.0;

    private static readonly string[] Names = [.. Enumerable.Range(0, Rows).Select(row => $"第 {row} 名")];

    public static void Run()
    {
        using var host = new EngineHost(HostOptions.Headless);
        var canvas = new SceneObject("Canvas", typeof(Canvas), typeof(CanvasScaler)).Transform;
        var opening = double.MaxValue;
        ListView list = null!;
        for (var round = 0; round < 5; round++)
        {
            // The previous list goes before the clock starts, so its removal is not part of the
            // opening. In the first round there is none yet, and null is passed.
            EngineObject.DestroyNow(list == null ? null : list.SceneObject);
            var start = Stopwatch.GetTimestamp();
            list = Open(canvas);
            // The frame belongs to the opening, so layout or other work that the list leaves to
            // the next step is counted too.
            host.Step(1f / 60);
            opening = Math.Min(opening, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        // An unmeasured pass first, so that compiling the code and filling the store of reusable
        // cells don't weigh on the measured one.
        Scroll(Frames);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var began = Stopwatch.GetTimestamp();
        Scroll(Frames);
        var frame = Stopwatch.GetElapsedTime(began).TotalMilliseconds / Frames;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Console.WriteLine($"list: {Rows} rows open in {opening / FrameTime:0.00} frames, scrolling takes {frame / FrameTime:0.000} and {(double)bytes / Frames:0.##} bytes a frame");

        void Scroll(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // Runs from 1 down towards 0 without reaching it: of 2,000 frames, number 1,000
                // sets 0.5 and the last sets 0.0005.
                list.VerticalNormalizedPosition = 1 - (float)i / frames;
                host.Step(1f / 60);
            }
        }
    }

    public uint CountOfRows(ListView listView) => Rows;

    public float SpacingForRow(ListView listView, int row) => RowLength;

    public Cell CellForRow(ListView listView, int row)
    {
        var cell = listView.CellForReuseIndentify("cell") ?? new Cell(listView) { identify = "cell", content = MakeRow() };
        // Set on new and reused cells alike, since a reused one still has the text of its former
        // row. GetChild(0) relies on MakeRow giving the row its name as the first child.
        cell.content.Transform.GetChild(0).GetComponent<Text>()!.Content = Names[row];
        return cell;
    }

    private static ListView Open(Transform canvas)
    {
        var list = new SceneObject("List", typeof(RectTransform), typeof(ListView)).GetComponent<ListView>()!;
        list.Transform.SetParent(canvas, false);
        ((RectTransform)list.Transform).SizeDelta = new Vector2(400, 600);
        list.manager = new ListBench();
        list.Init(ListView.ListViewScrollStyle.Up);
        list.Refresh();
        return list;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("Row", typeof(RectTransform), typeof(Image));
        ((RectTransform)row.Transform).SizeDelta = new Vector2(390, RowLength - 4);
        var name = new SceneObject("Name", typeof(RectTransform), typeof(Text)).Transform;
        name.SetParent(row.Transform, false);
        ((RectTransform)name).SizeDelta = new Vector2(300, 30);
        return row;
    }
}
