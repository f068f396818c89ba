using ContentBuilder;

namespace Game.Tests;

/// <summary>The templates of the game's own views, straight from their markup.</summary>
public static class ViewMarkup
{
    private static readonly SourceFolder Folder = new(Checkout.Content);
    private static readonly ViewKit Kit = new(Folder, null);

    /// <param name="file">below "views/", without its ending</param>
    public static List<ObjectTemplate> Read(string file) => Write(MarkupReader.Read(Folder, $"views/{file}.txt"));

    public static List<ObjectTemplate> Parse(string markup) => Write(MarkupReader.Parse("test", markup.Split('\n')));

    private static List<ObjectTemplate> Write(List<Element> views)
    {
        var writer = new ViewWriter(Kit.Pieces, Kit.Style, Kit.Classes, new BundleOutput());
        return views.ConvertAll(writer.Write);
    }
}
