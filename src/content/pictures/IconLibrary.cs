/*
 * Looks up the inner SVG markup of an icon by name, for drawings to insert. Install makes sure
 * that the package's JSON file is there and must have succeeded before the first Find, which reads
 * the whole file into a dictionary that later calls share.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Text.Json;

namespace ContentBuilder;

/// <summary>Ready-made symbols from the package named in package.json: one colour, 512 × 512.</summary>
public sealed class IconLibrary
{
    private const string File = "node_modules/@iconify-json/game-icons/icons.json";

    /// <summary>
    /// Read at the first Find and not in the constructor, so an instance may be made before the
    /// package is installed.
    /// </summary>
    private readonly Lazy<Dictionary<string, string>> bodies;

    public IconLibrary(SourceFolder folder) => bodies = new(() => Read(folder));

    /// <summary>Lets npm fetch the package when it isn't there yet.</summary>
    public static bool Install(SourceFolder folder)
    {
        if (folder.Has(File))
        {
            return true;
        }
        var npm = new ProcessStartInfo("npm", "install --ignore-scripts --no-audit --no-fund --no-package-lock --loglevel=error") { WorkingDirectory = folder.Root };
        try
        {
            using var run = Process.Start(npm);
            run?.WaitForExit();
        }
        catch (Win32Exception e)
        {
            Console.Error.WriteLine($"npm doesn't start: {e.Message}");
        }
        if (!folder.Has(File))
        {
            Console.Error.WriteLine($"The icons are missing. Run 'npm install' in {folder.Root}.");
        }
        // The file decides, not npm's exit code: a failed start or a failed run both end here as
        // false.
        return folder.Has(File);
    }

    public string Find(string name, Element at)
    {
        if (bodies.Value.TryGetValue(name, out var body))
        {
            return body;
        }
        // The first part of the name is enough for suggestions: for 'sword-large' up to 12 names
        // containing 'sword' are listed.
        var word = name.Split('-')[0];
        var near = bodies.Value.Keys.Where(n => n.Contains(word, StringComparison.Ordinal)).Take(12).ToList();
        throw at.Wrong($"the icon package has no '{name}'" + (near.Count > 0 ? $"; near it are {string.Join(", ", near)}" : ""));
    }

    private static Dictionary<string, string> Read(SourceFolder folder)
    {
        using var json = JsonDocument.Parse(System.IO.File.ReadAllBytes(folder.PathOf(File)));
        var found = new Dictionary<string, string>();
        foreach (var icon in json.RootElement.GetProperty("icons").EnumerateObject())
        {
            // Without a fill of its own, a shape inherits the colour of the element around it in
            // the drawing.
            found[icon.Name] = icon.Value.GetProperty("body").GetString()!.Replace("fill=\"currentColor\"", "", StringComparison.Ordinal);
        }
        return found;
    }
}
