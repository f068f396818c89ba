namespace Game;

/// <summary>A part of a model that its animations switch on. It goes off with the action.</summary>
public abstract class BaseUnit : Behaviour
{
    public abstract void OnEnter();

    public abstract void OnExit();
}
