namespace Game;

/// <summary>Marks the button that leaves a view without a cross: <see cref="UIManagerControl.GoBack"/> presses it.</summary>
public class EscapeKey : Behaviour;
