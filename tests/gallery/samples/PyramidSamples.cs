using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class PyramidSamples : ISamples
{
    private static PyramidGangFightManager Manager => PyramidGangFightManager.Instance;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["PyramidGangFightUI"] = static () =>
        {
            Manager.PyramidScoreAwardInfoList.Clear();
            Manager.PyramidScoreAwardInfoList.AddRange([
                new PyramidPvpScoreAwardInfo { idx = 3001, Status = PyramidPvpScoreAwardInfo.Enum.CanGet },
                new PyramidPvpScoreAwardInfo { idx = 3002 },
            ]);
            UIManagerControl.Instance.OpenUI("PyramidGangFightUI", null, true, UIType.FullScreen);
            EventDispatcher.Broadcast(EventNames.OnGetPyramidPvpRankRes);
        },
        ["PyramidBattleReportUI"] = static () =>
        {
            Manager.PyramidBattleRankingInfoList.Clear();
            Manager.PyramidBattleRankingInfoList.AddRange(new[] { "江南客", "晏含烟", "司徒青萝", "花浅月", "墨静姝", "端木语嫣", "诸葛御风" }
                .Select(static (name, place) => new PyramidPvpRankRole { name = name, score = 90 - place * 11 }));
            (UIManagerControl.Instance.OpenUI("PyramidBattleReportUI") as PyramidBattleReportUI)!.ShowBattleInfo(true);
        },
    };
}
