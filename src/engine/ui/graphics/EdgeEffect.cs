namespace Engine;

/// <summary>Copies of the picture behind it, moved and in one colour.</summary>
public abstract class EdgeEffect : GraphicEffect
{
    [Saved] private Color effectColor = new(0, 0, 0, 0.5f);
    [Saved] private Vector2 effectDistance = new(1, -1);

    public Color EffectColor
    {
        get => effectColor;
        set
        {
            effectColor = value;
            MarkGraphic();
        }
    }

    public Vector2 EffectDistance
    {
        get => effectDistance;
        set
        {
            effectDistance = value;
            MarkGraphic();
        }
    }
}
