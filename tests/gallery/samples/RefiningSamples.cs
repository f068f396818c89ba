using Game;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class RefiningSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["RiseUI"] = static () => Open("RiseUI", 1),
        ["CharacterUI"] = static () => Open("CharacterUI", 3),
        ["RiseGoodsUI"] = static () => Open("RiseGoodsUI", 1),
    };

    private static void Open(string view, int stage)
    {
        Samples.Server.Do(server =>
        {
            var player = server.Players[0];
            player.Role.Level = 36;
            player.Give([(49011, 12), (49012, 2)]);
            var book = player.Role.Own<RefineBook>();
            (book.Stage, book.Exp, book.Points, book.Keys) = (stage, 30, [1, 3], [.. Enumerable.Range(1, stage - 1)]);
            server.Feature<Refining>().Tell(player);
        });
        Samples.When(() => CharacterManager.Instance.Stage == stage, () => UIManagerControl.Instance.OpenUI(view));
    }
}
