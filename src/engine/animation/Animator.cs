namespace Engine;

public sealed class Animator : Behaviour
{
    /// <summary>The number of a state's name, the same in every run.</summary>
    public static int StringToHash(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name)
        {
            hash = (hash ^ letter) * 16777619;
        }
        return (int)hash;
    }
}
