/*
 * Walks the source folders and decides which bundles there will be and what files they depend on;
 * the building itself happens later, in BundleSource.Build. Make runs one method for a kind of
 * content after another and collects the results in a list, so the lazy iterators run to their end
 * there. Views, models and pictures share a kit or a set of drawings among their sources. A file
 * that affects a bundle has to be among those passed to its source, since BundleSource.Files
 * stands for everything that the result depends on.
 */
using Records;

namespace ContentBuilder;

/// <summary>Which files make which bundle.</summary>
public static class Plan
{
    /// <param name="folder">The sources.</param>
    /// <param name="gameAssembly">The built game, whose component classes views are checked against; it may be missing.</param>
    public static List<BundleSource> Make(SourceFolder folder, string? gameAssembly) =>
        [.. Tables(folder), .. Pictures(folder), .. ViewsAndModels(folder, gameAssembly), .. Minds(folder, gameAssembly),
            .. Shaders(folder),
            .. folder.Files("sounds", ".txt").Select(file => new SoundSource(file)),
            .. folder.Files(FlightSource.Folder, ".txt").Select(file => new FlightSource(file)),
            .. folder.Files("films", ".txt").Select(file => new FilmSource(file, new DrawingSet(folder), folder.Files(DrawingSet.ShapeFolder, ".svg")))];

    private static IEnumerable<BundleSource> Tables(SourceFolder folder)
    {
        var files = folder.Files("tables", ".txt");
        // A table may be spread over several files and a file may hold several tables; the lookup
        // gives a table's files, and an empty sequence for a table that nobody wrote.
        var tables = files.SelectMany(file => TableFile.TablesIn(file, folder.ReadLines(file)).Select(table => (table, file))).ToLookup(found => found.table, found => found.file);
        var written = tables.Select(table => table.Key).ToHashSet();
        // These count as written even when no file in tables/ holds them, which keeps them out of
        // EmptyTables.
        written.Add(nameof(GameData.ChineseData));
        written.UnionWith([nameof(GameData.UINameTable), nameof(GameData.UIWidgetTable), nameof(GameData.Audio2UI), nameof(GameData.Fx)]);
        var texts = folder.Files("texts", ".txt");
        var scripts = folder.Files(QuestSource.Folder, ".txt");
        if (scripts.Length > 0)
        {
            // Without quest scripts the quest tables aren't added here and fall to EmptyTables,
            // unless a file holds them.
            written.UnionWith(QuestBook.Tables);
            yield return new QuestSource(scripts, files, texts);
        }
        yield return new TextSource(texts, scripts, files);
        // The filter looks at written only when it is enumerated, so tables made elsewhere have to
        // be added above.
        yield return new EmptyTables(TableShape.AllTables.Where(table => !written.Contains(table)));
        foreach (var table in tables)
        {
            // WayTable is made from the files of several tables, and Distinct drops repeats of a
            // file that holds more than one of them.
            yield return table.Key == nameof(GameData.DLuJingShuXing)
                ? new WayTable(WayTable.Needed.SelectMany(needed => tables[needed]).Distinct())
                : new TableSource(table.Key, table, Upgrades.Has(table.Key) ? tables[nameof(GameData.Attrs)] : []);
        }
        // Files in which no table was found would have no table source to speak for them.
        foreach (var file in files.Except(tables.SelectMany(table => table)))
        {
            yield return new NoTable(file);
        }
    }

    private static IEnumerable<BundleSource> ViewsAndModels(SourceFolder folder, string? gameAssembly)
    {
        var kit = new ViewKit(folder, gameAssembly);
        var pieces = folder.Files(Pieces.Folder, ".txt");
        // Files searches subfolders too, so pieces are taken out here and make no views of their
        // own.
        var views = folder.Files("views", ".txt").Except(pieces).ToArray();
        // Views are checked against the game's classes, so its assembly is a dependency like a
        // source file.
        string[] shared = gameAssembly is null ? [.. pieces, Style.File] : [.. pieces, Style.File, gameAssembly];
        yield return new ViewTable(views, kit, pieces);
        foreach (var file in views)
        {
            yield return new ViewSource(file, kit, shared);
        }
        foreach (var source in Models(folder, new ModelKit(folder, kit)))
        {
            yield return source;
        }
    }

    private static IEnumerable<BundleSource> Models(SourceFolder folder, ModelKit kit)
    {
        var skeletons = folder.Files(ModelKit.SkeletonFolder, ".txt");
        string[] shared = [.. skeletons, .. folder.Files(ModelKit.PieceFolder, ".txt"), .. folder.Files(DrawingSet.ShapeFolder, ".svg"), Style.File];
        yield return new ModelParts(kit, skeletons);
        foreach (var (place, assets) in new[] { ("figures", AssetPaths.Models), ("props", AssetPaths.Props) })
        {
            foreach (var file in folder.Files("models/" + place, ".txt"))
            {
                yield return new ModelSource(file, assets, kit, shared);
            }
        }
        foreach (var file in folder.Files("scenes", ".txt"))
        {
            yield return SceneSource.Make(folder, file, kit, shared);
        }
        var clips = folder.Files(ClipLibrary.Folder, ".txt");
        yield return new ModelIndex(clips);
        foreach (var file in clips)
        {
            // A clip depends on the other clips and the skeletons, too. Has drops the fade table
            // where there is none.
            yield return new ClipSource(file, kit, [.. clips.Append(ClipLibrary.FadeTable).Concat(skeletons).Where(folder.Has)]);
        }
    }

    private static IEnumerable<BundleSource> Minds(SourceFolder folder, string? gameAssembly)
    {
        var nodes = new MindNodes(gameAssembly);
        string[] shared = gameAssembly is null ? [] : [gameAssembly];
        return folder.Files("minds", ".txt").Select(file => new MindSource(file, nodes, shared));
    }

    private static IEnumerable<BundleSource> Shaders(SourceFolder folder)
    {
        var pieces = folder.Files("shaders/pieces", ".glsl");
        var shaders = folder.Files("shaders", ".glsl").Except(pieces).ToArray();
        // One bundle takes all the shaders; pieces alone make none.
        return shaders.Length > 0 ? [new ShaderSource(shaders, pieces)] : [];
    }

    /// <summary>An atlas is a list, a folder of drawings of the same name, or both.</summary>
    private static IEnumerable<BundleSource> Pictures(SourceFolder folder)
    {
        var drawings = new DrawingSet(folder);
        var shared = folder.Files(DrawingSet.ShapeFolder, ".svg").Append(Style.File).ToArray();
        var files = folder.Files("pictures", "").Where(f => !f.StartsWith(DrawingSet.ShapeFolder, StringComparison.Ordinal));
        // The second part of the path, without its ending, names the atlas: pictures/icons.txt and
        // pictures/icons/sword.svg both give icons.
        foreach (var atlas in files.GroupBy(f => Path.ChangeExtension(f.Split('/')[1], null)))
        {
            yield return new AtlasSource(atlas.Key, drawings, [.. atlas, .. shared]);
        }
        foreach (var file in folder.Files("textures", ""))
        {
            yield return new TextureSource(file, drawings, shared);
        }
        var inWorld = folder.Files(WorldEffectSource.Folder, ".txt");
        foreach (var file in folder.Files("effects", ".txt").Except(inWorld))
        {
            yield return new EffectSource(file, drawings, shared);
        }
        yield return new WorldEffectTable(inWorld);
        foreach (var file in inWorld)
        {
            yield return new WorldEffectSource(file, Style.Read(folder), [Style.File]);
        }
    }
}
