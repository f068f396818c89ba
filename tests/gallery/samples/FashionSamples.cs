using Game;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class FashionSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["FashionUI"] = static () =>
        {
            Give();
            FashionManager.Instance.OpenFashionUI(FashionDataSelete.Clothes);
        },
        ["FashionPreviewUI"] = static () =>
        {
            Give();
            FashionManager.Instance.OpenFashionPreviewUI("phoenix");
        },
        ["BuyFashionUI"] = static () =>
        {
            Give();
            FashionManager.Instance.OpenBuyFashionUI("stage");
        },
    };

    private static void Give() => Samples.Server.Do(static server =>
    {
        var player = server.Players[0];
        var owned = player.Role.Own<OwnedFashions>();
        owned.All = [new OwnedFashion { Id = "snow" }, new OwnedFashion { Id = "peacock", Until = server.Time.Second + 900_000 }];
        owned.Worn[1] = "snow";
        var info = new SendFashionInfo { Info = { new FashionInfo { fashionId = "snow", isWear = true, times = -1, hasEffect = true }, new FashionInfo { fashionId = "peacock", times = owned.All[1].Until, hasEffect = true } } };
        info.wearFashion.AddRange(["snow", "", ""]);
        player.Tell(info);
    });
}
