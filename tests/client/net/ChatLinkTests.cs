/*
 * Cuts the chat link and checks that lines sent meanwhile come back to their sender and that the
 * client logs in to the chat again. The constructor hooks the login handlers and `TakeBack`, the
 * rig drives client and server, and `unsent` collects what was returned.
 */
using Package;

namespace Game.Tests;

public sealed class ChatLinkTests : IDisposable
{
    private readonly NetworkRig rig = new();
    private readonly List<int> unsent = [];

    public ChatLinkTests()
    {
        NetworkManager.AddListenEvent<ChatServerInfo>(LoginManager.Instance.OnChatServerInfoRes, ServerType.Data);
        NetworkManager.AddListenEvent<ChatLoginRes>(LoginManager.Instance.OnLoginChatRes, ServerType.Data);
        NetworkManager.AddSendFailedListenEvent<WorldLvInfoNty>(TakeBack);
    }

    public void Dispose()
    {
        // `NetworkManager` keeps its listeners statically, so they would outlive this test.
        NetworkManager.RemoveListenEvent<ChatServerInfo>(LoginManager.Instance.OnChatServerInfoRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<ChatLoginRes>(LoginManager.Instance.OnLoginChatRes, ServerType.Data);
        NetworkManager.RemoveSendFailedListenEvent<WorldLvInfoNty>(TakeBack);
        rig.Dispose();
    }

    [Fact]
    public void ReturnsWhatItCannotSendAndLogsInAgain()
    {
        rig.LogIn("ann");
        rig.Until(() => ChatLink != null, "the chat login");
        // Kept to tell the next link from this one by reference.
        var first = ChatLink;
        rig.Server.Chat.Cut();
        // No frame may pass: in the next one the client connects again.
        Assert.True(Patience.Until(() => !NetworkRig.Link(ServerType.Chat).IsLogicConnected));
        NetworkManager.Send(new WorldLvInfoNty { worldLv = 1 }, ServerType.Chat);
        NetworkManager.Send(new WorldLvInfoNty { worldLv = 2 }, ServerType.Chat);
        rig.Until(() => unsent.Count == 2, "the unsent lines");
        rig.Until(() => ChatLink is { } link && link != first, "the next chat login");
        rig.Until(() => !ChatServerReconnector.Instance.IsProcessing, "the end of the reconnect");
        // The numbers prove that both lines came back, once each and in the order of sending.
        Assert.Equal([1, 2], unsent);
    }

    /// <summary>
    /// Null until the chat login; `Players[0]` needs a login on the data link before.
    /// </summary>
    private Practice.Link ChatLink => rig.Server.Ask(static server => server.Players[0].Chat?.Link);

    private void TakeBack(short state, WorldLvInfoNty down) => unsent.Add(down.worldLv);
}
