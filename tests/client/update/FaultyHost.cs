using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests;

/// <summary>A web server for one file that can cut the link, ignore ranges or fall silent.</summary>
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
    public List<int> Asked { get; } = new();

    public void Dispose() => listener.Stop();

    private async Task Serve()
    {
        while (true)
        {
            using TcpClient client = await listener.AcceptTcpClientAsync();
            await using NetworkStream stream = client.GetStream();
            using var reader = new StreamReader(stream);
            int from = -1;
            while (await reader.ReadLineAsync() is { Length: > 0 } line)
            {
                if (line.StartsWith("Range: bytes="))
                    from = int.Parse(line["Range: bytes=".Length..].Split('-')[0]);
            }
            Asked.Add(from);
            await Answer(stream, HasRanges ? from : -1);
        }
    }

    private async Task Answer(NetworkStream stream, int from)
    {
        int start = Math.Max(from, 0);
        int length = File.Length - start;
        string status = from < 0 ? "200 OK" : $"206 Partial Content\r\nContent-Range: bytes {start}-{File.Length - 1}/{File.Length}";
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: {length}\r\nConnection: close\r\n\r\n"));
        await stream.WriteAsync(File.AsMemory(start, Cuts.TryDequeue(out int cut) ? Math.Min(cut, length) : length));
    }
}
