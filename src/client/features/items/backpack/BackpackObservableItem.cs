namespace Game;

/// <summary>A cell of a grid like the backpack's: a thing, a mount, or an empty place.</summary>
public partial class BackpackObservableItem : ObservableObject
{
    public const int SelectOne = 1;
    public const int SelectMany = 2;

    private int mSelectedMode = SelectOne;

    /// <summary>The stack's; of a mount its row.</summary>
    public long id;

    public Action<BackpackObservableItem>? OnClickItemAction;

    public int ItemId { get; set; }

    /// <summary>An empty place.</summary>
    public bool ItemRootNullOn { get; set; } = true;

    public bool ItemRootOn => !ItemRootNullOn;

    public bool ItemFlag { get; set; }

    public SpriteRenderer? ItemFrame { get; set => Set(ref field, value); }

    public SpriteRenderer? ItemIcon { get; set => Set(ref field, value); }

    /// <summary>At the lower right: how many, or a level.</summary>
    public string ItemNum { get; set => Set(ref field, value); } = "";

    /// <summary>At the upper left.</summary>
    public string ItemNumTL { get; set => Set(ref field, value); } = "";

    /// <summary>0 for none.</summary>
    public int ItemStep { get; set => Set(ref field, value); }

    /// <summary>How many marks for attributes that are as good as they can be.</summary>
    public int ExcellentCount { get; set => Set(ref field, value); }

    public bool EquipIsBinding { get; set => Set(ref field, value); }

    public bool RedPointOn { get; set => Set(ref field, value); }

    /// <summary>The chosen one.</summary>
    public bool IsSelected01 { get; set => Set(ref field, value); }

    /// <summary>A box to tick.</summary>
    public bool IsSelected02ModeOn { get; set => Set(ref field, value); }

    public bool IsSelected02 { get; set => Set(ref field, value); }

    /// <param name="mode">one of them can be chosen, or many</param>
    public void SetSelectedMode(int mode)
    {
        mSelectedMode = mode;
        IsSelected02ModeOn = mode == SelectMany;
    }

    public void SetIsSelected(bool isOn)
    {
        if (isOn == GetIsSelected())
        {
            return;
        }
        if (mSelectedMode == SelectMany)
        {
            IsSelected02 = isOn;
        }
        else if (mSelectedMode == SelectOne)
        {
            IsSelected01 = isOn;
        }
    }

    public bool GetIsSelected() => mSelectedMode switch
    {
        SelectMany => IsSelected02,
        SelectOne => IsSelected01,
        _ => false,
    };

    public void OnClickItem() => OnClickItemAction?.Invoke(this);
}
