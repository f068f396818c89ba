namespace Game.Tests;

public sealed class StagedInstallTests : IDisposable
{
    private static readonly string[] Names = ["a.ab", "ui/b.ab", "ui/c.ab"];

    private readonly string folder = Directory.CreateTempSubdirectory("install").FullName;
    private readonly StagedInstall install;

    public StagedInstallTests()
    {
        install = new StagedInstall(folder);
        Write(folder, "old");
        install.Begin();
        Write(install.StagingFolder, "new");
    }

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void WithoutTheMarkerTheOldFilesStay()
    {
        File.Delete(Path.Combine(install.StagingFolder, Names[2]));
        new StagedInstall(folder).Recover();
        AssertInstalled("old");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void ClientThatDiesWhileFilesMoveStartsWithTheNewOnes(int moved)
    {
        // What Commit leaves when it is cut short: the marker, and some files in place.
        File.WriteAllText(Path.Combine(folder, "installing.complete"), "");
        foreach (string name in Names.Take(moved))
        {
            File.Move(Path.Combine(install.StagingFolder, name), Path.Combine(folder, name), true);
        }

        new StagedInstall(folder).Recover();
        AssertInstalled("new");
        new StagedInstall(folder).Recover();
        AssertInstalled("new");
    }

    [Fact]
    public void FileInTheWayOfAFolderIsFoundOutBeforeAnythingMoves()
    {
        Directory.CreateDirectory(Path.Combine(install.StagingFolder, "z.ab"));
        File.WriteAllText(Path.Combine(install.StagingFolder, "z.ab", "x"), "new");
        File.WriteAllText(Path.Combine(folder, "z.ab"), "old");
        Assert.ThrowsAny<IOException>(install.Commit);

        new StagedInstall(folder).Recover();
        AssertInstalled("old");
    }

    private static void Write(string root, string text)
    {
        Directory.CreateDirectory(Path.Combine(root, "ui"));
        foreach (string name in Names)
        {
            File.WriteAllText(Path.Combine(root, name), text);
        }
    }

    private void AssertInstalled(string text)
    {
        Assert.All(Names, name => Assert.Equal(text, File.ReadAllText(Path.Combine(folder, name))));
        Assert.False(Directory.Exists(install.StagingFolder));
        Assert.False(File.Exists(Path.Combine(folder, "installing.complete")));
    }
}
