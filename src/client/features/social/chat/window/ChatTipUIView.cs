namespace Game;

/// <summary>The last messages, the newest at the bottom and as many as there is room for.</summary>
public class ChatTipUIView : UIBase<ChatTipUIView>
{
    private const float LowestLine = 24;

    private List<ChatInfo2Tip> lines;
    private RectTransform background;
    private ChatLog? log;
    private int shown;
    private float room;
    private float margin;

    protected override void Preprocessing()
    {
        isInterruptStick = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        background = FindComponent<RectTransform>("Background");
        room = FindComponent<RectTransform>("Lines").Size.Y;
        margin = background.Size.Y - room;
        lines = FindTransform("Lines").GetComponentsInChildren<ChatInfo2Tip>(true);
    }

    protected override void DataBinding()
    {
        BindVisible("Background", ChatTipUIViewModel.Names.Attr_IsUp);
        BindVisible("ButtonPrivate", ChatTipUIViewModel.Names.Attr_ButtonPrivateOn);
    }

    protected override void EventsBinding()
    {
        BindClick("Background", ChatTipUIViewModel.Names.Event_OnClick);
        BindClick("ButtonMsg", ChatTipUIViewModel.Names.Event_OnButtonMsg);
        BindClick("ButtonPrivate", ChatTipUIViewModel.Names.Event_OnButtonPrivate);
    }

    protected override void Update()
    {
        if (!background.SceneObject.ActiveSelf)
        {
            return; // folded away, its lines can't measure themselves
        }
        var news = ChatManager.Instance.TipNews;
        if (news != log || shown != news.Version)
        {
            (log, shown) = (news, news.Version);
            ShowNews(news);
        }
    }

    private void ShowNews(ChatLog news)
    {
        lines.ForEach(static line => line.SceneObject.SetActive(false));
        var height = 0f;
        foreach (var (line, message) in lines.Zip(news.Newest))
        {
            line.SceneObject.SetActive(true);
            line.ShowInfo(message);
            if (height > 0 && height + line.Height > room)
            {
                line.SceneObject.SetActive(false);
                break;
            }
            ((RectTransform)line.Transform).AnchoredPosition = new Vector2(0, height);
            height += line.Height;
        }
        ShowPart("Silence", height == 0);
        background.SizeDelta = background.SizeDelta with { Y = MathF.Max(height, LowestLine) + margin };
    }
}
