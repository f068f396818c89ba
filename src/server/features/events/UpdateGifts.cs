using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace Practice;

/// <summary>Rewards for extra packages that players download during the game.</summary>
public sealed class UpdateGifts : IFeature
{
    private const int Reward = 50; // diamonds

    /// <summary>The activities that run, by their row of the client's table.</summary>
    public List<int> Activities { get; } = [];

    public void Register(Answers on)
    {
        on.Request<UpdateAwardReq, UpdateAwardRes>((player, ask) =>
        {
            Move(player, ask.acId, STEP.Start, STEP.Ready, STEP.Start);
            return new UpdateAwardRes();
        });
        on.Request<DownLoadFinishReq, DownLoadFinishRes>((player, ask) =>
        {
            Move(player, ask.acId, STEP.Finish, STEP.Start);
            return new DownLoadFinishRes();
        });
        on.Request<GetUpdateAwardReq, GetUpdateAwardRes>((player, ask) =>
        {
            Move(player, ask.acId, STEP.Close, STEP.Finish);
            player.Gain(Currency.Diamond, Reward);
            return new GetUpdateAwardRes();
        });
        on.Entered += player => player.Send(Push(player, Activities));
    }

    /// <summary>A download that was started may be started again: the client may have lost it.</summary>
    private void Move(Player player, int activity, STEP to, params STEP[] from)
    {
        var steps = player.Role.Own<UpdateGiftSteps>().Steps;
        if (!Activities.Contains(activity) || !from.Contains(steps.GetValueOrDefault(activity, STEP.Ready)))
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        steps[activity] = to;
        player.Send(Push(player, [activity]));
    }

    private static UpdateAwardPush Push(Player player, List<int> activities)
    {
        var push = new UpdateAwardPush();
        var steps = player.Role.Own<UpdateGiftSteps>().Steps;
        push.ac.AddRange(activities.Select(id => new UpdateAcInfo { acId = id, status = steps.GetValueOrDefault(id, STEP.Ready) }));
        return push;
    }
}

/// <summary>How far a role is with each activity.</summary>
public sealed class UpdateGiftSteps
{
    public Dictionary<int, STEP> Steps { get; set; } = [];
}
