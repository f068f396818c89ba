namespace Game;

/// <summary>The player whom one has tapped in town, and what is asked before he is invited to the team.</summary>
public class CheckPlayerInfoManager : BaseSubSystemManager
{
    private const int OnlyLeaders = 516124;
    private const int TeamIsFull = 516102;
    private const int LevelDoesntFit = 516114;

    public static CheckPlayerInfoManager Instance { get; } = new();

    /// <summary>Stays until the next one; null before the first.</summary>
    public EntityParent? SelectEntityParent { get; private set; }

    /// <param name="action">runs just before the invitation goes out</param>
    public void invitePlayer(bool isHaveTeam, bool isLeader, bool isTeamFull, int teamMinLevel, int teamMaxLevel, Action action)
    {
        if (!isHaveTeam)
        {
            TeamBasicManager.Instance.SendOrganizeTeamReq(Package.DungeonType.ENUM.Team, null, 0);
        }
        else if (!isLeader)
        {
            Toast.Show(OnlyLeaders);
        }
        else if (isTeamFull || SelectEntityParent?.Lv < teamMinLevel || SelectEntityParent?.Lv > teamMaxLevel)
        {
            Toast.Show(isTeamFull ? TeamIsFull : LevelDoesntFit);
        }
        else if (SelectEntityParent is { } selected)
        {
            action();
            TeamBasicManager.Instance.SendInvitePartnerReq(selected.ID);
        }
    }

    public void Select(EntityParent player)
    {
        SelectEntityParent = player;
        LinkNavigationManager.OpenCheckPlayerInfoUI();
    }

    public override void Release() => SelectEntityParent = null;

    protected override void AddListener() => Listen<Actor>(CameraEvent.SelectModel, onSelectModelCallback);

    /// <summary>In the war of the guilds everybody is a foe. People of the town hear of their taps themselves.</summary>
    private void onSelectModelCallback(Actor actor)
    {
        if (actor is not ActorCityPlayer player || (KuaFuActivityManager.Instance.IsInKuaFu && MySceneManager.Instance.IsCurrentGuildWarCityScene))
        {
            return;
        }
        if (player.GetEntity() is { } entity && entity.ID != EntityWorld.Instance.EntSelf?.ID)
        {
            Select(entity);
        }
    }
}
