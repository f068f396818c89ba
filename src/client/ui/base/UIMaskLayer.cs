namespace Game;

/// <summary>Covers the whole screen, whatever its shape.</summary>
public class UIMaskLayer : Behaviour
{
    protected override void Start()
    {
        if (Transform is RectTransform rect)
        {
            UIConst.GetRealScreenSize(out var width, out var height);
            rect.SizeDelta = new Vector2(width, height);
        }
    }
}
