namespace Game;

/// <summary>A message in the small chat: its channel's sign, who speaks, and what.</summary>
public class ChatInfo2Tip : ChatInfoBase
{
    public float Height => ((RectTransform)Transform).SizeDelta.Y;

    public override void ShowInfo(ChatManager.ChatInfo chatInfo)
    {
        base.ShowInfo(chatInfo);
        m_lblContent.Color = ChannelBit.GetContentColor(chatInfo.src_channel);
        ResourceManager.SetIconSprite(FindComponent<Image>("ChannelIcon"), ChannelBit.GetChannelIcon(chatInfo.src_channel));
    }

    protected override void FitToText()
    {
        var line = (RectTransform)Transform;
        line.SizeDelta = line.SizeDelta with { Y = m_lblContent.PreferredHeight };
    }

    protected override ChatText Compose(ChatManager.ChatInfo chatInfo) =>
        AppendWords(new ChatText().Append(GetSenderName(chatInfo)), chatInfo);
}
