/*
 * Turns a status code from the server into something the player can act on. StateShow picks the
 * case: lacking gold, diamonds, energy or items leads to a source or purchase screen, and other
 * codes become a toast. The public methods can also be called directly when the client itself
 * finds something lacking. Where no screen can be opened, most paths fall back to Tell, which
 * shows the description of the status.
 */
using GameData;

namespace Game;

/// <summary>Shows the player why the server said no, or leads to where the missing goods can be had.</summary>
public sealed class StateManager
{
    /// <summary>
    /// Item ids, matched against itemID in ItemNotEnough and handed to LinkToSource.
    /// </summary>
    private const int Gold = 2;
    private const int Diamond = 3;
    private const int Energy = 4;
    private const int RefreshToken = 71034;

    public static StateManager Instance { get; } = new();

    /// <param name="itemID">the item that is lacking, where the code says that one is</param>
    public void StateShow(short stateID, int itemID)
    {
        Log.Error($"状态错误：错误码为: {stateID} {Status.GetStatusDesc(stateID)}");
        switch (stateID)
        {
            case Status.GOLD_NOT_ENOUGH:
                GoldNotEnough();
                break;
            case Status.DIAMOND_NOT_ENOUGH or Status.LESS_RESET_MATERIAL:
                DiamondNotEnough();
                break;
            case Status.ENERGY_NOT_ENOUGH:
                EnergyNotEnough();
                break;
            case Status.ITEM_NOT_ENOUGH_COUNT:
                // The one case that uses itemID; the others know from the code what is lacking.
                ItemNotEnough(itemID);
                break;
            case Status.REFRESH_ITEM_NOT_ENOUGH:
                LinkToSource(RefreshToken, stateID);
                break;
            default:
                Tell(stateID);
                break;
        }
    }

    public void GoldNotEnough() => LinkToSource(Gold, Status.GOLD_NOT_ENOUGH);

    public void DiamondNotEnough()
    {
        const int Title = 510106;
        const int Content = 510107;
        const int Close = 505113;
        const int Recharge = 505114;
        // Without payment, or while on the cross-server side, the dialog's title is shown as a
        // toast and no recharge is offered.
        if (!SystemConfig.IsOpenPay || KuaFuActivityManager.Instance.IsInKuaFu)
        {
            Toast.Show(Title);
            return;
        }
        Dialog.Ask(Content, () => LinkNavigationManager.OpenVIPUI2Recharge(true), yesButton: Recharge, noButton: Close, title: Title);
    }

    public void EnergyNotEnough()
    {
        // False means that buying didn't take over, so the player gets the plain message instead.
        if (!LinkNavigationManager.BuyEnergy())
        {
            Tell(Status.ENERGY_NOT_ENOUGH);
        }
    }

    public void ItemNotEnough(int itemID)
    {
        // Ids 2, 3 and 4 go the same way as their own status codes: for id 2 the fallback text is
        // that of GOLD_NOT_ENOUGH, not ITEM_NOT_ENOUGH_COUNT.
        switch (itemID)
        {
            case Gold:
                GoldNotEnough();
                break;
            case Diamond:
                DiamondNotEnough();
                break;
            case Energy:
                EnergyNotEnough();
                break;
            // Tested after the three fixed ids, which therefore keep their own way even if the
            // table lists them. Only an id found in the table opens the source screen.
            case var _ when DataReader<Items>.Contains(itemID):
                UIManagerControl.Instance.OpenSourceReferenceUI(itemID, null);
                break;
            default:
                Tell(Status.ITEM_NOT_ENOUGH_COUNT);
                break;
        }
    }

    private static void LinkToSource(int itemID, int status)
    {
        // The status serves only as the fallback text when the link returns false.
        if (!LinkNavigationManager.ItemNotEnoughToLink(itemID, true, null, true))
        {
            Tell(status);
        }
    }

    private static void Tell(int status) => Toast.Show(Status.GetStatusDesc(status));
}
