namespace Game;

/// <summary>An object of the phone's native layer, reached by name.</summary>
public interface INativeObject
{
    object? Call(string method, params object?[] args);

    object? Get(string field);
}
