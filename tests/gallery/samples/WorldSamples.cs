using Game;
using Action = System.Action;

namespace ViewGallery;

internal sealed class WorldSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["CitySelectUI"] = static () => ((CitySelectUI)UIManagerControl.Instance.OpenUI("CitySelectUI")!).OnUnitClick(10003),
        ["TownCountdownUI"] = static () => ((TownCountdownUI)UIManagerControl.Instance.OpenUI("TownCountdownUI")!).StartTransmit(100001, 10003),
    };
}
