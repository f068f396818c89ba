namespace Game;

/// <summary>The question before a further entry into a special fight is bought.</summary>
internal static class FurtherEntries
{
    private const int PrivilegeText = 505105;
    private const int Title = 513531;
    private const int NoMoreText = 513528;
    private const int Question = 513530;
    private const int ConfirmButton = 505114;
    private const int CancelButton = 500012;
    private const int BuyButton = 500011;

    /// <param name="bought">today</param>
    /// <param name="allowed">by the player's privileges</param>
    /// <param name="prices">one for each entry that can be bought at all</param>
    public static void Ask(int bought, int allowed, List<int> prices, Action buy)
    {
        if (bought >= prices.Count)
        {
            Dialog.Tell(NoMoreText, button: ConfirmButton, title: Title);
        }
        else if (allowed <= bought)
        {
            Dialog.Ask(PrivilegeText, LinkNavigationManager.OpenVIPUI2Privilege);
        }
        else
        {
            Dialog.Ask(Words.Of(Question, prices[bought], allowed - bought, allowed), buy, yesButton: BuyButton, noButton: CancelButton, title: Title);
        }
    }

    /// <summary>Their list offers such entries, too.</summary>
    public static void TellDailyTasks()
    {
        if (UIManagerControl.Instance.IsOpen("DailyTaskUI"))
        {
            EventDispatcher.Broadcast(EventNames.DailyTaskNty);
        }
    }
}
