using System.Collections;

namespace Game;

/// <summary>A straight piece of a way.</summary>
public class LightLineLoad : BaseUIBehaviour
{
    private const float FadeTime = 0.25f;

    public Way? Way { get; private set; }

    public void Show(Way way, Vector2 from, Vector2 to, LineType look)
    {
        Way = way;
        var rect = (RectTransform)Transform;
        var reach = to - from;
        rect.AnchoredPosition = (from + to) / 2;
        rect.SizeDelta = new Vector2(reach.Length(), rect.SizeDelta.Y);
        rect.LocalEulerAngles = new Vector3(0, 0, MathF.Atan2(reach.Y, reach.X) * 180 / MathF.PI);
        SetLine(look);
    }

    public void SetLine(LineType look) => ResourceManager.SetSprite(FindComponent<Image>("Look"), ResourceManager.GetIconSprite("xian_" + (int)look));

    public void FadeIn() => StartRoutine(Fade());

    private IEnumerator Fade()
    {
        var group = XUtility.AddMissingComponent<CanvasGroup>(SceneObject);
        for (float time = 0; time < FadeTime; time += FrameClock.DeltaTime)
        {
            group.Alpha = time / FadeTime;
            yield return null;
        }
        group.Alpha = 1;
    }
}
