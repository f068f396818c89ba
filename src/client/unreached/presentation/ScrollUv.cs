/*
 * Advances one offset per configured texture every frame and writes it to the material. Awake
 * sizes the arrays that Update indexes in step with _uvScrolls, so entries must not be added after
 * it.
 */
namespace Game;

/// <summary>Lets textures of a material run over its surface.</summary>
public class ScrollUv : Behaviour
{
    public UVScrollCfg[] _uvScrolls = [];

    /// <summary>That of the renderer beside it unless set.</summary>
    public Material? _dstMat;

    private Vector2[] _uvPos = [];
    private int[] offsets = [];

    protected override void Awake()
    {
        _dstMat ??= GetComponent<Renderer>()?.Material;
        _uvPos = new Vector2[_uvScrolls.Length];
        offsets = Array.ConvertAll(_uvScrolls, static scroll => Shader.OffsetToId(scroll.texName));
    }

    protected override void Update()
    {
        for (var i = 0; i < _uvScrolls.Length; i++)
        {
            // The offset is not wrapped: a speed of 0.1 gives 1 after ten seconds.
            _uvPos[i] += _uvScrolls[i].uvOffset * FrameClock.DeltaTime;
            if (_dstMat?.HasProperty(_uvScrolls[i].texName) == true)
            {
                _dstMat.SetVector(offsets[i], new Vector4(_uvPos[i], 0, 0));
            }
        }
    }
}
