/*
 * Starts four timers beside the frame update and shows the seconds each has counted, next to its
 * step. Except for the frame update, which adds the real length of the frame, each adds its
 * nominal step per tick, so late or lost ticks show as a total that falls behind.
 */
namespace Game;

/// <summary>How far five kinds of timer stray from each other.</summary>
public class TimerTest : GuiPanel
{
    private const float deltaTimeIEnumerator = 1;
    private const float deltaTimeInvoke = 0.01f;

    /// <summary>Milliseconds, as the next.</summary>
    private const int deltaSystemTimer = 1;
    private const int deltaThreadingTimer = 1;

    private float timeUpdate, timeIEnumerator, timeInvoke, timeSystemTimer, timeThreadingTimer;
    private System.Timers.Timer systemTimer;
    /// <summary>
    /// The field also keeps the timer alive: a threading timer that nothing refers to may be
    /// collected and stop.
    /// </summary>
    private Timer timerClose;
    private uint invoking;

    protected override void Start()
    {
        StartRoutine(Count());
        // The heap wants milliseconds, so 0.01 s becomes 10.
        invoking = TimerHeap.AddTimer(0, (int)(deltaTimeInvoke * 1000), () => timeInvoke += deltaTimeInvoke);
        systemTimer = new System.Timers.Timer(deltaSystemTimer) { AutoReset = true, Enabled = true };
        // Dividing by 1000f turns 1 ms into 0.001 s; whole numbers would give 0.
        systemTimer.Elapsed += (_, _) => timeSystemTimer += deltaSystemTimer / 1000f;
        timerClose = new Timer(_ => timeThreadingTimer += deltaThreadingTimer / 1000f, null, 0, deltaThreadingTimer);

        System.Collections.IEnumerator Count()
        {
            while (true)
            {
                yield return new WaitSeconds(deltaTimeIEnumerator);
                // Added after the wait, so the total stays 0 for the first second.
                timeIEnumerator += deltaTimeIEnumerator;
            }
        }
    }

    protected override void OnDestroy()
    {
        // The system timers run outside the engine and would go on without the panel. They are
        // null if Start hasn't run.
        systemTimer?.Dispose();
        timerClose?.Dispose();
        TimerHeap.DelTimer(invoking);
    }

    protected override void Update() => timeUpdate += FrameClock.DeltaTime;

    protected override void OnGUI()
    {
        Show(0, "Timer update: ", timeUpdate, $"{FrameClock.DeltaTime}");
        Show(1, "Timer IEnumerator: ", timeIEnumerator, $"{deltaTimeIEnumerator}");
        Show(2, "Timer Invoke: ", timeInvoke, $"{deltaTimeInvoke}");
        Show(3, "SystemTimer: ", timeSystemTimer, $"{deltaSystemTimer}ms(1s/1000)");
        Show(4, "ThreadingTimer: ", timeThreadingTimer, $"{deltaThreadingTimer}ms(1s/1000)");
    }

    private void Show(int row, string name, float time, string step)
    {
        var y = row * 30;
        Box(new Rect(0, y, 150, 26), name);
        Label(new Rect(155, y + 4, 100, 26), $"{time}");
        Box(new Rect(260, y, 150, 26), "accuracy: ");
        Label(new Rect(415, y + 4, 200, 26), step);
    }
}
