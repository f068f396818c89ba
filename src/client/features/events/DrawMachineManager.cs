using Package;

namespace Game;

/// <summary>A machine that draws a number and gives as much.</summary>
public partial class DrawMachineManager : BaseSubSystemManager
{
    private const int Coin = 39006;

    public static DrawMachineManager Instance { get; } = new();

    public bool ActIsOpen { get; private set; }

    public long RemainRewardCount { get; private set; }

    public bool IsShowRedPoint() => ActIsOpen && RemainRewardCount > 0 && BackpackManager.Instance.OnGetGoodCount(Coin) > 0;

    public override void Release() => ActIsOpen = false;

    protected override void AddListener() => Answer<DrawMachineAcNty>(down => (ActIsOpen, RemainRewardCount) = (down.openFlag, down.remainCount));
}
