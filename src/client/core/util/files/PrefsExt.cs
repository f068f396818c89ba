/*
 * Passes typed reads and writes on to LocalStorage, converting only booleans.
 */
namespace Game;

/// <summary>Typed values in the local storage. Booleans are stored as 1 and 0.</summary>
public static class PrefsExt
{
    /// <summary>
    /// The default takes the same way as a stored value: true goes in as 1 and compares equal. A
    /// stored number other than 1, such as 2, reads as false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => LocalStorage.GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetBool(string key, bool value) => LocalStorage.SetInt(key, value ? 1 : 0);

    public static int GetIntPrefs(string key) => LocalStorage.GetInt(key);

    public static void SetIntPrefs(string key, int value) => LocalStorage.SetInt(key, value);

    public static string GetStringPrefs(string key) => LocalStorage.GetString(key);

    public static void SetStringPrefs(string key, string value) => LocalStorage.SetString(key, value);
}
