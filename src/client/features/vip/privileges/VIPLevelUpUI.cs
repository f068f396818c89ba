namespace Game;

/// <summary>Congratulates on a new VIP level, and goes by itself.</summary>
public class VIPLevelUpUI : UIBase<VIPLevelUpUI>
{
    private const int BurstFX = 1001;
    private const int Depth = 15002;
    private const uint ShownFor = 2500; // ms

    private uint m_timerID;

    public void SetVIPlv(int vipLv)
    {
        SetText("Old", $"VIP {vipLv}");
        SetText("New", $"VIP {EntityWorld.Instance.EntSelf!.VipLv}");
        FXSpineManager.Instance.PlaySpine(BurstFX, FindTransform("Name"), prefabName, Depth);
        TimerHeap.DelTimer(m_timerID);
        m_timerID = TimerHeap.AddTimer(ShownFor, 0, Close);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(m_timerID);
        FirstPayManager.Instance.CheckFirstPayToVIPUp();
    }
}
