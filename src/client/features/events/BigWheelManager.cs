using Package;

namespace Game;

/// <summary>The big wheel, whose main prize one chooses.</summary>
public partial class BigWheelManager : BaseSubSystemManager
{
    public static BigWheelManager Instance { get; } = new();

    public BigWheelInfoRes? BigWheelInfo { get; private set; }

    public override void Release() => BigWheelInfo = null;

    protected override void AddListener() => Answer<BigWheelInfoRes>(down =>
    {
        BigWheelInfo = down;
        EventDispatcher.Broadcast(EventNames.BigWheelInfoNty);
    });
}
