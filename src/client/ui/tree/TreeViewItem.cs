namespace Game;

/// <summary>An item of a <see cref="TreeViewControl"/> with what hangs on it.</summary>
public class TreeViewItem : Behaviour
{
    public TreeViewControl Controler;
    [NotSaved] public bool IsExpanding;

    private readonly List<TreeViewItem> _children = new();
    private int _hierarchy;
    private TreeViewItem _parent;

    internal string CheckText => Transform.Find("TreeViewText")?.GetComponent<Text>()?.Content ?? "";

    internal bool IsChecked => Transform.Find("TreeViewToggle")?.GetComponent<Toggle>() is { IsOn: true };

    /// <summary>0 for a root.</summary>
    public void SetHierarchy(int hierarchy) => _hierarchy = hierarchy;

    public int GetHierarchy() => _hierarchy;

    public void SetParent(TreeViewItem parent) => _parent = parent;

    public TreeViewItem GetParent() => _parent;

    public void AddChildren(TreeViewItem child) => _children.Add(child);

    public void RemoveChildren(TreeViewItem child) => _children.Remove(child);

    public void RemoveChildren(int index)
    {
        if (index >= 0 && index < _children.Count)
        {
            _children.RemoveAt(index);
        }
    }

    public int GetChildrenNumber() => _children.Count;

    /// <summary>Null beyond the last.</summary>
    public TreeViewItem? GetChildrenByIndex(int index) => index < _children.Count ? _children[index] : null;

    internal void Fill(string caption, string parameter)
    {
        var button = UIHelper.GetCustomButton(this, "ContextButton")!;
        UIHelper.GetText(button, "Text")!.Content = caption;
        UIHelper.GetText(button, "unselectText")!.Content = caption;
        button.CustomerData = parameter;
        button.onClickCustom = OnClick;
    }

    private void OnClick(SceneObject button)
    {
        Controler.ClickItem(button);
        IsExpanding = !IsExpanding;
        ShowChildren(IsExpanding);
        Controler.RefreshTreeView();
    }

    /// <summary>Deeper levels come back as they were left.</summary>
    private void ShowChildren(bool isShown)
    {
        foreach (var child in _children)
        {
            child.SceneObject.SetActive(isShown);
            if (child.IsExpanding)
            {
                child.ShowChildren(isShown);
            }
        }
    }
}
