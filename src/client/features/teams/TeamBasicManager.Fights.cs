using Package;

namespace Game;

/// <summary>
/// The way of a team into a fight: its leader asks the server, all are asked whether they are ready, and one refusal ends it.
/// </summary>
public partial class TeamBasicManager
{
    private const string ReplyView = "TeamStartFightReplyUI";
    private const string MatchView = "MatchUI";

    // Words.
    private const int RefusedText = 530131;
    private const int NotLeaderText = 516124;
    private const int MateFightsText = 516115;

    /// <summary>Seconds in which others to fight are looked for.</summary>
    private const int MatchTime = 30;

    /// <summary>The server knows that the player is ready.</summary>
    private bool isAgree;

    private TimeCountDown? fightInviteCoundDown;

    /// <summary>Who is ready for the fight that the team is asked about.</summary>
    public List<TeamMemberStartFightReplyState> teamMemberStartFightReplyStateList { get; } = [];

    /// <summary>Asks the player; the leader only sees who is ready.</summary>
    /// <param name="countDown">seconds to think</param>
    /// <param name="isKuaFu">the team where several servers meet</param>
    public void HandleTeamFightInvite(int dungeonID, DungeonType.ENUM dungeonType, int countDown, bool isKuaFu)
    {
        StopThinking();
        HideMatchUI();
        fightInviteCoundDown = TeamStartFightReplyUI.Ask(
            isKuaFu ? TeamStartFightReplyUI.ENUM_ReplyType.EnterKuaFuFight : TeamStartFightReplyUI.ENUM_ReplyType.EnterFight,
            (isKuaFu ? MyTeamData_KuaFu : MyTeamData)?.LeaderID == SelfID,
            countDown,
            StopThinking,
            SendTeamStartFightAnswerReq,
            EndThinking);
    }

    public void SendTeamStartFightAnswerReq(bool agree)
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: true })
        {
            VitalSend(new TeamStartFightAnswerReq { agree = agree });
        }
    }

    public void CloseTeamStartFightReplyUI()
    {
        StopThinking();
        isAgree = false;
        teamMemberStartFightReplyStateList.Clear();
        UIManagerControl.Instance.HideUI(ReplyView);
    }

    /// <summary>The leader leads the team to its target.</summary>
    public void OnGoToDungeon()
    {
        if (MyTeamData is not { } team)
        {
            return;
        }
        if (!IsTeamLeader())
        {
            Toast.Show(NotLeaderText);
            return;
        }
        var dungeon = team.ChallengeIDParams.FirstOrDefault();
        switch (team.TargetDungeonType)
        {
            case DungeonType.ENUM.Team:
                MultiPlayerManager.Instance.CheckCanStartFight();
                break;
            case DungeonType.ENUM.Elite when dungeon > 0:
                EliteDungeonManager.Instance.CheckCanStarFight(dungeon);
                break;
            case DungeonType.ENUM.MultiPve:
                DarkTrialManager.Instance.StartDarkTrial(dungeon);
                break;
            case DungeonType.ENUM.DefendZerocity:
                DefendZeroManager.Instance.SendEnterZeroCityReq(dungeon);
                break;
        }
    }

    /// <param name="sendMatchReq">looking for others isn't begun from here</param>
    /// <param name="sendChallengeReq">asks the server to let the team in</param>
    public void OnClickStart(DungeonType.ENUM dungeonType, Action? sendMatchReq, Action? sendChallengeReq)
    {
        if (!IsHaveTeam())
        {
            return;
        }
        if (!IsTeamLeader())
        {
            Toast.Show(NotLeaderText);
        }
        else if (CheckTeamMateIsInFight())
        {
            Toast.Show(MateFightsText);
        }
        else
        {
            sendChallengeReq?.Invoke();
        }
    }

    public void OnClickMatch(DungeonType.ENUM dungeonType, Action? sendMatchReq) => sendMatchReq?.Invoke();

    /// <summary>The server would let the team in: its leader sees who is ready.</summary>
    /// <param name="inviteCD">seconds to think</param>
    public void OnChallengeSuccessCallBack(DungeonType.ENUM dungeonType, int dungeonID, int inviteCD, Action? callBack)
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: true } && IsTeamLeader() && MyTeamData is { TeamRoleList.Count: > 1 })
        {
            HandleTeamFightInvite(dungeonID, dungeonType, inviteCD, false);
            callBack?.Invoke();
        }
    }

    public void OnMatchRes(int countDown, bool isOrder, Action? callEnd) => OpenMatchUI(countDown, isOrder, callEnd);

    /// <param name="countDown">seconds</param>
    /// <param name="isOrder">counts them up</param>
    public void OpenMatchUI(int countDown, bool isOrder, Action? matchEndCB) =>
        (LinkNavigationManager.OpenInFrontOfTown(MatchView) as MatchUI)?.SetData(countDown, isOrder, () => matchEndCB?.Invoke());

    public void HideMatchUI() => UIManagerControl.Instance.HideUI(MatchView);

    public void OnMatchFailedAction(DungeonType.ENUM dungeonType)
    {
        HideMatchUI();
        switch (dungeonType)
        {
            case DungeonType.ENUM.Elite:
                EliteDungeonManager.Instance.OnMatchFailedCallBack();
                break;
            case DungeonType.ENUM.Team:
                MultiPlayerManager.Instance.OnMatchFailedCallBack();
                break;
            case DungeonType.ENUM.MultiPvp:
                MultiPVPManager.Instance.OnMatchFailedCallBack();
                break;
        }
    }

    private void AddFightListeners()
    {
        Answer<TeamStartFightAnswerNty>(OnTeamStartFightAnswerNty);
        Answer<TeamStartFightAnswerRes>(_ => { });
        Answer<TeamStartFightReply2AllNty>(OnTeamStartFightReply2AllNty);
        Answer<TeamMemFightReqConfirmNty>(OnTeamMemFightReqConfirmNty);
        Answer<TeamAutoMatchFailedNty>(down => OnMatchFailedAction(down.dungeonType));
        Listen(SceneManagerEvent.ClearSceneDependentLogic, CloseTeamStartFightReplyUI);
        UIQueueManager.Instance.TownTakers.Add(static () => UIManagerControl.Instance.IsOpen(ReplyView) || InstanceManager.IsCurrentInBattle); // also on the way there
    }

    private void OnTeamStartFightAnswerNty(TeamStartFightAnswerNty down)
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: true })
        {
            HandleTeamFightInvite(down.dungeonId, down.dungeonType, down.cd, KuaFuActivityManager.Instance.IsInKuaFu);
        }
    }

    private void OnTeamStartFightReply2AllNty(TeamStartFightReply2AllNty down)
    {
        if (CurrentTeam is not { } team)
        {
            CloseTeamStartFightReplyUI();
            return;
        }
        if (!down.agree)
        {
            CloseTeamStartFightReplyUI();
            if (EntityWorld.Instance.EntSelf is not { IsInBattle: true })
            {
                Toast.Show(RefusedText);
            }
            return;
        }
        isAgree |= down.roleId == SelfID;
        if (team.IsMember(down.roleId))
        {
            teamMemberStartFightReplyStateList.RemoveAll(state => state.RoleID == down.roleId);
            teamMemberStartFightReplyStateList.Add(new TeamMemberStartFightReplyState(down.roleId, true));
            EventDispatcher.Broadcast(EventNames.UpdateMemberStartFightState);
        }
    }

    /// <summary>Others to fight against have to be found yet.</summary>
    private void OnTeamMemFightReqConfirmNty(TeamMemFightReqConfirmNty down)
    {
        if (down is { dungeonType: DungeonType.ENUM.MultiPvp, allAgree: true })
        {
            CloseTeamStartFightReplyUI();
            MultiPVPManager.Instance.OpenMatchUI(MatchTime);
        }
    }

    /// <summary>Who hasn't said yes by now has said no.</summary>
    private void EndThinking()
    {
        var hasAgreed = isAgree;
        CloseTeamStartFightReplyUI();
        if (!hasAgreed)
        {
            SendTeamStartFightAnswerReq(false);
        }
    }

    private void StopThinking()
    {
        fightInviteCoundDown?.Dispose();
        fightInviteCoundDown = null;
    }
}

/// <summary>What a member has said to a fight.</summary>
public sealed record TeamMemberStartFightReplyState(long RoleID, bool IsAgree);

/// <summary>What a member has said to going where several servers meet.</summary>
public sealed record TeamMemberEnterKuaFuReplyState(long RoleID, bool IsAgree);
