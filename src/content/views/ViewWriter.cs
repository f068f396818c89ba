using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Turns the markup of a view into its template: each kind of element is a scene object with the components it needs.</summary>
public sealed class ViewWriter
{
    public const int InterfaceLayer = 5;

    /// <summary>The field of a list that names what its rows are made from.</summary>
    private const string RowTemplate = "temp_prefabname";

    private readonly Pieces pieces;
    private readonly Style style;
    private readonly ClassCheck classes;
    private readonly BundleOutput output;
    private readonly Dictionary<string, Action<ObjectTemplate, Element>> kinds;
    private readonly List<(TemplateComponent Component, string Field, string Target, Element At)> links = [];
    private readonly List<(TemplateComponent Component, Element At)> components = [];
    private Element current = new("", 0, "");

    public ViewWriter(Pieces pieces, Style style, ClassCheck classes, BundleOutput output)
    {
        (this.pieces, this.style, this.classes, this.output) = (pieces, style, classes, output);
        kinds = new()
        {
            ["view"] = WriteView,
            ["item"] = WriteRoot,
            ["box"] = static (_, _) => { },
            ["image"] = WriteImage,
            ["picture"] = WritePicture,
            ["text"] = WriteText,
            ["button"] = WriteButton,
            ["toggle"] = WriteToggle,
            ["slider"] = WriteSlider,
            ["input"] = WriteInput,
            ["scroll"] = WriteScroll,
            ["row"] = (node, e) => WriteLine(node, e, "HorizontalLayoutGroup"),
            ["column"] = (node, e) => WriteLine(node, e, "VerticalLayoutGroup"),
            ["grid"] = WriteGrid,
            ["list"] = WriteList,
        };
    }

    public ObjectTemplate Write(Element view)
    {
        links.Clear();
        components.Clear();
        var root = WriteElement(view, null);
        foreach (var link in links)
        {
            output.Try(() => link.Component.Set(link.Field, FindPath(root, link.Target) ?? throw link.At.Wrong($"there is no '{link.Target}' in {view.Name}")));
        }
        foreach (var (component, at) in components)
        {
            output.Try(() => classes.Check(component, at, output));
        }
        return root;
    }

    private ObjectTemplate WriteElement(Element use, ObjectTemplate? parent)
    {
        var element = pieces.Expand(use);
        if (!kinds.TryGetValue(element.Kind, out var write))
        {
            throw use.Wrong($"there is no '{element.Kind}'; there are {string.Join(", ", kinds.Keys.Skip(2).Concat(pieces.Names))}");
        }
        var node = new ObjectTemplate
        {
            Name = element.Get("name", element.Name.Length > 0 ? element.Name : element.Kind),
            Layer = InterfaceLayer,
            IsActive = !element.Is("hidden"),
        };
        parent?.Children.Add(node);
        current = element;
        node.Components.Add(Placement.Read(element, new Vector2(100, 100), element.Kind == "view"));
        write(node, element);
        if (element.Has("grow") | element.Has("height") | element.Is("loose"))
        {
            WriteLayout(node, element);
        }
        var target = element.Kind == "scroll" ? node.Children[0] : node;
        foreach (var child in element.Children.SelectMany(Repetition.Unfold))
        {
            output.Try(() =>
            {
                if (child.Kind.StartsWith('+'))
                {
                    WriteComponent(node, child);
                }
                else
                {
                    WriteElement(child, target);
                }
            });
        }
        if (element.Kind is "view" or "item")
        {
            AddClass(node, element);
        }
        _ = element.Has("sound") | element.Has("widget") | element.Has("panel"); // for the tables of views
        output.CheckValues(element);
        output.CheckFlags(element);
        return node;
    }

    /// <summary>The values of its first line that are no look of it stand in the table of views.</summary>
    private void WriteView(ObjectTemplate node, Element element)
    {
        _ = element.Has("id") | element.Has("type") | element.Has("root") | element.Is("hides") | element.Is("reserved");
        WriteRoot(node, element);
        if (element.Is("moves"))
        {
            Add(node, "CanvasGroup");
            Add(node, "Animator").Set("controller", output.Use(AssetPaths.Animations + "ViewMotion", element));
            Add(node, "UIMotion");
        }
    }

    private void WriteRoot(ObjectTemplate node, Element element)
    {
        if (element.TryGet("of", out var kind))
        {
            (kinds.GetValueOrDefault(kind) ?? throw element.Wrong($"there is no element '{kind}' to make it of"))(node, element);
        }
    }

    /// <summary>The class of a view comes last, so that it finds its model and its other components awake.</summary>
    private void AddClass(ObjectTemplate node, Element element)
    {
        if (element.Words.Count < 2 || !char.IsUpper(element.Words[1][0]) || !element.Is(element.Words[1]))
        {
            return;
        }
        current = element;
        Add(node, "BindingContext");
        var view = Add(node, element.Words[1]);
        if (element.Kind == "view")
        {
            SetHabits(view, element);
        }
    }

    private static void SetHabits(TemplateComponent view, Element element)
    {
        var isModal = element.Is("modal");
        if (element.Is("masked") | isModal)
        {
            view.Set("isMask", "true");
            view.Set("alpha", element.Get("dark", "0.7"));
            view.Set("isClick", isModal ? "false" : "true");
        }
        if (element.Is("covers"))
        {
            view.Set("hideMainCamera", "true");
        }
        if (element.Is("fleeting"))
        {
            view.Set("isReleasedWhenHidden", "true");
        }
    }

    /// <summary>A component by its class, with its fields as the template knows them. @Name refers to an element of the view.</summary>
    private void WriteComponent(ObjectTemplate node, Element element)
    {
        current = element;
        var component = Add(node, element.Kind[1..]);
        foreach (var name in element.Values.Keys)
        {
            var value = element.Get(name, "");
            if (name == RowTemplate)
            {
                output.ReferToTemplate(name, value, element);
            }
            if (value.StartsWith('@'))
            {
                links.Add((component, name, value[1..], element));
            }
            else
            {
                component.Set(name, classes.FolderOf(component.Type, name) is { } folder ? output.Use(folder + value, element) : value);
            }
        }
    }

    private void WriteImage(ObjectTemplate node, Element element)
    {
        var image = Add(node, element.Kind == "image" ? element.Get("class", "Image") : "Image");
        if (element.TryGet("sprite", out var sprite))
        {
            image.Set("sprite", output.Use(AssetPaths.Sprites + sprite, element));
            image.Set("type", element.Has("filled") ? "Filled" : element.Is("keep") ? "Simple" : "Sliced");
        }
        if (element.TryGet("filled", out var filled))
        {
            image.Set("fillMethod", filled);
        }
        if (element.Is("keep"))
        {
            image.Set("preserveAspect", "true");
        }
        Paint(image, element, Color.White);
        image.Set("raycastTarget", element.Is("through") ? "false" : "true");
    }

    private void WritePicture(ObjectTemplate node, Element element)
    {
        var image = Add(node, "RawImage");
        if (element.TryGet("texture", out var texture))
        {
            image.Set("texture", output.Use(AssetPaths.Textures + texture, element));
        }
        image.Set("covers", element.Is("covers") ? "true" : "false");
        Paint(image, element, Color.White);
        image.Set("raycastTarget", element.Is("through") ? "false" : "true");
    }

    private void WriteText(ObjectTemplate node, Element element) => AddText(node, element, element.Text ?? "");

    /// <summary>A text that starts with # and a number shows that entry of the game's texts.</summary>
    private TemplateComponent AddText(ObjectTemplate node, Element element, string text)
    {
        var isId = text.Length > 1 && text[0] == '#' && text.AsSpan(1).IndexOfAnyExceptInRange('0', '9') < 0;
        var component = Add(node, isId ? "TextCustom" : element.Kind == "text" ? element.Get("class", "Text") : "Text");
        component.Set(isId ? "_TextId" : "content", isId ? text[1..] : text);
        if (isId)
        {
            output.Refer("text", nameof(GameData.ChineseData), int.Parse(text[1..], CultureInfo.InvariantCulture), element);
        }
        component.Set("fontSize", style.LetterSize(element.Get("letters", "body"), element).ToString(CultureInfo.InvariantCulture));
        component.Set("alignment", element.Get("align", "MiddleCenter"));
        component.Set("raycastTarget", "false");
        Paint(component, element, style.Colour("paper", element));
        if (element.Is("plain"))
        {
            component.Set("supportRichText", "false");
        }
        if (element.Is("brush"))
        {
            component.Set("isBrush", "true");
        }
        if (element.Is("shrinks"))
        {
            component.Set("bestFit", "true");
        }
        if (element.Is("outline"))
        {
            var outline = Add(node, "Outline");
            outline.Set("effectColor", Style.Hex(style.Colour("shade/80", element)));
            outline.Set("effectDistance", "1.5,1.5");
        }
        return component;
    }

    private void WriteButton(ObjectTemplate node, Element element)
    {
        WriteImage(node, element);
        Add(node, element.Get("class", "ButtonCustom"));
        if (element.Text is { } text)
        {
            var label = AddChild(node, element.Get("label", "Text"), [0, 0, 0, 0]);
            AddText(label, element, text);
        }
    }

    private void WriteToggle(ObjectTemplate node, Element element)
    {
        var toggle = Add(node, "Toggle");
        WriteImage(node, element);
        var mark = AddChild(node, element.Get("mark", "Checkmark"), [0, 0, 0, 0]);
        var image = Add(mark, "Image");
        image.Set("sprite", output.Use(AssetPaths.Sprites + element.Get("on", "check_on"), element));
        image.Set("type", "Sliced");
        Link(toggle, "graphic", mark.Name, element);
        toggle.Set("isOn", element.Is("on") ? "true" : "false");
        if (element.Text is { } text)
        {
            AddText(AddChild(node, element.Get("label", "Text"), [0, 0, 0, 0]), element, text);
        }
    }

    private void WriteSlider(ObjectTemplate node, Element element)
    {
        var slider = Add(node, "Slider");
        var trough = AddChild(node, "Background", [0, 0, 0, 0]);
        AddImage(trough, element.Get("trough", "bar_trough"), element);
        var area = AddChild(node, "FillArea", [3, 3, 3, 3]);
        var fill = AddChild(area, "Fill", [0, 0, 0, 0]);
        AddImage(fill, element.Get("bar", "bar_exp"), element);
        Link(slider, "fillRect", "Fill", element);
        if (element.TryGet("handle", out var handle))
        {
            var knob = AddChild(AddChild(node, "HandleArea", [0, 0, 0, 0]), "Handle", null);
            AddImage(knob, handle, element);
            Link(slider, "handleRect", "Handle", element);
        }
        else
        {
            slider.Set("interactable", "false");
        }
        slider.Set("value", element.Get("value", "0"));
    }

    private void WriteInput(ObjectTemplate node, Element element)
    {
        WriteImage(node, element);
        var input = Add(node, element.Get("class", "InputField"));
        var above = element.Get("align", "").StartsWith("Upper", StringComparison.Ordinal) ? 12 : 4; // lines that begin at the edge keep off it
        AddText(AddChild(node, "Text", [16, above, 16, 4]), element, "");
        var hint = AddText(AddChild(node, "Placeholder", [16, above, 16, 4]), element, element.Text ?? "");
        hint.Values.RemoveAll(v => v.Key == "color");
        hint.Set("color", Style.Hex(style.Colour("dim/70", element)));
        Link(input, "textComponent", node.Name + "/Text", element);
        Link(input, "placeholder", node.Name + "/Placeholder", element);
        if (element.TryGet("limit", out var limit))
        {
            input.Set("characterLimit", limit);
        }
    }

    /// <summary>
    /// The children go into its content. With item= the game fills it with copies of that template, in a grid when
    /// there are cells. A column that fits its lines is what moves: its length is the one that counts.
    /// </summary>
    private void WriteScroll(ObjectTemplate node, Element element)
    {
        var isAcross = element.Is("across");
        var scroll = Add(node, "ScrollRectCustom");
        scroll.Set("horizontal", isAcross ? "true" : "false");
        scroll.Set("vertical", isAcross ? "false" : "true");
        scroll.Set("movePage", element.Is("pages") ? "true" : "false");
        scroll.Set("childCenter", element.Is("settles") ? "true" : "false");
        foreach (var (name, field) in ((string, string)[])[("before", "Arrow2First"), ("after", "Arrow2Last")])
        {
            if (element.TryGet(name, out var arrow))
            {
                Link(scroll, field, arrow, element);
            }
        }
        if (!element.Is("open"))
        {
            Add(node, "RectMask");
        }
        Add(node, "Image").Set("color", "#ffffff00"); // takes drags between the rows too
        var content = new ObjectTemplate { Name = element.Get("content", "Content"), Layer = InterfaceLayer };
        var rect = new TemplateComponent(nameof(RectTransform));
        rect.Set("anchorMin", isAcross ? "0,0" : "0,1");
        rect.Set("anchorMax", isAcross ? "0,1" : "1,1");
        rect.Set("pivot", isAcross ? "0,0.5" : "0.5,1");
        rect.Set("anchoredPosition", "0,0");
        rect.Set("sizeDelta", "0,0");
        content.Components.Add(rect);
        node.Children.Add(content);
        var column = element.Children.Find(static child => child.Kind is "column" or "box" && child.Is("fit"));
        Link(scroll, "content", $"{node.Name}/{content.Name}{(column is null ? "" : "/" + column.Name)}", element);
        if (element.Has("cell"))
        {
            WriteGrid(content, element);
            Add(content, "ContentSizeFitter").Set(isAcross ? "horizontalFit" : "verticalFit", "PreferredSize");
        }
        if (element.Has("item"))
        {
            WriteList(content, element);
        }
    }

    private void WriteLine(ObjectTemplate node, Element element, string group)
    {
        var layout = Add(node, group);
        layout.Set("spacing", element.Get("gap", "8"));
        if (element.Is("wide") | element.Is("flow"))
        {
            layout.Set("controlWidth", "true");
            layout.Set("expandWidth", "true");
            layout.Set("controlHeight", element.Is("flow") ? "true" : "false");
        }
        WriteGroup(node, layout, element);
    }

    private void WriteGrid(ObjectTemplate node, Element element)
    {
        var layout = Add(node, "GridLayoutGroup");
        layout.Set("cellSize", Placement.Text(element.Pair("cell", new Vector2(88, 88))));
        layout.Set("spacing", Placement.Text(element.Pair("gap", new Vector2(8, 8))));
        if (element.TryGet("corner", out var corner))
        {
            layout.Set("startCorner", corner);
        }
        if (element.Has("columns"))
        {
            layout.Set("constraint", "FixedColumnCount");
            layout.Set("constraintCount", element.Get("columns", ""));
        }
        else if (element.Has("rows"))
        {
            layout.Set("constraint", "FixedRowCount");
            layout.Set("constraintCount", element.Get("rows", ""));
        }
        WriteGroup(node, layout, element);
    }

    private void WriteGroup(ObjectTemplate node, TemplateComponent layout, Element element)
    {
        layout.Set("childAlignment", element.Get("align", "UpperLeft"));
        if (element.Has("pad"))
        {
            var pad = element.Numbers("pad", 4, true);
            layout.Set("padding", string.Join(',', pad.Select(p => Placement.Text(p))));
        }
        if (element.Is("fit"))
        {
            var fitter = Add(node, "ContentSizeFitter");
            fitter.Set("verticalFit", "PreferredSize");
        }
    }

    /// <summary>A list whose rows the game makes from a template.</summary>
    private void WriteList(ObjectTemplate node, Element element)
    {
        var pool = Add(node, "ListPool");
        pool.Set("isAutoCalcalateLayout", element.Has("cell") ? "false" : "true");
        if (element.TryGet("item", out var item))
        {
            pool.Set(RowTemplate, item);
            output.ReferToTemplate("item", item, element);
        }
        pool.Set("spacing", element.Get("step", "100"));
        pool.Set("padding", element.Get("pad", "0"));
        pool.Set("Dir", element.Get("dir", "Down"));
        pool.Set("lineContainNum", element.Get("columns", "1"));
    }

    private void WriteLayout(ObjectTemplate node, Element element)
    {
        var layout = Add(node, "LayoutElement");
        if (element.Is("loose"))
        {
            layout.Set("ignoreLayout", "true");
        }
        if (element.TryGet("height", out var height))
        {
            layout.Set("preferredHeight", height);
        }
        if (element.TryGet("grow", out var grow))
        {
            layout.Set("flexibleWidth", grow);
            layout.Set("flexibleHeight", grow);
        }
    }

    private void AddImage(ObjectTemplate node, string sprite, Element element)
    {
        var image = Add(node, "Image");
        image.Set("sprite", output.Use(AssetPaths.Sprites + sprite, element));
        image.Set("type", "Sliced");
    }

    private void Paint(TemplateComponent graphic, Element element, Color otherwise)
    {
        var colour = element.Colour("color", style, otherwise);
        if (colour != Color.White)
        {
            graphic.Set("color", Style.Hex(colour));
        }
    }

    private void Link(TemplateComponent component, string field, string target, Element at) => links.Add((component, field, target, at));

    private TemplateComponent Add(ObjectTemplate node, string type)
    {
        var component = new TemplateComponent(type);
        node.Components.Add(component);
        components.Add((component, current));
        return component;
    }

    private static ObjectTemplate AddChild(ObjectTemplate node, string name, float[]? margin)
    {
        var place = margin is null ? "at=center size=40" : $"fill={string.Join(',', margin)}";
        var child = new ObjectTemplate { Name = name, Layer = InterfaceLayer };
        child.Components.Add(Placement.Read(MarkupReader.Parse("", [$"box {name} {place}"])[0], new Vector2(40)));
        node.Children.Add(child);
        return child;
    }

    /// <summary>The way from the view's root to an element by its name or the end of its path.</summary>
    private static string? FindPath(ObjectTemplate node, string target)
    {
        if (target == ".")
        {
            return ".";
        }
        foreach (var child in node.Children)
        {
            if (child.Name == target)
            {
                return child.Name;
            }
            if (target.StartsWith(child.Name + "/", StringComparison.Ordinal) && FindPath(child, target[(child.Name.Length + 1)..]) is { } end)
            {
                return $"{child.Name}/{end}";
            }
            if (FindPath(child, target) is { } deeper)
            {
                return $"{child.Name}/{deeper}";
            }
        }
        return null;
    }
}
