using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace ContentBuilder;

/// <summary>The folder that people write content in. Files are named from there, with forward slashes.</summary>
public sealed class SourceFolder(string root)
{
    private readonly ConcurrentDictionary<string, string> stamps = new();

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

    /// <summary>Changes with what is in the file, not with its date: a new checkout builds nothing anew.</summary>
    public string Stamp(string file) => stamps.GetOrAdd(file, MakeStamp);

    private string MakeStamp(string file) =>
        Has(file) ? $"{file} {Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(PathOf(file))))}" : file + " -";
}
