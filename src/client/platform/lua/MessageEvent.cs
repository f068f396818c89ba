namespace Game;

/// <summary>What scripts tell each other.</summary>
public static class MessageEvent
{
    private static readonly Dictionary<string, List<LuaCallBack>> m_LuaEventDic = [];

    public delegate void LuaCallBack(string strfunname, object? data);

    /// <summary>The same callback may stand there twice, and is then called twice.</summary>
    public static void X_AddListener(string key, LuaCallBack callBack, bool bBreakModel = false)
    {
        if (!m_LuaEventDic.TryGetValue(key, out var callbacks))
        {
            m_LuaEventDic[key] = callbacks = [];
        }
        callbacks.Add(callBack);
    }

    public static void X_RemoveListener(string key, LuaCallBack callBack)
    {
        if (!m_LuaEventDic.TryGetValue(key, out var callbacks))
        {
            Log.Info("remove wrong no key");
            return;
        }
        callbacks.Remove(callBack);
        if (callbacks.Count == 0)
        {
            m_LuaEventDic.Remove(key);
        }
    }

    public static void X_BroadCast(string key, object? obj)
    {
        if (!m_LuaEventDic.TryGetValue(key, out var callbacks))
        {
            Log.Info("broadcast wrong no key");
            return;
        }
        foreach (var callBack in callbacks.ToArray())
        {
            callBack(key, obj);
        }
    }
}
