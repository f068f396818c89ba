using GameData;
using Package;

namespace Game;

/// <summary>The titles that the player has earned and those that are still to be had.</summary>
public partial class TitleManager : BaseSubSystemManager
{
    /// <summary>For every career.</summary>
    private const int Anybody = 3;

    /// <summary>Milliseconds in which the level that has brought a title is told first.</summary>
    private const uint Moment = 300;

    /// <summary>By their rows. <see cref="TitleInfo.remainTime"/> is the second in which they end.</summary>
    private readonly Dictionary<int, TitleInfo> OwnTitleMap = [];

    /// <summary>How far the player is on the way to each.</summary>
    private readonly Dictionary<int, int> idProcessMap = [];

    public static TitleManager Instance { get; } = new();

    /// <summary>The player's, in the order of the table.</summary>
    public List<TitleInfo> TitleListOwn { get; private set; } = [];

    /// <summary>Those that the player can still earn. <see cref="TitleInfo.remainTime"/> is how long they last, in seconds.</summary>
    public List<TitleInfo> TitleList { get; private set; } = [];

    /// <summary>The one that is worn, or 0.</summary>
    public int OwnCurrId
    {
        get;
        set
        {
            field = value;
            if (EntityWorld.Instance.EntSelf is { } self)
            {
                EventDispatcher.Broadcast(BillboardManager.EventNames.Title, self.ID, value);
            }
        }
    }

    public bool Contain(int id) => OwnTitleMap.ContainsKey(id);

    public int ProgressOf(int id) => idProcessMap.GetValueOrDefault(id);

    /// <summary>One that the player hasn't looked at, or could wear in place of none.</summary>
    public bool HasNewTitle() => TitleListOwn.Exists(static title => !title.lookFlag) || (OwnCurrId == 0 && OwnTitleMap.Count > 0);

    /// <summary>Asks for the titles as they are now; the answer opens their list.</summary>
    public void OpenTitleUI() => Ask(new OpenTitleReq());

    public void SendReplaceCurrTiltle(int id)
    {
        if (id > 0)
        {
            VitalSend(new ReplaceCurrTitleReq { titleId = id });
        }
    }

    /// <summary>The player has seen the list.</summary>
    public void SendLookTitle() => VitalSend(new LookTitleReq());

    public override void Release()
    {
        OwnTitleMap.Clear();
        idProcessMap.Clear();
        TitleListOwn = [];
        TitleList = [];
        OwnCurrId = 0;
    }

    protected override void AddListener()
    {
        Listen(EventNames.OpenTitleUI, OpenTitleUI);
        Answer<TitleInfoLoginPush>(down =>
        {
            TakeAll(down.infos, down.currId);
            BroadcastRefreshEvent();
        });
        Answer<OpenTitleRes>(down =>
        {
            TakeAll(down.infos, down.currId);
            TitleUI.OpenView();
        });
        Answer<TitleChangeNty>(down =>
        {
            down.infos.ForEach(Take);
            Change(down.currId);
            TimerHeap.AddTimer(Moment, 0, () => UIQueueManager.Instance.WhenFree(() => down.infos.ForEach(static title => GotTitleUI.Open(title.titleId))));
        });
        Answer<SvrRemoveNty>(down =>
        {
            OwnTitleMap.Remove(down.titleId);
            Change(down.currId);
        });
        Answer<ReplaceCurrTitleRes>(down =>
        {
            OwnCurrId = down.currId;
            EventDispatcher.Broadcast(EventNames.UpdateWearInfo, OwnCurrId);
            ShowDot();
        });
        Answer<LookTitleRes>(down =>
        {
            down.ids.ForEach(title => OwnTitleMap.GetValueOrDefault(title.titleId)?.lookFlag = true);
            ShowDot();
        });
        Answer<TitleProgressLoginPush>(down =>
        {
            idProcessMap.Clear();
            TakeProgress(down.progress);
        });
        Answer<TitleProgressNty>(down => TakeProgress(down.progress));
    }

    private void TakeAll(List<TitleInfo> titles, int worn)
    {
        OwnCurrId = worn;
        OwnTitleMap.Clear();
        titles.ForEach(Take);
        SortTitle();
    }

    /// <summary>The server tells how long it lasts from now on.</summary>
    private void Take(TitleInfo title)
    {
        title.remainTime += TimeManager.Instance.PreciseServerSecond;
        OwnTitleMap[title.titleId] = title;
    }

    private void Change(int worn)
    {
        OwnCurrId = worn;
        SortTitle();
        BroadcastRefreshEvent();
    }

    private void TakeProgress(List<TitleProgress> progress)
    {
        progress.ForEach(title => idProcessMap[title.titleId] = title.curProgress);
        BroadcastRefreshEvent();
    }

    private void SortTitle()
    {
        if (EntityWorld.Instance.EntSelf is not { TypeID: var career })
        {
            return;
        }
        var now = TimeManager.Instance.PreciseServerSecond;
        foreach (var (id, title) in OwnTitleMap)
        {
            if (RowOf(id) is { duration: > 0 } && title.remainTime <= now)
            {
                OwnTitleMap.Remove(id);
            }
        }
        var rows = DataReader<ChengHao>.DataList.Where(row => row.id > 0 && (row.belong == career || row.belong == Anybody)).OrderBy(static row => row.sort).ToList();
        var owned = rows.FindAll(row => Contain(row.id));
        TitleListOwn = owned.ConvertAll(row => OwnTitleMap[row.id]);
        TitleList = rows.FindAll(row => !Contain(row.id) && !owned.Exists(better => better.type != 0 && better.type == row.type && better.replaceable < row.replaceable))
            .ConvertAll(static row => new TitleInfo { titleId = row.id, remainTime = row.duration, lookFlag = true });
    }

    private static ChengHao? RowOf(int id) => GameTables.Instance.Row<ChengHao>(id);

    private void BroadcastRefreshEvent()
    {
        EventDispatcher.Broadcast(EventNames.RefreshTitleInfo);
        ShowDot();
    }

    private void ShowDot() => EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TipsEvents.ButtonTipsActorUiTitle, HasNewTitle());
}
