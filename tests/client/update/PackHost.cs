using System.IO.Compression;
using System.Text;
using Practice;

namespace Game.Tests;

/// <summary>The practice server with packs to fetch.</summary>
public sealed class PackHost : IDisposable
{
    private readonly RunningServer server = new();

    public PackHost() => server.Start();

    public WebSite Web => server.Web;

    /// <summary>
    /// Makes this the version that clients have to reach. Every file of its packs holds the version as its text;
    /// version files hold it as their fourth field.
    /// </summary>
    public void Release(string version, params (PatchFileType Type, string[] Files)[] packs)
    {
        Web.Publish(version, packs.Select(pack => (pack.Type.ToString(), Zip(pack.Files, version))).ToArray());
        GameManager.Instance.PatchUrlRoot = Web.Address.ToString().TrimEnd('/');
        GameManager.Instance.ResVersion = version;
    }

    public static byte[] Zip(string[] files, string version)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, true, Encoding.UTF8))
        {
            foreach (string name in files)
            {
                using var writer = new StreamWriter(zip.CreateEntry(name).Open());
                if (!name.EndsWith('/'))
                {
                    writer.Write(name.EndsWith("_version.txt") ? $"2.0.0.{version}.0" : version);
                }
            }
        }
        return bytes.ToArray();
    }

    public void Dispose() => server.Dispose();
}
