using GameData;

namespace Game;

/// <summary>A playing effect of a view: its animations one after another, drawn only while the view shows its effects.</summary>
public class ActorFXSpine : Behaviour
{
    /// <summary>From this depth on an effect lies above all views and is always drawn.</summary>
    private const int AlwaysDrawnDepth = 14000;

    [NotSaved] public int _uid;
    [NotSaved] public FXSpine _dataSpine;
    [NotSaved] public string _uibase;
    [NotSaved] public int _depth;
    [NotSaved] public Action _finishCallback;

    private SkeletalEffectPlayer player;
    private string[] animations;
    private int _animIndex;

    public void PlaySpine()
    {
        OnResetSpineRendering();
        animations = _dataSpine.anim.Split(';');
        _animIndex = 0;
        PlayAnimation();
    }

    public void FXFinished(bool isCallback)
    {
        var callback = _finishCallback;
        _finishCallback = null;
        if (isCallback)
        {
            callback?.Invoke();
        }
    }

    protected override void Awake()
    {
        player = GetComponent<SkeletalEffectPlayer>();
        player.Completed += _ => HandleComplete();
        EventDispatcher.AddListener(UIManagerControl.EventNames.ResetSpineRendering, OnResetSpineRendering);
        EventDispatcher.AddListener(UIManagerControl.EventNames.FakeHideAllUI, OnResetSpineRendering);
    }

    protected override void OnDestroy()
    {
        EventDispatcher.RemoveListener(UIManagerControl.EventNames.ResetSpineRendering, OnResetSpineRendering);
        EventDispatcher.RemoveListener(UIManagerControl.EventNames.FakeHideAllUI, OnResetSpineRendering);
    }

    private void HandleComplete()
    {
        _animIndex++;
        PlayAnimation();
    }

    /// <summary>An animation with "idle" in its name goes on until the effect is deleted.</summary>
    private void PlayAnimation()
    {
        if (_animIndex < animations.Length)
        {
            player.Play(animations[_animIndex], animations[_animIndex].Contains("idle"));
            return;
        }
        FXFinished(true);
        if (_dataSpine.stayLastFrame == 0)
        {
            FXSpineManager.Instance.DeleteSpine(_uid, true);
        }
    }

    private void OnResetSpineRendering() => player.Enabled = _depth >= AlwaysDrawnDepth
        || (!UIManagerControl.Instance.IsFakeHideAllUI && (string.IsNullOrEmpty(_uibase) || UIManagerControl.Instance.IsShowSpine(_uibase)));
}
