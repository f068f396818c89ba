/*
 * Names the steps and outcomes of an update run; DialogUpdateUIViewModel casts the machine's
 * StateID to UpdateState, so its numbers must match the machine's state ids.
 */
namespace Game;

public enum UpdateState
{
    Init = 0,
    CheckKeyCoreVerion = 1,
    CheckOBB = 2,
    DownloadOBB = 3,
    UnzipOBB = 4,
    CheckVersion = 5,
    CleanPatch = 6,
    GetUpdateInfo = 7,
    ShouldDownload = 8,
    DownloadPatch = 9,
    ValidatePatch = 10,
    AskForDownloadAgain = 11,
    InstallPatch = 12,
    Restart = 13,
    QuitGame = 14,
    Abort = 15,
    End = 16,
}

public enum UpdateEvent
{
    True = 0,
    False = 1,
    Next = 2,
    Abort = 3,
    InstallRestart = 4,
    InstallEnd = 5,
}
