namespace Game;

// How it gets past people who stand on its way in town: whoever sent it there doesn't steer.
public partial class ActorSelf
{
    /// <summary>Seconds between two looks at the way.</summary>
    private const float Patience = 0.5f;

    /// <summary>Of the ground that it should have covered; with less it is held up.</summary>
    private const float LeastShare = 0.2f;

    /// <summary>Metres through somebody and out behind him, also through the largest boss.</summary>
    private const float ThroughSomebody = 6;

    private float lengthBefore = float.PositiveInfinity;
    private float nextLook;
    private float passing;

    protected override bool IsPassingOthers => passing > 0;

    private void LookAtWay()
    {
        if (IsClearTargetPosition || theEntity is not { IsInBattle: false })
        {
            (lengthBefore, passing) = (float.PositiveInfinity, 0);
            return;
        }
        passing -= NextPace;
        if (FrameClock.Time < nextLook)
        {
            return;
        }
        var length = LengthOfWay;
        if (lengthBefore - length < Patience * RealMoveSpeed * LeastShare)
        {
            passing = ThroughSomebody;
        }
        (lengthBefore, nextLook) = (length, FrameClock.Time + Patience);
    }
}
