namespace Game;

/// <summary>The disc below one figure: gone while the figure isn't seen, or where a fight wants no shadow of it.</summary>
public class ShadowSlicePlane : Behaviour
{
    /// <summary>0 for those who are no entities.</summary>
    public long uuid { get; set; }

    /// <summary>Outside of fights: the figure is shown.</summary>
    public bool IsActorVisibleOn { get; set; } = true;

    private MeshRenderer? m_meshRenderer;
    private float strength = 1;

    /// <summary>It goes with a figure that fades, from 1 to 0.</summary>
    public float Strength
    {
        set
        {
            if (value != strength)
            {
                strength = value;
                m_meshRenderer!.Material!.Color = Color.White with { A = value };
            }
        }
    }

    protected override void Awake() => m_meshRenderer = GetComponent<MeshRenderer>();

    protected override void LateUpdate() => m_meshRenderer!.Enabled = InstanceManager.CurrentInstanceType == InstanceType.None
        ? IsActorVisibleOn
        : uuid <= 0 || !BillboardManager.Instance.IsBillboardInfoOff(uuid, BillboardManager.BillboardInfoOffOption.Shadow);
}
