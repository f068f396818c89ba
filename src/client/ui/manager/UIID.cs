using GameData;

namespace Game;

public static class UIID
{
    private static readonly Dictionary<string, int> mNameToID = new();

    /// <summary>The row of a view by its template's name, 0 without one.</summary>
    public static int GetID(string name)
    {
        // The first views open before there are tables.
        if (mNameToID.Count == 0)
        {
            DataReader<UINameTable>.DataList?.ForEach(row => mNameToID[row.name] = row.id);
        }
        return mNameToID.GetValueOrDefault(name);
    }
}
