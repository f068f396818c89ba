/*
 * Runs a countdown on a repeating timer. StartTimeCountBack sets the seconds and starts the timer,
 * and every tick in CountBack plays a sound and an effect, then takes one second off. End stops
 * the timer, hides the view and unloads its prefab; it is reached from the effect of the last
 * second or from a tick that finds no seconds left.
 */
namespace Game;

/// <summary>Counts the last seconds before a fight.</summary>
public class TimeCountBackUI : UIBase
{
    private const string ViewName = "TimeCountBackUI";
    private const int LastEffect = 210;
    private const int LastSound = 10057;
    private const int Depth = 14001;

    /// <summary>Turns a little with every second.</summary>
    public Transform quan;

    public Text Desc;
    public int time;

    /// <summary>Degrees a second.</summary>
    public float speed = 1.5f;

    private Text Num;
    private float seconds;
    private int fxUid;
    private uint timeriD;

    /// <param name="callBack">not used: who opens the view knows the time</param>
    public void StartTimeCountBack(int countBackSeconds, Action? callBack = null)
    {
        FXSpineManager.Instance.DeleteSpine(fxUid, false);
        seconds = countBackSeconds;
        // A timer left from an earlier start would count down the same seconds, making them run
        // twice as fast.
        TimerHeap.DelTimer(timeriD);
        timeriD = TimerHeap.AddTimer(0, 1000, CountBack);
        ShowDesc();
        PlayState("countdown_begin");
    }

    protected override void Awake()
    {
        base.Awake();
        Num = FindComponent<Text>("Num");
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Enabling the view overwrites the seconds with the public field, so a count given to
        // StartTimeCountBack holds only if the view is enabled before that call.
        seconds = time;
    }

    protected override void OnDestroy()
    {
        TimerHeap.DelTimer(timeriD);
        base.OnDestroy();
    }

    private void ShowDesc()
    {
        var info = InstanceManager.CurrentInstance?.InstanceData?.countdownInfo ?? 0;
        Desc.Content = info == 0 ? "" : Words.Of(info);
        // The parent is switched rather than the text, so whatever surrounds the description goes
        // with it when there are no words.
        Desc.Transform.Parent!.SceneObject.SetActive(Desc.Content.Length > 0);
    }

    private void CountBack()
    {
        if (seconds <= 0)
        {
            End();
            return;
        }
        // One effect and sound each for 3, 2, 1 and for all that is more.
        var fromLast = Math.Min((int)MathF.Ceiling(seconds) - 1, 3);
        // With 3 seconds left fromLast is 2, giving sound 10055 and effect 208; with 1 left it is
        // 0, giving 10057 and 210. From 4 upwards it stays at 3, giving 10054 and 207.
        SoundManager.PlayUI(LastSound - fromLast, false);
        if (fromLast == 0)
        {
            PlayState("countdown_end");
        }
        FXSpineManager.Instance.DeleteSpine(fxUid, false);
        fxUid = FXSpineManager.Instance.ReplaySpine(
            0, LastEffect - fromLast, Num.Transform, "LuckDrawResult", Depth, fromLast == 0 ? End : null);
        seconds--;
        quan.Rotate(new Vector3(0, 0, speed));
    }

    private void End()
    {
        TimerHeap.DelTimer(timeriD);
        Show(false);
        UIManagerControl.Instance.UnLoadUIPrefab(ViewName);
    }

    private void PlayState(string state)
    {
        if (GetComponent<Animator>() is { } animator && animator.HasState(state))
        {
            animator.Play(state, 0);
        }
    }
}
