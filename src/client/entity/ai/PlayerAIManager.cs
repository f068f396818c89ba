using AIMind;
using GameData;

namespace EntitySubSystem;

/// <summary>Plays another player's role, by its buttons.</summary>
public class PlayerAIManager : AIManager
{
    /// <summary>Of the next press.</summary>
    private uint pressIconTimer;

    /// <summary>A warning comes before any skill, for who knows how to step aside.</summary>
    protected virtual bool CheckCanContinuePressIcon() =>
        owner.GetWarningManager() is { } warnings && !(warnings.HasWarningMessage() && ContainAINode<MoveToEffectOutsideNode>());

    public override void Deactive()
    {
        TimerHeap.DelTimer(pressIconTimer);
        base.Deactive();
    }

    /// <summary>It waits outside: the blow may land after its arrival.</summary>
    public override bool MoveToEffectOutside(int thinkCount)
    {
        if (Walker == null || owner.GetWarningManager()?.ExecuteWarningMessage(null, null) != true)
        {
            return false;
        }
        TimerHeap.DelTimer(pressIconTimer);
        moveSkipThinkCount = thinkCount;
        return true;
    }

    public override bool PressIcon(int icon, int count, int interval)
    {
        if (!CheckCanContinuePressIcon())
        {
            return false;
        }
        if (TargetActor is { } target)
        {
            owner.Actor?.TurnToPos(target.FixTransform.Position);
        }
        if (!owner.IsAssault)
        {
            Press(icon);
        }
        TimerHeap.DelTimer(pressIconTimer);
        if (count > 1 && IsActive)
        {
            pressIconTimer = TimerHeap.AddTimer((uint)interval, 0, () => PressIcon(icon, count - 1, interval));
        }
        return true;
    }

    /// <summary>A pet that is there isn't called again: its button would change the role into it, for which minds have a button of its own.</summary>
    protected override int FindSkillOfIcon(int icon) => ((EntityPlayer)owner).FindRitual(icon) == 0 ? base.FindSkillOfIcon(icon) : 0;

    protected virtual void Press(int icon) => (owner.Actor as ActorPlayer)?.PressSimulateKey(icon);

    protected override void GetAIDataByType()
    {
        if (FindRow() is { otherPlayerAi: [var mind, ..] })
        {
            (AIType, ThinkInterval) = (mind.key, mind.value);
        }
    }

    /// <summary>A role that has changed into a pet thinks as that pet.</summary>
    protected RoleAi? FindRow()
    {
        var pet = owner.IsFuse ? ((EntityPlayer)owner).FusePetID : 0;
        return DataReader<RoleAi>.DataList.Find(row => row.profession == owner.TypeID && row.fusePet == pet);
    }
}
