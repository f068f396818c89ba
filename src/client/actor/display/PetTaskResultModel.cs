namespace Game;

/// <summary>A stage in a view: somebody stands on it, shows what he can do, and turns as the player drags.</summary>
public class PetTaskResultModel : Behaviour
{
    /// <summary>Milliseconds after which a skill counts as over, whatever its animation does.</summary>
    private const uint LongestSkill = 5000;

    /// <summary>The heights, in metres, at which the picture ends below and above.</summary>
    public Vector2 seen = new(-0.35f, 2.1f);

    /// <summary>Degrees by which somebody who steps on it looks past the player.</summary>
    public float turn = 30;

    /// <summary>Degrees by which it leans towards the player.</summary>
    public float tilt;

    /// <summary>Metres from its origin to what shall stand in the middle.</summary>
    public float aside;

    private int m_modelId;
    private uint timer;

    private ModelPicture Picture => field ??= XUtility.AddMissingComponent<ModelPicture>(Transform.Find("PreviewModel")!.SceneObject);

    public ActorModel? GetAM() => Picture.Model is { } model && model ? model : null;

    public Transform? GetCamera() => Picture.CameraObject?.Transform;

    /// <summary>One that is there already stays as it stands.</summary>
    public void SetModel(int modelId)
    {
        if (modelId == m_modelId && GetAM() != null)
        {
            return;
        }
        CancelWait();
        m_modelId = modelId;
        Picture.SceneObject.SetActive(true);
        if (Picture.ShowWhole(modelId, seen.X, seen.Y) is { } model)
        {
            ShowModel(true);
            model.Transform.LocalRotation = Rotations.FromEuler(-tilt, 0, 0) * model.Transform.LocalRotation * Rotations.FromEuler(0, turn, 0);
            model.Transform.LocalPosition -= Vector3.Transform(new Vector3(aside, 0, 0), model.Transform.LocalRotation);
        }
        if (OrnamentMgrManager.FindBinFileMagicByModelID(modelId) is { } ornament)
        {
            Picture.SetCamera(ornament.roleshow_camerapos, ornament.roleshow_camerarotate);
        }
    }

    /// <param name="actionEnd">runs in any case, unless the stage is cleared before</param>
    public void SetModelWithAction(int modelId, string actionName, Action? actionEnd = null)
    {
        SetModel(modelId);
        ModelDisplayManager.Instance.ShowAction(GetAM(), actionName, AtLatest(actionEnd));
    }

    /// <param name="actionEnd">runs in any case, unless the stage is cleared before</param>
    public void SetModelWithSkill(int modelId, int skillId, Action? actionEnd = null)
    {
        SetModel(modelId);
        ModelDisplayManager.Instance.ShowSkill(GetAM(), skillId, AtLatest(actionEnd));
    }

    /// <summary>An effect, out of which it steps to show a skill.</summary>
    /// <param name="wait">milliseconds</param>
    public void Enter(int modelId, int effect, uint wait, int skillId, Action? end)
    {
        SetModel(modelId);
        PlayFX(effect);
        ShowModel(false);
        timer = TimerHeap.AddTimer(wait, 0, () =>
        {
            ShowModel(true);
            SetModelWithSkill(modelId, skillId, end);
        });
    }

    /// <summary>An effect of the world around whom it shows.</summary>
    public void PlayFX(int effect)
    {
        if (GetAM() is { } model)
        {
            FXManager.Instance.PlayFXOfDisplay(effect, null, model.Transform.Position, model.Transform.Rotation);
        }
    }

    public void ShowModel(bool isShow)
    {
        if (GetAM() is { } model)
        {
            model.SceneObject.SetActive(isShow);
        }
        else
        {
            Picture.SceneObject.SetActive(false); // it would keep whom it has shown last, also to another role
        }
        Transform.Find("Shadow")?.SceneObject.SetActive(isShow);
    }

    /// <summary>The next model comes anew.</summary>
    public void ResetSelf()
    {
        CancelWait();
        m_modelId = 0;
    }

    protected override void Awake() => EventTriggerListener.Get(SceneObject).onDrag += drag => GetAM()?.Turn(drag);

    protected override void OnDisable() => ResetSelf();

    private Action? AtLatest(Action? end)
    {
        CancelWait();
        if (end == null)
        {
            return null;
        }
        timer = TimerHeap.AddTimer(LongestSkill, 0, Finish);
        var awaited = timer;
        return () =>
        {
            if (timer == awaited)
            {
                CancelWait();
                end();
            }
        };

        void Finish()
        {
            timer = 0;
            end();
        }
    }

    private void CancelWait()
    {
        TimerHeap.DelTimer(timer);
        timer = 0;
    }
}
