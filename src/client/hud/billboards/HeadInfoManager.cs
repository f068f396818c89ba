/*
 * Keeps one HeadInfoData for each uuid that has a plate, and with it the flags that say what is
 * shown. AddHeadInfo takes a unit from the layer, ties it to a position on the actor, dresses it
 * and lets the scene set its flags; RemoveHeadInfo gives the unit back. The switches look the data
 * up by uuid, change a flag and have the unit redraw, and do nothing for a uuid without a plate.
 */
using Package;

namespace Game;

/// <summary>The name plates over heads: who has one, and whether it is seen.</summary>
public partial class HeadInfoManager
{
    /// <summary>Above the arrows.</summary>
    private const int Order = 2;

    private readonly List<HeadInfoData> m_datas = [];
    private BillboardLayer? layer;

    public static HeadInfoManager Instance { get; } = new();

    /// <summary>Made anew when the interface is.</summary>
    private BillboardLayer Layer
    {
        get
        {
            if (!layer)
            {
                // The listed units belonged to the layer that is gone, so they must not be
                // refreshed or returned to the new one.
                m_datas.Clear();
                roomTime = 0;
                layer = BillboardLayer.Create("Pool2HeadInfo", Order, nameof(HeadInfoUnit), FollowAll);
            }
            return layer!;
        }
    }

    /// <summary>Their health has a place of its own on the screen.</summary>
    public static bool IsNoHeadInfoType(int actorType) => actorType is ActorType.Monster_Boss or ActorType.Monster_BossTeammate;

    /// <summary>Once in the program's life.</summary>
    public void Init()
    {
        EventDispatcher.AddListener<long, int>(BillboardManager.EventNames.Title, SetTitle);
        EventDispatcher.AddListener<long, string>(BillboardManager.EventNames.GuildTitle, SetGuildTitle);
        EventDispatcher.AddListener<long, int>(BillboardManager.EventNames.MilitaryRank, SetMilitaryRank);
        EventDispatcher.AddListener<int>(SceneManagerEvent.LoadSceneEnd, _ => m_datas.ForEach(ShowByScene));
        NetworkManager.AddListenEvent<RoleInfoBroadcastNty>(OnRoleInfoBroadcastNty, ServerType.Data);
    }

    /// <param name="height">tenths of a metre</param>
    /// <param name="avc_control">it may be hidden when too many stand around</param>
    public void AddHeadInfo(int actorType, Transform actorRoot, float height, long uuid, bool avc_control, bool isShowOfLogic)
    {
        if (!SystemConfig.IsBillboardOn || EntityWorld.Instance.EntSelf == null)
        {
            return;
        }
        if (uuid <= 0)
        {
            Log.Error($"AddHeadInfo异常, uuid <= 0: {uuid}");
            return;
        }
        // Removal comes before the check of the type, so a uuid that is added again as a boss
        // loses its old plate. It also keeps uuids unique in the list, on which GetData relies.
        RemoveHeadInfo(uuid);
        if (IsNoHeadInfoType(actorType) || Layer.Take<HeadInfoUnit>() is not { } unit)
        {
            return;
        }
        // Without avc_control the plate counts as having room. In isBloodBarOff true means that
        // the bar is not switched off, the same sense in which ShowBloodBarByOff sets it.
        var data = new HeadInfoData(uuid, actorType, BillboardManager.AddHeadInfoPosition(actorRoot, height), unit)
        {
            isShowOfLogic = isShowOfLogic,
            isShowOfAVC = !avc_control || ActorVisibleManager.Instance.IsShow(uuid),
            isBloodBarOff = !BillboardManager.Instance.IsBillboardInfoOff(uuid, BillboardManager.BillboardInfoOffOption.BloodBar),
        };
        m_datas.Add(data);
        // Dress must come first: ShowByScene ends in RefreshAll, which switches the bar of the
        // kind that Dress has chosen.
        unit.Dress(actorType);
        ShowByScene(data);
    }

    public void RemoveHeadInfo(long uuid)
    {
        if (GetData(uuid) is { } data)
        {
            m_datas.Remove(data);
            Layer.Return(data.Unit);
        }
    }

    public HeadInfoData? GetData(long uuid)
    {
        foreach (var data in m_datas)
        {
            if (data.uuid == uuid)
            {
                return data;
            }
        }
        return null;
    }

    /// <summary>
    /// Hides the layer as a whole; the data and their flags stay as they are for when it is
    /// switched on again.
    /// </summary>
    public void Switch(bool isOn) => Layer.SceneObject.SetActive(isOn);

    /// <summary>It lives and isn't hidden.</summary>
    public void show_control_logic(long uuid, bool isShow)
    {
        // An unchanged flag costs no redraw, unlike in Change, which redraws whatever the value
        // was.
        if (GetData(uuid) is { } data && data.isShowOfLogic != isShow)
        {
            data.isShowOfLogic = isShow;
            data.Unit.RefreshAll(data);
        }
    }

    /// <summary>There is room for it among those who are shown.</summary>
    public void show_control_actorvisible(long uuid, bool isShow)
    {
        if (GetData(uuid) is { } data && data.isShowOfAVC != isShow)
        {
            data.isShowOfAVC = isShow;
            data.Unit.RefreshAll(data);
        }
    }

    /// <summary>
    /// This holds until the next scene has loaded, when ShowByScene sets name, title, guild and
    /// icon afresh from the table.
    /// </summary>
    public void ShowName(long uuid, bool isShow) => Change(uuid, data => data.isShowName = isShow);

    public void ShowTitle(long uuid, bool isShow) => Change(uuid, data => data.isShowTitle = isShow);

    public void ShowGuildTitle(long uuid, bool isShow) => Change(uuid, data => data.isShowGuildTitle = isShow);

    public void ShowCommonIcon(long uuid, bool isShow) => Change(uuid, data => data.isShowCommonIcon = isShow);

    /// <summary>For who never has a bar, wherever it is.</summary>
    public void ShowBloodBarByOff(long uuid, bool isShow) => Change(uuid, data => data.isBloodBarOff = isShow);

    private void Change(long uuid, Action<HeadInfoData> change)
    {
        if (GetData(uuid) is { } data)
        {
            change(data);
            data.Unit.RefreshAll(data);
        }
    }
}
