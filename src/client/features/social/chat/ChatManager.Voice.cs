using Package;

namespace Game;

// Voices are fetched when somebody wants to hear them.
public partial class ChatManager
{
    private long m_req_voice_uuid;
    private Action<byte[]>? m_req_voice_target;

    /// <summary>Seconds, as the message says.</summary>
    public static int GetVoiceTime(ChatInfo chatInfo) => int.TryParse(chatInfo.items.FirstOrDefault()?.label, out var seconds) ? seconds : 0;

    /// <param name="play">gets the voice, unless another one was asked for meanwhile</param>
    public void SendVoiceReq(long uuid, Action<byte[]> play)
    {
        (m_req_voice_uuid, m_req_voice_target) = (uuid, play);
        NetworkManager.Send(new GetVideoReq { videoUId = uuid }, ServerType.Chat);
    }

    public void VoiceReqReset() => (m_req_voice_uuid, m_req_voice_target) = (0, null);

    private void OnGetVideoRes(GetVideoRes down)
    {
        if (down.videoUId == m_req_voice_uuid && m_req_voice_target is { } play)
        {
            VoiceReqReset();
            play(down.videoData ?? []);
        }
    }
}
