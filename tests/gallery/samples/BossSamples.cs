/*
 * Prepares the views about wild bosses, world bosses and the boss book. Each action feeds records
 * through News.Hear, and the order matters: a queue or status is heard before its view opens,
 * details and logs afterwards. Boss and Share build the entries for world bosses, while OpenBook
 * is the common base of the book and its two record views.
 */
using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BossSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["WildBossWaitingUI"] = static () =>
        {
            // The player has to be in the world, because the second place in the queue is filled
            // with their own id, name and career.
            var self = EntityWorld.Instance.EntSelf!;
            var detail = new WildBossQueueUpNty.QueueDetailInfo { bossHp = 6200, bossHpLmt = 10000 };
            detail.challengingRoles.Add(new WildBossRoleShowInfo { name = "沈青衣", career = 7, hp = 700, hpLmt = 1200 });
            detail.queueRoles.Add(new WildBossRoleShowInfo { roleId = 1, name = "陆长风", career = 4, fighting = 15400 });
            detail.queueRoles.Add(new WildBossRoleShowInfo { roleId = self.ID, name = self.Name, career = self.TypeID, fighting = 14900 });
            // queueCount matches the two queueRoles above; the one who is fighting isn't counted.
            News.Hear(new WildBossQueueUpNty { queueCount = 2, bossCode = 36001, bossLv = 21, idx = 7, detail = detail });
            WildBossManager.Instance.ShowQueueDialog();
        },
        ["WorldBossUI"] = static () =>
        {
            News.Hear(new WorldBossStatusNty { bossList = { Boss(Bell, WorldBossStatus.STATUS.Appear), Boss(Bell + 1, WorldBossStatus.STATUS.BeKill) } });
            WorldBossManager.Instance.ShowWorldBossUI();
            // ownerRank repeats the fourth row of the list, with the same name, hurt and rank, so
            // the two places in the view agree.
            var detail = new GetWorldBossHurtRankRes { bossInfo = Boss(Bell, WorldBossStatus.STATUS.Appear), bossHp = 612000, bossHpLmt = 980000, ownerRank = Share("少侠", 42000, 4) };
            detail.rankList.AddRange([Share("沈青衣", 91000, 1), Share("陆长风", 76000, 2), Share("顾小楼", 51000, 3), Share("少侠", 42000, 4), Share("云归", 8000, 5)]);
            News.Hear(detail);
        },
        ["BossBookUI"] = OpenBook,
        ["BossBookSlayRecordUI"] = static () =>
        {
            OpenBook();
            // Times are set back from the server's clock, so the entries stay 400 seconds and two
            // and a half hours old whenever the gallery runs. Label 101 is one that OpenBook has
            // put on the page.
            var (now, log) = (TimeManager.Instance.PreciseServerSecond, new GetBossKilledLogRes { labelId = 101 });
            log.bossKilledLog.AddRange([new() { dateTimeSec = now - 400, roleName = "沈青衣" }, new() { dateTimeSec = now - 9000, roleName = "陆长风" }]);
            News.Hear(log);
        },
        ["BossBookDropRecordUI"] = static () =>
        {
            OpenBook();
            var log = new GetBossDropLogRes { pageId = 1 };
            // Labels 101 and 103 both stand on the page from OpenBook; keep them in step.
            log.bossDropLog.Add(new() { dateTimeSec = TimeManager.Instance.PreciseServerSecond - 400, roleName = "沈青衣", labelId = 101, items = { new ItemBriefInfo { cfgId = 2, count = 900 }, new ItemBriefInfo { cfgId = 20003, count = 1 } } });
            log.bossDropLog.Add(new() { dateTimeSec = TimeManager.Instance.PreciseServerSecond - 9000, roleName = "陆长风", labelId = 103, items = { new ItemBriefInfo { cfgId = 47005, count = 1 } } });
            News.Hear(log);
        },
        ["WorldBossRewardUI"] = static () => ((WorldBossRewardUI)UIManagerControl.Instance.OpenUI("WorldBossRewardUI", UINodesManager.MiddleUIRoot)!).SetData(Bell),
    };

    /// <summary>
    /// The boss used for status, hurt list and rewards alike; the second boss in the status is the
    /// next id.
    /// </summary>
    private const int Bell = 121001;

    private static void OpenBook()
    {
        // The book opens on page 1 first, and the answer heard afterwards carries the same page
        // id.
        LinkNavigationManager.OpenBossBookUI(1);
        var page = new GetBossPageInfoRes { pageId = 1 };
        // Despite its name, nextRemainTimeSec gets a point in time, the server's second plus 260,
        // and not a duration.
        page.bossLabelInfo.Add(new() { labelId = 101, nextRemainTimeSec = TimeManager.Instance.PreciseServerSecond + 260, traceFlag = true });
        page.bossLabelInfo.Add(new() { labelId = 103, survivalBossNum = 1 });
        News.Hear(page);
    }

    /// <summary>
    /// pos gets an empty Pos, so that it isn't left null.
    /// </summary>
    private static WorldBossStatus Boss(int id, WorldBossStatus.STATUS status) => new() { bossId = id, Status = status, pos = new Pos() };

    private static RoleRankHurtInfo Share(string name, long hurt, int rank) => new() { name = name, hurt = hurt, rank = rank };
}
