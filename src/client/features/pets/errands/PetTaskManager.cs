using Package;

namespace Game;

/// <summary>Errands that pets do by themselves, from their offer to their reward.</summary>
public partial class PetTaskManager : BaseSubSystemManager
{
    private const int BusyText = 530122;
    private const int SentText = 513703;

    private readonly List<PetTaskInfo> m_listPetTaskInfo = [];

    /// <summary>What is done is claimed, one after another.</summary>
    private bool IsCheckTaskIsAchieve;

    public static PetTaskManager Instance { get; } = new();

    public void SendGetPetTaskInfoMsg() => Ask(new GetPetTaskInfoMsgReq());

    /// <param name="pets">kinds of those who go</param>
    public void SendPickUpPetTask(long taskuid, List<int> pets)
    {
        if (IsUnderWay<PickUpPetTaskReq>())
        {
            Toast.Show(BusyText);
            return;
        }
        VitalSend(new PickUpPetTaskReq { idx = taskuid, pets = { pets } });
    }

    /// <summary>One at a time: its story is told before the next one.</summary>
    public void SendGetPetTaskReward(long taskuid)
    {
        if (!IsUnderWay<GetPetTaskRewardReq>())
        {
            VitalSend(new GetPetTaskRewardReq { idx = taskuid });
        }
    }

    public PetTaskInfo? GetPetTaskInfo(long taskuid) => m_listPetTaskInfo.Find(task => task.idx == taskuid);

    /// <param name="isUnPickUp">those that are offered; otherwise those that are under way or done</param>
    public List<PetTaskInfo> GetPetTaskInfos(bool isUnPickUp) => m_listPetTaskInfo.FindAll(task => task.Status switch
    {
        PetTaskInfo.PetTaskStatus.UnPickUp => isUnPickUp,
        PetTaskInfo.PetTaskStatus.receive => false,
        _ => !isUnPickUp,
    });

    /// <summary>It is away.</summary>
    /// <param name="petId">its kind</param>
    public bool IsInFormation(int petId) => m_listPetTaskInfo.Exists(task => task.Status == PetTaskInfo.PetTaskStatus.undone && task.choosePets.Contains(petId));

    /// <summary>One that is done and waits for its reward.</summary>
    public PetTaskInfo? CheckIsExistAchieve() => m_listPetTaskInfo.Find(static task => task.Status == PetTaskInfo.PetTaskStatus.achieve);

    /// <summary>Claims the next one that is done. Its result asks again when it has been seen.</summary>
    public void CheckTaskIsAchieve(bool isOpen)
    {
        IsCheckTaskIsAchieve |= isOpen;
        if (!IsCheckTaskIsAchieve)
        {
            return;
        }
        if (CheckIsExistAchieve() is { } done)
        {
            SendGetPetTaskReward(done.idx);
        }
        else
        {
            IsCheckTaskIsAchieve = false;
        }
    }

    public override void Release()
    {
        m_listPetTaskInfo.Clear();
        IsCheckTaskIsAchieve = false;
    }

    protected override void AddListener()
    {
        Answer<PetTaskInfoNty>(down => down.tasks.ForEach(AddPetTaskInfo));
        Answer<PickUpPetTaskRes>(down =>
        {
            UpdatePetTaskInfo(down.task);
            Toast.Show(SentText);
            PetTaskFormationUIView.Instance?.Close();
        });
        Answer<AchievePetTaskNty>(down => UpdatePetTaskInfo(down.task));
        Answer<GetPetTaskRewardRes>(
            down =>
            {
                UpdatePetTaskInfo(down.task);
                PetTaskResultUIView.ShowPetTaskResultUI(down);
            },
            _ => IsCheckTaskIsAchieve = false);
        Answer<GetPetTaskInfoMsgRes>(down => UpdatePetTaskInfo([.. down.tasks]));
    }

    public void AddPetTaskInfo(PetTaskInfo pti)
    {
        if (m_listPetTaskInfo.RemoveAll(known => known.idx == pti.idx) > 0)
        {
            Log.Error("宠物任务重复下发, idx = " + pti.idx);
        }
        m_listPetTaskInfo.Add(pti);
        RefreshUI();
    }

    /// <summary>Only those that are known.</summary>
    private void UpdatePetTaskInfo(params List<PetTaskInfo> tasks)
    {
        foreach (var pti in tasks)
        {
            if (m_listPetTaskInfo.FindIndex(known => known.idx == pti.idx) is >= 0 and var index)
            {
                m_listPetTaskInfo[index] = pti;
            }
        }
        RefreshUI();
    }

    private static void RefreshUI()
    {
        if (UIManagerControl.Instance.IsOpen("PetTaskUI"))
        {
            PetTaskUIView.Instance?.RefreshUI();
        }
    }
}
