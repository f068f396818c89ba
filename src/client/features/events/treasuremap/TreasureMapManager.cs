using GameData;
using Package;
using static Package.TreasurePoint.PointStatus;

namespace Game;

/// <summary>Maps that lead from one buried thing to the next. At each point waits a quest, and the role goes on by itself.</summary>
public class TreasureMapManager : BaseSubSystemManager
{
    private const int NothingLeft = -1;
    private const int GotMapText = 1010010;

    private readonly List<TreasureMapInfo> mTreasureMapInfos = [];

    public static TreasureMapManager Instance { get; } = new();

    private static TreasureMapUIView? OpenView => TreasureMapUIView.Instance is { IsActiveAndEnabled: true } view ? view : null;

    /// <summary>The maps stay until the next login brings others.</summary>
    public override void Release()
    {
    }

    public TreasureMapInfo? GetTreasureMapInfo(int mapId) => mTreasureMapInfos.Find(map => map.idx == mapId);

    /// <summary>The best first, here and from now on.</summary>
    public List<TreasureMapInfo> GetTreasureMapInfos()
    {
        mTreasureMapInfos.Sort(static (one, other) => GetTreasureMapColor(other).CompareTo(GetTreasureMapColor(one)));
        return mTreasureMapInfos;
    }

    /// <summary>The quest at the next point; 0 behind the last one.</summary>
    public static int GetTaskId(TreasureMapInfo mapInfo) => NextPoint(mapInfo)?.taskId ?? 0;

    public static int GetRestTimes(TreasureMapInfo mapInfo) => mapInfo.points.Count(static point => point.status != Finished);

    public static int GetTreasureMapColor(TreasureMapInfo mapInfo) => GameTables.Instance.Row<CangBaoTu>(mapInfo.treasureCfgId)?.quality ?? 1;

    /// <summary>Sets out for the next point, or asks the server for it first.</summary>
    public void SendSearchTreasure(int mapIdx)
    {
        if (GetTreasureMapInfo(mapIdx) is not { } map)
        {
            return;
        }
        var point = NextPoint(map);
        if (point is not { status: Running } || !SetOut(point))
        {
            VitalSend(new SearchTreasureReq { mapIdx = mapIdx, pointIdx = point?.idx ?? NothingLeft });
        }
    }

    public void SendAbandonTreasure(int mapIdx) => VitalSend(new AbandonTreasureReq { mapIdx = mapIdx });

    /// <summary>Unrolls a map from the bag.</summary>
    public void SendGetTreasureMap(long uuid, int count) => VitalSend(new GetTreasureMapReq { uId = uuid, count = count });

    protected override void AddListener()
    {
        Answer<SearchTreasureLoginPush>(down =>
        {
            mTreasureMapInfos.Clear();
            mTreasureMapInfos.AddRange(down.treasureMapInfos);
        });
        Answer<TreasureMapInfoNty>(OnTreasureMapInfoNty);
        Answer<SearchTreasureRes>(down =>
        {
            var point = TreasureMapUpdateState(down.mapIdx, down.pointIdx);
            RefreshUI();
            if (point != null)
            {
                SetOut(point);
            }
        });
        Answer<AbandonTreasureRes>(down =>
        {
            TreasureMapRemove(down.mapIdx);
            RefreshUI();
        });
        Answer<GetTreasureMapRes>(static _ => Toast.Show(GotMapText));
    }

    private static TreasurePoint? NextPoint(TreasureMapInfo map) => map.points.Find(static point => point.status != Finished);

    private static bool SetOut(TreasurePoint point) => MainTaskManager.Instance.ExecuteTask(point.taskId, false);

    private static void RefreshUI() => OpenView?.RefreshUI();

    private static void OnFinishPoint()
    {
        if (OpenView == null)
        {
            LinkNavigationManager.OpenTreasureMapUI();
        }
    }

    private void OnTreasureMapInfoNty(TreasureMapInfoNty down)
    {
        var map = down.treasureMapInfo;
        var isChosen = map.idx == TreasureMapUIView.mBagSelectedMapId; // before the view opens and chooses among those that are left
        if (down.ntyStatus == TreasureMapInfoNty.NtyStatus.Del)
        {
            TreasureMapRemove(map.idx);
        }
        else
        {
            TreasureMapAddOrUpdate(map);
        }
        if (down.ntyStatus != TreasureMapInfoNty.NtyStatus.Add)
        {
            OnFinishPoint();
            if (isChosen)
            {
                CheckIsContinue(map);
            }
        }
        RefreshUI();
    }

    private void TreasureMapAddOrUpdate(TreasureMapInfo info)
    {
        var place = mTreasureMapInfos.FindIndex(map => map.idx == info.idx);
        if (place < 0)
        {
            mTreasureMapInfos.Add(info);
        }
        else
        {
            mTreasureMapInfos[place] = info;
        }
    }

    private void TreasureMapRemove(int mapIdx)
    {
        if (GetTreasureMapInfo(mapIdx) is { } map)
        {
            mTreasureMapInfos.Remove(map);
        }
    }

    private TreasurePoint? TreasureMapUpdateState(int mapIdx, int pointIdx)
    {
        var point = GetTreasureMapInfo(mapIdx)?.points.Find(point => point.idx == pointIdx);
        point?.status = Running;
        return point;
    }

    /// <summary>From the point that is done to the next one, and from the last one to another map.</summary>
    private void CheckIsContinue(TreasureMapInfo info)
    {
        if (info.points.Exists(static point => point.status == Running))
        {
            return;
        }
        if (info.points.Exists(static point => point.status == Ready))
        {
            SendSearchTreasure(info.idx);
        }
        else if (mTreasureMapInfos is [var next, ..])
        {
            TreasureMapUIView.SetBagSelected(next.idx);
            SendSearchTreasure(next.idx);
        }
    }
}
