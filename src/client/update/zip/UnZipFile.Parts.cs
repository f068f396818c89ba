using System.IO.Compression;

namespace Game;

/// <summary>One entry, counted from 1, and the file it goes to.</summary>
public record struct OneFile(string filePath, int entryCounter);

/// <summary>A run of entries, counted from 1 with both ends included.</summary>
public record struct BlockFile(string tarDir, int startPosition, int endPosition, bool overWrite, int threadId);

/// <summary>For callers that share out an archive themselves; they work on the calling thread.</summary>
public sealed partial class UnZipFile
{
    public void UnZipOneFile(string zipFile, OneFile file)
    {
        using var archive = OpenArchive(zipFile);
        archive.Entries[file.entryCounter - 1].ExtractToFile(file.filePath, true);
    }

    public void UnZipBlockFiles(string zipFile, BlockFile block)
    {
        using var archive = OpenArchive(zipFile);
        for (int i = block.startPosition - 1; i < block.endPosition; i++)
        {
            var entry = archive.Entries[i];
            var path = FolderGuard.PathBelow(block.tarDir, PathUtil.NormalizingPath(entry.FullName));
            if (entry.Name.Length == 0 || File.Exists(path) && !block.overWrite)
            {
                continue;
            }

            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            entry.ExtractToFile(path, true);
        }
    }

    /// <summary>Zips a folder into a file beside it.</summary>
    public void ToZip(string source, string zipName) =>
        ZipHelper.ZipFileDirectory(source, Path.Combine(Path.GetFullPath(source), "..", zipName), null);
}
