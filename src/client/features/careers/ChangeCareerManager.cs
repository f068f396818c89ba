using GameData;
using Package;

namespace Game;

/// <summary>
/// The careers that the role owns, and its way to another. The first change asks for tasks and a trial, later ones for diamonds;
/// the way back to a career is free.
/// </summary>
public partial class ChangeCareerManager : BaseSubSystemManager
{
    /// <summary>The role is about to get another career.</summary>
    public const string RoleSelfProfessionReadyChange = "ChangeCareerManager.RoleSelfProfessionReadyChange";

    /// <summary>The role has another career.</summary>
    public const string RoleSelfProfessionChange = "ChangeCareerManager.RoleSelfProfessionChange";

    private const int VipText = 513178;
    private const int NoDiamondsText = 510106;
    private const int AskTitle = 530039;
    private const int AskText = 530038;
    private const int TaskDoneText = 1410;


    // Rows of what has grown.
    private const int HpText = 302;
    private const int AttackText = 206;
    private const int DefenceText = 1401;
    private const int ParryText = 606;
    private const int CritText = 605;

    private readonly List<int> m_hadCareerIDs = [];

    /// <summary>By career; each list as it came.</summary>
    private readonly Dictionary<int, List<CareerTask>> m_rpcCareerTasks = [];

    /// <summary>The career last asked for.</summary>
    public int RoleChangeProfession { get; private set; }

    public static ChangeCareerManager Instance { get; } = new();

    private static EntitySelf? Self => EntityWorld.Instance.EntSelf;

    public override void Release()
    {
        m_hadCareerIDs.Clear();
        m_rpcCareerTasks.Clear();
        RoleChangeProfession = 0;
    }

    /// <summary>The role has changed its career at least once.</summary>
    public bool IsCareerChanged() => m_hadCareerIDs.Count > 0;

    public bool IsCareerChanged(int profession) => m_hadCareerIDs.Contains(profession);

    /// <summary>It hasn't even chosen one.</summary>
    public bool GetTaskFirstTime() => !IsCareerChanged() && m_rpcCareerTasks.Count == 0;

    public bool IsCareerChangedOrSelectedChange(int profession) => IsCareerChanged(profession) || m_rpcCareerTasks.ContainsKey(profession);

    /// <summary>In their order; empty for a career that wasn't chosen.</summary>
    public List<CareerTask> GetCareerTasks(int profession) => [.. m_rpcCareerTasks.GetValueOrDefault(profession, []).OrderBy(static task => task.taskId)];

    /// <summary>Whom the window offers. 0 for none.</summary>
    /// <param name="index">0 at the left, 1 at the right</param>
    public static int GetChangeCareerID(int index)
    {
        if (Self is not { TypeID: var own } || GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(own) is not { } row)
        {
            return 0;
        }
        // A career that names only its sister shares the row that has both.
        var pair = row.jobList is [var other] ? DataReader<ZhuanZhiJiChuPeiZhi>.DataList.Find(each => each.jobList.Contains(own) && each.jobList.Contains(other)) : row;
        return pair?.jobList.ElementAtOrDefault(index) ?? 0;
    }

    public static string GetTaskName(ZhuanZhiRenWu row) => (row.missionType, row.missionData) switch
    {
        (1, [var stage, ..]) when GameTables.Instance.Row<ZhuXianPeiZhi>(stage) is { } quest => string.Format(row.message, Words.Of(quest.name)),
        (2 or 4, _) => row.message,
        (3, [var type, var level, ..]) => string.Format(row.message, GemGlobal.GetGemName(type, level)),
        (5, [var level, ..]) => string.Format(row.message, level),
        _ => "",
    };

    /// <summary>The player wants this career: chooses it, takes it back, or is asked to pay.</summary>
    public void OnClickSelectCareer(int profession)
    {
        if (IsCareerChanged(profession))
        {
            SendChangeCareer(profession);
        }
        else if (IsCareerChanged())
        {
            AskToPay(profession);
        }
        else if (GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(profession) != null)
        {
            VitalSend(new SelectCareerReq { career = (CareerType.CT)profession });
        }
    }

    /// <summary>One at a time: of two nobody could say which the role got.</summary>
    public void SendChangeCareer(int profession)
    {
        if (profession <= 0 || IsUnderWay<ChangeCareerReq>())
        {
            return;
        }
        RoleChangeProfession = profession;
        VitalSend(new ChangeCareerReq { career = (CareerType.CT)profession });
    }

    public static void SendInChallengeNty() => VitalSend(new InChallengeNty());

    public static void SendOutChallengeNty() => VitalSend(new OutChallengeNty());

    protected override void AddListener()
    {
        Answer<PushHadCareer2Client>(down =>
        {
            m_hadCareerIDs.AddRange(down.hadCareer.Except(m_hadCareerIDs));
            ChangeCareerUIView.Refresh();
        });
        Answer<PushCareerTask2Client>(down =>
        {
            down.tasks.ForEach(UpdateCareer);
            ChangeCareerUIView.Refresh();
        });
        Answer<SelectCareerRes>(static _ => { });
        Answer<ChangeCareerRes>(down =>
        {
            m_rpcCareerTasks.Remove(down.dstCareer);
            ChangeCareerUIView.Refresh();
        });
        Answer<NtyReadyChangeCareer>(static _ => EventDispatcher.Broadcast(RoleSelfProfessionReadyChange));
        Answer<RoleChangeCareerNty>(OnRoleChangeCareerNty);
    }

    private void AskToPay(int profession)
    {
        if (Self is not { } self || GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(profession) is not { } row)
        {
            return;
        }
        if (self.VipLv < row.vipLevel)
        {
            Toast.Show(VipText, row.vipLevel);
        }
        else if (self.Diamond < row.price)
        {
            Toast.Show(NoDiamondsText);
        }
        else
        {
            Dialog.Ask(Words.Of(AskText, Words.Of(row.jobName)), () => SendChangeCareer(profession), title: AskTitle);
        }
    }

    private void UpdateCareer(OneCareer news)
    {
        if (!m_rpcCareerTasks.TryGetValue(news.dstCareer, out var known))
        {
            m_rpcCareerTasks[news.dstCareer] = [.. news.tasks];
            return;
        }
        foreach (var task in news.tasks)
        {
            var index = known.FindIndex(old => old.taskId == task.taskId);
            if (index < 0)
            {
                known.Add(task);
                continue;
            }
            if (task.status == CareerTask.TaskStatus.Finish && known[index].status != task.status && GameTables.Instance.Row<ZhuanZhiRenWu>(task.taskId) is { } row)
            {
                Toast.Show(TaskDoneText, GetTaskName(row));
            }
            known[index] = task;
        }
    }

    /// <summary>The notice doesn't name the career: it is the one last asked for.</summary>
    private void OnRoleChangeCareerNty(RoleChangeCareerNty down)
    {
        if (RoleChangeProfession > 0)
        {
            Self?.TypeID = RoleChangeProfession;
        }
        EventDispatcher.Broadcast(RoleSelfProfessionChange);
        ChangeCareerSuccessUIViewModel.ShowChangeCareer(
        [
            new(AttrUtility.GetAttrName(AttrType.Fighting), down.oldFighting, down.newFighting),
            new(Words.Of(HpText), down.oldHp, down.newHp),
            new(Words.Of(AttackText), down.oldAttack, down.newAttack),
            new(Words.Of(DefenceText), down.oldDefence, down.newDefence),
            new(Words.Of(ParryText), down.oldParryRatio, down.newParryRatio, true),
            new(Words.Of(CritText), down.oldCritRatio, down.newCritRatio, true),
        ]);
    }
}
