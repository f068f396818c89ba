using Package;

namespace Game;

/// <summary>Materials that are made of others.</summary>
public partial class EquipmentManager
{
    private const int ComposedText = 530118;

    /// <param name="itemId">what is to be made</param>
    /// <param name="method">1 for one, -1 for as many as possible</param>
    public void SendDataCompositeReq(int itemId, int method, DataCompositeReq.OpType type) =>
        VitalSend(new DataCompositeReq { cfgId = itemId, method = method, tType = type });

    private static void OnDataCompositeRes(DataCompositeRes down) => Toast.Show(ComposedText, down.count, GameDataUtils.GetItemName(down.cfgId));
}
