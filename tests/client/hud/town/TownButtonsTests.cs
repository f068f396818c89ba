using GameData;
using Practice;

namespace Game.Tests;

/// <summary>A role that has unlocked everything finds each button leading somewhere.</summary>
[Trait("Takes", "long")]
public sealed class TownButtonsTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 40, Map = Towns.First })
{
    [Fact]
    public void EveryButtonOpensSomething()
    {
        var player = screen.Player;
        var town = TownUI.Instance!;
        town.ForceOpenRightBottom();
        player.Step(30);
        player.WaitFor("the end of the chapter's announcement", () => screen.Shows("TownUI"));
        var rows = new[] { "TopRightButtonPanel", "MoreButtons", "BottomRightButtonGrid" }.Select(row => town.FindTransform(row));
        var buttons = rows.SelectMany(row => Enumerable.Range(0, row.ChildCount).Select(row.GetChild)).Where(button => button.SceneObject.ActiveInHierarchy).ToList();
        Assert.NotEmpty(buttons);
        foreach (var button in buttons)
        {
            var open = Open();
            player.Click(button.Name, "TownUI");
            player.WaitFor($"what {button.Name} opens", () => Open().Except(open).Any());
            Open().Except(open).ToList().ForEach(UIManagerControl.Instance.HideUI);
            UIStackManager.Instance.PopTownUI();
            player.WaitFor("the town", () => screen.Shows("TownUI"));
            player.Step(30);
        }
        Complaints.None(screen.Errors);

        static List<string> Open() => [.. DataReader<UINameTable>.DataList.Select(static row => row.name).Where(static view => view is not ("WaitUI" or "WaitingUI") && UIManagerControl.Instance.IsOpen(view))];
    }
}
