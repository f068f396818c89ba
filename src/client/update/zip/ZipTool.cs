using SharpCompress.Archives;
using SharpCompress.Archives.Zip;
using SharpCompress.Readers;

namespace Game;

/// <summary>Unzips on the calling thread, also archives with a password.</summary>
public static class ZipTool
{
    /// <summary>Files written by the last extraction that counts them.</summary>
    public static int m_UnZipFileCount;

    public static byte[] LoadBytes(string filename) => File.ReadAllBytes(filename);

    public static void StartUnZipFile(string zipedFile, string unZipDir, string? password, bool overWrite)
    {
        using var zip = File.OpenRead(zipedFile);
        UnZipFile(zip, unZipDir, password, overWrite);
    }

    public static void StartUnZipFile(byte[] bts, string unZipDir, string? password, bool overWrite) =>
        UnZipFile(new MemoryStream(bts), unZipDir, password, overWrite);

    /// <summary>Files that exist stay as they are unless they are to be overwritten. Closes the stream.</summary>
    public static void UnZipFile(Stream ms, string unZipDir, string? password, bool overWrite)
    {
        if (ms == null)
        {
            Log.Error("解压流为null");
            return;
        }
        Extract(ms, unZipDir, password, (entry, path) =>
        {
            if (overWrite || !File.Exists(path))
            {
                entry.WriteToFile(path);
            }
        });
    }

    /// <summary>Returns nothing when all went well, else what went wrong.</summary>
    public static string? UnThreadZipFile(string zipedFile, string unZipDir, string? password, bool overWrite)
    {
        Log.Info($"{File.Exists(zipedFile)}start-->{zipedFile}");
        try
        {
            StartUnZipFile(zipedFile, unZipDir, password, overWrite);
            Log.Info("UnZipFile  end");
            return null;
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return e.Message;
        }
    }

    /// <summary>With isSafeSave no file is ever there in part. Returns nothing when all went well, else what went wrong.</summary>
    public static string? UnZipFile(Stream iStream, string unZipDir, bool isSafeSave)
    {
        m_UnZipFileCount = 0;
        try
        {
            Extract(iStream, unZipDir, null, (entry, path) =>
            {
                var written = isSafeSave ? path + ".temp" : path;
                entry.WriteToFile(written);
                if (isSafeSave)
                {
                    File.Move(written, path, true);
                }

                m_UnZipFileCount++;
            });
            return null;
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return e.Message;
        }
    }

    private static void Extract(Stream zip, string folder, string? password, Action<IArchiveEntry, string> write)
    {
        using var archive = ZipArchive.OpenArchive(zip, new ReaderOptions { Password = password });
        foreach (IArchiveEntry entry in archive.Entries)
        {
            var path = FolderGuard.PathBelow(folder, PathUtil.NormalizingPath(entry.Key!));
            Directory.CreateDirectory(entry.IsDirectory ? path : Path.GetDirectoryName(path)!);
            if (!entry.IsDirectory)
            {
                write(entry, path);
            }
        }
    }
}
