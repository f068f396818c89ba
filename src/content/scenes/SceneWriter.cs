using System.Globalization;
using System.Numerics;
using System.Text.Json;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Turns the markup of a scene into its file. What stands still is joined into one mesh for each square of land,
/// so that it costs few draws and what is out of sight costs none.
/// </summary>
public sealed class SceneWriter(ModelKit kit, BundleOutput output)
{
    private const float SquareSize = 40;
    private const int MostVertices = 60_000;
    private const int GroundLayer = 8;

    private readonly ModelWriter models = new(kit, output, "");
    private readonly Dictionary<(int X, int Z, int Part), MeshMaker> squares = [];
    private readonly List<ObjectTemplate> roots = [];
    private readonly List<KeyValuePair<string, string>> settings = [];
    private readonly List<object> points = [];
    private readonly List<Mesh> meshes = [];

    public void Write(Element scene)
    {
        var ground = scene.Children.Find(c => c.Kind == "ground") ?? throw scene.Wrong("a scene has a ground");
        var terrain = new Terrain(ground, scene.Children.Where(c => c.Kind == "road"), kit.Views.Style);
        var land = WriteGround(scene, terrain);
        foreach (var element in scene.Children)
        {
            output.Try(() => WriteElement(element, land));
        }
        WriteSquares(scene);
        roots.AddRange(models.Holes.Select((hole, i) => MakeArea($"Hole{i}", "WalkableHole", hole)));
        roots.AddRange(models.Holes.SelectMany((hole, i) => Walls.Around($"Wall{i}", hole)));
        output.Add(AssetPaths.Scenes + scene.Name, AssetFormats.Scene, w => SceneFile.Write(w, settings, roots));
        if (scene.TryGet("id", out var id))
        {
            output.AddText(AssetPaths.MapPoints + id, JsonSerializer.SerializeToUtf8Bytes(points));
            WriteMap("map_" + id, scene.Number("map", terrain.Size / 2));
        }
        output.CheckValues(scene);
    }

    private void WriteElement(Element element, ObjectTemplate land)
    {
        switch (element.Kind)
        {
            case "ground" or "road":
                break;
            case "air":
                settings.AddRange(element.Values.Keys.Select(name => KeyValuePair.Create(name, ReadSetting(element, name))));
                break;
            case "sun":
                WriteSun(element);
                break;
            case "walk":
                Vector2[] outline = [.. ShapeReader.ReadOutline(element)];
                land.Components.Add(MakeOutline("WalkableArea", outline));
                roots.AddRange(Walls.Enclosing("Border", outline));
                break;
            case "point":
                points.Add(ReadPoint(element));
                break;
            default:
                models.AddShapes(element, SquareAt(element.Triple("at", Vector3.Zero)));
                return;
        }
        output.CheckValues(element);
    }

    private string ReadSetting(Element element, string name)
    {
        var value = element.Get(name, "");
        return char.IsLetter(value[0]) && value is not ("true" or "false") || value[0] == '#' ? Style.Hex(kit.Views.Style.Colour(value, element)) : value;
    }

    private ObjectTemplate WriteGround(Element scene, Terrain terrain)
    {
        var mesh = new MeshMaker();
        mesh.AddSurface(terrain.Shape(), new Coat(terrain.Paint));
        var node = MakeMeshNode("Ground", $"{AssetPaths.Scenes}{scene.Name}_ground", mesh, scene);
        node.Layer = GroundLayer;
        var collider = new TemplateComponent("GroundCollider");
        collider.Set("size", Placement.Text(new Vector2(terrain.Size)));
        collider.Set("heights", string.Join(';', terrain.Heights.Select(h => h.ToString("0.##", CultureInfo.InvariantCulture))));
        node.Components.Add(collider);
        roots.Add(node);
        return node;
    }

    private void WriteSun(Element element)
    {
        var node = new ObjectTemplate { Name = "scenelight" };
        var transform = new TemplateComponent(nameof(Transform));
        transform.Set("rotation", Placement.Text(element.Triple("turn", new Vector3(48, -35, 0))));
        var light = new TemplateComponent("Light");
        light.Set("color", Style.Hex(element.Colour("color", kit.Views.Style, Color.White)));
        light.Set("intensity", Placement.Text(element.Number("power", 0.75f)));
        node.Components.AddRange([transform, light]);
        roots.Add(node);
    }

    /// <summary>Centimetres, as everything that the server and the tables place.</summary>
    private static object ReadPoint(Element element)
    {
        var at = element.Pair("at", Vector2.Zero) * 100;
        return new
        {
            point = int.Parse(element.Name, CultureInfo.InvariantCulture),
            x = at.X,
            y = at.Y,
            child_point = element.Children.ConvertAll(ReadPoint),
        };
    }

    private void WriteMap(string name, float halfSize)
    {
        var painter = new MapPainter(halfSize);
        meshes.ForEach(painter.Add);
        using var map = painter.Finish();
        var texture = Textures.Make(AssetPaths.Textures + name, map);
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        output.Name(name, texture.Name);
    }

    private MeshMaker SquareAt(Vector3 place)
    {
        var (x, z) = ((int)MathF.Floor(place.X / SquareSize), (int)MathF.Floor(place.Z / SquareSize));
        for (var part = 0; ; part++)
        {
            if (!squares.TryGetValue((x, z, part), out var mesh))
            {
                squares[(x, z, part)] = mesh = new MeshMaker();
            }
            if (mesh.VertexCount < MostVertices / 2)
            {
                return mesh;
            }
        }
    }

    private void WriteSquares(Element scene)
    {
        foreach (var ((x, z, part), mesh) in squares.OrderBy(s => s.Key).Where(s => !s.Value.IsEmpty))
        {
            roots.Add(MakeMeshNode($"Land {x},{z}", $"{AssetPaths.Scenes}{scene.Name}_{x}_{z}_{part}", mesh, scene));
        }
    }

    private ObjectTemplate MakeMeshNode(string name, string path, MeshMaker mesh, Element at)
    {
        var made = mesh.ToMesh(path);
        meshes.Add(made);
        output.Add(path, AssetFormats.Mesh, made.Write);
        var node = new ObjectTemplate { Name = name };
        var renderer = new TemplateComponent("MeshRenderer");
        renderer.Set("mesh", path);
        renderer.Set("materials", output.Use(AssetPaths.Materials + "model", at));
        renderer.Set("isStatic", "true");
        node.Components.AddRange([new TemplateComponent(nameof(Transform)), renderer]);
        return node;
    }

    private static ObjectTemplate MakeArea(string name, string type, Vector2[] outline)
    {
        var node = new ObjectTemplate { Name = name };
        node.Components.AddRange([new TemplateComponent(nameof(Transform)), MakeOutline(type, outline)]);
        return node;
    }

    private static TemplateComponent MakeOutline(string type, Vector2[] outline)
    {
        var area = new TemplateComponent(type);
        area.Set("outline", string.Join(';', outline.Select(Placement.Text)));
        return area;
    }
}

public sealed class SceneSource(string file, ModelKit kit, IEnumerable<string> shared)
    : BundleSource("scene/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var scene in MarkupReader.Read(folder, file))
        {
            output.Try(() => new SceneWriter(kit, output).Write(scene));
        }
    }
}
