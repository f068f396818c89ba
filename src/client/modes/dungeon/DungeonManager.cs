using GameData;
using Package;

namespace Game;

/// <summary>
/// The chapters of the dungeons and how far the player is with their stages. It starts the fights and, for those that the
/// client runs, tells the server how they went.
/// </summary>
public sealed partial class DungeonManager : BaseSubSystemManager
{
    /// <summary>Chapters are numbered from here.</summary>
    public readonly int chapterStart = 1;

    private readonly Dictionary<int, DungeonInfo> dicDungeonInfo = [];
    private Action? m_actionGetDungeonDataCallback;

    private DungeonManager()
    {
    }

    /// <summary>What a fight in a stage is for.</summary>
    public enum InsType
    {
        NONE = 0,
        MAIN = 1,

        /// <summary>A weapon is tried.</summary>
        WEAPON = 2,

        /// <summary>A task with targets of its own.</summary>
        FIELD = 3,
    }

    public static DungeonManager Instance { get; } = new();

    // The chapters by their order, as far as the server has sent them.

    public List<ChapterInfo> NormalData { get; } = [];

    public List<ChapterInfo> EliteData { get; } = [];

    public List<ChapterInfo> TeamData { get; } = [];

    // The first stage of each kind that is still to be won.

    public int NormalOpen { get; private set; }

    public int EliteOpen { get; private set; }

    public int TeamOpen { get; private set; }

    /// <summary>For each kind the chapter that the player had reached at login.</summary>
    public List<ChapterResume> listChapterResume { get; } = [];

    public List<ChapterInfo>? GetDataByInstanceType(int chapterType) => (DungeonType.ENUM)chapterType switch
    {
        DungeonType.ENUM.Normal => NormalData,
        DungeonType.ENUM.Elite => EliteData,
        DungeonType.ENUM.Team => TeamData,
        _ => null,
    };

    public DungeonInfo? GetDungeonInfo(int dungeonID) => dicDungeonInfo.GetValueOrDefault(dungeonID);

    /// <summary>One request at a time; others are dropped while it is under way.</summary>
    /// <param name="actionGetDungeonDataCallback">runs after every answer until another request brings its own</param>
    public void SendGetDungeonDataReq(int chapterId, DungeonType.ENUM type, Action? actionGetDungeonDataCallback)
    {
        if (IsUnderWay<GetDungeonDataReq>())
        {
            return;
        }
        m_actionGetDungeonDataCallback = actionGetDungeonDataCallback;
        VitalSend(new GetDungeonDataReq { chaterInfo = new ChapterResume { chapterId = chapterId, dungeonType = type } });
    }

    public bool IsFinish(int instanceID) =>
        instanceID > 0
        && DataReader<FuBenJiChuPeiZhi>.Get(instanceID) is { } row
        && GetDataByInstanceType(row.type) is { } chapters
        && DataReader<ZhuXianPeiZhi>.Get(instanceID) is { } stage
        && DataReader<ZhuXianZhangJiePeiZhi>.Get(stage.chapterId) is { } chapter
        && chapters.ElementAtOrDefault(chapter.chapterOrder - 1)?.dungeons.Find(dungeon => dungeon.dungeonId == instanceID) is { clearance: true };

    /// <summary>The stage to show first; the last one when all are won, 0 when nothing is known yet.</summary>
    public int GetTheLastInstaceID(InstanceType instanceType)
    {
        var chapters = GetDataByInstanceType((int)instanceType) ?? [];
        return FindOpen(chapters) ?? (chapters.Count > 0 && chapters[^1].dungeons is [.., var last] ? last.dungeonId : 0);
    }

    public override void Release()
    {
        NormalData.Clear();
        EliteData.Clear();
        TeamData.Clear();
        dicDungeonInfo.Clear();
        DungeonInstanceType = InsType.NONE;
    }

    protected override void AddListener()
    {
        Answer<DungeonDataPush>(OnDungeonDataPush);
        Answer<GetDungeonDataRes>(OnGetDungeonDataRes);
        Answer<DungeonChangedNty>(OnDungeonChangedNty);
        Answer<AllDungeonChallengeTimesResetNty>(_ => ResetChallengeTimes());
        AddRunListeners();
        AddPurchaseListeners();
    }

    private static int? FindOpen(List<ChapterInfo> chapters) =>
        chapters.SelectMany(chapter => chapter.dungeons).FirstOrDefault(dungeon => !dungeon.clearance)?.dungeonId;

    /// <summary>Only the first kind is loaded at once; the others come when a view asks for them.</summary>
    private void OnDungeonDataPush(DungeonDataPush down)
    {
        if (down.usedFreeMopUpTimes != 0)
        {
            UsedFreeMopUpTimes = down.usedFreeMopUpTimes;
        }
        listChapterResume.Clear();
        listChapterResume.AddRange(down.chapterInfos);
        if (NormalData.Count + EliteData.Count + TeamData.Count == 0)
        {
            down.chapterInfos.ForEach(chapter => SendGetDungeonDataReq(chapter.chapterId, chapter.dungeonType, null));
        }
    }

    private void OnGetDungeonDataRes(GetDungeonDataRes down)
    {
        var type = (int)down.chapterInfo.dungeonType;
        if (GetDataByInstanceType(type) is { } chapters)
        {
            chapters.Clear();
            chapters.AddRange(down.chapterInfo.chapters);
            foreach (var dungeon in chapters.SelectMany(chapter => chapter.dungeons))
            {
                dicDungeonInfo[dungeon.dungeonId] = dungeon;
            }
            SetPross(type);
        }
        m_actionGetDungeonDataCallback?.Invoke();
    }

    private void OnDungeonChangedNty(DungeonChangedNty down)
    {
        if (down.dungeonType is not (DungeonType.ENUM.Normal or DungeonType.ENUM.Elite))
        {
            return;
        }
        if (GetDataByInstanceType((int)down.dungeonType)!.Find(known => known.chapterId == down.chapterId) is { } chapter)
        {
            chapter.totalStar = down.chapterTotalStar;
            SetDungeon(chapter, down.dungeon);
        }
        SetPross((int)down.dungeonType);
        EventDispatcher.Broadcast(DungeonManagerEvent.InstanceDataHaveChange);
    }

    private void SetDungeon(ChapterInfo chapter, DungeonInfo changed)
    {
        var place = chapter.dungeons.FindIndex(dungeon => dungeon.dungeonId == changed.dungeonId);
        if (place < 0)
        {
            chapter.dungeons.Add(changed);
        }
        else
        {
            chapter.dungeons[place] = changed;
        }
        dicDungeonInfo[changed.dungeonId] = changed;
    }

    /// <summary>What was open last stays when all is won.</summary>
    private void SetPross(int type)
    {
        if (FindOpen(GetDataByInstanceType(type)!) is not { } open)
        {
            return;
        }
        switch ((DungeonType.ENUM)type)
        {
            case DungeonType.ENUM.Normal:
                NormalOpen = open;
                break;
            case DungeonType.ENUM.Elite:
                EliteOpen = open;
                break;
            case DungeonType.ENUM.Team:
                TeamOpen = open;
                break;
        }
    }

    /// <summary>A new day.</summary>
    private void ResetChallengeTimes()
    {
        foreach (var dungeon in dicDungeonInfo.Values)
        {
            dungeon.remainingChallengeTimes = DataReader<ZhuXianPeiZhi>.Get(dungeon.dungeonId)?.num ?? 0;
            dungeon.resetChallengeTimes = 0;
        }
        EventDispatcher.Broadcast(EventNames.OnGetAllDungeonChallengeTimesResetNty);
    }
}
