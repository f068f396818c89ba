/*
 * Fades two independent texts in and out, a live message and a hint. Each has one timer, which is
 * deleted before a new text is shown, so that the timer of an earlier text can't hide a later one
 * too soon. Both can also be hidden by hand, which drops the timer as well.
 */
using GameData;

namespace Game;

// A line of news about those who fight, and a hint that a mode gives.
public partial class BattleUI
{
    private SceneObject LiveMessage;
    private Text LiveMessageText;
    private uint liveMessageTimer = uint.MaxValue;
    private SceneObject Hint;
    private Text HintText;
    private uint hintTimer = uint.MaxValue;

    /// <summary>The same news again doesn't keep the line any longer.</summary>
    public void ShowLiveMessage(int type, LiveTextMessage message)
    {
        // Drops a message without an id, one whose text comes out empty, and one that is already
        // visible. The finished text is compared, so the same news about another name does replace
        // the line.
        if (message.contentID == 0 || GetFixLiveMessage(type, message) is not { Length: > 0 } text
            || (LiveMessage.GetComponent<CanvasGroup>() is { Alpha: > 0 } && LiveMessageText.Content == text))
        {
            return;
        }
        TimerHeap.DelTimer(liveMessageTimer);
        UIUtils.animToFadeInEnd(LiveMessage);
        LiveMessageText.Content = text;
        liveMessageTimer = TimerHeap.AddTimer((uint)message.showTime, 0, HideLiveMessage);
    }

    /// <summary>
    /// An id that the table lacks gives an empty text, which ShowLiveMessage then ignores.
    /// </summary>
    public string GetFixLiveMessage(int type, LiveTextMessage message) =>
        DataReader<ZhanDouXinXi>.Get(message.contentID)?.info.Replace("{0}", message.name) ?? "";

    public void HideLiveMessage()
    {
        TimerHeap.DelTimer(liveMessageTimer);
        if (LiveMessage)
        {
            UIUtils.animToFadeOut(LiveMessage);
        }
    }

    /// <param name="time">milliseconds; 0 for as long as nobody hides it</param>
    public void ShowHint(string text, uint time)
    {
        TimerHeap.DelTimer(hintTimer);
        UIUtils.animToFadeInEnd(Hint);
        HintText.Content = text;
        // With 0 no timer is started, and the hint stays until HideHint or another hint.
        if (time != 0)
        {
            hintTimer = TimerHeap.AddTimer(time, 0, HideHint);
        }
    }

    public void HideHint()
    {
        TimerHeap.DelTimer(hintTimer);
        if (Hint)
        {
            UIUtils.animToFadeOut(Hint);
        }
    }

    private void InitMessages()
    {
        LiveMessage = FindTransform("LiveMessage").SceneObject;
        LiveMessageText = FindComponent<Text>("LiveMessageText");
        Hint = FindTransform("Hint").SceneObject;
        HintText = FindComponent<Text>("HintText");
    }
}
