using Game;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class TitleSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["TitleUI"] = static () =>
        {
            Give();
            UIManagerControl.Instance.OpenUI("ActorUI");
            ActorUI.Instance.FindComponent<ButtonCustom>("TitleBtn").OnPointerClick(new PointerEvent());
        },
        ["TitleUIView"] = static () =>
        {
            Give();
            LinkNavigationManager.OpenInFrontOfTown("TitleUIView");
        },
        ["GotTitleUI"] = static () => GotTitleUI.Open(12),
    };

    private static void Give() => Samples.Server.Do(static server =>
    {
        var player = server.Players[0];
        var owned = player.Role.Own<OwnedTitles>();
        owned.All = [.. new[] { 1, 4, 9, 13 }.Select(title => new OwnedTitle { Id = title, Until = title == 13 ? server.Time.Second + 50_000 : 0, IsSeen = title != 9 })];
        var push = new TitleInfoLoginPush { currId = 9 };
        push.infos.AddRange(owned.All.Select(static title => new TitleInfo { titleId = title.Id, remainTime = 50_000, lookFlag = title.IsSeen }));
        player.Tell(push);
    });
}
