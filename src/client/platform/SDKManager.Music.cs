namespace Game;

/// <summary>The phone's own media player, which one store's build uses for the music.</summary>
public partial class SDKManager
{
    public void PlayMusic(string name) => NativeCallTools.Call("playMedia", name);

    public void stopMusic() => NativeCallTools.Call("stopMedia");
}
