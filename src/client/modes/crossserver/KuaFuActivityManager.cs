using Package;

namespace Game;

/// <summary>Activities on the server that several servers share.</summary>
public partial class KuaFuActivityManager
{
    public static KuaFuActivityManager Instance { get; } = new();

    /// <summary>The role is signed in there.</summary>
    public bool IsInKuaFu { get; set; }

    /// <summary>It comes from a fight there, so the hall opens again when the town does.</summary>
    public bool returnFromKuaFuBattle { get; set; }

    /// <summary>The role goes to a map of its own server and stays signed in here.</summary>
    public void SendBackToLocalServer()
    {
        returnFromKuaFuBattle = true;
        NetworkManager.Send(new BackToOriginServiceReq(), ServerType.Data);
    }
}
