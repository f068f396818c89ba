/*
 * Shows the battlefield's entry view, its settlement and the revival countdown of the guild war.
 * The entry view reads rewards from MultiPVPManager, so they are put there before it opens, while
 * the other two are opened first and handed their data. Reward and Role build the rows.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BattlefieldSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["MultiPVPUI"] = static () =>
        {
            // The list belongs to the manager and outlives the view, so without clearing it each
            // further opening would add the same three rewards again.
            MultiPVPManager.Instance.MultiPvpRewardInfoList.Clear();
            MultiPVPManager.Instance.MultiPvpRewardInfoList.AddRange([Reward(1001, 1, true), Reward(1002, 1, false), Reward(1003, 6, false)]);
            UIManagerControl.Instance.OpenUI("MultiPVPUI", null, true, UIType.FullScreen);
        },
        ["MultiPVPPassUI"] = static () =>
        {
            var view = (MultiPVPPassUI)LinkNavigationManager.OpenMultiPVPPassUI()!;
            // The player's own camp decides which five rows are friends; the other five get camp +
            // 1. Without a player entity 0 is used, and the two sides still differ.
            var camp = EntityWorld.Instance.EntSelf?.Camp ?? 0;
            view.PlayAnimation(InstanceResultType.Win);
            view.RefreshResultUI(new MultiPvpSettleNty
            {
                isWin = true,
                infoList =
                {
                    Role("江南客", 29, 4, camp, 9, 3, 1), Role("沈青崖", 31, 7, camp, 6, 4, 0), Role("白露", 28, 8, camp, 5, 6, 0), Role("陆离", 27, 4, camp, 3, 5, 0), Role("苏晚照", 30, 7, camp, 2, 7, 0),
                    Role("顾长风", 30, 4, camp + 1, 7, 5, 0), Role("叶知秋", 29, 8, camp + 1, 6, 4, 0), Role("秦不语", 28, 7, camp + 1, 5, 6, 0), Role("柳三更", 30, 4, camp + 1, 4, 5, 0), Role("花满衣", 27, 8, camp + 1, 3, 5, 0),
                },
                rewards = { new DropItem { typeId = 1, count = 1160 }, new DropItem { typeId = 2, count = 1450 }, new DropItem { typeId = 5, count = 20 } },
            });
            // An empty callback, so reaching zero leaves the view as it is as far as the sample is
            // concerned.
            view.OnCountDownToExit(10, static () => { });
        },
        ["GuildWarReliveUI"] = static () => ((GuildWarReliveUI)UIManagerControl.Instance.OpenUI("GuildWarReliveUI")!).RefreshUI(12, static () => { }, true),
    };

    private static MultiPvpDailyRewardInfoNty.MultiPvpRewardInfo Reward(int id, int progress, bool isClaimed) => new() { rewardId = id, process = progress, getFlag = isClaimed };

    /// <summary>
    /// Derives the rest from the kills: 9 kills and 1 boss give a best combo of 9 / 2 = 4, rounded
    /// down, and a score of 90 + 30 = 120. The id comes from the name's hash, so don't count on the
    /// same number in another run.
    /// </summary>
    private static MultiPvpRoleInfo Role(string name, int level, int career, int camp, int kills, int deaths, int bosses) => new()
    {
        roleId = name.GetHashCode(),
        roleName = name,
        roleLv = level,
        career = career,
        camp = camp,
        killCount = kills,
        deathCount = deaths,
        killBossCount = bosses,
        maxCombo = kills / 2,
        score = kills * 10 + bosses * 30,
    };
}
