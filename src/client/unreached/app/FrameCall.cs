using System.Collections;

namespace Game;

/// <summary>Commands run one a frame, or one an interval, and then a final callback: for what is too much for one frame.</summary>
public class FrameCall<T>(Action? onLoadFinalCall)
{
    private readonly Queue<FrameCallCommand<T>> m_ActQue = new();
    private Action? m_OnLoadFinalCall = onLoadFinalCall;
    private Routine? drain;

    public void EnqueCall(FrameCallCommand<T>? fc)
    {
        if (fc is not null)
        {
            m_ActQue.Enqueue(fc);
        }
    }

    public void EnqueCommand(Action<T>? action, T argument, Action? callback) =>
        EnqueCall(new FrameCallCommand<T>(action, argument, callback));

    /// <summary>Runs the first command at once. Without the application object nothing runs.</summary>
    /// <param name="sec">Seconds between commands; 0 for a frame.</param>
    public void Run(float sec)
    {
        if (ClientApp.Instance)
        {
            drain = ClientApp.Instance.StartRoutine(StartLoad(sec));
        }
    }

    public void Stop()
    {
        drain?.Stop();
        Reset();
    }

    public void Reset()
    {
        m_ActQue.Clear();
        m_OnLoadFinalCall = null;
    }

    private IEnumerator StartLoad(float sec)
    {
        while (m_ActQue.TryDequeue(out var command))
        {
            command.DoAction();
            yield return sec > 0 ? new WaitSeconds(sec) : null;
        }
        m_OnLoadFinalCall?.Invoke();
    }
}

public class FrameCallCommand<T>(Action<T>? act, T args, Action? actCallBack)
{
    /// <summary>Without a command the callback isn't called either.</summary>
    public void DoAction()
    {
        if (act is null)
        {
            return;
        }
        act(args);
        actCallBack?.Invoke();
    }
}
