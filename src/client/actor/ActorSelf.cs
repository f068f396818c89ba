using System.Collections;

namespace Game;

/// <summary>The player's own role as it is seen. It tells the server where it goes.</summary>
public class ActorSelf : ActorParentContainer<EntitySelf>
{
    /// <summary>Seconds between two looks at the place, and the metres that are worth a message.</summary>
    private const float CityUploadPosInterval = 2;
    private const float CityUploadDistance = 3;

    /// <summary>Above the ground, so that the first step finds it below.</summary>
    private const float PlaceHeight = 0.05f;

    private bool isClearTargetPosition = true;

    public Vector3 LastSendPos { get; private set; }

    public bool IsCheckingCityAutoSendPos { get; private set; }

    /// <summary>The camera follows a way differently from steps.</summary>
    public override bool IsClearTargetPosition
    {
        get => isClearTargetPosition;
        protected set
        {
            if (value != isClearTargetPosition)
            {
                EventDispatcher.Broadcast(CameraEvent.Pathfinding, !value);
            }
            isClearTargetPosition = value;
        }
    }

    public override void EnableCityAutoSendPos()
    {
        LastSendPos = FixTransform.Position;
        if (!IsCheckingCityAutoSendPos)
        {
            IsCheckingCityAutoSendPos = true;
            StartRoutine(CityAutoSendPos());
        }
    }

    public override void SendPos()
    {
        LastSendPos = FixTransform.Position;
        GlobalBattleNetwork.Instance.SendMove(LastSendPos.X * 100, LastSendPos.Z * 100);
    }

    /// <summary>Where it came to stand.</summary>
    public override void SendPrecisePos()
    {
        LastSendPos = FixTransform.Position;
        GlobalBattleNetwork.Instance.SendPreciseMove(LastSendPos.X * 100, LastSendPos.Z * 100);
    }

    public void CheckIsCancelCurSkill()
    {
    }

    public void ClientAssault(long targetID, int skillID, Vector3 endPosition)
    {
    }

    /// <param name="time">milliseconds until it goes</param>
    public void HidePointer(int time)
    {
    }

    /// <summary>Where there is no ground it goes to where people arrive.</summary>
    public override void LoadEndResetPoistion()
    {
        var position = FixTransform.Position;
        var way = PosRecord.Kept;
        if (!MySceneManager.GetTerrainPoint(position.X, position.Z, theEntity.CurFloorStandardHeight, out var point))
        {
            if (!MySceneManager.GetTerrainBornPoint(theEntity.CurFloorStandardHeight, out point))
            {
                UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(530022));
                return;
            }
            UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(530021));
            way = PosRecord.Moved;
        }
        FixTransform.Position = point + Vector3.UnitY * PlaceHeight;
        EntityWorld.Instance.AddPosRecord(theEntity.ID, FixTransform.Position, way);
    }

    protected override void Awake()
    {
        base.Awake();
        XInputManager.Instance.Actor = this;
    }

    protected override void OnDisable() => IsCheckingCityAutoSendPos = false;

    private IEnumerator CityAutoSendPos()
    {
        while (!theEntity.IsInBattle)
        {
            if (XUtility.DistanceNoY(LastSendPos, FixTransform.Position) > CityUploadDistance)
            {
                SendPos();
            }
            yield return new WaitSeconds(CityUploadPosInterval);
        }
        IsCheckingCityAutoSendPos = false;
    }
}
