using System.Globalization;
using GameData;

namespace Game;

/// <summary>
/// Turns stick and keys into the role's steps. Every press of a skill goes through here too, from keys, buttons and the
/// automatic fight, and leaves as one event.
/// </summary>
public class XInputManager : Behaviour
{
    private const string Run = "run";

    /// <summary>The buttons of the fight by their keys.</summary>
    private static readonly (Key Key, int Index)[] SkillKeys =
    [
        (Key.K, 1), (Key.KeypadDivide, 7), (Key.H, 8), (Key.J, 11), (Key.U, 12), (Key.I, 13), (Key.B, 21), (Key.N, 22), (Key.M, 23),
    ];

    /// <summary>Seconds: a held attack strikes again and again, as its button on the screen does.</summary>
    private const float FirstRepeat = 0.15f;
    private const float Repeat = 0.3f;

    /// <summary>The player knows these.</summary>
    private readonly HashSet<int> used = [];

    private readonly bool[] skillState = new bool[SkillKeys.Length];

    /// <summary>Milliseconds for which a press still counts for a combo.</summary>
    private float attackBufferTime = 0.1f;
    private DateTime lastKeyPressedTime;
    private float nextStrike;
    private int preKeyPressedIndex;
    private int curKeyPressedIndex;

    public static XInputManager? Instance { get; private set; }

    /// <summary>False while input must not reach the game.</summary>
    public static bool EnabledLogic { get; set; } = true;

    /// <summary>The player steered in the last frame.</summary>
    public static bool IsDragging { get; set; }

    /// <summary>The player's own role; it enters itself.</summary>
    public ActorParent? Actor { get; set; }

    /// <summary>On the ground plane, where the player steered last.</summary>
    public Vector3 CurrentDragDirection { get; private set; }

    /// <summary>Whoever writes in a field, watches a scene, or has a view before the town steers nothing.</summary>
    public static bool IsBusy => UIManagerControl.Instance.IsFakeHideAllUI || ControlStick.Instance is { Enabled: false }
        || EventSystem.Current?.Selected?.GetComponent<InputField>() != null;

    /// <summary>The player has pressed it before, with whatever role.</summary>
    public bool HasUsed(int index) => used.Contains(index);

    /// <summary>A skill's button went down.</summary>
    /// <param name="isFromUI">by the player's hand, which holds back the automatic fight</param>
    public void OnSkillBtnDown(int index, bool isFromUI)
    {
        (preKeyPressedIndex, curKeyPressedIndex, lastKeyPressedTime) = (curKeyPressedIndex, index, DateTime.Now);
        if (isFromUI)
        {
            used.Add(index);
            SelfAIControlManager.Instance.OnButtonDown();
        }
        EventDispatcher.Broadcast(XInputManagerEvent.PressSkillKey, index, preKeyPressedIndex == index);
    }

    public void OnSkillBtnUp(int index) => SelfAIControlManager.Instance.OnButtonUp();

    /// <summary>The role's blow has come to where another one can follow.</summary>
    public void ComboFramePressSkillKey() => EventDispatcher.Broadcast(
        XInputManagerEvent.PressSkillKeyWithCushionCheck,
        preKeyPressedIndex == curKeyPressedIndex,
        (DateTime.Now - lastKeyPressedTime).TotalMilliseconds <= attackBufferTime);

    public void StartSendPosAndDir() => SetSending(true);

    public void StopSendPosAndDir() => SetSending(false);

    protected override void Awake()
    {
        Instance = this;
        if (DataReader<GlobalParams>.Get("attack_cache_i") is { } row)
        {
            attackBufferTime = float.Parse(row.value, CultureInfo.InvariantCulture);
        }
    }

    protected override void Update()
    {
        if (!EnabledLogic || RTManager.RTIsUI || !MySceneManager.Instance.IsSceneExist || Actor is not { } actor || !actor
            || actor.GetEntity() is not { } entity || entity.IsStatic || entity.IsDizzy || entity.IsWeak
            || entity.IsFusing || entity.IsHitMoving || entity.IsAssault)
        {
            return;
        }
        var tilt = ReadTilt();
        if (tilt != Vector2.Zero)
        {
            Steer(actor, tilt);
        }
        else
        {
            Rest(actor);
        }
        CheckSkillKeyInput();
    }

    /// <summary>The stick waits for a server that lags behind. Keys go before it.</summary>
    private static Vector2 ReadTilt()
    {
        var keys = IsBusy || GuideManager.Instance.instance_time_lock ? Vector2.Zero : new Vector2(Input.GetAxis("Horizontal"), Input.GetAxis("Vertical"));
        return keys != Vector2.Zero ? keys
            : GlobalBattleNetwork.Instance.IsServerEnable ? ControlStick.Direction2ControlStick
            : Vector2.Zero;
    }

    /// <summary>Up is away from the camera.</summary>
    private void Steer(ActorParent actor, Vector2 tilt)
    {
        var right = CamerasMgr.MainCameraRoot.Right;
        CurrentDragDirection = (right * tilt.X + Vector3.Cross(right, Vector3.UnitY) * tilt.Y) with { Y = 0 };
        actor.MovingSpeed = actor.RealMoveSpeed;
        actor.MovingDirection = CurrentDragDirection;
        actor.ApplyMovingDirAsForward();
        if (!IsDragging)
        {
            SelfAIControlManager.Instance.OnBeginDrag();
        }
        if (actor.CanChangeActionTo(Run, true, 0, false))
        {
            StopWalks();
        }
        actor.CastAction(Run);
        IsDragging = true;
    }

    /// <summary>Who takes the reins ends every walk that the game does for him.</summary>
    private static void StopWalks()
    {
        MainTaskManager.Instance.StopDelayed();
        if (EntityWorld.Instance.EntSelf is { IsNavigating: true })
        {
            MainTaskManager.Instance.EndWalk();
        }
        if (RadarManager.Instance.CheckIsNavByRadar())
        {
            RadarManager.Instance.StopNav();
        }
        if (GuildWarManager.Instance.CheckIsNavToMine())
        {
            GuildWarManager.Instance.StopNavToMine();
        }
    }

    private static void Rest(ActorParent actor)
    {
        if (actor.IsClearTargetPosition)
        {
            actor.MovingSpeed = 0;
            if (actor.CurActionStatus.StartsWith(Run, StringComparison.Ordinal))
            {
                actor.CastAction("idle");
            }
            if (IsDragging)
            {
                actor.CheckSendPrecisePosOnReleaseDrag();
            }
        }
        if (IsDragging)
        {
            SelfAIControlManager.Instance.OnFinishDrag();
        }
        IsDragging = false;
    }

    private void CheckSkillKeyInput()
    {
        var isBusy = IsBusy;
        for (var i = 0; i < SkillKeys.Length; i++)
        {
            var (key, index) = SkillKeys[i];
            var isHeld = !isBusy && (Input.GetKey(key) || Input.GetKeyDown(key)) && GuideFocusWidget.LetsPress(index);
            if (isHeld == skillState[i])
            {
                StrikeAgain(index, isHeld);
                continue;
            }
            skillState[i] = isHeld;
            if (isHeld)
            {
                OnSkillBtnDown(index, true);
                nextStrike = FrameClock.Time + FirstRepeat;
            }
            else
            {
                OnSkillBtnUp(index);
            }
        }
    }

    private void StrikeAgain(int index, bool isHeld)
    {
        if (isHeld && index == BattleUIButtonID.BtnAttack && FrameClock.Time >= nextStrike)
        {
            nextStrike = FrameClock.Time + Repeat;
            OnSkillBtnDown(index, false);
        }
    }

    private void SetSending(bool isOn)
    {
        if (Actor is ActorSelf actor && actor)
        {
            actor.EnableSendPos = isOn;
        }
    }
}
