using GameData;
using Package;
using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Game;

/// <summary>The ball that is explored, with what the player has won there, and the mines where pets work.</summary>
public partial class ElementInstanceUI : UIBase<ElementInstanceUI>
{
    private const int Title = 110019;
    private const int NoBonus = 100;
    private const int Bonuses = 3; // lines of the role, and of the pets
    private const uint QuestionDelay = 500; // ms: the figure is there by then

    private const int FightTitle = 502304;
    private const int FightText = 502303;
    private const int UnknownText = 781101;
    private const int FarText = 502267;
    private const int RoadBlockText = 502300;

    private ListPool ListViewMine;
    private ElementInstanceUIState currentUIState = ElementInstanceUIState.Ball;

    public enum ElementInstanceUIState
    {
        Ball = 0,
        Mine = 1,
    }

    private static ElementInstanceManager Manager => ElementInstanceManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        ListViewMine = FindComponent<ListPool>("ListViewMine");
        On("BtnRevert", Manager.BuyRecovery);
        On("BtnShowActor", () => ShowActorPostion(false));
        On("BtnMines", ChangeState);
        InitBall();
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetExploreEnergyChangedNty, RefreshDetail);
        Listen(EventNames.OnGetExploreBlockRes, OnExplored);
        Listen(EventNames.OnGetBlockStatusChangedNty, () =>
        {
            RefreshBall();
            RefreshProperty();
        });
        Listen(EventNames.OnGetLastBlockChangedNty, RefreshBall);
        Listen(EventNames.OnGetMineInfoChangedNty, () =>
        {
            RefreshBtnMines();
            BallElement.Instance?.RefreshMineFX();
        });
        Listen(EventNames.OnGetAccepttDebrisRes, RefreshMines);
        Listen(TimeManagerEvent.UnscaleSecondPast, CountDown);
    }

    protected override void UpdateDataUI()
    {
        if (Manager.m_elementCopyLoginPush is not { } ball)
        {
            return;
        }
        CurrenciesUIViewModel.ShowFor(this, Title);
        ShowBall();
        SetUIState(ElementInstanceUIState.Ball);
        RefreshDetail();
        RefreshBall();
        RefreshBtnMines();
        RefreshProperty();
        ShowActorPostion(true);
        if (Manager.m_shouldShow)
        {
            Manager.m_shouldShow = false;
            ElementInstanceMineDetailUI.Open(ball.lastBlock);
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        HideBall();
    }

    private static void RefreshBall() => BallElement.Instance?.RefreshBallIcons();

    private void RefreshDetail()
    {
        var energy = Manager.m_elementCopyLoginPush!.exploreEnergy;
        var most = DataReader<YWanFaSheZhi>.Get("powerTopLine")?.num ?? 1;
        ShowPart("TimeObj", energy < most);
        SetText("TextEnergyNum", $"{energy}/{most}");
        FindComponent<Image>("ImageProgress").FillAmount = Math.Min(1, energy / (float)most);
        CountDown();
    }

    private void RefreshBtnMines() => SetText("TextNum", $"{Manager.m_elementCopyLoginPush!.minePetInfos.Count}");

    private void RefreshProperty()
    {
        var ball = Manager.m_elementCopyLoginPush!;
        var (role, pets) = (DataReader<YJiaoSeJiaChengKu>.DataList, DataReader<YChongWuJiaChengKu>.DataList);
        for (var i = 0; i < Bonuses; i++)
        {
            ShowBonus($"TextBuffActor{i + 1}", ball.playerProperty, role.ElementAtOrDefault(i) is { } own ? (own.propertyId, own.depictCount) : null);
            ShowBonus($"TextBuffPet{i + 1}", ball.petProperty, pets.ElementAtOrDefault(i) is { } pet ? (pet.propertyId, pet.depictCount) : null);
        }
    }

    private void ShowBonus(string text, List<PropertyInfo> won, (int Property, string Words)? line) => SetText(
        text,
        line is not var (property, words) ? "" : words.Replace("{s1}", $"{won.Where(bonus => bonus.propertyId == property).Sum(static bonus => bonus.propertyValue - NoBonus)}"));

    private void CountDown() => SetText("TextTime", TimeConverter.ChangeSecsToString(Manager.residueRecoverTime));

    private void ChangeState()
    {
        if (currentUIState == ElementInstanceUIState.Mine)
        {
            SetUIState(ElementInstanceUIState.Ball);
            return;
        }
        Manager.SendMineInfoReq(RefreshMines);
        SetUIState(ElementInstanceUIState.Mine);
    }

    private void SetUIState(ElementInstanceUIState state)
    {
        currentUIState = state;
        ShowPart("Ball", state == ElementInstanceUIState.Ball);
        ShowPart("Mines", state == ElementInstanceUIState.Mine);
        ShowPart("Image3", state == ElementInstanceUIState.Ball);
        ShowPart("Image4", state == ElementInstanceUIState.Mine);
    }

    private void RefreshMines()
    {
        var mines = Manager.m_mineInfoRes.mineInfos;
        ShowPart("TextNoMines", mines.Count == 0);
        ListViewMine.Create(mines.Count, index => ListViewMine.GetItemComponent<ElementInstanceMineObj>(index).SetUI(mines[index]));
    }

    /// <summary>The player has come to somebody who doesn't let him pass.</summary>
    private void OnExplored()
    {
        RefreshBall();
        if (Manager.GetBlockInfo(Manager.m_elementCopyLoginPush!.lastBlock) is { } block && IsHeld(block))
        {
            AskToFight(block.blockId);
        }
    }

    private static bool IsHeld(BlockInfo block) => block is { isChallenge: false, incidentType: IncidentType.MONSTER or IncidentType.MINE };

    private static void AskToFight(string blockID) => TimerHeap.AddTimer(QuestionDelay, 0, () =>
        Dialog.Ask(FightText, () => Manager.SendStartToFightReq(blockID), title: FightTitle));

    /// <summary>A press on a block: what can be done there from where the figure stands.</summary>
    private static void Enter(BallElementItem item)
    {
        switch (item.blockInfo)
        {
            case null:
                Toast.Show(UnknownText);
                break;
            case { } block when !Manager.CheckIsAround(block.blockId):
                Toast.Show(FarText);
                break;
            case { } block when item.isActor:
                if (IsHeld(block))
                {
                    AskToFight(block.blockId);
                }
                break;
            case { incidentType: IncidentType.ROADBLOCK }:
                Toast.Show(RoadBlockText);
                break;
            case { incidentType: IncidentType.MONSTER, isChallenge: false } block:
                ElementInstanceMonsterMeet.Open(block);
                break;
            case { incidentType: IncidentType.MINE } block:
                ElementInstanceMineDetailUI.Open(block.blockId);
                break;
            default:
                Manager.SendExploreBlockReq(Manager.m_elementCopyLoginPush!.lastBlock, item.Name);
                break;
        }
    }
}
