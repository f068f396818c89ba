namespace Game;

/// <summary>Who runs a fight.</summary>
public enum CommunicationType
{
    /// <summary>In town.</summary>
    None = -1,

    /// <summary>The client alone.</summary>
    Client = 0,

    Server = 1,

    /// <summary>The server makes the entities, the client reckons and reports.</summary>
    Mixed = 2,

    /// <summary>The same with fewer reports.</summary>
    MixedEx = 3,
}
