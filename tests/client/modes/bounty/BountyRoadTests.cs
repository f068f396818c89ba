using Package;
using Play;
using Practice;

namespace Game.Tests;

/// <summary>From the board into the hunt and back, and what it has brought.</summary>
[Trait("Takes", "long")]
public sealed class BountyRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First, Purse = { [Currency.Diamond] = 100 } },
    options: new ServerOptions { People = 10 })
{
    private const int Excuse = 786706;
    private const int Money = 2;

    private static BountyManager Manager => BountyManager.Instance;

    [Fact]
    public void WhoDoesMoreHasCaughtHim()
    {
        Player.Click("BtnBounty", "TownUI");
        var gold = Ask(static role => role.Has(Currency.Gold));
        Hunt();
        Catch(isBySelf: true);
        Player.WaitFor("the box", () => Player.Sees("缴获了"));
        Return("ButtonConfirmWin");
        Assert.Equal((3, 6, 1), (Manager.Info.hasStar, Manager.Info.score > 5 ? 6 : 0, Manager.Info.productions.Count));
        Assert.True(Ask(static role => role.Has(Currency.Gold)) > gold);

        Player.Click("ButtonSpeedUp", "Box_1");
        Player.Click("SpeedupButton", "BountySpeedupDialog");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("what was in it", () => screen.Shows("BountyDialogBoxRewardUI") && Manager.Info.productions.Count == 0);
        Assert.True(Ask(static role => role.Has(Currency.Diamond)) < 100);
        Player.WaitFor("the button", () => Player.Find("Confirm", "BountyDialogBoxRewardUI") is not null);
        Player.Step(10);
        Player.Click("Confirm", "BountyDialogBoxRewardUI");
        Player.Click("ButtonRank", "BountyUI");
        Player.WaitFor("the ranking", () => Player.FindText("Ann", "BountyRankUI") is not null);
    }

    /// <summary>And looks for his friends meanwhile.</summary>
    [Fact]
    public void WhoDoesLessHasLostHim()
    {
        Player.Click("BtnBounty", "TownUI");
        Hunt();
        Assert.False(LinkNavigationManager.BroadcastLink(LinkID.SurvivalChallenge));
        Player.Click("Background", "ChatTipUI");
        Player.Click("BtnFriend", "ChatUI");
        Player.WaitFor("the friends over the hunt", () => screen.Shows("FriendUI") && screen.Shows("BattleUI"));
        ItemTipUIViewModel.ShowItem(Money);
        Catch(isBySelf: false);
        Assert.Equal((false, false), (screen.Shows("FriendUI"), screen.Shows("ItemTipUI")));
        Return("ButtonConfirmFail");
        Assert.Equal((0, 0, 0), (Manager.Info.hasStar, Manager.Info.score, Manager.Info.productions.Count));
    }

    [Fact]
    public void HeRunsFromWhoComesNear()
    {
        Player.Click("BtnBounty", "TownUI");
        Hunt();
        var (ran, before) = (0f, (System.Numerics.Vector3?)null);
        Player.WaitFor("him to run", () =>
        {
            if (EntityWorld.Instance.GetEntityByID(Wanted)?.Actor is not { } actor)
            {
                return false;
            }
            var place = actor.FixTransform.Position;
            ran += actor.CurMoveMode == MoveMode.MoveBackByCenter && before is { } last ? System.Numerics.Vector3.Distance(last, place) : 0;
            before = place;
            return ran > 2;
        });
    }

    /// <summary>Also when no urgent task is open any more.</summary>
    [Fact]
    public void ABoxForUrgentStarsCallsUntilItIsClaimed()
    {
        News.Hear(new BountyTaskNty { taskType = BountyTaskType.ENUM.Urgent, bOpen = false });
        Assert.False(IsCalling());
        News.Hear(new BountyStarBoxNty { hasStar = 2 });
        Assert.True(IsCalling());
        News.Hear(new BountyStarBoxNty { hasStar = 2, hasGotBoxCfgIds = { 1 } });
        Assert.False(IsCalling());

        bool IsCalling()
        {
            Player.Step(2);
            return Player.Find("ButtonTipsTownUiBountyUI") is not null;
        }
    }

    private void Hunt()
    {
        Player.Click("ButtonExecute", "BountyUI");
        Player.WaitFor("the search", () => screen.Shows("MatchUI"));
        Player.WaitFor("his excuse", () => Player.Sees(Words.Of(Excuse)));
        Player.WaitFor("the hunt", () => InstanceManager.CurrentInstance is BountyInstance && screen.Shows("BattleUI") && Wanted > 0);
    }

    /// <summary>0 before he comes.</summary>
    private long Wanted => InFight(static fight => fight?.Fighters.FirstOrDefault(static fighter => fighter.IsBoss)?.Id ?? 0);

    private void Catch(bool isBySelf)
    {
        var wanted = Wanted;
        InFight(fight => fight.Hurt(fight.Fighters.First(fighter => fighter.Role != null && fighter.Id == Id == isBySelf), fight.Find(wanted), fight.Find(wanted).Hp));
        Player.WaitFor("the end", () => screen.Shows("BountyWinUI"));
    }

    private void Return(string button)
    {
        Player.Click(button, "BountyWinUI");
        Player.WaitFor("the board", () => InFight(static fight => fight is null) && screen.Shows("BountyUI") && !screen.Shows("LoadingUI"));
    }
}
