/*
 * Carries the player's quests forward and describes those that stand still. FollowQuests repeats
 * FollowOnce and lets him grow between rounds, and FollowOnce calls Advance on the open quests
 * until none moves. Advance takes one quest one step, from acceptance through its work to the
 * prize, using the fights of the other modes where the quest needs them. PlayModes asks IsAskedFor
 * which features quests wait for, and TakeRounds is itself one of those modes.
 */
using GameData;
using Package;
using static Package.Task.TaskStatus;

namespace Practice.Tests;

internal sealed partial class DiligentPlayer
{
    // Types of quests that end with a fight.
    private static readonly int[] Fights = [4, 5, 6, 16];

    // Types that end with the use of a feature: any, or the errands of pets.
    private static readonly int[] Uses = [19, 26];

    /// <summary>What the story waits for, when it doesn't go on.</summary>
    public string DescribeQuest()
    {
        var log = Role.Own<QuestLog>();
        var row = Row<RenWuPeiZhi>(log.Main);
        // Gives, for example, "120 TaskNotOpen (35)" with the level it waits for, or "120
        // TaskReceived type 4". If the main quest isn't open or has no row, only its number is
        // left.
        return log.Open.TryGetValue(log.Main, out var state) && row != null
            ? $"{log.Main} {state.Status}{(state.Status == TaskNotOpen ? $" ({row.lv})" : $" type {row.type}")}"
            : $"{log.Main}";
    }

    /// <summary>Quests that he works at without getting further.</summary>
    public IEnumerable<string> DescribeWaiting() => Role.Own<QuestLog>().Open.Where(static quest => quest.Value.Status is TaskReceived or TaskCanAccept)
        .Select(quest => $"{quest.Key} type {Row<RenWuPeiZhi>(quest.Key)?.type} {string.Join('/', Row<RenWuPeiZhi>(quest.Key)?.target ?? [])} {quest.Value.Status}");

    /// <summary>As far as they lead today.</summary>
    private void FollowQuests()
    {
        // FollowOnce stands last, so a tired player starts nothing more. Growing after each
        // fruitful round may make him strong enough for a fight that he lost before.
        for (int round = 0; round < 60 && !IsTired && FollowOnce(); round++)
        {
            Grow();
        }
    }

    private bool FollowOnce()
    {
        bool isFurther = false;
        for (int round = 0; round < 200 && !IsTired; round++)
        {
            // Taken anew each round, as one step can change or open other quests. Exists stops at
            // the first that moves, and the next round starts from a fresh list.
            var open = Role.Own<QuestLog>().Open.Where(quest => quest.Value.Status is TaskCanAccept or TaskReceived or WaitingToClaimPrize).ToList();
            if (!open.Exists(quest => Advance(quest.Key, quest.Value)))
            {
                return isFurther;
            }
            isFurther = true;
        }
        return isFurther;
    }

    private bool Advance(int quest, QuestState state)
    {
        var row = Row<RenWuPeiZhi>(quest);
        // Skipped without a row, or when the fifth of its Params equals TaskCanAccept. Lists with
        // fewer than five entries don't match and go on.
        if (row == null || state.Params is [_, _, _, _, (int)TaskCanAccept, ..])
        {
            return false;
        }
        var before = state.Status;
        switch (before)
        {
            case TaskCanAccept:
                return Do(new AcceptTaskReq { taskId = quest });
            case WaitingToClaimPrize:
                // The time of a quest is charged once, at the prize, with a different rate for
                // those that come again.
                minutes += QuestWork.ComesAgain(row) ? MinutesOfErrand : MinutesOfQuest;
                return Do(new CommitTaskReq { taskId = quest });
            case TaskReceived when QuestWork.IsReported(row):
                Do(new TaskDataNty { taskId = quest });
                break;
            // The first target is the stage. Whether he got in or won isn't looked at here: the
            // quest's status tells it below.
            case TaskReceived when Fights.Contains(row.type) && row.target is [var stage, ..]:
                WinStage(stage);
                minutes -= QuestWork.ComesAgain(row) ? MinutesOfStage : 0;
                break;
            // The guard itself sends the request. If it is refused, no case applies and the quest
            // counts as not moved.
            case TaskReceived when QuestWork.IsInOpenLand(row) && Do(new ChallengeMirrorReq { taskId = quest }):
                minutes += MinutesOfStage;
                FightOn();
                break;
        }
        // Compares the status after the work with the one before, which relies on the log updating
        // this same object while messages are handled.
        return state.Status != before;
    }

    /// <summary>
    /// True if a received quest of a type in Uses names this feature as its first target.
    /// </summary>
    private bool IsAskedFor(int system) => Role.Own<QuestLog>().Open
        .Any(quest => quest.Value.Status == TaskReceived && Row<RenWuPeiZhi>(quest.Key) is { } row && Uses.Contains(row.type) && row.target[0] == system);

    private bool TakeRounds()
    {
        // Each slot is accepted, worked at and paid before the next. FollowOnce takes up all open
        // quests, not just the slot's own.
        for (int slot = 1; slot <= 4; slot++)
        {
            Do(new TaskGroupAcceptReq { num = slot });
            FollowOnce();
            Do(new GetZeroCityPrizeReq { num = slot });
        }
        // Asks for each extra reward in the sheet after the rounds are done; those not yet earned
        // are simply refused.
        foreach (var row in server.Content.All<EWaiRenWuJiangLi>())
        {
            Do(new GetExtraRewardReq { taskType = row.taskType, timePoint = row.time });
        }
        return false;
    }
}
