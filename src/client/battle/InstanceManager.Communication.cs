namespace Game;

/// <summary>Who reckons the running fight.</summary>
public static partial class InstanceManager
{
    public static CommunicationType CurrentCommunicationType { get; set; } = CommunicationType.None;

    public static bool IsServerBattle => CurrentCommunicationType == CommunicationType.Server;

    /// <summary>The client reckons it, whoever makes those who fight.</summary>
    public static bool IsLocalBattle => CurrentCommunicationType is CommunicationType.Client or CommunicationType.Mixed;

    /// <summary>The server makes those who fight, and their waves.</summary>
    public static bool IsServerCreate => CurrentCommunicationType is CommunicationType.Mixed or CommunicationType.Server;

    public static bool IsClientCreate => CurrentCommunicationType == CommunicationType.Client;
}

public enum CommunicationType
{
    /// <summary>In town.</summary>
    None = -1,
    Client = 0,
    Server = 1,
    Mixed = 2,

    /// <summary>Mixed, with blows that the server doesn't hear of.</summary>
    MixedEx = 3,
}
