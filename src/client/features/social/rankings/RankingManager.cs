using Package;

namespace Game;

/// <summary>Who is first in what everybody has. The lists are new when the server's time is over, and asked for again then.</summary>
public partial class RankingManager : BaseSubSystemManager
{
    private const float BetweenRequests = 0.2f;

    /// <summary>Seconds between two requests at least: a server that has nothing new yet says 0.</summary>
    private const int ShortestTime = 10;

    public static RankingManager Instance { get; } = new();

    /// <summary>The places of the player's own role; null before the first answer, as all others.</summary>
    public GetRanInfoRes? Personal { get; private set; }

    public LvRankInfoRes? LvRank { get; private set; }

    public FightingRankInfoRes? FightingRank { get; private set; }

    public PetFRankInfoRes? PetFRank { get; private set; }

    /// <summary>Of the last kind behind the first three.</summary>
    public CommonRankInfoRes? CommonRandk { get; private set; }

    /// <summary>Until the lists are new; null before the first.</summary>
    public TimeCountDown? RemainingTime { get; private set; }

    /// <summary>What the window shows.</summary>
    public RankingType.ENUM current { get; set; } = RankingType.ENUM.Lv;

    /// <summary>On the levels. Who comes back to the window finds it as he left it.</summary>
    public void OpenRankingUI()
    {
        current = RankingType.ENUM.Lv;
        RankingUI.OpenView();
    }

    public void SendRankInfoReq(RankingType.ENUM type) => Ask(new RankInfoReq { rankingType = (int)type });

    /// <summary>For the own places.</summary>
    public void SendGetRankInfoReq() =>
        ClientApp.Instance.DelayAction(BetweenRequests, static () => Ask(new GetRankInfoReq()));

    public override void Release()
    {
        (Personal, LvRank, FightingRank, PetFRank, CommonRandk) = (null, null, null, null, null);
        RemainingTime?.Dispose();
        RemainingTime = null;
    }

    protected override void AddListener()
    {
        Answer<LvRankInfoRes>(down =>
        {
            LvRank = down;
            Announce(down.remainTime, EventNames.OnRankingPush);
        });
        Answer<FightingRankInfoRes>(down =>
        {
            FightingRank = down;
            Announce(down.remainTime, EventNames.OnRankingPush);
        });
        Answer<PetFRankInfoRes>(down =>
        {
            PetFRank = down;
            Announce(down.remainTime, EventNames.OnRankingPush);
        });
        Answer<CommonRankInfoRes>(down =>
        {
            CommonRandk = down;
            Announce(down.remainTime, EventNames.OnRankingCommonlPush);
        });
        Answer<GetRanInfoRes>(down =>
        {
            Personal = down;
            EventDispatcher.Broadcast(EventNames.OnRankingPersonalPush);
        });
    }

    /// <summary>One time for all kinds.</summary>
    private void Announce(int remainTime, string news)
    {
        RemainingTime?.Dispose();
        RemainingTime = new TimeCountDown(Math.Max(ShortestTime, remainTime), TimeFormat.HHMMSS, null!, AskAgain, true);
        EventDispatcher.Broadcast(news);
    }

    /// <summary>Only for who looks at them.</summary>
    private void AskAgain()
    {
        RemainingTime!.Dispose();
        RemainingTime = null;
        if (UIManagerControl.Instance.IsOpen("RankingUI"))
        {
            SendRankInfoReq(current);
            SendGetRankInfoReq();
        }
    }
}
