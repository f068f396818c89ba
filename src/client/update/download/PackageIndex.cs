using System.Globalization;

namespace Game;

/// <summary>A file of a package. In the index it is a line "name|md5;size".</summary>
public readonly record struct PackageFile(string Name, string Md5, long Size)
{
    public override string ToString() => $"{Name}|{Md5};{Size}";
}

/// <summary>The index "files.txt" of a package on the resource host.</summary>
public static class PackageIndex
{
    public const string FileName = "files.txt";

    public static List<PackageFile> Read(string path)
    {
        var files = new List<PackageFile>();
        foreach (string line in File.ReadAllText(path).Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var fields = line.Split('|', ';');
            if (fields.Length != 3 || !long.TryParse(fields[2], NumberStyles.Integer, CultureInfo.InvariantCulture, out long size))
            {
                throw new InvalidDataException($"{path}: \"{line}\" is not name|md5;size");
            }

            files.Add(new PackageFile(fields[0].Trim(), fields[1].Trim(), size));
        }
        return files;
    }
}
