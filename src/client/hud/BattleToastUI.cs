namespace Game;

/// <summary>A message in battle.</summary>
public partial class BattleToastUI : UIBase
{
    public void ShowText(string text, float dismissDelay)
    {
    }
}
