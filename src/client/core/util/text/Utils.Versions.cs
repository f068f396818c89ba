using System.Globalization;

namespace Game;

public static partial class Utils
{
    /// <summary>-1, 0 or 1 as the first version is older, equal or newer.</summary>
    public static int CompareVersion(string a, string b) => SwitchVersion(a).CompareTo(SwitchVersion(b));

    /// <summary>The first three parts as one number: "1.2.3" becomes 1002003. What is no version becomes 0, with an error in the log.</summary>
    public static int SwitchVersion(string versionStr)
    {
        try
        {
            return int.Parse(GetVersionString(versionStr.Split('.')), NumberStyles.None, CultureInfo.InvariantCulture);
        }
        catch (Exception e)
        {
            Log.Error($"版本[{versionStr}]转换失败!\n{e}");
            return 0;
        }
    }

    /// <summary>The parts from an index to the third, three digits each.</summary>
    public static string GetVersionString(string[] versionStr, int index = 0, string version = "")
    {
        for (; index <= 2; index++)
        {
            version += FixNumber(versionStr.ElementAtOrDefault(index) ?? "");
        }
        return version;
    }

    /// <summary>Zeros in front up to the length.</summary>
    public static string FixNumber(string ver, int len = 3) => ver.PadLeft(len, '0');
}
