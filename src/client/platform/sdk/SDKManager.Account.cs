namespace Game;

/// <summary>The player's account with the publisher.</summary>
public sealed partial class SDKManager
{
    private const int SwitchTitle = 530473;
    private const int SwitchQuestion = 530475;
    private const int Cancel = 50742;
    private const int Confirm = 621599;

    public bool IsLogin() => !HasSDK() || NativeCallManager.GetIsLogin();

    public void TryLogin()
    {
        if (!HasSDK() || (GetSDKType() == 807 && IsLogin()))
        {
            return;
        }
        Login(LoginManager.Instance.OnGetLoginResp, 0);
        if (IsAndroidYSDK() && !IsLogin())
        {
            LoginPanel.Instance?.ShowLoginSDK(true);
        }
    }

    /// <param name="type">1 by WeChat, 2 by QQ, 0 as the publisher likes</param>
    public void Login(OnSDKResultCallback callback, int type)
    {
        RegisterCallback(SDKConstants.Login, callback);
        NativeCallManager.CallSdkApi(SDKConstants.Login, type);
    }

    public void Logout()
    {
        if (HasSDK())
        {
            NativeCallManager.CallSdkApi(SDKConstants.Logout);
        }
    }

    /// <summary>Asks whether to go back to the login, with another account.</summary>
    public static void AskToSwitchAccount() => DialogBoxUIViewModel.Instance.ShowAsOKCancel(
        Words.Of(SwitchTitle),
        Words.Of(SwitchQuestion),
        null,
        static () =>
        {
            ClientApp.Instance.ReInit();
            Instance.Logout();
        },
        Words.Of(Cancel),
        Words.Of(Confirm));

    /// <summary>True when the publisher shows its own question before leaving.</summary>
    public bool ApplicationQuit() => HasSDK() && NativeCallManager.ApplicationQuitSDK();

    private static void OnLogoutResp()
    {
        if (UIManagerControl.Instance.IsOpen("LoginUI"))
        {
            LoginPanel.Instance?.ShowLoginSDK(true);
        }
        else if (ClientApp.Instance is { } game && game)
        {
            game.ReInit();
        }
    }

    /// <summary>The player has chosen another account on the publisher's page.</summary>
    private static void SDKSwitchAccountResp(SDKStatusCode code, string? data)
    {
        if (code == SDKStatusCode.SUCCESS)
        {
            AskToSwitchAccount();
        }
    }
}
