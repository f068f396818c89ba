#nullable enable
using Engine;
using Game;

namespace Play;

/// <summary>From the first notice to the town, with the first role of an account.</summary>
public static class TownRoad
{
    /// <summary>The day's offers greet those who come for the first time: today they have been.</summary>
    public static void RefuseOffers() => LocalStorage.SetString("key_firstblood16", "2999-01-01 00:00:00");

    public static void LogIn(this Person player, string account)
    {
        player.Click("Confirm", "AnnouncementUI");
        player.Step(45);
        player.Click("SwitchAccout");
        player.TypeInto("User", account);
        player.Click("Sure");
        player.Click("Goto");
        player.WaitFor("the roles", () => LoginManager.Instance.ServerAccount == account);
    }

    public static void EnterTown(this Person player, string account)
    {
        player.EnterGame(account);
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && !Shows("LoadingUI") && Shows("TownUI"));
        player.Step(3);
    }

    /// <summary>Wherever the role is.</summary>
    public static void EnterGame(this Person player, string account)
    {
        player.WaitFor("the notice", () => player.Find("AnnouncementUI") is not null);
        player.LogIn(account);
        player.WaitFor("the list", () => Shows("RoleListUI") && !Shows("RoleLoadingUI"));
        player.Step(3);
        player.Click("btnEnterGame");
    }

    private static bool Shows(string view) => UIManagerControl.Instance.IsOpen(view);
}
