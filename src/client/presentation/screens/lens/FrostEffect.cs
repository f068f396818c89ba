namespace Game;

/// <summary>Ice, which may crack.</summary>
public class FrostEffect() : LensCover(ShaderManager.FrostImageBlend, "FrostIce")
{
    private const string FrostBrokenName = "FrostIce_Broken";
    private const string CracksSlot = "_BrokenText";

    public int m_iBroken { get; private set; } = 1;

    public override void Initialization()
    {
        base.Initialization();
        if (IsInitSuccessed)
        {
            SetCracks(1);
        }
    }

    /// <param name="iChoose">the number of the texture with the cracks</param>
    public void SwitchFrostBroken(int iChoose)
    {
        if (Material is null)
        {
            Initialization();
        }
        SetCracks(iChoose);
    }

    protected override void Awake() => EventDispatcher.AddListener<int>(ShaderEffectEvent.FROST_SET_BROKEN, SwitchFrostBroken);

    protected override void OnDestroy()
    {
        EventDispatcher.RemoveListener<int>(ShaderEffectEvent.FROST_SET_BROKEN, SwitchFrostBroken);
        base.OnDestroy();
    }

    private void SetCracks(int number)
    {
        m_iBroken = number;
        if (Material?.HasProperty(CracksSlot) == true)
        {
            Material.SetTexture(CracksSlot, ResourceManager.GetCodeTexture(FrostBrokenName + number));
        }
    }
}
