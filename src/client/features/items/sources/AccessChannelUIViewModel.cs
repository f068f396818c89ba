using GameData;

namespace Game;

/// <summary>The stages that drop an item.</summary>
public partial class AccessChannelUIViewModel : ViewModelBase
{
    private const string StageIcon = "i32300_s";
    private const string ChapterColor = "fefedc";

    public static AccessChannelUIViewModel? Instance { get; private set; }

    public int Item { get; set => Set(ref field, value); }

    public string ItemName { get; set => Set(ref field, value); } = "";

    public ObservableCollection<OOAccessChannelUIItem> AccessChannelUIItems { get; } = new();

    public Action? ActionClose { get; private set; }

    public void ShowAccessChannels(int itemId, Action? closeCallback)
    {
        ActionClose = closeCallback;
        AccessChannelUIItems.Clear();
        if (BackpackManager.Instance.GetItem(itemId) is not { } item)
        {
            return;
        }
        Item = itemId;
        ItemName = GameDataUtils.GetItemName(item);
        AccessChannelUIItems.Add(item.getType.Select(GameTables.Instance.Row<ZhuXianPeiZhi>).OfType<ZhuXianPeiZhi>().Select(MakeRow));
    }

    public void OnCloseBtnUp()
    {
        AccessChannelUIView.Instance?.Close();
        ActionClose?.Invoke();
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    private OOAccessChannelUIItem MakeRow(ZhuXianPeiZhi stage)
    {
        var chapter = DataReader<ZhuXianZhangJiePeiZhi>.Get(stage.chapterId);
        return new(this)
        {
            InstanceId = stage.id,
            Icon = ResourceManager.GetIconSprite(StageIcon),
            Title = Words.Of(stage.name),
            TitleDesc = chapter == null ? "" : TextColorMgr.GetTextWithColor(Words.Of(chapter.chapterName), ChapterColor),
        };
    }
}

/// <summary>A stage. A tap leads there.</summary>
public partial class OOAccessChannelUIItem(AccessChannelUIViewModel list) : ObservableObject
{
    public int InstanceId;

    public SpriteRenderer? Icon { get; set => Set(ref field, value); }

    public string Title { get; set => Set(ref field, value); } = "";

    public string TitleDesc { get; set => Set(ref field, value); } = "";

    public void OnChannelBtnUp()
    {
        list.OnCloseBtnUp();
        InstanceManagerUI.OpenInstanceUI(InstanceId);
    }
}
