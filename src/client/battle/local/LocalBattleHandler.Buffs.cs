using GameData;
using Package;

namespace Game;

/// <summary>The buffs on everybody: who gets them, what they do in their time, and what ends them.</summary>
public sealed partial class LocalBattleHandler
{
    private const int TickMilliseconds = (int)(UpdateInterval * 1000);
    private const int AddsTime = 1;
    private const int BeginsAgain = 2;

    /// <summary>By entity and buff, in the order of their coming.</summary>
    private readonly XDict<long, XDict<int, BuffState>> buffStateTable = new();

    private readonly List<int> globalBuff = [];

    // What falls due in one tick.
    private readonly List<(long TargetID, int BuffID)> removeBuffList = [];
    private readonly List<(long TargetID, int BuffID)> intervalBuffList = [];

    public void AppAddBuff(int buffID, EntityParent? caster, long targetID, int fromSkillID, int elementType, bool isCommunicateMix)
    {
        if (caster == null
            || EntityWorld.Instance.GetEntityByID(targetID) is not { } target
            || !LocalAgent.GetEntityUsable(target, isCommunicateMix)
            || DataReader<Buff>.Get(buffID) is not { } buff)
        {
            return;
        }
        AddBuff(buff, caster, target, elementType, new BuffState
        {
            CasterID = caster.ID,
            IsCommunicateMix = isCommunicateMix,
            FromSkillID = fromSkillID,
            FromSkillLevel = caster.GetSkillLevelByID(fromSkillID),
            FromSkillAttrChange = caster.GetSkillAttrChangeByID(fromSkillID),
        });
    }

    public void AddGlobalBuff(EntityParent target)
    {
        foreach (var buffID in globalBuff)
        {
            if (EntityWorld.Instance.EntSelf is { } caster
                && DataReader<Buff>.Get(buffID) is { } buff
                && caster.IsTargetType(target, buff.globalTarget))
            {
                AddBuff(buff, caster, target, 0, new BuffState { CasterID = caster.ID, IsGlobalBuff = true, IsCommunicateMix = true });
            }
        }
    }

    public void AppRemoveBuff(int buffID, long targetID)
    {
        if (FindBuff(targetID, buffID) is not { } state)
        {
            return;
        }
        buffStateTable[targetID].Remove(buffID);
        if (DataReader<Buff>.Get(buffID) is { } buff)
        {
            KillBuff(buff, EntityWorld.Instance.GetEntityByID(state.CasterID), targetID, state);
        }
        LocalBattleProtocolSimulator.SendRemoveBuff(targetID, buffID);
    }

    /// <summary>Also what it gains from buffs that it has laid on others: whoever gets up again has the attributes of the beginning.</summary>
    public void AppClearBuff(long targetID)
    {
        if (buffStateTable.TryGetValue(targetID, out var buffs))
        {
            foreach (var buffID in buffs.Keys.ToArray())
            {
                AppRemoveBuff(buffID, targetID);
            }
        }
        foreach (var others in buffStateTable.Values)
        {
            foreach (var buffID in others.Keys)
            {
                EndGain(buffID, others[buffID], targetID);
            }
        }
    }

    public bool CheckBuffByTargetIDAndBuffID(long targetID, int buffID) => FindBuff(targetID, buffID) != null;

    public bool CheckBuffTypeContainOther(Buff buffData, long targetID) =>
        GetBuffRows(targetID).Exists(buff => buff.id != buffData.id && buff.type == buffData.type);

    public List<ClientDrvBuffInfo> MakeClientDrvBuffInfo(long id) => buffStateTable.TryGetValue(id, out var buffs)
        ? buffs.Keys.Zip(buffs.Values, (buffID, state) => new ClientDrvBuffInfo { casterId = state.CasterID, buffId = buffID, skillId = state.FromSkillID }).ToList()
        : [];

    /// <summary>What runs out does so without a last strike.</summary>
    private void UpdateBuff()
    {
        removeBuffList.Clear();
        intervalBuffList.Clear();
        for (var i = 0; i < buffStateTable.Count; i++)
        {
            var buffs = buffStateTable.Values[i];
            for (var j = 0; j < buffs.Count; j++)
            {
                Advance(buffStateTable.Keys[i], buffs.Keys[j], buffs.Values[j]);
            }
        }
        for (var i = 0; i < removeBuffList.Count; i++)
        {
            AppRemoveBuff(removeBuffList[i].BuffID, removeBuffList[i].TargetID);
        }
        for (var i = 0; i < intervalBuffList.Count; i++)
        {
            IntervalHandleBuff(intervalBuffList[i].BuffID, intervalBuffList[i].TargetID);
        }
    }

    private void Advance(long targetID, int buffID, BuffState state)
    {
        state.RemoveLeftTime -= TickMilliseconds;
        if (state.RemoveLeftTime <= 0 && !state.IsGlobalBuff)
        {
            removeBuffList.Add((targetID, buffID));
            return;
        }
        var interval = DataReader<Buff>.Get(buffID)?.interval ?? 0;
        if (interval <= 0)
        {
            return;
        }
        state.IntervalLeftTime -= TickMilliseconds;
        if (state.IntervalLeftTime <= 0)
        {
            state.IntervalLeftTime = interval;
            intervalBuffList.Add((targetID, buffID));
        }
    }

    private void IntervalHandleBuff(int buffID, long targetID)
    {
        if (FindBuff(targetID, buffID) is { } state
            && DataReader<Buff>.Get(buffID) is { } buff
            && EntityWorld.Instance.GetEntityByID(targetID) is { } target
            && EntityWorld.Instance.GetEntityByID(state.CasterID) is { } caster)
        {
            Strike(buff, caster, target, state);
        }
    }

    private void AddBuff(Buff buff, EntityParent caster, EntityParent target, int elementType, BuffState state)
    {
        if (caster.BattleBaseAttrs is not { } casterAttrs
            || target.BattleBaseAttrs is not { } targetAttrs
            || !BattleCalculator.CalculateAddBuff(casterAttrs, buff.buffProp, elementType)
            || GetBuffRows(target.ID).Exists(carried => carried.resist.Contains(buff.type) || carried.resistId.Contains(buff.id)))
        {
            return;
        }
        MakeRoomFor(buff, target.ID, state.IsGlobalBuff);
        var time = BattleCalculator.CalculateBuffTime(casterAttrs.GetBuffCtrlAttrs(elementType), targetAttrs.GetBuffCtrlAttrs(elementType), buff.time);
        if (FindBuff(target.ID, buff.id) is { } running)
        {
            running.RemoveLeftTime = time + (buff.overlayModeId == AddsTime ? running.RemoveLeftTime : 0);
            return;
        }
        state.IntervalLeftTime = buff.interval;
        state.RemoveLeftTime = time;
        GetBuffListByEntityID(target.ID).Add(buff.id, state);
        BeginBuff(buff, caster, target, state);
        // Its first strike may have killed the target, and ended it with that.
        if (FindBuff(target.ID, buff.id) == state)
        {
            AddBuffAnnouncer.Announce(target, buff.id);
            LocalBattleProtocolSimulator.SendAddBuff(caster.ID, target.ID, buff.id, (int)time);
        }
    }

    /// <summary>Ends what gives way to the new one, what it drives out, and itself where it begins anew.</summary>
    private void MakeRoomFor(Buff buff, long targetID, bool isGlobal)
    {
        foreach (var carried in GetBuffRows(targetID))
        {
            if (carried.cover.Contains(buff.type)
                || (carried.coverId.Contains(buff.id) && !isGlobal)
                || buff.delete.Contains(carried.type)
                || (carried.id == buff.id && buff.overlayModeId is not (AddsTime or BeginsAgain)))
            {
                AppRemoveBuff(carried.id, targetID);
            }
        }
    }

    private static void BeginBuff(Buff buff, EntityParent caster, EntityParent target, BuffState state)
    {
        if (buff.tempSkill > 0)
        {
            LocalBattleProtocolSimulator.SendAddSkill(target.ID, 0, buff.tempSkill, state.FromSkillLevel, state.FromSkillAttrChange?.Values ?? []);
        }
        LocalBattleBuffPropHandler.Change(buff, caster, target, state.FromSkillLevel, true);
        LocalBattleBuffStateHandler.Begin(buff, target.ID);
        if (buff.immediateEffect == 1 || (BuffType)buff.type == BuffType.Aura)
        {
            Strike(buff, caster, target, state);
        }
    }

    /// <summary>What it does at each interval.</summary>
    private static void Strike(Buff buff, EntityParent caster, EntityParent target, BuffState state)
    {
        switch ((BuffType)buff.type)
        {
            case BuffType.Damage:
                LocalBattleBuffCalculatorDamageHandler.AppDamage(buff, caster, target, state);
                break;
            case BuffType.Theat:
                LocalBattleBuffCalculatorTreatHandler.AppTreat(buff, caster, target, state);
                break;
            case BuffType.Theat2:
                LocalBattleBuffCalculatorTreat2Handler.AppTreat(buff, caster, target, state);
                break;
            case BuffType.Aura:
                target.GetSkillManager()?.ClientCastSkillByID(buff.tempSkill);
                break;
        }
    }

    private static void EndGain(int buffID, BuffState state, long casterID)
    {
        if (state.CasterID == casterID && state.IsCasterChanged && DataReader<Buff>.Get(buffID) is { } buff)
        {
            LocalBattleBuffPropHandler.Change(buff, EntityWorld.Instance.GetEntityByID(casterID), null, state.FromSkillLevel, false);
            state.IsCasterChanged = false;
        }
    }

    private static void KillBuff(Buff buff, EntityParent? caster, long targetID, BuffState state)
    {
        var target = EntityWorld.Instance.GetEntityByID(targetID);
        LocalBattleBuffPropHandler.Change(buff, state.IsCasterChanged ? caster : null, target, state.FromSkillLevel, false);
        if (target != null && !LocalAgent.GetSpiritIsDead(target, state.IsCommunicateMix) && !LocalAgent.CheckBuffTypeContainOther(buff, targetID))
        {
            LocalBattleBuffStateHandler.End(buff, targetID);
        }
        if (buff.tempSkill > 0)
        {
            LocalBattleProtocolSimulator.SendRemoveSkill(targetID, buff.tempSkill);
        }
    }

    private void ResetBuffs()
    {
        foreach (var id in buffStateTable.Keys.ToArray())
        {
            AppClearBuff(id);
        }
        buffStateTable.Clear();
    }

    private BuffState? FindBuff(long targetID, int buffID) =>
        buffStateTable.TryGetValue(targetID, out var buffs) && buffs.TryGetValue(buffID, out var state) ? state : null;

    private XDict<int, BuffState> GetBuffListByEntityID(long id)
    {
        if (!buffStateTable.TryGetValue(id, out var buffs))
        {
            buffStateTable.Add(id, buffs = new XDict<int, BuffState>());
        }
        return buffs;
    }

    /// <summary>Only what has a row was ever laid on.</summary>
    private List<Buff> GetBuffRows(long targetID) =>
        buffStateTable.TryGetValue(targetID, out var buffs) ? buffs.Keys.ConvertAll(buffID => DataReader<Buff>.Get(buffID)!) : [];
}
