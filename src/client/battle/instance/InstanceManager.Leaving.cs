using Package;

namespace Game;

/// <summary>The player leaves for the town, or the fight begins again.</summary>
public static partial class InstanceManager
{
    public static void ExitBattleField()
    {
        if (IsServerBattle && EntityWorld.Instance.ActSelf is { } actor && actor)
        {
            Log.Info("LeaveServerBattle EntitySelf Pos: " + PosDirUtility.ToDetailString(actor.FixTransform.Position));
        }
        var left = CurrentInstanceType;
        CurrentInstance.ExitBattleField();
        GuideManager.Instance.StopGuideIfInstance();
        Utils.PauseGame(false);
        ResetBattleServices();
        FakeDrop.DeleteAllFakeDrop();
        RealDrop.DeleteAllRealDrop();
        EntityWorld.Instance.ClearAllMapObjects();
        serverBatch = 1;
        BattleTimeManager.Instance.ResetTimeToZero();
        IsCurrentInBattle = false;
        DataServerReconnector.Instance.ReconnectHandler = DataServerCityReconnectHandler.Instance;
        ChangeInstanceManager(CityInstance.Instance, false);
        if (KuaFuActivityManager.Instance.IsInKuaFu && left != InstanceType.GuildWar)
        {
            KuaFuActivityManager.Instance.SendBackToLocalServer();
        }
    }

    /// <summary>
    /// The server knows nothing of the fight that the player wants to leave. When its result is closed already there is
    /// nothing left to press.
    /// </summary>
    public static void OnExitRefused(short state)
    {
        if (IsCurrentInBattle && !Loading.Instance.IsLoading && !UIManagerControl.Instance.IsOpen("BattleUI"))
        {
            Loading.Instance.Fail();
        }
    }

    /// <summary>The server sends everybody to where they began.</summary>
    private static void ResetBattleFieldResp(BattleFieldResetNty down)
    {
        StopAllClientAI(false);
        serverBatch = 1;
        BattleTimeManager.Instance.WaitForSetTime();
        ResetBattleServices();
        EntityWorld.Instance.ClearAllMapObjects();
        foreach (var info in down.objs)
        {
            if (EntityWorld.Instance.EntSelf is { } self && self.ID == info.id)
            {
                self.SetDataByMapObjInfo(info, false);
            }
            else if (EntityWorld.Instance.GetEntityByID(info.id) is { } entity)
            {
                entity.SetDataByMapObjInfo(info, false);
            }
            else
            {
                AOIService.Instance.CreateEntity(info, false);
            }
        }
        CurrentInstance.ResetBattleFieldResp();
    }
}
