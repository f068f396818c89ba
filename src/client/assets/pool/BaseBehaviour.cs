namespace Game;

/// <summary>Ties an object to the asset that it was made from: it counts as one user while it lives.</summary>
public class BaseBehaviour : Behaviour
{
    [NotSaved] public bool IsAwake;

    private string m_resName = "";

    public string ResName
    {
        get => m_resName;
        set
        {
            m_resName = value ?? "";
            if (IsAwake)
            {
                AssetManager.AddAssetRef(m_resName);
            }
        }
    }

    protected override void Awake()
    {
        IsAwake = true;
        AssetManager.AddAssetRef(m_resName);
    }

    /// <summary>An object that never woke never counted, and is never told of its end.</summary>
    protected override void OnDestroy() => AssetManager.MinusAssetRef(m_resName);
}
