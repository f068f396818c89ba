/*
 * Creates its scene object on first use and keeps it across scenes, while the static methods pass
 * routines to that one component. The shared instance is filled by Awake, not by CreateInstance.
 */
using System.Collections;

namespace Game;

/// <summary>A second host for routines that outlive scenes, with one switch to stop them all.</summary>
public class ScriptThread : Behaviour
{
    private static ScriptThread instance;

    public static SceneObject InstanceObj { get; private set; }

    public static ScriptThread Instance => CreateInstance();

    public static ScriptThread CreateInstance()
    {
        if (!instance)
        {
            InstanceObj = new SceneObject("ScriptThread");
            InstanceObj.AddComponent<ScriptThread>();
        }
        // Relies on AddComponent having run Awake, which sets the field.
        return instance;
    }

    public static Routine? Start(IEnumerator routine) => Instance.StartRoutine(routine);

    public static void Stop(IEnumerator routine) => Instance.StopRoutine(routine);

    public static void StopAll() => Instance.StopAllRoutines();

    protected override void Awake()
    {
        if (instance)
        {
            // A second component removes its own object and leaves the first, with its routines,
            // in place.
            Destroy(SceneObject);
            return;
        }
        KeepOnLoad(SceneObject);
        instance = this;
    }
}
