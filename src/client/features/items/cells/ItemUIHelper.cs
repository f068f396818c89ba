namespace Game;

/// <summary>A cell of a list that shows by itself whether it is the chosen one.</summary>
public interface ISelect
{
    void SetSelect(int id);
}

public static class ItemUIHelper
{
    public static void SetSelected<T>(int id, List<T> cells) where T : ISelect => cells.ForEach(cell => cell.SetSelect(id));
}
