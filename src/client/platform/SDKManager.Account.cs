namespace Game;

public partial class SDKManager
{
    /// <summary>False on a desktop, where players have accounts of the game itself.</summary>
    public bool HasSDK() => GetSDKType() != 0;

    public bool IsLogin() => !HasSDK() || NativeCallTools.Call<bool>("isLogin");

    /// <summary>The answer comes to the callback "login".</summary>
    public void TryLogin()
    {
        if (HasSDK())
        {
            NativeCallTools.Call("login");
        }
    }

    public void Logout()
    {
        if (HasSDK())
        {
            NativeCallTools.Call("exitSDK");
        }
    }

    /// <summary>True when the publisher shows its own question before leaving.</summary>
    public bool ApplicationQuit() => HasSDK() && NativeCallTools.Call<bool>("exitGame");
}
