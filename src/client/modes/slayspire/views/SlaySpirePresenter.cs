using GameData;
using Package;

namespace Game;

/// <summary>
/// Between the tower and its view, as long as the view is shown: what the player presses becomes questions and requests, and
/// what the manager hears becomes doors, floors and slots.
/// </summary>
public sealed class SlaySpirePresenter : IPresenter
{
    public const string Event_OnUpdateLevelInfoRes = "SlaySpirePresenter.OnUpdateLevelInfoRes";
    public const string Event_OnUpdateCurrentLevel = "SlaySpirePresenter.OnUpdateCurrentLevel";
    public const string Event_OnResetSpire = "SlaySpirePresenter.OnResetSpire";
    public const string Event_OnBeginChallengeRes = "SlaySpirePresenter.OnBeginChallengeRes";
    public const string Event_OnUpdateTimesRes = "SlaySpirePresenter.OnUpdateTimesRes";
    public const string Event_OnUpdateBuffItem = "SlaySpirePresenter.OnUpdateBuffItem";
    public const string Event_OnUpdateDoor = "SlaySpirePresenter.OnUpdateDoor";
    public const string Event_OnGotoMyRes = "SlaySpirePresenter.OnGotoMyRes";
    public const string Event_OnSetCanOre = "SlaySpirePresenter.OnSetCanOre";

    public const int DOOR_MAX_NUM = 4;

    private const int Buff = 1;
    private const int Debuff = 2;

    private const int HelpTitle = 19051731;
    private const int HelpText = 19051732;
    private const int RewardTitle = 530522;
    private const int QuestionTitle = 513253;
    private const int ResetQuestion = 19051728;
    private const int ProphesyPrice = 71010;
    private const int ProphesyQuestion = 205000028;
    private const int SweepQuestion = 19052613;

    private readonly Subscriptions subscriptions = new();
    private readonly PreviewDoor?[] m_PreviewDoors = new PreviewDoor?[DOOR_MAX_NUM];
    private readonly SlaySpireUI m_SlaySpireView;
    private readonly SpireBuffs m_SpireBuffs;
    private readonly SpireBuffs m_SpireDeBuffs;
    private readonly IPlayerInfo m_PlayerInfo;
    private bool m_IsInit;

    /// <summary>The floor asked for last; -1 to ask again.</summary>
    private int m_LastId = -1;

    public SlaySpirePresenter(SlaySpireUI slaySpireView, SpireBuffs spireBuffs, SpireBuffs spireDeBuffs, IPlayerInfo playInfo)
    {
        (m_SlaySpireView, m_SpireBuffs, m_SpireDeBuffs, m_PlayerInfo) = (slaySpireView, spireBuffs, spireDeBuffs, playInfo);
        AddListeners();
    }

    private static SlaySpireManager Manager => SlaySpireManager.Instance;

    /// <summary>The view is gone, or hidden.</summary>
    public void ReleaseSelf() => subscriptions.End();

    /// <summary>All parts of the view are there.</summary>
    public void OnLoadEnd()
    {
        ShowLevels(Manager.CurrentLevel);
        m_SlaySpireView.UpdateLevelItemState(Manager.CurrentLevel);
        UpdatePlayerInfo();
        m_IsInit = true;
        CheckSweep();
    }

    /// <param name="pageIndex">counts from the player's floor downwards</param>
    public void OnSelected(int pageIndex)
    {
        var floor = Manager.CurrentLevel - pageIndex;
        if (!m_IsInit || floor == m_LastId || floor < 1)
        {
            return;
        }
        m_LastId = floor;
        m_SlaySpireView.UpdateSelect(floor);
        Manager.SendLevelInfoReq(floor);
    }

    public void OnClickDoorLeftBtn(int id, PreviewDoor.DoorState doorState)
    {
        Manager.CurrentSelectDoor = id;
        switch (doorState)
        {
            case PreviewDoor.DoorState.Prophesy:
                Prophesy(id);
                break;
            case PreviewDoor.DoorState.Challenge:
                m_PreviewDoors.ElementAtOrDefault(id)?.ApplyToChallenge();
                break;
            case PreviewDoor.DoorState.MonsterOccupy:
                Manager.SendPlunderResourcesReq(id);
                break;
            case PreviewDoor.DoorState.PlayerOccupy:
                Manager.SendStartToOccupyReq(id);
                break;
            case PreviewDoor.DoorState.SelfOccupy:
                Manager.SendStartToPeekReq(id);
                break;
        }
    }

    public void OnClickDoorRightBtn(int id, PreviewDoor.DoorState doorState)
    {
        if (doorState == PreviewDoor.DoorState.PlayerOccupy)
        {
            Manager.CurrentSelectDoor = id;
            Manager.SendStartToPeekReq(id);
        }
    }

    public static void OnClickHelpBtn() => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText);

    public static void OnClickChanRankBtn() => Manager.SendSlaySpireRankReq();

    public static void OnClickRewardBtn() =>
        RewardUI.OpenRewardUI(Manager.GetRewardList(Manager.PassRewardId), UINodesManager.TopUIRoot, Words.Of(RewardTitle));

    public static void OnClickDigOre() => Manager.SendCheckSelfOreInfoReq();

    public static void OnClickResetSpire() =>
        Dialog.Ask(ResetQuestion, Manager.SendAllLevelsResetReq, title: QuestionTitle);

    private void AddListeners()
    {
        subscriptions.Add<int>(Event_OnUpdateLevelInfoRes, OnUpdateLevelInfoRes);
        subscriptions.Add<PredictDoorInfo>(Event_OnUpdateDoor, door => m_PreviewDoors.ElementAtOrDefault(door.index)?.UpdateDoor(door));
        subscriptions.Add<int, int>(Event_OnUpdateTimesRes, m_SlaySpireView.UpdateTimes);
        subscriptions.Add<int>(Event_OnBeginChallengeRes, index => m_PreviewDoors.ElementAtOrDefault(index)?.BeginChallenge());
        subscriptions.Add<KillingTowerBuffInfo>(Event_OnUpdateBuffItem, OnUpdateBuffItem);
        subscriptions.Add<int>(Event_OnUpdateCurrentLevel, OnUpdateCurrentLevel);
        subscriptions.Add<KillingTowerPickBoxRes>(SlayTreasureBox.E_OnOpenTreasureBoxRes, _ => GoTo(Manager.CurrentLevel));
        subscriptions.Add<KillingTowerStoneRes>(CaiquanChoose2Presenter.E_OnCaiquanResult, _ => GoTo(Manager.CurrentLevel));
        subscriptions.Add(Event_OnGotoMyRes, () => GoTo(Manager.CurrentDigOre));
        subscriptions.Add<int>(Event_OnSetCanOre, floor => m_SlaySpireView.SetOreShow(floor > 0, floor));
        subscriptions.Add(EventNames.OnGetRoleAttrChangedNty, UpdatePlayerInfo);
        subscriptions.Add(ParticularCityAttrChangedEvent.LvChanged, () => Manager.SendLevelInfoReq(m_LastId)); // slots may ask for a level
        subscriptions.Add(Event_OnResetSpire, () => m_LastId = -1);
    }

    private void OnUpdateCurrentLevel(int currentLevel)
    {
        UpdatePlayerInfo();
        ShowLevels(currentLevel);
        CheckSweep();
    }

    private void ShowLevels(int currentLevel)
    {
        m_SlaySpireView.CreateLevels(Manager.GetInitLevelsCount());
        m_SlaySpireView.UpdateScrollVerticalSize(currentLevel);
        GoTo(currentLevel);
    }

    private void GoTo(int floor) => m_SlaySpireView.OnClickLevelItem(floor);

    private void OnUpdateLevelInfoRes(int id)
    {
        m_SlaySpireView.UpdateFastPassInfo(Manager.IsCurrentBossLevel ? Manager.FastPassInfo : null, id);
        m_SlaySpireView.UpdateFirstPassInfo(Manager.IsCurrentBossLevel ? Manager.FirstPassInfo : null, id);
        m_SlaySpireView.UpdateLevelItemState(Manager.CurrentLevel);
        m_SlaySpireView.CreateDoors(Manager.DoorInfos, m_PreviewDoors);
        m_SlaySpireView.ShowPassLevel(Manager.IsCurrentPass);
        m_SlaySpireView.UpdateSelect(id);
        UpdatePlayerInfo();
        m_SpireBuffs.CreateBuffList(Manager.BuffInfos);
        m_SpireDeBuffs.CreateBuffList(Manager.DeBuffInfos);
    }

    private void UpdatePlayerInfo()
    {
        m_PlayerInfo.SetHp(Manager.CurHp, Manager.MaxHp);
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            m_PlayerInfo.SetName(self.Name);
            m_PlayerInfo.SetHeadIcon(self.TypeID);
            m_PlayerInfo.SetLevel(self.Lv);
            m_PlayerInfo.SetPow(self.Fighting);
            m_PlayerInfo.SetVip(self.VipLv, false);
        }
    }

    private void OnUpdateBuffItem(KillingTowerBuffInfo info)
    {
        switch (info.buffType)
        {
            case Buff:
                m_SpireBuffs.UpdateBuffInfo(info);
                break;
            case Debuff:
                m_SpireDeBuffs.UpdateBuffInfo(info);
                break;
        }
    }

    private static void Prophesy(int id)
    {
        if (Manager.ProphesyTimes < 1)
        {
            OnClickAddProphesyTimes(id);
        }
        else
        {
            Manager.SendDoorProphesyReq(id);
        }
    }

    /// <summary>A further look behind a door has a price.</summary>
    private static void OnClickAddProphesyTimes(int doorid)
    {
        Manager.GetCostItem(out var item, out var num);
        DialogBoxUIViewModel.Instance.ShowAsOKCancelContent(
            Words.Of(QuestionTitle),
            GameDataUtils.GetIconName(GameTables.Instance.Row<Items>(item)?.littleIcon ?? 0),
            num,
            Words.Of(ProphesyPrice),
            Words.Of(ProphesyQuestion),
            null,
            () =>
            {
                if (BackpackManager.Instance.OnGetGoodCount(item) < num)
                {
                    UIManagerControl.Instance.OpenSourceReferenceUI(item, null);
                }
                else
                {
                    Manager.SendDoorProphesyReq(doorid);
                }
            });
    }

    /// <summary>Who begins anew may skip what he has climbed before.</summary>
    private static void CheckSweep()
    {
        if (Manager.SweepLevel > 1 && Manager.CurrentLevel == 1)
        {
            Dialog.Ask(Words.Of(SweepQuestion, Manager.SweepLevel), Manager.SendSweepReq);
        }
    }
}
