/*
 * Keeps the items picked for the next message and turns them into the list that the window shows.
 * The ids in itemShowIds are what counts: when one is added or removed, ItemShows is rebuilt from
 * them as a whole.
 */
namespace Game;

/// <summary>The chat window: the things that the next message shows.</summary>
public partial class ChatUIViewModel : ViewModelBase
{
    private const int MostItems = 5;

    private readonly List<int> itemShowIds = [];

    /// <summary>Null before the chat was first opened.</summary>
    public static ChatUIViewModel? Instance { get; private set; }

    public ObservableCollection<OOItem2Show> ItemShows { get; } = new();

    public bool IsItemShowsFull => itemShowIds.Count >= MostItems;

    public bool IsItemInShow(int id) => itemShowIds.Contains(id);

    /// <summary>
    /// An id that is already in changes nothing. The limit isn't checked here; IsItemShowsFull
    /// tells the caller.
    /// </summary>
    public void Add2ItemShows(int id)
    {
        if (!IsItemInShow(id))
        {
            itemShowIds.Add(id);
            RefreshItemShows();
        }
    }

    public void Remove4ItemShows(int id)
    {
        if (itemShowIds.Remove(id))
        {
            RefreshItemShows();
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    private void RefreshItemShows()
    {
        ItemShows.Clear();
        // An item that is no longer in the backpack isn't shown, though its id stays listed.
        ItemShows.Add(
            from id in itemShowIds
            where BackpackManager.Instance.GetItem(id) != null
            select new OOItem2Show { id = id, Frame = GameDataUtils.GetItemFrame(id), Icon = GameDataUtils.GetItemIcon(id) });
    }
}
