using Package;

namespace Game;

/// <summary>For what one has recharged.</summary>
public class LeiJiChongZhiUI : BoxedPageUI<LeiJiChongZhiUI>
{
    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done) =>
        Words.Of(201305057, $"{done.recharge_diamonds}/{TargetOf(task)}");

    protected override int AmountOf(ActTemplateCompletionAction done) => done.recharge_diamonds;
}
