/*
 * Rasterises triangles from above into a colour and a height for each fine pixel, then shrinks the
 * colours to the finished map. Call Add for all meshes first and Finish last; the order of the
 * meshes matters only where heights are equal. Add writes both arrays without a lock, so it must
 * not run on several threads at once.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Draws the map of a scene: its meshes as seen from straight above, lit from the upper left.</summary>
public sealed class MapPainter(float halfSize)
{
    private const int Size = 512;
    private const int Fineness = 2;
    /// <summary>
    /// The map is drawn at 1024 × 1024 and halved, so four fine pixels smooth each edge.
    /// </summary>
    private const int Side = Size * Fineness;

    private static readonly Vector3 ToSun = Vector3.Normalize(new Vector3(-0.5f, 1, 0.5f));

    private readonly uint[] colours = new uint[Side * Side];
    /// <summary>
    /// The least possible value lets the first triangle win at any height, even below zero.
    /// </summary>
    private readonly float[] heights = [.. Enumerable.Repeat(float.MinValue, Side * Side)];

    public void Add(Mesh mesh)
    {
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            AddTriangle(mesh, mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
        }
    }

    public SKBitmap Finish()
    {
        var map = new SKBitmap(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(map);
        unsafe
        {
            // The image reads the array by its address, so the array must stay pinned until the
            // drawing is done. Pixels without a triangle are still 0, transparent, and show the
            // black below.
            fixed (uint* pixels = colours)
            {
                using var fine = SKImage.FromPixels(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
                canvas.Clear(SKColors.Black);
                canvas.DrawImage(fine, SKRect.Create(Size, Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            }
        }
        return map;
    }

    private void AddTriangle(Mesh mesh, int a, int b, int c)
    {
        var (p, q, r) = (Place(mesh.Positions[a]), Place(mesh.Positions[b]), Place(mesh.Positions[c]));
        var area = (q.X - p.X) * (r.Z - p.Z) - (r.X - p.X) * (q.Z - p.Z);
        // Twice the signed area on the map, with z growing downwards: (0,0), (1,0), (0,1) gives 1,
        // clockwise as seen from above. Faces turned the other way or standing upright are
        // dropped, which also keeps the divisions below from dividing by zero.
        if (area <= 0)
        {
            return;
        }
        var colour = Shade(mesh, a, b, c);
        var (left, right) = Range(p.X, q.X, r.X);
        var (top, bottom) = Range(p.Z, q.Z, r.Z);
        for (var y = top; y <= bottom; y++)
        {
            for (var x = left; x <= right; x++)
            {
                var (px, pz) = (x + 0.5f, y + 0.5f);
                // u and v are the weights of p and q at the pixel's centre, and r has the rest.
                // All three are at least 0 only inside the triangle; at p itself u is 1 and the
                // height is p.Y.
                var u = ((q.X - px) * (r.Z - pz) - (r.X - px) * (q.Z - pz)) / area;
                var v = ((r.X - px) * (p.Z - pz) - (p.X - px) * (r.Z - pz)) / area;
                var height = p.Y * u + q.Y * v + r.Y * (1 - u - v);
                var at = y * Side + x;
                if (u >= 0 && v >= 0 && u + v <= 1 && height > heights[at])
                {
                    (heights[at], colours[at]) = (height, colour);
                }
            }
        }
    }

    /// <summary>Pixels to the right and down, north at the top; y stays the height.</summary>
    private Vector3 Place(Vector3 point) =>
        new((point.X / halfSize + 1) * Side / 2, point.Y, (1 - point.Z / halfSize) * Side / 2);

    /// <summary>
    /// Cut to the map's edges. A triangle wholly to the left gives a last value below the first, so
    /// its loop doesn't run.
    /// </summary>
    private static (int First, int Last) Range(float a, float b, float c) =>
        (Math.Max(0, (int)MathF.Min(a, MathF.Min(b, c))), Math.Min(Side - 1, (int)MathF.Max(a, MathF.Max(b, c))));

    private static uint Shade(Mesh mesh, int a, int b, int c)
    {
        var normal = Vector3.Normalize(mesh.Normals[a] + mesh.Normals[b] + mesh.Normals[c]);
        // From 0.62 in shade to 1.04 facing the sun, hence the clamp below. Level ground gets
        // about 0.96, which turns a mean of 200 into 192.
        var light = 0.62f + 0.42f * MathF.Max(0, Vector3.Dot(normal, ToSun));
        uint Channel(int shift)
        {
            var mean = ((mesh.Colors[a] >> shift & 255) + (mesh.Colors[b] >> shift & 255) + (mesh.Colors[c] >> shift & 255)) / 3f;
            return (uint)Math.Clamp(mean * light, 0, 255) << shift;
        }
        return Channel(0) | Channel(8) | Channel(16) | 0xff000000;
    }
}
