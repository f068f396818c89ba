namespace Game;

/// <summary>Shows a part of an effect later than the rest, or the whole effect.</summary>
public class Delay : Behaviour
{
    /// <summary>Seconds.</summary>
    public float delayTime = 1;

    private bool hasWaited;
    private uint timer;

    /// <summary>The next play waits anew.</summary>
    public void Cancel()
    {
        TimerHeap.DelTimer(timer);
        hasWaited = false;
    }

    protected override void OnEnable()
    {
        if (hasWaited)
        {
            return;
        }
        timer = TimerHeap.AddTimer((uint)(delayTime * 1000), 0, () =>
        {
            hasWaited = true;
            SceneObject.SetActive(true);
        });
        SceneObject.SetActive(false);
    }
}
