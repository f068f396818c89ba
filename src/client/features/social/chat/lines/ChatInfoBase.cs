using Package;

namespace Game;

/// <summary>A message of the chat as text, with its faces between the words. What is special about a line its own class adds.</summary>
public abstract class ChatInfoBase : BaseUIBehaviour
{
    private const int VoiceText = 530206;
    private const int SenderColor = 209;

    /// <summary>Of a face, in heights of the letters: it reaches over its room.</summary>
    private const float Size = 1.25f;

    private readonly Copies<Item2Face> faces = new();

    protected Text m_lblContent { get; private set; }

    protected ChatManager.ChatInfo m_chatInfo { get; private set; }

    public virtual void ShowInfo(ChatManager.ChatInfo chatInfo)
    {
        m_chatInfo = chatInfo;
        var text = Compose(chatInfo);
        m_lblContent.Content = text.ToString();
        FitToText();
        foreach (var (detail, start, end) in text.Details)
        {
            if (detail.type == DetailType.DT.Face)
            {
                m_lblContent.FindPlaces(start, end).ForEach(place => ShowFace(detail.cfgId, place));
            }
            else
            {
                ShowLink(detail, start, end);
            }
        }
        faces.Finish();
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_lblContent = FindComponent<Text>("Content");
    }

    protected abstract ChatText Compose(ChatManager.ChatInfo chatInfo);

    /// <summary>Before faces and links take their places in the text.</summary>
    protected virtual void FitToText()
    {
    }

    protected virtual void ShowLink(DetailInfo detail, int start, int end)
    {
    }

    /// <summary>The sender before what is said.</summary>
    protected static string GetSenderName(ChatManager.ChatInfo chatInfo) =>
        chatInfo.sender_name.Length == 0 ? "" : TextColorMgr.GetColorByID(GetPlainSender(chatInfo) + ":", SenderColor);

    protected static string GetPlainSender(ChatManager.ChatInfo chatInfo) =>
        chatInfo.IsFromPlayer ? chatInfo.sender_name.Plain() : chatInfo.sender_name;

    /// <summary>The words of a message; of a voice only that it is one.</summary>
    protected static ChatText AppendWords(ChatText text, ChatManager.ChatInfo chatInfo) =>
        ChatManager.IsVoice(chatInfo) ? text.Append(Words.Of(VoiceText)) : text.AppendContent(chatInfo);

    private void ShowFace(int num, Rect place)
    {
        var face = faces.Take(m_lblContent.Transform);
        face.SetFaces(ChatManager.Instance.GetFaceSuitByNum(num)!.icons);
        face.SetFaceSize((int)(m_lblContent.FontSize * Size));
        face.Transform.LocalPosition = new Vector3(place.Center, 0);
    }
}
