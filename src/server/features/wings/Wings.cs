namespace Practice;

public sealed class WornWing
{
    /// <summary>A row of the wings; 0 for none.</summary>
    public int Wing { get; set; }

    /// <summary>Of the wing that grows.</summary>
    public int Level { get; set; } = 1;
    public bool IsHidden { get; set; }
}

/// <summary>The wings of a role are seen by everybody.</summary>
public sealed class Wings : IFeature
{
    public void Register(Answers on) => on.Looks += (role, look) =>
    {
        var worn = role.Own<WornWing>();
        (look.wingId, look.wingLv, look.wingHidden) = (worn.Wing, worn.Level, worn.IsHidden || worn.Wing == 0);
    };
}
