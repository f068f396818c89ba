using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Sows grass in clumps beside the roads and around what stands there, in the colour of the ground below it, with flowers
/// among it: grass count=3600 reach=40 flowers=snow,blossom.
/// </summary>
public sealed class Meadow(Element grass, Terrain terrain, Style style, IReadOnlyList<Vector2[]> holes)
{
    private readonly Random random = new(5);

    /// <param name="bedAt">The bed of seeds at a place.</param>
    public void Sow(Func<Vector3, SeedBed> bedAt)
    {
        var reach = grass.Number("reach", 50);
        var flowers = grass.Get("flowers", "snow").Split(',').Select(colour => style.Colour(colour, grass)).ToArray();
        for (var left = grass.Whole("count", 2000); left > 0; left--)
        {
            var place = new Vector2(Any(), Any()) * reach;
            if (IsBare(place))
            {
                continue;
            }
            var foot = terrain.OnGround(place);
            var ground = terrain.Paint(foot);
            var bed = bedAt(foot);
            var kind = random.Next(3) == 0 ? "grass" : "meadow";
            bed.Add(foot, Vector3.UnitY, FoliagePainter.Find(kind, grass), Brighten(ground), 0.6f + 0.4f * random.NextSingle());
            if (random.Next(7) == 0)
            {
                bed.Add(foot + new Vector3(0.1f, 0.05f, 0.1f), Vector3.UnitY, FoliagePainter.Find("flower", grass), flowers[random.Next(flowers.Length)], 0.4f);
            }
        }
    }

    /// <summary>Roads, houses, and gaps between the clumps; the rim of a road is always overgrown.</summary>
    private bool IsBare(Vector2 place)
    {
        var edge = terrain.DistanceToRoad(place);
        return edge < 0.6f || (edge > 2 && Noise.At(place * 0.3f) < Any() * 0.9f) || holes.Any(hole => Covers(hole, place));
    }

    /// <summary>The painting is darker than white.</summary>
    private static Color Brighten(Color ground) => new(ground.R * 1.06f, ground.G * 1.08f, ground.B);

    private float Any() => random.NextSingle() * 2 - 1;

    private static bool Covers(Vector2[] outline, Vector2 place)
    {
        var isInside = false;
        for (var (i, j) = (0, outline.Length - 1); i < outline.Length; j = i++)
        {
            var (a, b) = (outline[i], outline[j]);
            isInside ^= a.Y > place.Y != b.Y > place.Y && place.X < (b.X - a.X) * (place.Y - a.Y) / (b.Y - a.Y) + a.X;
        }
        return isInside;
    }
}
