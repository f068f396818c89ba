namespace Game;

/// <summary>A line that counts seconds down over a fight. Whoever opens it says how many are left.</summary>
public class DungeonCountDownUI : UIBase<DungeonCountDownUI>
{
    private const int Line = 511998;

    public void UpdateNum(int second) => FindComponent<Text>("HintText").Content = Words.Of(Line, second);

    protected override void Preprocessing() => isInterruptStick = false;
}
