using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Leaves and tufts as points, from which the game grows them.</summary>
public sealed class SeedBed
{
    private readonly List<Vector3> places = [];
    private readonly List<Vector3> normals = [];
    private readonly List<Vector2> pictures = [];
    private readonly List<uint> colours = [];

    public bool IsEmpty => places.Count == 0;

    /// <param name="place">The middle of a leaf, the foot of a tuft.</param>
    /// <param name="normal">Where the crown or the ground faces there.</param>
    /// <param name="picture">The lower left corner in the painting.</param>
    /// <param name="colour">What the grey painting is tinted with.</param>
    /// <param name="size">Metres.</param>
    public void Add(Vector3 place, Vector3 normal, Vector2 picture, Color colour, float size)
    {
        places.Add(place);
        normals.Add(normal);
        pictures.Add(picture);
        colours.Add((colour with { A = 1 - Math.Clamp(size / 2, 0, 1) }).ToRgba32());
    }

    /// <summary>Spreads leaves over a ball of 1 × 1 × 1 that the element has sized and the matrix placed.</summary>
    public void AddCrown(Element leaves, Matrix4x4 matrix, Style style)
    {
        var picture = FoliagePainter.Find(leaves.Get("kind", "leaf"), leaves);
        var (low, count) = (leaves.Colour("color", style, Color.White), leaves.Whole("count", 40));
        var high = leaves.Colour("top", style, low);
        var random = new Random(count + (int)(matrix.M41 * 31) + (int)(matrix.M43 * 17));
        float Any() => random.NextSingle() * 2 - 1;
        var size = leaves.Triple("size", Vector3.One) / 2;
        var scale = MathF.Pow(MathF.Abs(matrix.GetDeterminant()), 1 / 3f);
        for (var i = 0; i < count; i++)
        {
            var height = 1 - 2 * (i + 0.5f) / count;
            var (sin, cos) = MathF.SinCos(i * 2.399963f); // the golden angle leaves no gaps
            var away = new Vector3(cos * MathF.Sqrt(1 - height * height), height, sin * MathF.Sqrt(1 - height * height));
            var place = Vector3.Transform(away * size * (0.88f + 0.14f * Any()), matrix);
            var normal = Vector3.Normalize(Vector3.TransformNormal(away / size, matrix) + new Vector3(0, 0.2f, 0));
            Add(place, normal, picture, Color.Lerp(low, high, height * 0.5f + 0.5f + 0.15f * Any()), leaves.Number("leaf", 0.5f) * scale * (1 + 0.2f * Any()));
        }
    }

    public Mesh ToMesh(string path) => new([.. places], [.. normals], [.. pictures], []) { Name = path, Colors = [.. colours] };
}
