/*
 * Backs the window where the player picks one of the owned titles. RefreshTitleInfoUnits builds a
 * unit for each from TitleManager; marking a unit as selected writes its id to SelectedTitleId,
 * whose setter fills the three descriptions, and confirming sends that id. Units find the view
 * model through Instance, so Awake must run before one is selected.
 */
using GameData;

namespace Game;

public partial class TitleUIViewModel : ViewModelBase
{
    private const int ForGood = 502047;

    public static TitleUIViewModel? Instance { get; private set; }

    public ObservableCollection<OOTitleInfoUnit> TitleInfoUnits { get; } = [];

    public string ConditionDesc { get; set => Set(ref field, value); } = "";

    public string LimitTimeDesc { get; set => Set(ref field, value); } = "";

    public string BonusesDesc { get; set => Set(ref field, value); } = "";

    public int SelectedTitleId
    {
        get;
        set
        {
            field = value;
            // For an id without a row the former descriptions stay, though the id is already
            // stored.
            if (GameTables.Instance.Row<ChengHao>(value) is { } row)
            {
                ConditionDesc = Words.Of(row.gainIntroduction);
                LimitTimeDesc = row.duration > 0
                    ? TimeConverter.GetLeft(TimeManager.Instance.GetRemainSecond(TitleManager.Instance.TitleListOwn.Find(title => title.titleId == value)?.remainTime ?? 0))
                    : Words.Of(ForGood);
                BonusesDesc = string.Join("\n", AttrUtility.GetAllStandardAddDesc(row.gainProperty));
            }
        }
    }

    public void RefreshTitleInfoUnits()
    {
        TitleInfoUnits.Clear();
        // Building the unit of the worn title runs its Selected setter, which also sets
        // SelectedTitleId and the descriptions.
        TitleInfoUnits.Add(TitleManager.Instance.TitleListOwn.Select(static title =>
            new OOTitleInfoUnit(title.titleId) { Selected = title.titleId == TitleManager.Instance.OwnCurrId }));
    }

    public void OnBtnComfirmUp()
    {
        TitleUIView.Instance!.Close();
        // Confirming the title already worn only closes the window.
        if (SelectedTitleId != TitleManager.Instance.OwnCurrId)
        {
            TitleManager.Instance.SendReplaceCurrTiltle(SelectedTitleId);
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }
}

/// <summary>A title to choose.</summary>
public partial class OOTitleInfoUnit(int titleId) : ObservableObject
{
    public int TitleId { get; } = titleId;

    public string Name { get; } = Words.Of(GameTables.Instance.Row<ChengHao>(titleId)?.nameId ?? 0);

    public bool Selected
    {
        get;
        set
        {
            Set(ref field, value);
            // Only selecting is passed on; deselecting leaves SelectedTitleId as it is.
            if (value)
            {
                TitleUIViewModel.Instance!.SelectedTitleId = TitleId;
            }
        }
    }
}
