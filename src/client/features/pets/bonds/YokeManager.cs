using Package;

namespace Game;

/// <summary>Bonds between pets. The server reckons them; here they are listed, and their new levels announced.</summary>
public partial class YokeManager : BaseSubSystemManager
{
    private const int LevelText = 330025;
    private const int ReachedColor = 290100105;
    private const int NotReachedColor = 290100108;
    private const int OwnText = 290100104;
    private const int GrownText = 290100103;
    private const int QualityText = 290100101;
    private const int StepText = 290100102;
    private const int PetMember = 2;

    private Action? mAction;

    /// <summary>With new levels that the player hasn't been shown.</summary>
    private readonly List<YokeInfo> m_YokeLvupInfoList = [];

    public static YokeManager Instance { get; } = new();

    /// <summary>The highest first, then those that aren't formed yet.</summary>
    public List<MyYokeInfo> YokeInfoList { get; private set; } = [];

    /// <summary>As it is, and as it will be with its next level.</summary>
    public sealed record MyYokeInfo(YokeInfo curYoke, YokeInfo nextYoke);

    /// <param name="action">runs once when the list is there</param>
    public void SendYokeInfoReq(Action? action)
    {
        mAction = action;
        VitalSend(new YokeInfoReq());
    }

    public void TryShowYokeLvupUI()
    {
        if (UIManagerControl.Instance.IsOpen("TownUI"))
        {
            OpenYokeLvupUI();
        }
    }

    /// <summary>The town asks whenever it comes into view: other windows have their own feasts.</summary>
    public void OpenYokeLvupUI()
    {
        if (m_YokeLvupInfoList.Count > 0)
        {
            List<YokeInfo> shown = [.. m_YokeLvupInfoList];
            m_YokeLvupInfoList.Clear();
            UIQueueManager.Instance.WhenInTown(false, () => YokeLevelupUI.Open(shown));
        }
    }

    public override void Release()
    {
        m_YokeLvupInfoList.Clear();
        YokeInfoList.Clear();
        mAction = null;
    }

    /// <summary>What its members have to be, a line for each.</summary>
    public static string GetYokeCondition(YokeInfo yoke) => string.Join("\n", yoke.itemId.Select((item, i) =>
    {
        var (now, wanted) = (yoke.value[i].curValue, yoke.value[i].dstValue);
        var name = GameDataUtils.GetItemName(item, false);
        var text = yoke.secondType[i] switch
        {
            1 => Words.Of(OwnText, name, now, wanted),
            2 => Words.Of(GrownText, name, wanted, now, wanted),
            4 when yoke.firstType[i] == PetMember => Words.Of(QualityText, name, PetManager.GetStarLetter(wanted), PetManager.GetStarLetter(now), PetManager.GetStarLetter(wanted)),
            4 => Words.Of(StepText, name, wanted, now, wanted),
            _ => Words.Of(QualityText, name, wanted, now, wanted),
        };
        return Paint(text, now >= wanted);
    }));

    /// <summary>Two to a line.</summary>
    public static string GetYokeAttrDesc(YokeInfo yoke, bool isReached) => Paint(
        string.Join("\n", yoke.curAttr.Select(static attr => AttrUtility.GetStandardAddDesc(attr.attrType, attr.attrValue)).Chunk(2).Select(static pair => string.Join("    ", pair))), isReached);

    public static string GetYokeLevelStr(int level, bool isReached) => Paint(Words.Of(LevelText, level), isReached);

    protected override void AddListener()
    {
        Answer<PushYokeInfo>(down =>
        {
            YokeInfoList = [.. down.curYokeList.Zip(down.nextYokeList, static (now, next) => new MyYokeInfo(now, next)).OrderByDescending(static yoke => yoke.curYoke.lv)];
            var then = mAction;
            mAction = null;
            then?.Invoke();
        });
        Answer<PushYokeUpLv>(down =>
        {
            m_YokeLvupInfoList.AddRange(down.curYokeList);
            EventDispatcher.Broadcast(EventNames.OnYokeLevelChanged);
        });
    }

    private static string Paint(string text, bool isReached) => Words.Of(isReached ? ReachedColor : NotReachedColor, text);
}
