namespace Game;

/// <summary>The tabs of a view: one of them is chosen, and the view is told its index from 0 on.</summary>
public sealed class TabRow
{
    private readonly IReadOnlyList<TabItemBase> tabs;
    private readonly Action<int> onChosen;
    private readonly Predicate<int>? mayChoose;

    /// <param name="mayChoose">can refuse a tab, and says why: the row stays as it is</param>
    public TabRow(IReadOnlyList<TabItemBase> tabs, Action<int> onChosen, Predicate<int>? mayChoose = null)
    {
        (this.tabs, this.onChosen, this.mayChoose) = (tabs, onChosen, mayChoose);
        for (var i = 0; i < tabs.Count; i++)
        {
            // A view fills its tabs before they are awake themselves.
            tabs[i].AwakeBase(BindingContext.BindingContextMode.None, false);
            tabs[i].SetItem(i, Choose);
        }
    }

    public int Chosen { get; private set; }

    public void Choose(int index)
    {
        if (mayChoose?.Invoke(index) == false)
        {
            return;
        }
        Chosen = index;
        foreach (var tab in tabs)
        {
            tab.SetSelect(index);
        }
        onChosen(index);
    }
}
