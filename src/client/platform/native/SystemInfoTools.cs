using GameData;

namespace Game;

/// <summary>What the game wants to know about the device.</summary>
public static partial class SystemInfoTools
{
    /// <summary>The model is listed among those that can't change their resolution.</summary>
    public static bool IsDeviceModelInBlacklist() => DataReader<DeviceModel>.DataList.Any(row => row.name == Device.Model);
}
