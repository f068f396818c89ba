/*
 * Awake takes the image's material and makes one offset for each configured texture; Update then
 * advances these by time and writes them to the material. Without a material nothing moves.
 */
namespace Game;

/// <summary>Moves textures over an image.</summary>
public class AutoScrollUv : Behaviour
{
    public UVScrollCfg[] _uvScrolls = [];

    private Material? _selfMat;
    private Vector2[] uvPos = [];

    protected override void Awake() => (_selfMat, uvPos) = (MovingMaterials.FindGraphic(this)?.Material, new Vector2[_uvScrolls.Length]);

    protected override void Update()
    {
        for (var i = 0; i < uvPos.Length && _selfMat is { } material; i++)
        {
            uvPos[i] += _uvScrolls[i].uvOffset * FrameClock.DeltaTime;
            MovingMaterials.SetOffset(material, _uvScrolls[i].texName, uvPos[i]);
            // Restarts each axis by itself once it has reached 1, after that offset was shown:
            // (1.02, 0.4) becomes (0, 0.4).
            uvPos[i] = new Vector2(uvPos[i].X >= 1 ? 0 : uvPos[i].X, uvPos[i].Y >= 1 ? 0 : uvPos[i].Y);
        }
    }
}
