namespace Engine;

/// <summary>A text with a caret and a selection, and what keys do to them.</summary>
internal sealed class TextEditing
{
    private int caret;
    private int anchor;

    public string Text { get; private set; } = "";

    /// <summary>Before which character the caret stands.</summary>
    public int Caret
    {
        get => caret;
        set => caret = Math.Clamp(value, 0, Text.Length);
    }

    /// <summary>The other end of the selection.</summary>
    public int Anchor
    {
        get => anchor;
        set => anchor = Math.Clamp(value, 0, Text.Length);
    }

    public int SelectionStart => Math.Min(caret, anchor);

    public int SelectionEnd => Math.Max(caret, anchor);

    public bool HasSelection => caret != anchor;

    public string Selected => Text[SelectionStart..SelectionEnd];

    public void SetText(string text)
    {
        Text = text;
        (Caret, Anchor) = (caret, anchor);
    }

    public void SelectAll() => (anchor, caret) = (0, Text.Length);

    public void MoveTo(int place, bool selects)
    {
        Caret = place;
        if (!selects)
        {
            anchor = caret;
        }
    }

    /// <summary>A character or a word to the left (-1) or right (1); a selection is left at its end.</summary>
    public void Step(int direction, bool byWord, bool selects)
    {
        if (HasSelection && !selects)
        {
            MoveTo(direction < 0 ? SelectionStart : SelectionEnd, false);
        }
        else
        {
            MoveTo(byWord ? NextWord(direction) : Next(direction), selects);
        }
    }

    public void Insert(string added)
    {
        var start = SelectionStart;
        Text = Text[..start] + added + Text[SelectionEnd..];
        caret = anchor = start + added.Length;
    }

    /// <summary>Deletes the selection, or the character before (-1) or behind (1) the caret; false when there is none.</summary>
    public bool Delete(int direction)
    {
        if (!HasSelection)
        {
            Caret = Next(direction);
        }
        if (!HasSelection)
        {
            return false;
        }
        Insert("");
        return true;
    }

    /// <summary>Characters of two units are passed as one.</summary>
    private int Next(int direction)
    {
        var place = Math.Clamp(caret + direction, 0, Text.Length);
        return place > 0 && place < Text.Length && char.IsLowSurrogate(Text[place]) && char.IsHighSurrogate(Text[place - 1])
            ? place + direction
            : place;
    }

    private int NextWord(int direction)
    {
        var place = caret;
        bool IsLetter(int at) => char.IsLetterOrDigit(Text[direction < 0 ? at - 1 : at]);
        bool HasMore() => direction < 0 ? place > 0 : place < Text.Length;
        while (HasMore() && !IsLetter(place))
        {
            place += direction;
        }
        while (HasMore() && IsLetter(place))
        {
            place += direction;
        }
        return place;
    }
}
