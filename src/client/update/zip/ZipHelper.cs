using System.IO.Compression;

namespace Game;

/// <summary>Zips files and folders on the calling thread.</summary>
public static class ZipHelper
{
    /// <summary>A zip of one file. The level goes from 0, stored, to 9, smallest.</summary>
    public static void ZipFile(string fileToZip, string zipedFile, int compressionLevel = 5)
    {
        if (!File.Exists(fileToZip))
        {
            throw new FileNotFoundException($"指定要压缩的文件: {fileToZip} 不存在!");
        }

        using var zip = Create(zipedFile);
        zip.CreateEntryFromFile(fileToZip, Path.GetFileName(fileToZip), LevelOf(compressionLevel));
    }

    /// <summary>A zip of everything in the folder; tells after each file how many are in. Returns their number.</summary>
    public static int ZipFileDirectory(string strDirectory, string zipedFile, Action<int>? callBack)
    {
        var files = Directory.GetFiles(strDirectory, "*", SearchOption.AllDirectories);
        using var zip = Create(zipedFile);
        for (int i = 0; i < files.Length; i++)
        {
            zip.CreateEntryFromFile(files[i], PathUtil.NormalizingPath(Path.GetRelativePath(strDirectory, files[i])));
            callBack?.Invoke(i + 1);
        }
        return files.Length;
    }

    public static void UnZip(string zipedFile, string strDirectory, string password, bool overWrite)
    {
        using var zip = File.OpenRead(zipedFile);
        ZipTool.UnZipFile(zip, strDirectory, password, overWrite);
    }

    private static ZipArchive Create(string path) => new(File.Create(path), ZipArchiveMode.Create);

    private static CompressionLevel LevelOf(int level) => level switch
    {
        0 => CompressionLevel.NoCompression,
        < 5 => CompressionLevel.Fastest,
        < 9 => CompressionLevel.Optimal,
        _ => CompressionLevel.SmallestSize,
    };
}
