namespace Game;

/// <summary>Effects around elements of the town that draw the eye.</summary>
public static class Attention
{
    private const int Usual = 610;
    private const int Depth = 2001;

    /// <param name="effect">its number while it plays, else 0</param>
    public static void Draw(
        ref int effect, bool isOn, Transform host, int template = Usual, int depth = Depth, float x = 0, float y = 0, float scale = 1)
    {
        if (isOn)
        {
            effect = FXSpineManager.Instance.ReplaySpine(effect, template, host, "TownUI", depth, xOffset: x, yOffset: y, xScale: scale, yScale: scale);
        }
        else
        {
            End(ref effect);
        }
    }

    public static void End(ref int effect)
    {
        if (effect > 0)
        {
            FXSpineManager.Instance.DeleteSpine(effect, true);
            effect = 0;
        }
    }
}
