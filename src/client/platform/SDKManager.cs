using System.Text.Json;

namespace Game;

/// <summary>Speaks to the publisher's SDK on the phone, and tells the one who asked what it answers.</summary>
public partial class SDKManager
{
    private static readonly Dictionary<int, string> sdkNameMap = new()
    {
        [0] = "practice",
        [999] = "test",
        [10003] = "test_ios",
    };

    /// <summary>A small number for each channel; those without one count as 0.</summary>
    private static readonly Dictionary<int, int> sdkKeyMap = [];

    private readonly Dictionary<string, OnSDKResultCallback> m_callbacks = [];

    public static SDKManager Instance { get; } = new();

    /// <summary>The distribution channel's number; 0 without an SDK.</summary>
    public int GetSDKType() => NativeCallTools.Call<int>("getSDKType");

    public string? GetSDKName() => sdkNameMap.GetValueOrDefault(GetSDKType());

    public int GetSDKKey() => sdkKeyMap.GetValueOrDefault(NativeCallTools.Call<int>("getSDKType"));

    public bool isOBBAvailable() => GetSDKType() is 802 or 805 or 0;

    /// <summary>The callback gets every later answer under the tag; there is one for each.</summary>
    public void RegisterCallback(string tag, OnSDKResultCallback callback) => m_callbacks[tag] = callback;

    /// <summary>The phone side's one entry: {"callbackType": tag, "code": number, "data": text}.</summary>
    public void OnSDKCallback(string jsonstr)
    {
        using var message = JsonDocument.Parse(jsonstr);
        var tag = message.RootElement.GetProperty("callbackType").GetString() ?? "";
        if (m_callbacks.GetValueOrDefault(tag) is { } callback)
        {
            callback((SDKStatusCode)message.RootElement.GetProperty("code").GetInt32(), message.RootElement.GetProperty("data").GetString());
        }
    }
}
