using GameData;
using Package;

namespace Game;

/// <summary>
/// Refining of the body: in each stage what the role takes in lights one point after another. The server plans which, the
/// stage's page shows the way there, and only then the things are sent.
/// </summary>
public class CharacterManager : BaseSubSystemManager
{
    private readonly List<RefineBodyItemInfo> goodList = [];

    public static CharacterManager Instance { get; } = new();

    /// <summary>From 1 on; 0 until the server has told.</summary>
    public int Stage { get; private set; }

    /// <summary>What the role has taken in towards the next point.</summary>
    public int CurExp { get; private set; }

    /// <summary>Lit ones of the current stage.</summary>
    public List<int> BrightPoint { get; } = [];

    public bool isMaxStep { get; private set; }

    /// <summary>By stage: the row with the key way, along which a finished stage shines.</summary>
    public Dictionary<int, int> PipleLine { get; } = [];

    /// <summary>Planned, and not yet lit; 0 for none.</summary>
    public int NewBrightPoint { get; private set; }

    private static int Career => EntityWorld.Instance.EntSelf?.TypeID ?? 0;

    public static List<LianTiShuXing> GetStageLocalData(int stage) =>
        DataReader<LianTiShuXing>.DataList.FindAll(point => point.career == Career && point.stage == stage);

    /// <summary>The ways of a stage.</summary>
    public static List<XianLuShengCheng> GetStateLine(int stage) =>
        DataReader<XianLuShengCheng>.DataList.FindAll(way => way.stage == stage && way.career == Career);

    public static RenWuLianTiXiTong? GetRiseDataTpl(int stage) => GameTables.Instance.Row<RenWuLianTiXiTong>(stage);

    public int GetStageRiseValue() => GetRiseDataTpl(Stage)?.experience ?? 0;

    public bool IsDone(int stage) => isMaxStep || stage < Stage;

    public List<int> GetListIds(int stage) => IsDone(stage) ? GetStageLocalData(stage).ConvertAll(static point => point.id) : [.. BrightPoint];

    /// <summary>The points of its key way, which numbers them within the stage: each career has its own.</summary>
    public List<int> GetPiplelienPoints(int stage)
    {
        var points = GetStageLocalData(stage);
        var keys = GameTables.Instance.Row<GuanJianZuHe>(PipleLine.GetValueOrDefault(stage))?.key ?? [];
        return [.. keys.Select(key => points.Find(point => point.points == key)).OfType<LianTiShuXing>().Select(static point => point.id)];
    }

    /// <summary>What all lit points give together, one attribute a line.</summary>
    public string GetAttrText() => string.Concat(Enumerable.Range(1, Stage)
        .SelectMany(GetListIds)
        .SelectMany(Gains)
        .GroupBy(static gain => gain.Type, static gain => (long)gain.Value)
        .Select(static sum => $"{AttrUtility.GetAttrName(sum.Key)}: {AttrUtility.GetAttrValueDisplay(sum.Key, sum.Sum())}\n"));

    /// <summary>What a point gives, one attribute a line.</summary>
    public string GetPointAttr(int id) =>
        string.Concat(Gains(id).Select(static gain => $"{AttrUtility.GetAttrName(gain.Type)}+{AttrUtility.GetAttrValueDisplay(gain.Type, gain.Value)}\n"));

    /// <summary>Asks which point comes next. The things go when its page has shown it.</summary>
    public void SendPlanLightPointReq(IEnumerable<RefineBodyItemInfo> goods)
    {
        goodList.Clear();
        goodList.AddRange(goods);
        VitalSend(new PlanLightPointReq());
    }

    public void SendRise()
    {
        if (goodList.Count == 0)
        {
            return;
        }
        var request = new ReqRefineBody { itemInfo = { goodList } };
        goodList.Clear();
        VitalSend(request);
    }

    public override void Release()
    {
        (Stage, CurExp, NewBrightPoint, isMaxStep) = (0, 0, 0, false);
        goodList.Clear();
        BrightPoint.Clear();
        PipleLine.Clear();
    }

    protected override void AddListener()
    {
        Answer<ResOpenRefineBody>(down =>
        {
            (Stage, CurExp, NewBrightPoint, isMaxStep) = (down.stage, down.curExp, 0, down.isMaxStage);
            BrightPoint.Clear();
            BrightPoint.AddRange(down.brightPoint.Select(static point => point.index));
        });
        Answer<LightAllKeyPointsNty>(down =>
        {
            for (var i = 0; i < down.linePointIds.Count; i++)
            {
                PipleLine[i + 1] = down.linePointIds[i];
            }
        });
        NetworkManager.AddListenEvent<PlanLightPointRes>(OnPlanLightPointRes, ServerType.Data);
        NetworkManager.AddListenEvent<ResRefineBody>(OnGetRiseUpdateData, ServerType.Data);
    }

    private static IEnumerable<(int Type, int Value)> Gains(int point) =>
        GameTables.Instance.Row<Attrs>(GameTables.Instance.Row<LianTiShuXing>(point)?.attributeTemplateID ?? 0) is { } gains ? gains.attrs.Zip(gains.values) : [];

    private void OnPlanLightPointRes(short state, PlanLightPointRes? down)
    {
        if (state != Status.SUCCESS || down == null)
        {
            Refuse(state);
            return;
        }
        NewBrightPoint = down.plantLightPoint;
        if (down.isLastPoint)
        {
            PipleLine[Stage] = down.linePointId;
        }
        EventDispatcher.Broadcast(EventNames.UpdateRiseItem, Stage, down.isLastPoint);
    }

    private void OnGetRiseUpdateData(short state, ResRefineBody? down)
    {
        if (state != Status.SUCCESS || down == null)
        {
            Refuse(state);
            return;
        }
        var lit = NewBrightPoint;
        NewBrightPoint = 0;
        CurExp = down.curExp;
        isMaxStep |= down.brightPoint.Count == 0 && down.stage == Stage;
        if (down.stage != Stage || isMaxStep)
        {
            BrightPoint.Clear();
        }
        else
        {
            BrightPoint.AddRange(down.brightPoint.Select(static point => point.index).Except(BrightPoint).ToList());
        }
        Stage = down.stage;
        EventDispatcher.Broadcast(EventNames.UpdateRiseUIPoint, lit);
    }

    /// <summary>The window waits for the end of what it has begun.</summary>
    private void Refuse(short state)
    {
        NewBrightPoint = 0;
        StateManager.Instance.StateShow(state, 0);
        EventDispatcher.Broadcast(EventNames.UpdateRiseUI);
    }
}
