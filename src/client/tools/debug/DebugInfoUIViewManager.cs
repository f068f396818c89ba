/*
 * Counts frames in Update and draws the last full count in OnGUI, with a button for the panel and,
 * while the interface is hidden, one that brings it back.
 */
namespace Game;

/// <summary>Frames a second in the corner, and the way to the developers' panel.</summary>
public class DebugInfoUIViewManager : GuiPanel
{
    private const int LetterSize = 24;
    private const string Panel = "DebugUI";

    private float m_fFPS;
    private float m_fDeltaTime;
    private float m_fFrameCount;

    protected override void Update()
    {
        m_fDeltaTime += FrameClock.UnscaledDeltaTime;
        m_fFrameCount++;
        // The count itself is the rate: if 31 frames have passed when the sum exceeds one second,
        // 31 is shown until the next sum is full. Before the first it is 0.
        if (m_fDeltaTime > 1)
        {
            (m_fFPS, m_fDeltaTime, m_fFrameCount) = (m_fFrameCount, 0, 0);
        }
    }

    protected override void OnGUI()
    {
        if (!SystemConfig.IsDebugPing)
        {
            ClientGMManager.Instance.ShowPing(true); // both belong together
        }
        if (!SystemConfig.IsDebugInfoOn)
        {
            return;
        }
        Label(new Rect(5, 5, 120, 30), $"FPS: {m_fFPS:0}", Color.Red, LetterSize);
        if (Button(new Rect(205, 205, 100, 60), "SWITCH"))
        {
            UIManagerControl.Instance.OpenUI(Panel, UINodesManager.T4RootOfSpecial, false, UIType.NonPush);
        }
        if (IsInterfaceHidden && Button(new Rect(180, 150, 150, 55), "界面打开"))
        {
            // IsInterfaceHidden doesn't tell which of two ways hid the interface, so both are
            // undone.
            CamerasMgr.CameraUI.Enabled = true;
            UIManagerControl.Instance.FakeHideAllUI(false);
        }
    }

    /// <summary>By a switch of the panel, which is hidden then too.</summary>
    private static bool IsInterfaceHidden => UIManagerControl.Instance.IsFakeHideAllUI || CamerasMgr.CameraUI is { Enabled: false };
}
