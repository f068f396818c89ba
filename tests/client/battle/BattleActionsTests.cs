using Package;
using Records;
using static Package.BattleActionType;

namespace Game.Tests;

public class BattleActionsTests : IDisposable
{
    private readonly List<string> heard = [];

    public BattleActionsTests()
    {
        EventDispatcher.AddListener<BattleAction_Stun, bool>(BattleActionEvent.Dizzy, HearStun);
        EventDispatcher.AddListener<BattleAction_AllLoadDoneNty, bool>(BattleActionEvent.AllLoadDoneNty, HearLoaded);
    }

    public void Dispose()
    {
        EventDispatcher.RemoveListener<BattleAction_Stun, bool>(BattleActionEvent.Dizzy, HearStun);
        EventDispatcher.RemoveListener<BattleAction_AllLoadDoneNty, bool>(BattleActionEvent.AllLoadDoneNty, HearLoaded);
    }

    [Fact]
    public void ActionsAreToldInOrderAndABrokenOneIsPassedOver()
    {
        using var log = new LogRecorder();

        BattleActions.Tell(new BattleNty
        {
            actions =
            {
                Action(ENUM.Stun, new BattleAction_Stun { soldierId = 1 }),
                Action(ENUM.CancelUseSkill, new BattleAction_CancelUseSkill()),
                Action((ENUM)66, new BattleAction_Stun()),
                new BattleAction { actType = (int)ENUM.Stun, argBuf = [0, 0, 0, 0, 0xFF] },
                new BattleAction { actType = (int)ENUM.Stun },
                new BattleAction { actType = (int)ENUM.AllLoadDoneNty, argBuf = [9, 9, 9, 9] },
                Action(ENUM.Stun, new BattleAction_Stun { soldierId = 2 }),
            },
        });

        Assert.Equal(["stun 1 True", "loaded", "stun 2 True"], heard);
        Assert.Equal(2, log.Errors.Count);
    }

    private static BattleAction Action(ENUM type, object record)
    {
        var bytes = new MemoryStream();
        bytes.Write([7, 0, 0, 0]);
        RecordCodec.Encode(bytes, record);
        return new BattleAction { actType = (int)type, argBuf = bytes.ToArray() };
    }

    private void HearStun(BattleAction_Stun action, bool isServerData) => heard.Add($"stun {action.soldierId} {isServerData}");

    private void HearLoaded(BattleAction_AllLoadDoneNty action, bool isServerData) => heard.Add("loaded");
}
