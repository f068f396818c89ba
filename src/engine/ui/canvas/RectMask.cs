namespace Engine;

/// <summary>Cuts everything below the object off at its rectangle.</summary>
public sealed class RectMask : ClipArea;
