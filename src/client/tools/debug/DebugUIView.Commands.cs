/*
 * Binds buttons of the panel to fixed command lines, which go through Obey like typed ones, and to
 * direct calls.
 */
namespace Game;

/// <summary>Short cuts to what one types most.</summary>
public partial class DebugUIView
{
    private void BindCommands()
    {
        On("GM_Open", () => Obey("#open"));
        On("GM_NextDay", () => Obey("#skip 1d"));
        On("GM_PassAllInstance", () => Obey("#passall "));
        On("GM_stopallai", ClientGMManager.Instance.Stopallai);
        On("GM_KillAllMonsters", EntityWorld.Instance.KillAllMonsters);
        On("GM_AIPause", InstanceManager.PauseAllClientAI);
        On("GM_AIResume", InstanceManager.ResumeAllClientAI);
        On("GM_Fog", () => Scenes.Active.Settings.Fog = !Scenes.Active.Settings.Fog);
        // Nothing happens where there is no battle view yet.
        On("GM_BattleGMButton", () => (UIManagerControl.Instance.GetUIIfExist("BattleUI") as BattleUI)?.ShowButtonGM(true));
        On("Profile_Memory", () =>
        {
            // Begin comes first, or the lines of Sample would reach only the log; End releases the
            // file.
            ResourcesMemoryInfoFile.Instance.Begin();
            ResourcesMemoryTracker.Instance.Sample();
            ResourcesMemoryInfoFile.Instance.End();
        });
    }
}
