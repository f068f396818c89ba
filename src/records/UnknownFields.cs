#nullable enable

namespace Records;

/// <summary>The bytes of the fields that this end doesn't know, one behind the other in a store that grows.</summary>
internal sealed class UnknownFields : IExtension
{
    private readonly MemoryStream bytes = new();
    private long committed;

    public Stream BeginAppend()
    {
        bytes.Position = committed;
        return bytes;
    }

    public void EndAppend(Stream stream, bool commit)
    {
        if (commit)
        {
            committed = bytes.Position;
        }
        bytes.SetLength(committed);
    }

    public Stream BeginQuery() => new MemoryStream(bytes.GetBuffer(), 0, (int)committed, writable: false);

    public void EndQuery(Stream stream) => stream.Dispose();

    public int GetLength() => (int)committed;
}
