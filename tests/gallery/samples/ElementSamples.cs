using Game;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ElementSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ElementUI"] = static () => Open(2, 2),
        ["ElementUI.Waiting"] = static () => Open(1, 4),
    };

    private static void Open(int type, int art)
    {
        Samples.Server.Do(server =>
        {
            var player = server.Players[0];
            player.Role.Level = 36;
            player.Give([(78103, 12), (78104, 2)]);
            player.Role.Own<ElementBook>().Levels = new()
            {
                [ElementManager.MakeElementID(2, 1)] = 5,
                [ElementManager.MakeElementID(2, 2)] = 3,
                [ElementManager.MakeElementID(2, 3)] = 1,
                [ElementManager.MakeElementID(1, 1)] = 1,
            };
            server.Feature<Elements>().Tell(player);
        });
        Samples.When(static () => ElementManager.Instance.Find(2, 1)?.elemLv == 5, () =>
        {
            UIManagerControl.Instance.OpenUI("ElementUI");
            ElementUI.Instance!.ResetTypeUI(type, art);
        });
    }
}
