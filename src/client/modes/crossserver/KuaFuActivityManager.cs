using Package;

namespace Game;

/// <summary>Activities on the server that several servers share.</summary>
public partial class KuaFuActivityManager : BaseSubSystemManager
{
    public static KuaFuActivityManager Instance { get; } = new();

    /// <summary>The role is signed in there.</summary>
    public bool IsInKuaFu { get; set; }

    /// <summary>It comes from a fight there, so the hall opens again when the town does.</summary>
    public bool returnFromKuaFuBattle { get; set; }

    /// <summary>The role goes to a map of its own server and stays signed in here.</summary>
    public void SendBackToLocalServer()
    {
        returnFromKuaFuBattle = true;
        NetworkManager.Send(new BackToOriginServiceReq(), ServerType.Data);
    }

    /// <summary>The season is open on this server.</summary>
    public bool IsOpenActivity { get; private set; }

    /// <summary>The one last asked for; -1 without one.</summary>
    public int CurrentActivityID { get; private set; } = -1;

    /// <summary>The team is asked to go there together.</summary>
    public TeamEnterCrossServiceNty? TeamInviteInfo { get; set; }

    /// <summary>Who comes along, as far as they have said so.</summary>
    public List<TeamMemberEnterKuaFuReplyState> teamMemberEnterKuaFuReplyStateList { get; } = [];

    public bool CheckCanShowRedPoint() => IsOpenActivity;

    /// <param name="sToken">of the team that enters together; empty for who goes alone</param>
    public void SendEnterKuaFuServerReq(int activityID, string sToken)
    {
        CurrentActivityID = activityID;
        NetworkManager.Send(new EnterCrossServiceReq { id = activityID, token = sToken }, ServerType.Data);
        WaitUI.OpenUI(10000);
    }

    public override void Release()
    {
        IsOpenActivity = IsInKuaFu = returnFromKuaFuBattle = false;
        CurrentActivityID = -1;
        TeamInviteInfo = null;
        teamMemberEnterKuaFuReplyStateList.Clear();
    }

    protected override void AddListener()
    {
        Answer<CrossActiveCenterLoginPush>(down =>
        {
            IsOpenActivity = down.isOpen;
            EventDispatcher.Broadcast(EventNames.KuaFuActivityOpenOrClose);
        });
        Answer<TeamEnterCrossServiceNty>(down =>
        {
            TeamInviteInfo = down;
            EventDispatcher.Broadcast(EventNames.UpdateBeInvitedKuaFuCount);
        });
    }
}
