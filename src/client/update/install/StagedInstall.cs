namespace Game;

/// <summary>
/// Puts a set of files over the installed ones whole or not at all. They are gathered in a folder of their own;
/// a marker file says that the set is complete, and only then are they moved into place. A client that dies
/// before the marker starts again with the old files, one that dies after it with the new ones:
/// <see cref="Recover"/> has to run before anything reads the installed files.
/// </summary>
public sealed class StagedInstall
{
    private const string FolderName = "installing";
    private const string MarkerName = "installing.complete";

    private readonly string targetFolder;

    public StagedInstall(string targetFolder)
    {
        this.targetFolder = targetFolder;
        StagingFolder = Path.Combine(targetFolder, FolderName);
    }

    /// <summary>Files go here under their path below the target folder.</summary>
    public string StagingFolder { get; }

    private string Marker => Path.Combine(targetFolder, MarkerName);

    /// <summary>Completes the last run's installation, or clears away what it left unfinished.</summary>
    public void Recover()
    {
        if (File.Exists(Marker))
        {
            MoveIntoPlace();
        }
        else
        {
            DirectoryUtil.DeleteIfExist(StagingFolder);
        }
    }

    /// <summary>Starts an empty set.</summary>
    public void Begin()
    {
        Recover();
        Directory.CreateDirectory(StagingFolder);
    }

    /// <summary>
    /// Fails with everything as it was when a file and a folder are in each other's way; that is found out
    /// before the marker is written, for after it there is no way back.
    /// </summary>
    public void Commit()
    {
        foreach (string file in StagedFiles())
        {
            var target = TargetOf(file);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            if (Directory.Exists(target))
            {
                throw new IOException($"{target} is a folder");
            }
        }
        using (File.Create(Marker))
        {
        }
        MoveIntoPlace();
    }

    private void MoveIntoPlace()
    {
        if (Directory.Exists(StagingFolder))
        {
            foreach (string file in StagedFiles())
            {
                File.Move(file, TargetOf(file), true);
            }

            Directory.Delete(StagingFolder, true);
        }
        File.Delete(Marker);
    }

    private string[] StagedFiles() => Directory.GetFiles(StagingFolder, "*", SearchOption.AllDirectories);

    private string TargetOf(string stagedFile) => Path.Combine(targetFolder, Path.GetRelativePath(StagingFolder, stagedFile));
}
