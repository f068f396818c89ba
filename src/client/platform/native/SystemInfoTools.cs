using GameData;

namespace Game;

/// <summary>What the game wants to know about the device.</summary>
public static partial class SystemInfoTools
{
    public static string GetDeviceName() => Device.Name;

    public static string GetDeviceModel() => Device.Model;

    /// <summary>The service by which messages reach the phone while the game is closed.</summary>
    public static bool UseGT() => true;

    public static bool IsXiaoMi() => Device.Model.Contains("xiaomi", StringComparison.OrdinalIgnoreCase);

    /// <summary>The model is listed among those that can't change their resolution.</summary>
    public static bool IsDeviceModelInBlacklist() => DataReader<DeviceModel>.DataList.Any(row => row.name == Device.Model);
}
