using System.Collections;
using GameData;

namespace Game;

/// <summary>
/// A stage as a map of its points and the ways between them. When a point is planned, its neighbours blink, the ways between
/// them light up, and it is lit; behind the last one the whole stage shines along its key way.
/// </summary>
public class RiseItem : BaseUIBehaviour
{
    /// <summary>Ways begin at 0 and end at 1, before the first points and behind the last one.</summary>
    private const int Beginning = 0;
    private const int End = 1;
    private const float WayTime = 0.2f;
    private const float EndTime = 0.8f;
    private const float KeyTime = 0.4f;

    private readonly List<Way> ways = [];
    private ListPool points = null!;
    private ListPool lines = null!;
    private int stage;

    private static CharacterManager Manager => CharacterManager.Instance;

    public void UpdateDataActive(int id)
    {
        stage = id;
        ways.Clear();
        ways.AddRange(
            from way in CharacterManager.GetStateLine(stage)
            from place in Enumerable.Range(0, Math.Min(way.end.Count, way.line.Count))
            select new Way(way.begin, way.end[place], GameTables.Instance.Row<XianLuZuoBiao>(way.line[place])?.line ?? []));
        var pieces = ways.SelectMany(static way => way.Vertices.Zip(way.Vertices.Skip(1)).Select(piece => (way, piece.First, piece.Second))).ToList();
        lines.Create(pieces.Count, index =>
        {
            var (way, from, to) = pieces[index];
            lines.GetItemComponent<LightLineLoad>(index).Show(way, Place(from), Place(to), LookOf(way));
        });
        var data = CharacterManager.GetStageLocalData(stage);
        var lit = Manager.GetListIds(stage);
        points.Create(data.Count, index => points.GetItemComponent<RisePoint>(index).SetData(
            data[index], lit.Contains(data[index].id), Manager.IsDone(stage) && Manager.GetPiplelienPoints(stage).Contains(data[index].id)));
    }

    public void UpdateLine(int point) => Find(point)?.Light(false);

    /// <summary>The stage is done: it shines along its key way, and the window goes on then.</summary>
    public void StartAllAnim() => StartRoutine(Shine());

    protected override void InitUI()
    {
        base.InitUI();
        points = FindComponent<ListPool>("Points");
        lines = FindComponent<ListPool>("Line");
    }

    protected override void AddListeners() => Listen<int, bool>(EventNames.UpdateRiseItem, (planned, _) =>
    {
        if (planned == stage && IsActiveAndEnabled)
        {
            StartRoutine(LightNext(Manager.NewBrightPoint));
        }
    });

    private static Vector2 Place(int vertex) =>
        GameTables.Instance.Row<XianLuDian>(vertex)?.coordinate is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;

    private LineType LookOf(Way way)
    {
        var lit = Manager.GetListIds(stage);
        return Manager.IsDone(stage) && IsOn(Manager.GetPiplelienPoints(stage), way) ? LineType.Yellow
            : IsOn(lit, way) && (way.To != End || Manager.IsDone(stage)) ? LineType.Blue
            : LineType.Norml;
    }

    private static bool IsOn(List<int> path, Way way) => (way.From == Beginning || path.Contains(way.From)) && (way.To == End || path.Contains(way.To));

    private RisePoint? Find(int id) =>
        points.Items.Select(static item => item?.GetComponent<RisePoint>()).FirstOrDefault(point => point?.id == id && point.SceneObject.ActiveSelf);

    private IEnumerator LightNext(int planned)
    {
        var lit = Manager.GetListIds(stage);
        var joining = ways.FindAll(way =>
            (way.To == planned && (way.From == Beginning || lit.Contains(way.From))) || (way.From == planned && lit.Contains(way.To)));
        foreach (var neighbour in joining.Select(way => Find(way.To == planned ? way.From : way.To)).OfType<RisePoint>().ToList())
        {
            neighbour.Blink();
        }
        if (joining.Exists(static way => way.From != Beginning))
        {
            yield return new WaitRealSeconds(RisePoint.BlinkTime);
        }
        Show(joining, LineType.Blue);
        yield return new WaitRealSeconds(WayTime);
        Manager.SendRise();
    }

    private IEnumerator Shine()
    {
        yield return new WaitRealSeconds(EndTime);
        Show(ways.FindAll(static way => way.To == End), LineType.Blue);
        EventDispatcher.Broadcast(EventNames.LightEndPoint, stage);
        yield return new WaitRealSeconds(EndTime);
        var key = Manager.GetPiplelienPoints(stage);
        foreach (var way in ways.Where(way => IsOn(key, way)).OrderBy(way => way.To == End ? key.Count : key.IndexOf(way.To)).ToList())
        {
            Show([way], LineType.Yellow);
            Find(way.To)?.Light(true);
            yield return new WaitRealSeconds(KeyTime);
        }
        yield return new WaitRealSeconds(EndTime);
        EventDispatcher.Broadcast(EventNames.UpdateRiseUI);
    }

    private void Show(List<Way> lighting, LineType look)
    {
        foreach (var item in lines.Items)
        {
            if (item?.GetComponent<LightLineLoad>() is { Way: { } way } line && lighting.Contains(way))
            {
                line.SetLine(look);
                line.FadeIn();
            }
        }
    }
}

/// <summary>From one point to another, over vertices of the map.</summary>
public sealed record Way(int From, int To, List<int> Vertices);

public enum LineType
{
    Norml = 1,

    /// <summary>Walked.</summary>
    Blue = 2,

    /// <summary>Of the key way.</summary>
    Yellow = 3,
}
