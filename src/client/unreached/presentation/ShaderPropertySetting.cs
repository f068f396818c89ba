/*
 * Copies the starting values of one material's shader properties into public properties in Awake,
 * then in each Update writes back those whose switch is on. Whatever sets the properties between
 * frames thereby reaches the material. Both Write forms share the same guards, one for numbers and
 * one for colours.
 */
namespace Game;

/// <summary>
/// Lets animations change a material beside it: what is switched on is read at the start, and written in every frame.
/// </summary>
public class ShaderPropertySetting : Behaviour
{
    /// <summary>Which material of the renderer.</summary>
    public int _materialIndex;

    /// <summary>
    /// The switches gate writing only. Awake reads each value whether its switch is on or not, so
    /// one turned on later starts from what the material held, unless the property was set since.
    /// </summary>
    public bool On_Amount;
    public bool On_StartAmount;
    public bool On_Illuminate;
    public bool On_Tile;
    public bool On_ColorAnimate;
    public bool On_Transparency;
    public bool On_TintColor;

    private Material? _material;

    public float _Amount { get; set; }

    public float _StartAmount { get; set; }

    public float _Illuminate { get; set; }

    public float _Tile { get; set; }

    public Color _ColorAnimate { get; set; }

    public float _Transparency { get; set; }

    public Color _TintColor { get; set; }

    protected override void Awake()
    {
        // Without a renderer or with an index out of range _material stays null, and each later
        // Write is skipped.
        if (GetComponent<Renderer>()?.Materials is not { } materials || _materialIndex < 0 || _materialIndex >= materials.Length)
        {
            return;
        }
        _material = materials[_materialIndex];
        _Amount = Read(ShaderPIDManager._Amount);
        _StartAmount = Read(ShaderPIDManager._StartAmount);
        _Illuminate = Read(ShaderPIDManager._Illuminate);
        _Tile = Read(ShaderPIDManager._Tile);
        _Transparency = Read(ShaderPIDManager._Transparency);
        _ColorAnimate = _material?.GetColor(ShaderPIDManager._ColorAnimate) ?? Color.White;
        _TintColor = _material?.GetColor(ShaderPIDManager._TintColor) ?? Color.White;
    }

    protected override void Update()
    {
        // A value set on the material from elsewhere is overwritten in the next frame while its
        // switch is on.
        Write(On_Amount, ShaderPIDManager._Amount, _Amount);
        Write(On_StartAmount, ShaderPIDManager._StartAmount, _StartAmount);
        Write(On_Illuminate, ShaderPIDManager._Illuminate, _Illuminate);
        Write(On_Tile, ShaderPIDManager._Tile, _Tile);
        Write(On_ColorAnimate, ShaderPIDManager._ColorAnimate, _ColorAnimate);
        Write(On_Transparency, ShaderPIDManager._Transparency, _Transparency);
        Write(On_TintColor, ShaderPIDManager._TintColor, _TintColor);
    }

    private float Read(int property) => _material?.GetFloat(property) ?? 0;

    private void Write(bool isOn, int property, float value)
    {
        // A null material yields null here, which is not true, so it is skipped like a shader
        // without the property.
        if (isOn && _material?.HasProperty(property) == true)
        {
            _material.SetFloat(property, value);
        }
    }

    private void Write(bool isOn, int property, Color value)
    {
        if (isOn && _material?.HasProperty(property) == true)
        {
            _material.SetColor(property, value);
        }
    }
}

/// <summary>The same; some templates name it so.</summary>
public class ShaderPropertySetting2 : ShaderPropertySetting;
