/*
 * Builds one atlas bundle: it gathers the drawn pictures, has them packed into one texture, and
 * writes that texture, a sprite for each picture and a template whose children name the sprites.
 * Build collects listed pictures first and single drawings after them, then hands both to
 * WriteSprites. The list of pictures and the array of places run in parallel, so neither may be
 * reordered after packing.
 */
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>
/// The pictures of one folder or list, packed into one texture. The game finds them through the atlas template,
/// whose children carry a sprite each.
/// </summary>
public sealed class AtlasSource(string atlas, DrawingSet drawings, string[] files) : BundleSource("atlas/" + atlas, files)
{
    public override bool UsesRecords => false;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var pictures = drawings.DrawList($"pictures/{atlas}.txt", output);
        foreach (var file in Files.Where(f => f.StartsWith($"pictures/{atlas}/", StringComparison.Ordinal)))
        {
            output.Try(() => pictures.Add(drawings.DrawFile(file)));
        }
        // One mistake ends the build before packing, so an atlas with pictures left out is not
        // written.
        if (output.Mistakes.Count > 0)
        {
            return;
        }
        var name = atlas.ToLowerInvariant();
        var (packed, places) = AtlasPacker.Pack(pictures, $"pictures/{atlas}.txt");
        using (packed)
        {
            var texture = Textures.Make($"{AssetPaths.Atlases}{name}_atlas", packed);
            output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
            WriteSprites(name, pictures, places, texture, output);
        }
        pictures.ForEach(p => p.Dispose());
        output.Record.Atlas = name;
    }

    private static void WriteSprites(string atlas, List<Picture> pictures, SKRectI[] places, Texture texture, BundleOutput output)
    {
        var template = new ObjectTemplate { Name = atlas + "_pb" };
        for (var i = 0; i < pictures.Count; i++)
        {
            var picture = pictures[i];
            // Places count rows from the top, while the sprite's rectangle counts from the bottom.
            // In a texture 256 high, a place from row 10 to row 74 starts at 256 - 74 = 182.
            var place = new Rect(places[i].Left, texture.Height - places[i].Bottom, places[i].Width, places[i].Height);
            var sprite = new Sprite(texture, place, picture.Border) { Name = picture.Name };
            output.Add(AssetPaths.Sprites + picture.Name, AssetFormats.Sprite, sprite.Write);
            // A sprite's name leads to the atlas, while the template's name below leads to its own
            // path.
            output.Name(picture.Name, atlas);
            var child = new ObjectTemplate { Name = picture.Name };
            var carrier = new TemplateComponent("SpriteRenderer");
            carrier.Set("sprite", AssetPaths.Sprites + picture.Name);
            child.Components.Add(carrier);
            template.Children.Add(child);
        }
        output.Add(AssetPaths.Atlases + template.Name, AssetFormats.Template, template.Write);
        output.Name(template.Name, AssetPaths.Atlases + template.Name);
    }
}
