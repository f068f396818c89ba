using System.Collections;
using Package;

namespace Game;

// Where it is, for the server.
public partial class ActorSelf
{
    /// <summary>Seconds between two looks at the place, and the metres that are worth a message.</summary>
    private const float CityUploadPosInterval = 2;
    private const float CityUploadDistance = 3;
    private const float BattleUploadPosInterval = 0.1f;
    private const float BattleUploadDistance = 0.6f;

    private bool isCheckingCityAutoSendPos;
    private bool isCheckingBattleAutoSendPos;

    public Vector3 LastSendPos { get; private set; }

    public override void EnableCityAutoSendPos()
    {
        LastSendPos = FixTransform.Position;
        if (!isCheckingCityAutoSendPos && IsActiveAndEnabled)
        {
            isCheckingCityAutoSendPos = true;
            StartRoutine(CityAutoSendPos());
        }
    }

    public override void EnableBattleAutoSendPos()
    {
        LastSendPos = FixTransform.Position;
        if (!isCheckingBattleAutoSendPos && IsActiveAndEnabled)
        {
            isCheckingBattleAutoSendPos = true;
            StartRoutine(BattleAutoSendPos());
        }
    }

    public override void SendPos()
    {
        if (EnableSendPos)
        {
            NotePos();
            GlobalBattleNetwork.Instance.SendMove(LastSendPos.X * 100, LastSendPos.Z * 100);
        }
    }

    /// <summary>Where it came to stand.</summary>
    public override void SendPrecisePos()
    {
        if (EnableSendPos)
        {
            NotePos();
            GlobalBattleNetwork.Instance.SendPreciseMove(LastSendPos.X * 100, LastSendPos.Z * 100);
        }
    }

    /// <summary>A fight that the client computes is no matter of the server's.</summary>
    public override void CheckSendPrecisePosOnReleaseDrag()
    {
        if (!theEntity.IsInBattle || InstanceManager.IsServerBattle)
        {
            SendPrecisePos();
        }
    }

    public override void SendFloor(int sendfloor) => NetworkManager.Send(new RoleLayerChangedReport { layer = sendfloor }, ServerType.Depend);

    public override void EnterPlatformArea() => EnableSendPos = false;

    public override void ExitPlatformArea()
    {
        UpdateFloor();
        EnableSendPos = true;
        SendPrecisePos();
    }

    private void NotePos()
    {
        LastSendPos = FixTransform.Position;
        PosDirUtility.AddPositionFlag(PosDirUtility.PositionFlagType.Self, LastSendPos);
    }

    private void StopAutoSendPos()
    {
        StopAllRoutines();
        isCheckingCityAutoSendPos = isCheckingBattleAutoSendPos = false;
    }

    private IEnumerator CityAutoSendPos()
    {
        while (!theEntity.IsInBattle)
        {
            SendPosBeyond(CityUploadDistance);
            yield return new WaitSeconds(CityUploadPosInterval);
        }
        isCheckingCityAutoSendPos = false;
    }

    private IEnumerator BattleAutoSendPos()
    {
        while (theEntity.IsInBattle && InstanceManager.IsServerBattle)
        {
            SendPosBeyond(BattleUploadDistance);
            yield return new WaitSeconds(BattleUploadPosInterval);
        }
        isCheckingBattleAutoSendPos = false;
    }

    private void SendPosBeyond(float distance)
    {
        if (XUtility.DistanceNoY(LastSendPos, FixTransform.Position) > distance)
        {
            SendPos();
        }
    }
}
