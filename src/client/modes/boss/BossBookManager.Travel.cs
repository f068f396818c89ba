using GameData;
using Package;

namespace Game;

/// <summary>The way to a boss of the book.</summary>
public partial class BossBookManager
{
    private const int NoWayText = 517001;
    private const int ConditionalCity = 3; // ZhuChengPeiZhi.mapType
    private const int CityOfBosses = 2;

    /// <summary>Milliseconds until a role that has arrived goes on.</summary>
    private const uint Rest = 500;

    /// <summary>Who is to be walked to when his field is reached; 0 for nobody.</summary>
    public int AfterTeleportNavToBossId { get; private set; }

    public bool IsTeleportOn(int cityID) => GameTables.Instance.Row<ZhuChengPeiZhi>(cityID) is { teleport: 1 };

    public void SendCondMainCityEnterReq(int mapId) =>
        SendEntry(new CondMainCityEnterReq { condCityType = CityOfBosses, mapId = mapId });

    /// <summary>False when there is no way.</summary>
    public bool TeleportAndNavToBoss(int bossId)
    {
        if (GetBossItemInfo(bossId) is not { } boss || GameTables.Instance.Row<BossBiaoQian>(bossId) is not { } row)
        {
            return false;
        }
        if (row.scene == CityManager.Instance.CurrentCityID)
        {
            if (boss.pos.Count == 0)
            {
                return false;
            }
            MainTaskManager.Instance.LetTravel();
            NavToBoss(boss, row);
            return true;
        }
        if (!IsTeleportOn(row.scene))
        {
            Toast.Show(NoWayText);
            return false;
        }

        MainTaskManager.Instance.LetTravel();
        AfterTeleportNavToBossId = bossId;
        if (GameTables.Instance.Row<ZhuChengPeiZhi>(row.scene)!.mapType == ConditionalCity)
        {
            SendCondMainCityEnterReq(row.scene);
        }
        else
        {
            EventDispatcher.Broadcast(CityManagerEvent.ChangeCityByIntegrationHearth, row.scene);
        }
        return true;
    }

    /// <summary>After a journey. Elsewhere than at the boss's field the walk waits on.</summary>
    public void ContinueNavToBoss()
    {
        if (AfterTeleportNavToBossId < 1
            || GetBossItemInfo(AfterTeleportNavToBossId) is not { } boss
            || GameTables.Instance.Row<BossBiaoQian>(AfterTeleportNavToBossId) is not { } row
            || row.scene != CityManager.Instance.CurrentCityID)
        {
            return;
        }
        if (boss.pos.Count > 0)
        {
            SetOut(boss, row);
        }
        AfterTeleportNavToBossId = 0;
    }

    public void StopNavToBoss()
    {
        EntityWorld.Instance.EntSelf?.StopNavToSameScenePoint();
        EventDispatcher.Broadcast(EventNames.EndNav);
    }

    /// <summary>Who comes for the first time sees the field's own scene, in which no walk begins.</summary>
    private void SetOut(BossItemInfo boss, BossBiaoQian row) => TimerHeap.AddTimer(Rest, 0, () =>
    {
        if (CameraGlobal.cameraType == CameraType.Timeline)
        {
            SetOut(boss, row);
            return;
        }
        NavToBoss(boss, row);
    });

    /// <summary>It strolls about: the book may know only where it was.</summary>
    private void NavToBoss(BossItemInfo boss, BossBiaoQian row)
    {
        var places = WildBossManager.Instance.PlacesOf(row.nameId);
        if (places.Count == 0)
        {
            places.AddRange(boss.pos.Select(static pos => new Vector3(pos.x, 0, pos.y) * 0.01f));
        }
        var place = places[Random.Shared.Next(places.Count)];
        EventDispatcher.Broadcast(EventNames.BeginNav);
        EntityWorld.Instance.EntSelf?.NavToSameScenePoint(place.X, place.Z, BossNPCBehavior.ReachOf(row.modelId), StopNavToBoss);
    }
}
