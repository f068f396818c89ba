using Package;

namespace Game;

/// <summary>Fights of two that a hall arranges, one after another.</summary>
public class GangFightManager : BaseSubSystemManager
{
    public static GangFightManager Instance { get; } = new();

    /// <summary>What has been fought there, the latest last.</summary>
    public List<FightRecord> FightRecord { get; } = [];

    public void QueryFightRecordInfo() => NetworkManager.Send(new QueryFightRecordInfoReq(), ServerType.Depend);

    public override void Release() => FightRecord.Clear();

    protected override void AddListener() => Answer<FightRecordList>(down =>
    {
        FightRecord.Clear();
        FightRecord.AddRange(down.records);
        EventDispatcher.Broadcast(EventNames.OnGetFightRecordList);
    });
}
