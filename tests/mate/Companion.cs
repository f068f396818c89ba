using Game;
using Play;

namespace Mate;

/// <summary>Presses what comes up, and prints every view that leads on, so that others can wait for it.</summary>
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

    public void Play(string account)
    {
        player.EnterTown(account);
        var hasEnded = Task.Run(Console.In.ReadToEnd);
        while (!hasEnded.IsCompleted)
        {
            Tell();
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
