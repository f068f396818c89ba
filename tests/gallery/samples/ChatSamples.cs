using Game;
using Package;
using XNetwork;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ChatSamples : ISamples
{
    private const int Sword = 402001;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ChatUI"] = static () =>
        {
            Talk();
            ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);
        },
        ["ChatTipUI"] = static () =>
        {
            Talk();
            ChatTipUIViewModel.Open(UINodesManager.NormalUIRoot, true);
        },
    };

    private static void Talk()
    {
        var self = EntityWorld.Instance.EntSelf!;
        var heard = new ChatNotify();
        Say(7, "沈青衣", 4, 0, "有没有一起去幽火夜行的？差一位剑客");
        Say(8, "燕南归", 7, 9, "我来！等我一分钟，先把任务交了#{}", Face(2));
        Say(9, "<color=red>云中客", 8, 12, "刚出了一把<size=60>，运气真好！#{}#{}", Face(5), Face(20), Thing(Sword), Thing(Sword + 8));
        Say(self.ID, self.Name, self.TypeID, 3, "恭喜恭喜#{}", Face(1));
        Say(10, "顾长风", 4, 0, "军团招人，每晚八点有活动");
        NetworkService.Instance.HandlePacketData(ChatNotify.OP, (0, heard), ServerType.Data);

        void Say(long id, string name, int career, int vip, string text, params DetailInfo[] details)
        {
            var content = new ArticleContent { text = text };
            content.items.AddRange(details);
            heard.msgs.Add(new TalkMsg
            {
                type = ChannelType.CT.SingleWorld,
                sender = new DetailInfo { type = DetailType.DT.Role, id = id, label = name, icon = career, num = vip },
                content = content,
                time = 1_790_000_000 + (int)id * 60,
            });
        }
    }

    private static DetailInfo Face(int num) => new() { type = DetailType.DT.Face, label = "", cfgId = num };

    private static DetailInfo Thing(int item) => new() { type = DetailType.DT.Equipment, label = "", cfgId = item };
}
