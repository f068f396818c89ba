namespace Game;

/// <summary>Downloaded lists and archives name the files to write; none of them may name one outside its folder.</summary>
public static class FolderGuard
{
    /// <summary>The full path of a name below the folder; a name that leads out of it is refused.</summary>
    public static string PathBelow(string folder, string name)
    {
        var root = Path.GetFullPath(folder).TrimEnd(Path.DirectorySeparatorChar) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(Path.Combine(root, name));
        if (!path.StartsWith(root, StringComparison.Ordinal))
        {
            throw new InvalidDataException($"\"{name}\" leads out of its folder");
        }

        return path;
    }
}
