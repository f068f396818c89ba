using GameData;

namespace Game;

/// <summary>The map of the world at the gate: a press on a town draws the way there, and then the role goes.</summary>
public class CitySelectUI : UIBase<CitySelectUI>
{
    private const int Title = 110035;

    /// <summary>Between two dots of a way, in units of the map.</summary>
    private const float PathPointDistance = 16;

    /// <summary>Milliseconds that a way is drawn, of them before its first dot and after its last.</summary>
    private const int PathTotalTime = 1000;
    private const int PathBeginTime = 50;
    private const int PathEndTime = 100;

    private readonly Dictionary<int, CitySelectUnit> cityUnitDic = [];
    private readonly List<SceneObject> cityPathPoint = [];
    private int cityCurrentUnitKey;

    /// <summary>The town to which a way is being drawn; 0 for none.</summary>
    private int target;
    private int dots;
    private float drawnFor;

    /// <summary>At the end of the way the role is sent there. Where there is no way to draw it goes at once.</summary>
    public void OnUnitClick(int cityID)
    {
        if (target != 0)
        {
            return;
        }
        if (cityID == cityCurrentUnitKey || !cityUnitDic.TryGetValue(cityID, out var to) || !cityUnitDic.TryGetValue(cityCurrentUnitKey, out var from))
        {
            Go(cityID);
            return;
        }
        (target, drawnFor) = (cityID, 0);
        PlaceDots(from.Transform.LocalPosition, to.Transform.LocalPosition);
    }

    protected override void InitUI()
    {
        base.InitUI();
        var units = FindTransform("CityUnits");
        foreach (var row in DataReader<ZhuChengPeiZhi>.DataList)
        {
            if (row is { mainSenceIcon: not 0, mainSenceIconPoint: [var x, var y, ..] } && !cityUnitDic.ContainsKey(row.scene))
            {
                var unit = InstantiateToolsOfPrefab.Get("CitySelectUnit", units)!.GetComponent<CitySelectUnit>()!;
                unit.Transform.LocalPosition = new Vector3(x, y, 0);
                unit.SetData(row, Choose);
                cityUnitDic.Add(row.scene, unit);
            }
        }
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        var cities = CityManager.Instance;
        cityCurrentUnitKey = cityUnitDic.ContainsKey(cities.CurrentCityID) ? cities.CurrentCityID : 0;
        foreach (var (city, unit) in cityUnitDic)
        {
            unit.SceneObject.SetActive(cities.IsOpen(city));
            unit.SetCurrent(city == cityCurrentUnitKey);
        }
        ForgetWay();
    }

    protected override void Update()
    {
        base.Update();
        if (target == 0)
        {
            return;
        }
        drawnFor += FrameClock.UnscaledDeltaTime * 1000;
        var step = (PathTotalTime - PathBeginTime - PathEndTime) / Math.Max(dots, 1);
        for (var i = 0; i < dots && drawnFor >= PathBeginTime + i * step; i++)
        {
            cityPathPoint[i].SetActive(true);
        }
        if (drawnFor >= PathBeginTime + Math.Max(dots - 1, 0) * step + PathEndTime)
        {
            Go(target);
        }
    }

    /// <summary>Whoever closes the map stays.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        ForgetWay();
    }

    private void Choose(int cityID)
    {
        if (target != 0)
        {
            return;
        }
        // An impatient press, while the server takes its time, doesn't end the task that leads there.
        if (EntityWorld.Instance.EntSelf is not { IsNavNeedChangeScene: true } self || self.NavToScene != cityID)
        {
            MainTaskManager.Instance.LetTravel();
        }
        OnUnitClick(cityID);
    }

    private void Go(int cityID)
    {
        target = 0;
        EventDispatcher.Broadcast(CityManagerEvent.ChangeCityByIntegrationHearth, cityID);
    }

    private void PlaceDots(Vector3 from, Vector3 to)
    {
        dots = (int)(Vector3.Distance(from, to) / PathPointDistance);
        while (cityPathPoint.Count < dots)
        {
            cityPathPoint.Add(InstantiateToolsOfPrefab.Get("CityPathPoint", FindTransform("CityPaths"))!);
        }
        cityPathPoint.ForEach(dot => dot.SetActive(false));
        for (var i = 0; i < dots; i++)
        {
            cityPathPoint[i].Transform.LocalPosition = Vector3.Lerp(from, to, (i + 1f) / (dots + 1));
        }
    }

    private void ForgetWay()
    {
        target = 0;
        cityPathPoint.ForEach(dot => dot.SetActive(false));
    }
}
