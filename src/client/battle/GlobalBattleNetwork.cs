using Package;

namespace Game;

/// <summary>The role's doings on their way to the server.</summary>
public partial class GlobalBattleNetwork
{
    public static GlobalBattleNetwork Instance { get; } = new();

    /// <summary>Centimetres on the ground plane, as below.</summary>
    public void SendMove(float theX, float theY) =>
        NetworkManager.Send(new RoleMoveReq { toPos = new Pos { x = theX, y = theY } }, ServerType.Depend);

    public void SendPreciseMove(float theX, float theY) =>
        NetworkManager.Send(new RolePreciseMoveToReq { toPos = new Pos { x = theX, y = theY } }, ServerType.Depend);
}
