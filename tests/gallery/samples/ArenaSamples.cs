/*
 * Fills the arena and plunder views with invented players and results, one action per view key.
 * Most actions build a record, pass it to News.Hear and open the view before or after that, as the
 * view needs. HearRecord gives the player's own standing to three of them, ShowResult serves both
 * result views, and Names supplies the players of the ranking and of the plunder list.
 */
using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ArenaSamples : ISamples
{
    /// <summary>
    /// Ids are made from the position here, so index 0 becomes role 1. The plunder list takes the
    /// first five, which sets the least length.
    /// </summary>
    private static readonly string[] Names = ["令狐承影", "沈青衣", "燕南归", "白露未晞", "顾长风", "陆长风", "云无心", "江南客"];

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["PVPUI"] = static () =>
        {
            // The standing is heard before the view opens, so it is there when the view first
            // reads it.
            HearRecord(1264);
            InstanceManagerUI.OpenPVPUI(null);
        },
        ["PVPRankingUI"] = static () =>
        {
            (UIManagerControl.Instance.OpenUI("PVPRankingUI") as PVPRankingUI)!.RefreshUI(Words.Of(530181, 50), null);
            // Values fall with the index: the first row has level 38, score 2860 and model 4, the
            // eighth has level 31, score 2860 - 7 * 210 = 1390 and model 7, as 7 % 3 is 1.
            var ranking = new RankingsInfo();
            ranking.items.AddRange(Names.Select(static (name, index) => new RankingsItem
            {
                roleId = index + 1,
                name = name,
                lv = 38 - index,
                rank = index + 1,
                score = 2860 - (index * 210),
                modelId = index % 3 == 0 ? 4 : index % 3 == 1 ? 7 : 8,
            }));
            News.Hear(ranking);
        },
        ["PVPVSUI"] = static () =>
        {
            HearRecord(1264);
            News.Hear(new MatchRoleInfo
            {
                roleId = 2,
                name = "沈青衣",
                lv = 22,
                fighting = 5420,
                career = (CareerType.CT)7,
                score = 1287,
                game_id = 1,
                petInfos = { new ArenaMirrorPet { petId = 1, typeId = 1, lv = 20, star = 2 }, new ArenaMirrorPet { petId = 2, typeId = 2, lv = 18, star = 1 } },
            });
        },
        ["PVPUpUI"] = static () =>
        {
            // A higher score than the 1264 of the other samples, heard just before the rise is
            // shown.
            HearRecord(2300);
            PVPManager.Instance.ShowPVPUp();
        },
        ["PVPFinallyWinUI"] = static () => ShowResult("PVPFinallyWinUI", ArenaChallengeBattleResult.BattleResult.Win, 27),
        ["PVPFinallyLoseUI"] = static () => ShowResult("PVPFinallyLoseUI", ArenaChallengeBattleResult.BattleResult.Fail, -18),
        ["PlunderUI"] = static () =>
        {
            // This sample lets the practice server supply the people, while PlunderUI.Two brings
            // its own list.
            Samples.Server.Do(static server => server.Feature<Practice.People>().Wake(90));
            PlunderManager.Instance.OpenPlunderUI();
        },
        ["PlunderUI.Two"] = static () =>
        {
            PlunderManager.Instance.OpenPlunderUI();
            // The rows come from this answer, so the click has to wait until Grid has a child;
            // GetChild(0) would have nothing to return before that.
            HearSleepers();
            Samples.When(
                static () => PlunderUI.Instance!.FindTransform("Grid").ChildCount > 0,
                static () => PlunderUI.Instance!.FindTransform("Grid").GetChild(0).GetComponent<PlunderContentItem>()!.FindComponent<ButtonCustom>("PlunderBtn").onClickCustom!(null!));
        },
    };

    /// <summary>As the first one, which is no rise.</summary>
    private static void HearRecord(int score)
    {
        // Release comes first to drop what the manager kept from an earlier sample; otherwise the
        // new score could be compared with the old one.
        PVPManager.Instance.Release();
        News.Hear(new ArenaInfo { rank = 17, score = score, totalWinCount = 12, combatWinCount = 3, rewardNum = 180 });
    }

    private static void HearSleepers()
    {
        // The fifth row ends at level 24, 26284 offline time, 2680 offline and 536 grabbed
        // experience, and 6200 fight.
        var answer = new OffLineCanGrabInfoRes { canGrabTimes = 4, maxCanGrabTimes = 5 };
        answer.canGrabInfo.AddRange(Names.Take(5).Select(static (name, index) => new CanGrabInfo
        {
            roleId = index + 1,
            roleName = name,
            roleType = index % 2 == 0 ? 4 : 8,
            roleLv = 28 - index,
            offlineTime = 9000 + (index * 4321),
            offlineExp = 1400 + (index * 320),
            grabExp = 280 + (index * 64),
            fight = 7400 - (index * 300),
        }));
        News.Hear(answer);
    }

    /// <summary>
    /// Both views are a PVPFinallyUI, so one cast serves them. The new score is derived from the
    /// gain: 27 gives 1291 and -18 gives 1246.
    /// </summary>
    private static void ShowResult(string view, ArenaChallengeBattleResult.BattleResult status, int gain) =>
        (UIManagerControl.Instance.OpenUI(view) as PVPFinallyUI)!.Init(new ArenaChallengeBattleResult { status = status, oldScore = 1264, gainScore = gain, newScore = 1264 + gain, combatWinCount = 4, competitiveCurrency = 20 });
}
