using Package;

namespace Game;

/// <summary>The player enters: what is left of the last fight goes, and it is settled who reckons this one.</summary>
public static partial class InstanceManager
{
    private static bool isCurrentInBattle;

    /// <summary>From entering to leaving.</summary>
    public static bool IsCurrentInBattle
    {
        get => isCurrentInBattle;
        set
        {
            isCurrentInBattle = value;
            if (value)
            {
                EntityWorld.Instance.EntSelf?.ChangeToBattleMode();
            }
            else
            {
                EntityWorld.Instance.EntSelf?.ChangeToCityMode();
            }
            EventDispatcher.Broadcast(HeartbeatManagerEvent.ForceSendHeartbeat);
        }
    }

    public static BattleField CurrentBattleFieldType { get; private set; }

    public static GameData.BattleFieldType? CurrentBattleFieldTypeData =>
        CurrentBattleFieldType == BattleField.None ? null : DataReader<GameData.BattleFieldType>.Get((int)CurrentBattleFieldType);

    public static void EnterBattleField(RoleEnteredFieldNty down) => EnterBattleField(down, (BattleField)down.logicType);

    // What the server says otherwise, for instances that the client runs. Their modes are made the current ones before.

    /// <param name="globalBuffIDs">what everybody carries</param>
    public static void SimulateEnterField(int logicType, List<int>? globalBuffIDs)
    {
        var down = new RoleEnteredFieldNty { type = BattleFieldT.BFT.FrontEnd, cliDrvBattleRandSeed = Random.Shared.Next(10000), buffIds = { globalBuffIDs ?? [] } };
        EnterBattleField(down, (BattleField)logicType);
    }

    /// <summary>Loads the scene anew, also when it is the current one.</summary>
    public static void SimulateSwicthMap(int sceneID, MapObjInfo? selfInfo, List<MapObjInfo>? otherInfo, int selfClientModelID)
    {
        var down = new SwitchMapRes { newMapId = sceneID, selfObj = selfInfo, transformId = selfClientModelID, otherObjs = { otherInfo ?? [] } };
        MySceneManager.Instance.SwitchMapResp(Status.SUCCESS, down);
    }

    public static void SimulateExitField() => ExitBattleField();

    /// <param name="logicType">instances that the client runs have kinds of their own</param>
    private static void EnterBattleField(RoleEnteredFieldNty down, BattleField logicType)
    {
        Log.Info("收到玩家进入战场通知");
        ResetInstanceProcessArgument();
        ResetBattleServices();
        BattleDmgCollectManager.Instance.ClearData();
        CityFakeDrop.DeleteAllCityFakeDrop();
        IsCurrentInBattle = true;
        if (down.dungeonId != 0)
        {
            ChangeInstanceManager(down.dungeonId, false);
            CurrentInstance.SetPreloadTypeData(
                down.preloadRoleTypeId, down.preloadPetId, down.preloadMonsterId, down.preloadRoleSkillId, down.preloadPetSkillId);
        }
        BattleTimeManager.Instance.WaitForSetTime();
        CurrentBattleFieldType = logicType;
        SetBattleCommunicateType(down.type, down.cliDrvBattleIgnoreDmg);
        if (IsLocalBattle)
        {
            BattleCalculator.SetData(down.cliDrvBattleRandSeed, down.cliDrvBattleRandLen);
            LocalBattleHandler.Instance.SetData(down.buffIds);
        }
        CurrentInstance.EnterBattleField();
    }

    private static void ResetBattleServices()
    {
        LocalBattleHandler.Instance.ResetData();
        LocalInstanceHandler.Instance.ResetData();
        BattleBlackboard.Instance.ResetData();
        GlobalBattleNetwork.Instance.ResetData();
    }
}
