/*
 * Plays a press and a release animation on its object and hands clicks to onClickCustom, with the
 * same input lock and sound as ButtonCustom. The lock is asked only for the click, so the
 * animations also run while input is locked.
 */
namespace Game;

/// <summary>A click target that shrinks under the finger.</summary>
public class ButtonCustom_Scale : Behaviour, IPointerDown, IPointerUp, IPointerClick
{
    public ButtonCustom.VoidDelegateObj onClickCustom;

    private Animator animator;

    public virtual void OnPointerDown(PointerEvent e) => Play("ButtonScaleOnPointerDown");

    public virtual void OnPointerUp(PointerEvent e) => Play("ButtonScaleOnPointerUp");

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (UIStateSystem.IsEventSystemLock(false))
        {
            return;
        }
        if (onClickCustom != null)
        {
            SoundManager.PlayUI(SceneObject);
            onClickCustom(SceneObject);
        }
        UIStateSystem.LockOfClickInterval(0);
    }

    protected override void Awake() => animator = GetComponent<Animator>()!;

    private void Play(string state)
    {
        // An object without an animator or controller stays still, but its clicks work.
        if (animator != null && animator.Controller != null)
        {
            animator.Play(state, 0);
        }
    }
}
