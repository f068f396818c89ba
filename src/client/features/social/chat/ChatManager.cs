using Package;

namespace Game;

/// <summary>
/// The chat. What is said is kept here, a few messages for each channel, and goes to the small chat, over the screen and
/// beside the heads of the team. The window reads the channels itself.
/// </summary>
public sealed partial class ChatManager : BaseSubSystemManager
{
    public const int MAX_NUM_2_ITEM = ChatLimits.Items;
    public const int MAX_NUM_2_FACE = ChatLimits.Faces;
    public const int MAX_NUM_2_CHAR = ChatLimits.Characters;
    public const int MAX_CHAT_SHOWNUM = 50;
    public const string ItemPlaceholder = ChatLimits.Placeholder;

    private const int MAX_TIP_SHOWNUM = 4;

    /// <summary>Milliseconds for which the small chat shows what nobody has said.</summary>
    private const uint NewsTime = 30000;
    private const int SystemName = 530602;

    private readonly Dictionary<int, ChatLog> Chats = [];

    private ChatManager() => InitChatQueues();

    public static ChatManager Instance { get; } = new();

    /// <summary>What the small chat shows.</summary>
    public ChatLog TipNews { get; private set; }

    /// <summary>The guild's quiz runs.</summary>
    public bool QuestionFunState { get; private set; }

    /// <summary>The level from which one may talk to the world.</summary>
    public int SingleWorldTalkLv => (int)GlobalNumbers.Get("talkLv");

    /// <summary>A message of the voice alone.</summary>
    public static bool IsVoice(ChatInfo chatInfo) => chatInfo.items is [{ type: DetailType.DT.Audio }];

    public ChatLog GetChats(int channel) => Chats[channel];

    public void OpenChatUI(int channel)
    {
        UIManagerControl.Instance.OpenUI("ChatUI", UINodesManager.MiddleUIRoot);
        ChatUIViewModel.Instance?.ShowAsModel2View(channel);
    }

    /// <param name="privateId">0 for nobody yet</param>
    public void OpenChatUI2ChannelPrivate(long privateId, string privateName)
    {
        OpenChatUI(ChannelBit.Private);
        if (privateId > 0)
        {
            ChatUIViewModel.Instance?.SetCurrentPrivateTalk(new PrivateTalk(privateId, privateName));
        }
    }

    /// <summary>News of the world, with a detail for each placeholder.</summary>
    public void BroadcastMessageReceive(string msg, List<DetailInfo> items) => Add(new ChatInfo
    {
        src_channel = ChannelBit.Broadcast,
        chat_content = msg,
        items = items,
        time = GetServerTimeString(TimeManager.Instance.PreciseServerTime),
    });

    /// <summary>Words of the server itself.</summary>
    public void ServerStringReceive(string msg) => BroadcastMessageReceive(msg, []);

    public override void Release()
    {
        InitChatQueues();
        offline_msg.Clear();
        m_listLimitTalk.Clear();
        IsInCD_SingleWorld = false;
        HasPrivateNews = false;
        ChatUIViewModel.Instance?.ClearInput();
        BulletCurtainManager.Instance.Release();
    }

    protected override void AddListener()
    {
        Answer<ChatNotify>(down => down.msgs.ForEach(message => Add(GetChatInfo(message))));
        Answer<TalkRes>(static _ => { });
        Answer<ClientLogRes>(static _ => { });
        Answer<GetVideoRes>(OnGetVideoRes);
        Answer<GuildQuestionOpenNty>(down =>
        {
            QuestionFunState = down.isOpen;
            EventDispatcher.Broadcast(EventNames.QuestionFunIconState, down.isOpen);
        });
        Answer<GuildQuestionRewardNty>(static down => down.item.ForEach(
            static item => Toast.Show(GameDataUtils.GetItemName(item.cfgId, true, item.count))));
        NetworkManager.AddSendFailedListenEvent<TalkReq>(OnTalkReqFailed);
    }

    /// <summary>The hour without a nought before it.</summary>
    private static string GetServerTimeString(DateTime datetime) => $"{datetime.Hour}:{datetime:mm}";

    private static ChatInfo GetChatInfo(TalkMsg message)
    {
        var info = new ChatInfo
        {
            src_channel = ChannelBit.Server2ClientChannel(message.type),
            chat_content = message.content.text ?? "",
            items = message.content.items,
            time = GetServerTimeString(TimeManager.Instance.CalculateLocalServerTimeBySecond(message.time)),
        };
        if (message.sender is { } sender)
        {
            (info.sender_name, info.sender_uid, info.sender_occupation, info.viplevel) = (sender.label ?? "", sender.id, sender.icon, (int)sender.num);
        }
        if (!info.IsFromPlayer)
        {
            info.sender_name = TextColorMgr.GetColorByID(Words.Of(SystemName), TextColorMgr.RGB.A9);
        }
        else if (info is { src_channel: ChannelBit.Private, IsOwn: true })
        {
            info.sender_name = "@" + (message.receiver?.label ?? "NONE");
        }
        return info;
    }

    private void Add(ChatInfo chatInfo)
    {
        if (chatInfo.src_channel == ChannelBit.Team)
        {
            EventDispatcher.Broadcast(EventNames.TeamMessage, chatInfo);
        }
        if (!IsVoice(chatInfo))
        {
            BulletCurtainManager.Instance.Add2BulletCurtain(chatInfo);
        }
        Add2ChatUI(chatInfo);
        Add2ChatTipUI(chatInfo);
    }

    private void Add2ChatUI(ChatInfo chatInfo)
    {
        var dstChannels = ChannelBit.GetDstChannels(chatInfo.src_channel);
        foreach (var channel in ChannelBit.all_channelviews.Where(channel => ChannelBit.IsContainChannel(dstChannels, channel)))
        {
            Chats[channel].Add(chatInfo);
        }
        if (chatInfo.src_channel == ChannelBit.Private)
        {
            CheckPrivateBadge();
        }
    }

    /// <summary>Of the channels that the player wants to see there. The rules of a quiz are too long for it.</summary>
    private void Add2ChatTipUI(ChatInfo chatInfo)
    {
        var channel = ChannelBit.GetDstChannels(chatInfo.src_channel);
        if (Chats.ContainsKey(channel) && !CheckIsChannelMaskOn(channel) && chatInfo.Quiz != DetailType.DT.GuildQuestionNotice)
        {
            var tips = TipNews;
            tips.Add(chatInfo);
            if (!chatInfo.IsFromPlayer)
            {
                TimerHeap.AddTimer(NewsTime, 0, () => tips.Remove(chatInfo));
            }
        }
    }

    private void InitChatQueues()
    {
        TipNews = new ChatLog(MAX_TIP_SHOWNUM);
        foreach (var channel in ChannelBit.all_channelviews)
        {
            Chats[channel] = new ChatLog(MAX_CHAT_SHOWNUM);
        }
    }
}
