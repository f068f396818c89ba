namespace Game;

/// <summary>Drives a view and listens for it, until the view lets it go.</summary>
public interface IPresenter
{
    void ReleaseSelf();
}
