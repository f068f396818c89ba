using Game;
using Package;
using Play;
using Action = System.Action;
using DFMD = Package.DefendFightMode.DFMD;

namespace ViewGallery;

internal sealed class SpecialSamples : ISamples
{
    private static DefendFightBtlResultNty Result => new()
    {
        result = new ChallengeResult { winnerId = EntityWorld.Instance.EntSelf!.ID, killTargetUsedTime = 142 },
        maxWave = 5,
        normalDropItems = { Reward(1, 2600), Reward(2, 3300), Reward(8, 2), Reward(9, 1) },
        extendDropItems = { Reward(10, 1), Reward(9, 1) },
    };

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["SpecialInstanceUI"] = static () =>
        {
            News.Hear(new DefendFightInitNty { modeInfo = { Mode(DFMD.Hold, 2), Mode(DFMD.Protect, 1), Mode(DFMD.Save, 0) } });
            News.Hear(new ExperienceCopyInfoNty { restChallengeTimes = 2 });
            ((SpecialInstanceUI)UIManagerControl.Instance.OpenUI("SpecialInstanceUI")!).FakeClick(SpecialFightMode.Protect);
        },
        ["SpecialInstanceBuffUI"] = static () =>
        {
            News.Hear(new BuyExperienceCopyBuffRes());
            ((SpecialInstanceBuffUI)UIManagerControl.Instance.OpenUI("SpecialInstanceBuffUI", UINodesManager.MiddleUIRoot)!).SetModeInit(SpecialFightMode.Expericence);
        },
        ["SpecialInstanceTipsUI"] = static () =>
            ((SpecialInstanceTips)UIManagerControl.Instance.OpenUI("SpecialInstanceTipsUI", UINodesManager.TopUIRoot)!).SetInit(DefendFightTips.BossEnter, null),
        ["SpecialInstanceWinUI"] = static () => ((SpecialInstanceWinUI)UIManagerControl.Instance.OpenUI("SpecialInstanceWinUI")!).UpdateData(Result),
        ["SpecialInstancePassUI"] = static () => ((SpecialInstancePassUI)UIManagerControl.Instance.OpenUI("SpecialInstancePassUI")!).Init(Result),
    };

    private static DefendFightModeInfo Mode(DFMD mode, int left) =>
        new() { mode = mode, dungeonIds = { 10801 }, todayCanChallengeTimes = left, todayCanBuyTimes = 1 };

    private static ItemBriefInfo Reward(int id, int count) => new() { cfgId = id, count = count };
}
