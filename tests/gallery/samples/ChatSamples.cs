/*
 * Fills the chat and the views around it: faces, items to show, broadcasts, red packets and the
 * small tip. Talk passes a ready conversation to News.Hear, Quiz makes the messages of the guild's
 * questions, and Face and Thing make the details that go with a text. OpenChoice opens a view
 * inside the chat, while HearInTown closes the chat and lets a record arrive in town.
 */
using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ChatSamples : ISamples
{
    /// <summary>
    /// Base id of the equipment; the samples reach further pieces by adding 1, 3 or 8.
    /// </summary>
    private const int Sword = 402001;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ChatUI"] = static () =>
        {
            // The messages are heard before the chat opens, so they are already there on the first
            // drawing.
            Talk();
            ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);
        },
        ["ChatUI.Guild"] = static () =>
        {
            // A whole round in order: notice, question, a member's answer and the right answer.
            // The member's answer is a voice message, so its text is empty and its one item is of
            // type Audio.
            News.Hear(new ChatNotify
            {
                msgs =
                {
                    Quiz(DetailType.DT.GuildQuestionNotice, "军团答题开始了！|每题三十秒，答对的人都有奖励|答案直接打在这里"),
                    Quiz(DetailType.DT.GuildQuestion, "第1题|云栖镇镇口的大鼎有几只脚？"),
                    new TalkMsg
                    {
                        type = ChannelType.CT.Faction,
                        sender = new DetailInfo { type = DetailType.DT.Role, id = 7, label = "沈青衣", icon = 4 },
                        content = new ArticleContent { text = "", items = { new DetailInfo { type = DetailType.DT.Audio, label = "8" } } },
                    },
                    Quiz(DetailType.DT.GuildRightAnswer, "第1题|沈青衣第一个答对：三只"),
                },
            });
            ChatManager.Instance.OpenChatUI(ChannelBit.Guild);
        },
        ["FaceUI"] = static () => OpenChoice("FaceUI"),
        ["RevealPackUI"] = static () => OpenChoice("RevealPackUI"),
        ["ChatTalkTipUI"] = static () =>
        {
            // The tip is opened over a chat that is already there.
            ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);
            UIManagerControl.Instance.OpenUI("ChatTalkTipUI");
        },
        ["BroadcastUI"] = static () => HearInTown(new NewBroadCastInfoPush
        {
            id = 3,
            paramters = { new DetailInfo { label = "云中客", id = 9 }, new DetailInfo { label = "", cfgId = Sword + 3 } },
        }),
        ["RedBagUI"] = static () => HearInTown(new GetRedPacketRes
        {
            taskId = 1,
            Status = true,
            Type = GetRedPacketRes.RedPacketType.KillBoss,
            parameter = { "云中客", "山魈王", "10" },
        }),
        ["ChatTipUI"] = static () =>
        {
            Talk();
            // Talk may find the chat open from an earlier sample; it is hidden so that the tip
            // shows by itself.
            UIManagerControl.Instance.HideUI("ChatUI");
            ChatTipUIViewModel.Open(UINodesManager.NormalUIRoot, true);
        },
    };

    private static void OpenChoice(string view)
    {
        // The bag is filled first, so that there are items to choose from.
        ItemsSamples.Fill();
        ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);
        // The view model and the place named Choices both belong to the chat, so it must be open
        // before these two lines.
        ChatUIViewModel.Instance!.Add2ItemShows(Sword + 1);
        UIManagerControl.Instance.OpenUI(view, ChatUIView.Instance!.FindTransform("Choices"));
    }

    /// <summary>
    /// Order matters: the chat is hidden, the town opened, and only then the record heard, so that
    /// its message appears over the town. T keeps the record's own type for News.Hear.
    /// </summary>
    private static void HearInTown<T>(T record) where T : class
    {
        UIManagerControl.Instance.HideUI("ChatUI");
        LinkNavigationManager.OpenTownUI();
        News.Hear(record);
    }

    private static void Talk()
    {
        var self = EntityWorld.Instance.EntSelf!;
        // Say adds to this one record, which is heard once after the last message.
        var heard = new ChatNotify();
        Say(7, "沈青衣", 4, 0, "有没有一起去幽火夜行的？差一位剑客");
        Say(8, "燕南归", 7, 9, "我来！等我一分钟，先把任务交了#{}", Face(2));
        // Name and text contain tags, so the sample shows what the view makes of markup in a
        // player's words; two faces and two pieces of equipment come with it.
        Say(9, "<color=red>云中客", 8, 12, "刚出了一把<size=60>，运气真好！#{}#{}", Face(5), Face(20), Thing(Sword), Thing(Sword + 8));
        // Uses the player's own id, name and career, so the view can tell it from the messages of
        // others.
        Say(self.ID, self.Name, self.TypeID, 3, "恭喜恭喜#{}", Face(1));
        Say(10, "顾长风", 4, 0, "军团招人，每晚八点有活动");
        News.Hear(heard);

        void Say(long id, string name, int career, int vip, string text, params DetailInfo[] details)
        {
            var content = new ArticleContent { text = text };
            content.items.AddRange(details);
            // The count is read before the message is added, so the first gets 1790000000 and each
            // next one 60 more, up to 240 for the fifth.
            heard.msgs.Add(new TalkMsg
            {
                type = ChannelType.CT.SingleWorld,
                sender = new DetailInfo { type = DetailType.DT.Role, id = id, label = name, icon = career, num = vip },
                content = content,
                time = 1_790_000_000 + (heard.msgs.Count * 60),
            });
        }
    }

    /// <summary>
    /// The kind of quiz message is carried by its only item, and no sender is set.
    /// </summary>
    private static TalkMsg Quiz(DetailType.DT part, string text) =>
        new() { type = ChannelType.CT.Faction, content = new ArticleContent { text = text, items = { new DetailInfo { type = part } } } };

    /// <summary>
    /// cfgId holds the number of the face here, but the item's id in Thing; type tells them apart.
    /// </summary>
    private static DetailInfo Face(int num) => new() { type = DetailType.DT.Face, label = "", cfgId = num };

    private static DetailInfo Thing(int item) => new() { type = DetailType.DT.Equipment, label = "", cfgId = item };
}
