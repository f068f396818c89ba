using Package;

namespace Practice;

/// <summary>Fights that the client runs by itself. The server believes what it is told.</summary>
public sealed class ClientFights : IFeature
{
    public void Register(Answers on)
    {
        on.Request<BattleOperationReq, BattleOperationRes>((_, ask) => new BattleOperationRes { operationId = ask.operationId });
        on.Request<ClientDrvBattleCalcActPointReq, ClientDrvBattleCalcActPointRes>((_, _) => new ClientDrvBattleCalcActPointRes());
        on.Request<ClientDrvBattleEffectDmgReportReq, ClientDrvBattleEffectDmgReportRes>((_, _) => new ClientDrvBattleEffectDmgReportRes());
        on.Request<ClientDrvBattleBuffDmgReportReq, ClientDrvBattleBuffDmgReportRes>((_, _) => new ClientDrvBattleBuffDmgReportRes());
        // Nobody but the client knows who has struck how hard.
        on.Request<QueryBattleInfoReq, QueryBattleInfoRes>((_, ask) => new QueryBattleInfoRes { hurtInfoType = ask.hurtInfoType });
        on.Request<ClientDrvBattleDeathNty>((_, _) => { });
    }
}
