using Practice;

namespace Game.Tests;

/// <summary>What the player may say, and what becomes of it when the link is gone.</summary>
[Trait("Takes", "long")]
public sealed class ChatSendingTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 })
{
    private const int Calls = ChannelBit.TeamOrg;

    [Fact]
    public void TooLongTooMuchTooSoonAndTooOftenIsNotSaid()
    {
        const string Face = "/f01";
        foreach (var (words, isSaid) in new[]
        {
            (new string('字', 50), true),
            (new string('字', 51), false),
            (new string('字', 47) + Face, true),
            (string.Concat(Enumerable.Repeat(Face, 5)), true),
            (string.Concat(Enumerable.Repeat(Face, 6)), false),
            ("", false),
            ("hello", true),
            ("hello", true),
            ("hello", true),
            ("hello", false),
            ("Hello", true),
        })
        {
            Assert.Equal((words, isSaid), (words, ChatManager.Instance.Send(Calls, words, [])));
        }
        Assert.True(WordFilter.filter("官方客服", out _, true), "the game has its list of words");
        Assert.False(ChatManager.Instance.Send(ChannelBit.SingleWorld, "anything", []), "the world rests after each message");
        screen.Player.WaitFor("the last", () => Said.Contains("Hello"));
        Assert.Equal(7, Said.Count());
        Complaints.None(server.Log.BrokenRules);
    }

    [Fact]
    public void WhatGotLostWithTheLinkCanBeSentAgain()
    {
        ChatManager.Instance.OpenChatUI(Calls);
        screen.BreaksLinks = true;
        var link = ChatLink;
        link.Close(true);
        Assert.True(Patience.Until(static () => !NetworkRig.Link(ServerType.Chat).IsLogicConnected)); // in the next frame it connects again
        Assert.True(ChatManager.Instance.Send(Calls, "lost", []));
        screen.Player.WaitFor("the lost message", () => screen.Player.Find("BtnReSend", "CCV2TeamOrg") is not null);
        screen.Player.WaitFor("the next link", () => ChatLink is { } next && next != link);
        screen.Player.Click("BtnReSend", "CCV2TeamOrg");
        screen.Player.WaitFor("the message itself", () => Chats(Calls) is [{ offline_id: 0, chat_content: "lost" }]);
        Assert.Null(screen.Player.Find("BtnReSend", "CCV2TeamOrg"));
    }

    [Fact]
    public void WhoHasSentALineWritesOnUntilHeLeaves()
    {
        ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);
        Player.TypeInto("ChatSendInput", "hello");
        Player.Press(Key.Enter);
        Player.WaitFor("the line", static () => Chats(ChannelBit.SingleWorld) is [{ chat_content: "hello" }]);
        Input.Type("was");
        Player.Step();
        Assert.Equal("was", InputField.Focused?.Text);
        Player.Press(Key.Escape);
        Assert.Null(InputField.Focused);
        Assert.True(screen.Shows("ChatUI"));
        Player.Press(Key.Escape);
        Player.WaitFor("the end of the chat", () => !screen.Shows("ChatUI"));
    }

    private Practice.Link ChatLink => server.Ask(static server => server.Players[0].Chat?.Link);

    private static IEnumerable<string> Said => Chats(Calls).Select(message => message.chat_content);

    private static List<ChatManager.ChatInfo> Chats(int channel) => [.. ChatManager.Instance.GetChats(channel).Newest];
}
