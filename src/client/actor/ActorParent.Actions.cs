namespace Game;

/// <summary>What it does: one action at a time, each a state of its animations.</summary>
public partial class ActorParent
{
    private const string Run = "run";

    /// <summary>Of the animation that ends.</summary>
    private const float FadePart = 0.15f;

    public string CurActionStatus { get; private set; } = "";

    /// <summary>Does nothing while the action goes on.</summary>
    public void CastAction(
        string actionStatusName, bool isCheckHitMoving = true, float extraSpeed = 1, int candidateSkillID = 0, int candidateSkillComboID = 0, string candidateSkillTag = "")
    {
        if (CurActionStatus == actionStatusName)
        {
            return;
        }
        var isFirst = CurActionStatus.Length == 0;
        CurActionStatus = actionStatusName;
        UpdateMoveSpeed();
        if (FixAnimator is not { } animated || !animated.HasState(actionStatusName))
        {
            return;
        }
        animated.Speed = IsRunning && ModelOriginSpeed > 0 ? RealMoveSpeed / ModelOriginSpeed : 1;
        animated.CrossFade(actionStatusName, isFirst ? 0 : FadePart);
    }

    private bool IsRunning => CurActionStatus.StartsWith(Run, StringComparison.Ordinal);
}
