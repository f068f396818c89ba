using System.Globalization;

namespace Foundation.Core;

/// <summary>Colours as text.</summary>
public static class ColorExt
{
    private static readonly CultureInfo Culture = CultureInfo.InvariantCulture;

    public static Color SetAlpha(this Color c, float a) => c with { A = a };

    /// <summary>"1,0.5,0,1"</summary>
    public static string Serialize(this Color c) => string.Format(Culture, "{0},{1},{2},{3}", c.R, c.G, c.B, c.A);

    public static Color Deserialize(string color)
    {
        var parts = color.Split(',');
        return new Color(Read(0), Read(1), Read(2), Read(3));

        float Read(int index) => float.Parse(parts[index], Culture);
    }

    /// <summary>Without alpha: "FF8000".</summary>
    public static string ColorToHex(Color color)
    {
        var bytes = color.ToRgba32();
        return $"{(byte)bytes:X2}{(byte)(bytes >> 8):X2}{(byte)(bytes >> 16):X2}";
    }

    public static Color HexToColor(string hex)
    {
        return Color.FromBytes(Read(0), Read(2), Read(4));

        byte Read(int index) => byte.Parse(hex.AsSpan(index, 2), NumberStyles.HexNumber, Culture);
    }
}
