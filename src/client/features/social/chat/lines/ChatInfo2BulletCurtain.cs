namespace Game;

/// <summary>A message that flies from the right edge of the screen to the left, between the town's buttons and the small chat, in any size.</summary>
public class ChatInfo2BulletCurtain : ChatInfoBase
{
    private const int SmallestSize = 24;
    private const int LargestSize = 47;
    private const float Distance2Top = 180;
    private const float Distance2Bottom = 140;
    private const float Duration = 15;

    private BaseTweenPostion flight;

    public int Channel => m_chatInfo.src_channel;

    public void SetChat(ChatManager.ChatInfo chatInfo, Action callback)
    {
        m_lblContent.FontSize = ViewTools.RandomRange(SmallestSize, LargestSize);
        m_lblContent.Color = ChannelBit.GetContentColor(chatInfo.src_channel);
        ShowInfo(chatInfo);
        UIConst.GetRealScreenSize(out var width, out var height);
        var way = new Vector3(width / 2, ViewTools.RandomRange((int)(Distance2Bottom - (height / 2)), (int)((height / 2) - Distance2Top)), 0);
        Transform.LocalPosition = way;
        flight.MoveTo(way with { X = -way.X - m_lblContent.PreferredWidth }, Duration, callback);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_lblContent.HorizontalOverflow = HorizontalWrap.Overflow;
        m_lblContent.VerticalOverflow = VerticalWrap.Overflow;
        flight = SceneObject.AddComponent<BaseTweenPostion>();
    }

    protected override ChatText Compose(ChatManager.ChatInfo chatInfo) =>
        new ChatText().Append(ChannelBit.GetChannelNameWithColor(chatInfo.src_channel)).Append(GetSenderName(chatInfo)).AppendContent(chatInfo);
}
