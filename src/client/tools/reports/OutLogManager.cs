/*
 * Collects recent log lines in a list and shows them in a text panel above the game. Lines come in
 * through OnLine on the main thread, and Add2Log stores them whether the panel is open or not. The
 * panel is built when LogOpen is first set, and its text is refreshed only while it is visible.
 */
namespace Game;

/// <summary>Shows errors and information of the log over the game, for developers with a phone in their hand.</summary>
public class OutLogManager : MainThreadLog
{
    private const int MostLines = 60;

    private static OutLogManager? instance;

    private readonly List<string> mLines = [];
    private Text? panel;

    /// <summary>
    /// The first caller creates the listener, so lines logged before that are not collected.
    /// </summary>
    public static OutLogManager Instance => instance ? instance : instance = new SceneObject("GM").AddComponent<OutLogManager>();

    public bool LogOpen
    {
        get => panel && panel.SceneObject.ActiveInHierarchy;
        set
        {
            panel = panel ? panel : MakePanel();
            // The parent is the canvas from MakePanel, so the lines and the clear button appear
            // and vanish together.
            panel.Transform.Parent!.SceneObject.SetActive(value);
            // Brings in what was collected while the panel was closed.
            ShowLines();
        }
    }

    public static string ToLog(params object[] objects) => string.Join(", ", objects);

    public string GetLogs() => string.Concat(mLines);

    public void Add2Log(string text)
    {
        // Tested before adding, so the list settles at 61 entries: at 61 one is removed and one
        // added.
        if (mLines.Count > MostLines)
        {
            mLines.RemoveAt(0);
        }
        mLines.Add(text);
        ShowLines();
    }

    protected override void OnLine(string logString, string stackTrace, LogKind type)
    {
        if (type is LogKind.Error or LogKind.Info or LogKind.Exception)
        {
            // Message and stack are separate entries, so the list holds about thirty log lines.
            Add2Log(logString);
            Add2Log(stackTrace);
        }
    }

    private void ShowLines()
    {
        // Spares joining all the lines while nobody sees them.
        if (LogOpen)
        {
            panel!.Content = GetLogs();
        }
    }

    private Text MakePanel()
    {
        var canvas = new SceneObject("Log", typeof(Canvas), typeof(GraphicRaycaster));
        // The highest order a short can hold, to lie above the other canvases.
        canvas.GetComponent<Canvas>()!.SortingOrder = short.MaxValue;
        canvas.Transform.SetParent(Transform, false);
        var text = AddText(canvas, "Lines", Vector2.Zero, Vector2.One, Vector2.Zero);
        // The text covers the whole canvas and would otherwise catch the touches meant for the
        // game.
        text.RaycastTarget = false;
        // Both anchors and the pivot are the upper right corner, so the button sits there, 50 by
        // 30 in size.
        var clear = AddText(canvas, "Clear", Vector2.One, Vector2.One, new Vector2(50, 30));
        clear.Content = "log cls";
        clear.SceneObject.AddComponent<Button>().Clicked = () =>
        {
            mLines.Clear();
            ShowLines();
        };
        return text;
    }

    /// <summary>
    /// The pivot follows anchorMax. With anchors from zero to one and no size of its own, the text
    /// fills the canvas; with equal anchors, size is its real size.
    /// </summary>
    private static Text AddText(SceneObject canvas, string name, Vector2 anchorMin, Vector2 anchorMax, Vector2 size)
    {
        var text = new SceneObject(name, typeof(RectTransform)).AddComponent<Text>();
        var rect = text.RectTransform;
        rect.SetParent(canvas.Transform, false);
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (anchorMin, anchorMax, anchorMax);
        (rect.AnchoredPosition, rect.SizeDelta) = (Vector2.Zero, size);
        text.FontSize = 14;
        return text;
    }
}
