/*
 * Deletes or creates a file depending on whether it exists; creating leaves an existing file's
 * content alone.
 */
namespace Game;

public static class FileHelper
{
    public static void DeleteIfExist(string path)
    {
        if (File.Exists(path))
        {
            File.Delete(path);
        }
    }

    public static void CreateIfNotExist(string path)
    {
        if (!File.Exists(path))
        {
            // Create returns an open stream; disposing it frees the new, empty file for others.
            File.Create(path).Dispose();
        }
    }
}
