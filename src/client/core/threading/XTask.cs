using System.Collections;

namespace Game;

/// <summary>A routine that can be paused, continued and stopped, and tells at its end whether it was stopped.</summary>
public class XTask(IEnumerator? routine)
{
    private bool _running;
    private bool _paused;
    private bool _stopped;

    /// <summary>True: it ran to its end; false: it was stopped. A routine that fails never calls it.</summary>
    public Action<bool>? Finished { get; set; }

    public bool isRunning => _running;

    public bool isPaused => _paused;

    public void Start()
    {
        _running = true;
        XTaskManager.instance.StartRoutine(CallWrapper());
    }

    public void Pause() => _paused = true;

    public void Continue() => _paused = false;

    public void Stop()
    {
        _running = false;
        _stopped = true;
    }

    private IEnumerator CallWrapper()
    {
        yield return null;
        while (_running)
        {
            if (_paused)
            {
                yield return null;
            }
            else if (routine is not null && routine.MoveNext())
            {
                yield return routine.Current;
            }
            else
            {
                _running = false;
            }
        }
        Finished?.Invoke(!_stopped);
    }
}
