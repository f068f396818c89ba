namespace Game;

/// <summary>The map of the scene that the role is in, and the way there that begins with a press on it.</summary>
public partial class RadarManager : BaseSubSystemManager, IRadarMessage
{
    private IRadarMessage radarMessagehandler = RadarCityManager.Instance;

    public static RadarManager Instance { get; } = new();

    public int MinimapName => radarMessagehandler.MinimapName;

    public string Minimap => radarMessagehandler.Minimap;

    public int TitleIcon => radarMessagehandler.TitleIcon;

    public List<float>? AnchorPoint => radarMessagehandler.AnchorPoint;

    public List<RadarItemMessage>? RadarItemList => radarMessagehandler.RadarItemList;

    public int LinkWay => radarMessagehandler.LinkWay;

    /// <summary>The role follows a press on the map.</summary>
    private bool IsNavByRadar { get; set; }

    /// <summary>The role walks to a place, whoever sent it.</summary>
    public bool IsNaving => EntityWorld.Instance.ActSelf is { } self && self && !self.IsClearTargetPosition;

    /// <summary>Where it walks to, x and z.</summary>
    public Vector2 WorldPosEnd =>
        EntityWorld.Instance.ActSelf is { } self && self ? new Vector2(self.NavMeshPosition.X, self.NavMeshPosition.Z) : Vector2.Zero;

    public override void Init()
    {
        base.Init();
        RadarCityManager.Instance.Init();
        RadarBattleManager.Instance.Init();
    }

    public override void Release()
    {
        RadarCityManager.Instance.Release();
        RadarBattleManager.Instance.Release();
    }

    public void SetMessage(IRadarMessage theIRadarMessage)
    {
        radarMessagehandler = theIRadarMessage;
        UpdateArthor();
    }

    public void UpdateMessage() => UpdateArthor();

    /// <summary>Empty for a scene that isn't among the towns.</summary>
    public string GetSceneName(int scene) => RadarCityManager.Instance.RadarItemList.Find(town => town.scene == scene) is { scene: not 0 } found
        ? Words.Of(found.name)
        : "";

    public bool CheckIsNavByRadar() => IsNavByRadar;

    /// <summary>Walks to a point of the scene, in metres.</summary>
    /// <param name="finishCallback">on arrival; a walk that is broken off doesn't call it</param>
    public void BeginNav(float pointX, float pointZ, Action? finishCallback)
    {
        IsNavByRadar = true;
        EntityWorld.Instance.EntSelf?.NavToSameScenePoint(pointX, pointZ, 0, () => finishCallback?.Invoke());
    }

    public void StopNav()
    {
        IsNavByRadar = false;
        EntityWorld.Instance.EntSelf?.StopNavToNPC();
        EventDispatcher.Broadcast(EventNames.EndNav);
        EventDispatcher.Broadcast(GuideManager.EventNames.OnEndNav);
        if (UIManagerControl.Instance.IsOpen("RadarMapUI"))
        {
            RadarMapUIView.Instance?.StopNavSetting();
        }
    }

    protected override void AddListener()
    {
    }
}
