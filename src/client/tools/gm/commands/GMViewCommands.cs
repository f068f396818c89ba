/*
 * Commands that print the state of the guide and of the UI locks, switch the guide, and open or
 * unload single views for a test.
 */
namespace Game;

/// <summary>Views and the guide.</summary>
internal static class GMViewCommands
{
    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["guidelog"] = static line => line.Output.Append(GuideManager.Instance.PrintMessage()),
        ["guidetest"] = static _ => XUtility.AddMissingComponent<GuideTest>(ClientApp.Instance.SceneObject),
        ["guide"] = static line => line.Switch(static isOn =>
        {
            // Set for the running game here, and stored under the setting's name in the next line
            // so that the choice can outlast it.
            SystemConfig.IsGuideSystemOn = isOn;
            PrefsExt.SetBool(SettingManager.IsGuideOnName, isOn);
        }),
        ["uilocklog"] = static line => line.Output.Append(UIStateSystem.PrintMessage()),
        ["waitui1"] = static _ => WaitUI.TestOpenUI01(),
        ["waitui2"] = static _ => WaitUI.TestOpenUI02(),
        ["unloadui"] = static _ => UIManagerControl.Instance.UnLoadUIPrefab("TownUI"),
        ["chatui"] = static _ => ChatManager.Instance.OpenChatUI(1),
    };
}
