namespace XEngineCommand;

/// <summary>The moment of an animation at which its skill takes effect.</summary>
public class SkillEffectCmd : BaseCommand
{
    public required AnimationEvent args;
}

public class SkillBeginCmd : BaseCommand;

public class UltraSkillCmd : BaseCommand
{
    public string args = "";
}

public class AddSkillCmd : BaseCommand
{
    /// <summary>Index, id and level of each skill, all with commas between.</summary>
    public string skillMessage = "";
}

public class RemoveSkillCmd : BaseCommand
{
    /// <summary>Ids with commas between.</summary>
    public string skillMessage = "";
}

public class ChangeAICmd : BaseCommand
{
    public required AnimationEvent args;
}
