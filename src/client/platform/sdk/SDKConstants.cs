namespace Game;

/// <summary>What the phone calls its operations and their results.</summary>
public static class SDKConstants
{
    public const string Log = "log";
    public const string Login = "login";
    public const string Logout = "exitSDK";
    public const string SubmitExtendData = "submitExtendData";
    public const string Pay = "buy";
    public const string ApplicationQuit = "applicationQuit";
    public const string HWGetProductDetail = "hwGetProductDetail";
    public const string OBBUnzipProgress = "obbUnzipProgress";
    public const string OBBDownloadProgress = "obbDownloadProgress";
    public const string OBBDownloadStateChanged = "obbDownloadStateChanged";
    public const string AccessPermissionSDCard = "obbAccessPermissionSDCard";
    public const string VelkoraNewsBadage = "vlkoraNewsBadage";
    public const string SDKSwitchAccount = "SDKSwitchAccount";

    // Channels: whom the build is for.

    public const int sdk_default = 0;
    public const int Test = 999;
    public const int TestIOS = 10003;

    /// <summary>The last of those that have a publisher.</summary>
    public const int LastWithPublisher = 9999;

    /// <summary>By channel, what its store calls the goods; a build for the store brings them.</summary>
    public static readonly Dictionary<int, Dictionary<string, string>> productIDInChannel = [];

    public static readonly Dictionary<int, string> sdkNameMap = new()
    {
        [sdk_default] = "practice",
        [Test] = "test",
        [TestIOS] = "test_ios",
    };

    /// <summary>A small number for each channel that has one: what its bundles are locked with.</summary>
    public static readonly Dictionary<int, int> sdkKeyMap = [];
}
