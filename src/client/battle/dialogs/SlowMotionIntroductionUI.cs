namespace Game;

/// <summary>The name of a boss across the screen, while the boss stands still.</summary>
public class SlowMotionIntroductionUI : UIBase<SlowMotionIntroductionUI>
{
    private const string Introduction = "Introduction";

    private Text name1;

    /// <summary>Behind the first.</summary>
    private Text name2;
    private Animator animator;

    /// <summary>Also a name that is shown already begins anew.</summary>
    public void SetInit(string name)
    {
        name1.Content = name2.Content = name;
        animator.Enabled = true;
        animator.Play(Introduction, 0);
    }

    protected override void Preprocessing() => isInterruptStick = false;

    protected override void InitUI()
    {
        base.InitUI();
        name1 = FindComponent<Text>("Name1");
        name2 = FindComponent<Text>("Name2");
        animator = GetComponentInChildren<Animator>(true)!;
    }
}
