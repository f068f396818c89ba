namespace Game;

/// <summary>For cells that show that they are chosen.</summary>
public interface IChoice
{
    bool Selected { set; }
}

/// <summary>A list of which one thing is chosen by a press.</summary>
/// <param name="fill">shows a thing in its cell</param>
/// <param name="onChosen">hears of each choice, also of the first one</param>
/// <param name="mayChoose">can refuse a press, and says why</param>
public sealed class ChoiceList<TCell, T>(ListPool list, Action<TCell, T> fill, Action<T> onChosen, Predicate<T>? mayChoose = null) where TCell : Behaviour
{
    private IReadOnlyList<T> things = [];
    private int index;

    /// <summary>Null while nothing is.</summary>
    public T? Chosen => things.ElementAtOrDefault(index);

    /// <param name="chosen">its index</param>
    public void Show(IReadOnlyList<T> shown, int chosen = 0)
    {
        things = shown;
        list.Create(things.Count, Fill);
        Choose(Math.Clamp(chosen, 0, Math.Max(0, things.Count - 1)));
    }

    /// <summary>Nothing is chosen before a press.</summary>
    public void ShowOpen(IReadOnlyList<T> shown)
    {
        (things, index) = (shown, -1);
        list.Create(things.Count, Fill);
    }

    private void Fill(int place)
    {
        var cell = list.GetItemComponent<TCell>(place);
        fill(cell, things[place]);
        (cell as IChoice)?.Selected = place == index;
        cell.GetComponentInChildren<ButtonCustom>()!.onClickCustom = _ => Press(place);
    }

    private void Press(int place)
    {
        if (mayChoose?.Invoke(things[place]) != false)
        {
            Choose(place);
        }
    }

    private void Choose(int place)
    {
        (list.GetItemComponent<TCell>(index) as IChoice)?.Selected = false;
        index = place;
        (list.GetItemComponent<TCell>(index) as IChoice)?.Selected = true;
        if (place < things.Count)
        {
            onChosen(things[place]);
        }
    }
}
