using GameData;
using Package;

namespace Game;

/// <summary>The bosses of the fields, page by page: where each lives, when it comes, what it leaves, and the way there.</summary>
public class BossBookUI : UIBase<BossBookUI>
{
    private const int NextText = 517521;
    private const int AliveText = 88880003;
    private const int HabitatText = 517519;
    private const int GoText = 517518;
    private const int VipText = 517517;
    private const int SingleRewardsText = 517522;
    private const int TeamRewardsText = 517523;
    private const int NoRewardsText = 517524;
    private const int LockedText = 606121;
    private const int QuestionTitle = 621264;
    private const int VipQuestion = 505106;

    private readonly List<SceneObject> drops = [];
    private RolePreview preview;
    private ListPool pages;
    private ListPool bosses;
    private Toggle m_TrackToggle;
    private TimeCountDown? rest;
    private int curBossId;
    private int curPage;

    private static BossBookManager Manager => BossBookManager.Instance;

    private static List<int> Pages => [.. Manager.PageDictionary.Keys.Order()];

    /// <summary>Not before the role's level allows it.</summary>
    public void TurnToPage(int pageId)
    {
        if (GameTables.Instance.Row<BMuLuFenYe>(pageId) is { } row && EntityWorld.Instance.EntSelf!.Lv < row.level)
        {
            Toast.Show(LockedText, row.level);
            return;
        }
        SelPage(pageId);
    }

    protected override void Preprocessing()
    {
        base.Preprocessing();
        ButtonCloseName = "BtnExit";
    }

    protected override void InitUI()
    {
        base.InitUI();
        preview = new RolePreview(FindComponent<RawImage>("RawImageModel"), FindTransform("ImageTouchPlace").SceneObject);
        pages = FindComponent<ListPool>("ScrollLayoutTop");
        bosses = FindComponent<ListPool>("ScrollLayoutLeft");
        m_TrackToggle = FindComponent<Toggle>("TrackOn");
        m_TrackToggle.ValueChanged += isOn => Manager.SendTraceBossReq(curBossId, isOn);
        On("BtnDropRecord", () => Manager.SendGetBossDropLogReq(curPage));
        On("BtnSlayRecord", () => Manager.SendGetBossKilledLogReq(curBossId));
        On("BtnGo", OnClickGo);
        On("BtnMonsterModel", () => SwitchModelAndDrop(true));
        On("BtnDropPreview", () => SwitchModelAndDrop(false));
    }

    protected override void AddListeners()
    {
        Listen<List<BossKilledLog>>(EventNames.BossSlayLogUpdate, log => Open<BossBookSlayRecordUI>()?.SetSlayLog(curBossId, log));
        Listen<List<BossDropLog>>(EventNames.BossDropLogUpdate, log => Open<BossBookDropRecordUI>()?.SetDropLog(log));
        Listen<List<int>>(EventNames.BossBookPageUpdate, ids => When(ids.Contains(curBossId), UpdateBossInfo));
        Listen<int>(EventNames.BossBookItemUpdate, id => When(id == curBossId, UpdateBossInfo));
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, UpdateFightTimes);
        Listen<List<int>>(EventNames.BossBookBossDataUpdate, ids => ids.ForEach(id =>
            When(Manager.GetPageDictionary(curPage)?.Contains(id) == true, () => Manager.SendGetBossLabelInfoReq(id))));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        preview.Open();
    }

    /// <summary>It opens where it was closed, or where a link leads.</summary>
    protected override void UpdateDataUI()
    {
        SwitchModelAndDrop(true);
        SetAsFirstSibling();
        if (Pages is { Count: > 0 } all)
        {
            SelPage(all[Manager.CurrentUITabIndex < all.Count ? Manager.CurrentUITabIndex : 0]);
        }
        if (UIBaseHelp.GetCustomData(prefabName) is int and > 0 and var page)
        {
            TurnToPage(page);
        }
    }

    protected override void OnDisable()
    {
        StopRest();
        WaitUI.CloseUI(0);
        preview.Close();
        Manager.SavePushSettings();
        base.OnDisable();
    }

    /// <summary>Nothing when the book has been closed before the answer came.</summary>
    private T? Open<T>() where T : UIBase =>
        SceneObject.ActiveInHierarchy ? UIManagerControl.Instance.OpenUI(typeof(T).Name, UINodesManager.MiddleUIRoot) as T : null;

    /// <summary>Listeners also hear while the book is closed.</summary>
    private void When(bool isConcerned, Action act)
    {
        if (isConcerned && SceneObject.ActiveInHierarchy)
        {
            act();
        }
    }

    private void SwitchModelAndDrop(bool isShowModel)
    {
        ShowPart("PanelModel", isShowModel);
        ShowPart("BtnDropPreview", isShowModel);
        ShowPart("PanelDropPreview", !isShowModel);
        ShowPart("BtnMonsterModel", !isShowModel);
    }

    private void SelPage(int page)
    {
        var all = Pages;
        pages.Create(all.Count, place =>
        {
            var button = pages.GetItemComponent<BossBookPageBtn>(place);
            button.InitBtn(all[place], () => TurnToPage(all[place]));
            button.SetSelect(all[place] == page);
        });
        if (Manager.GetPageDictionary(page) is { } ids)
        {
            (curPage, Manager.CurrentUITabIndex) = (page, page - 1);
            SelBoss(ids[0]);
            UpdateFightTimes();
        }
        Manager.SendGetBossPageInfoReq(page);
    }

    private void SelBoss(int boss)
    {
        var ids = Manager.GetPageDictionary(curPage)!;
        bosses.Create(ids.Count, place =>
        {
            var button = bosses.GetItemComponent<BossBookBossBtn>(place);
            button.UpdateBtn(ids[place], () => OnClickBoss(ids[place]));
            button.SetSelect(ids[place] == boss);
        });
        UpdateBossShow(boss);
    }

    private void OnClickBoss(int boss)
    {
        SelBoss(boss);
        Manager.SendGetBossLabelInfoReq(boss);
    }

    private void UpdateBossShow(int boss)
    {
        StopRest();
        SetText("TextRefresh", "");
        SetText("TextRefreshTime", "");
        m_TrackToggle.SetIsOnQuietly(false);
        drops.ForEach(static drop => EngineObject.Destroy(drop));
        drops.Clear();
        curBossId = 0;
        if (GameTables.Instance.Row<BossBiaoQian>(boss) is not { } row)
        {
            return;
        }

        curBossId = boss;
        SetText("TextBossName", Words.Of(row.nameId));
        SetText("TextHabitat", Words.Of(HabitatText) + Words.Of(GameTables.Instance.Row<ZhuChengPeiZhi>(row.scene)!.name));
        SetText("TextBtnGo", CanTravelTo(row) ? Words.Of(GoText) : Words.Of(VipText, row.vipLevel));
        WaitUI.OpenUI(0);
        preview.ShowBoss(row.modelId, row.modelOffset, row.modelAngle, static () => WaitUI.CloseUI(0));
        var place = (RectTransform)FindTransform("ScrollLayoutDrop");
        place.AnchoredPosition = Vector2.Zero;
        drops.AddRange(row.dropItem.Select(item => ItemShow.ShowItem(place, item, ItemShow.NoCount, false, UINodesManager.T2RootOfSpecial)));
    }

    private static bool CanTravelTo(BossBiaoQian row) => EntityWorld.Instance.EntSelf!.VipLv >= row.vipLevel;

    private void UpdateBossInfo()
    {
        StopRest();
        if (Manager.GetBossItemInfo(curBossId) is not { } boss)
        {
            return;
        }
        m_TrackToggle.SetIsOnQuietly(boss.trackFlag);
        var seconds = boss.nextRefreshSec - TimeManager.Instance.PreciseServerSecond;
        if (boss.survivalBossCount < 1 && seconds > 0)
        {
            SetText("TextRefresh", Words.Of(NextText));
            rest = new TimeCountDown(seconds, TimeFormat.HHMMSS, ShowRest, ShowRest, true);
            ShowRest();
        }
        else
        {
            SetText("TextRefresh", Words.Of(AliveText));
            SetText("TextRefreshTime", boss.survivalBossCount.ToString());
        }

        void ShowRest() => SetText("TextRefreshTime", rest!.GetTime());
    }

    private void StopRest()
    {
        rest?.Dispose();
        rest = null;
    }

    private void UpdateFightTimes()
    {
        var manager = WildBossManager.Instance;
        SetText("TextFightTimes1", curPage switch
        {
            1 => Words.Of(SingleRewardsText, manager.BossRemainRewardTimes, WildBossManager.BossRewardTimes),
            2 => Words.Of(TeamRewardsText, manager.MultiBossRemainRewardTimes, WildBossManager.MultiBossRewardTimes),
            _ => Words.Of(NoRewardsText),
        });
    }

    private void OnClickGo()
    {
        if (GameTables.Instance.Row<BossBiaoQian>(curBossId) is not { } row)
        {
            return;
        }
        if (!CanTravelTo(row))
        {
            DialogBoxUIViewModel.Instance.ShowAsOKCancel(
                Words.Of(QuestionTitle), Words.Of(VipQuestion), null, LookAtVip, GameDataUtils.GetNoticeText(103), GameDataUtils.GetNoticeText(102));
        }
        else if (Manager.TeleportAndNavToBoss(curBossId))
        {
            Show(false);
        }

        void LookAtVip()
        {
            Show(false);
            LinkNavigationManager.OpenVIPUI2VipLimit();
        }
    }
}
