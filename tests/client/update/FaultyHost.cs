using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests;

/// <summary>A web server for one file that can cut the link and ignore ranges.</summary>
public sealed class FaultyHost : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public FaultyHost(byte[] file)
    {
        File = file;
        listener.Start();
        Task.Run(Serve);
    }

    public string Url => $"http://{listener.LocalEndpoint}/file.bin";

    public byte[] File { get; set; }

    /// <summary>Byte counts after which the next answers' links are cut, one for each answer.</summary>
    public Queue<int> Cuts { get; } = new();

    public bool HasRanges { get; set; } = true;

    /// <summary>The offsets that were asked for; -1 without a range.</summary>
    public List<int> Asked { get; } = [];

    public void Dispose() => listener.Stop();

    private async Task Serve()
    {
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync();
            await using NetworkStream stream = client.GetStream();
            using var reader = new StreamReader(stream);
            string[] range = null;
            while (await reader.ReadLineAsync() is { Length: > 0 } line)
            {
                if (line.StartsWith("Range: bytes="))
                {
                    range = line["Range: bytes=".Length..].Split('-');
                }
            }
            Asked.Add(range == null ? -1 : int.Parse(range[0]));
            try
            {
                await Answer(stream, HasRanges ? range : null);
            }
            catch (IOException)
            {
                // The client has heard enough.
            }
        }
    }

    private async Task Answer(NetworkStream stream, string[] range)
    {
        var start = range == null ? 0 : int.Parse(range[0]);
        var end = range is [_, { Length: > 0 } last] ? int.Parse(last) + 1 : File.Length;
        var status = range == null ? "200 OK" : $"206 Partial Content\r\nContent-Range: bytes {start}-{end - 1}/{File.Length}";
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: {end - start}\r\nConnection: close\r\n\r\n"));
        await stream.WriteAsync(File.AsMemory(start, Cuts.TryDequeue(out int cut) ? Math.Min(cut, end - start) : end - start));
    }
}
