using Package;

namespace Game;

/// <summary>The gems in the role's equipment.</summary>
public partial class GemManager : BaseSubSystemManager
{
    private const int ComposedText = 505157;

    public static GemManager Instance { get; } = new();

    /// <param name="_typeId">the gem to be made</param>
    /// <param name="_method">1 for one, -1 for as many as possible</param>
    public void SendGemSysCompositeReq(int _typeId, int _method) =>
        NetworkManager.Send(new GemSysCompositeReq { typeId = _typeId, method = _method }, ServerType.Depend);

    public override void Release()
    {
    }

    protected override void AddListener() => Answer<GemSysCompositeRes>(static down => UIManagerControl.Instance.ShowToastText(
        string.Format(GameDataUtils.GetChineseContent(ComposedText), down.count, GameDataUtils.GetItemName(down.typeId)), 2, 2));
}
