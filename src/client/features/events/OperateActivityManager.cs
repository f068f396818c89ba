namespace Game;

/// <summary>The operating activities of the account's server.</summary>
public partial class OperateActivityManager : BaseSubSystemManager
{
    public static OperateActivityManager Instance { get; } = new();

    public override void Release()
    {
    }

    protected override void AddListener() => AddUpdateGiftListeners();
}
