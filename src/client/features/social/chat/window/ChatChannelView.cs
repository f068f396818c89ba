namespace Game;

/// <summary>
/// What was said in a channel, the newest at the bottom. Lines are made while the channel is shown, a few a frame. Who has
/// scrolled up stays there, and is told how many have come since.
/// </summary>
public class ChatChannelView : BaseUIBehaviour
{
    private const int LinesOfFrame = 2;
    private const int NewsText = 530205;

    /// <summary>Units from the end that count as the end.</summary>
    private const float Tolerance = 20;

    private readonly List<ChatInfo2Channel> lines = [];

    /// <summary>A bit of <see cref="ChannelBit"/>. Set by the template.</summary>
    public int Channel;

    private RectTransform m_rChannelChats;
    private ScrollView scroll;
    private UIPool pool;
    private ChatLog? log;
    private int shown;
    private int newNum;
    private float room;

    private bool IsOnTheBottom => room + m_rChannelChats.AnchoredPosition.Y >= m_rChannelChats.Size.Y - Tolerance;

    protected override void InitUI()
    {
        base.InitUI();
        m_rChannelChats = FindComponent<RectTransform>("ChannelChats");
        scroll = m_rChannelChats.GetComponentInParent<ScrollView>()!;
        pool = new UIPool(nameof(ChatInfo2Channel), FindTransform("Unused"), false);
        On("Btnlock", ScrollToBottom);
    }

    protected override void AddListeners() => Listen<ChatManager.ChatInfo>(ChatManager.EventNames.SentAgain, Remove);

    protected override void Update()
    {
        if (log != ChatManager.Instance.GetChats(Channel))
        {
            Restart();
        }
        FitToRoom();
        for (var i = 0; i < LinesOfFrame && log!.Next(ref shown) is { } message; i++)
        {
            Add(message);
        }
        if (newNum > 0 && IsOnTheBottom)
        {
            SetNewNum(0);
        }
    }

    protected override void OnDisable()
    {
        ChatManager.Instance.VoiceReqReset();
        VoiceSDKManager.Instance.SpeechStopPlayWithResetMusic();
    }

    /// <summary>Things that the next message shows take some of the room: the last lines stay in sight.</summary>
    private void FitToRoom()
    {
        if (room == scroll.Viewport.Size.Y)
        {
            return;
        }
        var isFollowing = IsOnTheBottom;
        room = scroll.Viewport.Size.Y;
        if (isFollowing)
        {
            ScrollToBottom();
        }
    }

    /// <summary>Another role has come into the game.</summary>
    private void Restart()
    {
        (log, shown) = (ChatManager.Instance.GetChats(Channel), 0);
        lines.ForEach(line => pool.ReUse(line.SceneObject));
        lines.Clear();
        Arrange();
        SetNewNum(0);
    }

    private void Add(ChatManager.ChatInfo message)
    {
        var isFollowing = message.IsOwn || IsOnTheBottom;
        if (lines.Count == ChatManager.MAX_CHAT_SHOWNUM)
        {
            m_rChannelChats.AnchoredPosition -= new Vector2(0, lines[0].Height); // what is read stays in its place
            pool.ReUse(lines[0].SceneObject);
            lines.RemoveAt(0);
        }
        var line = pool.Get()!.GetComponent<ChatInfo2Channel>()!;
        line.Transform.SetParent(m_rChannelChats, false);
        line.ShowInfo(message);
        lines.Add(line);
        Arrange();
        if (isFollowing)
        {
            ScrollToBottom();
        }
        else
        {
            SetNewNum(newNum + 1);
        }
    }

    private void Remove(ChatManager.ChatInfo message)
    {
        if (lines.Find(line => line.ChatInfo == message) is { } line)
        {
            pool.ReUse(line.SceneObject);
            lines.Remove(line);
            Arrange();
        }
    }

    private void Arrange()
    {
        var height = 0f;
        foreach (var line in lines)
        {
            ((RectTransform)line.Transform).AnchoredPosition = new Vector2(0, -height);
            height += line.Height;
        }
        m_rChannelChats.SizeDelta = m_rChannelChats.SizeDelta with { Y = height };
        ShowPart("Silence", lines.Count == 0);
    }

    private void ScrollToBottom()
    {
        scroll.StopMovement();
        m_rChannelChats.AnchoredPosition = m_rChannelChats.AnchoredPosition with { Y = MathF.Max(0, m_rChannelChats.Size.Y - room) };
        SetNewNum(0);
    }

    private void SetNewNum(int count)
    {
        newNum = count;
        ShowPart("Btnlock", count > 0);
        SetText("BtnlockText", Words.Of(NewsText, count));
    }
}
