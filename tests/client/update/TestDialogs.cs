namespace Game.Tests;

/// <summary>Keeps the open dialog instead of showing it; its texts are their ids, and the test presses its buttons.</summary>
public sealed class TestDialogs : UpdateDialogs
{
    private readonly Dictionary<string, Action> buttons = [];

    public string Title { get; private set; }
    public string Content { get; private set; }
    public bool CanTapAway { get; private set; }
    public List<string> Toasts { get; } = [];
    public bool IsOpen => buttons.Count > 0;

    public void Press(int button)
    {
        Action action = buttons[button.ToString()];
        buttons.Clear();
        action();
    }

    protected override string Text(int id) => id.ToString();

    public override void Toast(string text) => Toasts.Add(text);

    public override void Continue(string title, string content, string ok, Action onOk, string cancel, Action onCancel) =>
        Open(title, content, false, (ok, onOk), (cancel, onCancel));

    protected override void ShowConfirm(string title, string content, string button, string style, Action action, bool canTapAway) =>
        Open(title, content, canTapAway, (button, action));

    protected override void ShowOKCancel(string title, string content, string left, string leftStyle, Action onLeft,
        string right, string rightStyle, Action onRight, bool canTapAway) => Open(title, content, canTapAway, (left, onLeft), (right, onRight));

    private void Open(string title, string content, bool canTapAway, params (string Label, Action Action)[] choices)
    {
        (Title, Content, CanTapAway) = (title, content, canTapAway);
        buttons.Clear();
        foreach ((string label, Action action) in choices)
        {
            buttons.Add(label, action);
        }
    }
}
