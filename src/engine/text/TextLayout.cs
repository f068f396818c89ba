namespace Engine;

[Flags]
public enum FontStyle
{
    Normal = 0,
    Bold = 1,
    Italic = 2,
    BoldAndItalic = 3,
}

/// <summary>A text cut into lines, in its own units: x from the left of each line, y down from the top.</summary>
internal sealed class TextLayout
{
    /// <summary>Characters up to the closing bracket.</summary>
    private const int LongestNote = 6;

    private readonly List<Letter> letters = [];
    private readonly List<Line> lines = [];

    /// <param name="Width">Without the spaces at the end.</param>
    /// <param name="Top">From the top of the text.</param>
    internal readonly record struct Line(int Start, int End, float Width, float Top, float Height)
    {
        public float Baseline => Top + Height * Font.Ascent / (Font.Ascent + Font.Descent);
    }

    public IReadOnlyList<Line> Lines => lines;

    public Span<Letter> Letters => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(letters);

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <param name="room">Longer lines are broken; infinity leaves them whole.</param>
    public void Set(string text, bool hasMarkup, Font font, float size, FontStyle style, float lineSpacing, float room)
    {
        letters.Clear();
        lines.Clear();
        (Width, Height) = (0, 0);
        RichText.Parse(text, hasMarkup, font, size, style, letters);
        var start = 0;
        while (start < letters.Count)
        {
            var end = FindEnd(start, room, out var next);
            AddLine(start, end, size, lineSpacing);
            start = next;
        }
        if (letters.Count == 0 || letters[^1].Code == '\n')
        {
            AddLine(letters.Count, letters.Count, size, lineSpacing);
        }
    }

    /// <summary>The line and the x of the place before a character of the text.</summary>
    public (int Line, float X) FindPlace(int index)
    {
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            var isLast = i == lines.Count - 1;
            var x = 0f;
            for (var k = line.Start; k < line.End; k++)
            {
                if (letters[k].Index >= index)
                {
                    return (i, letters[k].X);
                }
                x = letters[k].X + letters[k].Width;
            }
            if (isLast || (line.End < letters.Count && letters[line.End].Code == '\n' && letters[line.End].Index >= index))
            {
                return (i, x);
            }
        }
        return (0, 0);
    }

    /// <summary>The character of the text whose left edge is nearest to a place in a line.</summary>
    public int FindIndex(int lineNumber, float x, int textLength)
    {
        var line = lines[Math.Clamp(lineNumber, 0, lines.Count - 1)];
        for (var i = line.Start; i < line.End; i++)
        {
            if (x < letters[i].X + letters[i].Width / 2)
            {
                return letters[i].Index;
            }
        }
        if (line.End >= letters.Count)
        {
            return textLength;
        }
        return letters[line.End].Code == '\n' ? letters[line.End].Index : letters[Math.Max(line.End - 1, line.Start)].Index;
    }

    private int FindEnd(int start, float room, out int next)
    {
        var x = 0f;
        var lastChance = -1;
        var noteEnd = -1;
        for (var i = start; i < letters.Count; i++)
        {
            var letter = letters[i];
            if (letter.Code == '\n')
            {
                next = i + 1;
                return i;
            }
            if (i > start && i > noteEnd && LineBreaks.IsAllowed(letters[i - 1].Code, letter.Code))
            {
                lastChance = i;
            }
            if (letter.Code == '(')
            {
                noteEnd = FindNoteEnd(i);
            }
            x += letter.Width;
            if (x > room + 0.01f && letter.Code != ' ' && i > start)
            {
                next = lastChance > start ? lastChance : i;
                return next;
            }
        }
        next = letters.Count;
        return next;
    }

    /// <summary>A short note in brackets, such as how far a task has come, stays in one line.</summary>
    /// <returns>the place of its closing bracket, or -1 for longer ones</returns>
    private int FindNoteEnd(int opening)
    {
        var last = Math.Min(opening + LongestNote, letters.Count - 1);
        for (var i = opening + 1; i <= last; i++)
        {
            if (letters[i].Code == ')')
            {
                return i;
            }
        }
        return -1;
    }

    private void AddLine(int start, int end, float size, float lineSpacing)
    {
        var (x, width, largest) = (0f, 0f, 0f);
        var span = Letters;
        for (var i = start; i < end; i++)
        {
            span[i].X = x;
            x += span[i].Width;
            width = span[i].Code == ' ' ? width : x;
            largest = MathF.Max(largest, span[i].Size);
        }
        var height = (largest > 0 ? largest : size) * (Font.Ascent + Font.Descent);
        var top = lines.Count == 0 ? 0 : lines[^1].Top + lines[^1].Height + (lineSpacing - 1) * height;
        lines.Add(new Line(start, end, width, top, height));
        Width = MathF.Max(Width, width);
        Height = top + height;
    }
}
