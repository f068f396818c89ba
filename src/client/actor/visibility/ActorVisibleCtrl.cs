namespace Game;

/// <summary>
/// Hides one model while it is far from the player's role, stands between it and the camera, or is one too many. What is
/// hidden isn't animated either.
/// </summary>
public class ActorVisibleCtrl : Behaviour
{
    /// <summary>
    /// Metres that it stands nearer to the camera than the role: from the first on it hides, up to the second it shows. The
    /// camera itself is little more than 6 metres away.
    /// </summary>
    private const float DISTANCE_HIDE = 2.5f;
    private const float DISTANCE_SHOW = 1.5f;

    private readonly List<Renderer> renderers = [];
    private readonly List<Animator> animators = [];
    private int objType;
    private long ownerId;

    public long Uuid { get; private set; }

    public bool IsShow { get; private set; } = true;

    /// <summary>Whom the tasks need, and pets of those who are shown.</summary>
    private bool IsIgnorePeopleShowMaximumType => objType is ActorType.CityPet or ActorType.CityMonsterBoss or ActorType.NPC;

    public void Begin(int type, long uuid, long owner)
    {
        (objType, Uuid, ownerId, IsShow) = (type, uuid, owner, true);
        Enabled = true;
        if (FindIsWanted() is { } isWanted && !Ask(isWanted))
        {
            IsShow = false;
            Apply();
        }
    }

    /// <summary>It is seen from now on.</summary>
    public void End()
    {
        Enabled = false;
        (Uuid, IsShow) = (0, true);
        GetComponent<AdjustTransparency>()?.SetFadeRightNow(false);
        Switch(true);
    }

    public void RefreshRenderers()
    {
        if (!IsShow)
        {
            Switch(false);
        }
    }

    protected override void LateUpdate()
    {
        // Not all in the same frame.
        if ((FrameClock.FrameCount + Uuid) % SystemConfig.FrameCount2AVCUpdate != 0 || FindIsWanted() is not { } isWanted)
        {
            return;
        }
        if (Ask(isWanted) is var isShow && isShow != IsShow)
        {
            IsShow = isShow;
            Fade();
        }
    }

    protected override void OnDisable() => Ask(false);

    private bool Ask(bool isWanted) => ActorVisibleManager.Instance.SetShow(Uuid, isWanted, IsIgnorePeopleShowMaximumType);

    /// <summary>Null to leave it as it is: in fights everybody is seen, and where the camera looks elsewhere nobody cares.</summary>
    private bool? FindIsWanted()
    {
        if (EntityWorld.Instance.ActSelf is not { } self || !self || EntityWorld.Instance.IsEntitySelfInBattle
            || CamerasMgr.CameraMain is not { Enabled: true } camera)
        {
            return null;
        }
        if (objType == ActorType.CityPet)
        {
            return ActorVisibleManager.Instance.IsShow(ownerId);
        }
        if (objType == ActorType.CityPlayer && ActorVisibleManager.Instance.IsTalking)
        {
            return false;
        }
        var way = self.FixTransform.Position - Transform.Position;
        if (way.Length() > BillboardManager.GetDistanceOfAVC(objType))
        {
            return false;
        }
        return Vector3.Dot(way, camera.Transform.Forward) switch
        {
            >= DISTANCE_HIDE => false,
            <= DISTANCE_SHOW => true,
            _ => null,
        };
    }

    private void Fade()
    {
        var fade = XUtility.AddMissingComponent<AdjustTransparency>(SceneObject);
        if (IsShow)
        {
            Apply();
            fade.SetFadeRightNow(true);
            fade.SetFade(false);
            return;
        }
        ShowHeadInfo();
        fade.SetFade(true, () =>
        {
            if (!IsShow)
            {
                Switch(false);
            }
        });
    }

    private void Apply()
    {
        Switch(IsShow);
        ShowHeadInfo();
    }

    private void ShowHeadInfo()
    {
        HeadInfoManager.Instance.show_control_actorvisible(Uuid, IsShow);
        if (EntityWorld.Instance.GetEntityByID(Uuid) is EntityRole role)
        {
            role.EquipCustomizationer.ShowEquipFX(IsShow);
        }
    }

    private void Switch(bool isOn)
    {
        SceneObject.GetComponentsInChildren(true, renderers);
        renderers.ForEach(renderer => renderer.Enabled = isOn);
        ShowShadow(isOn);
        SceneObject.GetComponentsInChildren(true, animators);
        animators.ForEach(animator => animator.Enabled = isOn);
        renderers.Clear();
        animators.Clear();
    }

    private void ShowShadow(bool isOn)
    {
        if (GetComponentInChildren<ShadowSlicePlane>(true) is { } shadow)
        {
            shadow.IsActorVisibleOn = isOn;
        }
    }
}
