namespace Game;

public partial class SDKManager
{
    /// <summary>False on a desktop, where players have accounts of the game itself.</summary>
    public bool HasSDK() => GetSDKType() != 0;

    public bool IsLogin() => !HasSDK() || NativeCallTools.Call<bool>("isLogin");

    /// <summary>The two whose login is by WeChat or QQ.</summary>
    public bool IsAndroidYSDK() => GetSDKType() is 23 or 25;

    /// <summary>The publisher has pages on which players change their account.</summary>
    public bool IsUserCenterOn() => IsAndroidYSDK() || GetSDKType() is 59 or 802 or 852 or 807 or 815;

    public void TryLogin()
    {
        if (HasSDK())
        {
            Login(LoginManager.Instance.OnGetLoginResp, 0);
        }
    }

    /// <param name="type">1 by WeChat, 2 by QQ, 0 as the publisher likes</param>
    public void Login(OnSDKResultCallback callback, int type)
    {
        RegisterCallback("login", callback);
        NativeCallTools.Call("login", type);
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
