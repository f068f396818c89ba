namespace Game;

/// <summary>Activities on the server that several servers share.</summary>
public partial class KuaFuActivityManager
{
    public static KuaFuActivityManager Instance { get; } = new();

    /// <summary>The role is signed in there.</summary>
    public bool IsInKuaFu { get; set; }
}
