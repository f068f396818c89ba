using Game;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class WingSamples : ISamples
{
    private const int Level = 5;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["WingUpgradeUI"] = static () => Open(null),
        ["WingSelectUI"] = static () => Open("btnPage_2"),
        ["WingWashUI"] = static () =>
        {
            Open(null);
            Samples.When(static () => WingUI.Instance is not null, WingManager.Instance.GetWingWashInfo);
        },
        ["WingPreviewOneUI"] = static () =>
        {
            Give();
            WingPreviewOneUI.Open(7);
        },
        ["WingPreviewTwoUI"] = static () =>
        {
            Give();
            LinkNavigationManager.OpenInFrontOfTown("WingPreviewTwoUI");
        },
    };

    private static void Open(string page)
    {
        Give();
        Samples.When(static () => WingManager.GetWingLv(1) == Level, () =>
        {
            UIBaseHelp.AddCustomData("ActorUI", nameof(ActorUI.LogicClickTabToWing));
            UIManagerControl.Instance.OpenUI("ActorUI");
            if (page != null)
            {
                Samples.When(static () => WingUI.Instance is not null, () => WingUI.Instance.FindComponent<ButtonCustom>(page).OnPointerClick(new PointerEvent()));
            }
        });
    }

    private static void Give() => Samples.Server.Do(static server =>
    {
        var player = server.Players[0];
        var owned = player.Role.Own<OwnedWings>();
        owned.All = [new OwnedWing { Id = 1, Level = Level }, new OwnedWing { Id = 2 }, new OwnedWing { Id = 8, Until = server.Time.Second + 200_000 }];
        owned.Washed = new() { [201] = 7, [301] = 60 };
        player.Role.Own<WornWing>().Wing = 1;
        var push = new WingInfoPush { wearWingId = 1 };
        push.wingInfos.AddRange(owned.All.Select(static wing => new WingInfo { cfgId = wing.Id, lv = wing.Level, overdueUtc = wing.Until }));
        player.Tell(push);
        player.Give(47001, 30);
        player.Give(47005, 12);
        player.Give(7, 20);
    });
}
