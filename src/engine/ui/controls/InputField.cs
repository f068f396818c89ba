namespace Engine;

/// <summary>Takes a text from the keyboard.</summary>
public class InputField : Selectable, IPointerClick, IDrag, IUpdateSelected
{
    private const float CaretWidth = 1.5f;
    private const float ScrollSeconds = 0.05f;

    [Saved] private string text = "";
    [Saved] private Text? textComponent;
    [Saved] private Graphic? placeholder;
    [Saved] private ContentType contentType;
    [Saved] private InputType inputType;
    [Saved] private LineType lineType;
    [Saved] private CharacterValidation characterValidation;
    [Saved] private int characterLimit;
    [Saved] private string asteriskChar = "*";

    private readonly TextEditing editing = new();
    private readonly TextLayout whole = new();
    private readonly List<(Rect Place, Color Color)> marks = [];
    private InputCaret? caret;
    private string textBefore = "";
    private string shownText = "";
    private int shownFrom;
    private int shownCaret;
    private float caretMoved;
    private float nextScroll;
    private PointerEvent? dragging;

    /// <summary>Told every new text.</summary>
    public Action<string>? TextChanged { get; set; }

    /// <summary>Told the text when the field is left, also after <see cref="WasCanceled"/>.</summary>
    public Action<string>? EditEnded { get; set; }

    /// <summary>May exchange a typed character for another one, or for '\0', none: text, place, character.</summary>
    public Func<string, int, char, char>? ValidateInput { get; set; }

    /// <summary>The field that the keyboard writes to; while there is one, keys are no commands.</summary>
    public static InputField? Focused { get; private set; }

    public string Text
    {
        get => text;
        set => Write(value ?? "");
    }

    public Text? TextComponent
    {
        get => textComponent == null ? null : textComponent;
        set
        {
            textComponent = value;
            Show();
        }
    }

    /// <summary>Shows while there is no text.</summary>
    public Graphic? Placeholder
    {
        get => placeholder == null ? null : placeholder;
        set
        {
            placeholder = value;
            Show();
        }
    }

    /// <summary>Sets the other rules to what such a text needs.</summary>
    public ContentType ContentType
    {
        get => contentType;
        set
        {
            contentType = value;
            ApplyContentType();
            Show();
        }
    }

    public InputType InputType
    {
        get => inputType;
        set => SetRule(ref inputType, value);
    }

    public LineType LineType
    {
        get => lineType;
        set => SetRule(ref lineType, value);
    }

    public CharacterValidation CharacterValidation
    {
        get => characterValidation;
        set => SetRule(ref characterValidation, value);
    }

    /// <summary>The longest text that can be typed; 0 is no limit.</summary>
    public int CharacterLimit
    {
        get => characterLimit;
        set => characterLimit = Math.Max(0, value);
    }

    /// <summary>The Enter key leaves it only without a text: who has said something says more.</summary>
    public bool KeepsFocus { get; set; }

    /// <summary>What a password shows for each character.</summary>
    public char AsteriskChar
    {
        get => asteriskChar.Length > 0 ? asteriskChar[0] : '*';
        set
        {
            asteriskChar = value.ToString();
            Show();
        }
    }

    [field: Saved] public Color SelectionColor { get; set; } = Color.FromBytes(168, 206, 255, 192);

    /// <summary>Blinks a second; 0 keeps the caret visible.</summary>
    [field: Saved] public float CaretBlinkRate { get; set; } = 1.7f;

    /// <summary>The other end of the selection.</summary>
    public int SelectionAnchor
    {
        get => editing.Anchor;
        set => editing.Anchor = value;
    }

    public bool IsFocused => Focused == this && Focused is not null;

    /// <summary>The last input ended with the Escape key, which brought the old text back.</summary>
    public bool WasCanceled { get; private set; }

    /// <summary>An idle field lets drags pass to the list that it stands in.</summary>
    public virtual bool TakesDrag => IsFocused;

    private bool IsMultiLine => lineType != LineType.SingleLine;

    /// <summary>Takes the keyboard and selects the whole text.</summary>
    public void Focus()
    {
        Select();
        editing.SelectAll();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        var wasFocused = IsFocused;
        base.OnPointerDown(e);
        if (IsFocused && e.Button == PointerButton.Left)
        {
            editing.MoveTo(IndexAt(e), wasFocused && IsShiftHeld());
            caretMoved = FrameClock.UnscaledTime;
        }
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (IsFocused && e.ClickCount == 2)
        {
            editing.SelectAll();
        }
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (IsFocused && e.Button == PointerButton.Left)
        {
            editing.MoveTo(IndexAt(e), true);
            dragging = e;
        }
    }

    public override void OnSelect()
    {
        base.OnSelect();
        if (!IsInteractable || IsFocused)
        {
            return;
        }
        Focused = this;
        WasCanceled = false;
        textBefore = text;
        caretMoved = FrameClock.UnscaledTime;
        editing.SetText(text);
        editing.MoveTo(text.Length, false);
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        if (!IsFocused)
        {
            return;
        }
        Focused = null;
        dragging = null;
        Show();
        EditEnded?.Invoke(text);
    }

    public virtual void OnUpdateSelected()
    {
        if (!IsFocused)
        {
            return;
        }
        var place = editing.Caret;
        ReadKeys();
        TypeText(Input.TypedText);
        ReadEnd();
        if (!IsFocused)
        {
            return;
        }
        ScrollWhileDragging();
        if (place != editing.Caret)
        {
            caretMoved = FrameClock.UnscaledTime;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ApplyContentType();
        editing.SetText(text);
        Show();
    }

    protected override void OnDisable()
    {
        OnDeselect();
        base.OnDisable();
    }

    protected override void LateUpdate()
    {
        if (!IsFocused || TextComponent is not { } label)
        {
            return;
        }
        if (shownCaret != editing.Caret)
        {
            Show();
        }
        else
        {
            ShowCaret(label);
        }
    }

    private void ReadKeys()
    {
        var selects = IsShiftHeld();
        var isCommand = Input.GetKey(Key.LeftControl) || Input.GetKey(Key.RightControl);
        if (isCommand)
        {
            ReadCommands();
        }
        if (Input.GetKeyDown(Key.Left) || Input.GetKeyDown(Key.Right))
        {
            editing.Step(Input.GetKeyDown(Key.Left) ? -1 : 1, isCommand, selects);
        }
        if (Input.GetKeyDown(Key.Up) || Input.GetKeyDown(Key.Down))
        {
            StepLine(Input.GetKeyDown(Key.Up) ? -1 : 1, selects);
        }
        if (Input.GetKeyDown(Key.Home))
        {
            editing.MoveTo(isCommand ? 0 : LineEdge(false), selects);
        }
        if (Input.GetKeyDown(Key.End))
        {
            editing.MoveTo(isCommand ? text.Length : LineEdge(true), selects);
        }
        if ((Input.GetKeyDown(Key.Backspace) && editing.Delete(-1)) || (Input.GetKeyDown(Key.Delete) && editing.Delete(1)))
        {
            Accept();
        }
    }

    /// <summary>After the letters: in a slow frame the last of them come together with the Enter key.</summary>
    private void ReadEnd()
    {
        if (Input.GetKeyDown(Key.Escape))
        {
            Input.TakeKeyDown(Key.Escape); // the window stays
            WasCanceled = true;
            Text = textBefore;
            Leave();
        }
        else if (Input.GetKeyDown(Key.Enter) || Input.GetKeyDown(Key.KeypadEnter))
        {
            if (lineType == LineType.MultiLineNewline)
            {
                TypeText("\n");
            }
            else if (!KeepsFocus || text.Length == 0)
            {
                Leave();
            }
            else
            {
                textBefore = ""; // it is on its way, and Escape doesn't bring it back
            }
        }
    }

    private void ReadCommands()
    {
        if (Input.GetKeyDown(Key.A))
        {
            editing.SelectAll();
        }
        var cuts = Input.GetKeyDown(Key.X);
        if ((cuts || Input.GetKeyDown(Key.C)) && editing.HasSelection && inputType != InputType.Password)
        {
            Clipboard.Text = editing.Selected;
            if (cuts && editing.Delete(-1))
            {
                Accept();
            }
        }
        if (Input.GetKeyDown(Key.V))
        {
            TypeText(Clipboard.Text);
        }
    }

    private void TypeText(string typed)
    {
        if (typed.Length == 0)
        {
            return;
        }
        foreach (var rune in typed.EnumerateRunes())
        {
            var letter = rune.ToString();
            var first = letter[0];
            var c = first == '\r' || (first == '\n' && !IsMultiLine) || (first < ' ' && first is not ('\n' or '\t')) ? '\0' : Check(first);
            var added = c == first ? letter : c.ToString();
            var length = editing.Text.Length - (editing.SelectionEnd - editing.SelectionStart);
            if (c != '\0' && (characterLimit == 0 || length + added.Length <= characterLimit))
            {
                editing.Insert(added);
            }
        }
        Accept();
    }

    private char Check(char typed)
    {
        var rest = editing.HasSelection ? editing.Text.Remove(editing.SelectionStart, editing.SelectionEnd - editing.SelectionStart) : editing.Text;
        return ValidateInput is { } own
            ? own(rest, editing.SelectionStart, typed)
            : InputRules.Check(characterValidation, rest, editing.SelectionStart, typed);
    }

    private void Accept()
    {
        if (editing.Text != text)
        {
            text = editing.Text;
            Show();
            TextChanged?.Invoke(text);
        }
    }

    private void Write(string value)
    {
        if (value == text)
        {
            return;
        }
        text = value;
        editing.SetText(value);
        Show();
        TextChanged?.Invoke(value);
    }

    private static void Leave() => EventSystem.Current?.Select(null);

    private void StepLine(int direction, bool selects)
    {
        if (!IsMultiLine)
        {
            editing.MoveTo(direction < 0 ? 0 : text.Length, selects);
            return;
        }
        var (line, x) = whole.FindPlace(editing.Caret);
        var next = line + direction;
        editing.MoveTo(next < 0 ? 0 : next >= whole.Lines.Count ? text.Length : whole.FindIndex(next, x, text.Length), selects);
    }

    private int LineEdge(bool atEnd)
    {
        var (line, _) = whole.FindPlace(editing.Caret);
        return whole.FindIndex(line, atEnd ? float.MaxValue : -1, text.Length);
    }

    /// <summary>A drag beyond the field's edge goes on through the text.</summary>
    private void ScrollWhileDragging()
    {
        if (dragging is not { IsDragging: true } || TextComponent is not { } label || FrameClock.UnscaledTime < nextScroll
            || !label.RectTransform.TryGetLocalPoint(dragging.Position, dragging.PressCamera, out var point))
        {
            return;
        }
        var rect = label.RectTransform.Rect;
        var direction = point.X < rect.X ? -1 : point.X > rect.XMax ? 1 : 0;
        if (direction != 0)
        {
            nextScroll = FrameClock.UnscaledTime + ScrollSeconds;
            editing.Step(direction, false, true);
        }
    }

    private int IndexAt(PointerEvent e)
    {
        if (TextComponent is not { } label || shownText.Length == 0
            || !label.RectTransform.TryGetLocalPoint(e.Position, e.PressCamera, out var point))
        {
            return 0;
        }
        var lines = label.Lines;
        var (count, height) = label.MeasureShown();
        var line = 0;
        while (line < count - 1 && point.Y < label.GetLineStart(lines.Lines[line + 1], height).Y)
        {
            line++;
        }
        return shownFrom + lines.FindIndex(line, point.X - label.GetLineStart(lines.Lines[line], height).X, shownText.Length);
    }

    private void Show()
    {
        if (TextComponent is not { } label)
        {
            return;
        }
        shownCaret = editing.Caret;
        label.SupportRichText = false;
        label.HorizontalOverflow = IsMultiLine ? HorizontalWrap.Wrap : HorizontalWrap.Overflow;
        if (Placeholder is { } hint)
        {
            hint.Enabled = text.Length == 0;
        }
        var all = inputType == InputType.Password ? new string(AsteriskChar, text.Length) : text;
        var room = label.RectTransform.Size;
        whole.Set(all, false, label.Font ?? Font.Default, label.FontSize, label.FontStyle, label.LineSpacing, IsMultiLine ? room.X : float.PositiveInfinity);
        shownText = IsMultiLine ? CutLines(all, room.Y) : CutLine(all, room.X);
        label.Content = shownText;
        ShowCaret(label);
    }

    /// <summary>The part of a long line that fits and holds the caret.</summary>
    private string CutLine(string all, float room)
    {
        if (whole.Width <= room || !IsFocused)
        {
            shownFrom = 0;
        }
        var place = whole.FindPlace(editing.Caret).X;
        shownFrom = Math.Clamp(shownFrom, 0, editing.Caret);
        while (shownFrom < editing.Caret && (char.IsLowSurrogate(all[shownFrom]) || place - whole.FindPlace(shownFrom).X > room))
        {
            shownFrom++;
        }
        var start = whole.FindPlace(shownFrom).X;
        var end = shownFrom;
        foreach (ref var letter in whole.Letters)
        {
            if (letter.Index >= shownFrom && letter.X + letter.Width - start <= room + 0.01f)
            {
                end = letter.Index + (letter.Code > 0xffff ? 2 : 1);
            }
        }
        return all[shownFrom..end];
    }

    /// <summary>As many lines as fit, with the caret's among them.</summary>
    private string CutLines(string all, float room)
    {
        var lines = whole.Lines;
        var fitting = Math.Max(1, (int)((room + lines[0].Height * 0.2f) / lines[0].Height));
        var first = lines.Count <= fitting ? 0 : Math.Clamp(whole.FindPlace(shownFrom).Line, 0, lines.Count - fitting);
        var current = whole.FindPlace(editing.Caret).Line;
        first = !IsFocused ? 0 : Math.Clamp(first, Math.Max(0, current - fitting + 1), current);
        var last = Math.Min(first + fitting, lines.Count) - 1;
        int IndexOf(int letter) => letter < whole.Letters.Length ? whole.Letters[letter].Index : all.Length;
        shownFrom = IndexOf(lines[first].Start);
        return all[shownFrom..IndexOf(lines[last].End)];
    }

    private void ShowCaret(Text label)
    {
        marks.Clear();
        if (IsFocused)
        {
            CollectMarks(label);
        }
        if (caret == null)
        {
            if (marks.Count == 0)
            {
                return;
            }
            caret = CreateCaret(label);
        }
        caret.Show(marks);
    }

    private void CollectMarks(Text label)
    {
        var lines = label.Lines;
        var (count, height) = label.MeasureShown();
        Rect Mark(int line, float from, float to)
        {
            var start = label.GetLineStart(lines.Lines[line], height);
            return new Rect(start.X + from, start.Y - lines.Lines[line].Height, to - from, lines.Lines[line].Height);
        }
        if (editing.HasSelection)
        {
            var (firstLine, from) = lines.FindPlace(Math.Max(0, editing.SelectionStart - shownFrom));
            var (lastLine, to) = lines.FindPlace(Math.Min(shownText.Length, editing.SelectionEnd - shownFrom));
            for (var line = firstLine; line <= lastLine && line < count; line++)
            {
                marks.Add((Mark(line, line == firstLine ? from : 0, line == lastLine ? to : lines.Lines[line].Width), SelectionColor));
            }
            return;
        }
        var blink = (FrameClock.UnscaledTime - caretMoved) * CaretBlinkRate;
        if (blink - MathF.Floor(blink) < 0.5f || CaretBlinkRate <= 0)
        {
            var (line, x) = lines.FindPlace(editing.Caret - shownFrom);
            marks.Add((Mark(line, x, x + CaretWidth), label.Color));
        }
    }

    private static InputCaret CreateCaret(Text label)
    {
        var made = new SceneObject("Caret", typeof(InputCaret)) { Layer = label.SceneObject.Layer };
        var rect = (RectTransform)made.Transform;
        rect.SetParent(label.Transform.Parent, false);
        rect.SiblingIndex = label.Transform.SiblingIndex;
        var place = label.RectTransform;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (place.AnchorMin, place.AnchorMax, place.Pivot);
        (rect.SizeDelta, rect.AnchoredPosition) = (place.SizeDelta, place.AnchoredPosition);
        made.AddComponent<LayoutElement>().IgnoreLayout = true;
        var caret = made.GetComponent<InputCaret>()!;
        caret.RaycastTarget = false;
        return caret;
    }

    private void ApplyContentType()
    {
        if (contentType is ContentType.Standard or ContentType.Custom)
        {
            return;
        }
        lineType = LineType.SingleLine;
        inputType = contentType switch
        {
            ContentType.Password or ContentType.Pin => InputType.Password,
            ContentType.Autocorrected => InputType.AutoCorrect,
            _ => InputType.Standard,
        };
        characterValidation = contentType switch
        {
            ContentType.IntegerNumber or ContentType.Pin => CharacterValidation.Integer,
            ContentType.DecimalNumber => CharacterValidation.Decimal,
            ContentType.Alphanumeric => CharacterValidation.Alphanumeric,
            ContentType.Name => CharacterValidation.Name,
            ContentType.EmailAddress => CharacterValidation.EmailAddress,
            _ => CharacterValidation.None,
        };
    }

    private void SetRule<T>(ref T field, T value)
    {
        field = value;
        contentType = ContentType.Custom;
        Show();
    }

    private static bool IsShiftHeld() => Input.GetKey(Key.LeftShift) || Input.GetKey(Key.RightShift);
}
