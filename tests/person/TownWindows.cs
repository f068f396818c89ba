#nullable enable
using Game;
using GameData;

namespace Play;

/// <summary>What the buttons of the town lead to.</summary>
public static class TownWindows
{
    private static readonly string[] Passing = ["WaitUI", "WaitingUI"];

    /// <summary>Presses each button that is there and closes what it has opened.</summary>
    /// <param name="look">what to do while one's window is open</param>
    /// <returns>how many there were</returns>
    public static int OpenEach(this Person player, Action<string>? look = null)
    {
        var town = TownUI.Instance!;
        town.ForceOpenRightBottom();
        player.Step(30);
        player.WaitFor("the end of the chapter's announcement", IsInTown);
        var rows = new[] { "TopRightButtonPanel", "MoreButtons", "BottomRightButtonGrid" }.Select(row => town.FindTransform(row));
        var buttons = rows.SelectMany(row => Enumerable.Range(0, row.ChildCount).Select(row.GetChild)).Where(button => button.SceneObject.ActiveInHierarchy).ToList();
        foreach (var button in buttons.Where(static button => button.SceneObject.ActiveInHierarchy)) // the one for letters goes when there are none, and its row may just have been closing
        {
            var open = Open();
            player.Click(button.Name, "TownUI");
            player.WaitFor($"what {button.Name} opens", () => Open().Except(open).Any());
            look?.Invoke(button.Name);
            Open().Except(open).ToList().ForEach(UIManagerControl.Instance.HideUI);
            UIStackManager.Instance.PopTownUI();
            player.WaitFor("the town", IsInTown);
            player.Step(30);
        }
        return buttons.Count;
    }

    private static bool IsInTown() => UIManagerControl.Instance.IsOpen("TownUI");

    private static List<string> Open() =>
        [.. DataReader<UINameTable>.DataList.Select(static row => row.name).Where(static view => !Passing.Contains(view) && UIManagerControl.Instance.IsOpen(view))];
}
