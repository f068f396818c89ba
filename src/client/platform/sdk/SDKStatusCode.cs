namespace Game;

/// <summary>How a call of the publisher's SDK ended. Any other number may come too.</summary>
public enum SDKStatusCode
{
    SUCCESS = 0,
    FAIL = -2,
    NO_INIT = -10,
    NO_LOGIN = -11,
    NO_NETWORK = -12,
    INIT_FAIL = -100,
    LOGIN_FAIL = -200,
    LOGIN_ALPHA_CODE_MISSING = -201,
    LOGIN_GAME_USER_AUTH_FAIL = -201,
    LOGIN_GAME_USER_NETWORK_FAIL = -202,
    LOGIN_GAME_USER_OTHER_FAIL = -203,
    PAY_USER_EXIT = -500,
    LOGIN_EXIT = -600,
    SDK_OPEN = -700,
    SDK_CLOSE = -701,
    SDK_EXIT = -702,
    UC_ACCOUNT = -801,
    ON_PROGRESS = -802,
    ONSTATECHANGED = -805,
}

public delegate void OnSDKResultCallback(SDKStatusCode code, string? msg);
