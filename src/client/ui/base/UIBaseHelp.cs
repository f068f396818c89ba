namespace Game;

/// <summary>Hands data to a view before it opens; the view takes it once.</summary>
public static class UIBaseHelp
{
    private static readonly Dictionary<string, object> dic_UICustomData = new();

    public static void AddCustomData(string strUIName, object oCustomData) => dic_UICustomData[strUIName] = oCustomData;

    public static bool HasCustomData(string strUIName) => dic_UICustomData.ContainsKey(strUIName);

    public static object? GetCustomData(string strUIName)
    {
        dic_UICustomData.Remove(strUIName, out var data);
        return data;
    }
}
