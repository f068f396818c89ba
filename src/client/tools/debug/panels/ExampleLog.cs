using System.Collections;

namespace Game;

/// <summary>A line of each kind, to try where the log goes.</summary>
public class ExampleLog : Behaviour
{
    protected override void Start() => StartRoutine(Write());

    private static IEnumerator Write()
    {
        yield return new WaitSeconds(1);
        Log.Info("Log Test");
        yield return new WaitSeconds(1);
        Log.Warning("LogWarning Test");
        yield return new WaitSeconds(1);
        Log.Error("LogError Test");
        yield return new WaitSeconds(1);
        throw new InvalidOperationException("Exception Test");
    }
}
