namespace Game;

/// <summary>Tells a part of a figure how high the ground lies on which the part's shape throws its shadow.</summary>
public class SynY2Shadow : Behaviour
{
    /// <summary>Far below everything.</summary>
    private const float Nowhere = -10000;

    /// <summary>Metres above the ground.</summary>
    public float offset_y = 0.03f;

    private Transform? root;
    private bool hideShadow;
    private Material? material;

    public void Init(Transform tranRoot, bool bHideShadow)
    {
        (root, hideShadow) = (tranRoot, bHideShadow);
        SetDirection(Vector3.Zero);
    }

    /// <summary>Where the shadow's end points, seen from the feet; zero has the light fall from above.</summary>
    public void SetDirection(Vector3 direction)
    {
        if (Find() is { } own)
        {
            own.SetFloat(ShaderPIDManager._LitDirX, direction.X);
            own.SetFloat(ShaderPIDManager._LitDirY, direction.Y);
            own.SetFloat(ShaderPIDManager._LitDirZ, direction.Z);
        }
    }

    protected override void Update() =>
        Find()?.SetFloat(ShaderPIDManager._ShadowY, hideShadow || root is not { } feet || !feet ? Nowhere : feet.Position.Y + offset_y);

    /// <summary>Its own: figures that share one stand at different heights.</summary>
    private Material? Find() => material ??= GetComponent<Renderer>()?.Material;
}
