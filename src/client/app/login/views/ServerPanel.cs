/*
 * Splits the server list into pages of ten and shows a tab for each, the servers of one page and
 * those played last. UpdateList builds the tabs and both lists; a click on a tab comes back
 * through ServerItem or OwerItem, which refill poolList. OnEnable rebuilds owerList from the login
 * history, and UpdateList shows it as it stands, so it has to run afterwards to show the current
 * history.
 */
using ServerInfo = Game.LoginManager.ServerInfo;

namespace Game;

/// <summary>The choice of a server: pages of ten on the left, the servers of one page, and those played last.</summary>
public class ServerPanel : UIBase<ServerPanel>
{
    private const int ServerNumInOnePage = 10;

    /// <summary>The tabs and the servers of the chosen one; set in the template.</summary>
    public ListPool poolPart;
    public ListPool poolList;

    private readonly List<ServerInfo> owerList = [];
    private ListPool LatelyLoginList;

    /// <summary>Null while there is no view.</summary>
    private static List<ServerInfo> Servers => LoginManager.Instance.ServerInfoList;

    public static string GerPageIconByState(int status) => status switch
    {
        0 => "fwq_biaoshi_3",
        1 or 3 => "fwq_biaoshi_1",
        2 or 4 or 5 => "fwq_biaoshi_4",
        _ => "fwq_biaoshi_3",
    };

    public static string GerFlagIconByState(int status) => status switch
    {
        0 => "fwq_hot",
        1 or 3 => "fwq_busy",
        2 or 4 or 5 => "fwq_fluent",
        _ => "fwq_new",
    };

    /// <summary>Only new servers wear theirs.</summary>
    public static void ShowFlag(Image flag, ServerInfo.ServerStatusType status)
    {
        ResourceManager.SetCodeSprite(flag, GerFlagIconByState((int)status));
        flag.SceneObject.SetActive(status == ServerInfo.ServerStatusType.TIPS);
    }

    /// <summary>
    /// Rounds up, so a page that is only partly filled counts: 23 servers give 32 / 10 = 3 pages,
    /// 20 give 2 and none give 0.
    /// </summary>
    public int GetPageNum() => (Servers.Count + ServerNumInOnePage - 1) / ServerNumInOnePage;

    /// <summary>Pages count from the end of the list, which has the newest servers in front.</summary>
    public List<ServerInfo> GetDataByPageIndex(int index)
    {
        if (index < 0 || index >= GetPageNum())
        {
            return [];
        }
        // With 23 servers page 0 takes places 13 to 22, page 1 takes 3 to 12, and page 2 the
        // remaining 0 to 2, where Math.Max stops the start from falling to -7.
        var end = Servers.Count - index * ServerNumInOnePage;
        var start = Math.Max(0, end - ServerNumInOnePage);
        return Servers.GetRange(start, end - start);
    }

    /// <summary>
    /// The highest page holds the front of the list and so the newest servers, often fewer than
    /// ten. Without servers the index is -1, which gives an empty list.
    /// </summary>
    public List<ServerInfo> GetLastPageData() => GetDataByPageIndex(GetPageNum() - 1);

    /// <summary>
    /// Names the full range even if the page is not full: index 0 gives "S1-10" and index 2
    /// "S21-30".
    /// </summary>
    public string GerPageStringByIndex(int index) => $"S{ServerNumInOnePage * index + 1}-{ServerNumInOnePage * (index + 1)}";

    public void UpdateList()
    {
        var pages = GetPageNum();
        if (pages == 0)
        {
            return;
        }
        poolPart.Create(pages, place =>
        {
            if (poolPart.GetItemComponent<ServerItem>(place) is { } tab)
            {
                // Tabs run against the page numbers to put the newest on top: of 3 pages, place 0
                // shows page 2 and place 2 shows page 0. Place 0 is marked as chosen because its
                // servers are the ones filled in below.
                tab.UpdateText(pages - 1 - place);
                tab.SetSelect(place == 0);
            }
        });
        UpdateServerList(GetLastPageData());
        UpdateLatelyLoginList(owerList);
    }

    public void UpdateServerList(List<ServerInfo> list) => Fill(poolList, list);

    public void UpdateLatelyLoginList(List<ServerInfo> list) => Fill(LatelyLoginList, list);

    public void UpdateOwerList() => UpdateServerList(owerList);

    protected override void Preprocessing()
    {
        isMask = true;
        alpha = DEFAULT_MASK_A;
        isClick = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        LatelyLoginList = FindComponent<ListPool>("LatelyLoginGrid");
        SetLegend("State", 530803);
        SetLegend("State (1)", 530806);
        SetLegend("State (2)", 530805);
        SetLegend("State (3)", 530804);
        SetUITextContentIfExist("ServerTitle", 530808);
        SetUITextContentIfExist("LatelyTitle", 530807);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        owerList.Clear();
        foreach (var entry in LoginManager.Instance.RecentLoginHistoryDatas)
        {
            // Entries whose server is not found are left out, and a server reached by several
            // entries is listed once, at the place of the first.
            if (LoginManager.Instance.GetServerInfoByID(entry.serverID) is { } server && !owerList.Exists(known => known.serverId == server.serverId))
            {
                owerList.Add(server);
            }
        }
    }

    protected override void OnClickMaskAction() => LoginManager.Instance.CloseServerUI();

    private static void Fill(ListPool pool, List<ServerInfo> list) => pool.Create(list.Count, place =>
    {
        // The count is read again inside the callback because owerList is one shared list that
        // OnEnable empties and refills.
        if (place < list.Count)
        {
            pool.GetItemComponent<ServerListItem>(place)?.UpdateUI(list[place]);
        }
    });

    private void SetLegend(string state, int text) => SetUITextContentIfExist("StateText", text, FindTransform(state));
}
