namespace Game;

/// <summary>Which publisher the build is for, and what follows from it.</summary>
public sealed partial class SDKManager
{
    /// <summary>Developers have put <see cref="TestSDKType"/> in the place of the real channel.</summary>
    public static bool IsCanChangeSDKType { get; set; }

    public static int TestSDKType { get; set; }

    /// <summary>The distribution channel's number; 0 without an SDK.</summary>
    public int GetSDKType() => IsCanChangeSDKType ? TestSDKType : NativeCallManager.GetSDKType();

    public string? GetSDKName() => SDKConstants.sdkNameMap.GetValueOrDefault(GetSDKType());

    public int GetSDKKey() => SDKConstants.sdkKeyMap.GetValueOrDefault(NativeCallManager.GetSDKType());

    /// <summary>False on a desktop and in builds for tests, where players have accounts of the game itself.</summary>
    public bool HasSDK() => !IsCanChangeSDKType && NativeCallManager.GetSDKType() is > SDKConstants.sdk_default and <= SDKConstants.LastWithPublisher and not 27;

    /// <summary>The two whose login is by WeChat or QQ.</summary>
    public bool IsAndroidYSDK() => NativeCallManager.GetSDKType() is 23 or 25;

    /// <summary>The publisher has pages on which players change their account.</summary>
    public bool IsUserCenterOn() => IsAndroidYSDK() || GetSDKType() is 59 or 802 or 852 or 807 or 815 || (IsCanChangeSDKType && TestSDKType == 0);

    public bool isOBBAvailable() => NativeCallManager.GetSDKType() is 802 or 805 or 0;
}
