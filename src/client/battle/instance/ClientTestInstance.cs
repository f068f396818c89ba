using Package;

namespace Game;

/// <summary>Fights for tests, which the client runs without asking anybody.</summary>
public class ClientTestInstance : BattleInstanceParent<object>
{
    private ClientTestInstance() => Type = InstanceType.ClientTest;

    public static ClientTestInstance Instance { get; } = new();

    public override void EnterBattleField()
    {
        base.EnterBattleField();
        InstanceManager.IsShowInstanceDrop = InstanceManager.IsShowMonsterDrop = true;
    }

    public override void LoadSceneStart(int lastSceneID, int nextSceneID)
    {
        LocalBattleHandler.Instance.SetData(null);
        if (InstanceData is { } row)
        {
            LocalInstanceHandler.Instance.SetData(row, 0);
        }
    }

    public override void SendClientLoadDoneReq(int sceneID) => InstanceManager.SendClientLoadDoneResp(new BattleLoadInfo());

    public override void SetCommonLogic() => LocalInstanceHandler.Instance.Start();
}
