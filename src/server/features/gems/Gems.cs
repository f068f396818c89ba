using GameData;
using Package;

namespace Practice;

/// <summary>Makes greater gems of smaller ones.</summary>
public sealed class Gems : IFeature
{
    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Request<GemSysCompositeReq, GemSysCompositeRes>(Compose);
    }

    private GemSysCompositeRes Compose(Player player, GemSysCompositeReq ask)
    {
        var gem = server.Content.Row<BaoShiShengJi>(ask.typeId);
        int count = server.Feature<Materials>().Make(player, ask.typeId, gem?.needId ?? 0, gem?.composeAmount ?? 0, ask.method);
        return new GemSysCompositeRes { typeId = ask.typeId, method = ask.method, count = count };
    }
}
