namespace Game;

/// <summary>
/// Compares two versions of four numbers: force update, code, split package, patch.
/// Each question looks at its own number only.
/// </summary>
public static class VersionManager
{
    private static string m_clientVersion;
    private static string m_serverVersion;
    private static int[] m_clientVersions;
    private static int[] m_serverVersions;

    public static string CurrentVersion
    {
        get => m_clientVersion;
        set => m_clientVersions = Parse(m_clientVersion = value);
    }

    public static string ServerVersion
    {
        get => m_serverVersion;
        set => m_serverVersions = Parse(m_serverVersion = value);
    }

    public static bool IsForceUpdateNeeded() => IsOlder(0);

    public static bool IsCodeUpdateNeeded() => IsOlder(1);

    public static bool IsSplitPackageUpdateNeeded() => IsOlder(2);

    public static bool IsPatchUpdateNeeded() => IsOlder(3);

    private static bool IsOlder(int position) => m_clientVersions[position] < m_serverVersions[position];

    private static int[] Parse(string version) => Array.ConvertAll(version.Split('.'), int.Parse);
}
