using Package;

namespace Game;

/// <summary>A team goes to the shared server together, or not at all: its members are asked, and one no ends it.</summary>
public partial class KuaFuActivityManager
{
    private const string ReplyView = "TeamStartFightReplyUI";
    private const int RefusedText = 530131;

    /// <summary>The server knows that the player comes along.</summary>
    private bool isAgree;

    private TimeCountDown? fightInviteCoundDown;

    /// <summary>The team is asked to go there together.</summary>
    public TeamEnterCrossServiceNty? TeamInviteInfo { get; set; }

    /// <summary>Who comes along, as far as they have said so.</summary>
    public List<TeamMemberEnterKuaFuReplyState> teamMemberEnterKuaFuReplyStateList { get; } = [];

    /// <param name="countDown">seconds to think</param>
    public void HandleTeamKuaFuInvite(int countDown)
    {
        StopThinking();
        fightInviteCoundDown = TeamStartFightReplyUI.Ask(
            TeamStartFightReplyUI.ENUM_ReplyType.EnterKuaFu, TeamBasicManager.Instance.IsTeamLeader(), countDown, StopThinking, SendTeamEnterKuaFuAnswerReq, EndThinking);
    }

    public void SendTeamEnterKuaFuAnswerReq(bool agree)
    {
        if (!IsInBattle)
        {
            VitalSend(new TeamEnterCrossServiceAnswerReq { agree = agree });
        }
    }

    public void CloseTeamEnterKuaFuReplyUI()
    {
        StopThinking();
        isAgree = false;
        teamMemberEnterKuaFuReplyStateList.Clear();
        UIManagerControl.Instance.HideUI(ReplyView);
    }

    private static bool IsInBattle => EntityWorld.Instance.EntSelf is { IsInBattle: true };

    private void AddVoteListeners()
    {
        Answer<TeamEnterCrossServiceNty>(static _ => { });
        Answer<TeamStartEnterCrossServiceNty>(down =>
        {
            if (!IsInBattle)
            {
                HandleTeamKuaFuInvite(down.cd);
            }
        });
        Answer<TeamEnterCrossServiceReply2AllNty>(OnReply);
        Answer<TeamConfirmEnterCrossServiceNty>(down =>
        {
            if (down is { dungeonType: DungeonType.ENUM.CS_MultiPvp, allAgree: true })
            {
                CloseTeamEnterKuaFuReplyUI();
                LinkNavigationManager.OpenKuaFuUI();
                SendEnterKuaFuServerReq(down.id, down.token);
                TeamInviteInfo = null;
            }
        });
    }

    private void OnReply(TeamEnterCrossServiceReply2AllNty down)
    {
        var team = TeamBasicManager.Instance.MyTeamData;
        if (team == null || !down.agree)
        {
            CloseTeamEnterKuaFuReplyUI();
            if (team != null && !IsInBattle)
            {
                Toast.Show(RefusedText);
            }
            return;
        }
        isAgree |= down.roleId == EntityWorld.Instance.EntSelf?.ID;
        if (team.IsMember(down.roleId))
        {
            teamMemberEnterKuaFuReplyStateList.RemoveAll(state => state.RoleID == down.roleId);
            teamMemberEnterKuaFuReplyStateList.Add(new TeamMemberEnterKuaFuReplyState(down.roleId, true));
            EventDispatcher.Broadcast(EventNames.UpdateMemberStartFightState);
        }
    }

    /// <summary>Who hasn't said yes by now has said no.</summary>
    private void EndThinking()
    {
        var hasAgreed = isAgree;
        CloseTeamEnterKuaFuReplyUI();
        if (!hasAgreed)
        {
            SendTeamEnterKuaFuAnswerReq(false);
        }
    }

    private void StopThinking()
    {
        fightInviteCoundDown?.Dispose();
        fightInviteCoundDown = null;
    }
}
