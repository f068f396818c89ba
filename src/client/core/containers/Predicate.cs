namespace Game;

/// <summary>A condition to wait for.</summary>
public delegate bool Predicate();
