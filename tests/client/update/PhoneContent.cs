using System.IO.Compression;
using GameData;
using Practice;

namespace Game.Tests;

/// <summary>The game's content as a phone has it, and a server that has a newer version.</summary>
public sealed class PhoneContent : IDisposable
{
    public const string NewText = "a new beginning";

    /// <summary>So many that the installation takes its time.</summary>
    public const int Files = 3000;

    private const string Old = "1801010000";
    private const string New = "1802010000";
    private const int FirstText = 530024;

    public PhoneContent()
    {
        BuiltContent.CopyTo(Folder, "android");
        File.Delete(Path.Combine(Folder, "StreamingAssets", "kvx.mp4")); // each start would wait for the film
        File.WriteAllText(Path.Combine(Folder, "StreamingAssets", "client_core_version.txt"), $"2.0.0.{Old}.0");
        Server.Start();
        Server.Web.Publish(New, ("CorePatch", MakePatch()));
    }

    public string Folder { get; } = Path.Combine(Directory.CreateTempSubdirectory("phone").FullName, "content");

    public RunningServer Server { get; } = new();

    public void Dispose()
    {
        Server.Dispose();
        Directory.Delete(Path.GetDirectoryName(Folder), true);
    }

    /// <summary>Another text for the first view, and many small files.</summary>
    private static byte[] MakePatch()
    {
        var zipped = new MemoryStream();
        using (var zip = new ZipArchive(zipped, ZipArchiveMode.Create, true))
        {
            var table = Tables.FileOf(new ChineseData { id = FirstText, content = NewText });
            var texts = new AssetBundle.Writer();
            texts.Add("Data/cc_ChineseData", AssetFormats.Text, file =>
            {
                file.Write(table.Length);
                file.Write(table);
            });
            using (var entry = zip.CreateEntry("assets/android/data/chinesedata.vbnd").Open())
            {
                texts.Save(entry);
            }
            Write("client_core_version.txt", $"2.0.0.{New}.0");
            for (var i = 0; i < Files; i++)
            {
                Write($"many/{i}.txt", New);
            }

            void Write(string name, string text)
            {
                using var writer = new StreamWriter(zip.CreateEntry("assets/" + name).Open());
                writer.Write(text);
            }
        }
        return zipped.ToArray();
    }
}
