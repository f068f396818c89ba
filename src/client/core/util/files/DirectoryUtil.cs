namespace Game;

public static class DirectoryUtil
{
    /// <summary>With missing parents.</summary>
    public static void CreateIfNotExist(string dir) => Directory.CreateDirectory(dir);

    /// <summary>With everything in it.</summary>
    public static void DeleteIfExist(string dir)
    {
        if (Directory.Exists(dir))
        {
            Directory.Delete(dir, true);
        }
    }

    /// <summary>Copies the folder's content. A file that is there already stops it with an error.</summary>
    public static void Copy(string src, string dst)
    {
        // Listed first: the destination may lie inside the source.
        var files = Directory.GetFiles(src, "*", SearchOption.AllDirectories);
        var folders = Directory.GetDirectories(src, "*", SearchOption.AllDirectories);

        Directory.CreateDirectory(dst);
        foreach (var folder in folders)
        {
            Directory.CreateDirectory(Moved(folder));
        }
        foreach (var file in files)
        {
            File.Copy(file, Moved(file));
        }

        string Moved(string path) => Path.Combine(dst, Path.GetRelativePath(src, path));
    }
}
