/*
 * Fills the bounty views with tasks, boxes, ranks and a result. Fill gives BountyManager its state
 * and has to run before the main view, the speed-up dialog and the result. The reward and rank
 * samples only pass a record to News.Hear and make no call to open a view.
 */
using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BountySamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["BountyUI"] = static () =>
        {
            Fill();
            // Chosen before opening, so the view starts on the daily side.
            BountyManager.Instance.isSelectDaily = true;
            InstanceManagerUI.OpenBountyUI();
        },
        ["BountySpeedupDialog"] = static () =>
        {
            Fill();
            // The third production from Fill, uId 3, with the longest countdown of 13000 seconds.
            // Its entry in ProductionTimeMap is looked up by uId, so both exist only after Fill.
            var box = BountyManager.Instance.Info!.productions[2];
            ((BountySpeedupDialog)UIManagerControl.Instance.OpenUI("BountySpeedupDialog")!).UpdateData(new BountyBox(box, BountyManager.Instance.ProductionTimeMap[box.uId]));
        },
        ["BountyDialogBoxRewardUI"] = static () =>
            News.Hear(new BountyTaskOpenBoxRes { items = { new() { cfgId = 2, count = 480 }, new() { cfgId = 8, count = 2 } } }),
        ["BountyRankUI"] = static () => News.Hear(new BountyRankListRes
        {
            myRankListInfo = Rank(4, "云无心", 96),
            rankListInfo = { Rank(1, "陆长风", 420), Rank(2, "沈青衣", 333), Rank(3, "江南客", 180), Rank(4, "云无心", 96), Rank(5, "小满", 40) },
        }),
        ["BountyWinUI"] = static () =>
        {
            // The result names production 3 as the new one, which Fill provides.
            Fill();
            ((BountyResultUI)UIManagerControl.Instance.OpenUI("BountyWinUI")!).UpdateData(new BountyTaskResultNty
            {
                win = 1,
                newProductionUId = 3,
                gotScore = 10,
                gotStarCondition = { true, false, true },
                items = { new() { cfgId = 1, count = 430 }, new() { cfgId = 2, count = 344 } },
            });
        },
    };

    /// <summary>
    /// One production has no countdown and two are still counting, so different states of a box can
    /// be seen. The score of 96 is the same as the player's in the rank sample.
    /// </summary>
    private static void Fill()
    {
        News.Hear(new BountyLoginPush
        {
            taskId = 8,
            freeCountDown = 5400,
            score = 96,
            urgentTaskId = 17,
            productions = { new() { uId = 1, typeId = 1 }, new() { uId = 2, typeId = 3, countDown = 1500 }, new() { uId = 3, typeId = 5, countDown = 13000 } },
        });
        News.Hear(new BountyStarBoxNty { typeIdDaily = 1, hasStarDaily = 3, hasStar = 4, hasGotBoxCfgIds = { 1 } });
    }

    /// <summary>
    /// The place also serves as role id and lowers the level: place 4 gives level 26.
    /// </summary>
    private static BountyRankListInfo Rank(int place, string name, int score) => new() { rank = place, roleId = place, roleName = name, career = 4, roleLv = 30 - place, score = score };
}
