namespace Game;

/// <summary>The one instance of <typeparamref name="T"/>, made on first use. A class takes part by deriving from this with itself.</summary>
public class Singleton<T> where T : new()
{
    private static readonly T Instance = new();

    public static T S => Instance;
}
