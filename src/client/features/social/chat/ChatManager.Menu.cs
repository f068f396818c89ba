namespace Game;

// What one can do with somebody who has spoken.
public partial class ChatManager
{
    private const int PrivateTalkLabel = 502042;

    /// <summary>A menu beside his head or his name. The game itself has none, nor has the player.</summary>
    public void OnClickRole(long uuid, string name, Transform root)
    {
        if (uuid < 1 || uuid == EntityWorld.Instance.EntSelf?.ID)
        {
            return;
        }
        PopButtonsAdjustUIViewModel.Open(UINodesManager.MiddleUIRoot!);
        var menu = PopButtonsAdjustUIViewModel.Instance;
        menu.Transform.Position = root.Position with { Z = menu.Transform.Position.Z };
        menu.SetButtonInfos([new ButtonInfoData { buttonName = Words.Of(PrivateTalkLabel), color = ButtonColorMgr.BTN.YELLOW, onCall = () => OpenChatUI2ChannelPrivate(uuid, name) }]);
    }
}
