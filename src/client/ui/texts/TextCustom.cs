namespace Game;

/// <summary>A text of the game by its id. What a view has written into it before it starts stays.</summary>
public class TextCustom : Text
{
    [Saved] private int _TextId;

    public int TextId
    {
        get => _TextId;
        set
        {
            _TextId = value;
            ShowText();
        }
    }

    protected override void Start()
    {
        base.Start();
        if (Content.Length == 0)
        {
            ShowText();
        }
    }

    private void ShowText() => Content = Words.Of(_TextId);
}
