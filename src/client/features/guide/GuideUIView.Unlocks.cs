/*
 * Presents a newly opened feature or skill and lets its icon fly to its button. SetSystemOpen or
 * SetSkillOpen fills in the icon and calls Present, which refuses presses until the burst has
 * ended. OnClickButtonContinue, called by the button or for skills also by a timer, looks for the
 * goal and starts the flight, which DriftToTheTarget moves on bit by bit. After the arrival effect
 * GoOn hides the view and broadcasts NextStep. InitUnlocks has to come first, since the rest uses
 * its fields unchecked.
 */
using GameData;

namespace Game;

// A feature or a skill that has just opened: it is shown, and then flies to where its button is.
public partial class GuideUIView
{
    private const int OpenedText = 530291;
    private const int Light = 3303;
    private const int Burst = 3304;
    private const int Glow = 3301;
    private const float GlowScale = 1.5f; // it is made for buttons
    private const int SkillLight = 3907;
    private const int SkillBurst = 4006;
    private const int SkillGlow = 4003;
    private const int Arrival = 3305;
    private const int SkillArrival = 4004;
    private const uint LongestBurst = 1200; // milliseconds
    /// <summary>
    /// A skill flies by itself after this many milliseconds, counted from the end of the burst.
    /// </summary>
    private const uint SkillRest = 2000;
    /// <summary>
    /// In units a second: a frame of 0.02 seconds moves the icon 17 units.
    /// </summary>
    private const float DRIFT_SPEED = 850;
    private const float FaintMask = 0.05f;

    private static readonly Vector2 SYSTEM_OPEN_SRC = new(156, 20);

    /// <summary>
    /// What is still playing, kept so that EndEffects can delete it.
    /// </summary>
    private readonly List<int> unlockEffects = [];
    private RectTransform JumpContinueUI, JumpDriftUI, JumpDriftUIPos;
    private Image m_spContinueIcon, m_spJumpDriftUIIcon;
    /// <summary>
    /// Set for a feature and null for a skill; the start of the flight, the goal and the arrival
    /// effect are chosen by it.
    /// </summary>
    private SystemOpen? m_dataSO;

    /// <summary>The button of a skill; features have theirs in town.</summary>
    private Transform? mTargetDriftTransform;
    /// <summary>
    /// The first refuses presses during the burst, the second makes DriftToTheTarget work.
    /// </summary>
    private bool IsContinueLock, isFlying;
    private uint skill_open_timer_id;

    public void SetSystemOpen(SystemOpen dataSO)
    {
        (m_dataSO, mTargetDriftTransform) = (dataSO, null);
        UIManagerControl.Instance.HideUI("TaskDescUI");
        ResourceManager.SetSprite(m_spContinueIcon, GameDataUtils.GetIcon(dataSO.icon));
        ShowPart("ContinueIconName", dataSO.icon2 > 0);
        ResourceManager.SetSprite(FindComponent<Image>("ContinueIconName"), GameDataUtils.GetIcon(dataSO.icon2));
        SetText("ContinueTip", Words.Of(OpenedText, Words.Of(dataSO.name)));
        JumpContinueUI.AnchoredPosition = Vector2.Zero;
        Present(Light, Burst, Glow, false);
    }

    /// <param name="place">where it is shown before it flies: not over who fights</param>
    public void SetSkillOpen(Transform skill, Vector2 place)
    {
        (m_dataSO, mTargetDriftTransform) = (null, skill);
        m_spContinueIcon.Sprite = skill.Find("Icon")?.GetComponent<Image>()?.Sprite;
        ShowPart("ContinueIconName", false);
        SetText("ContinueTip", "");
        JumpContinueUI.AnchoredPosition = place;
        Present(SkillLight, SkillBurst, SkillGlow, true);
    }

    private void InitUnlocks()
    {
        JumpContinueUI = FindComponent<RectTransform>("JumpContinueUI");
        JumpDriftUI = FindComponent<RectTransform>("JumpDriftUI");
        JumpDriftUIPos = FindComponent<RectTransform>("JumpDriftUIPos");
        m_spContinueIcon = FindComponent<Image>("ContinueIcon");
        m_spJumpDriftUIIcon = FindComponent<Image>("JumpDriftUIIcon");
        On("ButtonContinue", OnClickButtonContinue);
    }

    /// <param name="glow">what stays around it until it flies</param>
    /// <param name="isFramed">in the ring that skills have</param>
    private void Present(int light, int burst, int glow, bool isFramed)
    {
        ShowPart("ContinueIconBg", isFramed);
        ShowPart("JumpDriftUIIconBg", isFramed);
        IsTriggerNextStep = false;
        MaskScreen.SceneObject.SetActive(true);
        SetMaskA(FaintMask);
        // The flying icon takes the same picture, so the change from one to the other does not
        // show.
        m_spJumpDriftUIIcon.Sprite = m_spContinueIcon.Sprite;
        ShowPart("JumpContinueUI", true);
        IsContinueLock = true;
        var host = FindTransform("ContinueFX");
        unlockEffects.Add(FXSpineManager.Instance.PlaySpine(light, host, "", EffectDepth));
        unlockEffects.Add(PlayThen(burst, host, EffectDepth + 2, LongestBurst, () =>
        {
            IsContinueLock = false;
            PutGlowOn(m_spContinueIcon, glow);
            // Only a skill goes on without a press; a feature waits for the button.
            if (mTargetDriftTransform != null)
            {
                skill_open_timer_id = TimerHeap.AddTimer(SkillRest, 0, OnClickButtonContinue);
            }
        }));
    }

    private void PutGlowOn(Image icon, int glow) => unlockEffects.Add(
        FXSpineManager.Instance.PlaySpine(glow, icon.Transform, "", EffectDepth + 2, xScale: GlowScale, yScale: GlowScale));

    private void OnClickButtonContinue()
    {
        if (IsContinueLock)
        {
            return;
        }
        // After a press the timer must not call this a second time.
        TimerHeap.DelTimer(skill_open_timer_id);
        ShowPart("JumpContinueUI", false);
        EndEffects();
        // Without a place to fly to, the guide goes on at once instead of getting stuck here.
        if (!FindGoal())
        {
            GoOn();
            return;
        }
        // The lock stays on during flight and arrival, until GoOn takes it off.
        Guide.finger_move_lock = isFlying = true;
        JumpDriftUI.AnchoredPosition = m_dataSO != null ? SYSTEM_OPEN_SRC : JumpContinueUI.AnchoredPosition;
        JumpDriftUI.SceneObject.SetActive(true);
        PutGlowOn(m_spJumpDriftUIIcon, Glow);
    }

    private bool FindGoal()
    {
        // Without a skill button this is only a starting value, which GetTargetPosition replaces
        // for a feature.
        var place = mTargetDriftTransform ? mTargetDriftTransform.Position : JumpDriftUIPos.Position;
        var offset = Vector2.Zero;
        // A feature needs an area above 0 and a position that can be found. For a skill m_dataSO
        // is null and the test is skipped.
        if (m_dataSO is { } row && (row.area <= 0 || !SystemOpenManager.GetTargetPosition(row.area, row.widgetId, ref place, out offset)))
        {
            return false;
        }
        JumpDriftUIPos.Position = place;
        JumpDriftUIPos.LocalPosition = JumpDriftUIPos.LocalPosition with { Z = 0 };
        // The offset is in anchored units, so it is added after the world position has been set.
        JumpDriftUIPos.AnchoredPosition += offset;
        return true;
    }

    private void DriftToTheTarget()
    {
        if (!isFlying)
        {
            return;
        }
        var way = JumpDriftUIPos.AnchoredPosition - JumpDriftUI.AnchoredPosition;
        // Within one unit it counts as arrived, which also keeps the division below away from
        // zero.
        if (way.Length() > 1)
        {
            // Min prevents overshooting: with 10 units left and a step of 17 the factor is 1, and
            // the icon lands exactly. Unscaled time keeps the flight at its speed while a fight is
            // slowed.
            JumpDriftUI.AnchoredPosition += way * Math.Min(1, DRIFT_SPEED * FrameClock.UnscaledDeltaTime / way.Length());
            return;
        }
        // Cleared first, so that later calls do not start the arrival again.
        isFlying = false;
        EndEffects();
        if (m_dataSO != null)
        {
            TownUI.Instance?.ControlSystemOpens(false, m_dataSO.id);
        }
        unlockEffects.Add(PlayThen(m_dataSO != null ? Arrival : SkillArrival, JumpDriftUI, EffectDepth, LongestBurst, GoOn));
    }

    /// <summary>
    /// Unlocks and hides before the broadcast, because the next step may lock or show again and
    /// that has to last.
    /// </summary>
    private void GoOn()
    {
        Guide.finger_move_lock = false;
        Show(false);
        EventDispatcher.Broadcast(GuideManager.EventNames.NextStep);
    }

    /// <summary>
    /// Stops a flight where it is; the timer and the effects are left to ResetUnlocks.
    /// </summary>
    private void HideUnlocks()
    {
        ShowPart("JumpContinueUI", false);
        JumpDriftUI.SceneObject.SetActive(false);
        isFlying = false;
    }

    private void ResetUnlocks()
    {
        IsContinueLock = false;
        // Otherwise the timer could press the button for a step that is gone.
        TimerHeap.DelTimer(skill_open_timer_id);
        EndEffects();
    }

    private void EndEffects()
    {
        unlockEffects.ForEach(static effect => FXSpineManager.Instance.DeleteSpine(effect, false));
        // The ids are forgotten at once, so that none is deleted twice.
        unlockEffects.Clear();
    }
}
