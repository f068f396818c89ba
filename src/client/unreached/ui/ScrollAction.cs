namespace Game;

/// <summary>Shows an image while the scroll view beside it is dragged.</summary>
public class ScrollAction : Behaviour, IBeginDrag, IEndDrag
{
    public Image scrollImage;

    public void OnBeginDrag(PointerEvent e) => scrollImage.Enabled = true;

    public void OnEndDrag(PointerEvent e) => scrollImage.Enabled = false;
}
