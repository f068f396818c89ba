namespace Game;

/// <summary>One place in the town radar's list.</summary>
/// <param name="name">The id of its text.</param>
public readonly record struct RadarItemMessage(int scene, int name, int sortWeight);
