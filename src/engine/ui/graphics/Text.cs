namespace Engine;

public enum HorizontalWrap
{
    /// <summary>Long lines are broken at the element's width.</summary>
    Wrap = 0,
    Overflow = 1,
}

public enum VerticalWrap
{
    /// <summary>Lines that don't fit are left out, but never the first.</summary>
    Truncate = 0,
    Overflow = 1,
}

/// <summary>Shows a text, with markup for colours, sizes, bold and italic letters.</summary>
public class Text : Graphic, ILayoutSize
{
    /// <summary>Frames for which the size on the screen must hold before letters are drawn anew for it.</summary>
    private const int SteadyFrames = 4;

    private static readonly TextLayout Measuring = new();

    [Saved] private string content = "";
    [Saved] private Font? font;
    [Saved] private bool isBrush;
    [Saved] private int fontSize = 20;
    [Saved] private FontStyle fontStyle;
    [Saved] private TextAnchor alignment;
    [Saved] private HorizontalWrap horizontalOverflow;
    [Saved] private VerticalWrap verticalOverflow;
    [Saved] private float lineSpacing = 1;
    [Saved] private bool supportRichText = true;
    [Saved] private bool bestFit;
    [Saved] private int bestFitMinSize = 10;
    [Saved] private int bestFitMaxSize;

    private TextLayout? layout;
    private bool isLayoutStale = true;
    private Vector2 layoutSize;
    private float preferredWidth = -1;
    private (float Width, float Height) preferredHeight = (-1, 0);
    private float letterScale;
    private float wantedScale;
    private int steadyFrames;
    private int atlasVersion;

    public string Content
    {
        get => content;
        set => Set(ref content, value ?? "");
    }

    /// <summary>None is the default font.</summary>
    public Font? Font
    {
        get => font == null ? null : font;
        set => Set(ref font, value);
    }

    /// <summary>In the heavy letters of titles, unless it has a font of its own.</summary>
    public bool IsBrush
    {
        get => isBrush;
        set => Set(ref isBrush, value);
    }

    public int FontSize
    {
        get => fontSize;
        set => Set(ref fontSize, value);
    }

    public FontStyle FontStyle
    {
        get => fontStyle;
        set => Set(ref fontStyle, value);
    }

    public TextAnchor Alignment
    {
        get => alignment;
        set => Set(ref alignment, value);
    }

    public HorizontalWrap HorizontalOverflow
    {
        get => horizontalOverflow;
        set => Set(ref horizontalOverflow, value);
    }

    public VerticalWrap VerticalOverflow
    {
        get => verticalOverflow;
        set => Set(ref verticalOverflow, value);
    }

    /// <summary>The distance of the lines as a share of their height.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => Set(ref lineSpacing, value);
    }

    /// <summary>False shows markup as it is written.</summary>
    public bool SupportRichText
    {
        get => supportRichText;
        set => Set(ref supportRichText, value);
    }

    /// <summary>Makes the letters smaller until the text fits into the element.</summary>
    public bool BestFit
    {
        get => bestFit;
        set => Set(ref bestFit, value);
    }

    public int BestFitMinSize
    {
        get => bestFitMinSize;
        set => Set(ref bestFitMinSize, value);
    }

    /// <summary>0 stands for the font size.</summary>
    public int BestFitMaxSize
    {
        get => bestFitMaxSize;
        set => Set(ref bestFitMaxSize, value);
    }

    /// <summary>The width of the longest line when none is broken.</summary>
    public float PreferredWidth
    {
        get
        {
            if (preferredWidth < 0)
            {
                Lay(Measuring, fontSize, float.PositiveInfinity);
                preferredWidth = Measuring.Width;
            }
            return preferredWidth;
        }
    }

    /// <summary>The height that the text needs at the element's present width.</summary>
    public float PreferredHeight
    {
        get
        {
            var width = RectTransform.Size.X;
            if (preferredHeight.Width != width)
            {
                Lay(Measuring, fontSize, Room(width));
                preferredHeight = (width, Measuring.Height);
            }
            return preferredHeight.Height;
        }
    }

    /// <summary>Whether lines are left out for want of room.</summary>
    public bool IsCutOff => content.Length > 0 && MeasureShown().Count < Lines.Lines.Count;

    internal override bool SnapsToPixels => MathF.Abs(letterScale - wantedScale) < 1e-3f;

    /// <summary>The lines as shown.</summary>
    internal TextLayout Lines
    {
        get
        {
            var size = RectTransform.Size;
            if (isLayoutStale || layoutSize != size)
            {
                (isLayoutStale, layoutSize) = (false, size);
                layout ??= new TextLayout();
                Lay(layout, bestFit ? FindFittingSize(size) : fontSize, Room(size.X));
            }
            return layout!;
        }
    }

    public override void SetNativeSize()
    {
        RectTransform.SetSize(0, PreferredWidth);
        RectTransform.SetSize(1, PreferredHeight);
    }

    /// <summary>Where the characters from one index up to another are shown, in the element's coordinates: a rectangle for each of their lines.</summary>
    public List<Rect> FindPlaces(int start, int end)
    {
        var places = new List<Rect>();
        var text = Lines;
        var (count, height) = MeasureShown();
        foreach (var line in text.Lines.Take(count))
        {
            var (left, right) = (float.PositiveInfinity, 0f);
            foreach (ref var letter in text.Letters[line.Start..line.End])
            {
                if (letter.Index >= start && letter.Index < end)
                {
                    (left, right) = (MathF.Min(left, letter.X), letter.X + letter.Width);
                }
            }
            if (left < right)
            {
                var corner = GetLineStart(line, height);
                places.Add(new Rect(corner.X + left, corner.Y - line.Height, right - left, line.Height));
            }
        }
        return places;
    }

    public float GetPreferredSize(int axis) => axis == 0 ? PreferredWidth : PreferredHeight;

    /// <summary>The top of the text and the left end of a line, in the element's coordinates.</summary>
    internal Vector2 GetLineStart(TextLayout.Line line, float textHeight)
    {
        var rect = RectTransform.Rect;
        var left = rect.X + (rect.Width - line.Width) * ((int)alignment % 3) * 0.5f;
        var top = rect.YMax - (rect.Height - textHeight) * ((int)alignment / 3) * 0.5f;
        return new Vector2(left, top - line.Top);
    }

    /// <summary>How many lines are shown and how high they are together.</summary>
    internal (int Count, float Height) MeasureShown()
    {
        var lines = Lines.Lines;
        var count = lines.Count;
        if (verticalOverflow == VerticalWrap.Truncate)
        {
            // Lines have room above and below their letters; half of it may stick out.
            var room = RectTransform.Size.Y + fontSize * 0.3f;
            while (count > 1 && lines[count - 1].Top + lines[count - 1].Height > room)
            {
                count--;
            }
        }
        return (count, lines[count - 1].Top + lines[count - 1].Height);
    }

    protected override void Build(Geometry geometry)
    {
        if (content.Length == 0)
        {
            return;
        }
        var outline = GetComponent<Outline>() is { IsActiveAndEnabled: true } found ? found : null;
        if (outline is not null)
        {
            var reach = Vector2.Abs(outline.EffectDistance);
            AddLetters(geometry, MathF.Max(reach.X, reach.Y), outline.EffectColor with { A = outline.EffectColor.A * Color.A });
            geometry.FaceStart = geometry.VertexCount;
        }
        AddLetters(geometry, 0, Color);
    }

    /// <summary>
    /// Letters are drawn for their size on the screen. While an element grows or shrinks, the old ones are stretched.
    /// </summary>
    internal override bool Refresh(float canvasScale)
    {
        var m = ToCanvas;
        var scale = canvasScale * new Vector2(m.M11, m.M12).Length();
        steadyFrames = MathF.Abs(scale - wantedScale) < 1e-3f ? steadyFrames + 1 : 0;
        wantedScale = scale;
        if (letterScale == 0 || (steadyFrames == SteadyFrames && scale > 0.01f && MathF.Abs(scale - letterScale) > 1e-3f))
        {
            letterScale = letterScale == 0 ? canvasScale : scale;
            MarkGeometry();
        }
        if (atlasVersion != GlyphAtlas.Version)
        {
            atlasVersion = GlyphAtlas.Version;
            MarkGeometry();
        }
        return base.Refresh(letterScale);
    }

    private void AddLetters(Geometry geometry, float stroke, Color color)
    {
        var text = Lines;
        var pixels = geometry.PixelsPerUnit;
        var typeface = Typeface;
        var (count, height) = MeasureShown();
        for (var i = 0; i < count; i++)
        {
            var line = text.Lines[i];
            var start = GetLineStart(line, height);
            var baseline = (int)MathF.Round((start.Y - line.Baseline + line.Top) * pixels);
            foreach (ref var letter in text.Letters[line.Start..line.End])
            {
                var column = GlyphAtlas.Split(letter.Code, (start.X + letter.X) * pixels, out var shift);
                var style = new GlyphStyle(typeface, letter.Size * pixels, letter.IsBold, letter.IsItalic, stroke * pixels);
                if (GlyphAtlas.Get(letter.Code, style, shift) is not { } glyph)
                {
                    continue;
                }
                var ink = stroke > 0 ? color with { A = color.A * (letter.Color?.A ?? 1) }
                    : letter.Color is { } own ? own with { A = own.A * color.A }
                    : color;
                geometry.UseTexture(glyph.Page);
                geometry.AddQuad(
                    new Rect((column + glyph.Left) / pixels, (baseline + glyph.Bottom) / pixels, glyph.Width / pixels, glyph.Height / pixels),
                    glyph.Area,
                    ink);
            }
        }
    }

    private Font Typeface => Font ?? (isBrush ? Font.Brush : Font.Default);

    private float Room(float width) => horizontalOverflow == HorizontalWrap.Wrap ? width : float.PositiveInfinity;

    private void Lay(TextLayout into, float size, float room) =>
        into.Set(content, supportRichText, Typeface, size, fontStyle, lineSpacing, room);

    private int FindFittingSize(Vector2 room)
    {
        var low = Math.Max(1, bestFitMinSize);
        var high = Math.Max(low, bestFitMaxSize > 0 ? bestFitMaxSize : fontSize);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            Lay(Measuring, middle, Room(room.X));
            if (Measuring.Width <= room.X + 0.01f && Measuring.Height <= room.Y + middle * 0.3f)
            {
                low = middle;
            }
            else
            {
                high = middle - 1;
            }
        }
        return low;
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
        {
            return;
        }
        field = value;
        (isLayoutStale, preferredWidth, preferredHeight) = (true, -1, (-1, 0));
        MarkGeometry();
        if (IsActiveAndEnabled)
        {
            Layout.Mark(RectTransform);
        }
    }
}
