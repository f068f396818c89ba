namespace Game;

// What the player has switched for single channels. The device keeps it.
public partial class ChatManager
{
    private const string CHANNEL_TIP_TAG = "CHANNEL_TIP_TAG";
    private const string CHANNEL_MASK_TAG = "CHANNEL_MASK_TAG";

    /// <summary>Somebody has written to the player alone, who hasn't read it yet.</summary>
    public bool HasPrivateNews
    {
        get;
        internal set
        {
            field = value;
            ChatUIViewModel.Instance?.ChannelPrivateBadge = value;
            ChatTipUIViewModel.Instance?.ButtonPrivateOn = value;
        }
    }

    /// <summary>A dot says that somebody has written.</summary>
    public static bool CheckIsChannelTipOn(int channel) => CheckIsChannelTipShow(channel) && LocalStorage.GetInt(CHANNEL_TIP_TAG + channel, 1) != 0;

    public static bool CheckIsChannelTipShow(int channel) => channel == ChannelBit.Private;

    /// <summary>The small chat leaves the channel out.</summary>
    public static bool CheckIsChannelMaskOn(int channel) => CheckIsChannelMaskShow(channel) && LocalStorage.GetInt(CHANNEL_MASK_TAG + channel) != 0;

    public static bool CheckIsChannelMaskShow(int channel) =>
        channel is ChannelBit.SingleWorld or ChannelBit.Guild or ChannelBit.Team or ChannelBit.TeamOrg;

    public static void SetChannelTipOn(int channel, bool isOn)
    {
        if (CheckIsChannelTipShow(channel))
        {
            LocalStorage.SetInt(CHANNEL_TIP_TAG + channel, isOn ? 1 : 0);
            if (!isOn)
            {
                Instance.HasPrivateNews = false;
            }
        }
    }

    public static void SetChannelMaskOn(int channel, bool isOn)
    {
        if (CheckIsChannelMaskShow(channel))
        {
            LocalStorage.SetInt(CHANNEL_MASK_TAG + channel, isOn ? 1 : 0);
        }
    }

    private void CheckPrivateBadge()
    {
        var isSeen = ChatUIViewModel.Instance is { SceneObject.ActiveInHierarchy: true, CurrentChatChannel: ChannelBit.Private };
        HasPrivateNews |= !isSeen && CheckIsChannelTipOn(ChannelBit.Private);
    }
}
