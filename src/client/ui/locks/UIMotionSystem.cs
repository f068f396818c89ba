using GameData;

namespace Game;

/// <summary>Views that move in or out lock the interface until the last one has arrived.</summary>
public static class UIMotionSystem
{
    public static bool IsUIMotionSystemOn = true;

    public static bool IsLock { get; set; }

    public static int GetUIID(string uiName) => DataReader<UINameTable>.DataList.Find(row => row.name == uiName)?.id ?? -1;

    /// <summary>No view has an animation of its own for being switched.</summary>
    public static UISwitchAnim? GetAnim(string uiName) => null;
}

/// <summary>The names of the views that are moving.</summary>
public class UIMotionsCounter
{
    private static UIMotionsCounter instance;

    public readonly List<string> listMotions = new();

    public static UIMotionsCounter Instance => instance ??= new UIMotionsCounter();

    public void Begin(string name)
    {
        UIMotionSystem.IsLock = true;
        if (!listMotions.Contains(name))
        {
            listMotions.Add(name);
        }
    }

    public void End(string name)
    {
        listMotions.Remove(name);
        if (listMotions.Count == 0)
        {
            UIMotionSystem.IsLock = false;
        }
    }
}
