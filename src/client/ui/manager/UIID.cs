using GameData;

namespace Game;

public static class UIID
{
    private static Dictionary<string, int> mNameToID;

    /// <summary>The row of a view by its template's name, 0 without one.</summary>
    public static int GetID(string name)
    {
        if (mNameToID == null)
        {
            mNameToID = new Dictionary<string, int>();
            foreach (var row in DataReader<UINameTable>.DataList)
            {
                mNameToID[row.name] = row.id;
            }
        }
        return mNameToID.GetValueOrDefault(name);
    }
}
