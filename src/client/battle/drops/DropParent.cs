using GameData;

namespace Game;

public enum DropState
{
    None = 0,
    FlyToWait = 1,
    Wait = 2,

    /// <summary>The player is taking it, or it is on its way to the player.</summary>
    Leaving = 3,
}

/// <summary>Something that springs out of the fallen, lands on the ground and lies there until the player's role touches it.</summary>
public abstract class DropParent : GearParent
{
    /// <summary>Seconds.</summary>
    private const float FlyToWaitPositionDefaultTime = 1;

    private const float TouchWidth = 1;

    private SceneObject? model;
    private Animator? animator;
    private BoxCollider waitCollider;
    private Vector3 waitPosition;

    /// <summary>Metres a second.</summary>
    private Vector3 flyToWaitPositionSpeed;
    private float flyToWaitPositionTime;
    private int waitFxModelID;
    private int waitFxID;

    public DropState CurrentState { get; protected set; }

    /// <summary>Takes it away, in whatever state it is.</summary>
    public void Delete()
    {
        DeleteWaitFX();
        if (model != null)
        {
            model.Transform.SetParent(GameObjectLoader.Instance.Root, false);
            GameObjectLoader.Instance.PoolRecycle(model);
        }
        Destroy(SceneObject);
    }

    /// <param name="modelID">a row of the models of drops</param>
    /// <param name="waitFxID">the glow that it lies in</param>
    /// <returns>null without a model</returns>
    protected static T? Create<T>(int modelID, Vector3 originPoint, Vector3 waitPoint, int waitFxID) where T : DropParent, new()
    {
        if (DataReader<DiaoLuoMoXingBiao>.Get(modelID) is not { } row || GameObjectLoader.Instance.Get(row.path) is not { } shown)
        {
            return null;
        }
        var drop = new SceneObject(typeof(T).Name) { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.Gear) }.AddComponent<T>();
        drop.waitFxModelID = waitFxID;
        drop.Show(shown);
        drop.Begin(originPoint, waitPoint);
        return drop;
    }

    protected override void Update()
    {
        if (CurrentState == DropState.FlyToWait)
        {
            FlyingToWaitPosition();
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (CurrentState == DropState.Wait && CameraGlobal.IsPlayerRole(other.Transform))
        {
            OnSelfEnter();
        }
    }

    protected abstract void OnSelfEnter();

    /// <summary>It can't be seen or touched any longer.</summary>
    protected void Hide()
    {
        DeleteWaitFX();
        waitCollider.Enabled = false;
        model?.SetActive(false);
    }

    private void Show(SceneObject shown)
    {
        model = shown;
        model.Transform.SetParent(Transform, false);
        model.Transform.LocalPosition = Vector3.Zero;
        model.SetActive(true);
        animator = model.GetComponentInChildren<Animator>();
        waitCollider = SceneObject.AddComponent<BoxCollider>();
        (waitCollider.IsTrigger, waitCollider.Enabled) = (true, false);
        (waitCollider.Center, waitCollider.Size) = (Vector3.UnitY * TouchWidth / 2, new Vector3(TouchWidth));
    }

    private void Begin(Vector3 originPoint, Vector3 waitPoint)
    {
        Transform.Position = waitPosition = originPoint;
        if ((originPoint.X, originPoint.Z) == (waitPoint.X, waitPoint.Z))
        {
            Land();
            return;
        }
        CurrentState = DropState.FlyToWait;
        animator?.Play("born");
        waitPosition = MySceneManager.GetTerrainPoint(waitPoint.X, waitPoint.Z, waitPoint.Y);
        flyToWaitPositionSpeed = (waitPosition - originPoint) / FlyToWaitPositionDefaultTime;
    }

    private void FlyingToWaitPosition()
    {
        flyToWaitPositionTime += FrameClock.DeltaTime;
        if (flyToWaitPositionTime < FlyToWaitPositionDefaultTime)
        {
            Transform.Position += flyToWaitPositionSpeed * FrameClock.DeltaTime;
        }
        else
        {
            Land();
        }
    }

    private void Land()
    {
        CurrentState = DropState.Wait;
        Transform.Position = waitPosition;
        animator?.Play("idle");
        waitFxID = FXManager.Instance.PlayFX(waitFxModelID, Transform, Vector3.Zero, Quaternion.Identity);
        waitCollider.Enabled = true;
    }

    private void DeleteWaitFX()
    {
        FXManager.Instance.DeleteFX(waitFxID);
        waitFxID = 0;
    }
}
