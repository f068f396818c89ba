/*
 * Feeds experience items to a pet, one at a time or in a run while the button is held.
 * OnBtnUseDown starts a hold on its first call and checks on later calls whether the next piece is
 * due; OnBtnUseUp ends it. The state of the hold is static, so all items share a single one.
 * PetEXPUnit binds the widgets to these handlers.
 */
using GameData;

namespace Game;

/// <summary>Food for the pet of the window. A press feeds one piece, holding on feeds ever faster.</summary>
public partial class OOPetEXPUnit(int itemId) : ObservableObject
{
    /// <summary>Uses of the running hold behind its first one.</summary>
    private static int m_currentRaiseTimes;

    /// <summary>Real time; 0 while nothing is held.</summary>
    private static float FirstRealtimeSinceStartup;

    /// <summary>Something is in the way: the running hold feeds no more.</summary>
    public static bool IsCancelDown { get; set; }

    public int ItemId { get; } = itemId;

    public string ItemNum { get; set => Set(ref field, value); } = "";

    public bool BtnUseEnable { get; set => Set(ref field, value); }

    public bool Checked { get; set => Set(ref field, value); }

    public void OnBtnUseClick() => DoUse();

    public void OnBtnUseDown(SceneObject go)
    {
        // A start time of 0 marks a new hold. The first piece is fed at once and isn't counted in
        // m_currentRaiseTimes.
        if (FirstRealtimeSinceStartup == 0)
        {
            (IsCancelDown, FirstRealtimeSinceStartup) = (false, FrameClock.UnscaledTime);
            DoUse();
        }
        else if (!IsCancelDown && !PetManager.IsGrowing && GetTotalNextTime() < FrameClock.UnscaledTime - FirstRealtimeSinceStartup)
        {
            // Counted before feeding, so that the next call already measures against the piece
            // after this one.
            m_currentRaiseTimes++;
            DoUse();
        }
    }

    public void OnBtnUseUp() => (FirstRealtimeSinceStartup, m_currentRaiseTimes) = (0, 0);

    public void OnBtnItemUp() => PetBasicUIViewModel.Instance!.SetEXPItemSelected(ItemId);

    /// <summary>Seconds of holding after which the next piece is due.</summary>
    private static float GetTotalNextTime()
    {
        var (most, gain) = (SettingOf("raiseTime"), SettingOf("raiseTimeSpeed"));
        var next = m_currentRaiseTimes + 1;
        // Without a usable top rate no further piece ever falls due; this also keeps the division
        // below from dividing by 0.
        if (most < 1)
        {
            return float.PositiveInfinity;
        }
        var fed = 0;
        for (var second = 1; ; second++)
        {
            // The rate grows by gain each second up to most. With gain 2 and most 5 the seconds
            // feed 2, 4 and 5, which makes 11 after three.
            var rate = Math.Min(second * gain, most);
            fed += rate;
            if (fed >= next)
            {
                return second - 1 + (fed == next ? 1 : (fed - next) / (float)rate);
            }
            // From here on the rate is taken as most: in the same example piece 16 is due at 3 +
            // (16 - 11) / 5 = 4 seconds. The second condition ends the loop even if gain is 0.
            if (rate == most || second >= most)
            {
                return second + (next - fed) / (float)most;
            }
        }
    }

    private static int SettingOf(string name) => GameTables.Instance.Row<CChongWuSheZhi>(name)?.num ?? 0;

    private void DoUse()
    {
        // With none left the hold is stopped, but LevelUp is still called. The flag stays set
        // until a new hold clears it.
        IsCancelDown |= BackpackManager.Instance.OnGetGoodCount(ItemId) < 1;
        PetManager.Instance.LevelUp(ItemId, 1);
    }
}

public class PetEXPUnit : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        Bind<ItemCellBinder>("BtnItem").ItemBinding.MemberName = OOPetEXPUnit.Names.Attr_ItemId;
        BindText("ItemNum", OOPetEXPUnit.Names.Attr_ItemNum);
        BindVisible("Checked", OOPetEXPUnit.Names.Attr_Checked);
    }

    protected override void EventsBinding()
    {
        var use = Bind<ButtonCustomBinder>("BtnUse");
        use.IsDownSuccession = true;
        use.OnClickBinding.MemberName = OOPetEXPUnit.Names.Event_OnBtnUseClick;
        use.OnDownBinding.MemberName = OOPetEXPUnit.Names.Event_OnBtnUseDown;
        use.OnUpBinding.MemberName = OOPetEXPUnit.Names.Event_OnBtnUseUp;
        use.EnabledBinding.MemberName = OOPetEXPUnit.Names.Attr_BtnUseEnable;
        BindClick("ItemTouch", OOPetEXPUnit.Names.Event_OnBtnItemUp);
    }
}
