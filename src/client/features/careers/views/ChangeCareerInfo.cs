using GameData;
using Package;
using TaskStatus = Package.CareerTask.TaskStatus;

namespace Game;

/// <summary>How far the role is on its way to a career.</summary>
public enum ChangeCareerTaskStatus
{
    None = 0,
    ReqIsFirstTime = 1,
    ReqIsNoFirstTime = 2,

    /// <summary>The role has had it and can go back.</summary>
    ReqIsRightNow = 3,
    Tasking = 4,

    /// <summary>All is done but the trial.</summary>
    ActivationIsFirstTime = 5,

    /// <summary>It can be paid for.</summary>
    ActivationIsNoFirstTime = 6,
    IsCurrentCareer = 7,
}

/// <summary>A career in the window of careers: somebody who has it, and beside him what it can do and what it asks for.</summary>
public class ChangeCareerInfo : BaseUIBehaviour
{
    private const int TryText = 530197;
    private const int PayText = 530198;
    private const int ChooseButton = 719841;
    private const int BackButton = 719842;
    private const int PayButton = 719843;
    private const int FirstFeature = 1400;

    private static readonly Color Dark = new(0.39f, 0.39f, 0.39f, 1);

    private ChoiceList<ChangeCareerSkill, int> skills = null!;
    private ListPool features = null!;
    private ListPool tasks = null!;

    /// <summary>Where the career stands beside the other one.</summary>
    private Vector2 place;

    /// <summary>0 for none.</summary>
    public int profession { get; private set; }

    /// <summary>The player wants to know more.</summary>
    public Action? OnChosen { get; set; }

    /// <summary>The player wants to see the other career.</summary>
    public Action? OnOther { get; set; }

    private static ChangeCareerManager Manager => ChangeCareerManager.Instance;

    public void SetCareer(int career)
    {
        var isNew = career != profession;
        profession = career;
        if (isNew && GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(career) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("CareerName"), ResourceManager.GetIconSprite(row.jobNameImage));
            FindComponent<DressedModel>("CareerPic").Show(GetLook(career));
        }
    }

    /// <param name="isExplained">alone, with all that there is to know; otherwise beside the other one</param>
    public void Show(bool isShown, bool isExplained)
    {
        ShowPart("Career", isShown);
        ShowPart("Info", isExplained);
        ShowPart("CareerButton", !isExplained);
        ((RectTransform)FindTransform("Career")).AnchoredPosition = isExplained ? new Vector2(-MathF.Abs(place.X), place.Y) : place;
        var isBarred = !Manager.GetTaskFirstTime() && !Manager.IsCareerChangedOrSelectedChange(profession);
        FindComponent<RawImage>("CareerPic").Color = isBarred && !isExplained ? Dark : Color.White;
        if (isExplained && GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(profession) is { } row)
        {
            RefreshTaskInfo(row);
            RefreshFeatureInfo(row);
            skills.Show(GameTables.Instance.Row<RoleCreate>(profession) is { } moves ? ChangeCareerInstanceManager.GetSkills(moves) : []);
        }
    }

    public ChangeCareerTaskStatus GetTaskStatus(List<CareerTask> todo) =>
        profession == EntityWorld.Instance.EntSelf?.TypeID ? ChangeCareerTaskStatus.IsCurrentCareer
        : Manager.IsCareerChanged(profession) ? ChangeCareerTaskStatus.ReqIsRightNow
        : Manager.IsCareerChanged() ? ChangeCareerTaskStatus.ActivationIsNoFirstTime
        : todo.Count == 0 ? Manager.GetTaskFirstTime() ? ChangeCareerTaskStatus.ReqIsFirstTime : ChangeCareerTaskStatus.ReqIsNoFirstTime
        : todo.Exists(static task => task.status is TaskStatus.TaskReceived or TaskStatus.WaittingCommit) ? ChangeCareerTaskStatus.Tasking
        : ChangeCareerTaskStatus.ActivationIsFirstTime;

    protected override void InitUI()
    {
        base.InitUI();
        place = ((RectTransform)FindTransform("Career")).AnchoredPosition;
        features = FindComponent<ListPool>("Features");
        tasks = FindComponent<ListPool>("Tasks");
        skills = new(FindComponent<ListPool>("Skills"), static (cell, skill) => cell.SetSkill(skill), ShowSkill);
        On("CareerButton", () => OnChosen?.Invoke());
        On("ButtonArrow", () => OnOther?.Invoke());
        On("CareerButtonTask", () => Manager.OnClickSelectCareer(profession));
        OnSingle("CareerButtonActivation", () => ChangeCareerInstanceManager.Instance.EnterChangeCareerInstance(profession));
    }

    /// <summary>The next scene takes the model with it.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        profession = 0;
    }

    /// <summary>The role itself, in that career's clothes.</summary>
    private static ExteriorArithmeticUnit GetLook(int career)
    {
        var look = new ExteriorArithmeticUnit { IsShowRoleModel = true, JobTypeID = career };
        look.WrapSetData(() =>
        {
            look.SetType(career);
            look.EquipIDs = ChangeCareerInstanceManager.GetDecorations(career).equipIds;
        });
        return look;
    }

    private void ShowSkill(int skill) => SetText("SkillDesc", Words.Of(GameTables.Instance.Row<Skill>(skill)?.describeId ?? 0));

    private void RefreshFeatureInfo(ZhuanZhiJiChuPeiZhi row)
    {
        SetText("InfoName", Words.Of(row.jobName));
        SetText("FeaturesDesc", Words.Of(row.jobDescribe));
        features.Create(row.jobEvaluate.Count, index => features.GetItemComponent<ChangeCareerFeature>(index).Show(Words.Of(FirstFeature + index), row.jobEvaluate[index]));
    }

    private void RefreshTaskInfo(ZhuanZhiJiChuPeiZhi row)
    {
        var todo = Manager.GetCareerTasks(profession);
        var status = GetTaskStatus(todo);
        var isPaid = status == ChangeCareerTaskStatus.ActivationIsNoFirstTime;
        var isTried = status == ChangeCareerTaskStatus.ActivationIsFirstTime;
        ShowPart("BlockTask", status == ChangeCareerTaskStatus.Tasking);
        ShowPart("CareerButtonActivation", isTried);
        ShowPart("CurrentCareerTip", status == ChangeCareerTaskStatus.IsCurrentCareer);
        ShowPart("CareerButtonTask", isPaid || status is ChangeCareerTaskStatus.ReqIsFirstTime or ChangeCareerTaskStatus.ReqIsNoFirstTime or ChangeCareerTaskStatus.ReqIsRightNow);
        SetText("CareerButtonTaskName", Words.Of(isPaid ? PayButton : status == ChangeCareerTaskStatus.ReqIsRightNow ? BackButton : ChooseButton));
        SetText("TaskTip", isTried ? Words.Of(TryText) : isPaid ? Words.Of(PayText, row.vipLevel) : "");
        ShowPart("TaskTipDiamond", isPaid);
        SetText("TaskTipDiamondNum", $"{row.price}");
        tasks.Create(todo.Count, index => tasks.GetItemComponent<ChangeCareerTask>(index).Show(todo[index]));
    }
}
