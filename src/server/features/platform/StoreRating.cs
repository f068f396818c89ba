namespace Practice;

/// <summary>Asks a player who has come some way to rate the game in its store. The reward comes once, however often the store is opened.</summary>
public sealed class StoreRating : IFeature
{
    private const int Level = 15;
    private const int Reward = 30; // diamonds

    public void Register(Answers on)
    {
        on.Did += static (player, deed) =>
        {
            if (deed is { Kind: DeedKind.LevelReached, Amount: >= Level } && !player.Role.Own<StoreRatingState>().IsAsked)
            {
                player.Role.Own<StoreRatingState>().IsAsked = true;
                player.Tell(new PushEvaluationInfo { diamondNum = Reward });
            }
        };
        on.Request<EvaluationRewardReq>(static (player, _) =>
        {
            var state = player.Role.Own<StoreRatingState>();
            if (state is { IsAsked: true, IsRewarded: false })
            {
                state.IsRewarded = true;
                player.Gain(Currency.Diamond, Reward);
            }
        });
    }
}

public sealed class StoreRatingState
{
    public bool IsAsked { get; set; }
    public bool IsRewarded { get; set; }
}
