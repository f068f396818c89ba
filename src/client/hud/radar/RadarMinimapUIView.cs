namespace Game;

/// <summary>A window onto the map, which moves with the role. A press opens the whole.</summary>
public class RadarMinimapUIView : BaseUIBehaviour
{
    private const int LinkToMap = 1;
    private const int LinkToGuildWar = 2;

    private RectTransform mRadarMap;
    private RawImage m_texRadarMap;
    private Text m_lblName;
    private RadarFlags flags;
    private string shownMap = "";

    /// <summary>Half the size of the window; all minimaps have the same.</summary>
    public static Vector2 MiniMapHalfSize { get; private set; } = new(68, 68);

    public void SetName(string name) => m_lblName.Content = name;

    public void OnRadarRegionClick()
    {
        switch (RadarManager.Instance.LinkWay)
        {
            case LinkToMap:
                LinkNavigationManager.SystemLink(SystemID.RadarMap, true, null);
                break;
            case LinkToGuildWar:
                LinkNavigationManager.OpenGuildWarInfoUI();
                break;
        }
    }

    /// <summary>Where the picture lies, so that a place on it is in the middle of the window, as far as the picture reaches.</summary>
    public static Vector2 Scroll(Vector2 place)
    {
        var half = MiniMapHalfSize;
        return Vector2.Clamp(half - place, (half * 2) - RadarManager.size_mapImage_minmap, Vector2.Zero);
    }

    protected override void InitUI()
    {
        base.InitUI();
        mRadarMap = FindComponent<RectTransform>("RadarMap");
        m_texRadarMap = FindComponent<RawImage>("RadarMap");
        mRadarMap.SizeDelta = RadarManager.size_mapImage_minmap;
        m_lblName = FindComponent<Text>("Name");
        MiniMapHalfSize = FindComponent<RectTransform>("RadarRegion").Size / 2;
        FindComponent<ButtonCustom>("RadarRegion").onClickCustom = _ => OnRadarRegionClick();
        flags = new RadarFlags(this);
    }

    protected override void OnEnable() => Refresh();

    protected override void Update()
    {
        if (shownMap != RadarManager.Instance.Minimap)
        {
            Refresh();
        }
        if (flags.Update())
        {
            FollowSelf();
        }
    }

    private void Refresh()
    {
        shownMap = RadarManager.Instance.Minimap;
        if (shownMap.Length > 0)
        {
            ResourceManager.SetTexture(m_texRadarMap, shownMap);
        }
        SetName(RadarManager.Instance.MinimapName > 0 ? Words.Of(RadarManager.Instance.MinimapName) : "");
        flags.Refresh();
        FollowSelf();
        var isHoliday = UtilityActManager.Instance.IsShowHolidayEffect();
        Utils.SetTransformZOn(FindIfExist("HolidayEffect"), isHoliday);
        Utils.SetTransformZOn(FindIfExist("HolidayEffect2"), isHoliday);
    }

    private void FollowSelf() => mRadarMap.AnchoredPosition = Scroll(RadarManager.Instance.GetSelfPosInMap(RadarManager.size_mapImage_minmap));
}
