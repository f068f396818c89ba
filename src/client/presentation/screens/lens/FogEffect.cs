namespace Game;

/// <summary>A fogged lens.</summary>
public class FogEffect() : LensCover(ShaderManager.ImageBlend, "ScreenFog")
{
    public override void InitVariables() =>
        (m_fFrostAmount, m_fEdgeSharpness, m_fMinFrost, m_fMaxFrost, m_fSeethroughness, m_fDistortion) = (0.42f, 0.97f, 0, 1, 0.12f, 0);
}
