/*
 * Tests the film that plays when a role first comes to a place, in a town game whose role starts
 * in Ferry at level 20. The tests move or reward the role on the server through Do and wait until
 * the client shows the effect. SubtitlesUI tells whether the film runs; meanwhile the role is
 * hidden, and windows opened then have to wait behind it.
 */
using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class FirstArrivalTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Ferry })
{
    private const int Forest = 10002;
    private const int Ferry = 10003;
    private const int Experience = 1;

    /// <summary>Its film would run below the windows that greet a player.</summary>
    [Fact]
    public void WhoSignsInSomewhereKnowsThePlace()
    {
        // These steps give a film time to begin, so that its absence means something.
        screen.Player.Step(30);
        Assert.Equal((true, false), (EntityWorld.Instance.EntSelf.IsVisible, screen.Shows("SubtitlesUI")));
    }

    /// <summary>The place stays as it is, so its film doesn't go with it.</summary>
    [Fact]
    public void WhoIsSentOnDuringTheFilmIsSeenAgain()
    {
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], Forest));
        screen.Player.WaitFor("the words of the film", () => screen.Shows("SubtitlesUI"));
        Assert.False(EntityWorld.Instance.EntSelf.IsVisible);

        // The same map with a position: the role is moved but doesn't change its place, and that
        // has to end the film.
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], Forest, (3900, 400)));
        screen.Player.WaitFor("the role", () => EntityWorld.Instance.EntSelf.IsVisible && screen.Shows("TownUI") && !screen.Shows("SubtitlesUI"));
    }

    /// <summary>A link leads into a window, and a new level has its card.</summary>
    [Fact]
    public void WhatOpensDuringTheFilmIsSeenBehindIt()
    {
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], Forest));
        screen.Player.WaitFor("the words of the film", () => screen.Shows("SubtitlesUI"));
        XMarketManager.Instance.OpenShop(0);
        Do((server, role) =>
        {
            // Gifts go on until the level changes, so the points needed aren't written here. One
            // gift must not be worth two levels, since the wait below is for exactly 21.
            while (role.Level == 20)
            {
                server.Players[0].Give(Experience, 500);
            }
        });
        screen.Player.WaitFor("the level", () => EntityWorld.Instance.EntSelf.Lv == 21);
        screen.Player.Step(30);
        // The main camera still draws the film and the card is held back. Closing the film shows
        // the card and the shop, and the camera goes off.
        Assert.Equal((true, false), (CamerasMgr.CameraMain.Enabled, screen.Shows("LevelUpUI")));

        screen.Player.Click("btnClose", "SubtitlesUI");
        screen.Player.WaitFor("the card", () => screen.Shows("LevelUpUI"));
        Assert.Equal((false, true), (CamerasMgr.CameraMain.Enabled, screen.Shows("XShopUI")));
    }
}
