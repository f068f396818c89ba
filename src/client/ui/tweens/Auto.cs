using System.Collections;

namespace Game;

/// <summary>
/// Eased tweens as routines, in game time. The component that runs one can stop it: then it ends where it is, without its callback.
/// </summary>
public static partial class Auto
{
    /// <param name="target">anchored position and depth</param>
    public static IEnumerator MoveTo(RectTransform trans, Vector3 target, float duration, EaseType ease, Action? callback = null) =>
        MoveTo(trans, target, duration, Ease.FromType(ease), callback);

    public static IEnumerator MoveTo(RectTransform trans, Vector3 target, float duration, Easer ease, Action? callback = null)
    {
        return Run(() => new Vector3(trans.AnchoredPosition, trans.LocalPosition.Z), target, duration, ease, Vector3.Lerp, Place, callback);

        void Place(Vector3 position)
        {
            trans.LocalPosition = trans.LocalPosition with { Z = position.Z };
            trans.AnchoredPosition = new Vector2(position.X, position.Y);
        }
    }

    public static IEnumerator MoveToAnchoredPosition(RectTransform trans, Vector2 target, float duration, EaseType ease, Action? callback = null) =>
        MoveToAnchoredPosition(trans, target, duration, Ease.FromType(ease), callback);

    public static IEnumerator MoveToAnchoredPosition(RectTransform trans, Vector2 target, float duration, Easer ease, Action? callback = null) =>
        Run(() => trans.AnchoredPosition, target, duration, ease, Vector2.Lerp, position => trans.AnchoredPosition = position, callback);

    public static IEnumerator ScaleTo(Transform trans, Vector3 target, float duration, Easer ease) =>
        Run(() => trans.LocalScale, target, duration, ease, Vector3.Lerp, scale => trans.LocalScale = scale);

    public static IEnumerator ColorTo(Image img, Color target, float duration, Easer ease) =>
        Run(() => img.Color, target, duration, ease, Color.Lerp, color => img.Color = color);

    public static IEnumerator Wait(float duration)
    {
        for (; duration > 0; duration -= FrameClock.DeltaTime)
        {
            yield return null;
        }
    }

    public static IEnumerator WaitUntil(Func<bool> predicate)
    {
        while (!predicate())
        {
            yield return null;
        }
    }

    /// <summary>The exact target and the callback come a frame after the last eased value.</summary>
    private static IEnumerator Run<T>(Func<T> get, T target, float duration, Easer ease, Func<T, T, float, T> blend, Action<T> set, Action? callback = null)
    {
        var start = get();
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed = MathF.Min(elapsed + FrameClock.DeltaTime, duration);
            set(blend(start, target, ease(elapsed / duration)));
            yield return null;
        }
        set(target);
        callback?.Invoke();
    }
}
