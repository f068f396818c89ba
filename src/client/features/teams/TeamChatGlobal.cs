namespace Game;

/// <summary>What the team says appears beside the heads of its members, one line after another.</summary>
public sealed class TeamChatGlobal
{
    private List<ChatManager.ChatInfo>? teamChatList;
    private TimeCountDown? timeCountDown;

    private TeamChatGlobal()
    {
    }

    public static TeamChatGlobal Instance { get; } = new();

    /// <summary>Seconds for each line.</summary>
    public int ShowTeamChatTipTime { get; private set; }

    /// <summary>The line on show has been there for a while: others wait for its end.</summary>
    public bool IsInCD { get; private set; }

    /// <summary>The first is on show. Null before the login.</summary>
    public List<ChatManager.ChatInfo>? TeamChatList => teamChatList;

    public void Init()
    {
        Release();
        ShowTeamChatTipTime = 5;
        teamChatList = [];
        EventDispatcher.AddListener<ChatManager.ChatInfo>(ChatManager.EventNames.TeamMessage, AddToChatList);
    }

    public void Release()
    {
        teamChatList = null;
        IsInCD = false;
        StopCounting();
        EventDispatcher.RemoveListener<ChatManager.ChatInfo>(ChatManager.EventNames.TeamMessage, AddToChatList);
    }

    public void AddToChatList(ChatManager.ChatInfo? chatInfo)
    {
        if (chatInfo != null && teamChatList != null)
        {
            teamChatList.Add(chatInfo);
            HandleToShowFirstChat();
        }
    }

    public void HandleToShowFirstChat()
    {
        if (IsInCD)
        {
            return;
        }
        StopCounting();
        if (teamChatList is not [var first, ..])
        {
            return;
        }
        EventDispatcher.Broadcast(EventNames.UpdateTeamChatTip, first);
        timeCountDown = new TimeCountDown(ShowTeamChatTipTime, TimeFormat.SECOND, () => IsInCD = true, RemoveFirstChat, true);
    }

    public void RemoveFirstChat()
    {
        IsInCD = false;
        if (teamChatList is { Count: > 0 })
        {
            teamChatList.RemoveAt(0);
        }
        if (teamChatList is { Count: > 0 })
        {
            HandleToShowFirstChat();
        }
        else
        {
            EventDispatcher.Broadcast<ChatManager.ChatInfo?>(EventNames.UpdateTeamChatTip, null);
        }
    }

    private void StopCounting()
    {
        timeCountDown?.Dispose();
        timeCountDown = null;
    }
}
