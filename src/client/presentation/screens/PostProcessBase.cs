namespace Game;

/// <summary>
/// An effect with materials of its own, most of them on the picture of the camera beside it. It ends with the scene, and
/// when all effects are switched off.
/// </summary>
/// <param name="shaderNames">one material each</param>
public abstract class PostProcessBase(params string[] shaderNames) : TimerInterval
{
    private readonly Dictionary<string, Material> m_materials = [];
    private bool IsAddListeners;

    public bool IsInitSuccessed { get; private set; }

    /// <summary>Switched off for good: the next wish needs another one, also within this frame.</summary>
    public bool IsOver { get; private set; }

    /// <summary>What small pictures on the way are made of.</summary>
    protected static RenderTextureFormat RTFormat =>
        RenderTexture.IsSupported(RenderTextureFormat.SmallColor) ? RenderTextureFormat.SmallColor : RenderTextureFormat.Color;

    /// <summary>False: it waits, switched off, to be used again.</summary>
    protected virtual bool IsDestoryOnDisable => true;

    /// <summary>That of the first shader; none where the device can't draw it.</summary>
    protected Material? Material => m_materials.GetValueOrDefault(shaderNames[0]);

    /// <summary>Makes the materials, once; an effect that can't have them switches itself off.</summary>
    public virtual void Initialization()
    {
        if (IsInitSuccessed)
        {
            return;
        }
        IsInitSuccessed = ShaderEffectUtils.CheckSupport() && CreateMaterials();
        if (!IsInitSuccessed)
        {
            DestroyMaterials();
            Enabled = false;
        }
    }

    protected Material? MaterialOf(string shaderName) => m_materials.GetValueOrDefault(shaderName);

    /// <summary>Through every pass of the material. Without one the picture stays as it is, and the effect ends.</summary>
    protected void Draw(RenderTexture source, RenderTexture? destination, Material? material)
    {
        if (material is not null)
        {
            ScreenQuad.Draw(source, destination, material);
            return;
        }
        ScreenQuad.Copy(source, destination);
        Enabled = false;
    }

    protected override void OnEnable() => AddListeners();

    protected override void OnDisable()
    {
        RemoveListeners();
        if (IsDestoryOnDisable)
        {
            IsOver = true;
            DestroyMaterials();
            Destroy(this);
        }
    }

    private bool CreateMaterials()
    {
        foreach (var name in shaderNames)
        {
            Material? material = null;
            ShaderEffectUtils.SafeCreateMaterial(ref material, name);
            if (!ShaderEffectUtils.CheckMaterialAndShader(material, name))
            {
                return false;
            }
            m_materials.Add(name, material!);
        }
        return true;
    }

    private void DestroyMaterials()
    {
        foreach (var material in m_materials.Values)
        {
            DestroyNow(material);
        }
        m_materials.Clear();
    }

    private void AddListeners()
    {
        if (!IsAddListeners)
        {
            IsAddListeners = true;
            EventDispatcher.AddListener<int, int>(SceneManagerEvent.UnloadScene, OnUnloadScene);
            EventDispatcher.AddListener(ShaderEffectEvent.PostProcessOff, OnPostProcessOff);
        }
    }

    private void RemoveListeners()
    {
        if (IsAddListeners)
        {
            IsAddListeners = false;
            EventDispatcher.RemoveListener<int, int>(SceneManagerEvent.UnloadScene, OnUnloadScene);
            EventDispatcher.RemoveListener(ShaderEffectEvent.PostProcessOff, OnPostProcessOff);
        }
    }

    private void OnUnloadScene(int sceneId, int nextId) => Enabled = false;

    private void OnPostProcessOff() => Enabled = false;
}
