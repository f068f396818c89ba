#nullable enable
using System.Numerics;
using Engine;
using Game;

namespace Play;

/// <summary>The list of the day's tasks, from which many features are entered.</summary>
public static class DayList
{
    /// <summary>Finds a task in the list and follows it.</summary>
    public static void FollowTask(this Person player, string task)
    {
        player.Click("DailyTask", "TownUI");
        player.WaitFor("the day's tasks", () => player.FindText(task, "DailyTaskUI") is not null);
        player.Step(30);
        var list = (RectTransform)player.Find("Grid", "DailyTaskUI")!.Parent!;
        for (var tries = 0; tries < 12 && !IsInList(); tries++)
        {
            player.Drag(list, new Vector2(0, list.Rect.Height / 3));
            player.Step(40);
        }
        Transform row = player.FindText(task, "DailyTaskUI")!;
        while (row.GetComponent<DailyTaskItem>() is null)
        {
            row = row.Parent!;
        }
        player.Click("BtnGoto", row.Name);

        // With its button, which stands in the middle of the row.
        bool IsInList()
        {
            var place = Person.PointOf(player.FindText(task, "DailyTaskUI")!).Y - Person.PointOf(list).Y;
            return MathF.Abs(place) < list.Rect.Height / 2 - 60;
        }
    }
}
