using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The server puts a team together for who has none. The features that ask for it open the window that they want.</summary>
public sealed class TeamManager : BaseSubSystemManager
{
    private const int QuickText = 530134;

    /// <summary>Seconds that the window outlasts the search.</summary>
    private const int Spare = 5;

    private TeamManager()
    {
    }

    public static TeamManager Instance { get; } = new();

    /// <summary>The last search was to be a quick one. No window opens for those.</summary>
    public bool isQuick { get; private set; }

    public bool isMatching { get; private set; }

    /// <summary>Seconds in which the others are looked for.</summary>
    /// <param name="key">of the settings</param>
    public static int GetMatchTime(string key) => (int)double.Parse(GameTables.Instance.Row<MultiCopy>(key)?.value ?? "0", CultureInfo.InvariantCulture);

    /// <summary>Each search says anew what it is.</summary>
    public override void Release()
    {
    }

    public void SendPveAutoMatchReq(int type)
    {
        isQuick = type == (int)AutoMatchType.ENUM.Rule1;
        SendEntry(new AutoMatchReq { matchType = (AutoMatchType.ENUM)type });
    }

    public void SendCancelAutoMatchReq() => VitalSend(new CancelAutoMatchReq());

    /// <summary>The search goes on; the player can have it quicker.</summary>
    public void OpenQuickMatchUI()
    {
        if (!isQuick)
        {
            Open()?.SetDataOkAndCanle(
                GetMatchTime("match_auto_time"), true, SendCancelAutoMatchReq, () => SendPveAutoMatchReq((int)AutoMatchType.ENUM.Rule1), MatchEnd, Words.Of(QuickText));
        }
    }

    /// <returns>for other words than the usual ones</returns>
    public MatchUI? OpenMatchUI()
    {
        if (isQuick)
        {
            return null;
        }
        isMatching = true;
        var view = Open();
        view?.SetDataCanle(GetMatchTime("match_2_time") + Spare, true, SendCancelAutoMatchReq, MatchEnd);
        return view;
    }

    public void CloseMatchUI()
    {
        isMatching = false;
        UIManagerControl.Instance.UnLoadUIPrefab("MatchUI");
    }

    public void MatchEnd() => isMatching = false;

    protected override void AddListener()
    {
        Answer<AnswerMatchRes>(static _ => { });
        NetworkManager.AddListenEvent<AutoMatchRes>(OnAutoMatchRes, ServerType.Data);
        Answer<TeamMatchStatusNty>(OnTeamMatchStatusNty);
        Answer<AutoMatchNty>(OnAutoMatchNty);
        Answer<CancelAutoMatchRes>(_ => CloseMatchUI());
    }

    private static MatchUI? Open() => LinkNavigationManager.OpenInFrontOfTown("MatchUI") as MatchUI;

    private void OnAutoMatchRes(short state, AutoMatchRes? down)
    {
        EventDispatcher.Broadcast(state == Status.SUCCESS ? EventNames.TeamAotoMatchSpecial : EventNames.TeamAotoMatchError, isQuick);
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
    }

    private void OnTeamMatchStatusNty(TeamMatchStatusNty down)
    {
        switch (down.matchStatus)
        {
            case TeamMatchStatus.ENUM.AutoMatch:
                isMatching = true;
                EventDispatcher.Broadcast(EventNames.TeamAotoMatch, false);
                break;
            case TeamMatchStatus.ENUM.QuickEnter:
                CloseMatchUI();
                EventDispatcher.Broadcast(EventNames.TeamAotoMatch, true);
                break;
            case TeamMatchStatus.ENUM.LeaderInvite:
                EventDispatcher.Broadcast(EventNames.CloseMultiTimeUp);
                CloseMatchUI();
                break;
        }
    }

    private void OnAutoMatchNty(AutoMatchNty down)
    {
        if (down.retCode > 0)
        {
            StateManager.Instance.StateShow((short)down.retCode, 0);
            CloseMatchUI();
        }
    }
}
