namespace Game;

/// <summary>What the publisher's part of the phone knows and does.</summary>
public static partial class NativeCallManager
{
    private static (INativeObject? Activity, int Type) channel;

    /// <summary>The developers' panel tries the publisher's SDK without the game: the channel is asked anew each time.</summary>
    public static bool m_isTest;

    /// <summary>The distribution channel. It doesn't change while the game runs.</summary>
    public static int GetSDKType()
    {
        if (m_isTest || channel.Activity != NativeCallTools.Activity)
        {
            channel = (NativeCallTools.Activity, NativeCallTools.Call<int>("getSDKType"));
        }
        return channel.Type;
    }

    public static void CallSdkApi(string apiName, params object?[] args)
    {
        Log.Info("CallSdkApi: " + apiName);
        NativeCallTools.Call(apiName, args);
    }

    public static T? CallSdkApi<T>(string apiName, params object?[] args) => NativeCallTools.Call<T>(apiName, args);

    public static bool GetIsLogin() => NativeCallTools.Call<bool>("isLogin");

    /// <summary>True when the publisher shows its own question before leaving.</summary>
    public static bool ApplicationQuitSDK() => NativeCallTools.Call<bool>("applicationQuit");

    // For payments in one maker's store.

    public static string getHWAppID() => AskStore("getHWAppID");

    public static string getHWMerchantID() => AskStore("getHWMerchantID");

    /// <summary>Unread news.</summary>
    public static int GetVelkoraNewsPointNum() => NativeCallTools.Call<int>("VelkoraNewsPointNum");

    private static string AskStore(string method) =>
        SDKManager.Instance.GetSDKType() is 804 or 808 ? NativeCallTools.Call<string>(method) ?? "" : "";
}
