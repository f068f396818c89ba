namespace Game;

/// <summary>A table that knows maps. Whichever knows the scene that has come speaks for the radar from then on.</summary>
public abstract class RadarSource : BaseSubSystemManager, IRadarMessage
{
    protected int minimapName;
    protected string minimap = "";
    protected int titleIcon;
    protected List<float>? anchorPoint;
    protected int linkWay;

    public int MinimapName => minimapName;

    public string Minimap => minimap;

    public int TitleIcon => titleIcon;

    public List<float>? AnchorPoint => anchorPoint;

    public abstract List<RadarItemMessage>? RadarItemList { get; }

    public int LinkWay => linkWay;

    /// <summary>False when the table doesn't know the scene.</summary>
    public abstract bool TryUpdateData(int scene);

    public void LoadSceneEnd(int scene)
    {
        if (TryUpdateData(scene))
        {
            RadarManager.Instance.SetMessage(this);
        }
    }

    protected override void AddListener() => Listen<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
}
