using System.Text.Json;

namespace Game;

/// <summary>The news of the player's distribution channel.</summary>
public class AnnouncementUI : UIBase<AnnouncementUI>
{
    private const string NoticeFile = "notice.json";
    private const string OlderFile = "Announcement.txt";

    private Text title;
    private Text content;
    private ScrollView scrollRect;
    private RectTransform? details;

    /// <summary>Reads the notice that is here. Without one the texts stay.</summary>
    public void RefreshJson()
    {
        var path = GameManager.AssetBundleBuildRoot + NoticeFile;
        if (!File.Exists(path))
        {
            return;
        }
        try
        {
            var (newTitle, newContent) = Read(File.ReadAllText(path));
            SetTexts(newTitle, newContent);
            AdjustScrollViewSize();
            scrollRect.VerticalNormalizedPosition = 1;
        }
        catch (Exception e) when (e is JsonException or IOException or InvalidOperationException)
        {
            Show(false);
            Log.Info("公告文件格式有误!!!");
        }
    }

    /// <summary>An older form of the notice, which is cut into pieces: a comma ends its title and its text.</summary>
    public void RefreshTxt()
    {
        var path = GameManager.AssetBundleBuildRoot + OlderFile;
        if (!File.Exists(path))
        {
            return;
        }
        var pieces = File.ReadAllText(path).Trim('{', '}').Split(',');
        SetTexts(ValueOf(pieces, 0), ValueOf(pieces, 1).Replace(@"\r\n", "\n"));

        static string ValueOf(string[] pieces, int place) => pieces.ElementAtOrDefault(place)?.Split(':').ElementAtOrDefault(1)?.Trim('"') ?? "";
    }

    public void RefleshContent(bool status)
    {
        if (status)
        {
            RefreshJson();
        }
        else
        {
            Retry();
        }
    }

    /// <summary>Nobody needs the notice to play.</summary>
    public void Retry()
    {
        title.Content = content.Content = "";
        Dialog.Ask(621309, DownloadAnnouncementFile.Instance.Down, Close);
    }

    /// <summary>The text begins right under the title, and the scrolled area holds both.</summary>
    public void AdjustScrollViewSize()
    {
        if (scrollRect == null || details == null)
        {
            return;
        }
        details.SetSize(1, title.PreferredHeight + content.PreferredHeight);
        Place(title, new Vector2(0, 1), 0);
        Place(content, new Vector2(0.5f, 1), -((RectTransform)title.Transform).Rect.Height);
    }

    protected override void InitUI()
    {
        base.InitUI();
        title = FindComponent<Text>("TitleText");
        content = FindComponent<Text>("ContentText");
        scrollRect = FindComponent<ScrollView>("Scroll View");
        details = FindTransform("Details") as RectTransform;
        FindComponent<ButtonCustom>("Confirm").onClickCustom = _ => Show(false);
        SetUITextContentIfExist("Text", 500024, FindTransform("Confirm"));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RefreshJson();
    }

    protected override void OnDisable()
    {
    }

    protected override void AddListeners() => Listen<bool>(EventNames.Download_AnnouncementFile_Finish, RefleshContent);

    /// <summary>Only the first notice of the file is shown.</summary>
    private static (string Title, string Content) Read(string json)
    {
        if (json.Length == 0)
        {
            return ("", "");
        }
        using var file = JsonDocument.Parse(json);
        var root = file.RootElement;
        var first = root.ValueKind == JsonValueKind.Object
            ? root.EnumerateObject().Select(member => member.Value).FirstOrDefault()
            : root.EnumerateArray().FirstOrDefault();
        return first.ValueKind == JsonValueKind.Object ? (Member(first, "title"), Member(first, "content")) : ("", "");

        static string Member(JsonElement notice, string name) => notice.TryGetProperty(name, out var value) ? value.GetString() ?? "" : "";
    }

    private static void Place(Text text, Vector2 pivot, float y)
    {
        var rect = (RectTransform)text.Transform;
        rect.Pivot = pivot;
        rect.LocalPosition = new Vector3(rect.LocalPosition.X, y, 0);
    }

    private void SetTexts(string newTitle, string newContent)
    {
        title.Content = newTitle;
        content.Content = newContent;
        var rect = (RectTransform)content.Transform;
        rect.SetSize(1, content.PreferredHeight);
        rect.AnchoredPosition = new Vector2(0, 120 - content.PreferredHeight / 2);
    }
}
