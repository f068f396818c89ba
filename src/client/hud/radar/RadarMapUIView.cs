using GameData;

namespace Game;

/// <summary>The map of the scene. A press on it sends the role there; the list beside it leads to other towns.</summary>
public class RadarMapUIView : UIBase<RadarMapUIView>
{
    private const int MapTitle = 110042;
    private const float Interval = 1;

    private static readonly Vector2 Size = RadarManager.size_mapImage_minmap;

    /// <summary>The dots of the way.</summary>
    private UIPool m_poolPaths;
    private RectTransform mFlagPoint;
    private Image m_spFlagPoint;

    /// <summary>Lies at the picture's lower left corner, from which places are counted.</summary>
    private RectTransform mFlagZero;
    private RawImage m_texRadarMap;
    private Image m_spName;
    private ListPool m_poolTeleport;
    private RadarFlags flags;
    private RadarTransferItem? mPreviousTeleport;
    private float mRefreshTime;
    private int path_index;

    /// <summary>The role has arrived, or goes elsewhere.</summary>
    public void StopNavSetting()
    {
        if (m_spFlagPoint.Enabled)
        {
            m_spFlagPoint.Enabled = false;
            ClearPathPoints();
        }
    }

    /// <summary>Lays dots along the corners of a way. Corners that lie close together count as one.</summary>
    public void SetPathPoints(List<Vector3> navKeyPathPoints)
    {
        ClearPathPoints();
        foreach (var point in FindDots(navKeyPathPoints, RadarManager.Instance.DISTANCE_3D_MIN, RadarManager.Instance.DISTANCE_3D_INSERT))
        {
            if (m_poolPaths.Get($"{path_index++}")?.Transform is RectTransform dot)
            {
                dot.AnchoredPosition = RadarManager.Instance.WorldPosToMapPosWithRotation(point.X, point.Z, Size);
            }
        }
    }

    /// <param name="nearest">metres below which a corner is left out</param>
    /// <param name="gap">metres between two dots on a long piece</param>
    public static IEnumerable<Vector3> FindDots(IReadOnlyList<Vector3> corners, float nearest, float gap)
    {
        for (var (i, before) = (1, corners.FirstOrDefault()); i < corners.Count; i++)
        {
            var length = XUtility.DistanceNoY(before, corners[i]);
            if (length < nearest)
            {
                continue;
            }
            var count = Math.Max(1, (int)(length / gap));
            for (var n = 1; n <= count; n++)
            {
                yield return Vector3.Lerp(before, corners[i], (float)n / count);
            }
            before = corners[i];
        }
    }

    /// <returns>false when the role can't go there</returns>
    public bool OnTeleportClick(int id, RadarTransferItem item)
    {
        mPreviousTeleport?.SetIsSelected(false);
        mPreviousTeleport = item;
        if (CityManager.Instance.CurrentCityID == id)
        {
            Travel(id);
            return true;
        }
        if (GameTables.Instance.Row<ZhuChengPeiZhi>(id)?.teleport != 1 || !CityManager.Instance.IsOpen(id))
        {
            Toast.Show(517001);
            SetSelected();
            return false;
        }
        AskForTeleport(id);
        return true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        mFlagPoint = FindComponent<RectTransform>("FlagPoint");
        m_spFlagPoint = FindComponent<Image>("FlagPoint");
        mFlagZero = FindComponent<RectTransform>("FlagZero");
        m_texRadarMap = FindComponent<RawImage>("RadarMap");
        m_spName = FindComponent<Image>("Name");
        m_poolPaths = new UIPool("RadarPath", FindTransform("Paths"), false);
        flags = new RadarFlags(this);
        FindComponent<ButtonCustom>("RadarMap").onClickEventData = ClickNav;
        m_poolTeleport = FindComponent<ListPool>("TransferItems");
        SetCitys();
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, MapTitle);
        ResourceManager.SetTexture(m_texRadarMap, RadarManager.Instance.Minimap);
        ResourceManager.SetSprite(m_spName, GameDataUtils.GetIcon(RadarManager.Instance.TitleIcon));
        flags.Refresh();
        m_spFlagPoint.Enabled = false;
        ClearPathPoints();
        RefreshPathPointNow();
        SetSelected();
    }

    protected override void Update()
    {
        flags.Update();
        if (!RadarManager.Instance.IsNaving)
        {
            mRefreshTime = 0;
            StopNavSetting();
            return;
        }
        mRefreshTime += FrameClock.DeltaTime;
        if (mRefreshTime >= Interval)
        {
            mRefreshTime = 0;
            RefreshPathPointNow();
        }
    }

    private void ClickNav(PointerEvent eventData)
    {
        RadarManager.Instance.StopNav();
        if (!mFlagZero.TryGetLocalPoint(eventData.Position, eventData.PressCamera, out var place))
        {
            return;
        }
        var target = RadarManager.Instance.MapPosToWorldPosWithRotation(place.X, place.Y, Size);
        if (!XUtility.GetRoughPathPoint(target.X, target.Y, RadarManager.Instance.DISTANCE_3D_INSERT, out _))
        {
            Toast.Show(530422);
            return;
        }
        MainTaskManager.Instance.LetTravel();
        RadarManager.Instance.BeginNav(target.X, target.Y, RadarManager.Instance.StopNav);
        EventDispatcher.Broadcast(EventNames.BeginNav);
        UIStackManager.Instance.PopUIPrevious(uiType);
    }

    /// <summary>The rest of the way, from where the role is now.</summary>
    private void RefreshPathPointNow()
    {
        if (!RadarManager.Instance.IsNaving)
        {
            return;
        }
        var end = RadarManager.Instance.WorldPosEnd;
        m_spFlagPoint.Enabled = true;
        mFlagPoint.AnchoredPosition = RadarManager.Instance.WorldPosToMapPosWithRotation(end.X, end.Y, Size);
        if (XUtility.GetRoughPathPoint(end.X, end.Y, RadarManager.Instance.DISTANCE_3D_INSERT, out var corners))
        {
            SetPathPoints(corners);
        }
    }

    private void ClearPathPoints()
    {
        path_index = 0;
        m_poolPaths.ReUseAll();
    }

    private void SetCitys()
    {
        var towns = RadarCityManager.Instance.RadarItemList;
        m_poolTeleport.Create(towns.Count, index =>
        {
            if (m_poolTeleport.GetItemComponent<RadarTransferItem>(index) is { } item)
            {
                item.mTransferID = towns[index].scene;
                item.SetName(Words.Of(towns[index].name));
                SetSelected();
            }
        });
    }

    /// <summary>Marks the town that the role is in.</summary>
    private void SetSelected()
    {
        mPreviousTeleport?.SetIsSelected(false);
        mPreviousTeleport = m_poolTeleport.Items
            .Select(item => item?.GetComponent<RadarTransferItem>())
            .FirstOrDefault(item => item?.mTransferID == MySceneManager.Instance.CurSceneID);
        mPreviousTeleport?.SetIsSelected(true);
    }

    private void AskForTeleport(int id)
    {
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(530424),
            Words.Of(530423, RadarManager.Instance.GetSceneName(id)),
            SetSelected,
            () =>
            {
                SetSelected();
                Travel(id);
            },
            Words.Of(505113),
            Words.Of(505114));
        DialogBoxUIView.Instance!.MaskAction = SetSelected;
    }

    private static void Travel(int town)
    {
        MainTaskManager.Instance.LetTravel();
        EventDispatcher.Broadcast(CityManagerEvent.ChangeCityByIntegrationHearth, town);
    }
}
