using Game;
using Package;
using XNetwork;
using Action = System.Action;

namespace ViewGallery;

internal sealed class OfflineSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["OffHookUI"] = static () => Open(false),
        ["OffHookUI.Result"] = static () => Open(true),
    };

    private static void Open(bool isBack)
    {
        Hear(OffLineLoginPush.OP, new OffLineLoginPush { offTime = 34200, hasTime = 14400, addExp = 4560, roleLv = 24 });
        if (isBack)
        {
            UIBaseHelp.AddCustomData("OffHookUI", "ShowResultPanel");
        }
        UIManagerControl.Instance.OpenUI("OffHookUI", UINodesManager.TopUIRoot);
        Hear(OffLineMsgRes.OP, new OffLineMsgRes { hasTime = 14400, needExp = 18340, hourExp = 530 });
    }

    private static void Hear(short opCode, object record) => NetworkService.Instance.HandlePacketData(opCode, (Status.SUCCESS, record), ServerType.Data);
}
