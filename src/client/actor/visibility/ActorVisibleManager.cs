namespace Game;

/// <summary>
/// Who of those outside of fights is shown. The player says how many people; who comes first is shown, and who is hidden
/// asks again until there is room.
/// </summary>
public partial class ActorVisibleManager
{
    private readonly Dictionary<long, ActorVisibleCtrl> m_avclist = [];
    private readonly HashSet<long> m_actorshowlist = [];

    public static ActorVisibleManager Instance { get; } = new();

    /// <summary>The player listens to somebody: other people don't walk through the picture.</summary>
    public bool IsTalking { get; set; }

    /// <summary>How many are shown.</summary>
    public int StatisticsShowPeople => m_actorshowlist.Count;

    /// <param name="actorType">one of <see cref="ActorType"/></param>
    /// <param name="ownerId">whom a pet belongs to</param>
    public void Add(long uuid, Transform actorTarget, int actorType, long ownerId)
    {
        var control = XUtility.AddMissingComponent<ActorVisibleCtrl>(actorTarget.SceneObject);
        m_avclist[uuid] = control;
        control.Begin(actorType, uuid, ownerId);
    }

    /// <summary>Shows it for good.</summary>
    public void Remove(Transform actorTarget)
    {
        if (actorTarget.GetComponent<ActorVisibleCtrl>() is not { } control || !control.Enabled)
        {
            return;
        }
        if (m_avclist.GetValueOrDefault(control.Uuid) == control)
        {
            m_avclist.Remove(control.Uuid);
        }
        control.End();
    }

    /// <summary>Also for whoever nobody hides.</summary>
    public bool IsShow(long uuid) =>
        EntityWorld.Instance.EntSelf is { } self
        && (self.ID == uuid || m_avclist.GetValueOrDefault(uuid) is not { } control || control.IsShow);

    /// <summary>It has got new parts, which must not be seen when it isn't.</summary>
    public void RefreshRenderers(long uuid) => m_avclist.GetValueOrDefault(uuid)?.RefreshRenderers();

    /// <param name="ignorePeopleShow">also when there are enough</param>
    /// <returns>whether it may be seen</returns>
    public bool SetShow(long uuid, bool isShow, bool ignorePeopleShow)
    {
        if (!isShow)
        {
            m_actorshowlist.Remove(uuid);
            return false;
        }
        if (!m_actorshowlist.Contains(uuid) && !ignorePeopleShow && IsPeopleShowMaximum())
        {
            return false;
        }
        m_actorshowlist.Add(uuid);
        return true;
    }

    public bool IsPeopleShowMaximum() =>
        StatisticsShowPeople >= Math.Min(GameLevelManager.GameLevelVariable.PeopleNum, GameLevelManager.GameLevelVariable.REALLY_MAX_PEOPLE);

    /// <summary>Everybody asks again.</summary>
    public void ClearAVC() => m_actorshowlist.Clear();

    /// <summary>For those who look for faults.</summary>
    public void Print()
    {
        Toast.Show("当前显示人物数量=" + StatisticsShowPeople);
        var index = 0;
        foreach (var uuid in m_actorshowlist)
        {
            Log.Error($"people index = {index++}, uuid = {uuid}");
        }
    }
}
