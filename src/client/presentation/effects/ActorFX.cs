using GameData;

namespace Game;

/// <summary>
/// An effect in the world. It ends by itself when all its parts are over, or at the time that it was given, and waits in
/// its pool to be played again.
/// </summary>
public class ActorFX : Actor
{
    /// <summary>Kinds of effects that begin at a node of their host and don't go with it.</summary>
    public const int StaysAtMount = 3;

    /// <summary>Metres a second that it gains every second on its way to a target.</summary>
    private const float Acceleration = 2;

    /// <summary>Flies to its host in place of sticking to it.</summary>
    public bool IsFollowTarget;

    /// <summary>Its animations go on until somebody ends it.</summary>
    public bool IsAnimLoop;

    private readonly List<Animator> animators = [];
    private readonly List<EffectPart> parts = [];
    private readonly List<Delay> delays = [];
    private readonly List<FXLOD> optionalParts = [];
    private Action? finishCallback;
    private Action<Actor, XPoint, ActorParent>? bulletCallback;
    private AudioPlayer? audioPlayer;
    private uint endTimer;
    private int bulletLifeLeft;
    private float partsTime;
    private float animatorsTime;

    /// <summary>One of its sheets of pictures begins again and again.</summary>
    private bool isEndless;

    /// <summary>Animations that have told their end in this play.</summary>
    private int animatorDoneNum;
    private float aliveTime;
    private float flightSpeed;
    private float speed;
    private float frameRate;
    private bool isCollected;
    private bool isEndingItself;
    private bool isSyncNode;

    public int uid { get; private set; }

    public Fx Row { get; private set; } = null!;

    /// <summary>The node that it stays on; null for none.</summary>
    public Transform? Host { get; private set; }

    /// <summary>Whom it is played on.</summary>
    public Transform? HostRoot { get; private set; }

    public bool IsFXFinished { get; private set; } = true;

    /// <summary>Goes on when its action ends, and isn't slowed down with it.</summary>
    public bool OnlyKilledBySuicide { get; private set; }

    /// <summary>Hits that a bullet still survives.</summary>
    public int bulletLife
    {
        get => bulletLifeLeft;
        set
        {
            bulletLifeLeft = value;
            if (value == 0)
            {
                FXFinished();
            }
        }
    }

    public float Scale
    {
        get => Transform.LocalScale.X;
        set => Transform.LocalScale = new Vector3(value);
    }

    // A play is made of these calls, in this order.

    public void AwakeSelf(int playId, Fx row, bool isLow)
    {
        (uid, Row, IsFXFinished, OnlyKilledBySuicide) = (playId, row, false, false);
        if (!isCollected)
        {
            Collect();
        }
        optionalParts.ForEach(part => part.Init(isLow));
    }

    public void SetHost(Transform? root, Transform? mount, bool isFollowing) => (HostRoot, Host, isSyncNode) = (root, mount, isFollowing);

    public void SetPlay(float baseSpeed, float scale, float rate)
    {
        (speed, Scale) = (baseSpeed, scale);
        SetFrameRate(rate);
    }

    public void SetBullet(int life, Action<Actor, XPoint, ActorParent>? callback) => (bulletLifeLeft, bulletCallback) = (life, callback);

    /// <param name="time">milliseconds; 0: until all its parts are over</param>
    public void Begin(int time, Action? callback)
    {
        (finishCallback, isEndingItself, aliveTime, flightSpeed, animatorDoneNum) = (callback, time <= 0, 0, 0, 0);
        if (time > 0)
        {
            endTimer = TimerHeap.AddTimer((uint)time, 0, FXFinished);
        }
        SceneObject.SetActive(true);
    }

    /// <summary>The end of a play, once.</summary>
    public void FXFinished()
    {
        if (IsFXFinished)
        {
            return;
        }
        IsFXFinished = true;
        TimerHeap.DelTimer(endTimer);
        SceneObject.SetActive(false);
        foreach (var delay in delays)
        {
            delay.Cancel();
            delay.SceneObject.SetActive(delay.SceneObject != SceneObject);
        }
        FXManager.Instance.DeleteFX(uid);
        Reuse();
        var callback = finishCallback;
        (finishCallback, bulletCallback, Host, HostRoot) = (null, null, null, null);
        callback?.Invoke();
    }

    public void SetFrameRate(float rate)
    {
        if (OnlyKilledBySuicide)
        {
            return;
        }
        frameRate = speed * rate;
        animators.ForEach(animator => animator.Speed = frameRate);
        parts.ForEach(part => part.PlaybackSpeed = frameRate);
    }

    public void ChangeLayer(string layer) => LayerSystem.SetGameObjectLayer(SceneObject, layer, LayerSystem.IgnoreLayerType.None);

    public AudioPlayer GetAudioPlayer()
    {
        audioPlayer ??= XUtility.AddMissingComponent<AudioPlayer>(SceneObject);
        audioPlayer.RoleId = InstanceId;
        return audioPlayer;
    }

    // What the parts of the effect tell.

    public void OnAllActionStart()
    {
    }

    public void OnAllActionEnd() => animatorDoneNum++;

    public void OnAllImmune()
    {
        SetFrameRate(1);
        OnlyKilledBySuicide = true;
        Transform.SetParent(FXPool.Instance.Root);
    }

    public override void OnAudioEvent(AudioEventCmd cmd) => SoundManager.Instance?.PlayPlayer(GetAudioPlayer(), cmd.args.IntParameter);

    public void OnAllTriggerEnter(ActorCollider other)
    {
        if (other.Actor is { } target && target)
        {
            bulletCallback?.Invoke(this, new XPoint(target.FixTransform), target);
        }
    }

    public void OnAllTriggerExit(ActorCollider other)
    {
    }

    protected override void Update()
    {
        if (IsFXFinished)
        {
            return;
        }
        aliveTime += FrameClock.DeltaTime * frameRate;
        if (isEndingItself && IsOver())
        {
            FXFinished();
        }
        else if (isSyncNode && Host is { } host && host)
        {
            SyncNode(host);
        }
    }

    protected override void OnDestroy()
    {
        IsFXFinished = true;
        TimerHeap.DelTimer(endTimer);
        FXManager.Instance.DeleteFX(uid);
        base.OnDestroy();
    }

    /// <summary>Once for each object: its parts never change.</summary>
    private void Collect()
    {
        isCollected = true;
        SceneObject.GetComponentsInChildren(true, animators);
        SceneObject.GetComponentsInChildren(true, parts);
        SceneObject.GetComponentsInChildren(true, delays);
        SceneObject.GetComponentsInChildren(true, optionalParts);
        if (SceneObject.Layer != LayerSystem.NameToLayer(LayerSystem.Layers.Gear))
        {
            ChangeLayer(LayerSystem.Layers.FX);
        }
        foreach (var particles in parts.OfType<ParticleSystem>())
        {
            particles.MaxParticles = Math.Min(particles.MaxParticles, GameLevelManager.GameLevelVariable.FXMaxParticles);
        }
        animators.ForEach(AddReceiver);
        GetComponentsInChildren<Collider>(true).ForEach(AddReceiver);
        var sheets = GetComponentsInChildren<FXSequenceFrames>(true);
        isEndless = sheets.Exists(static sheet => sheet.IsLoop);
        partsTime = delays.ConvertAll(delay => DelayOf(delay.Transform))
            .Concat(sheets.Select(sheet => DelayOf(sheet.Transform) + sheet.LoopTime))
            .DefaultIfEmpty()
            .Max();
        animatorsTime = animators.Select(animator => DelayOf(animator.Transform) + (animator.Controller?.Clips.FirstOrDefault()?.Length ?? 0)).DefaultIfEmpty().Max();
    }

    private static void AddReceiver(Component part) => XUtility.AddMissingComponent<FXEventReceiver>(part.SceneObject);

    /// <summary>Seconds after the start until a node shows. The root's own delay comes before.</summary>
    private float DelayOf(Transform node)
    {
        var sum = 0f;
        for (var at = node; at != null && at != Transform; at = at.Parent)
        {
            sum += at.GetComponent<Delay>()?.delayTime ?? 0;
        }
        return sum;
    }

    private bool IsOver() => !IsAnimLoop
        && !isEndless
        && aliveTime >= partsTime
        && (animatorDoneNum >= animators.Count || aliveTime >= animatorsTime)
        && !parts.Exists(static part => part.SceneObject.ActiveInHierarchy && part.IsAlive);

    private void SyncNode(Transform host)
    {
        if (!IsFollowTarget)
        {
            Transform.Position = host.Position;
            return;
        }
        flightSpeed += Acceleration * FrameClock.DeltaTime;
        var (way, pace) = (host.Position - Transform.Position, flightSpeed * FrameClock.DeltaTime);
        if (way.Length() > pace)
        {
            Transform.Position += Vector3.Normalize(way) * pace;
            return;
        }
        Transform.Position = host.Position;
        if (HostRoot is { } root && root && root.GetComponent<ActorParent>() is { } target)
        {
            bulletCallback?.Invoke(this, new XPoint(Transform), target);
        }
    }
}
