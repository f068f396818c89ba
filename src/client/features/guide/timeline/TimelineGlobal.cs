using GameData;

namespace Game;

/// <summary>What fills a row of a story scene.</summary>
public enum TimelineTrack
{
    Camera = 1,
    Npc = 2,
    Dialogue = 3,
    Subtitle = 4,
    Comic = 5,
    Sound = 6,
    Effect = 7,
    Delete = 8,
    Pause = 9,
}

/// <summary>Scenes of the story at the beginning and at the end of an instance, and who appears in them.</summary>
public static class TimelineGlobal
{
    private const int Opening = 0;

    private static SceneObject? timeline;

    public static SceneCast Cast { get; } = new();

    /// <param name="timelineSection">0 for the opening, 1 for the ending</param>
    /// <param name="callback">when it is over; at once where there is nothing to see</param>
    public static void Init(int timelineId, int timelineSection, Action callback)
    {
        Stop();
        if (GetRows(timelineId, timelineSection) is not { Count: > 0 } rows)
        {
            callback();
            return;
        }
        timeline = new SceneObject("Timeline");
        timeline.AddComponent<TimelineHierarchy>().Begin(rows, GetLength(timelineId, timelineSection), timelineSection == Opening, callback);
    }

    /// <summary>It doesn't come to its end.</summary>
    public static void Stop()
    {
        Cast.Clear();
        if (timeline)
        {
            EngineObject.Destroy(timeline);
        }
        timeline = null;
    }

    public static bool HasEnding(int timelineId) => GetRows(timelineId, 1).Count > 0;

    /// <summary>Who has to be loaded for both sections. The player's own model is there.</summary>
    public static List<int> GetNpcModelIds(int timelineId) =>
        [.. GetCues(timelineId, TimelineTrack.Npc).Select(static cue => cue.modelId).Where(static model => model != TimelineNpc.Player)];

    /// <summary>The effects of all pictures that both sections show.</summary>
    public static List<int> GetComicIds(int timelineId) =>
        [.. GetCues(timelineId, TimelineTrack.Comic).SelectMany(TimelineHierarchy.PagesOf).SelectMany(static page => page)];

    private static IEnumerable<ShiJianCanShuBiao> GetCues(int timelineId, TimelineTrack track) =>
        from section in new[] { Opening, 1 }
        from row in GetRows(timelineId, section)
        where row.eventType == (int)track
        from id in TimelineHierarchy.CellsOf(row, GetLength(timelineId, section))
        where id != 0
        let cue = DataReader<ShiJianCanShuBiao>.Get(id)
        where cue != null
        select cue;

    private static List<ShiJianShiJianBiao> GetRows(int timelineId, int section) => DataReader<DongHuaShiJianBiao>.Get(timelineId) is { } row
        ? [.. (section == Opening ? row.beginEventId : row.endEventId).Select(static id => DataReader<ShiJianShiJianBiao>.Get(id)).OfType<ShiJianShiJianBiao>()]
        : [];

    private static int GetLength(int timelineId, int section) => DataReader<DongHuaShiJianBiao>.Get(timelineId) is { } row
        ? section == Opening ? row.beginEventTime : row.endEventTime
        : 0;
}
