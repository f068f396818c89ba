/*
 * Covers the helpers that read and write files: folder copies, digests, JSON, log files,
 * stopwatches, marks, packaged texts and preferences. Each test has a GameFolder of its own,
 * released by Dispose. At turns a relative name into a path below its content, and Write creates a
 * file there together with its parent folders. Where complaints matter, a LogRecorder collects
 * them for comparison.
 */
using GameData;

namespace Game.Tests;

public class FileTests : IDisposable
{
    private readonly GameFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void FoldersAreCopiedWhole()
    {
        Write("from/a.txt", "a");
        // The inner folder repeats the name of the source, so a copy that replaced every "from" in
        // a path would put b.bin in the wrong place.
        Write("from/from/b.bin", "b");

        DirectoryUtil.Copy(At("from"), At("to"));
        Assert.Equal("b", File.ReadAllText(At("to/from/b.bin")));
        // The target already holds the files, and a second copy must not overwrite them.
        Assert.Throws<IOException>(() => DirectoryUtil.Copy(At("from"), At("to")));

        // The pattern picks the files, and their subfolders are kept: b.bin arrives under from,
        // a.txt not at all.
        SerializeUtility.CopyFiles(At("from"), "*.bin", At("only"));
        Assert.Equal([At("only/from/b.bin")], Directory.GetFiles(At("only"), "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void FilesHaveDigests()
    {
        using var log = new LogRecorder();
        Write("abc", "abc");

        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", MD5Util.EncryptFile(At("abc")));
        // A failure is both logged and thrown, each with its own prefix.
        var failure = Assert.ThrowsAny<Exception>(() => MD5Util.EncryptFile(At("missing")));
        Assert.StartsWith("md5file() fail, error:", failure.Message);
        Assert.StartsWith("md5file ex :", Assert.Single(log.Errors));
    }

    [Fact]
    public void TablesGoThroughJson()
    {
        // Boxed values are equal only if their types are too, so 5L and 1.5 also check that whole
        // numbers come back as long and fractions as double.
        var table = new Dictionary<string, object> { ["名"] = "龙", ["n"] = 5L, ["in"] = new Dictionary<string, object> { ["x"] = new List<object> { 1.5, true, null } } };
        ExportJsonTools.ExportJSON(At("t.json"), table);

        var read = Utils.ReadFromJson(At("t.json"));

        Assert.Equal(["名", "n", "in"], read.Keys);
        Assert.Equal(["龙", 5L], new[] { read["名"], read["n"] });
        Assert.Equal([1.5, true, null], (List<object>)((Dictionary<string, object>)read["in"])["x"]);
    }

    /// <summary>
    /// An array, a text cut short, an empty one and null all give null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("[1]")]
    [InlineData("{\"a\":")]
    [InlineData("")]
    [InlineData(null)]
    public void WhatIsNoJsonObjectIsNoTable(string text) => Assert.Null(Utils.ReadFromMemory(text));

    [Fact]
    public void KeyedListsGoThroughJson()
    {
        // The keys go in as b, a and must come back in that order, not sorted.
        var dict = new XDict<string, Entry> { ["b"] = new Entry { Size = 2 }, ["a"] = new Entry { Size = 1 } };
        Write("d.json", dict.ToJson());

        var read = SerializeUtility.DeserializeXDict<string, Entry>(At("d.json"));

        Assert.Equal(["b", "a"], read.Keys);
        Assert.Equal(1, read["a"].Size);
        Assert.Null(SerializeUtility.DeserializeXDictFromMemory<string, int>(""));
    }

    /// <summary>
    /// The first has two keys for one value, the second breaks off. Either gives null and exactly
    /// one error.
    /// </summary>
    [Theory]
    [InlineData("{\"Keys\":[1,2],\"Values\":[1]}")]
    [InlineData("{\"Keys\":[1")]
    public void ABrokenKeyedListIsLogged(string json)
    {
        using var log = new LogRecorder();

        Assert.Null(SerializeUtility.DeserializeXDictFromMemory<int, int>(json));
        Assert.Single(log.Errors);
    }

    [Fact]
    public void LogFilesTakeLinesUntilTheyAreReleased()
    {
        using var log = new LogRecorder();
        var writer = new LogFileWriter();
        // Lines written before Init or after Release are dropped without a complaint, so only the
        // two between them reach the file. Init also creates the missing folder.
        writer.WriteLog("too early");
        writer.Init(At("new/log.txt"));
        writer.WriteLog("一");
        writer.WriteLog("two");
        writer.Release();
        writer.WriteLog("too late");
        Assert.Equal(["一", "two"], File.ReadAllLines(At("new/log.txt")));

        // Append keeps the two earlier lines, which makes three.
        writer.Init(At("new/log.txt"), FileMode.Append);
        writer.WriteLog("three");
        writer.Release();
        Assert.Equal(3, File.ReadAllLines(At("new/log.txt")).Length);
        Complaints.None(log.Errors);

        // This path is a folder and can't be opened as a file. The failed Init and the write after
        // it together leave a single error.
        writer.Init(At("new"));
        writer.WriteLog("nowhere");
        Assert.Single(log.Errors);
    }

    [Fact]
    public void StopwatchesWriteWhatTheyMeasure()
    {
        using var log = new LogRecorder();
        using (var watch = StopwatchLog.Begin("load", logBegin: false))
        {
            // The stopwatch is already running, so this is the repeated begin among the errors
            // below. The repeated end belongs to the DoEnd on a stopwatch that was never begun.
            watch.DoBegin("again", true);
            watch.Sample();
            watch.Sample("half");
        }
        new StopwatchLog().DoEnd();
        // Released before the file is read, which then has to hold the same lines as the info log.
        StopwatchLog.Release();

        var lines = File.ReadAllLines(At("user/StopwatchLog.log"));
        Assert.Equal(log.Infos, lines);
        Assert.Collection(
            lines,
            line => Assert.Matches(" load: ----------log\\(1\\) elapse :00:00:0", line),
            line => Assert.Contains(" load: ----------log(half) elapse :", line),
            line => Assert.Contains(" load: ----------elapse :", line),
            line => Assert.Contains(": ----------end elapse :", line));
        Assert.Equal(["重复Begin的Stopwatch!", "重复End的Stopwatch!"], log.Errors);
    }

    [Fact]
    public void MarksAndPackagedTextsLieInTheirFolders()
    {
        // Each call appends a line instead of replacing the file.
        XUtility.WriteFileByLine("mark", "1");
        XUtility.WriteFileByLine("mark", "2");
        Assert.Equal(["1", "2"], File.ReadAllLines(At("user/mark")));
        Assert.True(XUtility.CheckFileExsist("mark"));
        XUtility.DelFileByFileName("mark");
        Assert.False(XUtility.CheckFileExsist("mark"));
        // A name that leads out of the user folder is refused.
        Assert.ThrowsAny<Exception>(() => XUtility.WriteFileByLine("../outside", "x"));

        Write("StreamingAssets/word.txt", "packaged");
        // Asked for as Word and found as word.txt. A copy in the user folder goes before the
        // packaged one, and a missing text is an empty string, not null.
        Assert.Equal("packaged", XUtility.GetConfigTxt("Word"));
        Write("user/word.txt", "downloaded");
        Assert.Equal("downloaded", XUtility.GetConfigTxt("Word"));
        Assert.Equal("", XUtility.GetConfigTxt("missing"));

        // The file is named after the type of the list's elements, and its bytes have to equal
        // those of Tables.FileOf.
        Assert.True(XUtility.ToProtoData(new List<Items> { new() { id = 7 }, new() { id = 8 } }));
        Assert.Equal(Tables.FileOf(new Items { id = 7 }, new Items { id = 8 }), File.ReadAllBytes(At("StreamingAssets/data/Items.data")));
    }

    [Fact]
    public void FlagsAreKept()
    {
        using var host = new EngineHost(HostOptions.Headless);
        // The default is only returned, not stored, so the next call without one gives false.
        Assert.True(PrefsExt.GetBool("flag", true));
        Assert.False(PrefsExt.GetBool("flag"));

        PrefsExt.SetBool("flag", false);
        PrefsExt.SetIntPrefs("number", 5);
        // A stored false wins over a default of true.
        Assert.False(PrefsExt.GetBool("flag", true));
        Assert.Equal((5, 0, ""), (PrefsExt.GetIntPrefs("number"), PrefsExt.GetIntPrefs("none"), PrefsExt.GetStringPrefs("none")));
    }

    private string At(string name) => Path.Combine(folder.Content, name);

    private void Write(string name, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(At(name)));
        File.WriteAllText(At(name), text);
    }

    private class Entry
    {
        public int Size;
    }
}
