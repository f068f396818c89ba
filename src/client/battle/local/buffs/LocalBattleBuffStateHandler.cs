using GameData;
using Simulator = Game.LocalBattleProtocolSimulator;

namespace Game;

/// <summary>Buffs that hold their target in a state: stunned, hidden, unhurt and so on.</summary>
internal static class LocalBattleBuffStateHandler
{
    private static readonly Dictionary<BuffType, (Action<long> Begin, Action<long> End)> Tellers = new()
    {
        [BuffType.Taunt] = (Simulator.SendTaunt, Simulator.SendEndTaunt),
        [BuffType.Fix] = (Simulator.SendFix, Simulator.SendEndFix),
        [BuffType.Static] = (Simulator.SendStatic, Simulator.SendEndStatic),
        [BuffType.Endure] = (Simulator.SendSuperArmor, Simulator.SendEndSuperArmor),
        [BuffType.IgnoreFormula] = (Simulator.SendIgnoreFormula, Simulator.SendEndIgnoreFormula),
        [BuffType.CloseRenderer] = (Simulator.SendCloseRenderer, Simulator.SendEndCloseRenderer),
        [BuffType.MoveCast] = (Simulator.SendMoveCast, Simulator.SendEndMoveCast),
        [BuffType.Dizzy] = (Simulator.SendDizzy, Simulator.SendEndDizzy),
        [BuffType.Unconspicuous] = (Simulator.SendUnconspicuous, Simulator.SendEndUnconspicuous),
        [BuffType.Weak] = (Simulator.SendWeak, Simulator.SendEndWeak),
        [BuffType.Incurable] = (Simulator.SendIncurable, Simulator.SendEndIncurable),
    };

    public static void Begin(Buff buff, long targetID)
    {
        if (Tellers.TryGetValue((BuffType)buff.type, out var state))
        {
            state.Begin(targetID);
        }
    }

    public static void End(Buff buff, long targetID)
    {
        if (Tellers.TryGetValue((BuffType)buff.type, out var state))
        {
            state.End(targetID);
        }
    }
}
