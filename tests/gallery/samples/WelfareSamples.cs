using Game;
using Package;
using Play;
using Practice;
using Action = System.Action;

namespace ViewGallery;

/// <summary>Some days after the first, with gifts taken, due and still to come.</summary>
internal sealed class WelfareSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["SignInUI"] = static () => After(static () => LinkNavigationManager.OpenSignInUI()),
        ["SevenDayUI"] = static () => After(static () => LinkNavigationManager.OpenSevenDayUI()),
        ["LoginGiftUI"] = static () => After(static () => LoginGiftManager.Instance.OpenLoginGiftUI(LoginGiftOpenType.MountType)),
        ["OperateActivityUI"] = static () => After(static () => LinkNavigationManager.OpenOperateActivity(-1)),
        ["Activity7Day"] = static () => After(static () => LinkNavigationManager.OpenOperateActivity(OperateActivityTypeID.Activity7Day)),
        ["GrowUpPlanUI"] = static () => After(static () => LinkNavigationManager.OpenOperateActivity(OperateActivityTypeID.GrowUpPlan)),
        ["ServeLoginUI"] = static () => After(static () => UIManagerControl.Instance.OpenUI("ServeLoginUI")),
        ["DayGiftUI"] = static () => After(LinkNavigationManager.OpenDayGfitUI),
        ["NewPeoperGiftPackage"] = static () => After(LinkNavigationManager.OpenNewPeoperGiftUI),
        ["ActivityBoardUI"] = static () =>
        {
            News.Hear(new LoginTipsRes { labels = { new() { id = 1, name = 716201, subLabels = { Notice(1, 716202, "seven_days"), Notice(2, 716203, "offer_dawn") } } } });
            LinkNavigationManager.OpenActivityBoardUI();
        },
        ["FiveStarScoreUI"] = static () =>
        {
            UIBaseHelp.AddCustomData("FiveStarScoreUI", 30);
            LinkNavigationManager.OpenInFrontOfTown("FiveStarScoreUI");
        },
    };

    private static LoginTipsSubLabel2 Notice(int id, int text, string picture) =>
        new() { id = id, name = text, picture = picture, startTime = "2026-01-01 00:00:00", endTime = "2099-12-31 23:59:59", @goto = SystemID.SignIn, webLink = "" };

    private static void After(Action open)
    {
        Samples.Server.Do(static server =>
        {
            var role = server.Players[0].Role;
            role.Level = Math.Max(role.Level, 40);
            role.Created = server.Time.Second - 2 * 86400;
            role.Own<LoginDays>().Count = 2;
            role.Own<NovicePackState>().Until = server.Time.Second + 3 * 86400;
            role.Own<SignSheet>().Days = Math.Max(0, server.Feature<Calendar>().Now.Day - 5);
            role.Own<GrowthPlanState>().IsBought = true;
            Stages.Of(role, "login gifts").Taken.UnionWith([1, 2]);
            Stages.Of(role, "signs of the month").Taken.Add(1);
            Stages.Of(role, "level gifts").Taken.UnionWith([1, 2, 4]);
            Stages.Of(role, "growth plan").Taken.Add(12);
        });
        Samples.Server.Skip(TimeSpan.FromDays(1));
        Samples.Server.Do(static server => server.Players[0].Did(DeedKind.LevelReached, amount: server.Players[0].Role.Level));
        open();
    }
}
