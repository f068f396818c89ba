namespace Game;

/// <summary>The phone's own media player, which one store's build uses for the music.</summary>
public sealed partial class SDKManager
{
    public void PlayMusic(string name) => NativeCallManager.CallSdkApi("playMedia", name);

    public void pauseMusic() => NativeCallManager.CallSdkApi("pauseMedia");

    public void stopMusic() => NativeCallManager.CallSdkApi("stopMedia");
}
