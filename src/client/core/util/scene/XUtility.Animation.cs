namespace Game;

public static partial class XUtility
{
    private static readonly Dictionary<(string Controller, string Action), float> totalTimes = new();
    private static readonly Dictionary<(string Controller, string Action), List<int>> effectsTime = new();

    public static bool HasAction(Animator ac, string actName) => ac.HasState(actName);

    /// <summary>The length of an action's clip in seconds; 0 without one.</summary>
    public static float GetTotalTime(AnimationController controller, string actName)
    {
        var key = (controller.Name, actName);
        if (!totalTimes.TryGetValue(key, out var seconds))
        {
            seconds = controller.Clips.FirstOrDefault(clip => clip.Name == actName)?.Length ?? 0;
            totalTimes[key] = seconds;
        }
        return seconds;
    }

    /// <summary>The effects that an action's clips start. The list is shared: nobody changes it.</summary>
    public static List<int> GetActionEffects(AnimationController controller, string actName)
    {
        if (!controller)
        {
            Log.Error("controller为空");
            return new List<int>();
        }
        var key = (controller.Name, actName);
        if (!effectsTime.TryGetValue(key, out var effects))
        {
            effects = controller.Clips
                .Where(clip => clip.Name == actName)
                .SelectMany(clip => clip.Events)
                .Where(clipEvent => clipEvent.Function == "Effect")
                .Select(clipEvent => clipEvent.Whole)
                .ToList();
            effectsTime[key] = effects;
        }
        return effects;
    }

    /// <summary>Lets two objects pass through each other.</summary>
    public static void IgnoreCollision(SceneObject a, SceneObject b)
    {
        if (a.GetComponent<Collider>() is { } first && b.GetComponent<Collider>() is { } second)
        {
            Physics.IgnoreCollision(first, second);
        }
    }
}
