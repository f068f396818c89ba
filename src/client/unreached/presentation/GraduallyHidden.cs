namespace Game;

/// <summary>Lets a thing sink out of sight from above: its material shows nothing above a height that falls.</summary>
public class GraduallyHidden : Behaviour
{
    /// <summary>Metres a frame.</summary>
    private const float Pace = 0.01f;

    private Material? m_material;
    private bool m_bHiding;
    private float m_fHideY = 100;

    public void SetHidden(Material material, bool hide, float hideY)
    {
        (m_material, m_bHiding, m_fHideY) = (material, hide, hideY);
        material.SetFloat(ShaderPIDManager._HideY, hideY);
    }

    protected override void Update()
    {
        if (!m_bHiding || m_material is not { } material || !material)
        {
            return;
        }
        m_fHideY -= Pace;
        material.SetFloat(ShaderPIDManager._HideY, m_fHideY);
        m_bHiding = m_fHideY > 0;
    }
}
