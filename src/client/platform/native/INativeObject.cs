namespace Game;

/// <summary>An object or a class of the phone's native layer, reached by name.</summary>
public interface INativeObject
{
    object? Call(string method, params object?[] args);

    /// <summary>A method of the class.</summary>
    object? CallStatic(string method, params object?[] args);

    object? Get(string field);
}
