/*
 * Follows one text resource from a published patch into the running game. The bundle fixture first
 * serves "old"; MakePatch builds a zip whose bundle holds "new", and the practice server offers it
 * as a core patch. UpdateManager downloads and installs it, after which the asset and the bundles
 * are loaded afresh, as a restart would do.
 */
using System.IO.Compression;
using Practice;

namespace Game.Tests;

/// <summary>The whole way of a changed resource: from the server's pack into the running game.</summary>
public sealed class UpdatedContentTests : IDisposable
{
    private const string Word = "Data/word";
    private const string Old = "1801010000";
    private const string New = "1802010000";

    private readonly TestPhone phone = new();
    private readonly BundleFixture content = new BundleFixture().AddText(Word, "old"u8.ToArray());
    private readonly PracticeServer server = new();

    public void Dispose()
    {
        server.Dispose();
        content.Dispose();
        phone.Dispose();
    }

    [Fact]
    public void ClientPlaysOnWithTheNewContent()
    {
        content.Start();
        Assert.Equal("old", Read());
        phone.Packaged["client_core_version.txt"] = $"2.0.0.{Old}.0";
        server.Start();
        server.Web.Publish(New, ("CorePatch", MakePatch()));
        // Patch addresses are made by adding a path that begins with a slash, so the root must not
        // end with one.
        GameManager.Instance.PatchUrlRoot = server.Web.Address.ToString().TrimEnd('/');
        GameManager.Instance.ResVersion = New;
        LoginManager.Instance.IsAnalysisSuccess = true;

        var dialogs = new TestDialogs();
        var machine = new UpdateManager(dialogs);
        machine.Init();
        machine.Resume(false, null, false);
        phone.WaitFor(() => dialogs.IsOpen, machine);
        Assert.Equal("530016", dialogs.Content);

        // Both steps are needed before reading again: the asset already loaded still holds "old",
        // and the bundle loader has to start over to find the new bundle.
        AssetLoader.SyncUnloadAsset(Word);
        AssetBundleLoader.Instance.Restart();
        Assert.Equal("new", Read());
    }

    private static string Read() => ((TextAsset)AssetLoader.LoadAssetNow(Word, typeof(TextAsset))).Text;

    /// <summary>The bundle as a build of the new version has it, under the name that it has on the phone.</summary>
    private static byte[] MakePatch()
    {
        var bundle = new AssetBundle.Writer();
        bundle.Add(Word, AssetFormats.Text, file =>
        {
            // The 3 is the byte length of "new" and has to change along with the word.
            file.Write(3);
            file.Write("new"u8);
        });
        var zipped = new MemoryStream();
        // The zip's directory is written when the archive is closed, so ToArray has to wait until
        // after this block; the true keeps the stream open for it.
        using (var zip = new ZipArchive(zipped, ZipArchiveMode.Create, true))
        {
            // In create mode a zip takes one open entry at a time, so this one is closed before
            // the next is made.
            using (var entry = zip.CreateEntry("assets/android/data/word.vbnd").Open())
            {
                bundle.Save(entry);
            }
            using var version = new StreamWriter(zip.CreateEntry("assets/client_core_version.txt").Open());
            version.Write($"2.0.0.{New}.0");
        }
        return zipped.ToArray();
    }
}
