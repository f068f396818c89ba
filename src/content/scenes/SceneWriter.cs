/*
 * Writes a scene from its markup: meshes, textures, templates and the scene file that ties them
 * together. SceneSource reads the markup, adds the furnishing of another scene where one is named,
 * and gives each scene to a SceneWriter of its own. Write then works in a fixed order: ground,
 * other elements, grass, joined squares, light, scene file and map. The steps hand on their
 * results through shared lists, so a step must come after those that fill what it reads. A
 * SceneWriter holds the state of one scene and is meant for one call of Write.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Turns the markup of a scene into its file. What stands still is joined into one mesh for each square of land,
/// so that it costs few draws and what is out of sight costs none.
/// </summary>
public sealed class SceneWriter(Element scene, ModelKit kit, BundleOutput output)
{
    /// <summary>
    /// The side of a square of land, for the cut of the ground as well as for what is joined on it.
    /// </summary>
    private const float SquareSize = 40;
    /// <summary>
    /// SquareAt hands out a mesh while it has less than half of this. The other half is room for
    /// the element about to be added, whose size isn't known beforehand.
    /// </summary>
    private const int MostVertices = 60_000;

    /// <summary>People stand on what is of this layer.</summary>
    public const int GroundLayer = 8;

    /// <summary>The quality level switches the object of this name: leaves, grass and what falls hang below it.</summary>
    private const string OptionalEffects = "SceneFX";

    /// <summary>The game sees things of this layer from near only.</summary>
    private const int SmallThingsLayer = 28;

    private readonly ModelWriter models = new(kit, output, AssetPaths.Scenes + scene.Name);
    /// <summary>
    /// Part counts up from 0 where one square of land needs more than one mesh.
    /// </summary>
    private readonly Dictionary<(int X, int Z, int Part), Square> squares = [];
    private readonly List<ObjectTemplate> roots = [];
    private readonly ObjectTemplate effects = NewNode(OptionalEffects);
    /// <summary>
    /// Filled by the air and the panorama, and written at the head of the scene file; both must
    /// have run by then.
    /// </summary>
    private readonly List<KeyValuePair<string, string>> settings = [];
    private readonly List<object> points = [];
    /// <summary>
    /// What MakeMeshNode has made so far: the parts of the ground, then the squares. The map and
    /// the light are painted from these, so leaves and grass don't show there.
    /// </summary>
    private readonly List<Mesh> meshes = [];
    /// <summary>
    /// The renderers of those meshes, kept because their place in the light map is known only when
    /// WriteLight has its painter.
    /// </summary>
    private readonly List<TemplateComponent> lit = [];

    private sealed record Square(MeshMaker Mesh, SeedBed Leaves, SeedBed Grass);

    public void Write()
    {
        // The first ground counts. A scene's own children stand before those taken over from
        // another scene, so its own ground wins over the borrowed one.
        var ground = scene.Children.Find(c => c.Kind == "ground") ?? throw scene.Wrong("a scene has a ground");
        var terrain = new Terrain(ground, scene.Children.Where(c => c.Kind == "road"), kit.Views.Style);
        // Comes before the elements, because a walk element hangs its area on the node of the
        // ground.
        var land = WriteGround(terrain);
        foreach (var element in scene.Children)
        {
            output.Try(() => WriteElement(element, land));
        }
        // A second round, since the meadow is given the holes of the models, and the elements must
        // have gone through the models first. The order in the markup therefore doesn't matter to
        // the grass.
        foreach (var element in scene.Children.Where(c => c.Kind == "grass"))
        {
            output.Try(() => new Meadow(element, terrain, kit.Views.Style, models.Holes).Sow(place => SquareAt(place).Grass));
            output.CheckValues(element);
        }
        // From here on nothing may be added to a square: its mesh and seeds are turned into output
        // now. The light and the map come later because they paint the meshes that this step
        // makes.
        WriteSquares();
        WriteLight(terrain);
        roots.AddRange(models.Holes.Select((hole, i) => MakeArea($"Hole{i}", "WalkableHole", hole)));
        roots.AddRange(models.Holes.SelectMany((hole, i) => Walls.Around($"Wall{i}", hole)));
        roots.Add(effects);
        // Comes after WriteLight, which still sets values on renderers that already hang in these
        // roots.
        output.Add(AssetPaths.Scenes + scene.Name, AssetFormats.Scene, w => SceneFile.Write(w, settings, roots));
        if (scene.TryGet("id", out var id))
        {
            output.AddText(AssetPaths.MapPoints + id, JsonSerializer.SerializeToUtf8Bytes(points));
            // Half the side of the land unless the scene says otherwise: 80 for a terrain of 160.
            // WriteLight reads the same value, so map and light cover the same stretch.
            WriteMap("map_" + id, scene.Number("map", terrain.Size / 2));
        }
        output.CheckValues(scene);
    }

    private void WriteElement(Element element, ObjectTemplate land)
    {
        switch (element.Kind)
        {
            // Ground and roads have gone into the terrain by now, and the grass has its own round
            // in Write, which also checks its values.
            case "ground" or "road" or "grass":
                return;
            case "air":
                settings.AddRange(element.Values.Keys.Select(name => KeyValuePair.Create(name, ReadSetting(element, name))));
                break;
            case "sun":
                WriteSun(element);
                break;
            case "panorama":
                WritePanorama(element);
                break;
            case "drift":
                WriteDrift(element);
                break;
            case "rain":
                roots.Add(RainWriter.Make(element, output.Use(AssetPaths.Materials + "rain", element)));
                break;
            // The outline serves twice: as the area on the ground in which people may walk, and
            // for the walls around it, which stand at the given level.
            case "walk":
                Vector2[] outline = [.. ShapeReader.ReadOutline(element)];
                land.Components.Add(MakeOutline("WalkableArea", outline));
                roots.AddRange(Walls.Enclosing("Border", outline, element.Number("level", 0)));
                break;
            case "node":
                roots.Add(models.MakeNode(element));
                break;
            case "point":
                points.Add(ReadPoint(element));
                break;
            default:
                // Any other kind is a shape. It goes whole into the square in which its own place
                // lies, even where it reaches over the edge, and without a place into the one at
                // the origin.
                var square = SquareAt(element.Triple("at", Vector3.Zero));
                models.AddShapes(element, square.Mesh, square.Leaves);
                return;
        }
        output.CheckValues(element);
    }

    /// <summary>
    /// A setting must bear the name of a saved field of SceneSettings; the message for an unknown
    /// one lists those there are.
    /// </summary>
    private string ReadSetting(Element element, string name)
    {
        var fields = SavedFields.Of(typeof(SceneSettings));
        if (fields.Find(name) is null)
        {
            throw element.Wrong($"the air has no '{name}'; it has {string.Join(", ", fields.Names)}");
        }
        var value = element.Get(name, "");
        // What begins with a letter or # is a colour, looked up in the style and written as hex,
        // except true and false. So leaf becomes a hex colour, while 0.5 and true pass as they
        // are.
        return char.IsLetter(value[0]) && value is not ("true" or "false") || value[0] == '#' ? Style.Hex(kit.Views.Style.Colour(value, element)) : value;
    }

    /// <summary>
    /// The land is drawn from cut meshes but stood on by way of one collider, which gets bare
    /// heights. Both come from the same terrain, so they agree up to the rounding of the heights.
    /// </summary>
    private ObjectTemplate WriteGround(Terrain terrain)
    {
        var mesh = new MeshMaker();
        var shape = terrain.Shape();
        mesh.AddSurface(shape, new Coat(terrain.Paint) { Map = Surfaces.Lay(Surfaces.Ground, shape, scene), Surface = Surfaces.Ground });
        var node = NewNode("Ground");
        node.Layer = GroundLayer;
        node.Children.AddRange(MeshCutter.Cut(mesh.ToMesh($"{AssetPaths.Scenes}{scene.Name}_ground"), SquareSize).Select(part => MakeMeshNode("Part", part, models.UseSurfaces(mesh, scene))));
        var collider = new TemplateComponent("GroundCollider");
        collider.Set("size", Placement.Text(new Vector2(terrain.Size)));
        // Row by row, x running fastest, (cells + 1) squared numbers: 6561 for 80 cells. Whoever
        // reads them needs this order, and the invariant culture keeps the decimal point from
        // becoming a comma.
        collider.Set("heights", string.Join(';', terrain.Heights.Select(h => h.ToString("0.##", CultureInfo.InvariantCulture))));
        node.Components.Add(collider);
        roots.Add(node);
        return node;
    }

    /// <summary>The mist is that of the air, so that the land runs into the painting.</summary>
    private void WritePanorama(Element element)
    {
        var style = kit.Views.Style;
        // White both when there is no air and when the air names no FogColor.
        var mist = scene.Children.Find(c => c.Kind == "air")?.Colour("FogColor", style, Color.White) ?? Color.White;
        using var painting = new PanoramaPainter(element.Colour("color", style, Color.Gray), mist, element.Whole("seed", 1)).Paint();
        var texture = Textures.MakeSmall($"{AssetPaths.Scenes}{scene.Name}_panorama", painting);
        // Past one edge the picture goes on at the opposite one, as it must for a view all the way
        // round.
        texture.Wrap = TextureWrap.Repeat;
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        settings.Add(KeyValuePair.Create("Panorama", texture.Name));
    }

    private void WriteSun(Element element)
    {
        var node = NewNode("scenelight");
        // NewNode puts the Transform first, so it is component 0 here.
        node.Components[0].Set("rotation", Placement.Text(element.Triple("turn", new Vector3(48, -35, 0))));
        var light = new TemplateComponent("Light");
        light.Set("color", Style.Hex(element.Colour("color", kit.Views.Style, Color.White)));
        light.Set("intensity", Placement.Text(element.Number("power", 0.75f)));
        node.Components.Add(light);
        roots.Add(node);
    }

    /// <summary>What waits comes with a wave, at every quality.</summary>
    private void WriteDrift(Element element)
    {
        var waits = element.Is("waits");
        var node = NewNode(waits ? "yinghua" : "Drift");
        var drift = new TemplateComponent(nameof(Drift));
        drift.Set("count", element.Whole("count", 300).ToString(CultureInfo.InvariantCulture));
        drift.Set("color", Style.Hex(element.Colour("color", kit.Views.Style, Color.White)));
        drift.Set("speed", Placement.Text(element.Number("speed", 0.6f)));
        node.Components.AddRange([MakeRenderer(output.Use(AssetPaths.Materials + "drift", element)), drift]);
        // What doesn't wait hangs below the effects, where the quality level can switch it off.
        if (!waits)
        {
            effects.Children.Add(node);
            return;
        }
        // The node starts switched off inside a holder that stays on. Both names are written out
        // here, so whatever looks for them depends on this spelling.
        node.IsActive = false;
        var holder = NewNode("YingHua");
        holder.Children.Add(node);
        roots.Add(holder);
    }

    /// <summary>Centimetres, as everything that the server and the tables place.</summary>
    private static object ReadPoint(Element element)
    {
        // A point at 1.5 and 2 becomes 150 and 200. Points within a point are read in the same
        // way, to any depth.
        var at = element.Pair("at", Vector2.Zero) * 100;
        // The names of these properties become the keys of the JSON, so renaming one changes the
        // file. A point's own name must be a whole number, else the parse throws.
        return new
        {
            point = int.Parse(element.Name, CultureInfo.InvariantCulture),
            x = at.X,
            y = at.Y,
            child_point = element.Children.ConvertAll(ReadPoint),
        };
    }

    /// <summary>
    /// Draws the meshes gathered so far, so it has to run after WriteSquares. The texture is also
    /// given the short name, by which it can be asked for without its path.
    /// </summary>
    private void WriteMap(string name, float halfSize)
    {
        var painter = new MapPainter(halfSize);
        meshes.ForEach(painter.Add);
        using var map = painter.Finish();
        var texture = Textures.Make(AssetPaths.Textures + name, map);
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        output.Name(name, texture.Name);
    }

    /// <summary>The game looks for it under the scene's own name.</summary>
    private void WriteLight(Terrain terrain)
    {
        // The painter takes in the meshes first and the lamps of the models at the end; its area
        // is then written to the renderers below.
        var painter = new LightPainter(terrain, scene.Number("map", terrain.Size / 2));
        meshes.ForEach(painter.Add);
        using var painting = painter.Finish(models.Lamps);
        var texture = Textures.Make(AssetPaths.LightMaps + scene.Name + "_far", painting);
        texture.Wrap = TextureWrap.Clamp;
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        var maps = new TemplateComponent("PrefabLightmap");
        maps.Set("lightmap_far", texture.Name);
        var node = NewNode(scene.Name);
        node.Components.Add(maps);
        var path = $"{AssetPaths.LightMaps}{scene.Name}_light";
        output.Add(path, AssetFormats.Template, node.Write);
        output.Name(scene.Name + AssetPaths.TemplateEnding, path);
        // There is one light map for the whole scene, so each renderer gets index 0 and the same
        // scale and offset.
        foreach (var renderer in lit)
        {
            renderer.Set("lightmapIndex", "0");
            renderer.Set("lightmapScaleOffset", Placement.Text(painter.Area));
        }
    }

    private Square SquareAt(Vector3 place)
    {
        // Rounds down rather than towards zero: x = -1 belongs to square -1 and x = 1 to square 0.
        // A plain cast would put both into square 0 and make it twice as wide.
        var (x, z) = ((int)MathF.Floor(place.X / SquareSize), (int)MathF.Floor(place.Z / SquareSize));
        // Goes through the parts until one has room. It ends at the latest with a new part, which
        // has no vertices yet. Seeds don't count towards the limit.
        for (var part = 0; ; part++)
        {
            if (!squares.TryGetValue((x, z, part), out var square))
            {
                squares[(x, z, part)] = square = new Square(new MeshMaker(), new SeedBed(), new SeedBed());
            }
            if (square.Mesh.VertexCount < MostVertices / 2)
            {
                return square;
            }
        }
    }

    private void WriteSquares()
    {
        // Sorted by key, so that the order of the nodes follows the land and not the order in
        // which elements touched the squares.
        foreach (var ((x, z, part), square) in squares.OrderBy(s => s.Key))
        {
            var path = $"{AssetPaths.Scenes}{scene.Name}_{x}_{z}_{part}";
            // A square on which only grass was sown has an empty mesh: it gets no land node, but
            // its seeds are still written.
            if (!square.Mesh.IsEmpty)
            {
                roots.Add(MakeMeshNode($"Land {x},{z}", square.Mesh.ToMesh(path), models.UseSurfaces(square.Mesh, scene)));
            }
            WriteSeeds($"Leaves {x},{z}", path + "_leaves", square.Leaves, 0);
            WriteSeeds($"Grass {x},{z}", path + "_grass", square.Grass, SmallThingsLayer);
        }
    }

    private void WriteSeeds(string name, string path, SeedBed seeds, int layer)
    {
        // Most callers pass a bed whether or not anything was sown; an empty one leaves neither a
        // file nor a node.
        if (seeds.IsEmpty)
        {
            return;
        }
        output.Add(path, AssetFormats.Mesh, seeds.ToMesh(path).Write);
        var foliage = new TemplateComponent(nameof(Foliage));
        foliage.Set("seeds", path);
        var node = NewNode(name);
        node.Layer = layer;
        node.Components.AddRange([MakeRenderer(output.Use(FoliagePainter.Material, scene)), foliage]);
        effects.Children.Add(node);
    }

    private ObjectTemplate MakeMeshNode(string name, Mesh mesh, string materials)
    {
        // Entering the mesh and its renderer in the shared lists is what brings them onto the map
        // and into the light. A mesh node built past this method would be missing from both.
        meshes.Add(mesh);
        output.Add(mesh.Name, AssetFormats.Mesh, mesh.Write);
        var renderer = MakeRenderer(materials);
        renderer.Set("mesh", mesh.Name);
        renderer.Set("isStatic", "true");
        lit.Add(renderer);
        var node = NewNode(name);
        node.Components.Add(renderer);
        return node;
    }

    private static TemplateComponent MakeRenderer(string materials)
    {
        var renderer = new TemplateComponent("MeshRenderer");
        renderer.Set("materials", materials);
        return renderer;
    }

    /// <summary>
    /// The Transform is the first component of each node made here, and WriteSun relies on that
    /// place.
    /// </summary>
    private static ObjectTemplate NewNode(string name)
    {
        var node = new ObjectTemplate { Name = name };
        node.Components.Add(new TemplateComponent(nameof(Transform)));
        return node;
    }

    private static ObjectTemplate MakeArea(string name, string type, Vector2[] outline)
    {
        var node = NewNode(name);
        node.Components.Add(MakeOutline(type, outline));
        return node;
    }

    private static TemplateComponent MakeOutline(string type, Vector2[] outline)
    {
        var area = new TemplateComponent(type);
        area.Set("outline", string.Join(';', outline.Select(Placement.Text)));
        return area;
    }
}

/// <summary>
/// One scene file as a source of a bundle. The place is the file whose furnishing it borrows, or
/// null, and is handed to the base among the files this source is made from.
/// </summary>
public sealed class SceneSource(string file, ModelKit kit, string? place, IEnumerable<string> shared)
    : BundleSource("scene/" + Path.GetFileNameWithoutExtension(file), [file, .. place is null ? [] : new[] { place }, .. shared])
{
    /// <summary>What makes the hour of a place, and its weather.</summary>
    private static readonly string[] Light = ["air", "sun", "panorama", "drift", "rain"];

    /// <param name="file">of a scene that may be like another: then it stands at the same place, in a light of its own</param>
    public static SceneSource Make(SourceFolder folder, string file, ModelKit kit, IEnumerable<string> shared)
    {
        // Searches the bare lines, because the constructor needs the other file's name before
        // Build reads any markup. A line "scene harbour like=port" gives scenes/port.txt. The
        // first like= in the file decides for all its scenes.
        var other = folder.ReadLines(file).Where(line => line.StartsWith("scene ")).SelectMany(line => line.Split(' ')).FirstOrDefault(word => word.StartsWith("like="));
        return new(file, kit, other is null ? null : $"scenes/{other["like=".Length..]}.txt", shared);
    }

    public override bool UsesRecords => false;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var scene in MarkupReader.Read(folder, file))
        {
            output.Try(() =>
            {
                if (scene.Has("like"))
                {
                    // Added behind the scene's own children and before the writer is made, which
                    // then sees one scene.
                    scene.Children.AddRange(Furnishing(folder, scene));
                }
                new SceneWriter(scene, kit, output).Write();
            });
        }
    }

    // Takes the first scene of the other file without its light and weather, which the borrowing
    // scene has to bring itself. A like= in that other scene isn't followed.
    private IEnumerable<Element> Furnishing(SourceFolder folder, Element scene) => folder.Has(place!)
        ? MarkupReader.Read(folder, place!)[0].Children.Where(child => !Light.Contains(child.Kind))
        : throw scene.Wrong($"there is no scene in {place}");
}
