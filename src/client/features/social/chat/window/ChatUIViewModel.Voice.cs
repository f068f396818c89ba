using System.Globalization;
using Package;

namespace Game;

// Speaking in place of typing.
public partial class ChatUIViewModel
{
    private const int VoiceIsOff = 530214;
    private const int NothingRecorded = 530215;
    private const int TooShort = 530216;

    /// <summary>A button to hold and speak stands in the place of the text.</summary>
    public bool IsSayOn
    {
        get;
        set
        {
            Set(ref field, value);
            BtnSayBg = ResourceManager.GetIconSprite(value ? "yuyin_2" : "yuyin");
        }
    }

    /// <summary>What the next press of its switch brings.</summary>
    public SpriteRenderer? BtnSayBg { get; set => Set(ref field, value); }

    public void OnClickBtnSay()
    {
        if (SystemConfig.IsVoiceTalkOn && NativeCallManager.CanRecord)
        {
            IsSayOn = !IsSayOn;
        }
        else
        {
            Toast.Show(VoiceIsOff);
        }
    }

    /// <param name="audio">null when nothing was recorded</param>
    public void SendVoice(byte[]? audio, int seconds)
    {
        if (audio == null || seconds < 1)
        {
            Toast.Show(audio == null ? NothingRecorded : TooShort);
        }
        else if (CheckChannelIsSendOn())
        {
            var voice = new DetailInfo { type = DetailType.DT.Audio, audio = audio, label = seconds.ToString(CultureInfo.InvariantCulture) };
            ChatManager.Instance.Send(CurrentChatChannel, "", [voice], GetTarget());
        }
    }
}
