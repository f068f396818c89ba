namespace Game;

/// <summary>Beside somebody's head: what he has said to the team.</summary>
public class ChatInfo2Bubble : ChatInfoBase
{
    private static readonly Vector2 Margin = new(36, 18);

    private float lineWidth;

    /// <param name="speaker">whose head it is</param>
    /// <param name="chatInfo">what was said last, by anybody; null once it has been there long enough</param>
    public void Hear(long speaker, ChatManager.ChatInfo? chatInfo) => Say(chatInfo?.sender_uid == speaker ? chatInfo : null);

    /// <summary>Null hides it.</summary>
    public void Say(ChatManager.ChatInfo? chatInfo)
    {
        var isSaid = chatInfo != null && Transform.Parent!.SceneObject.ActiveInHierarchy;
        SceneObject.SetActive(isSaid);
        if (isSaid)
        {
            ShowInfo(chatInfo!);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        lineWidth = m_lblContent.RectTransform.SizeDelta.X;
    }

    protected override ChatText Compose(ChatManager.ChatInfo chatInfo) => AppendWords(new ChatText(), chatInfo);

    protected override void FitToText()
    {
        var content = m_lblContent.RectTransform;
        content.SizeDelta = content.SizeDelta with { Y = m_lblContent.PreferredHeight };
        ((RectTransform)Transform).SizeDelta = new Vector2(MathF.Min(lineWidth, m_lblContent.PreferredWidth), content.SizeDelta.Y) + Margin;
    }
}
