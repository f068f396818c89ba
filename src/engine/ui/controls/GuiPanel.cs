namespace Engine;

/// <summary>
/// Plain controls above all else, for tools. A panel says in every frame what is there: what it doesn't name again goes. Places
/// are in pixels from the upper left.
/// </summary>
public abstract class GuiPanel : Behaviour
{
    private const int LetterSize = 16;

    private static readonly Color Back = new(0.1f, 0.12f, 0.2f, 0.85f);
    private static readonly Color FieldBack = new(0, 0, 0, 0.85f);

    private readonly Dictionary<(Kind Kind, Rect Place, int Number), Control> controls = [];
    private Canvas? canvas;
    private int pass;

    private enum Kind
    {
        Label,
        Box,
        Button,
        Field,
    }

    protected abstract void OnGUI();

    protected void Label(Rect place, string text, Color? color = null, int size = LetterSize)
    {
        var words = Take(Kind.Label, place).Words;
        (words.Content, words.Color, words.FontSize) = (text, color ?? Color.White, size);
    }

    protected void Box(Rect place, string text) => Take(Kind.Box, place).Words.Content = text;

    /// <summary>Whether it has been pressed since the last frame.</summary>
    protected bool Button(Rect place, string caption)
    {
        var button = Take(Kind.Button, place);
        button.Words.Content = caption;
        button.Words.SceneObject.Transform.Parent!.SceneObject.Name = caption;
        var wasPressed = button.WasPressed;
        button.WasPressed = false;
        return wasPressed;
    }

    /// <summary>The text as it has been typed since.</summary>
    protected string TextField(Rect place, string text)
    {
        var field = Take(Kind.Field, place);
        if (field.Shown != text)
        {
            field.Field!.Text = field.Shown = text;
        }
        return field.Shown = field.Field!.Text;
    }

    protected override void LateUpdate()
    {
        pass++;
        OnGUI();
        if (!Enabled)
        {
            OnDisable(); // it has closed itself, and then gone on
            return;
        }
        foreach (var control in controls.Values)
        {
            control.Root.SetActive(control.Pass == pass);
        }
    }

    protected override void OnDisable()
    {
        if (canvas)
        {
            Destroy(canvas.SceneObject);
        }
        canvas = null;
        controls.Clear();
    }

    /// <summary>Several can lie in the same place: they keep apart by their order.</summary>
    private Control Take(Kind kind, Rect place)
    {
        var number = 0;
        while (true)
        {
            if (!controls.TryGetValue((kind, place, number), out var control))
            {
                controls[(kind, place, number)] = control = Make(kind, place);
            }
            if (control.Pass != pass)
            {
                control.Pass = pass;
                return control;
            }
            number++;
        }
    }

    private Control Make(Kind kind, Rect place)
    {
        if (!canvas)
        {
            canvas = new SceneObject(GetType().Name, typeof(Canvas), typeof(GraphicRaycaster)).GetComponent<Canvas>()!;
            canvas.SortingOrder = short.MaxValue;
            KeepOnLoad(canvas.SceneObject);
        }
        var root = Add(canvas.Transform, kind.ToString());
        var rect = (RectTransform)root.Transform;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
        (rect.AnchoredPosition, rect.SizeDelta) = (new Vector2(place.X, -place.Y), place.Size);
        if (kind != Kind.Label)
        {
            root.AddComponent<Image>().Color = kind == Kind.Field ? FieldBack : Back;
        }
        var words = AddWords(root.Transform, kind);
        var control = new Control(root, words);
        if (kind == Kind.Button)
        {
            root.AddComponent<Button>().Clicked = () => control.WasPressed = true;
        }
        else if (kind == Kind.Field)
        {
            control.Field = root.AddComponent<InputField>();
            control.Field.TextComponent = words;
        }
        return control;
    }

    private static Text AddWords(Transform root, Kind kind)
    {
        var words = Add(root, "Words").AddComponent<Text>();
        var rect = words.RectTransform;
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        rect.AnchoredPosition = Vector2.Zero;
        rect.SizeDelta = kind == Kind.Label ? Vector2.Zero : new Vector2(-8, -4);
        words.RaycastTarget = false;
        words.FontSize = LetterSize;
        words.BestFit = kind is Kind.Button or Kind.Box;
        words.Alignment = kind switch
        {
            Kind.Button or Kind.Box => TextAnchor.MiddleCenter,
            Kind.Field => TextAnchor.MiddleLeft,
            _ => TextAnchor.UpperLeft,
        };
        return words;
    }

    private static SceneObject Add(Transform parent, string name)
    {
        var part = new SceneObject(name, typeof(RectTransform)) { Layer = parent.SceneObject.Layer };
        part.Transform.SetParent(parent, false);
        return part;
    }

    private sealed class Control(SceneObject root, Text words)
    {
        public SceneObject Root => root;

        public Text Words => words;

        public InputField? Field { get; set; }

        public bool WasPressed { get; set; }

        /// <summary>What the field and its panel last agreed on.</summary>
        public string Shown { get; set; } = "";

        /// <summary>The last one that named it.</summary>
        public int Pass { get; set; }
    }
}
