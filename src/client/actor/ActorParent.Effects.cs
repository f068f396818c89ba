namespace Game;

// The effects and sounds about it.
public partial class ActorParent
{
    private const int SelectedFX = 6999;

    private readonly FXSystem fixFXSystem = new();
    private DateTime lastPlayParryFxTime;

    /// <summary>The mark of whom the player has chosen; 0 without it.</summary>
    private int chosenFx;

    public FXSystem FixFXSystem => fixFXSystem;

    /// <summary>An event with a tag is meant for one skill of those that share the animation.</summary>
    public bool SkillTagFilter(string tag) => tag.Length == 0 || tag == ActionSkillTag;

    /// <summary>In a fight, what others show costs less or isn't shown.</summary>
    public FXClassification GetFXClassification()
    {
        if (!EntityWorld.Instance.IsEntitySelfInBattle)
        {
            return FXClassification.Normal;
        }
        return GetEntity() switch
        {
            null or { IsEntitySelfType: true } => FXClassification.Normal,
            { IsEntityPlayerType: true, IsPlayerMate: true } => FXClassification.NoPlay,
            { IsEntityPetType: true, IsPlayerMate: true, Owner: not { IsEntitySelfType: true } } => FXClassification.NoPlay,
            { IsEntityPetType: true, IsPlayerMate: true } => FXClassification.Normal,
            { IsEntityPlayerType: true } or { IsEntityPetType: true } => FXClassification.LowLod,
            _ => FXClassification.Normal,
        };
    }

    /// <summary>Becomes the target that the player has chosen, or no longer.</summary>
    public virtual void OnSelected(bool isSelected)
    {
        FXManager.Instance.DeleteFX(chosenFx);
        chosenFx = isSelected
            ? FXManager.Instance.PlayFX(SelectedFX, FixTransform, Vector3.Zero, Quaternion.Identity, scale: AvatarRow?.fxScale ?? 1)
            : 0;
    }

    public void Teleport(Vector3 pos)
    {
        var from = FixTransform.Position;
        SetAndFixPosition(pos);
        FXManager.Instance.PlayFX(SpecialConstFXID.Teleport, null, from, FixTransform.Rotation);
        FXManager.Instance.PlayFX(SpecialConstFXID.Teleport, null, FixTransform.Position, FixTransform.Rotation);
    }

    public void PlayHitFx(Transform casterTransform, int fxID, float scale, List<int>? offsets) =>
        CommandCenter.ExecuteCommand(FixTransform, new HitFXCmd { fxID = fxID, caster = casterTransform, scale = scale, offsets = offsets });

    /// <summary>Whoever is struck lights up.</summary>
    public virtual void Flash() => XUtility.AddMissingComponent<ActorHitEffect>(FixGameObject).SetActorHitEffect();

    /// <summary>Once a second at most.</summary>
    public void PlayParryFx()
    {
        if ((DateTime.Now - lastPlayParryFxTime).TotalSeconds >= 1)
        {
            lastPlayParryFxTime = DateTime.Now;
            FXManager.Instance.PlayFX(SpecialConstFXID.HitParry, FixTransform, Vector3.Zero, Quaternion.Identity);
        }
    }

    /// <summary>From where it stands.</summary>
    public void PlayHitSound(int soundID) => SoundManager.Instance.PlayPlayer(AudioPlayer!, soundID);

    public override void OnFXEvent(FXEventCmd cmd)
    {
        if (SkillTagFilter(cmd.args.StringParameter) && cmd.args.IntParameter != 0)
        {
            CommandCenter.ExecuteCommand(FixTransform, new PlayActionFXCmd
            {
                fxID = cmd.args.IntParameter,
                speed = PureActionSpeed,
                rate = RealActionSpeed,
                scale = AvatarRow?.scale ?? 1,
            });
        }
    }

    public override void OnAudioEvent(AudioEventCmd cmd)
    {
        if (SkillTagFilter(cmd.args.StringParameter))
        {
            PlayHitSound(cmd.args.IntParameter);
        }
    }

    public override void OnAudio2DEvent(Audio2DEventCmd cmd)
    {
        if (SkillTagFilter(cmd.args.StringParameter))
        {
            SoundManager.PlayUI(cmd.args.IntParameter, false);
        }
    }

    public override void OnPlayActionFX(PlayActionFXCmd cmd) => fixFXSystem.OnPlayActionFX(cmd);

    public override void OnRemoveActionFX(RemoveActionFXCmd cmd) => fixFXSystem.OnRemoveActionFX(cmd);

    public override void OnChangeSpeedActionFX(ChangeSpeedActionFXCmd cmd) => fixFXSystem.OnChangeSpeedActionFX(cmd);

    public override void OnChangeAllFXLayer(ChangeAllFXLayerCmd cmd) => fixFXSystem.OnChangeAllFXLayer(cmd);

    public override void OnPlayBuffFX(PlayBuffFXCmd cmd) => fixFXSystem.OnPlayBuffFX(cmd);

    public override void OnRemoveBuffFX(RemoveBuffFXCmd cmd) => fixFXSystem.OnRemoveBuffFX(cmd);

    public override void OnHitFX(HitFXCmd cmd) => fixFXSystem.OnHitFX(cmd);

    public override void OnBulletFX(BulletFXCmd cmd) => fixFXSystem.OnBulletFX(cmd);

    public override void OnRemoveAllFX(RemoveAllFXCmd cmd) => fixFXSystem.RemoveAllFX();

    /// <summary>Monsters that can't be seen die unseen.</summary>
    private void PlayDeathEffects()
    {
        OnSelected(false);
        if (GetEntity() is { IsEntityMonsterType: true, IsCloseRenderer: true })
        {
            return;
        }
        foreach (var effect in AvatarRow?.diefx ?? [])
        {
            FXManager.Instance.PlayFX(effect, null, FixTransform.Position, FixTransform.Rotation);
        }
    }
}
