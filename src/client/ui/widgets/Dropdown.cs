namespace Game;

/// <summary>Shows the chosen one of a few words. A press opens the list of them over what lies around.</summary>
public class Dropdown : Behaviour
{
    public Text caption;

    /// <summary>The open list, around a column whose only child is the template of a row: a button with a text.</summary>
    public SceneObject list;

    private readonly List<Text> rows = [];
    private IReadOnlyList<string> options = [];

    /// <summary>The index of the chosen one.</summary>
    public int Value
    {
        get;
        set
        {
            field = value;
            caption.Content = options.ElementAtOrDefault(value) ?? "";
            list.SetActive(false);
        }
    }

    public void SetOptions(IReadOnlyList<string> words)
    {
        options = words;
        while (rows.Count < words.Count)
        {
            AddRow(rows.Count);
        }
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Content = words.ElementAtOrDefault(i) ?? "";
            rows[i].Transform.Parent!.SceneObject.SetActive(i < words.Count);
        }
        Value = 0;
    }

    protected override void Awake() => GetComponent<ButtonCustom>()!.onClickCustom = _ => list.SetActive(!list.ActiveSelf);

    protected override void OnDisable() => list.SetActive(false);

    private void AddRow(int index)
    {
        var column = list.Transform.GetChild(0);
        var template = column.GetChild(0).SceneObject;
        var row = index == 0 ? template : ViewTools.AddChild(column, template, false);
        row.Name = "Option" + index;
        row.GetComponent<ButtonCustom>()!.onClickCustom = _ => Value = index;
        rows.Add(row.GetComponentInChildren<Text>(true)!);
    }
}
