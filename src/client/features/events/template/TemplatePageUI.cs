using Package;

namespace Game;

/// <summary>A page of the season's event: stages that wait to be reached and claimed.</summary>
public abstract class TemplatePageUI<T> : UIBase<T> where T : TemplatePageUI<T>
{
    private const int PeriodText = 530390;

    protected static GetActTemplateInfoRes? Info => UtilityActManager.Instance.GetActTemplateInfoRes;

    protected ListPool Rows { get; private set; } = null!;

    /// <summary>How far the player is, in place of the line below the title.</summary>
    protected virtual string About => "";

    /// <summary>Money brings its rewards, so the page shows the way to it.</summary>
    protected virtual bool IsForMoney => true;

    protected abstract string Describe(ActTemplateTasks task, ActTemplateCompletionAction done);

    protected static int TargetOf(ActTemplateTasks task) => task.conditions.FirstOrDefault()?.num ?? 0;

    protected override void InitUI()
    {
        base.InitUI();
        Rows = FindComponent<ListPool>("RewardList");
        On("BtnRecharge", ConsumeRechargeManager.OpenVIPUIOfRecharge);
        ShowPart("BtnRecharge", IsForMoney);
    }

    protected override void AddListeners() => Listen(UtilityActManager.EventNames.GetActTemplateInfoRes, RefreshUI);

    protected override void UpdateDataUI() => RefreshUI();

    protected virtual void Show(GetActTemplateInfoRes info, IReadOnlyList<Stage> stages) => StageItem.ShowAll(Rows, stages);

    /// <summary>Only with its own page: the answer may have brought another one.</summary>
    protected void RefreshUI()
    {
        if (!isVisible || Info is not { } info || UtilityActManager.GetUI(info.tabs.Find(static tab => tab.is_active)?.name ?? "") != prefabName)
        {
            return;
        }
        var isPlain = info.skin == UtilityActManager.strWvpxkey;
        ShowPart("PlainPlace", isPlain);
        if (isPlain)
        {
            ResourceManager.SetTexture(FindComponent<RawImage>("PlainPlace"), UtilityActManager.strWvpxBg);
        }
        SetText("Title", Words.Of(info.title));
        SetText("Time", $"{Words.Of(PeriodText)}{info.start_time}~{info.end_time}");
        if (About is { Length: > 0 } about)
        {
            SetText("About", about);
        }
        Show(info, [.. info.tasks.Select(task => new Stage(
            Describe(task, info.completion_action),
            [.. task.rewards.Select(static reward => (reward.id, (long)reward.num))],
            (StageState)task.status,
            () => UtilityActManager.Instance.SendDrawActTemplateRewardReq(task.id)))]);
    }
}

/// <summary>For days on which one came.</summary>
public class LeiJiDengLuUI : BoxedPageUI<LeiJiDengLuUI>
{
    protected override bool IsForMoney => false;

    protected override string About => $"{Words.Of(201305050)} {Info?.completion_action.login_count}{Words.Of(509000)}";

    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done) => Words.Of(201305054, TargetOf(task));

    protected override int AmountOf(ActTemplateCompletionAction done) => done.login_count;
}

/// <summary>For what one has spent.</summary>
public class LeiJiXiaoFeiUI : BoxedPageUI<LeiJiXiaoFeiUI>
{
    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done) =>
        Words.Of(201305059, $"{done.consume_diamonds}/{TargetOf(task)}");

    protected override int AmountOf(ActTemplateCompletionAction done) => done.consume_diamonds;
}

/// <summary>For days on which one has recharged.</summary>
public class NewLianXuChongZhiUI : TemplatePageUI<NewLianXuChongZhiUI>
{
    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done) => Words.Of(100000014, TargetOf(task));
}

/// <summary>For what one has done.</summary>
public class XXXingDongUI : TemplatePageUI<XXXingDongUI>
{
    protected override bool IsForMoney => false;

    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done)
    {
        var (words, progress) = task.name switch
        {
            "zero_city" => (201305065, done.zero_city),
            "cumulative_activity" => (201305067, done.cumulative_activity),
            "kill_boss" => (201305066, done.kill_boss),
            _ => (0, 0),
        };
        return words == 0 ? "" : $"{Words.Of(words)}({progress}/{TargetOf(task)})";
    }
}
