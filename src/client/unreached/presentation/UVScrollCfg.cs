using System.Globalization;

namespace Game;

/// <summary>How fast a texture runs over its surface, in its own widths and heights a second. In templates: "_MainTex,0.1,0".</summary>
[Saved]
public class UVScrollCfg
{
    public string texName = "_MainTex";
    public Vector2 uvOffset;

    public UVScrollCfg()
    {
    }

    public UVScrollCfg(string text)
    {
        if (text.Split(',') is not [var texture, var x, var y])
        {
            throw new FormatException($"'{text}' is no texture with two speeds");
        }
        texName = texture;
        uvOffset = new Vector2(float.Parse(x, CultureInfo.InvariantCulture), float.Parse(y, CultureInfo.InvariantCulture));
    }
}
