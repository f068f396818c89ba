/*
 * Opens the ornament views for a player who owns two ornaments and some stones. Open sets these on
 * the practice server, asks for them from the client and runs the given action once view and
 * stones are there. The actions press a tab or open a dialog over the view.
 */
using Game;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class OrnamentSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["OrnamentMgrUI"] = static () => Open(static () => { }),
        ["OrnamentMgrUI.Treasure"] = static () => Open(static () => Press("Kind_2")),
        ["OrnamentMgrUI.Halo"] = static () => Open(static () => Press("Kind_3")),
        ["OrnamentMgrUI.Washing"] = static () => Open(static () => Press("Page_2")),
        ["OrnamentMgrUI.Gems"] = static () => Open(static () => Press("Page_3")),
        ["OrnamentPreviewUI"] = static () => OrnamentPreviewUI.Open(DataReader<GameData.Magic>.DataList[1], UINodesManager.MiddleUIRoot),
        ["MagicGemSelectUI"] = static () => Open(static () => MagicGemSelectUI.Open(1, 1, [2, 3])),
        ["MagicGemSingleUI"] = static () => Open(static () => MagicGemSingleUI.Open(1, 0, 49112)),
    };

    /// <summary>
    /// Needs the view to be open, so it is called only from an action handed to Open.
    /// </summary>
    private static void Press(string tab) => OrnamentMgrUI.Instance!.FindComponent<ButtonCustom>(tab).OnPointerClick(new PointerEvent());

    private static void Open(Action then)
    {
        Samples.Server.Do(static server =>
        {
            var player = server.Players[0];
            player.Role.Level = 39;
            player.Give([(49021, 12), (49022, 30), (49111, 7), (49121, 2)]);
            // Replaces the whole list, so opening again starts from the same two. The first has
            // washed values, others waiting, and stone 49112 in the first of four places, the one
            // MagicGemSingleUI is opened on; the second has only a level.
            player.Role.Own<OwnedOrnaments>().All =
            [
                new OwnedOrnament { Id = 1, Level = 3, Washed = new() { [201] = 2, [301] = 9 }, Waiting = new() { [201] = 1, [301] = 14, [601] = 1 }, Stones = [49112, 0, 0, 0] },
                new OwnedOrnament { Id = 2, Level = 5 },
            ];
        });
        OrnamentMgrManager.Instance.MagicInfoReq(0);
        // Being open isn't enough: the stones come with an answer of their own, and the dialogs
        // for gems depend on them.
        Samples.When(static () => UIManagerControl.Instance.IsOpen("OrnamentMgrUI") && OrnamentMgrManager.Instance.StoneInfo != null, then);
    }
}
