/*
 * Keeps a picture as file bytes, as unpacked pixels or as both, and copies it to the graphics
 * device when Handle is first read. Handle decides what to send: everything when there is no copy
 * in the current Gpu.Session, otherwise just the rows that SetPixels has marked. Release drops the
 * device's copy, and the next Handle makes a new one from what is still in memory. Files are
 * decoded by Skia, whose rows run from the top down, so they are flipped on the way in and again
 * on the way out.
 */
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Engine;

public enum TextureFilter
{
    Point,
    Bilinear,
    Trilinear,
}

public enum TextureWrap
{
    Clamp,
    Repeat,
}

/// <summary>
/// A picture. Pixels are RGBA with the colour multiplied by alpha, rows from the bottom up: (0, 0) is the lower
/// left corner, as in texture coordinates. It reaches the graphics device when it is first drawn.
/// </summary>
public class Texture : EngineObject, IDeviceMemory
{
    private const uint Kind = 0x31584554; // TEX1
    /// <summary>
    /// At this limit a picture takes 8192 × 8192 × 4 = 268,435,456 bytes, so the sizes reckoned
    /// here fit into an int.
    /// </summary>
    private const int LargestSide = 8192;

    private static Texture? white;

    private readonly byte[]? encoded;
    private byte[]? pixels;
    private uint handle;
    private int device;
    /// <summary>
    /// Bottom is the first row to send and Top the one after the last; (0, 0) means that nothing
    /// waits.
    /// </summary>
    private (int Bottom, int Top) changedRows;

    /// <summary>Without pixels it starts transparent.</summary>
    public Texture(int width, int height, byte[]? pixels = null)
    {
        if (width is < 1 or > LargestSide || height is < 1 or > LargestSide)
        {
            throw new ArgumentException($"a texture can't be {width} × {height}");
        }
        // The array is kept, not copied: SetPixels later writes into the caller's own array.
        if (pixels is not null && pixels.Length != width * height * 4)
        {
            throw new ArgumentException($"{pixels.Length} bytes are no picture of {width} × {height}");
        }
        (Width, Height, this.pixels) = (width, height, pixels);
    }

    private Texture(int width, int height, byte[] encoded, string name)
        : this(width, height)
    {
        this.encoded = encoded;
        Name = name;
    }

    /// <summary>
    /// Finalizers run on a thread of the garbage collector, where the graphics device can't be
    /// called, so the texture is handed to CollectedAssets instead of being released here.
    /// </summary>
    ~Texture()
    {
        if (IsOnDevice)
        {
            CollectedAssets.Add(this);
        }
    }

    public static Texture White => white ??= new Texture(1, 1, [255, 255, 255, 255]) { Name = "White" };

    public int Width { get; private protected set; }

    public int Height { get; private protected set; }

    public TextureFilter Filter { get; set; } = TextureFilter.Bilinear;

    public TextureWrap Wrap
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                // The wrap is given to the device only on upload, so the old copy goes and the
                // next Handle uploads with the new one.
                Release();
            }
        }
    } = TextureWrap.Clamp;

    /// <summary>
    /// This is the live array, unpacked at the first reading. Writing into it directly marks no
    /// rows as changed; SetPixels does.
    /// </summary>
    public byte[] Pixels
    {
        get
        {
            if (pixels is null)
            {
                pixels = new byte[Width * Height * 4];
                if (encoded is not null)
                {
                    Decode(encoded, pixels);
                }
            }
            return pixels;
        }
    }

    /// <summary>
    /// A number from an earlier session means nothing to the present device, so it counts as no
    /// copy at all.
    /// </summary>
    private protected virtual bool IsOnDevice => handle != 0 && device == Gpu.Session;

    /// <summary>The device's number of this texture; uploads what has changed.</summary>
    internal virtual uint Handle
    {
        get
        {
            if (handle == 0 || device != Gpu.Session)
            {
                Upload();
            }
            else if (changedRows.Top > changedRows.Bottom)
            {
                UploadChangedRows();
            }
            return handle;
        }
    }

    /// <summary>A picture file in memory: PNG, JPEG or WebP. It is unpacked when needed.</summary>
    public static Texture FromFile(byte[] file, string name = "")
    {
        using var data = SKData.CreateCopy(file);
        // Only the size is taken here. Bytes that Skia doesn't recognise throw at once, while
        // damage further in shows when the pixels are decoded.
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException($"'{name}' is no picture");
        return new Texture(codec.Info.Width, codec.Info.Height, file, name);
    }

    public static Texture Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var filter = reader.ReadEnum<TextureFilter>();
        var wrap = reader.ReadEnum<TextureWrap>();
        var texture = FromFile(reader.ReadArray<byte>(), name);
        (texture.Filter, texture.Wrap) = (filter, wrap);
        return texture;
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.Write((byte)Filter);
        writer.Write((byte)Wrap);
        // File bytes go out as they came, so a JPEG stays a JPEG; a texture made from pixels
        // becomes a PNG.
        writer.WriteArray<byte>(encoded ?? Encode());
    }

    /// <summary>Replaces a part of the picture; the rows of <paramref name="rgba"/> run from the bottom up as well.</summary>
    public void SetPixels(int x, int y, int width, int height, ReadOnlySpan<byte> rgba)
    {
        if (x < 0 || y < 0 || x + width > Width || y + height > Height || rgba.Length < width * height * 4)
        {
            throw new ArgumentException($"{width} × {height} at {x}, {y} doesn't fit into '{Name}'");
        }
        for (var row = 0; row < height; row++)
        {
            // With a width of 4, the pixel at x = 1, y = 2 starts at byte (2 × 4 + 1) × 4 = 36.
            rgba.Slice(row * width * 4, width * 4).CopyTo(Pixels.AsSpan(((y + row) * Width + x) * 4));
        }
        // Two changes merge into one span: rows 2 to 4 and then row 8 give (2, 9), so rows 5 to 7
        // are sent too.
        changedRows = changedRows.Top == 0
            ? (y, y + height)
            : (Math.Min(changedRows.Bottom, y), Math.Max(changedRows.Top, y + height));
    }

    /// <summary>The picture as a PNG file.</summary>
    public unsafe byte[] Encode()
    {
        var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        // A copy, because the flip works in place and would turn the texture's own pixels over.
        var rows = Pixels.ToArray();
        FlipRows(rows, Width * 4);
        fixed (byte* first = rows)
        {
            using var image = SKImage.FromPixels(info, (nint)first);
            using var data = image.Encode(SKEncodedImageFormat.Png, 100);
            return data.ToArray();
        }
    }

    /// <summary>
    /// Compares file bytes, not pixels: a texture made from pixels equals none, not even itself.
    /// </summary>
    internal bool IsSameAs(Texture other) =>
        (Filter, Wrap) == (other.Filter, other.Wrap) && encoded is not null && encoded.AsSpan().SequenceEqual(other.encoded);

    void IDeviceMemory.Free() => Release();

    private protected override void Dispose()
    {
        base.Dispose();
        Release();
    }

    private protected virtual void Release()
    {
        // A number of an earlier session is only forgotten, since the present device may use it
        // for something else.
        if (IsOnDevice)
        {
            Rlgl.UnloadTexture(handle);
        }
        handle = 0;
    }

    private void Upload()
    {
        if (encoded is not null && pixels is null)
        {
            UploadDecoded(encoded);
        }
        else
        {
            Upload(Pixels);
        }
        device = Gpu.Session;
        // The whole picture has just been sent, so no single rows are left to send.
        changedRows = default;
        ApplySampling(handle);
        if (encoded is not null)
        {
            // The file bytes stay, and Pixels unpacks them again when it is next read.
            pixels = null;
        }
    }

    /// <summary>The pixels are needed just now: as garbage, those of a window's pictures would halt the game.</summary>
    private unsafe void UploadDecoded(byte[] file)
    {
        var size = Width * Height * 4;
        var memory = NativeMemory.Alloc((nuint)size);
        try
        {
            var rows = new Span<byte>(memory, size);
            Decode(file, rows);
            Upload(rows);
        }
        finally
        {
            NativeMemory.Free(memory);
        }
    }

    private unsafe void Upload(ReadOnlySpan<byte> rows)
    {
        fixed (byte* data = rows)
        {
            handle = Rlgl.LoadTexture(data, Width, Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }
    }

    private protected unsafe void ApplySampling(uint texture)
    {
        var wrap = Wrap == TextureWrap.Clamp ? Rlgl.TEXTURE_WRAP_CLAMP : Rlgl.TEXTURE_WRAP_REPEAT;
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, wrap);
        var smooth = Filter == TextureFilter.Point ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR;
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, smooth);
        if (Filter == TextureFilter.Trilinear)
        {
            var levels = 0;
            // The smaller levels must exist before the filter below reads from them. Enlarging
            // never uses them, so the magnifying filter stays linear.
            Rlgl.GenTextureMipmaps(texture, Width, Height, PixelFormat.UncompressedR8G8B8A8, &levels);
            smooth = Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST;
        }
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, smooth);
    }

    private unsafe void UploadChangedRows()
    {
        // Whole rows are sent, even for a narrow change, so that the data is one unbroken block.
        fixed (byte* data = &Pixels[changedRows.Bottom * Width * 4])
        {
            Rlgl.UpdateTexture(handle, 0, changedRows.Bottom, Width, changedRows.Top - changedRows.Bottom, PixelFormat.UncompressedR8G8B8A8, data);
        }
        changedRows = default;
    }

    private unsafe void Decode(byte[] file, Span<byte> rows)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        var result = SKCodecResult.InvalidInput;
        if (codec is not null)
        {
            fixed (byte* first = rows)
            {
                result = codec.GetPixels(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)first);
            }
        }
        // Anything short of full success, such as a file that ends early, is logged and replaced
        // by the pattern instead of throwing, so drawing goes on.
        if (result == SKCodecResult.Success)
        {
            FlipRows(rows, Width * 4);
            return;
        }
        Log.Error($"the picture '{Name}' is broken ({result})");
        DrawStandIn(rows, Width);
    }

    private static void FlipRows(Span<byte> rows, int length)
    {
        var kept = new byte[length];
        // Swaps the outer rows and moves inwards; the middle one of an odd number stays where it
        // is. The length must be a whole number of rows.
        for (int first = 0, last = rows.Length - length; first < last; first += length, last -= length)
        {
            var one = rows.Slice(first, length);
            var other = rows.Slice(last, length);
            one.CopyTo(kept);
            other.CopyTo(one);
            kept.CopyTo(other);
        }
    }

    /// <summary>A chequered pattern that nobody overlooks.</summary>
    private static void DrawStandIn(Span<byte> rows, int width)
    {
        for (var i = 0; i < rows.Length / 4; i++)
        {
            // Squares of 8 × 8 pixels: at a width of 32, pixel 8 gives 1 ^ 0 and is dark, pixel
            // 264 gives 1 ^ 1 and is bright.
            var lit = ((i % width / 8) ^ (i / width / 8)) % 2 == 0 ? (byte)255 : (byte)40;
            (rows[i * 4], rows[i * 4 + 1], rows[i * 4 + 2], rows[i * 4 + 3]) = (lit, 0, lit, 255);
        }
    }
}
