namespace Game;

/// <summary>How hunting goes, as a page of its own.</summary>
public class HuntInstructionUI : UIBase
{
    protected override void UpdateDataUI() => SetAsLastSibling();
}
