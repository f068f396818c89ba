using Package;

namespace Game;

/// <summary>Fights of two that a hall arranges, one after another.</summary>
public class GangFightManager : BaseSubSystemManager
{
    public static GangFightManager Instance { get; } = new();

    /// <summary>What has been fought there, the latest last.</summary>
    public List<FightRecord> FightRecord { get; } = [];

    /// <summary>How the role's last fight there ended.</summary>
    public GangFightBattleResult? gangFightBattleResult { get; private set; }

    /// <summary>The role doesn't wait for an opponent any longer.</summary>
    public void CancelGangFighting() => NetworkManager.Send(new CancelGangFightingReq(), ServerType.Depend);

    public void SendExitFromGangFightFieldReq() => NetworkManager.Send(new ExitFromGangFightFieldReq(), ServerType.Depend);

    public void QueryFightRecordInfo() => NetworkManager.Send(new QueryFightRecordInfoReq(), ServerType.Depend);

    public override void Release()
    {
        FightRecord.Clear();
        gangFightBattleResult = null;
    }

    protected override void AddListener()
    {
        Answer<FightRecordList>(down =>
        {
            FightRecord.Clear();
            FightRecord.AddRange(down.records);
            EventDispatcher.Broadcast(EventNames.OnGetFightRecordList);
        });
        Answer<GangFightBattleResult>(down => gangFightBattleResult = down);
        Answer<CancelGangFightingRes>(_ => { });
    }
}
