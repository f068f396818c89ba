/*
 * Plays a talk line by line between two sides of the screen. AddCallBack resets the window, stores
 * the lines and shows the first one; presses and the optional timer both go through OnClickNext,
 * which completes a line still being written or asks UpdateUI for the next. When no line is left,
 * End closes the window and then runs the callback. OnEnable and OnDisable form a pair: what the
 * first locks, fades or hides for the talk, the second gives back, except the guide lock after
 * CloseNoUnlockGuide.
 */
using GameData;

namespace Game;

/// <summary>
/// A talk with somebody, one line after another: of the dialogues, or texts that one person says. Opened by
/// <see cref="MainTaskManager.OpenTalkUI(List{int}, Action, bool, int)"/>.
/// </summary>
public class TalkUI : UIBase<TalkUI>
{
    public const string TalkUIClose = "GuideManager.TalkUIClose";

    private const string PlayerName = "{p0}";
    private const int HintText = 530830;
    private const int Nobody = -1;

    /// <summary>Milliseconds between two lines of a talk that goes on by itself.</summary>
    private const int TimeToRead = 600;

    /// <summary>Milliseconds in which a press still belongs to the talk.</summary>
    private const int ClickTime = 350;

    /// <summary>
    /// Rows of the dialogue table when mNpcId is 0, otherwise numbers of texts.
    /// </summary>
    private List<int> contentId = [];
    /// <summary>
    /// The line to be shown next, not the one on the screen.
    /// </summary>
    private int index;

    /// <summary>Who spoke last; 0 is the player's role.</summary>
    private int lastCurrentID = Nobody;

    /// <summary>Who says texts; 0 for a dialogue.</summary>
    private int mNpcId;

    /// <summary>
    /// The timer of a talk that goes on by itself; 0 when there is none.
    /// </summary>
    private uint mDelayId;
    /// <summary>
    /// True from AddCallBack until the next reset; presses outside that time are ignored.
    /// </summary>
    private bool IsAddCallBack;
    /// <summary>
    /// True means that OnDisable leaves the guide locked.
    /// </summary>
    private bool IsUnlockGuide;
    private Action? TalkEndCallBack;
    private Textwriter Content = null!;
    private Side left = null!;
    private Side right = null!;

    /// <param name="isMask">nothing else can be pressed</param>
    public void AddCallBack(List<int> talkIds, Action? callBack, bool isMask, int npcId)
    {
        // Puts the index back to the start and hides both sides, so nobody from an earlier talk is
        // left standing.
        ResetAll();
        (mNpcId, contentId, TalkEndCallBack) = (npcId, talkIds, callBack);
        if (isMask)
        {
            SetMask(0, true, false);
        }
        IsAddCallBack = true;
        // The window can get a new talk while the old timer still runs; two timers would skip
        // through the lines.
        TimerHeap.DelTimer(mDelayId);
        // Set before UpdateUI, because an empty list ends the talk right there and closing has to
        // find the timer to delete it. A tick acts like a press: a line still being written at 600
        // ms is completed then and replaced at 1200 ms, a finished one is replaced at 600 ms.
        mDelayId = MainTaskManager.Instance.AutoTaskId > 0 ? TimerHeap.AddTimer(TimeToRead, TimeToRead, OnClickNext) : 0;
        UpdateUI();
    }

    /// <summary>The first press completes the line.</summary>
    public void OnClickNext()
    {
        if (!IsAddCallBack)
        {
            return;
        }
        if (Content.IsWritering)
        {
            Content.StopText();
        }
        else
        {
            UpdateUI();
        }
    }

    /// <summary>The tutorial waits on.</summary>
    public void CloseNoUnlockGuide()
    {
        // OnDisable reads this, so it has to be set before the window closes. The callback of the
        // talk isn't run on this way out.
        IsUnlockGuide = true;
        Show(false);
    }

    protected override void InitUI()
    {
        base.InitUI();
        Content = FindComponent<Textwriter>("Content");
        left = new Side(FindComponent<RawImage>("LeftFace"), FindComponent<Image>("LeftBody"), FindComponent<Text>("LeftName"), FindComponent<Animator>("Left"), "mainTalkLeft");
        right = new Side(FindComponent<RawImage>("RightFace"), FindComponent<Image>("RightBody"), FindComponent<Text>("RightName"), FindComponent<Animator>("Right"), "mainTalkRight");
        FindComponent<ButtonCustom>("Next").onClickCustom = _ => OnClickNext();
        SetUITextContentIfExist("Text", HintText);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsFirstSibling();
        // Only CloseNoUnlockGuide sets it, and it must not carry over to the next talk.
        IsUnlockGuide = false;
        GuideManager.Instance.out_system_lock = true;
        SoundManager.SetBGMFade(false);
        TownUI.Instance?.SwitchRightBottom(false, true);
        WatchSpeakers(true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        WatchSpeakers(false);
        if (!IsUnlockGuide)
        {
            GuideManager.Instance.out_system_lock = false;
        }
        UIStateSystem.LockOfClickInterval(ClickTime);
        // Also clears IsAddCallBack, so a late press no longer moves a talk that is over.
        ResetAll();
        SoundManager.SetBGMFade(true);
        TimerHeap.DelTimer(mDelayId);
        mDelayId = 0;
    }

    protected override void ReleaseSelf(bool destroy)
    {
        if (!destroy)
        {
            EventDispatcher.Broadcast(TalkUIClose);
            // WatchSpeakers prefers this number to NpcId, so a leftover would turn the next talk
            // to the wrong person.
            MainTaskManager.Instance.ShowTalkUINpc = 0;
            if (CityManager.Instance.IsCityScene(MySceneManager.Instance.CurSceneID))
            {
                UIStackManager.Instance.PopTownUI();
            }
        }
        base.ReleaseSelf(destroy);
    }

    /// <summary>Nobody stands before them, nothing lies on their faces, they look at each other, and the camera rests.</summary>
    private static void WatchSpeakers(bool isTalking)
    {
        BillboardManager.Instance.SwitchBillboards(!isTalking);
        ActorVisibleManager.Instance.IsTalking = isTalking;
        var quests = MainTaskManager.Instance;
        // The person set for the talk goes first; without one it is the NPC of the tasks.
        var who = quests.ShowTalkUINpc > 0 ? quests.ShowTalkUINpc : quests.NpcId;
        // Null when the talk ends or the person isn't in the town; then the role doesn't turn, and
        // the camera is told that there is no partner.
        quests.TalkPartner = isTalking ? TaskNPCManager.Instance.TaskNPCData.Find(who)?.Transform : null;
        if (quests.TalkPartner is { } partner)
        {
            EntityWorld.Instance.ActSelf?.TurnToPos(partner.Position);
        }
        FollowCamera.instance?.WatchTalk(isTalking, quests.TalkPartner);
    }

    private void ResetAll()
    {
        IsAddCallBack = false;
        (index, lastCurrentID) = (0, Nobody);
        left.Hide();
        right.Hide();
    }

    private void UpdateUI()
    {
        if (index >= contentId.Count || FindLine(contentId[index]) is not { } line)
        {
            End();
            return;
        }
        // Without a role the name is null, and Replace then removes the mark.
        Content.SetText(Words.Of(line.Text).Replace(PlayerName, EntityWorld.Instance.EntSelf?.Name));
        // While the same person goes on speaking, neither the picture nor the side is set again,
        // so picSide counts only where the speaker changes.
        if (line.Speaker != lastCurrentID)
        {
            ShowSpeaker(line.Speaker, line.IsLeft);
        }
        index++;
        lastCurrentID = line.Speaker;
    }

    /// <summary>What follows may open another talk.</summary>
    private void End()
    {
        // Taken out and cleared first, since the callback may start a talk that stores its own;
        // clearing afterwards would lose that one.
        var after = TalkEndCallBack;
        TalkEndCallBack = null;
        // Closed before the callback runs, or it would close the talk that the callback opens.
        Show(false);
        after?.Invoke();
    }

    private (int Speaker, int Text, bool IsLeft)? FindLine(int id)
    {
        if (mNpcId > 0)
        {
            // Here the id is already the number of the text, and the person stands on the right
            // throughout.
            return (mNpcId, id, false);
        }
        if (GameTables.Instance.Row<DuiHuaPeiZhi>(id) is { } row)
        {
            // A negative body becomes 0, the player's role. A speaker is therefore never equal to
            // Nobody, and the first line always brings up its side.
            return (Math.Max(row.body, 0), row.word, row.picSide == 1);
        }
        Log.Warning("<color=red>Error:</color>此句话在对话表里面没有被找到：" + id);
        return null;
    }

    private void ShowSpeaker(int npcId, bool isLeft)
    {
        // A number above 0 is looked up among the NPCs, 0 is the player's own role. If neither is
        // found, the side gets an empty name and no picture or model.
        var (name, picture, model) = npcId > 0
            ? (GameTables.Instance.Row<NPC>(npcId) is { } npc ? (Words.Of(npc.name), npc.pic, npc.model) : ("", 0, 0))
            : EntityWorld.Instance.EntSelf is { } self
                ? (self.Name, GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(self.TypeID)?.jobPic ?? 0, self.ExteriorUnit.FinalPersonModelID)
                : ("", 0, 0);
        (isLeft ? right : left).StepBack();
        var face = (isLeft ? left : right).Show(name, picture, model);
        // The role's face also gets its present looks; without a model there is nothing to dress.
        if (npcId <= 0 && EntityWorld.Instance.EntSelf is { ExteriorUnit: var look })
        {
            face?.Dress(look);
        }
    }

    /// <summary>One of the two who talk.</summary>
    private sealed class Side(RawImage face, Image body, Text name, Animator animator, string action)
    {
        /// <param name="picture">for who has no model</param>
        public ActorModel? Show(string who, int picture, int model)
        {
            // The animation with Back in its name belongs to the one who speaks; StepBack plays
            // the plain one.
            animator.Play(action + "Back");
            body.SceneObject.SetActive(true);
            face.SceneObject.SetActive(true);
            name.Content = who;
            var shown = XUtility.AddMissingComponent<ModelPicture>(face.SceneObject).ShowFace(model);
            // The face was switched on for the attempt and goes off again if no model came of it;
            // the flat picture then takes its place.
            face.SceneObject.SetActive(shown != null);
            body.Enabled = shown == null;
            ResourceManager.SetSprite(body, GameDataUtils.GetIcon(picture));
            return shown;
        }

        public void StepBack() => animator.Play(action);

        public void Hide()
        {
            face.SceneObject.SetActive(false);
            body.SceneObject.SetActive(false);
        }
    }
}
