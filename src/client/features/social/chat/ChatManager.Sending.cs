using Package;

namespace Game;

// What the player says. It stands in the lists once the server has brought it back.
public partial class ChatManager
{
    /// <summary>Milliseconds for which the world doesn't hear who has just spoken.</summary>
    private const uint TalkCD_SingleWorld = 10000;

    private const int NothingToSay = 502061;
    private const int TooManyFaces = 502063;
    public const int TooLong = 502064;
    private const int TooSoon = 530040;
    private const int SaidBefore = 530041;

    private readonly List<(int Until, string Content)> m_listLimitTalk = [];
    private readonly Dictionary<int, (TalkReq Request, ChatInfo Shown)> offline_msg = [];
    private int offline_id_counter;
    private bool IsInCD_SingleWorld;

    /// <summary>Refuses with a toast what is too long, too much, too soon or said too often.</summary>
    /// <param name="channel2Client">a bit of <see cref="ChannelBit"/></param>
    /// <param name="chatContent">as typed</param>
    /// <param name="items">what is shown with the text</param>
    /// <param name="targetId">who hears it, in private</param>
    /// <returns>whether it is on its way</returns>
    public bool Send(int channel2Client, string chatContent, List<DetailInfo> items, long targetId = 0)
    {
        var text = FilterFacePlaceholder(chatContent, out var faces);
        var fault = text.Length == 0 && items.Count == 0 ? NothingToSay
            : text.Length > MAX_NUM_2_CHAR ? TooLong
            : faces.Count > MAX_NUM_2_FACE ? TooManyFaces
            : 0;
        if (fault > 0)
        {
            Toast.Show(fault);
            return false;
        }
        WordFilter.filter(text, out text);
        return SendTalk(ChannelBit.Client2ServerChannel(channel2Client), text, [.. faces, .. items], targetId);
    }

    /// <summary>Sends a message again that got lost with the link.</summary>
    public void ReSend(int offline_id)
    {
        if (offline_msg.Remove(offline_id, out var lost))
        {
            Chats[lost.Shown.src_channel].Remove(lost.Shown);
            EventDispatcher.Broadcast(EventNames.SentAgain, lost.Shown);
            NetworkManager.Send(lost.Request, ServerType.Chat);
        }
    }

    public void SendClientLog(string logString, int type) =>
        NetworkManager.Send(new ClientLogReq { content = logString, level = type }, ServerType.Chat);

    private bool SendTalk(ChannelType.CT channel2Server, string text2chat, List<DetailInfo> details, long targetUID)
    {
        if (channel2Server == ChannelType.CT.SingleWorld && IsInCD_SingleWorld)
        {
            Toast.Show(TooSoon);
            return false;
        }
        if (!IsSameLimitTalkPass(text2chat))
        {
            Toast.Show(SaidBefore);
            return false;
        }
        IsInCD_SingleWorld = true;
        TimerHeap.AddTimer(TalkCD_SingleWorld, 0, () => IsInCD_SingleWorld = false);
        var content = new ArticleContent { text = text2chat, items = { details } };
        NetworkManager.Send(new TalkReq { audiences = { new Audience { type = channel2Server, id = targetUID } }, content = content }, ServerType.Chat);
        return true;
    }

    /// <summary>The same words go out a few times, and then not until the first of them are forgotten.</summary>
    private bool IsSameLimitTalkPass(string content)
    {
        if (content.Length == 0)
        {
            return true;
        }
        var now = TimeManager.Instance.UnscaleServerSecond;
        m_listLimitTalk.RemoveAll(said => said.Until <= now);
        if (m_listLimitTalk.Count(said => said.Content == content) >= (int)GlobalNumbers.Get("talkRepeatNum"))
        {
            return false;
        }
        m_listLimitTalk.Add((now + (int)GlobalNumbers.Get("talkTime"), content));
        return true;
    }

    /// <summary>The player sees at once what got lost with the link, and can send it again.</summary>
    private void OnTalkReqFailed(short state, TalkReq request)
    {
        if (EntityWorld.Instance.EntSelf is not { } self || request is not { audiences: [var audience, ..] })
        {
            return;
        }
        var lost = GetChatInfo(new TalkMsg
        {
            type = audience.type,
            content = request.content,
            sender = new DetailInfo { id = self.ID, label = self.Name, icon = self.TypeID },
            receiver = new DetailInfo { id = audience.id, label = "" },
            time = TimeManager.Instance.UnscaleServerSecond,
        });
        lost.offline_id = ++offline_id_counter;
        offline_msg.Add(lost.offline_id, (request, lost));
        Add2ChatUI(lost);
    }
}
