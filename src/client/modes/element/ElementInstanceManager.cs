using GameData;
using Package;
using IncidentType = Package.RandomIncidentType.IncidentType;
using ObjectKind = Package.ObjectType.ObjectKind;

namespace Game;

/// <summary>
/// A ball is explored block by block: some hold things, some monsters, and pets work in mines that were won. The server says
/// what is where; the views show this picture of it.
/// </summary>
public partial class ElementInstanceManager : BaseSubSystemManager
{
    private const uint NewsDelay = 500; // ms: the figure is there by then
    private const float PetNewsTime = 2; // seconds
    private const float RoleNewsTime = 1;

    /// <summary>Seconds left of the pets' work, by block.</summary>
    private readonly Dictionary<string, TimeEnty> m_mapTimeCal = [];

    private Action? actionOnGetMineInfoRes;
    private Action? actionOnGetExitElementCopyRes;
    private Action? actionSendFightReq;
    private string m_currentFightBlockID = "";

    /// <summary>When the server last said how long energy takes to come back, in its seconds.</summary>
    private int heardOfEnergy;

    public static ElementInstanceManager Instance { get; } = new();

    /// <summary>Null before the login.</summary>
    public ElementCopyLoginPush? m_elementCopyLoginPush { get; private set; }

    public MineInfoRes m_mineInfoRes { get; private set; } = new();

    /// <summary>A mine was won: the ball shows it once when it is back.</summary>
    public bool m_shouldShow { get; set; }

    /// <summary>The figure is on its way to another block.</summary>
    public bool m_isActorMoving { get; set; }

    /// <summary>Seconds until there is more energy.</summary>
    public int residueRecoverTime =>
        Math.Max(0, (m_elementCopyLoginPush?.residueRecoverTime ?? 0) - (TimeManager.Instance.PreciseServerSecond - heardOfEnergy));

    public BlockInfo? GetBlockInfo(string blockID) => m_elementCopyLoginPush?.activateBlocks.Find(block => block.blockId == blockID);

    /// <summary>The pet that works in this mine.</summary>
    public MinePetInfo? GetMinePet(string blockID) => m_elementCopyLoginPush?.minePetInfos.Find(mine => mine.blockId == blockID);

    public int GetTimeCal(string blockID) => m_mapTimeCal.GetValueOrDefault(blockID)?.time ?? 0;

    /// <summary>Also of the block where the player stands.</summary>
    public bool CheckIsAround(string blockID) =>
        GameTables.Instance.Row<YBanKuaiSuoYin>(m_elementCopyLoginPush?.lastBlock ?? "")?.around.Contains(blockID) == true;

    public override void Release()
    {
        m_elementCopyLoginPush = null;
        m_mineInfoRes = new MineInfoRes();
        m_mapTimeCal.Clear();
        actionOnGetMineInfoRes = actionOnGetExitElementCopyRes = actionSendFightReq = null;
        m_shouldShow = m_isActorMoving = false;
        BallElement.Instance?.Remove();
    }

    protected override void AddListener()
    {
        Answer<ElementCopyLoginPush>(OnGetElementCopyLoginPush);
        Answer<ExploreBlockRes>(OnGetExploreBlockRes, _ => EndExploring());
        Answer<RecoveryToFullEnergyRes>(down => Edit(ball => ball.purchaseNum = down.purchaseNum, EventNames.OnGetRecoveryToFullEnergyRes));
        Answer<ExploreEnergyChangedNty>(OnGetExploreEnergyChangedNty);
        Answer<LastBlockChangedNty>(down => Edit(ball => ball.lastBlock = down.blockId, EventNames.OnGetLastBlockChangedNty));
        Answer<ExploreLogChangedNty>(down => Edit(ball => ball.exploreLogs.AddRange(down.exploreLogs), EventNames.OnGetExploreLogChangedNty));
        Answer<BlockStatusChangedNty>(OnGetBlockStatusChangedNty);
        Answer<PropertyChangedNty>(OnGetPropertyChangedNty);
        Listen(ChangeCareerManager.RoleSelfProfessionChange, static () => BallElement.Instance?.Remove());
        AddFightListeners();
        AddMineListeners();
        TimerHeap.AddTimer(0, 1000, () => CountDown(1));
        Listen<int>(TimeManagerEvent.SecondsMissed, CountDown);
    }

    /// <summary>News that come before the whole picture count for nothing.</summary>
    private void Edit(Action<ElementCopyLoginPush> change, string news)
    {
        if (m_elementCopyLoginPush is { } ball)
        {
            change(ball);
            EventDispatcher.Broadcast(news);
        }
    }

    private static void EnableFloating(bool isOn) => EventDispatcher.Broadcast(FloatTextAddManager.EventNames.EnableFloating, isOn);

    /// <summary>At the login and each midnight, which may bring another ball.</summary>
    private void OnGetElementCopyLoginPush(ElementCopyLoginPush down)
    {
        (m_elementCopyLoginPush, heardOfEnergy) = (down, TimeManager.Instance.PreciseServerSecond);
        BallElement.Instance?.ForgetPlace();
        EventDispatcher.Broadcast(EventNames.OnGetBlockStatusChangedNty);
        EventDispatcher.Broadcast(EventNames.OnGetExploreEnergyChangedNty);
        EventDispatcher.Broadcast(EventNames.OnGetMineInfoChangedNty);
    }

    private void EndExploring()
    {
        EnableFloating(true);
    }

    private void OnGetExploreBlockRes(ExploreBlockRes down)
    {
        EndExploring();
        Edit(ball => ball.activateBlocks.AddRange(down.newOpenBlocks), EventNames.OnGetExploreBlockRes);
    }

    private void OnGetExploreEnergyChangedNty(ExploreEnergyChangedNty down) => Edit(
        ball =>
        {
            ball.exploreEnergy = down.exploreEnergy;
            if (down.IsNeedReplaceFlag)
            {
                (ball.residueRecoverTime, heardOfEnergy) = (down.residueRecoverTime, TimeManager.Instance.PreciseServerSecond);
            }
        },
        EventNames.OnGetExploreEnergyChangedNty);

    private void OnGetBlockStatusChangedNty(BlockStatusChangedNty down) => Edit(
        ball =>
        {
            foreach (var block in down.blockInfo)
            {
                TimerHeap.AddTimer(NewsDelay, 0, () => Tell(block));
                var index = ball.activateBlocks.FindIndex(known => known.blockId == block.blockId);
                if (index >= 0)
                {
                    ball.activateBlocks[index] = block;
                }
            }
        },
        EventNames.OnGetBlockStatusChangedNty);

    /// <summary>What the player has come upon.</summary>
    private static void Tell(BlockInfo block)
    {
        var id = block.incidentTypeId;
        switch (block.incidentType)
        {
            case IncidentType.PETPROPERTY when GameTables.Instance.Row<YChongWuJiaChengKu>(id) is { } row:
                ShowNews(row.depict, row.addNum, PetNewsTime);
                break;
            case IncidentType.PLAYERPROPERTY when GameTables.Instance.Row<YJiaoSeJiaChengKu>(id) is { } row:
                ShowNews(row.depict, row.addNum, RoleNewsTime);
                break;
            case IncidentType.RECOVRYENERGY when GameTables.Instance.Row<YNengLiangHuiFu>(id) is { } row:
                ShowNews(row.powerName, row.powerPoint, PetNewsTime);
                break;
            case IncidentType.TOOL:
                ElementInstanceRewardUI.OpenView()?.RefreshUI(block.blockId);
                break;
        }
    }

    private static void ShowNews(string words, int number, float seconds) =>
        UIManagerControl.Instance.ShowBattleToastText(words.Replace("{s1}", $"{number}"), seconds);

    private void OnGetPropertyChangedNty(PropertyChangedNty down)
    {
        if (m_elementCopyLoginPush is { } ball)
        {
            var bonuses = down.@object == ObjectKind.PET ? ball.petProperty : ball.playerProperty;
            bonuses.Clear();
            bonuses.AddRange(down.propertyInfo);
        }
    }
}
