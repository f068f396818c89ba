namespace Practice;

/// <summary>Fights that the client runs by itself. The server believes what it is told.</summary>
public sealed class ClientFights : IFeature
{
    public void Register(Answers on)
    {
        on.Request<BattleOperationReq, BattleOperationRes>((_, ask) => new BattleOperationRes { operationId = ask.operationId });
        on.Request<ClientDrvBattleDeathNty>((_, _) => { });
    }
}
