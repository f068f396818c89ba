using Package;
using Play;
using Practice;

namespace Game.Tests;

/// <summary>What the chat window keeps, and where it stands when more comes.</summary>
[Trait("Takes", "long")]
public sealed class ChatListTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 })
{
    [Fact]
    public void WhoReadsOlderMessagesIsLeftThereWhileTheOldestGo()
    {
        ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);
        for (var first = 1; first < 1000; first += 50)
        {
            Hear(first, 50);
            screen.Player.Step(30);
        }
        var list = screen.Player.Find("CCV2World");
        Assert.Equal(ChatManager.MAX_CHAT_SHOWNUM, list.GetComponentsInChildren<ChatInfo2Channel>(true).Count);
        Assert.True(screen.Player.Sees("第1000句"));

        screen.Player.Drag(screen.Player.Find("ChannelChatsScroll", "CCV2World"), new(0, -250));
        screen.Player.Step(100);
        Hear(1001, 3);
        screen.Player.WaitFor("the number of new ones", () => screen.Player.Sees("3 条新消息"));
        screen.Player.Click("Btnlock", "CCV2World");
        screen.Player.WaitFor("the newest", () => screen.Player.Sees("第1003句") && screen.Player.Find("Btnlock", "CCV2World") == null);
    }

    private static void Hear(int first, int count)
    {
        var heard = new ChatNotify();
        heard.msgs.AddRange(Enumerable.Range(first, count).Select(static number => new TalkMsg
        {
            type = ChannelType.CT.SingleWorld,
            sender = new DetailInfo { id = 7, label = "bea", icon = 4 },
            content = new ArticleContent { text = $"第{number}句" },
        }));
        News.Hear(heard);
    }
}
