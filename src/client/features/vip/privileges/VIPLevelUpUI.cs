/*
 * Shows the old and the new VIP level with effects and closes itself. SetVIPlv starts two entrance
 * effects, and when both have reported, Shine plays the last one and starts the closing timer.
 */
namespace Game;

/// <summary>Congratulates on a new VIP level, and goes by itself.</summary>
public class VIPLevelUpUI : UIBase<VIPLevelUpUI>
{
    // Effects: the word comes in with a burst of light, and shines.
    private const int WordFX = 706;
    private const int BurstFX = 707;
    private const int ShineFX = 705;
    private const int Depth = 15002;

    // Milliseconds.
    private const uint LongestEntrance = 800;
    private const uint ShownFor = 2000;

    private uint m_timerID;
    private int shine;

    public void SetVIPlv(int vipLv)
    {
        // The argument is the old level; the new one is read from the player, who must have it
        // already.
        SetText("Old", $"VIP {vipLv}");
        SetText("New", $"VIP {EntityWorld.Instance.EntSelf!.VipLv}");
        ShowPart("VIP", false);
        var awaited = 2;
        PlayThen(WordFX, FindTransform("Name"), Depth, LongestEntrance, () =>
        {
            ShowPart("VIP", true);
            Enter();
        });
        PlayThen(BurstFX, FindTransform("Name"), Depth + 1, LongestEntrance, Enter);

        void Enter()
        {
            // Counts 2, 1, 0, so it doesn't matter which effect ends first.
            if (--awaited == 0)
            {
                Shine();
            }
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Closed early, the window must not be closed again by the timer.
        TimerHeap.DelTimer(m_timerID);
        FXSpineManager.Instance.DeleteSpine(shine, false);
        FirstPayManager.Instance.CheckFirstPayToVIPUp();
    }

    private void Shine()
    {
        shine = FXSpineManager.Instance.ReplaySpine(shine, ShineFX, FindTransform("Name"), prefabName, Depth);
        TimerHeap.DelTimer(m_timerID);
        m_timerID = TimerHeap.AddTimer(ShownFor, 0, Close);
    }
}
