namespace Game;

/// <summary>
/// Names the part of the content that can't be read, and lets the player try again once it is repaired. It needs no
/// content itself: views and texts may be what is damaged.
/// </summary>
public static class DamageNotice
{
    private static readonly Vector2 WordsSize = new(1000, 200);
    private static readonly Vector2 ButtonSize = new(200, 56);

    public static void Show(string part, Action tryAgain)
    {
        Log.Error($"the game can't go on without '{part}'");
        var notice = new SceneObject("Damage", typeof(Canvas), typeof(CanvasScaler), typeof(GraphicRaycaster));
        notice.GetComponent<Canvas>()!.SortingOrder = short.MaxValue;
        notice.AddComponent<Image>().Color = Color.Black;
        AddWords(notice.Transform, $"游戏资源已损坏：{part}\n请重新安装或修复游戏，然后重试", WordsSize, new Vector2(0, 60));

        var button = new SceneObject("TryAgain", typeof(RectTransform)) { Layer = notice.Layer };
        button.Transform.SetParent(notice.Transform, false);
        Place(button, ButtonSize, new Vector2(0, -90));
        button.AddComponent<Image>().Color = new Color(0.25f, 0.3f, 0.42f, 1);
        button.AddComponent<Button>().Clicked = () =>
        {
            EngineObject.Destroy(notice);
            tryAgain();
        };
        AddWords(button.Transform, "重 试", ButtonSize, Vector2.Zero);
    }

    private static void AddWords(Transform parent, string content, Vector2 size, Vector2 position)
    {
        var place = new SceneObject("Words", typeof(RectTransform)) { Layer = parent.SceneObject.Layer };
        place.Transform.SetParent(parent, false);
        Place(place, size, position);
        var words = place.AddComponent<Text>();
        words.Content = content;
        words.Alignment = TextAnchor.MiddleCenter;
        words.FontSize = 28;
        words.RaycastTarget = false;
    }

    private static void Place(SceneObject part, Vector2 size, Vector2 position)
    {
        var place = (RectTransform)part.Transform;
        place.SizeDelta = size;
        place.AnchoredPosition = position;
    }
}
