using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class GangFightSamples : ISamples
{
    private const long Other = 77;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GangFightUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("GangFightUI");
            Samples.When(static () => GangFightManager.Instance.FightRecord is not null, static () =>
            {
                News.Hear(new GangFightPersonalInfo { combatWin = 2, topCombatWin = 4, totalWin = 31, historyCombatWin = 7, openTime = "08:00", closeTime = "23:59" });
                var ranking = new CombatWinRankingsInfo();
                ranking.items.AddRange([Place("沈青崖", 4001, 6), Place("白露", 8001, 5), Place("顾小楼", 7001, 3)]);
                News.Hear(ranking);
            });
        },
        ["GangFightMatchingFinishUI"] = static () => Meet(),
        ["GangFightSettleUI"] = static () => Settle(EntityWorld.Instance.EntSelf!.ID),
        ["GangFightSettleUI.Lost"] = static () => Settle(Other),
    };

    private static void Meet()
    {
        var match = new GangFightMatchRoleSummary
        {
            roleId = Other,
            name = "白露",
            lv = 27,
            fighting = 15400,
            modelId = 8001,
            currHp = 6100,
            maxHp = 9800,
            combatWin = 3,
            selfCurrHp = 7400,
            selfMaxHp = 10200,
            petInfo = { new() { petId = 1 }, new() { petId = 2 } },
        };
        News.Hear(match);
    }

    private static void Settle(long winner)
    {
        var view = (GangFightSettle)UIManagerControl.Instance.OpenUI("GangFightSettleUI", UINodesManager.MiddleUIRoot)!;
        var result = new GangFightBattleResult { toName = "白露", winnerId = winner, fromLastCombatWinCount = 2, toLastCombatWinCount = 3 };
        result.fromCurrCombatWinCount = winner == Other ? 0 : 3;
        result.toCurrCombatWinCount = winner == Other ? 4 : 0;
        result.reward.AddRange([new() { cfgId = 1, count = 212 }, new() { cfgId = 2, count = 265 }, new() { cfgId = 20002, count = 1 }]);
        view.RefreshUI(result);
    }

    private static CombatWinRankingsItem Place(string name, int model, int wins) => new() { name = name, modelId = model, lv = 27, winCount = wins };
}
