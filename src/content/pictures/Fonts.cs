/*
 * Answers the SVG renderer's requests for typefaces from two font files, by family name alone;
 * weight, width and slant change nothing.
 */
using SkiaSharp;
using Svg.Skia.TypefaceProviders;

namespace ContentBuilder;

/// <summary>The letters in pictures: "title" is the heavy brush-like face, anything else the plain one.</summary>
public sealed class Fonts : ITypefaceProvider
{
    private const string Folder = "/usr/share/fonts/opentype/noto/";
    private const int SimplifiedChinese = 2;

    /// <summary>
    /// Static, because each drawing makes a new Fonts; a file is loaded once, at its first use.
    /// </summary>
    private static readonly Lazy<SKTypeface?> Title = new(() => Load("NotoSerifCJK-Bold.ttc"));
    private static readonly Lazy<SKTypeface?> Plain = new(() => Load("NotoSansCJK-Bold.ttc"));

    public SKTypeface? FromFamilyName(string family, SKFontStyleWeight weight, SKFontStyleWidth width, SKFontStyleSlant slant) =>
        family == "title" ? Title.Value : Plain.Value;

    /// <summary>
    /// A .ttc file holds several faces, so the index picks one.
    /// </summary>
    private static SKTypeface? Load(string file) => SKTypeface.FromFile(Folder + file, SimplifiedChinese);
}
