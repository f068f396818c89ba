/*
 * Registers for the server's messages on developer commands, test fights and notices, and carries
 * each out through the manager concerned. Notices go to ShowServerStringTip, which picks the way
 * of display by type; a test message can switch to another instance. Answers to commands end up in
 * ClientGMManager.ServerAnswer, where GMWindow reads them.
 */
using Package;

namespace Game;

/// <summary>What the server has the client do and say outside of any feature: answers to developers, test fights, notices.</summary>
public sealed class ServerGMManager : BaseSubSystemManager
{
    private const int Confirm = 330019;

    private ServerGMManager()
    {
    }

    public static ServerGMManager Instance { get; } = new();

    public override void Release()
    {
    }

    /// <param name="args">the text, then a dialog's title</param>
    public void ShowServerStringTip(int type, List<string> args)
    {
        // An empty list shows nothing. A single text gives an empty title, and entries after the
        // second are ignored.
        if (args is not [var content, .. var rest])
        {
            return;
        }
        var title = rest is [var first, ..] ? first : "";
        switch (type)
        {
            case 0:
                Toast.Show(content);
                break;
            case 1:
                BroadcastManager.Instance.AddQueue(content);
                break;
            case 2:
                ChatManager.Instance.ServerStringReceive(content);
                break;
            case 3 or 4:
                // The two types differ only in the callback: 3 passes none, 4 passes ReInit.
                ServerTipDialogUIViewModel.Instance.ShowAsConfirm(title, content, type == 3 ? null : ClientApp.Instance.ReInit, Words.Of(Confirm));
                break;
            case 5:
                ServerTipDialogUIViewModel.Instance.ShowAsOKCancel(title, content, null, ClientApp.Instance.ReInit);
                break;
        }
    }

    /// <summary>A fight of any kind, also of one that this build has no mode for.</summary>
    public void EnterServerGMInstance(int instanceID) => InstanceManager.ChangeInstanceManager(instanceID, false);

    protected override void AddListener()
    {
        Answer<TestNty>(OnTestNty);
        NetworkManager.AddListenEvent<TestClientRes>(static (_, down) => Log.Error($"OnTestNetworkRes: {down?.items.Count}"), ServerType.Data);
        // One message can name several types, and the same strings are then shown once in each
        // way.
        Answer<StringTipNty>(down => down.types.ForEach(type => ShowServerStringTip(type, down.strings)));
        NetworkManager.AddListenEvent<GMCommandRes>(OnGMCommandRes, ServerType.Chat);
    }

    private void OnTestNty(TestNty down)
    {
        Log.Info($"OnTestNty: {down.opType} {down.intParam} {down.strParam}");
        // Other kinds of test are only logged.
        if (down.opType == TestType.TT.ENTER_COPY)
        {
            EnterServerGMInstance(down.intParam);
        }
    }

    private static void OnGMCommandRes(short state, GMCommandRes? down)
    {
        // The other half of ClientGMManager.SendToServer, which empties the answer and sends on
        // the same Chat link. Success with the content "done" reads "ok done"; a failure starts
        // with the description of its state and is also handed to StateManager.
        ClientGMManager.Instance.ServerAnswer = state == Status.SUCCESS ? $"ok {down?.content}" : $"{Status.GetStatusDesc(state)}: {down?.content}";
        Log.Info(ClientGMManager.Instance.ServerAnswer);
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
    }
}
