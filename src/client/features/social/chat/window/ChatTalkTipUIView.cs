namespace Game;

/// <summary>While the player holds the button and speaks: how loud, and at the end how long he still can. Sliding up takes it back.</summary>
public class ChatTalkTipUIView : UIBase<ChatTalkTipUIView>
{
    private const int MAX_SECOND = 60;
    private const int TIP_SECOND = 10;
    private const int VolumnNum = 6;

    /// <summary>Pixels.</summary>
    private const float WayToCancel = 60;

    private int finger;
    private float beginning;
    private float since;
    private bool isRecording;
    private bool hasBeenHeld;

    private static bool IsHeld => Input.TouchCount > 0 || Input.GetMouseButton(0);

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        finger = InputManager.GetCurrentFingerID();
        beginning = InputManager.GetTouchPositionBaseBottomL(finger).Y;
        since = FrameClock.RealtimeSinceStartup;
        hasBeenHeld = false;
        ShowCancelled(false);
        VoiceSDKManager.Instance.SpeechRecordStart();
    }

    protected override void Update()
    {
        var seconds = (int)(FrameClock.RealtimeSinceStartup - since);
        hasBeenHeld |= IsHeld;
        if ((hasBeenHeld && !IsHeld) || seconds >= MAX_SECOND)
        {
            Finish(seconds);
        }
        else if (isRecording)
        {
            ShowProgress(seconds);
            if (InputManager.GetTouchPositionBaseBottomL(finger).Y - beginning > WayToCancel)
            {
                VoiceSDKManager.Instance.SpeechRecordCancel();
                ShowCancelled(true);
            }
        }
    }

    /// <summary>A fight that begins hides it in the middle of a word.</summary>
    protected override void OnDisable()
    {
        if (isRecording)
        {
            isRecording = false;
            VoiceSDKManager.Instance.SpeechRecordCancel();
        }
        base.OnDisable();
    }

    private void Finish(int seconds)
    {
        var hasSpoken = isRecording;
        isRecording = false;
        Close();
        if (hasSpoken)
        {
            VoiceSDKManager.Instance.SpeechRecordStop(() => ChatUIViewModel.Instance?.SendVoice(VoiceSDKManager.Instance.GetSpeech(), seconds));
        }
    }

    private void ShowProgress(int seconds)
    {
        var volume = VoiceSDKManager.Instance.GetVolumn();
        for (var i = 1; i <= VolumnNum; i++)
        {
            FindComponent<Image>("Volumn" + i).Enabled = i <= volume;
        }
        var left = MAX_SECOND - seconds;
        SetText("TimeTip", left > TIP_SECOND ? "" : left + "s");
    }

    private void ShowCancelled(bool isShown)
    {
        isRecording = !isShown;
        ShowPart("StatusRecord", !isShown);
        ShowPart("StatusCancel", isShown);
    }
}
