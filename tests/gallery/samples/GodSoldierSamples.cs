using Game;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class GodSoldierSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GodSoldierUI"] = static () => Open(1),
        ["GodSoldierUI.Sealed"] = static () => Open(0),
    };

    private static void Open(int level)
    {
        Samples.Server.Do(server =>
        {
            var player = server.Players[0];
            player.Give([(49001, 12), (49002, 1)]);
            player.Role.Own<OwnedSoldiers>().All[1] = new OwnedSoldier { Level = level, Exp = 20 };
            player.Role.Own<OwnedSoldiers>().All[2] = new OwnedSoldier { Level = 5 };
            player.Tell(server.Feature<GodSoldiers>().Describe(player.Role));
        });
        Samples.When(() => GodSoldierManager.Instance.GodList.FirstOrDefault()?.gLevel == level, static () => UIManagerControl.Instance.OpenUI("GodSoldierUI"));
    }
}
