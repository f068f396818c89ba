namespace Game;

/// <summary>What players hear of their teams.</summary>
public static class TeamBasicChineseID
{
    public const int organizeSuccessChineseID = 516101;
    public const int TeamMemberIsFull = 516102;
    public const int CanNotMakeTeamChineseID = 516103;
    public const int SuccessJoinInChineseID = 516106;
    public const int RefuseTipChineseID = 516107;
    public const int LeaveTipChineseID = 516108;
    public const int BeInvitedLVNotFitChineseID = 516114;
}
