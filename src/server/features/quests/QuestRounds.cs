using System.Globalization;

namespace Practice;

/// <summary>Kinds of quests of which there are so many a day, and what is given for doing them all.</summary>
public sealed class QuestRounds(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        // In one record: clients take a kind that isn't in the first one for used up, and forget its quest.
        on.Entered += player => Tell(player, server.Feature<RingTasks>().Counter(player), GuildTasks.Counter(player), server.Feature<TaskGroups>().Counter(player));
        on.Request<GetExtraRewardReq, GetExtraRewardRes>(Reward);
    }

    public int Setting(string key) => int.Parse(server.Content.Row<PaoHuanRenWuPeiZhi>(key)?.value ?? "0", CultureInfo.InvariantCulture);

    public int Left(Player player, Package.Task.TaskType kind) =>
        Today(player, kind).Left(Setting(kind == Package.Task.TaskType.ZeroCity ? "performNum" : "challengeNum"), 0);

    public void Count(Player player, Package.Task.TaskType kind) => Today(player, kind).Used++;

    /// <param name="counters">null for kinds that aren't open</param>
    public static void Tell(Player player, params IEnumerable<OtherData?> counters)
    {
        var push = new PushOtherData();
        push.otherData.AddRange(counters.OfType<OtherData>());
        player.Tell(push);
    }

    /// <summary>What counts as bought is the reward for all of them.</summary>
    private static Daily Today(Player player, Package.Task.TaskType kind) => Daily.Of(player, $"quests{(int)kind}");

    private GetExtraRewardRes Reward(Player player, GetExtraRewardReq ask)
    {
        var today = Today(player, (Package.Task.TaskType)ask.taskType);
        if (server.Content.All<EWaiRenWuJiangLi>().FirstOrDefault(row => row.taskType == ask.taskType && row.time == ask.timePoint) is not { } row || today.Used < row.time)
        {
            throw new Refusal(Status.TASK_TIMES_NOT_ENOUGH);
        }
        if (today.Bought > 0)
        {
            throw new Refusal(Status.TASK_HAS_GOT_PRIZE);
        }

        today.Bought++;
        var answer = new GetExtraRewardRes { taskType = ask.taskType, item = { player.Give(row.reward.Select(static pair => (pair.key, pair.value))) } };
        row.rewardId.ForEach(rule => answer.item.AddRange(player.GiveDrop(rule)));
        return answer;
    }
}
