using GameData;
using Package;

namespace Game;

/// <summary>The boxes that a chapter's stars open. They are fetched chapter by chapter.</summary>
public sealed class BoxRewardManager : BaseSubSystemManager
{
    private Action? getChapterAwardDataCallback;

    private BoxRewardManager()
    {
    }

    public static BoxRewardManager Instance { get; } = new();

    /// <summary>All that are known, by their numbers.</summary>
    public XDict<int, ChapterAwardInfo> m_mapChapterAwards { get; } = new();

    public override void Release() => m_mapChapterAwards.Clear();

    /// <summary>Runs the callback as soon as the chapter's boxes are known.</summary>
    /// <param name="chapterID">its place among those of its type</param>
    public void GetChapterAward(int chapterID, int type, Action callback)
    {
        var chapter = DataReader<ZhuXianZhangJiePeiZhi>.DataList.Find(row => row.chapterOrder == chapterID && row.chapterType == type);
        if (chapter != null && chapter.needStar.Exists(need => !m_mapChapterAwards.ContainsKey(MakeBoxRewardID(chapter.id, type, need))))
        {
            SendGetChapterAwardDataReq(chapter.id, callback);
            return;
        }
        callback();
    }

    /// <param name="chapterID">the id of its row</param>
    public void SendGetChapterAwardDataReq(int chapterID, Action? callback)
    {
        getChapterAwardDataCallback = callback;
        Ask(new GetChapterAwardDataReq { canReadChapterAwardId = chapterID });
    }

    public void SendReceiveAwardReq(int awardID) => VitalSend(new ReceiveAwardReq { chapterAwardId = awardID });

    public int MakeBoxRewardID(int chapter, int type, int needstar) => ChapterBoxIds.Of(chapter, type, needstar);

    public (int Chapter, int Type, int NeedStar) ParseAwardId(int awardId) => ChapterBoxIds.Parts(awardId);

    public bool CheckNormalDungeonBadge() => HasBoxToOpen(DungeonManager.Instance.NormalData, DungeonType.ENUM.Normal);

    public bool CheckEliteDungeonBadge() => HasBoxToOpen(DungeonManager.Instance.EliteData, DungeonType.ENUM.Elite);

    protected override void AddListener()
    {
        Answer<GetChapterAwardDataRes>(down =>
        {
            Merge(down.chapterAwards);
            getChapterAwardDataCallback?.Invoke();
        });
        Answer<ChapterAwardChangeNty>(down =>
        {
            if (m_mapChapterAwards.Count > 0)
            {
                Merge(down.chapterAwards);
                EventDispatcher.Broadcast(EventNames.OnGetChapterAwardChangeNty);
            }
        });
        Answer<ReceiveAwardRes>(_ => EventDispatcher.Broadcast(EventNames.OnGetReceiveAwardRes));
    }

    private bool HasBoxToOpen(List<ChapterInfo> chapters, DungeonType.ENUM type) => chapters.Exists(chapter =>
        DataReader<ZhuXianZhangJiePeiZhi>.Get(chapter.chapterId) is { } row
        && row.needStar.Exists(need =>
            m_mapChapterAwards.TryGetValue(MakeBoxRewardID(row.id, (int)type, need), out var box) && box is { canReceive: true, isReceived: false }));

    private void Merge(List<ChapterAwardInfo> boxes) => boxes.ForEach(box => m_mapChapterAwards.AddOrReplace(box.chapterAwardId, box));
}
