/*
 * Applies the two switches in Awake, adding or enabling an effect with the common colour, or
 * disabling one that exists. After changing a switch later, call its SetEnable method, as nothing
 * here watches the fields.
 */
namespace Game;

/// <summary>Gives a text the game's common outline and shadow.</summary>
public class TextEffectController : Behaviour
{
    public bool EnableOutline = true;
    public bool EnableShadow = true;

    public void SetEnableOutline()
    {
        if (EnableOutline)
        {
            var outline = XUtility.AddMissingComponent<Outline>(SceneObject);
            outline.EffectColor = TextColorMgr.EffectColor2Outline;
            outline.Enabled = true;
        }
        else if (GetComponent<Outline>() is { } outline)
        {
            // The component stays with its settings; a text without an outline gets none.
            outline.Enabled = false;
        }
    }

    public void SetEnableShadow()
    {
        if (EnableShadow)
        {
            var shadow = XUtility.AddMissingComponent<Shadow>(SceneObject);
            shadow.EffectColor = TextColorMgr.EffectColor2Shadow;
            shadow.Enabled = true;
        }
        else if (GetComponent<Shadow>() is { } shadow)
        {
            shadow.Enabled = false;
        }
    }

    protected override void Awake()
    {
        SetEnableOutline();
        SetEnableShadow();
    }
}
