using Game;
using Package;
using static Package.TreasurePoint.PointStatus;
using Action = System.Action;

namespace ViewGallery;

internal sealed class TreasureSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["TreasureMapUI"] = static () =>
        {
            foreach (var map in (ReadOnlySpan<TreasureMapInfo>)[Map(1, 1, 239001, Finished, Running, Ready), Map(2, 3, 239008, Finished, Finished, Running, Ready, Ready)])
            {
                Samples.Server.Do(server => server.Players[0].Send(new TreasureMapInfoNty { treasureMapInfo = map, ntyStatus = TreasureMapInfoNty.NtyStatus.Add }));
            }
            UIManagerControl.Instance.OpenUI("TreasureMapUI");
        },
    };

    private static TreasureMapInfo Map(int id, int kind, int first, params TreasurePoint.PointStatus[] points)
    {
        var map = new TreasureMapInfo { idx = id, treasureCfgId = kind };
        map.points.AddRange(points.Select((state, i) => new TreasurePoint { idx = i + 1, taskId = first + i, status = state }));
        return map;
    }
}
