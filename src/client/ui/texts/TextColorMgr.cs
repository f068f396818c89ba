/*
 * Wraps text in colour tags and takes them out again. The methods that take an id or a quality get
 * hex digits from RGB.GetRGB, add two more if an alpha is given, and end in GetTextWithColor,
 * which writes the tag. RGB holds the digits of some colours as constants and looks up the others
 * in the WenZiRGB table. FilterColor searches for the same prefix and suffix that GetTextWithColor
 * writes, so a change of the tag format has to suit both.
 */
using GameData;

namespace Game;

/// <summary>Colours stretches of text with the tags that the text controls understand.</summary>
public static class TextColorMgr
{
    public const string ColorPrefix = "<color";
    public const string ColorSuffix = "</color>";

    public static readonly Color EffectColor2Outline = Color.FromBytes(2, 5, 64, 128);
    public static readonly Color EffectColor2Shadow = Color.FromBytes(1, 14, 21, 128);

    /// <summary>
    /// The colour comes without its '#', which is added here: six digits, or eight with an alpha.
    /// </summary>
    public static string GetTextWithColor(string text, string color) => $"{ColorPrefix}=#{color}>{text}{ColorSuffix}";

    public static string GetColorByID(string text, int rgbId) => GetTextWithColor(text, RGB.GetRGB(rgbId));

    /// <summary>
    /// For Red and an alpha of 0.5, 127.5 is cut to 127, which is 7f, and the tag gets ff00007f.
    /// </summary>
    public static string GetColorByID(string text, int rgbId, float alpha) => GetTextWithColor(text, RGB.GetRGB(rgbId) + GetAlpha(alpha));

    /// <summary>The qualities of items are colour ids too.</summary>
    public static string GetColorByQuality(string text, int quality) => GetColorByID(text, quality);

    public static string GetColorByQuality(string text, int quality, float alpha) => GetColorByID(text, quality, alpha);

    /// <param name="alpha">Two hex digits, or empty.</param>
    public static string GetColor(string text, string color, string alpha) => string.IsNullOrEmpty(color) ? text : GetTextWithColor(text, color + alpha);

    /// <summary>Two hex digits for 0 to 1.</summary>
    public static string GetAlpha(float alpha) => ((int)Math.Min(255, alpha * 255)).ToString("x2");

    /// <summary>The text without its colours.</summary>
    public static string FilterColor(string content)
    {
        if (string.IsNullOrEmpty(content))
        {
            return content;
        }
        // The closing tags are all alike, so one Replace removes them; the opening ones differ in
        // their digits and need the loop.
        content = content.Replace(ColorSuffix, "");
        for (var start = Next(0); start >= 0; start = Next(start))
        {
            var end = content.IndexOf('>', start);
            if (end < 0)
            {
                // An opening without its '>' isn't a whole tag: it stays in the text and the
                // search ends.
                break;
            }
            // For a tag from index 2 to 16, 15 characters go. What followed it now begins at 2, so
            // the search goes on from start and not from end.
            content = content.Remove(start, end + 1 - start);
        }
        return content;

        int Next(int from) => content.IndexOf(ColorPrefix, from, StringComparison.Ordinal);
    }

    /// <summary>Colours by id. Those that aren't named here with their digits are rows of the colour table.</summary>
    public static class RGB
    {
        public const int Yellow_Light = 1000001;
        public const int Yellow_Bright = 1000002;
        public const int Yellow_Dark = 1000003;
        public const int Blue = 1000004;
        public const int Purple = 1000005;
        public const int Black = 1000006;
        public const int Red = 1000007;
        public const int NORMAL = 1000008;
        public const int Orange = 1000009;

        /// <summary>
        /// A row of the colour table, unlike NORMAL, whose digits are fixed below.
        /// </summary>
        public const int White = A1;
        public const int A1 = 301;
        public const int A2 = 302;
        public const int A3 = 303;
        public const int A4 = 304;
        public const int A5 = 305;
        public const int A6 = 306;
        public const int A7 = 307;
        public const int A8 = 308;
        public const int A9 = 309;
        public const int A10 = 310;
        public const int A11 = 311;
        public const int A12 = 312;
        public const int B1 = 401;
        public const int B2 = 402;
        public const int B3 = 403;
        public const int B4 = 404;
        public const int B5 = 405;

        public const string COC_Yellow_Light = "f9d092";
        public const string COC_Yellow_Bright = "ffd451";
        public const string COC_Yellow_Dark = "b19066";
        public const string COC_Blue = "5fd0ff";
        public const string COC_Purple = "adc6ff";
        public const string COC_Black = "000000";
        public const string COC_Red = "ff0000";
        public const string COC_NORMAL = "ffffff";
        public const string COC_Orange = "ff7d4b";

        /// <summary>
        /// Digits that can't be parsed give white.
        /// </summary>
        public static Color GetColor(int rgbId) => Color.TryParse(GetRGB(rgbId), out var color) ? color : Color.White;

        /// <summary>
        /// Id 0, an id without a row and a row without digits give ffffff, so the result is never
        /// null.
        /// </summary>
        public static string GetRGB(int rgbId) => rgbId switch
        {
            0 => COC_NORMAL,
            Yellow_Light => COC_Yellow_Light,
            Yellow_Bright => COC_Yellow_Bright,
            Yellow_Dark => COC_Yellow_Dark,
            Blue => COC_Blue,
            Purple => COC_Purple,
            Black => COC_Black,
            Red => COC_Red,
            NORMAL => COC_NORMAL,
            Orange => COC_Orange,
            _ => GameTables.Instance.Row<WenZiRGB>(rgbId)?.rgb ?? COC_NORMAL,
        };
    }
}
