/*
 * Builds one screen with six titled windows, each filled by its own method, and saves it as a
 * picture after some frames. The windows are put together from small helpers that end in `Rect`,
 * which places an item from its parent's lower left corner. Sprites are not loaded but computed
 * pixel by pixel by `Disc`, `Frame` and `Colours`. `Build` can also be called alone, as long as an
 * engine host is already running.
 */
using System.Numerics;
using Engine;

/// <summary>Shows every control once, for a look at how they are drawn: <c>gallery picture.png</c>.</summary>
internal static class Gallery
{
    private static readonly Color Ink = new(0.93f, 0.95f, 1);
    private static readonly Color Panel = new(0.13f, 0.17f, 0.25f, 0.95f);
    private static readonly Color Gold = Color.FromBytes(249, 208, 146);

    public static void Run(string file, int width = 1280, int height = 720)
    {
        using var host = new EngineHost(new HostOptions { Width = width, Height = height, Title = "Gallery" });
        Build();
        // Gives work that is spread over several frames time to finish before the picture is
        // taken.
        for (var i = 0; i < 20; i++)
        {
            host.Step(1f / 60);
        }
        host.SavePicture(file);
    }

    /// <summary>
    /// The places assume a canvas of 1280 × 720. Three columns and two rows are set 16 apart and 16
    /// from the edges: the top row ends at 372 + 332 = 704, and the right column at 856 + 408 =
    /// 1264.
    /// </summary>
    public static RectTransform Build()
    {
        new SceneObject("EventSystem").AddComponent<EventSystem>();
        var root = new SceneObject("Canvas", typeof(Canvas), typeof(CanvasScaler), typeof(GraphicRaycaster)).GetComponent<RectTransform>()!;
        // The background comes first, so the windows added after it are drawn over it.
        Box(root, new Rect(0, 0, 1280, 720), new Color(0.07f, 0.09f, 0.14f));
        Texts(Window(root, "文字 Text", new Rect(16, 372, 404, 332)));
        Images(Window(root, "图片 Image", new Rect(436, 372, 404, 332)));
        Controls(Window(root, "控件 Controls", new Rect(856, 372, 408, 332)));
        Lists(Window(root, "列表 Lists", new Rect(16, 16, 404, 340)));
        Layouts(Window(root, "布局 Layout", new Rect(436, 16, 404, 340)));
        Inputs(Window(root, "输入 Input", new Rect(856, 16, 408, 340)));
        return root;
    }

    private static void Texts(RectTransform panel)
    {
        Label(panel, new Rect(16, 250, 370, 26), "战斗力提升：<color=#ff7d4b>强化装备</color>获得<size=26>经验</size> <b>Lv.36</b>", 18);
        Label(panel, new Rect(16, 168, 370, 76), "长文本会在标点前后正确换行，行首不会出现逗号。The quick brown fox jumps over the lazy dog，里程碑奖励「每日登录」已经可以领取！", 16);
        var outlined = Label(panel, new Rect(16, 120, 180, 40), "获得传说装备", 26, Gold);
        outlined.SceneObject.AddComponent<Outline>().EffectColor = new Color(0.2f, 0.05f, 0, 1);
        outlined.GetComponent<Outline>()!.EffectDistance = new Vector2(1.5f, -1.5f);
        var shaded = Label(panel, new Rect(206, 120, 180, 40), "公会争霸赛", 26);
        shaded.SceneObject.AddComponent<Shadow>().EffectDistance = new Vector2(2, -2);
        // A tuple assignment evaluates its targets from left to right before it assigns, so the
        // component is already added when the second target looks it up.
        var blended = Label(panel, new Rect(16, 72, 180, 40), "称号：剑圣", 26);
        (blended.SceneObject.AddComponent<Gradient>().topColor, blended.GetComponent<Gradient>()!.bottomColor) = (Color.Yellow, new Color(1, 0.35f, 0.2f));
        blended.SceneObject.AddComponent<Outline>().EffectColor = Color.Black;
        // Sixteen full-width characters at size 26 would take about 416 units, and the box has
        // 180, so the size has to shrink to keep them on one line.
        var fitted = Label(panel, new Rect(206, 72, 180, 40), "自动缩小字号以适应宽度的一行文字", 26);
        (fitted.BestFit, fitted.Alignment) = (true, TextAnchor.MiddleCenter);
        Label(panel, new Rect(16, 40, 370, 20), "12 号字：今日剩余次数 3/5，冷却时间 00:14:59", 12);
        Label(panel, new Rect(16, 16, 370, 20), "14 号字：今日剩余次数 3/5，冷却时间 00:14:59", 14);
    }

    private static void Images(RectTransform panel)
    {
        var ring = new Sprite(Disc(64, 20), new Rect(0, 0, 64, 64));
        // The borders of 10 cover the rounded corners of radius 8 that `Frame` draws, so slicing
        // stretches only straight edges and the plain middle.
        var frame = new Sprite(Frame(32), new Rect(0, 0, 32, 32), new Vector4(10, 10, 10, 10));
        var methods = new[] { FillMethod.Horizontal, FillMethod.Vertical, FillMethod.Radial90, FillMethod.Radial180, FillMethod.Radial360 };
        for (var i = 0; i < methods.Length; i++)
        {
            var image = Picture(panel, new Rect(16 + i * 76, 200, 64, 64), ring);
            (image.Type, image.FillMethod, image.FillAmount) = (ImageType.Filled, methods[i], 0.7f);
        }
        Picture(panel, new Rect(16, 110, 150, 70), frame).Type = ImageType.Sliced;
        Picture(panel, new Rect(180, 110, 90, 70), frame).Type = ImageType.Tiled;
        // The place is 50 × 70 and the sprite is square, so a kept aspect shows as a ring that
        // doesn't fill the height.
        Picture(panel, new Rect(284, 110, 50, 70), ring).PreserveAspect = true;
        var grey = Picture(panel, new Rect(340, 120, 50, 50), new Sprite(Colours(32)));
        // Takes the blue out of the tint. The same pattern is drawn below with its tint unchanged,
        // for comparison.
        grey.Color = grey.Color with { B = 0 };
        Picture(panel, new Rect(340, 60, 50, 50), new Sprite(Colours(32)));
        var mask = Picture(panel, new Rect(16, 16, 80, 80), new Sprite(Disc(64, 0)));
        mask.SceneObject.AddComponent<Mask>();
        // The box lies inside an empty item, so the mask is tried on a grandchild here and on a
        // direct child with the label below.
        Box(Rect(mask.RectTransform, new Rect(0, 0, 80, 40)), new Rect(0, 0, 80, 40), new Color(0.9f, 0.3f, 0.3f));
        Label(mask.RectTransform, new Rect(0, 0, 80, 80), "头像头像头像", 28).Alignment = TextAnchor.MiddleCenter;
        var clip = Box(panel, new Rect(112, 16, 120, 80), new Color(0.2f, 0.3f, 0.5f));
        clip.SceneObject.AddComponent<RectMask>();
        // Reaches to 160 × 120 in a box of 120 × 80, so it is cut at the right and the top. The
        // label below starts at -10 and ends at 150, so it is cut on both sides.
        Picture(clip.RectTransform, new Rect(70, 30, 90, 90), ring);
        Label(clip.RectTransform, new Rect(-10, 4, 160, 24), "超出部分被裁剪掉", 18);
        var turned = Picture(panel, new Rect(270, 24, 64, 64), frame);
        turned.Type = ImageType.Sliced;
        // `Rect` puts the pivot in the lower left corner, so the picture turns about that corner.
        // Its upper left corner swings 32 to the left, to x = 238, just clear of the clipped box
        // that ends at 232.
        turned.Transform.LocalEulerAngles = new Vector3(0, 0, 30);
    }

    private static void Controls(RectTransform panel)
    {
        var button = Press(panel, new Rect(16, 232, 120, 44), "确定");
        var disabled = Press(panel, new Rect(148, 232, 120, 44), "不可用");
        disabled.Interactable = false;
        Press(panel, new Rect(280, 232, 112, 44), "取消");
        var group = panel.SceneObject.AddComponent<ToggleGroup>();
        for (var i = 0; i < 3; i++)
        {
            var toggle = Check(panel, new Rect(16 + i * 124, 188, 110, 28), new[] { "普通", "精英", "噩梦" }[i]);
            // The toggle joins its group before it is switched, so the group already knows it when
            // the middle one goes on.
            toggle.Group = group;
            toggle.IsOn = i == 1;
        }
        Label(panel, new Rect(16, 144, 60, 26), "音量", 18);
        var slider = Slide(panel, new Rect(80, 146, 300, 20));
        slider.Value = 0.65f;
        Label(panel, new Rect(16, 104, 60, 26), "经验", 18);
        var bar = Slide(panel, new Rect(80, 108, 300, 16));
        // Without a handle the slider serves as a progress bar. The knob must be hidden before the
        // reference to it is cleared.
        bar.HandleRect!.SceneObject.SetActive(false);
        bar.HandleRect = null;
        bar.Value = 0.4f;
        // The label is 24 high on a bar of 16, so an offset of -4 centres it. Its figures match
        // the value set above: 4200 / 10500 = 0.4.
        Label(bar.RectTransform, new Rect(0, -4, 300, 24), "4200/10500", 14).Alignment = TextAnchor.MiddleCenter;
        button.Select();
    }

    private static void Lists(RectTransform panel)
    {
        var view = Box(panel, new Rect(16, 16, 350, 268), new Color(0.08f, 0.11f, 0.17f)).RectTransform;
        view.SceneObject.AddComponent<RectMask>();
        var scroll = view.SceneObject.AddComponent<ScrollView>();
        // `Rect` anchors to the lower left, so anchors and pivot are moved to the upper left
        // below. The list then hangs from the top of the view and grows downwards as rows come in.
        var content = Rect(view, new Rect(0, 0, 350, 0));
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1));
        content.AnchoredPosition = Vector2.Zero;
        var layout = content.SceneObject.AddComponent<VerticalLayoutGroup>();
        (layout.Spacing, layout.Padding) = (6, new Vector4(6, 6, 6, 6));
        // Takes the height from the layout, which is why the content starts with none. Twelve rows
        // of 52, eleven gaps of 6 and a padding of 6 at both ends make 702, against 268 in view.
        content.SceneObject.AddComponent<ContentSizeFitter>().VerticalFit = FitMode.PreferredSize;
        for (var i = 0; i < 12; i++)
        {
            var row = Box(content, new Rect(0, 0, 338, 52), new Color(0.17f, 0.22f, 0.33f));
            Label(row.RectTransform, new Rect(12, 4, 200, 44), $"第{i + 1}关 迷雾森林", 18).Alignment = TextAnchor.MiddleLeft;
            Label(row.RectTransform, new Rect(226, 4, 100, 44), "<color=#ffd451>可领取</color>", 16).Alignment = TextAnchor.MiddleRight;
        }
        (scroll.Content, scroll.Horizontal) = (content, false);
        var track = Box(panel, new Rect(372, 16, 14, 268), new Color(0.08f, 0.11f, 0.17f));
        var bar = track.SceneObject.AddComponent<Scrollbar>();
        bar.Direction = SlideDirection.BottomToTop;
        // Stretching clears the offsets, so the handle's size depends only on its anchors and not
        // on the 14 × 20 given here.
        bar.HandleRect = Stretch(Box(track.RectTransform, new Rect(0, 0, 14, 20), new Color(0.5f, 0.6f, 0.8f)).RectTransform);
        scroll.VerticalScrollbar = bar;
        // The scroll position is a share of the hidden height, which isn't known until the rows
        // are laid out. Setting it before the rebuild would work on an empty content.
        Layout.Rebuild(content);
        scroll.VerticalNormalizedPosition = 0.6f;
    }

    private static void Layouts(RectTransform panel)
    {
        var grid = Rect(panel, new Rect(16, 130, 372, 152));
        var cells = grid.SceneObject.AddComponent<GridLayoutGroup>();
        (cells.CellSize, cells.Spacing) = (new Vector2(66, 66), new Vector2(10, 10));
        for (var i = 0; i < 9; i++)
        {
            // The grid sets the size of its cells, so the 1 × 1 is only a filler. The label inside
            // is fitted to the 66 × 66 that the cell ends up with.
            var cell = Box(grid, new Rect(0, 0, 1, 1), new Color(0.22f, 0.28f, 0.42f));
            var count = Label(cell.RectTransform, new Rect(2, 2, 62, 20), $"x{(i + 1) * 7}", 14);
            count.Alignment = TextAnchor.LowerRight;
            count.SceneObject.AddComponent<Outline>().EffectColor = Color.Black;
        }
        var line = Rect(panel, new Rect(16, 16, 372, 90));
        var row = line.SceneObject.AddComponent<HorizontalLayoutGroup>();
        (row.Spacing, row.ControlWidth, row.ExpandWidth, row.ChildAlignment) = (10, true, true, TextAnchor.MiddleCenter);
        foreach (var name in new[] { "背包", "角色", "技能与天赋", "商城" })
        {
            var button = Press(line, new Rect(0, 0, 10, 44), name);
            // The row controls the widths, so each button's width of 10 gives way to its text's
            // width plus 20. Room left over is shared out because the row expands.
            button.SceneObject.AddComponent<LayoutElement>().PreferredWidth = button.GetComponentInChildren<Text>()!.PreferredWidth + 20;
        }
    }

    private static void Inputs(RectTransform panel)
    {
        Field(panel, new Rect(16, 240, 376, 40), "输入账号", "");
        Field(panel, new Rect(16, 190, 376, 40), "密码", "secret").ContentType = ContentType.Password;
        var chat = Field(panel, new Rect(16, 90, 376, 90), "", "多行输入：\n大家好，谁来组队打首领？");
        chat.LineType = LineType.MultiLineNewline;
        var focused = Field(panel, new Rect(16, 40, 376, 40), "", "有光标的输入框");
        // `Build` calls this method last, so this field is selected after the button in
        // `Controls`.
        focused.Select();
        focused.SelectionAnchor = 2;
    }

    /// <summary>
    /// Puts two labels with the same inner place on a dark box, one for the hint and one for the
    /// typed text. A height of 60 or more counts as several lines: the field of 90 starts its text
    /// at the top, and those of 40 centre it vertically.
    /// </summary>
    private static InputField Field(RectTransform parent, Rect place, string hint, string text)
    {
        var box = Box(parent, place, new Color(0.05f, 0.07f, 0.11f));
        var field = box.SceneObject.AddComponent<InputField>();
        var inner = new Rect(10, 6, place.Width - 20, place.Height - 12);
        var isLine = place.Height < 60;
        var placeholder = Label(box.RectTransform, inner, hint, 18, new Color(0.5f, 0.55f, 0.65f));
        var label = Label(box.RectTransform, inner, "", 18);
        placeholder.Alignment = label.Alignment = isLine ? TextAnchor.MiddleLeft : TextAnchor.UpperLeft;
        (field.TextComponent, field.Placeholder, field.Text) = (label, placeholder, text);
        return field;
    }

    /// <summary>
    /// Fill and knob are handed to the slider, which moves them by its value. The fill is stretched
    /// over the track. The knob is anchored at the middle of the left edge with a centred pivot, so
    /// its centre sits on the value's position, and at 28 high it overhangs a track of 20 by 4 on
    /// each side.
    /// </summary>
    private static Slider Slide(RectTransform parent, Rect place)
    {
        var track = Box(parent, place, new Color(0.05f, 0.07f, 0.11f));
        var slider = track.SceneObject.AddComponent<Slider>();
        slider.FillRect = Stretch(Box(track.RectTransform, new Rect(0, 0, 1, 1), new Color(0.35f, 0.65f, 0.95f)).RectTransform);
        var knob = Picture(track.RectTransform, new Rect(0, 0, 28, 28), new Sprite(Disc(64, 0)));
        (knob.RectTransform.AnchorMin, knob.RectTransform.AnchorMax, knob.RectTransform.AnchoredPosition) = (new Vector2(0, 0.5f), new Vector2(0, 0.5f), Vector2.Zero);
        knob.RectTransform.Pivot = new Vector2(0.5f);
        slider.HandleRect = knob.RectTransform;
        slider.TargetGraphic = knob;
        return slider;
    }

    /// <summary>
    /// The toggle sits on the square box alone. The caption is a sibling that ignores the pointer,
    /// so a click on the words doesn't switch it.
    /// </summary>
    private static Toggle Check(RectTransform parent, Rect place, string text)
    {
        var box = Box(parent, new Rect(place.X, place.Y, 28, 28), new Color(0.05f, 0.07f, 0.11f));
        var toggle = box.SceneObject.AddComponent<Toggle>();
        toggle.Graphic = Box(box.RectTransform, new Rect(6, 6, 16, 16), Gold);
        Label(parent, new Rect(place.X + 36, place.Y, place.Width - 36, 28), text, 18).Alignment = TextAnchor.MiddleLeft;
        return toggle;
    }

    private static Button Press(RectTransform parent, Rect place, string text)
    {
        var image = Picture(parent, place, new Sprite(Frame(32), new Rect(0, 0, 32, 32), new Vector4(10, 10, 10, 10)));
        image.Type = ImageType.Sliced;
        var label = Label(image.RectTransform, new Rect(0, 0, place.Width, place.Height), text, 20);
        label.Alignment = TextAnchor.MiddleCenter;
        // Ties the label to the button's edges, so it stays centred when a layout changes the
        // width, as in `Layouts`.
        Stretch(label.RectTransform);
        return image.SceneObject.AddComponent<Button>();
    }

    private static RectTransform Window(RectTransform parent, string title, Rect place)
    {
        var panel = Box(parent, place, Panel).RectTransform;
        // The title takes the strip from 40 to 10 below the top edge, so the contents of a window
        // have to stay under height - 40.
        Label(panel, new Rect(16, place.Height - 40, 300, 30), title, 20, Gold);
        return panel;
    }

    private static Text Label(RectTransform parent, Rect place, string words, int size, Color? color = null)
    {
        var text = Rect(parent, place).SceneObject.AddComponent<Text>();
        (text.Content, text.FontSize, text.Color, text.RaycastTarget) = (words, size, color ?? Ink, false);
        return text;
    }

    private static Image Box(RectTransform parent, Rect place, Color color)
    {
        var image = Rect(parent, place).SceneObject.AddComponent<Image>();
        image.Color = color;
        return image;
    }

    private static Image Picture(RectTransform parent, Rect place, Sprite sprite)
    {
        // White as a tint leaves the sprite's own colours unchanged.
        var image = Box(parent, place, Color.White);
        image.Sprite = sprite;
        return image;
    }

    /// <summary>
    /// The base of all the placing here. With anchors and pivot at zero, `place` reads as distance
    /// from the parent's lower left corner and as size. The cast holds because the object is
    /// created with a `RectTransform`.
    /// </summary>
    private static RectTransform Rect(RectTransform parent, Rect place)
    {
        var rect = (RectTransform)new SceneObject("Item", typeof(RectTransform)).Transform;
        rect.SetParent(parent, false);
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        (rect.AnchoredPosition, rect.SizeDelta) = (place.Min, place.Size);
        return rect;
    }

    /// <summary>
    /// Spans the whole parent and follows its size, which discards the place the item was created
    /// with.
    /// </summary>
    private static RectTransform Stretch(RectTransform rect)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.OffsetMin, rect.OffsetMax) = (Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero);
        return rect;
    }

    /// <summary>A white disc with smooth edges, or a ring.</summary>
    private static Texture Disc(int side, float hole) => Draw(side, (x, y) =>
    {
        var distance = Vector2.Distance(new Vector2(x, y), new Vector2(side / 2f));
        // The first factor fades the outer edge over one pixel, the second the hole. For side 64
        // and hole 20, a distance of 31 gives 1, 32 gives 0 and 19.5 gives 0.5. With hole 0 the
        // second factor is always 1, so the disc is full. The light rises from 0.6 to 1 along y.
        return (Math.Clamp(side / 2f - distance, 0, 1) * Math.Clamp(distance - hole + 1, 0, 1), y / side * 0.4f + 0.6f);
    });

    private static Texture Frame(int side) => Draw(side, (x, y) =>
    {
        // Computes the signed distance to a square with corners of radius 8, negative inside. For
        // side 32 the middle of an edge has `away` (8, -8) and distance 0, and the centre has (-8,
        // -8) and distance -16. The outer 2.5 pixels get the lighter tone as a rim.
        var away = Vector2.Abs(new Vector2(x, y) - new Vector2(side / 2f)) - new Vector2(side / 2f - 8);
        var distance = Vector2.Max(away, Vector2.Zero).Length() + MathF.Min(MathF.Max(away.X, away.Y), 0) - 8;
        return (Math.Clamp(-distance, 0, 1), distance > -2.5f ? 0.75f : 0.38f);
    });

    private static Texture Colours(int side)
    {
        var pixels = new byte[side * side * 4];
        for (var i = 0; i < side * side; i++)
        {
            // Red grows with the column and green with the row, both from 0 to just below 1. For
            // side 32, pixel 33 is column 1, row 1, and gets 1/32 of each.
            BitConverter.TryWriteBytes(pixels.AsSpan(i * 4), new Color(i % side / (float)side, i / side / (float)side, 0.4f).ToRgba32());
        }
        return new Texture(side, side, pixels);
    }

    /// <summary>
    /// Asks `shape` for opacity and brightness at each pixel's centre, hence the added 0.5. The
    /// colour is multiplied by the opacity before it is stored, so soft edges fade without a bright
    /// fringe when blended as premultiplied. Blue gets the full light and red and green a little
    /// less, which gives a cool tint.
    /// </summary>
    private static Texture Draw(int side, Func<float, float, (float Alpha, float Light)> shape)
    {
        var pixels = new byte[side * side * 4];
        for (var i = 0; i < side * side; i++)
        {
            var (alpha, light) = shape(i % side + 0.5f, i / side + 0.5f);
            var color = new Color(light * 0.8f * alpha, light * 0.9f * alpha, light * alpha, alpha).ToRgba32();
            BitConverter.TryWriteBytes(pixels.AsSpan(i * 4), color);
        }
        return new Texture(side, side, pixels);
    }
}
