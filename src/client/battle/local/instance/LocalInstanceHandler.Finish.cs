/*
 * Decides once per run whether the instance is won or lost. SetFinishCondition turns the row's
 * codes and numbers into a win list, a loss code, a time limit and the helpers that watch for
 * arrivals or kills. After that the clock's CheckTimeOut, the player's death, the end of a boss's
 * death and the range checker each ask for a verdict. All of them end in Finish, which lets only
 * the first verdict through until Start or ResetData clears isFinished.
 */
namespace Game;

/// <summary>When the instance is won, and when lost.</summary>
public sealed partial class LocalInstanceHandler
{
    /// <summary>Milliseconds between two looks at who stands in a circle.</summary>
    private const int CircleInterval = 500;

    private readonly List<int> winCondition = [];
    private int loseCondition;

    /// <summary>Seconds; 0 for none.</summary>
    private int finishTimeLimit;
    private LocalKillCountDown? killCountDown;

    /// <summary>Where the friends have to go.</summary>
    private LocalDimensionRangeChecker? finishRangeChecker;
    private bool isFinished;

    /// <summary>Seconds; developers move it.</summary>
    public int FinishTimeLimit { set => finishTimeLimit = value; }

    /// <summary>
    /// With a limit of 0 this holds from the first second, which is why CheckTimeOut tests for 0
    /// itself.
    /// </summary>
    private bool IsTimeUp => LocalTime >= finishTimeLimit;

    /// <summary>
    /// A player without a spirit counts as dead too, since null doesn't match the pattern.
    /// </summary>
    private bool IsSelfDead => GetSelfSpirit() is not { IsDead: false };

    /// <returns>false for one that was decided before</returns>
    public bool Finish(bool isWinFinish)
    {
        if (isFinished)
        {
            return false;
        }
        // Set before anything else, so that a check reached from the calls below, as by the deaths
        // of the monsters, finds the verdict made. The pause also stops Update from counting.
        isFinished = IsPauseTimeEscape = true;
        BattleBlackboard.Instance.IsWinEnd = isWinFinish;
        BattleBlackboard.Instance.FinishTime = LocalTime;
        BattleDmgCollectManager.Instance.SetDmgCalByChallengeResult(BattleDmgCollectManager.Instance.localSoldierSettleInfos);
        SetReconnectHandler(DataServerDefaultReconnectHandler.Instance);
        EventDispatcher.Broadcast(LocalInstanceEvent.LocalInstanceFinish, isWinFinish);
        StopGenerating();
        StopWatching();
        InstanceManager.StopAllClientAI(true);
        if (isWinFinish)
        {
            EntityWorld.Instance.KillAllMonsters();
        }
        return true;
    }

    /// <summary>Whoever wins and loses at once has won.</summary>
    /// <returns>true for one that is won, or was decided before</returns>
    public bool CheckDeadFinish()
    {
        if (isFinished)
        {
            return true;
        }
        if (winCondition.Exists(IsWinCondition))
        {
            Finish(true);
            return true;
        }
        if (IsLost())
        {
            // A loss decided here still returns false; CheckTimeOut may then call Finish again,
            // which does nothing the second time.
            Finish(false);
        }
        return false;
    }

    /// <summary>
    /// Arrive isn't among these because CheckRangeFinish wins it directly. Kill must be done before
    /// the limit, while Survive and Protect are won only once it is reached.
    /// </summary>
    private bool IsWinCondition(int code) => (WinCondition)code switch
    {
        WinCondition.NoBoss => !monsters.Exists(monster => monster is { IsBoss: true, IsGone: false }),
        WinCondition.Survive => IsTimeUp && !IsSelfDead,
        WinCondition.Protect => IsTimeUp && !BattleBlackboard.Instance.IsAllNPCDead,
        WinCondition.Kill => !IsTimeUp && BattleBlackboard.Instance.IsKillCountDownEnd,
        _ => false,
    };

    /// <summary>
    /// The last two differ in the friends: one needs all of them dead, the other a single one. An
    /// unknown code never loses here, which leaves only CheckTimeOut.
    /// </summary>
    private bool IsLost() => (LoseCondition)loseCondition switch
    {
        LoseCondition.Death => IsSelfDead || BattleBlackboard.Instance.IsAllNPCDead,
        LoseCondition.DeathOrTime => IsTimeUp || IsSelfDead || BattleBlackboard.Instance.IsAllNPCDead,
        LoseCondition.AnyDeathOrTime => IsTimeUp || IsSelfDead || BattleBlackboard.Instance.IsAnyNPCDead,
        _ => false,
    };

    /// <summary>Whoever has no condition left to win has lost.</summary>
    private void CheckTimeOut()
    {
        // Strictly greater, while IsTimeUp includes the limit itself: with 60, Survive already
        // holds for a check made at 60, but the clock asks by itself only at 61.
        if (!isFinished && finishTimeLimit != 0 && LocalTime > finishTimeLimit && !CheckDeadFinish())
        {
            Finish(false);
        }
        // The row's own time applies whatever the conditions are. If the block above has decided
        // already, this Finish changes nothing.
        if (LocalTime > timeOutLimit && InstanceManager.CurrentInstance.InstanceData != null)
        {
            Finish(false);
        }
    }

    /// <param name="args">the same numbers for all: a time limit, then what a condition has besides</param>
    private void SetFinishCondition(List<int> theWinCondition, int theLoseCondition, List<int> args)
    {
        // Appends, so ResetFinishCondition must have run since the last set-up, or the old
        // conditions would still count.
        winCondition.AddRange(theWinCondition);
        loseCondition = theLoseCondition;
        foreach (var code in theWinCondition)
        {
            switch ((WinCondition)code)
            {
                case WinCondition.Survive or WinCondition.Protect when args.Count > 0:
                    finishTimeLimit = args[0];
                    break;
                // For example 120, 5, 300 gives 120 seconds to reach point 5 within 3 metres.
                case WinCondition.Arrive when args.Count > 2:
                    finishTimeLimit = args[0];
                    finishRangeChecker = Watch(args[1], args[2], CheckRangeFinish);
                    break;
                // For example 90, 1, 10, 7, 8 asks for 10 monsters of type 7 or 8 within 90
                // seconds. The count needs at least one number after the kind, hence more than
                // two.
                case WinCondition.Kill when args.Count > 2:
                    finishTimeLimit = args[0];
                    killCountDown = new LocalKillCountDown((KillCountDownType)args[1], args.ToArray().AsSpan(2));
                    break;
            }
        }
        // Gives a limit also to win conditions that set none, such as NoBoss.
        if ((LoseCondition)theLoseCondition == LoseCondition.DeathOrTime && args.Count > 0)
        {
            finishTimeLimit = args[0];
        }
    }

    private void ResetFinishCondition()
    {
        finishTimeLimit = loseCondition = 0;
        winCondition.Clear();
        StopWatching();
    }

    /// <summary>
    /// Runs from Finish and again from the reset, so it has to bear finding nothing to stop.
    /// </summary>
    private void StopWatching()
    {
        finishRangeChecker?.StopCheck();
        finishRangeChecker = null;
        killCountDown = null;
    }

    /// <summary>All friends that live have arrived, and none is still to come.</summary>
    private void CheckRangeFinish(int rangeCheckID, List<long> insider)
    {
        var friends = monsters.FindAll(monster => monster is { IsNPC: true, IsGone: false });
        // The count is tested because TrueForAll holds for an empty list, and without friends
        // nobody can arrive. A friend who is neither alive nor gone holds the victory back.
        if (isFinished || friends.Count == 0 || !friends.TrueForAll(friend => friend.IsAlive && insider.Contains(friend.ID)))
        {
            return;
        }
        // Comes before Finish, so that whoever hears its broadcast can already read it.
        BattleBlackboard.Instance.IsAllNPCArrived = true;
        Finish(true);
    }

    /// <param name="point">a point of the scene</param>
    /// <param name="radius">centimetres</param>
    private LocalDimensionRangeChecker Watch(int point, int radius, Action<int, List<long>> look) =>
        new(MapDataManager.Instance.GetPoint(sceneID, point) * 0.01f, radius * 0.01f, CircleInterval, look);

    /// <summary>As the rows number them.</summary>
    private enum WinCondition
    {
        NoBoss = 1,
        Survive = 2,
        Protect = 3,
        Arrive = 4,
        Kill = 5,
    }

    private enum LoseCondition
    {
        Death = 1,
        DeathOrTime = 2,
        AnyDeathOrTime = 3,
    }
}
