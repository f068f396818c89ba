namespace Game;

/// <summary>Turns keys and the joystick into the role's movement.</summary>
public partial class XInputManager : Behaviour
{
    /// <summary>False while input must not reach the game.</summary>
    public static bool EnabledLogic { get; set; } = true;
}
