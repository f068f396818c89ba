namespace ContentBuilder;

/// <summary>The folder that people write content in. Files are named from there, with forward slashes.</summary>
public sealed class SourceFolder(string root)
{
    public string Root { get; } = Path.GetFullPath(root);

    public string PathOf(string file) => Path.Combine(Root, file);

    public bool Has(string file) => File.Exists(PathOf(file));

    /// <summary>All files below a folder whose names end in <paramref name="ending"/>, in order of name.</summary>
    public string[] Files(string folder, string ending)
    {
        var path = PathOf(folder);
        if (!Directory.Exists(path))
        {
            return [];
        }
        var files = Directory.EnumerateFiles(path, "*" + ending, SearchOption.AllDirectories)
            .Select(f => Path.GetRelativePath(Root, f).Replace('\\', '/'))
            .ToArray();
        Array.Sort(files, StringComparer.Ordinal);
        return files;
    }

    public string[] ReadLines(string file) => File.ReadAllLines(PathOf(file));

    /// <summary>Changes whenever the file does.</summary>
    public string Stamp(string file)
    {
        var info = new FileInfo(PathOf(file));
        return info.Exists ? $"{file} {info.Length} {info.LastWriteTimeUtc.Ticks}" : file + " -";
    }
}
