/*
 * Shows the guild's two activities, each with its name, description and reward icons, and leads
 * the player to the guild's field through one button. InitUI fills everything once; a press on the
 * button either closes the window or broadcasts the event that asks for entry.
 */
namespace Game;

/// <summary>What the guild does together in the evening, and the way to its field.</summary>
public class GuildActivityCenterUI : UIBase<GuildActivityCenterUI>
{
    private const int QuizName = 515057;
    private const int QuizText = 515054;
    private const int FireName = 515056;
    private const int FireText = 515055;
    private const int EveryDay = 530331;

    protected override void InitUI()
    {
        base.InitUI();
        Fill("ActivityRoot1", QuizName, QuizText, "CompetitionReward");
        Fill("ActivityRoot2", FireName, FireText, "BonfireReward");
        SetText("OpenTime", $"{Words.Of(EveryDay)} {GuildManager.Instance.GetGuildFieldOpenTime()}");
        On("JoinBtn", OnClickJoinBtn);
    }

    private void Fill(string root, int name, int text, string rewards)
    {
        var activity = FindTransform(root);
        activity.Find("ActivityName")!.GetComponent<Text>()!.Content = Words.Of(name);
        activity.Find("ActivityNameDescText")!.GetComponent<Text>()!.Content = Words.Of(text);
        // The rewards are item numbers parted by semicolons and found under the given key; each
        // becomes one icon without a count.
        foreach (var item in GuildManager.NumbersOf(rewards, ';'))
        {
            ItemShow.ShowItem(activity.Find("ActivityRewardList")!, item, ItemShow.NoCount);
        }
    }

    /// <summary>The server says so if the field is closed.</summary>
    private void OnClickJoinBtn()
    {
        // Someone already standing in the field only needs the window out of the way, so no travel
        // starts and no event is sent.
        if (MySceneManager.Instance.IsCurrentGuildFieldScene)
        {
            Close();
            return;
        }
        MainTaskManager.Instance.LetTravel();
        EventDispatcher.Broadcast(CityManagerEvent.EnterGuildField);
    }
}
