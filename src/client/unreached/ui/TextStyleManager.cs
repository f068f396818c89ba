/*
 * Looks up a style row and puts its outline and shadow on a text, reusing effects already there.
 * An object without a Text, or an unknown style ID, is left untouched.
 */
using GameData;

namespace Game;

/// <summary>Outlines and shadows from the table of text styles.</summary>
public static class TextStyleManager
{
    public static void SetTextStyle(Transform text, int styleID)
    {
        if (text.GetComponent<Text>() == null || GameTables.Instance.Row<WenZiYangShi>(styleID) is not { } style)
        {
            return;
        }
        var outline = XUtility.AddMissingComponent<Outline>(text.SceneObject);
        outline.EffectColor = ToColor(style.outLineColor);
        outline.EffectDistance = new Vector2(style.outLineWidth[0], style.outLineWidth[1]);
        var shadow = XUtility.AddMissingComponent<Shadow>(text.SceneObject);
        shadow.EffectColor = ToColor(style.shadowColor);
        shadow.EffectDistance = new Vector2(style.shadowOffset[0], style.shadowOffset[1]);
    }

    /// <summary>
    /// Needs at least four entries; 255 becomes 1 and 51 becomes 0.2.
    /// </summary>
    private static Color ToColor(List<int> bytes) => new(bytes[0] / 255f, bytes[1] / 255f, bytes[2] / 255f, bytes[3] / 255f);
}
