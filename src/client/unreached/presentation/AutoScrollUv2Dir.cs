/*
 * Shifts configured textures of an image's material along a direction, each at its own speed.
 * Awake fetches the material and makes one offset per entry, and Update advances, applies and then
 * perhaps restarts it. The entries can be parsed from template text.
 */
using System.Globalization;

namespace Game;

/// <summary>Moves textures over an image in one direction.</summary>
public class AutoScrollUv2Dir : Behaviour
{
    /// <summary>Widths of the texture after which it starts anew.</summary>
    private const float Farthest = 2;

    public AutoScrollUv2DirCfg[] _uvScrolls = [];

    private Material? _selfMat;
    private Vector2[] dir = [];

    protected override void Awake() => (_selfMat, dir) = (MovingMaterials.FindGraphic(this)?.Material, new Vector2[_uvScrolls.Length]);

    protected override void Update()
    {
        for (var i = 0; i < dir.Length && _selfMat is { } material; i++)
        {
            // The direction is not normalised, so its length counts too: direction (1, 0.5) at
            // speed 0.2 moves (0.2, 0.1) a second.
            dir[i] += _uvScrolls[i].Direction * _uvScrolls[i].speed * FrameClock.DeltaTime;
            MovingMaterials.SetOffset(material, _uvScrolls[i].texName, dir[i]);
            // Only X is tested, but both axes restart. At 0.2 a second along X that happens after
            // about ten seconds.
            dir[i] = dir[i].X > Farthest ? Vector2.Zero : dir[i];
        }
    }
}

/// <summary>In templates: "_MainTex,1,0.5,0.2" for the texture, its direction and its speed.</summary>
[Saved]
public class AutoScrollUv2DirCfg
{
    public string texName = "_MainTex";
    public Vector2 Direction;
    public float speed;

    public AutoScrollUv2DirCfg()
    {
    }

    public AutoScrollUv2DirCfg(string text)
    {
        // Needs exactly four parts; the texture's name is taken as written, spaces included.
        if (text.Split(',') is not [var texture, var x, var y, var pace])
        {
            throw new FormatException($"'{text}' is no texture with a direction and a speed");
        }
        // The invariant culture keeps the point a decimal sign on machines whose language uses a
        // comma.
        float Read(string number) => float.Parse(number, CultureInfo.InvariantCulture);
        (texName, Direction, speed) = (texture, new Vector2(Read(x), Read(y)), Read(pace));
    }
}
