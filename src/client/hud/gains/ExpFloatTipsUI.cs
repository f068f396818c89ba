namespace Game;

/// <summary>Short texts that rise from the middle of the screen and fade, each by itself.</summary>
public class ExpFloatTipsUI : UIBase<ExpFloatTipsUI>
{
    private UIPool pool;

    /// <param name="duration">seconds in which it fades</param>
    /// <param name="delay">seconds in which it rises before</param>
    public void ShowText(string text, float duration, float delay)
    {
        if (pool.Get() is { } made && made.GetComponent<GainRow>() is { } row)
        {
            row.Reset();
            row.Show(text, null);
            row.Float(duration, delay, () => pool.ReUse(made));
        }
    }

    protected override void Preprocessing() => isInterruptStick = false;

    protected override void InitUI()
    {
        base.InitUI();
        pool = new UIPool(nameof(GainRow), FindTransform("Pool"), false);
    }

    protected override void UpdateDataUI() => pool.ReUseAll();
}
