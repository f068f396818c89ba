/*
 * Finds the smallest square, from 128 pixels by doubling, in which Fits can set the pictures out
 * in rows, then cuts its height to what is used. Pack sorts indices instead of the pictures, so
 * Places keeps the order of the list it was given. Copy then writes the pixels and their drawn-out
 * edges.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Packs pictures in rows, the highest first. Their edges are drawn out into the gaps, so that stretching shows no seam.</summary>
public static class AtlasPacker
{
    /// <summary>
    /// Pixels on each side of a picture, so neighbours lie 4 apart.
    /// </summary>
    private const int Gap = 2;
    private const int LargestSide = 4096;

    /// <summary>
    /// Needs at least one picture, as Max fails on none. The caller owns the atlas.
    /// </summary>
    public static (SKBitmap Atlas, SKRectI[] Places) Pack(List<Picture> pictures, string file)
    {
        var places = new SKRectI[pictures.Count];
        // The name settles equal heights, so the layout doesn't hang on the order of the list.
        var order = Enumerable.Range(0, pictures.Count)
            .OrderByDescending(i => pictures[i].Bitmap.Height)
            .ThenBy(i => pictures[i].Name, StringComparer.Ordinal)
            .ToArray();
        var side = 128;
        // Each try overwrites places; only those of the last one count.
        while (!Fits(pictures, order, places, side))
        {
            side *= 2;
            if (side > LargestSide)
            {
                throw new MistakeException(file, 1, $"the pictures don't fit into {LargestSide} × {LargestSide} pixels: make two atlases of them");
            }
        }
        var height = places.Max(p => p.Bottom) + Gap;
        var atlas = new SKBitmap(side, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        atlas.Erase(SKColors.Transparent);
        for (var i = 0; i < places.Length; i++)
        {
            Copy(pictures[i].Bitmap, atlas, places[i]);
        }
        return (atlas, places);
    }

    private static bool Fits(List<Picture> pictures, int[] order, SKRectI[] places, int side)
    {
        var (x, y, rowHeight) = (Gap, Gap, 0);
        foreach (var i in order)
        {
            var (width, height) = (pictures[i].Bitmap.Width, pictures[i].Bitmap.Height);
            if (x + width + Gap > side)
            {
                (x, y, rowHeight) = (Gap, y + rowHeight + Gap * 2, 0);
            }
            // Still too wide at the start of a row, or too low down: only a larger side helps.
            if (x + width + Gap > side || y + height + Gap > side)
            {
                return false;
            }
            places[i] = SKRectI.Create(x, y, width, height);
            x += width + Gap * 2;
            rowHeight = Math.Max(rowHeight, height);
        }
        return true;
    }

    private static unsafe void Copy(SKBitmap picture, SKBitmap atlas, SKRectI place)
    {
        // Pixels are copied as they are, so pictures need four bytes each in the atlas's format
        // and rows without padding.
        var from = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var to = new Span<uint>((void*)atlas.GetPixels(), atlas.Width * atlas.Height);
        var (width, height) = (picture.Width, picture.Height);
        for (var y = -Gap; y < height + Gap; y++)
        {
            // Rows above and below the picture repeat its first and last, which fills the corners
            // of the gap too.
            var row = from.Slice(Math.Clamp(y, 0, height - 1) * width, width);
            var target = to.Slice((place.Top + y) * atlas.Width + place.Left - Gap, width + Gap * 2);
            row.CopyTo(target[Gap..]);
            target[..Gap].Fill(row[0]);
            target[^Gap..].Fill(row[^1]);
        }
    }
}
