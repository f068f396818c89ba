using System.Text.Json;

namespace Practice;

public sealed record Notice(string Title, string Content)
{
    internal byte[] ToJson() => JsonSerializer.SerializeToUtf8Bytes(new[] { new { title = Title, content = Content } });
}
