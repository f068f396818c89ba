/*
 * Keeps the list of carried buffs in step with effects and action suffixes on the actor. AddBuff
 * needs both an actor and a row, and records nothing otherwise.
 */
using GameData;

namespace EntitySubSystem;

/// <summary>The buffs that an entity carries, as they are seen on it. The fight says when they come and go.</summary>
public class BuffManager : SubSystem, IBuffManager
{
    /// <summary>Once for each time that it was added.</summary>
    private readonly List<int> buffList = [];

    public override void OnDestroy()
    {
        // Comes before the base call, while the owner's actor can still be reached for removing
        // effects.
        ClearBuff();
        base.OnDestroy();
    }

    public virtual bool AddBuff(int buffID)
    {
        if (owner.Actor is not { } actor || DataReader<Buff>.Get(buffID) is not { } buff)
        {
            return false;
        }
        buffList.Add(buffID);
        CommandCenter.ExecuteCommand(actor.FixTransform, new PlayBuffFXCmd
        {
            buffID = buffID,
            fxID = buff.fx,
            scale = DataReader<AvatarModel>.Get(owner.FixModelID)?.fxScale ?? 1,
        });
        actor.AddStageSuffix(buff.action);
        return true;
    }

    public void RemoveBuff(int buffID)
    {
        // Remove runs first, so the entry goes even when there is no actor. ClearBuff relies on
        // this to come to an end.
        if (!buffList.Remove(buffID) || owner.Actor is not { } actor)
        {
            return;
        }
        CommandCenter.ExecuteCommand(actor.FixTransform, new RemoveBuffFXCmd { buffID = buffID });
        if (DataReader<Buff>.Get(buffID) is { action.Length: > 0 } buff)
        {
            actor.RemoveStageSuffix(buff.action);
        }
    }

    public void ClearBuff()
    {
        while (buffList.Count > 0)
        {
            RemoveBuff(buffList[0]);
        }
    }

    public bool HasBuff(int buffID) => buffList.Contains(buffID);

    public bool HasTypeBuff(int type) => buffList.Exists(buffID => DataReader<Buff>.Get(buffID)?.type == type);

    /// <summary>
    /// Hands out the list itself, so a caller who changes it bypasses the effects.
    /// </summary>
    public List<int> GetBuffList() => buffList;
}
