using GameData;

namespace Game;

/// <summary>What hangs over its head: a name plate with a blood bar, and the numbers of its wounds.</summary>
public abstract partial class EntityParent
{
    /// <summary>Gives its actor all that belongs over it; again when its colours have changed.</summary>
    public virtual void ResetBillBoard()
    {
        if (Actor is { } shown && DataReader<AvatarModel>.Get(FixModelID) is { } row)
        {
            InitBillboard(shown, row.height_HP, row.bloodBar);
            WaveBloodManager.Instance.AddWaveBloodControl(shown.FixTransform, row.height_Damage, ID);
        }
    }

    /// <param name="height">of its head, in tenths of a metre</param>
    /// <param name="bloodBarSize">of the bar without a frame</param>
    protected virtual void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
    }

    /// <summary>The name with all that is written beside it.</summary>
    protected virtual void UpdatePlateName()
    {
    }

    /// <summary>A wound or a healing as a number.</summary>
    protected virtual void ThrowBloodEffect(HPChangeMessage data) => WaveBloodManager.Instance.ThrowBlood(data);

    /// <summary>Enemies show how they are once the player has hurt them.</summary>
    protected void UpdateBlood() => HeadInfoManager.Instance.SetBloodBar(
        ID, RealHpLmt > 0 ? (float)((double)Hp / RealHpLmt) : 0, (IsPlayerMate && (IsEntityPlayerType || IsNPC)) || HasMarkHurt);

    protected void ShowBillboards(bool isShown) =>
        EventDispatcher.Broadcast(BillboardManager.EventNames.ShowBillboardsInfo, ID, isShown);
}
