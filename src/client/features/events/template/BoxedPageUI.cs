using Package;

namespace Game;

/// <summary>A page whose stages are treasure boxes over a bar, too. A press on one shows what is in it.</summary>
public abstract class BoxedPageUI<T> : TemplatePageUI<T> where T : BoxedPageUI<T>
{
    private const float WidthOfBox = 90;

    private ListPool baoBoxList = null!;

    /// <summary>Of what the stages count.</summary>
    protected abstract int AmountOf(ActTemplateCompletionAction done);

    protected override void InitUI()
    {
        base.InitUI();
        baoBoxList = FindComponent<ListPool>("BaoBoxList");
    }

    protected override void Show(GetActTemplateInfoRes info, IReadOnlyList<Stage> stages)
    {
        base.Show(info, stages);
        var targets = info.tasks.ConvertAll(TargetOf);
        baoBoxList.Create(stages.Count, index => baoBoxList.GetItemComponent<BaoBoxItemUnit>(index).SetValue(stages[index], stages.Count - 1 - index, targets[index]));
        var bar = FindComponent<Slider>("Slider");
        ((RectTransform)bar.Transform).SetSize(0, WidthOfBox * stages.Count);
        bar.Value = ProgressOf(AmountOf(info.completion_action), targets);
    }

    /// <summary>The bar comes to a box when its stage is reached, however far the stages lie apart.</summary>
    private static float ProgressOf(int amount, List<int> targets)
    {
        var next = targets.FindIndex(target => target > amount);
        if (next < 0)
        {
            return 1;
        }
        var last = next > 0 ? targets[next - 1] : 0;
        return (next + ((float)(amount - last) / (targets[next] - last))) / targets.Count;
    }
}
