/*
 * Opens the lotteries and timed activities, which depend on level, goods and date. The practice
 * server is given what they ask for and its clock is moved on to a fitting day; the view is then
 * asked for once the client knows of it. OnDay handles those tied to a weekday, OpenFair the
 * activity with several pages, and Open the draw itself.
 */
using Game;
using GameData;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class LotterySamples : ISamples
{
    /// <summary>
    /// The conditions handed to OnDay read the client's managers. BigWheelInfo may still be null,
    /// and the pattern then counts as not open.
    /// </summary>
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["LuckDrawUI"] = static () => Open(0),
        ["LuckDrawUI.Treasures"] = static () => Open(1),
        ["ChooseConsumeUI"] = static () => ChooseConsumeUI.Open(102, 104, static _ => { }),
        ["LuckyWheelUI"] = static () => OnDay(DayOfWeek.Saturday, static () => LuckyWheelManager.Instance.IsOpen, LinkNavigationManager.OpenLuckyWheelUI),
        ["LuckyWheelRewardUI"] = static () => LuckyWheelRewardUI.Open([.. DataReader<ChouJiangDaoJu>.DataList.Take(10)]),
        ["BigWheelUI"] = static () => OnDay(DayOfWeek.Saturday, static () => BigWheelManager.Instance.BigWheelInfo is { isOpen: true }, LinkNavigationManager.OpenBigWheelUI),
        ["DrawMachineUI"] = static () => OnDay(DayOfWeek.Tuesday, static () => DrawMachineManager.Instance.ActIsOpen, LinkNavigationManager.OpenDrawMachineUI),
        ["DynamicActivityUI"] = static () => OpenFair("login"),
        ["StageRewardUI"] = static () => StageRewardUI.Open(null, new Stage(Words.Of(201305057, 300), [(49301, 5), (20003, 2)], StageState.ToBeClaimed, static () => { })),
        ["DynamicActivityUI.Deeds"] = static () => OpenFair("action"),
        ["DynamicActivityUI.Stall"] = static () => OpenFair("exchange"),
        ["DynamicActivityUI.Recharge"] = static () => OpenFair("recharge"),
        ["LuckDrawResult"] = static () => ((LuckDrawResult)UIManagerControl.Instance.OpenUI("LuckDrawResult", UINodesManager.MiddleUIRoot)).UpdateUI(
        [
            .. new[] { 51004, 51022, 51001, 51012, 51021, 51002, 51005 }.Select(static item => new AwardInfo { itemId = item, itemCount = 5, itemFirstType = ItemFirstType.IFT.Fragment }),
        ]),
    };

    /// <summary>Most lotteries have their days.</summary>
    private static void OnDay(DayOfWeek day, Func<bool> isOn, Action open)
    {
        Samples.Server.Do(static server => server.Players[0].Role.Level = 39);
        // Goes on in steps of one day, so a given weekday is met within a week.
        Samples.Server.SkipUntil(server => server.Feature<Calendar>().Now.DayOfWeek == day, TimeSpan.FromDays(1));
        // The server's clock is ahead of what the client has heard, so opening waits for the
        // client's own word that the activity is on.
        Samples.When(isOn, open);
    }

    private static void OpenFair(string page)
    {
        Samples.Server.Do(static server =>
        {
            server.Players[0].Role.Level = 39;
            server.Players[0].Give([(49301, 15)]);
            // One slain boss is put on record, which gives the page of deeds something done.
            server.Players[0].Did(DeedKind.BossSlain, 1, 1);
        });
        // Moves on to the 21st or later: from the 5th it skips to the 21st, while the 25th already
        // fits.
        Samples.Server.SkipUntil(static server => server.Feature<Calendar>().Now.Day >= 21, TimeSpan.FromDays(1));
        // Only a request for the page is sent, once the activity is known to be open; there is no
        // OpenUI call here.
        Samples.When(static () => UtilityActManager.Instance.GetActTemplatePush() is { is_open: true }, () => UtilityActManager.Instance.SendGetActTemplateInfoReq(page));
    }

    private static void Open(int pool)
    {
        Samples.Server.Do(static server =>
        {
            server.Players[0].Role.Level = 39;
            server.Players[0].Give([(49201, 3), (49202, 12)]);
        });
        // Goods given on the server reach the client later, so the draw waits until 49202 shows in
        // the bag.
        Samples.When(static () => BackpackManager.Instance.OnGetGoodCount(49202) > 0, () => LinkNavigationManager.OpenLuckDrawUI(pool));
    }
}
