namespace Game;

/// <summary>What money can buy.</summary>
public partial class RechargeManager : BaseSubSystemManager
{
    public static RechargeManager Instance { get; } = new();

    /// <summary>A box can still be bought today.</summary>
    public bool IsShowTipsOfBox { get; private set; }

    public void SetTipOfBox(bool value)
    {
        if (IsShowTipsOfBox != value)
        {
            IsShowTipsOfBox = value;
            EventDispatcher.Broadcast(EventNames.OnPayTipChange);
        }
    }

    public override void Release() => IsShowTipsOfBox = false;

    protected override void AddListener() => AddActivityListeners();

    public static class EventNames
    {
        public const string OnPayTipChange = "OnRechargeTipChange";

        /// <summary>The same, by the funds.</summary>
        public const string OnPayTipChange2 = "OnRechargeTipChange2";
    }
}
