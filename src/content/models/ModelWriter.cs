/*
 * Builds the node tree of a model from its markup, and the meshes, textures and materials it
 * refers to. Write, MakeNode and AddShapes are the ways in, and all lead to WriteElement, which
 * expands a piece and then picks the work by its kind. A Placed record goes down the tree with the
 * matrix, the mesh being filled and the side; a part starts a new mesh, and the shapes below it
 * add to that. One writer serves many models, so Write first resets the fields that the other
 * methods read, such as the model's name and its bones.
 */
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Turns the markup of a model into its template and meshes. Props and figures differ only in having bones.</summary>
public sealed class ModelWriter(ModelKit kit, BundleOutput output, string folder)
{
    /// <summary>
    /// The node with this name carries the animator and the bones, and skinned renderers give the
    /// same name as their root.
    /// </summary>
    public const string AnimatedNode = "model";
    private const string ShapeKinds = "ball, tube, lathe, loft, cloth, eaves, box, plate, group, part, node";

    /// <summary>
    /// Filled by Add and checked at the end of Write, because callers go on setting values after
    /// Add has returned. The transforms made in NewNode and WriteBone don't go through it.
    /// </summary>
    private readonly List<(TemplateComponent Component, Element At)> components = [];
    private Element model = new("", 0, "");
    /// <summary>
    /// Null for props. It decides the renderer, the default material, the distant mesh, the weights
    /// and what the opacity of a colour means.
    /// </summary>
    private BoneSet? bones;
    private int triangleParts;

    /// <summary>The ground that houses and trees stand on, as corners in x and z.</summary>
    public List<Vector2[]> Holes { get; } = [];

    /// <summary>What shines on the ground around it.</summary>
    public List<Lamp> Lamps { get; } = [];

    /// <summary>
    /// Props keep everything on one root node. Figures get a second node below it, so that the
    /// animator and the bones stand apart from the root and its components.
    /// </summary>
    public ObjectTemplate Write(Element source)
    {
        model = source;
        triangleParts = 0;
        components.Clear();
        bones = source.TryGet("skeleton", out var name) ? kit.FindSkeleton(name, source) : null;
        var root = NewNode(source.Name, source);
        var body = root;
        if (bones is not null)
        {
            body = NewNode(AnimatedNode, null);
            root.Children.Add(body);
            WriteAnimator(body, source);
        }
        foreach (var child in source.Children)
        {
            // Components, marked with a plus, belong to the root; shapes and nodes go under the
            // body, which for a prop is the same node.
            output.Try(() => WriteElement(child, child.Kind.StartsWith('+') ? root : body, Placed.None));
        }
        // This must follow the element's own children, since WriteBoneOrComponent looks at which
        // components the root already has.
        foreach (var element in bones?.Source.Children.Where(c => c.Kind != BoneSet.LimbKind) ?? [])
        {
            WriteBoneOrComponent(element, root, body);
        }
        output.CheckValues(source);
        foreach (var (component, at) in components)
        {
            output.Try(() => kit.Views.Classes.Check(component, at, output));
        }
        return root;
    }

    /// <summary>Adds the shapes of an element to a mesh and its leaves to a bed; what it keeps people off goes to <see cref="Holes"/>.</summary>
    public void AddShapes(Element element, MeshMaker mesh, SeedBed seeds)
    {
        // The names of assets are built from model. The node passed on is thrown away: only what
        // lands in the mesh, the seeds, Holes and Lamps stays.
        model = element;
        WriteElement(element, new ObjectTemplate(), new Placed(Matrix4x4.Identity, mesh, false) { Seeds = seeds });
    }

    /// <summary>What the shapes above and around an element have settled for it.</summary>
    private sealed record Placed(Matrix4x4 Matrix, MeshMaker? Mesh, bool IsMirrored)
    {
        /// <summary>
        /// Null unless the part has picture=; a shape with front= then fails.
        /// </summary>
        public PartPicture? Picture { get; init; }

        /// <summary>
        /// Set by AddShapes alone, so leaves in any other place are an error.
        /// </summary>
        public SeedBed? Seeds { get; init; }

        /// <summary>What figures are reduced to from afar.</summary>
        public float Detail { get; init; } = 1;

        /// <summary>
        /// It has no mesh, so a shape that stands directly in a model or node is refused in
        /// AddShape.
        /// </summary>
        public static Placed None { get; } = new(Matrix4x4.Identity, null, false);
    }

    /// <summary>
    /// Each child gets a Try of its own, as the children of a model do in Write.
    /// </summary>
    private void WriteChildren(Element parent, ObjectTemplate node, Placed placed)
    {
        foreach (var child in parent.Children)
        {
            output.Try(() => WriteElement(child, node, placed));
        }
    }

    /// <summary>A material that the game puts on parts of a model by its name, with a drawing on it.</summary>
    public void WriteMaterial(Element element)
    {
        var path = AssetPaths.Materials + element.Name;
        using var picture = kit.Drawings.Draw(element.Require("picture"), element);
        var texture = Textures.Make(path + "_picture", picture.Bitmap);
        texture.Filter = TextureFilter.Trilinear;
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        // The shader is that of the common material "figure", and material= is not read here.
        var material = new Material(ModelParts.FindShader("figure", element)) { Name = path, MainTexture = texture };
        output.Add(path, AssetFormats.Material, material.Write);
        output.Name(element.Name, path);
        output.CheckValues(element);
    }

    /// <summary>An object with components, for scenes.</summary>
    public ObjectTemplate MakeNode(Element element)
    {
        var node = NewNode(element.Name, element);
        if (element.Is("ground"))
        {
            node.Layer = SceneWriter.GroundLayer;
        }
        // Children start without a matrix, because the transform of this node already holds at=,
        // turn= and scale=.
        WriteChildren(element, node, Placed.None);
        return node;
    }

    private void WriteElement(Element use, ObjectTemplate node, Placed placed)
    {
        var element = kit.Pieces.Expand(use);
        if (element.Kind.StartsWith('+'))
        {
            // This returns before CheckValues below; a component is held against its class at the
            // end of Write instead.
            WriteComponent(node, element);
            return;
        }
        switch (element.Kind)
        {
            case "part":
                WritePart(element, node);
                break;
            case "node":
                node.Children.Add(MakeNode(element));
                break;
            case "blocks":
                WriteBlocks(element, node);
                break;
            case "group":
                // The element's own matrix stands on the left, so it works first and the
                // surroundings after it. The mirrored pass writes all children a second time.
                WriteChildren(element, node, placed with { Matrix = MatrixOf(element) * placed.Matrix });
                Mirror(element, placed, p => WriteChildren(element, node, p with { Matrix = MatrixOf(element) * p.Matrix }));
                break;
            case "hole":
                // An outline is flat: its second number becomes z, the matrix around it is
                // applied, and the height is dropped again.
                Holes.Add([.. ShapeReader.ReadOutline(element).Select(p => Vector3.Transform(new Vector3(p.X, 0, p.Y), placed.Matrix)).Select(p => new Vector2(p.X, p.Z))]);
                break;
            case "shine":
                var place = Vector3.Transform(element.Triple("at", Vector3.Zero), placed.Matrix);
                Lamps.Add(new Lamp(place, element.Colour("color", kit.Views.Style, Color.White), element.Number("reach", 3)));
                break;
            case "leaves":
                var bed = placed.Seeds ?? throw element.Wrong("leaves grow in scenes");
                bed.AddCrown(element, MatrixOf(element) * placed.Matrix, kit.Views.Style);
                break;
            default:
                // Any kind not named above counts as a shape. Mirroring happens within each copy:
                // with a copy shifted by 2, a shape at x=0.3 stands at 2.3 and its pair at 1.7.
                foreach (var copy in Repeat(element, placed))
                {
                    AddShape(element, copy);
                    Mirror(element, copy, p => AddShape(element, p));
                }
                break;
        }
        output.CheckValues(element);
    }

    /// <summary>repeat=5,3 step=2,4 lays a shape out five times along x and three along z, around its place.</summary>
    private static IEnumerable<Placed> Repeat(Element element, Placed placed)
    {
        // Half of count minus one is taken off to keep the middle in place. For repeat=5,3
        // step=2,4, x runs over -4, -2, 0, 2, 4 and z over -4, 0, 4; an even count such as 2 with
        // step 1 gives -0.5 and 0.5. Without repeat= there is one copy, unshifted.
        var count = element.Pair("repeat", Vector2.One);
        var step = element.Pair("step", Vector2.One);
        for (var x = 0; x < count.X; x++)
        {
            for (var z = 0; z < count.Y; z++)
            {
                var shift = (new Vector2(x, z) - (count - Vector2.One) / 2) * step;
                yield return placed with { Matrix = Matrix4x4.CreateTranslation(shift.X, 0, shift.Y) * placed.Matrix };
            }
        }
    }

    /// <summary>"mirror" makes the other of a pair: the same on the left, on the bones of that side.</summary>
    private static void Mirror(Element element, Placed placed, Action<Placed> write)
    {
        if (element.Words.Contains("mirror"))
        {
            // The flip goes between the shape's own matrix and the one around it, so at=0.3,1,0
            // gives a pair at -0.3,1,0 within its group. It also reverses the winding of
            // triangles; MeshMaker.Add calls FaceOutwards before it reads them. A mirror inside a
            // mirror is back on the first side, hence the negation.
            write(placed with { Matrix = Matrix4x4.CreateScale(-1, 1, 1) * placed.Matrix, IsMirrored = !placed.IsMirrored });
        }
    }

    /// <summary>Everything below it is one mesh on a node of its own, which the game can exchange.</summary>
    private void WritePart(Element element, ObjectTemplate node)
    {
        // A figure's part ignores at=, turn= and scale= on its node, for its points are bound to
        // the bones in the model's space.
        var child = NewNode(element.Name, bones is null ? element : null);
        node.Children.Add(child);
        var mesh = new MeshMaker();
        var picture = element.Has("picture") ? PartPicture.Draw(kit.Drawings, element, $"{AssetPaths.Materials}{model.Name}_{element.Name}_picture") : null;
        WriteChildren(element, child, new Placed(Matrix4x4.Identity, mesh, false) { Picture = picture });
        if (mesh.IsEmpty)
        {
            throw element.Wrong($"the part '{element.Name}' has no shapes; they are {ShapeKinds}");
        }
        // Counted after the check, so an empty part uses up no number. The first mesh of "barrel"
        // is "barrel_mesh" and a later part "lid" is "barrel_lid"; under a model without a name, a
        // third part "lid" becomes "_lid2".
        var number = triangleParts++;
        // Scenes have many alike.
        var path = $"{folder}{model.Name}_{(number == 0 ? "mesh" : model.Name.Length == 0 ? $"{element.Name}{number}" : element.Name)}";
        output.Add(path, AssetFormats.Mesh, mesh.ToMesh(path, bones is null ? null : MakeFar(element, picture, path)).Write);
        var renderer = Add(child, bones is null ? "MeshRenderer" : "SkinnedMeshRenderer", element);
        renderer.Set("mesh", path);
        // Only scenery without a picture takes a material for each surface; otherwise the renderer
        // gets a single one.
        renderer.Set("materials", bones is null && picture is null ? UseSurfaces(mesh, element) : WriteMaterial(element, picture));
        if (bones is not null)
        {
            // The same path under which ModelParts adds the skeleton.
            renderer.Set("skeleton", output.Use(AssetPaths.ModelParts + bones.Source.Name, element));
            renderer.Set("root", AnimatedNode);
        }
    }

    /// <summary>The blocks of the ball, each an object that the game finds by its name.</summary>
    private void WriteBlocks(Element element, ObjectTemplate node)
    {
        var material = output.Use(AssetPaths.Materials + element.Require("material"), element);
        foreach (var block in BallMap.Instance.Blocks)
        {
            var child = NewNode(block.Name, null);
            // Relies on NewNode putting the transform first among the components.
            child.Components[0].Set("position", Placement.Text(block.Middle));
            child.Components[0].Set("rotation", Placement.Text(Rotations.ToEuler(block.Turn)));
            node.Children.Add(child);
            var path = $"{folder}{model.Name}_{block.Name}";
            output.Add(path, AssetFormats.Mesh, BallTile.Make(block, path).Write);
            var renderer = Add(child, nameof(MeshRenderer), element);
            renderer.Set("mesh", path);
            renderer.Set("materials", material);
            Add(child, "BaseTweenScale", element);
        }
    }

    /// <summary>
    /// Walks the part's children again into a second mesh, with a Detail of 0.4 for ShapeReader.
    /// The picture goes along, as front= would fail without it; the nodes made on the way are
    /// dropped.
    /// </summary>
    private Mesh MakeFar(Element part, PartPicture? picture, string path)
    {
        const float Detail = 0.4f;
        var mesh = new MeshMaker();
        WriteChildren(part, new ObjectTemplate(), new Placed(Matrix4x4.Identity, mesh, false) { Picture = picture, Detail = Detail });
        return mesh.ToMesh(path);
    }

    /// <summary>The materials of a mesh of scenery, one for each of its surfaces.</summary>
    public string UseSurfaces(MeshMaker mesh, Element at)
    {
        // The order matters: Surfaces and the submeshes of ToMesh both follow the same sorted
        // layers, so the nth material belongs to the nth submesh. Shapes without surface= form the
        // layer with the empty name, which sorts first and takes material=.
        var plain = at.Get("material", "model");
        return string.Join(';', mesh.Surfaces.Select(s => output.Use(s.Length == 0 ? AssetPaths.Materials + plain : Surfaces.MaterialOf(s), at)));
    }

    /// <summary>Parts share the common materials unless they bring a picture or an outline of their own.</summary>
    private string WriteMaterial(Element part, PartPicture? picture)
    {
        var common = part.Get("material", bones is null ? "model" : "figure");
        if (picture is null && !part.Has("outline"))
        {
            return output.Use(AssetPaths.Materials + common, part);
        }
        // A material of its own is named after model and part, but keeps the shader of the common
        // one it stands in for.
        var material = new Material(ModelParts.FindShader(common, part)) { Name = $"{AssetPaths.Materials}{model.Name}_{part.Name}" };
        if (part.Has("outline"))
        {
            material.SetColor("_OutlineColor", part.Colour("outline", kit.Views.Style, Color.Black));
        }
        if (picture is not null)
        {
            material.MainTexture = picture.Texture;
            output.Add(picture.Texture.Name, AssetFormats.Texture, picture.Texture.Write, false);
        }
        output.Add(material.Name, AssetFormats.Material, material.Write);
        return material.Name;
    }

    private void WriteAnimator(ObjectTemplate node, Element element)
    {
        var animator = Add(node, nameof(Animator), element);
        animator.Set("applyRootMotion", "true");
        if (element.TryGet("controller", out var controller))
        {
            animator.Set("controller", output.Use(AssetPaths.Controllers + controller, element));
        }
        Add(node, "ActorEventReceiver", element);
    }

    /// <summary>A figure's own component takes the place of its skeleton's.</summary>
    private void WriteBoneOrComponent(Element element, ObjectTemplate root, ObjectTemplate body)
    {
        if (element.Kind.StartsWith('+'))
        {
            // The plus is cut off before types are compared. The first component of a type wins,
            // so a skeleton's is a default that a figure can override.
            if (!root.Components.Exists(own => own.Type == element.Kind[1..]))
            {
                WriteComponent(root, element);
            }
        }
        else
        {
            body.Children.Add(WriteBone(element, Vector3.Zero));
        }
    }

    private ObjectTemplate WriteBone(Element bone, Vector3 origin)
    {
        // Bones give at= in the model's space, while a transform needs the offset from its parent:
        // a parent at 0,1,0 and a child at 0,1.5,0 give 0,0.5,0. A bone without at= sits on its
        // parent.
        var place = bone.Triple("at", origin);
        var node = new ObjectTemplate { Name = bone.Name };
        var transform = new TemplateComponent(nameof(Transform));
        transform.Set("position", Placement.Text(place - origin));
        if (bone.Has("turn"))
        {
            transform.Set("rotation", Placement.Text(bone.Triple("turn", Vector3.Zero)));
        }
        node.Components.Add(transform);
        node.Children.AddRange(bone.Children.Select(child => WriteBone(child, place)));
        return node;
    }

    private void WriteComponent(ObjectTemplate node, Element element)
    {
        var component = Add(node, element.Kind[1..], element);
        foreach (var name in element.Values.Keys)
        {
            var value = element.Get(name, "");
            // Where the class names a folder for this value, the value is the name of an asset and
            // is registered as used; otherwise it is copied as written.
            component.Set(name, kit.Views.Classes.FolderOf(component.Type, name) is { } folder ? output.Use(folder + value, element) : value);
        }
    }

    /// <summary>
    /// Components that should be checked must be made here, not added to the node directly.
    /// </summary>
    private TemplateComponent Add(ObjectTemplate node, string type, Element at)
    {
        var component = new TemplateComponent(type);
        node.Components.Add(component);
        components.Add((component, at));
        return component;
    }

    /// <summary>
    /// With no place the node is active and its transform has no values; the word "hidden" makes it
    /// start inactive.
    /// </summary>
    private static ObjectTemplate NewNode(string name, Element? place)
    {
        var node = new ObjectTemplate { Name = name, IsActive = place?.Words.Contains("hidden") != true };
        var transform = new TemplateComponent(nameof(Transform));
        if (place?.Has("at") == true)
        {
            transform.Set("position", Placement.Text(place.Triple("at", Vector3.Zero)));
        }
        if (place?.Has("turn") == true)
        {
            transform.Set("rotation", Placement.Text(place.Triple("turn", Vector3.Zero)));
        }
        if (place?.Has("scale") == true)
        {
            transform.Set("scale", Placement.Text(place.Triple("scale", Vector3.One)));
        }
        node.Components.Add(transform);
        return node;
    }

    /// <summary>
    /// Points are scaled, then turned, then moved: with scale=2,2,2 at=0,1,0 the point 1,0,0 ends
    /// at 2,1,0. Another order would scale or turn the offset too.
    /// </summary>
    private static Matrix4x4 MatrixOf(Element element)
    {
        var turn = element.Triple("turn", Vector3.Zero);
        return Matrix4x4.CreateScale(element.Triple("scale", Vector3.One))
            * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(turn.X, turn.Y, turn.Z))
            * Matrix4x4.CreateTranslation(element.Triple("at", Vector3.Zero));
    }

    private void AddShape(Element element, Placed placed)
    {
        var mesh = placed.Mesh ?? throw element.Wrong($"'{element.Kind}' stands in a part");
        var matrix = MatrixOf(element) * placed.Matrix;
        // The points leave here in the space of the part, and roughness, colours, weights and
        // pictures below all work from these final places.
        var solid = ShapeReader.Read(element, placed.Detail).Change(p => Vector3.Transform(p, matrix));
        if (element.Has("rough"))
        {
            // Change works on the solid itself, so its result isn't needed. Pushing after the move
            // makes the roughness depend on where the shape stands.
            solid.Change(p => p + Noise.Push(p, element.Number("rough", 0)));
        }
        mesh.Add(solid, new Coat(Paint(element, solid))
        {
            Trim = element.Colour("trim", kit.Views.Style, Color.White) with { A = ReadMatter(element) },
            Bind = Bind(element, placed),
            Map = MapPicture(element, placed, solid) ?? MapSurface(element, solid),
            Surface = element.Get("surface", ""),
        });
    }

    private static Func<int, Vector3, Vector2>? MapSurface(Element element, Solid solid) =>
        element.TryGet("surface", out var surface) ? Surfaces.Lay(surface, solid, element) : null;

    private static Func<int, Vector3, Vector2>? MapPicture(Element element, Placed placed, Solid solid)
    {
        if (!element.Has("front"))
        {
            return null;
        }
        var corners = element.Numbers("front", 4);
        // Without a picture the left side is null, which leads to the error.
        return placed.Picture?.LieBetween(solid.Points, new Vector2(corners[0], corners[1]), new Vector2(corners[2], corners[3]))
            ?? throw element.Wrong("front= is for parts with a picture=");
    }

    /// <summary>One colour, or one that runs into another towards the top. Its opacity tells the shader what it is made of.</summary>
    private Func<Vector3, Color> Paint(Element element, Solid solid)
    {
        // Opacity carries the matter: shine=0 to 1 gives 0.49 down to 0, while even=0 to 1 on a
        // figure gives 1 down to 0.5, so the two ranges don't meet. On a prop without shine=,
        // sway=0.3 gives 0.7.
        var colour = element.Colour("color", kit.Views.Style, Color.White) with { A = ReadMatter(element) };
        if (element.Has("vary"))
        {
            // One tone for the whole shape, taken from where its first point stands; with
            // vary=0.1, a noise of 0.5 gives 1.05. The colour of top= is not toned.
            var tone = 1 + element.Number("vary", 0) * Noise.At(new Vector2(solid.Points[0].X, solid.Points[0].Z) * 3.7f);
            colour = new Color(colour.R * tone, colour.G * tone, colour.B * tone, colour.A);
        }
        if (!element.Has("top"))
        {
            return _ => colour;
        }
        var top = element.Colour("top", kit.Views.Style, colour) with { A = colour.A };
        var (low, high) = (solid.Points.Min(p => p.Y), solid.Points.Max(p => p.Y));
        // With heights from 1 to 3, a point at 2 gets an even mix. The small floor keeps a flat
        // shape from dividing by zero; it stays in the lower colour.
        return p => Color.Lerp(colour, top, (p.Y - low) / MathF.Max(high - low, 1e-5f));
    }

    /// <summary>Figures: light falls as evenly as on a face, or it shines. Other things: how far the wind moves them.</summary>
    private float ReadMatter(Element element) =>
        element.Has("shine") ? 0.49f - 0.49f * element.Number("shine", 0)
        : bones is null ? 1 - element.Number("sway", 0)
        : 1 - element.Number("even", 0) / 2;

    private Func<Vector3, BoneWeight>? Bind(Element element, Placed placed)
    {
        // Without a function here, MeshMaker stores no weights at all.
        if (bones is null)
        {
            return null;
        }
        var names = element.Require("bones");
        if (placed.IsMirrored)
        {
            // The markup names the bones of the unmirrored side only, so they are swapped before
            // the lookup.
            names = string.Join(',', names.Split(',').Select(OtherSide));
        }
        var among = bones.Find(names, element);
        return point => bones.Bind(among, point);
    }

    /// <summary>
    /// Only the last letter counts: "HandR" becomes "HandL", and "Spine" stays. A name must not be
    /// empty, for its last letter is read.
    /// </summary>
    private static string OtherSide(string bone) => bone[^1] switch
    {
        'R' => bone[..^1] + "L",
        'L' => bone[..^1] + "R",
        _ => bone,
    };
}
