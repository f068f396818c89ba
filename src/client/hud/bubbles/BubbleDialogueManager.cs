namespace Game;

/// <summary>The speech bubbles over characters.</summary>
public partial class BubbleDialogueManager
{
    /// <summary>What holds them; null before the first.</summary>
    public static Transform? Pool2BubbleDialogue { get; private set; }
}
