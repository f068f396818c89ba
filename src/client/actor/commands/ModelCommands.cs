/*
 * Carries the orders that change which parts, textures and weapon slots a model shows;
 * CommandCenter picks the handler by the command's exact class.
 */
namespace XEngineCommand;

// What a model shows of itself.

public class ActivePartCmd : BaseCommand
{
    public required AnimationEvent args;
}

public class DeactivePartCmd : BaseCommand
{
    public required AnimationEvent args;
}

public class ShowTextureCmd : BaseCommand
{
    public string textureNames = "";
}

public class HideTextureCmd : BaseCommand
{
    public string textureNames = "";
}

public class ChangeWeaponSlotCmd : BaseCommand
{
    public string slot_name = "";
}

/// <summary>
/// Inherits slot_name only; a handler of the base command isn't run for it.
/// </summary>
public class ChangeWeaponSlotWithoutChangePositionCmd : ChangeWeaponSlotCmd;

public class ChangeWeaponSlotWithoutChangePositionOverCmd : BaseCommand;
