namespace Game;

/// <summary>Water or cloth: two waves travel through the mesh beside it.</summary>
public class FastWaveMesh : Behaviour
{
    // Of each wave: metres up and down, how close its crests lie, and how fast they go.
    public float _waveHeight = 0.25f;
    public float _waveFrag = 0.2f;
    public float _waveSpeed = 1;
    public float _wave2Height = 0.1f;
    public float _wave2Frag = 0.5f;
    public float _wave2Speed = 0.25f;

    /// <summary>Light follows the waves; costs more than the waves themselves.</summary>
    public bool _reCalNormal;

    private Mesh? _shareMesh;
    private Mesh? _mesh;

    protected override void Start()
    {
        if (GetComponent<MeshRenderer>() is { Mesh: { } still } renderer)
        {
            _shareMesh = still;
            renderer.Mesh = _mesh = still.Clone();
        }
    }

    protected override void Update()
    {
        if (_shareMesh is not { } still || _mesh is not { } moving)
        {
            return;
        }
        var (first, second) = (FrameClock.Time * _waveSpeed, FrameClock.Time * _wave2Speed);
        for (var i = 0; i < still.Positions.Length; i++)
        {
            var (x, y, z) = (still.Positions[i].X, still.Positions[i].Y, still.Positions[i].Z);
            moving.Positions[i].Y = y
                + MathF.Sin(first + (x + z) * _waveFrag) * _waveHeight
                + MathF.Sin(second + (x * 0.5f + z) * _wave2Frag) * _wave2Height;
        }
        if (_reCalNormal)
        {
            moving.RecalculateNormals();
        }
        moving.Refresh();
    }

    protected override void OnDestroy()
    {
        if (_mesh is not null)
        {
            DestroyNow(_mesh);
        }
    }
}
