namespace Engine;

/// <summary>The capsule that a character fills.</summary>
public sealed class CharacterController : CapsuleCollider;
