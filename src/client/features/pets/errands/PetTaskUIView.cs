using GameData;
using Package;

namespace Game;

/// <summary>Errands: those that are offered, and those on which pets are.</summary>
public class PetTaskUIView : UIBase<PetTaskUIView>
{
    private const int Title = 140002;

    private TabRow tabs;
    private ListPool mTaskListPool;

    public void RefreshUI()
    {
        var tasks = PetTaskManager.Instance.GetPetTaskInfos(tabs.Chosen == 0);
        ShowPart("NoTask", tasks.Count == 0);
        mTaskListPool.Create(tasks.Count, index => mTaskListPool.GetItemComponent<PetTaskItem>(index).Refresh(tasks[index]));
    }

    protected override void InitUI()
    {
        base.InitUI();
        mTaskListPool = FindComponent<ListPool>("TaskList");
        tabs = FindTabs("Tab_", _ => RefreshUI());
    }

    /// <summary>What is done is claimed at once.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        tabs.Choose(tabs.Chosen);
        PetTaskManager.Instance.SendGetPetTaskInfoMsg();
        PetTaskManager.Instance.CheckTaskIsAchieve(true);
    }
}

public class PetTaskItem : BaseUIBehaviour
{
    private const int LeftText = 530398;
    private const int SureText = 530399;

    private PetTaskInfo m_pti;

    public void Refresh(PetTaskInfo pti)
    {
        m_pti = pti;
        var row = DataReader<ChongWuRenWuPinZhi>.Get(pti.taskId);
        ShowPart("ButtonOK", pti.Status == PetTaskInfo.PetTaskStatus.UnPickUp);
        ShowPart("ButtonReward", pti.Status == PetTaskInfo.PetTaskStatus.achieve);
        ResourceManager.SetIconSprite(FindComponent<Image>("QualityIcon"), row?.art ?? "");
        SetText("TaskName", Words.Of(pti.taskName));
        SetText("TaskTime", TimeConverter.GetTime(row?.time ?? 0, TimeFormat.HHMM_Chinese_MNoZero));
        SetText("SureGift", DescribeSureGift(row));
        var gifts = FindComponent<ListPool>("ItemList");
        gifts.Create(pti.rewards.Count, index => ItemShow.SetItem(gifts.Items[index]!, pti.rewards[index].cfgId, pti.rewards[index].count));
    }

    /// <summary>What comes also when the errand fails.</summary>
    private static string DescribeSureGift(ChongWuRenWuPinZhi? row) =>
        row is { drop: [var rule, ..] } && DropUtil.GetDropNum(rule, EntityWorld.Instance.EntSelf?.Lv ?? 0, out var item) is > 0 and var count
            ? Words.Of(SureText, $"{GameDataUtils.GetItemName(item)}×{Utils.GetItemNum(item, count)}")
            : "";

    protected override void InitUI()
    {
        On("ButtonOK", () => PetTaskFormationUIView.Open(m_pti));
        On("ButtonReward", () => PetTaskManager.Instance.SendGetPetTaskReward(m_pti.idx));
    }

    /// <summary>Counts down while they are away.</summary>
    protected override void Update()
    {
        if (m_pti is { Status: PetTaskInfo.PetTaskStatus.undone })
        {
            var left = Math.Max(0, m_pti.times - TimeManager.Instance.PreciseServerSecond);
            SetText("TaskTime", Words.Of(LeftText) + TimeConverter.GetTime(left, TimeFormat.HHMMSS));
        }
    }
}
