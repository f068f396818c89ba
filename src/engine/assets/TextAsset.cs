using System.Text;

namespace Engine;

/// <summary>A file that the game reads itself: a table, a script, a list.</summary>
public sealed class TextAsset(byte[] bytes) : EngineObject
{
    public byte[] Bytes { get; } = bytes;

    public string Text => Encoding.UTF8.GetString(Bytes);
}
