namespace Game;

/// <summary>The busy mask. There is one with one timer: the last call decides when it closes.</summary>
public class WaitUI : UIBase<WaitUI>
{
    public const uint WAITING_MAX_NETWORK_DATA = 3000;
    public const uint WAITING_MAX_UIOPNE = 3000;
    public const uint WAITING_MAX = 30000;

    private const string TemplateName = "WaitUI";

    private static uint timer_id;

    /// <summary>Closes by itself after the milliseconds given, 0 for the longest time.</summary>
    public static void OpenUI(uint millsecond_to_auto_close)
    {
        CloseAfter(millsecond_to_auto_close is > 0 and < WAITING_MAX ? millsecond_to_auto_close : WAITING_MAX);
        UIManagerControl.Instance.OpenUI(TemplateName, UINodesManager.T2RootOfSpecial);
    }

    public static void CloseUI(uint millsecond_to_auto_close)
    {
        if (millsecond_to_auto_close == 0)
        {
            CloseUINow();
        }
        else
        {
            CloseAfter(millsecond_to_auto_close);
        }
    }

    public static void CloseUINow()
    {
        TimerHeap.DelTimer(timer_id);
        UIManagerControl.Instance.HideUI(TemplateName);
    }

    public static void TestOpenUI01() => TestOpen("Wait", "Sequence");

    public static void TestOpenUI02() => TestOpen("Sequence", "Wait");

    protected override void Preprocessing()
    {
        isMask = true;
        alpha = DEFAULT_MASK_A;
        isClick = false;
        isInterruptStick = false;
        isEndNav = false;
        isIgnoreToSpine = true;
    }

    private static void CloseAfter(uint milliseconds)
    {
        TimerHeap.DelTimer(timer_id);
        timer_id = TimerHeap.AddRealTimer(milliseconds, CloseUINow);
    }

    private static void TestOpen(string shown, string hidden)
    {
        OpenUI(WAITING_MAX_UIOPNE);
        Instance!.FindTransform(shown)?.SceneObject.SetActive(true);
        Instance.FindTransform(hidden)?.SceneObject.SetActive(false);
    }
}
