namespace Rules;

/// <summary>What a message of the chat can hold.</summary>
public static class ChatLimits
{
    /// <summary>Stands in a sent text for the next of its details: a face, a thing, a name.</summary>
    public const string Placeholder = "#{}";

    /// <summary>Of the text as it is sent.</summary>
    public const int Characters = 50;
    public const int Faces = 5;
    public const int Items = 5;
}
