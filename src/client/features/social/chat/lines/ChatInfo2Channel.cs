using Package;

namespace Game;

/// <summary>A message in the window: a head and a bubble, on the right when it is the player's own.</summary>
public class ChatInfo2Channel : ChatInfoBase
{
    private const int BroadcastName = 502004;
    private const int BroadcastColor = 210;
    private const int VipColor = TextColorMgr.RGB.A3;

    private const float SideOfText = 18;
    private const float RoomOverText = 18;
    private const float LowestBubble = 50;
    private const float VoiceSecond = 20;
    private const float ShortestVoice = 96;
    private const float LongestVoice = 300;
    private const float VoiceFrame = 0.35f;
    private const float Gap = 14;

    private static readonly List<string> VoiceFrames = ["yuyin3_3", "yuyin3_2", "yuyin3_1"];

    private readonly Copies<Button2Touch> links = new();
    private RectTransform[] mirrored;
    private RectTransform bubble;
    private RectTransform content;
    private ImageSequenceFrames voiceIcon;
    private float lineWidth;
    private bool isOwnSide;

    /// <summary>With the room to the next.</summary>
    public float Height { get; private set; }

    public ChatManager.ChatInfo ChatInfo => m_chatInfo;

    public override void ShowInfo(ChatManager.ChatInfo chatInfo)
    {
        base.ShowInfo(chatInfo);
        links.Finish();
        ShowSender();
        if (chatInfo.IsOwn != isOwnSide)
        {
            isOwnSide = chatInfo.IsOwn;
            Array.ForEach(mirrored, Mirror);
        }
        ShowPart("BtnReSend", chatInfo.offline_id > 0);
    }

    protected override void InitUI()
    {
        base.InitUI();
        bubble = FindComponent<RectTransform>("ContentBg");
        content = m_lblContent.RectTransform;
        voiceIcon = FindComponent<ImageSequenceFrames>("RootVoiceIcon");
        lineWidth = content.SizeDelta.X;
        mirrored = [.. new[] { "Sender", "SenderName", "SenderTime", "ContentBg", "BtnReSend" }.Select(FindComponent<RectTransform>)];
        On("Sender", OnClickHeadIcon);
        On("ContentBg", OnClickBackground);
        On("BtnReSend", () => ChatManager.Instance.ReSend(m_chatInfo.offline_id));
    }

    protected override ChatText Compose(ChatManager.ChatInfo chatInfo)
    {
        var text = new ChatText();
        if (ChatManager.IsVoice(chatInfo))
        {
            return text;
        }
        if (chatInfo.src_channel == ChannelBit.Broadcast)
        {
            text.Append(TextColorMgr.GetColorByID(Words.Of(BroadcastName), BroadcastColor));
        }
        return text.AppendContent(chatInfo);
    }

    /// <summary>The bubble is as wide as its text, or as long as somebody speaks.</summary>
    protected override void FitToText()
    {
        var isVoice = ChatManager.IsVoice(m_chatInfo);
        ShowPart("RootVoice", isVoice);
        content.SizeDelta = new Vector2(lineWidth, 0);
        content.SizeDelta = new Vector2(lineWidth, m_lblContent.PreferredHeight);
        bubble.SizeDelta = new Vector2(
            isVoice ? ShowVoice() : MathF.Min(lineWidth, m_lblContent.PreferredWidth) + 2 * SideOfText,
            MathF.Max(LowestBubble, content.SizeDelta.Y + RoomOverText));
        Height = bubble.SizeDelta.Y - bubble.AnchoredPosition.Y + Gap;
    }

    protected override void ShowLink(DetailInfo detail, int start, int end)
    {
        if (detail.type == DetailType.DT.Default)
        {
            return;
        }
        foreach (var place in m_lblContent.FindPlaces(start, end))
        {
            var link = links.Take(content);
            link.SetButton2Touch(m_chatInfo, content, detail, null);
            link.Underline(place.Width, place.Height, true);
            link.Transform.LocalPosition = new Vector3(place.X, place.YMax, 0);
        }
    }

    /// <summary>The other side of the line.</summary>
    private static void Mirror(RectTransform part)
    {
        (part.AnchorMin, part.AnchorMax, part.Pivot) = (Flip(part.AnchorMin), Flip(part.AnchorMax), Flip(part.Pivot));
        part.AnchoredPosition *= new Vector2(-1, 1);
        if (part.GetComponent<Text>() is { } text)
        {
            text.Alignment = text.Alignment == TextAnchor.MiddleLeft ? TextAnchor.MiddleRight : TextAnchor.MiddleLeft;
        }

        static Vector2 Flip(Vector2 place) => place with { X = 1 - place.X };
    }

    private void ShowSender()
    {
        var isPerson = m_chatInfo is { IsFromPlayer: true, src_channel: not ChannelBit.System };
        ResourceManager.SetSprite(
            FindComponent<Image>("SenderIcon"),
            isPerson ? UIUtils.GetRoleSmallIcon(m_chatInfo.sender_occupation) : ResourceManager.GetIconSprite("icon_laba"));
        var vip = m_chatInfo.viplevel > 0 ? TextColorMgr.GetColorByID($"VIP{m_chatInfo.viplevel}", VipColor) : "";
        var name = GetPlainSender(m_chatInfo);
        SetText("SenderName", m_chatInfo.IsOwn ? $"{vip} {name}" : $"{name} {vip}");
        SetText("SenderTime", m_chatInfo.time);
        FindComponent<Image>("ContentBg").Sprite = ResourceManager.GetIconSprite(m_chatInfo.IsOwn ? "chat_own" : "chat_other")?.Sprite;
    }

    private float ShowVoice()
    {
        RestVoice();
        ShowPart("RootVoiceDOT", true);
        var seconds = ChatManager.GetVoiceTime(m_chatInfo);
        SetText("RootVoiceTime", seconds + "''");
        return Math.Clamp(seconds * VoiceSecond, ShortestVoice, LongestVoice);
    }

    private void OnClickHeadIcon() =>
        ChatManager.Instance.OnClickRole(m_chatInfo.sender_uid, m_chatInfo.sender_name, FindTransform("Sender"));

    private void OnClickBackground()
    {
        if (!ChatManager.IsVoice(m_chatInfo))
        {
            return;
        }
        ShowPart("RootVoiceDOT", false);
        var asked = m_chatInfo;
        ChatManager.Instance.SendVoiceReq(asked.items[0].id, audio =>
        {
            if (this != null && m_chatInfo == asked)
            {
                voiceIcon.PlayAnimation2Loop(VoiceFrames, VoiceFrame);
                VoiceSDKManager.Instance.SpeechPlay(audio, asked.items[0].id, RestVoice);
            }
        });
    }

    private void RestVoice()
    {
        if (voiceIcon != null)
        {
            voiceIcon.IsAnimating = false;
            ResourceManager.SetIconSprite(voiceIcon, "yuyin3");
        }
    }
}
