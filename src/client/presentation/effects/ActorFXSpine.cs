/*
 * Plays the animations named in _dataSpine.anim, a list split at semicolons, through a
 * SkeletalEffectPlayer. With the fields filled from outside, PlaySpine starts the first name;
 * AwakeSelf must have subscribed before, or nothing moves on. Each Completed event advances
 * _animIndex until the list is used up and FXFinished reports the end. Unless the last picture
 * stays, FXSpineManager is then told to delete the effect. PoolRecycle clears the state and a
 * moment later reuses or destroys the object.
 */
using GameData;

namespace Game;

/// <summary>A playing effect of a view: its animations one after another, drawn only while the view shows its effects.</summary>
public class ActorFXSpine : Actor
{
    /// <summary>From this depth on an effect lies above all views and is always drawn.</summary>
    private const int AlwaysDrawnDepth = 14000;

    [NotSaved] public int _uid;
    [NotSaved] public FXSpine? _dataSpine;
    [NotSaved] public string _uibase;
    [NotSaved] public int _depth;
    [NotSaved] public bool _stencilMask;

    private SkeletalEffectPlayer m_skeletonAnimation;

    /// <summary>Whether the view shows its effects.</summary>
    private bool _isEnableRender = true;
    private int _animIndex;

    public bool IsFXFinished { get; private set; }

    public Action? _finishCallback { get; set; }

    /// <summary>
    /// Looked up on first use; as long as the result is null, the next access searches again.
    /// </summary>
    public SkeletalEffectPlayer _skeletonAnimation => m_skeletonAnimation ??= GetComponent<SkeletalEffectPlayer>()!;

    /// <summary>Before the object is switched on.</summary>
    public void AwakeSelf()
    {
        IsFXFinished = false;
        AddListener();
    }

    public void PlaySpine()
    {
        if (!_skeletonAnimation || _dataSpine == null)
        {
            Log.Error(_dataSpine == null ? "_dataSpine is null" : "_skeletonAnimation is null");
            // Ends the play although nothing was shown, so that a waiting callback still runs;
            // with _dataSpine null the effect is deleted as well.
            FXFinished(true);
            return;
        }
        OnResetSpineRendering();
        _animIndex = 0;
        PlayAnimation();
    }

    /// <summary>
    /// With two names, indexes 0 and 1 play in turn; the second completion makes _animIndex 2,
    /// equal to the length, and the play ends.
    /// </summary>
    public void PlayAnimation()
    {
        var names = _dataSpine!.anim.Split(';');
        if (_animIndex < names.Length)
        {
            _skeletonAnimation.Play(names[_animIndex], Isloop(names[_animIndex]));
            return;
        }
        FXFinished(true);
    }

    public static bool Isloop(string name) => name.Contains("idle");

    /// <summary>The end of a play, once. An effect that stays on its last picture waits for its owner to delete it.</summary>
    public void FXFinished(bool isCallback)
    {
        if (IsFXFinished)
        {
            return;
        }
        // Set before the callback and DeleteSpine, so that a call to FXFinished from within either
        // returns at once.
        IsFXFinished = true;
        var callback = _finishCallback;
        if (isCallback && callback != null)
        {
            _finishCallback = null;
            callback();
        }
        if (_dataSpine is not { stayLastFrame: not 0 })
        {
            FXSpineManager.Instance.DeleteSpine(_uid, true);
        }
    }

    /// <summary>Back to the pool in a moment: whoever is in the middle of this effect may still look at it.</summary>
    public void PoolRecycle()
    {
        ResetAll();
        SceneObject.SetActive(false);
        TimerHeap.AddTimer(1, 0, () =>
        {
            if (!this || !SceneObject)
            {
                return;
            }
            if (!Enabled)
            {
                Destroy(SceneObject);
            }
            else if (ClientApp.Instance)
            {
                Reuse();
            }
        });
    }

    public void ResetAll()
    {
        // Unsubscribed before Clear, so that nothing Clear raises can start the next animation.
        // IsFXFinished keeps its value until AwakeSelf.
        RemoveListener();
        if (_skeletonAnimation)
        {
            _skeletonAnimation.Clear();
            _skeletonAnimation.IsShown = true;
        }
        (_uid, _dataSpine, _depth, _uibase) = (0, null, 0, "");
        _finishCallback = null;
        _isEnableRender = true;
    }

    public bool IsRendererAlways() => _depth >= AlwaysDrawnDepth;

    protected override void Awake() => XUtility.AddMissingComponent<IgnoreCanvasRaycast>(SceneObject);

    protected override void OnDestroy()
    {
        RemoveListener();
        base.OnDestroy();
    }

    private void AddListener()
    {
        // A second AwakeSelf without a reset would otherwise subscribe twice, and each completion
        // would skip an animation.
        RemoveListener();
        if (_skeletonAnimation is { } player)
        {
            player.Completed += HandleComplete;
        }
        EventDispatcher.AddListener(UIManagerControl.EventNames.ResetSpineRendering, OnResetSpineRendering);
        EventDispatcher.AddListener(UIManagerControl.EventNames.FakeHideAllUI, Render);
    }

    private void RemoveListener()
    {
        if (_skeletonAnimation is { } player)
        {
            player.Completed -= HandleComplete;
        }
        EventDispatcher.RemoveListener(UIManagerControl.EventNames.ResetSpineRendering, OnResetSpineRendering);
        EventDispatcher.RemoveListener(UIManagerControl.EventNames.FakeHideAllUI, Render);
    }

    private void HandleComplete(string name)
    {
        _animIndex++;
        PlayAnimation();
    }

    private void OnResetSpineRendering()
    {
        // Without a view name, or at an always-drawn depth, the flag keeps its last value, which
        // is true after ResetAll.
        if (!string.IsNullOrEmpty(_uibase) && !IsRendererAlways())
        {
            _isEnableRender = UIManagerControl.Instance.IsShowSpine(_uibase);
        }
        Render();
    }

    /// <summary>
    /// Fake hiding is read live and not stored in _isEnableRender, so the view's own choice still
    /// holds once the hiding ends.
    /// </summary>
    private void Render() =>
        _skeletonAnimation.IsShown = IsRendererAlways() || (_isEnableRender && !UIManagerControl.Instance.IsFakeHideAllUI);
}
