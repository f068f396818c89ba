namespace Game;

/// <summary>The small chat at the lower edge of town and fights. It gives way to the town's row of buttons, and to the chat itself, and folds.</summary>
public partial class ChatTipUIViewModel : ViewModelBase
{
    /// <summary>The interface that has room for it: the town's or the fight's. Null when neither has.</summary>
    private static Transform? place;

    /// <summary>Null before it was first shown.</summary>
    public static ChatTipUIViewModel? Instance { get; private set; }

    /// <summary>The last messages are seen, and not only the button that brings them.</summary>
    public bool IsUp { get; private set => Set(ref field, value); } = true;

    /// <summary>Somebody has written to the player alone.</summary>
    public bool ButtonPrivateOn { get; set => Set(ref field, value); }

    /// <param name="isUp">there is room for it</param>
    public static void Open(Transform? root, bool isUp)
    {
        place = isUp ? root : null;
        Show(!UIManagerControl.Instance.IsOpen("ChatUI"));
    }

    public static void Close()
    {
        place = null;
        Show(false);
    }

    /// <summary>While the chat itself is open it has nothing to add.</summary>
    public static void Show(bool isShow)
    {
        if (isShow && place != null)
        {
            UIManagerControl.Instance.OpenUI("ChatTipUI", place);
        }
        else
        {
            UIManagerControl.Instance.HideUI("ChatTipUI");
        }
    }

    public void OnClick() => ChatManager.Instance.OpenChatUI(ChannelBit.SingleWorld);

    public void OnButtonPrivate() => ChatManager.Instance.OpenChatUI(ChannelBit.Private);

    public void OnButtonMsg() => IsUp = !IsUp;

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ButtonPrivateOn = ChatManager.Instance.HasPrivateNews;
    }
}
