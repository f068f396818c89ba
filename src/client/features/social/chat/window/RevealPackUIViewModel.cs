using GameData;

namespace Game;

/// <summary>The things to tick, looked up at every showing.</summary>
public partial class RevealPackUIViewModel : ViewModelBase
{
    public ObservableCollection<OOItem2Check> Item2Checks { get; } = [];

    public bool IsEmpty { get; set => Set(ref field, value); }

    protected override void OnEnable()
    {
        base.OnEnable();
        Item2Checks.Clear();
        foreach (var id in BackpackManager.Instance.Bag.Select(static stack => stack.GetItemId()).Where(IsItemCanShow).Distinct())
        {
            Item2Checks.Add(new OOItem2Check
            {
                id = id,
                Frame = GameDataUtils.GetItemFrame(id),
                Icon = GameDataUtils.GetItemIcon(id),
                CheckVisibility = ChatUIViewModel.Instance?.IsItemInShow(id) == true,
            });
        }
        IsEmpty = Item2Checks.Count == 0;
    }

    private static bool IsItemCanShow(int itemId) => GameTables.Instance.Row<Items>(itemId) is { show: 1 };
}
