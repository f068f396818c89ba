namespace Engine;

/// <summary>How the network is reached; a carrier's costs the player money.</summary>
public enum NetworkKind
{
    None = 0,
    Carrier = 1,
    LocalArea = 2,
}

/// <summary>What the program can ask about the machine it runs on.</summary>
public static class Device
{
    public static string Model { get; set; } = Environment.MachineName;

    public static string Name => Environment.MachineName;

    public static string OperatingSystem => Environment.OSVersion.VersionString;

    public static int ProcessorCount => Environment.ProcessorCount;

    /// <summary>Megabytes.</summary>
    public static int SystemMemorySize { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>False where the processor draws; known once the window is open.</summary>
    public static bool HasGraphicsCard { get; set; }

    public static bool SupportsImageEffects { get; set; } = true;

    public static bool SupportsRenderTextures { get; set; } = true;

    /// <summary>
    /// Phones tell their kind. Elsewhere a server on this machine is reachable without any network, and the loss of one
    /// shows on its links.
    /// </summary>
    public static NetworkKind Network { get; set; } = NetworkKind.LocalArea;

    /// <summary>The same on every start, another on every machine and account.</summary>
    public static string UniqueId
    {
        get
        {
            const string Key = "Engine.DeviceId";
            if (!LocalStorage.HasKey(Key))
            {
                LocalStorage.SetString(Key, Guid.NewGuid().ToString("N"));
                LocalStorage.Save();
            }
            return LocalStorage.GetString(Key);
        }
    }
}
