using Package;

namespace Game;

/// <summary>Sends what is done with the gems of ornaments. Which ones they hold, the ornaments' manager knows.</summary>
public class MagicGemManager : BaseSubSystemManager
{
    public static MagicGemManager Instance { get; } = new();

    public enum EMagicBoneOprateType
    {
        Embed = 0,
        TearDown = 1,
    }

    /// <param name="_index">the slot, from 0 on</param>
    public void Send_MagicInlayOrRemoveStoneReq(int _magicId, EMagicBoneOprateType _operateType, int _index, int _itemId) => VitalSend(
        new MagicInlayOrRemoveStoneReq { magicId = _magicId, operateType = (int)_operateType, index = _index, itemId = _itemId });

    /// <param name="_ItemID">the gem that is used up</param>
    /// <param name="_method">0 for one, 1 for as many as possible</param>
    public void SendMagicGemSysCompositeReq(int _ItemID, int _method) =>
        VitalSend(new MagicStoneComposeReq { itemId = _ItemID, operateType = _method });

    public override void Release()
    {
    }

    protected override void AddListener()
    {
        Answer<MagicInlayOrRemoveStoneRes>(static _ =>
        {
            MagicGemSelectUI.Instance?.Close();
            MagicGemSingleUI.Instance?.Close();
        });
        Answer<MagicStoneComposeRes>(static _ => MagicGemSelectUI.Instance?.Refresh());
    }
}
