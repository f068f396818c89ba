namespace Game;

/// <summary>Panels of a view on their way to the side.</summary>
public class Slides(BaseUIBehaviour view)
{
    private const float SlideTime = 0.3f;

    private readonly Dictionary<RectTransform, (Routine? Way, float X, Action? Arrived)> slides = [];

    /// <summary>In a hidden view the panel is there at once. Called during a slide it turns it round.</summary>
    public void Slide(RectTransform panel, float x, Action? arrived = null)
    {
        Stop(panel);
        if (!view.SceneObject.ActiveInHierarchy)
        {
            Arrive(panel, x, arrived);
            return;
        }
        var target = panel.AnchoredPosition with { X = x };
        slides[panel] = (view.StartRoutine(Auto.MoveToAnchoredPosition(panel, target, SlideTime, EaseType.Linear, () => Arrive(panel, x, arrived))), x, arrived);
    }

    public void Stop(RectTransform panel)
    {
        if (slides.Remove(panel, out var slide))
        {
            view.StopRoutine(slide.Way);
        }
    }

    /// <summary>Nothing moves on in a hidden view.</summary>
    public void End()
    {
        foreach (var (panel, slide) in slides.ToList())
        {
            Arrive(panel, slide.X, slide.Arrived);
        }
    }

    private void Arrive(RectTransform panel, float x, Action? arrived)
    {
        slides.Remove(panel);
        panel.AnchoredPosition = panel.AnchoredPosition with { X = x };
        arrived?.Invoke();
    }
}
