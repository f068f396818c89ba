/*
 * Shows the guild war on two pages, one for a chosen mine and one for the own members. Opening a
 * page or tapping a mine only sends a request, with the mine's number or -1 for the own members;
 * the answer comes later as an event, and its handler fills the page. The player may have moved on
 * by then, so the handlers compare with currentResourceID or currentBtnState first. The signs on
 * the map don't depend on this and are drawn from the manager's brief data at opening and at each
 * live update. Mines count from 1 but resourceTransList from 0, so a lookup by mine subtracts 1.
 */
using Package;
using MineState = Game.GuildWarManager.MineState;

namespace Game;

/// <summary>The battlefield at a glance: the mines on the map with who is there, or what the own members have gathered.</summary>
public class GuildWarInfoUI : UIBase<GuildWarInfoUI>
{
    private const string OwnNameColor = "3FCB19";
    private const string EnemyNameColor = "FF4141";
    private const string LitTab = "y_fenye3";
    private const string DimTab = "y_fenye4";

    private const int MineCount = 5;

    /// <summary>The one in the middle.</summary>
    private const int GreatMine = 3;

    private const int ChosenFx = 115;
    private const int ChosenDepth = 3001;
    private const int NobodysText = 530332;

    private readonly List<GuildWarMineSign> resourceTransList = [];
    private ListPool warInfoItemsListPool;
    private RectTransform mFlagSelf;
    private GuildWarInfoBtnState currentBtnState;

    /// <summary>The chosen mine; 0 for none.</summary>
    private int currentResourceID;

    /// <summary>
    /// The effect that marks the chosen mine; 0 when there is none.
    /// </summary>
    private int m_fxID;

    private enum GuildWarInfoBtnState
    {
        MyGuildWarInfoBtn = 0,
        GuildWarBattleInfo = 1,
    }

    private static GuildWarManager War => GuildWarManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        warInfoItemsListPool = FindComponent<ListPool>("WarInfoItemsListPool");
        mFlagSelf = FindComponent<RectTransform>("FlagSelf");
        for (var id = 1; id <= MineCount; id++)
        {
            // Each round needs its own copy, because the lambdas would share the loop's variable.
            // It is 6 after the loop, so a tap on any sign would ask for a mine that doesn't
            // exist.
            var mine = id;
            resourceTransList.Add(FindComponent<GuildWarMineSign>($"Resource{id}"));
            resourceTransList[^1].Wire(() => OnClickResourceBtn(mine));
        }
        On("GoToResourceBtn", OnClickGoToResourceBtn);
        On("BattleInfoBtn", () => RefreshUIByType(GuildWarInfoBtnState.GuildWarBattleInfo));
        On("MyGuildInfoBtn", () => RefreshUIByType(GuildWarInfoBtnState.MyGuildWarInfoBtn));
        SetText("ResourceInfoText", "");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetMyGuildMembersInGuildWar, UpdateMyGuildMemberList);
        Listen<GetMemberInGuildWarRes>(EventNames.OnUpdateCurrentResourceInfo, OnUpdateCurrentResourceInfo);
        Listen(GuildWarManagerEvent.UpdateAllMineLiveData, UpdateAllMineLiveData);
    }

    protected override void UpdateDataUI()
    {
        if (RadarManager.Instance.Minimap is { Length: > 0 } map)
        {
            ResourceManager.SetTexture(FindComponent<RawImage>("Map"), map);
        }
        ShowGuildNames();
        warInfoItemsListPool.Clear();
        // Each showing starts on the battle page, whichever was open before, and this also asks
        // for the members at a mine.
        RefreshUIByType(GuildWarInfoBtnState.GuildWarBattleInfo);
        UpdateAllMineLiveData();
    }

    protected override void OnDisable()
    {
        DeleteFx();
        warInfoItemsListPool.Clear();
        base.OnDisable();
    }

    protected override void Update()
    {
        // Read anew in each frame, so the flag keeps up with the player while the window is open.
        mFlagSelf.AnchoredPosition = RadarManager.Instance.GetSelfPosInMap(RadarManager.size_mapImage_guildwar);
        mFlagSelf.LocalEulerAngles = new Vector3(0, 0, RadarManager.Instance.GetSelfRotationZ());
    }

    /// <summary>They change with each match.</summary>
    private void ShowGuildNames()
    {
        var own = TextColorMgr.GetTextWithColor(War.MyGuildName.Plain(), OwnNameColor);
        var enemy = TextColorMgr.GetTextWithColor(War.EnemyGuildName.Plain(), EnemyNameColor);
        // The colour belongs to the guild and the side to the scene: the own name keeps its colour
        // whether it stands left or right.
        SetText("GuildNameTextL", War.IsMyGuildInSceneLeft ? own : enemy);
        SetText("GuildNameTextR", War.IsMyGuildInSceneLeft ? enemy : own);
    }

    private void RefreshUIByType(GuildWarInfoBtnState type)
    {
        currentBtnState = type;
        var isBattle = type == GuildWarInfoBtnState.GuildWarBattleInfo;
        // The members' page has no chosen mine to mark. The battle page gets its mark back through
        // OnClickResourceBtn below.
        DeleteFx();
        RefreshBtnByType(isBattle);
        ShowPart("GuildWarBattleInfoPanel", isBattle);
        ShowPart("MyGuildMemberInfoPanel", !isBattle);
        if (isBattle)
        {
            // The mine of the last battle is chosen if it is one of 1 to 5. Another number, such
            // as 0, leads to mine 3.
            OnClickResourceBtn(War.LastBattleNo is >= 1 and <= MineCount and var last ? last : GreatMine);
        }
        else
        {
            RefreshMyGuildMemberPanel();
        }
    }

    /// <summary>
    /// The answer is announced by OnGetMyGuildMembersInGuildWar, and UpdateMyGuildMemberList then
    /// makes the rows.
    /// </summary>
    private static void RefreshMyGuildMemberPanel() => War.SendGetMemberInGuildReq(-1);

    private void RefreshBtnByType(bool isBattle)
    {
        SetBtnLightAndDim("BattleInfoBtn", isBattle);
        SetBtnLightAndDim("MyGuildInfoBtn", !isBattle);
    }

    private void SetBtnLightAndDim(string tab, bool isLight) =>
        UIHelper.SetFenLeiAnNiuImg(FindTransform(tab).SceneObject, isLight ? LitTab : DimTab, isLight, "btnText");

    private void OnClickResourceBtn(int mine)
    {
        // The old mark has to go first: only one id is kept, and overwriting it would leave that
        // effect on the map with no way to end it here.
        DeleteFx();
        m_fxID = FXSpineManager.Instance.PlaySpine(ChosenFx, resourceTransList[mine - 1].Mark, nameof(GuildWarInfoUI), ChosenDepth);
        RefreshGuildBattleInfoPanel(mine);
    }

    private void RefreshGuildBattleInfoPanel(int resourceID)
    {
        // Set before the request goes out, since the answer is only accepted for the mine stored
        // here.
        currentResourceID = resourceID;
        War.SendGetMemberInGuildReq(resourceID);
    }

    private void DeleteFx()
    {
        FXSpineManager.Instance.DeleteSpine(m_fxID, false);
        // Reset so that a later call doesn't pass on the id of an effect already deleted.
        m_fxID = 0;
    }

    private void OnClickGoToResourceBtn()
    {
        // With no mine chosen the button does nothing, and the window stays open.
        if (currentResourceID > 0)
        {
            War.NavToMine(currentResourceID);
            Close();
        }
    }

    /// <summary>Who has chosen another mine meanwhile waits for that one.</summary>
    private void OnUpdateCurrentResourceInfo(GetMemberInGuildWarRes down)
    {
        // If the player taps mine 2 and then 4, the answer for 2 finds 4 stored here and is
        // dropped.
        if (down.inResourceId != currentResourceID)
        {
            return;
        }
        UpdateMineInfoTitleText(currentResourceID);
        ShowMembers("MyGuildMemberList", down.myMembersInfo);
        ShowMembers("EnemyGuildMemberList", down.faceMembersInfo);
    }

    /// <summary>There is no room for more than the list has places.</summary>
    private void ShowMembers(string list, List<MemberInGuildScene> members)
    {
        // Goes through the places and not the members, so that a place left over is given null and
        // doesn't keep someone from the mine shown before. With three members and five places the
        // last two get null.
        foreach (var (index, slot) in FindTransform(list).SceneObject.GetComponentsInChildren<GuildWarMemberSlot>(true).Index())
        {
            slot.Show(members.ElementAtOrDefault(index)?.memberInfo);
        }
    }

    /// <summary>
    /// The switch is worked out before the plus, so it only picks what follows the mine's name: the
    /// holder's guild, or the text for a mine that neither guild holds.
    /// </summary>
    private void UpdateMineInfoTitleText(int resourceID) => SetText("ResourceInfoText", GuildWarManager.GetMinePointName(resourceID) + War.GetMineState(resourceID) switch
    {
        MineState.Enemy => " " + War.EnemyGuildName,
        MineState.My => " " + War.MyGuildName,
        _ => Words.Of(NobodysText),
    });

    private void UpdateAllMineLiveData()
    {
        for (var id = 1; id <= MineCount; id++)
        {
            UpdateMineDataByID(id);
        }
    }

    private void UpdateMineDataByID(int resourceID)
    {
        // As long as nothing is known of a mine, its sign stays as it is.
        if (War.GuildWarResourceBriefDic is not { } briefs || !briefs.ContainsKey(resourceID))
        {
            return;
        }
        resourceTransList[resourceID - 1].Show(briefs[resourceID], War.GetMineState(resourceID), resourceID == GreatMine);
    }

    private void UpdateMyGuildMemberList()
    {
        var members = War.MyGuildMemberInSceneList ?? [];
        // The answer may arrive when the player is back on the battle page; then no rows are made.
        // The rank is the place in the list, from 1, so the order in which the manager holds the
        // members decides who gets a medal.
        warInfoItemsListPool.Create(currentBtnState == GuildWarInfoBtnState.MyGuildWarInfoBtn ? members.Count : 0, index =>
        {
            if (index < members.Count)
            {
                warInfoItemsListPool.GetItemComponent<GuildWarInfoItem>(index).UpdateItem(members[index], index + 1);
            }
        });
    }
}
