namespace Game;

/// <summary>What the game asks of the phone's native layer.</summary>
public static partial class NativeCallManager
{
    /// <summary>Packages older than this know nothing of expansion files.</summary>
    private const int FirstVersionWithOBB = 23;

    private static string ApkMd5 = "";

    public static string GetDeviceIMEI() => NativeCallTools.Call<string>("getDeviceID") ?? "";

    /// <summary>What identifies an iPhone to advertisers and to its maker's applications; empty elsewhere.</summary>
    public static string GetIosIDFA() => "";

    public static string GetIosIDFV() => "";

    public static bool IsWifiOn() => NativeCallTools.Call<bool>("isWifiOn");

    /// <summary>How strong the signal is.</summary>
    public static int GetNetworkRssi() => NativeCallTools.Call<int>("getNetworkRssi");

    public static string GetAndroidPackageName() => NativeCallTools.Call<object>("getPackageName")?.ToString() ?? "";

    public static int GetVersionCode() => AskPackages(static packages => GetPackage(packages, 0)?.Get("versionCode")) is int code ? code : 0;

    /// <summary>Who has signed the installed package.</summary>
    public static byte[]? GetAndroidSignatures() => AskPackages(static packages =>
        GetPackage(packages, packages.Get("GET_SIGNATURES"))?.Get("signatures") is object[] and [INativeObject first, ..] ? first.Call("toByteArray") : null) as byte[];

    /// <summary>The installed package file.</summary>
    public static string GetApkPath() => PathSystem.DataPath;

    public static string GetApkMd5()
    {
        Debuger.Info("GetApkMd5 begin");
        if (ApkMd5.Length == 0)
        {
            ApkMd5 = MD5Util.EncryptFile(GetApkPath());
        }

        Debuger.Info("GetApkMd5 end");
        return ApkMd5;
    }

    /// <summary>The answer may come on a worker thread.</summary>
    public static void GetApkMd5Async(Action<string> onGet)
    {
        if (ApkMd5.Length > 0)
        {
            onGet?.Invoke(ApkMd5);
            return;
        }
        Debuger.Info("GetApkMd5Async begin");
        string path = GetApkPath();
        Debuger.Info("dataPath :{0}", path);
        Loom.RunAsync(() =>
        {
            ApkMd5 = MD5Util.EncryptFile(path);
            Debuger.Info("apk md5 :{0}", ApkMd5);
            onGet?.Invoke(ApkMd5);
            Debuger.Info("GetApkMd5Async end");
        });
    }

    /// <summary>The text of a version file, installed or packaged.</summary>
    public static string GetAndroidFileData(string key) => NativeCallTools.Call<string>("getFileData", key) ?? "";

    /// <summary>Whether a file is packaged with the application.</summary>
    public static bool ContainsInAssets(string dir, string fileName) => Application.Platform == Platform.Android
        ? NativeCallTools.Call<bool>("containsInAssets", dir, fileName)
        : File.Exists(PathUtil.Combine(PathSystem.StreamingAssetsPath, dir, fileName));

    /// <summary>A file packaged with the application; empty when there is none.</summary>
    public static byte[] getFromAssets(string fileName)
    {
        if (Application.Platform == Platform.Android)
        {
            return NativeCallTools.Call<byte[]>("getFromAssets", fileName) ?? [];
        }
        var path = PathUtil.Combine(PathSystem.StreamingAssetsPath, fileName);
        return File.Exists(path) ? File.ReadAllBytes(path) : [];
    }

    public static void InstallPackage(string path) => NativeCallTools.InstallAPK(path);

    public static void Restart() => NativeCallTools.Call("restart");

    public static bool IsHotRestart() => false;

    public static void ShowNativeLog(string msg)
    {
        if (SDKManager.Instance.GetSDKType() is 802 or 806)
        {
            NativeCallTools.Call("showLog", msg);
        }
    }

    public static bool GetIsUsingOBB() =>
        SDKManager.Instance.isOBBAvailable() && GetVersionCode() >= FirstVersionWithOBB && NativeCallTools.Call<bool>("getIsUsingOBB");

    /// <summary>The answer comes to the callback "obbAccessPermissionSDCard".</summary>
    public static void AccessToExternalStoragePermission()
    {
        if (GetIsUsingOBB())
        {
            NativeCallTools.Call("AccessToExternalStoragePermission");
        }
    }

    public static bool getIsOBBFileAvailble() => GetIsUsingOBB() && NativeCallTools.Call<bool>("obbIsOBBExist");

    public static void DownloadOBB()
    {
        if (GetIsUsingOBB())
        {
            NativeCallTools.Call("obbDownloadOBB");
        }
    }

    public static void UnzipOBB()
    {
        if (GetIsUsingOBB())
        {
            NativeCallTools.Call("obbUnzipObbFile");
        }
    }

    private static INativeObject? GetPackage(INativeObject packages, object? flags) =>
        packages.Call("getPackageInfo", GetAndroidPackageName(), flags) as INativeObject;

    private static object? AskPackages(Func<INativeObject, object?> question)
    {
        try
        {
            return NativeCallTools.Call<INativeObject>("getPackageManager") is { } packages ? question(packages) : null;
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return null;
        }
    }
}
