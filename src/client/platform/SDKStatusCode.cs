namespace Game;

/// <summary>How a call of the publisher's SDK ended. Any other number may come too.</summary>
public enum SDKStatusCode
{
    SUCCESS = 0,
    FAIL = -2,
    UC_ACCOUNT = -801,
    ON_PROGRESS = -802,
}

public delegate void OnSDKResultCallback(SDKStatusCode code, string? msg);
