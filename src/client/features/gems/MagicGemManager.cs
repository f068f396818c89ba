using Package;

namespace Game;

/// <summary>The magic gems in the role's equipment.</summary>
public partial class MagicGemManager
{
    public static MagicGemManager Instance { get; } = new();

    /// <param name="_ItemID">the gem that is used up</param>
    /// <param name="_method">0 for one, 1 for as many as possible</param>
    public void SendMagicGemSysCompositeReq(int _ItemID, int _method) =>
        NetworkManager.Send(new MagicStoneComposeReq { itemId = _ItemID, operateType = _method }, ServerType.Depend);
}
