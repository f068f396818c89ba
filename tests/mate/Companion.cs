using System.Collections.Concurrent;
using Game;
using Play;

namespace Mate;

/// <summary>
/// Presses what comes up, and prints every view that leads on, so that others can wait for it. It does what the lines of its
/// input say, and repeats each when it is done: "click NAME VIEW", "type FIELD WORDS", "tap WORDS", "see WORDS" waits for them,
/// "card ACTIVITY" goes where the town's card of an activity leads.
/// </summary>
internal sealed class Companion(Person player)
{
    /// <summary>What is pressed where, as soon as it can be seen.</summary>
    private static readonly (string Button, string View)[] Ways =
    [
        ("TeamBeInvitedTip", "TownUI"),
        ("BtnRight", "DialogBoxUI"),
        ("BtnRight", "TeamStartFightReplyUI"),
        ("BtnExit", "CommonBattlePassUI"),
    ];

    private readonly HashSet<string> open = [];
    private readonly BlockingCollection<string> orders = [];

    public void Play(string account)
    {
        player.EnterTown(account);
        new Thread(Listen) { IsBackground = true }.Start();
        while (!orders.IsCompleted)
        {
            Tell();
            if (orders.TryTake(out var order))
            {
                Obey(order.Split(' ', 3));
                Console.WriteLine(order);
            }
            if (open.Contains("BattleUI") && !SelfAIControlManager.Instance.IsUIAuto)
            {
                Press("BtnAuto", "BattleUI");
            }
            foreach (var (button, view) in Ways)
            {
                Press(button, view);
            }
            player.Step(5);
        }
    }

    private void Listen()
    {
        while (Console.ReadLine() is { } line)
        {
            orders.Add(line);
        }
        orders.CompleteAdding();
    }

    private void Obey(string[] words)
    {
        switch (words)
        {
            case ["click", var name, var view]: player.Click(name, view); break;
            case ["type", var field, var typed]: player.TypeInto(field, typed); break;
            case ["tap", .. var shown]: player.ClickText(string.Join(' ', shown)); break;
            case ["card", var activity]:
                player.WaitFor("the activity", () => ActivityCenterManager.Instance.CheckActivityIsOpen(int.Parse(activity)));
                ActivityCenterManager.OpenActivity(int.Parse(activity));
                break;
            case ["see", .. var said]: player.WaitFor("these words", () => player.Sees(string.Join(' ', said))); break;
        }
    }

    private void Tell()
    {
        foreach (var view in (ReadOnlySpan<string>)["TownUI", "BattleUI", "CommonBattlePassUI", "BattleLoseUI"])
        {
            if (!UIManagerControl.Instance.IsOpen(view))
            {
                open.Remove(view);
            }
            else if (open.Add(view))
            {
                Console.WriteLine(view);
            }
        }
    }

    private void Press(string button, string view)
    {
        if (player.Find(button, view) is { } found)
        {
            Tell(); // the press may close it
            player.Click(found);
        }
    }
}
