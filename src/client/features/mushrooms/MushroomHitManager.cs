using GameData;
using Package;

namespace Game;

/// <summary>Mushrooms come up and are hit for points. The view plays; the server counts the games and pays.</summary>
public class MushroomHitManager : BaseSubSystemManager
{

    public static MushroomHitManager Instance { get; } = new();

    /// <summary>Games left today, as the server said last.</summary>
    public int gameTimes { get; private set; }

    public DaMoGu? mushroomHitConfig { get; private set; }

    /// <summary>What one may call oneself with this score: the highest title that it reaches.</summary>
    public static FenShuChengHao? GetEvaluate(int score)
    {
        var titles = DataReader<FenShuChengHao>.DataList;
        return titles.FindLast(row => row.fraction <= score) ?? titles.FirstOrDefault();
    }

    public override void Init()
    {
        base.Init();
        mushroomHitConfig = DataReader<DaMoGu>.DataList.FirstOrDefault();
    }

    public override void Release()
    {
    }

    public void SendGetHitMouseInfoReq() => Ask(new GetHitMouseInfoReq());

    public void SendGetHitMouseRankReq() => Ask(new GetHitMouseRankReq());

    public void SendHitMouseStartReq() => VitalSend(new HitMouseStartReq());

    /// <summary>The game stays until the answer shows what came of it.</summary>
    public void SendHitMouseSettleReq(int score, int second) => VitalSend(new HitMouseSettleReq { score = score, useSec = second });

    protected override void AddListener()
    {
        Answer<GetHitMouseInfoRes>(down =>
        {
            gameTimes = down.hadTimes;
            EventDispatcher.Broadcast(EventNames.MushroomHitInfo);
        });
        Answer<HitMouseStartRes>(static _ => EventDispatcher.Broadcast(EventNames.MushroomHitStart));
        HearOrFail<HitMouseSettleRes>(EventNames.MushroomHitResult);
        HearOrFail<GetHitMouseRankRes>(EventNames.MushroomHitRankInfo);
    }

    /// <summary>A game that can't be settled has to end all the same.</summary>
    private static void HearOrFail<T>(string eventType) where T : class => NetworkManager.AddListenEvent<T>(
        (state, down) =>
        {
            if (state != Status.SUCCESS)
            {
                StateManager.Instance.StateShow(state, 0);
            }
            if (state != Status.SUCCESS || down == null)
            {
                EventDispatcher.Broadcast(EventNames.MushroomHitError);
            }
            else
            {
                EventDispatcher.Broadcast(eventType, down);
            }
        },
        ServerType.Data);
}
