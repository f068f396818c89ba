namespace Game;

/// <summary>The player's own titles by their names, to choose another one quickly.</summary>
public class TitleUIView : UIBase<TitleUIView>
{
    protected override void DataBinding()
    {
        BindList("Titles", "TitleInfoUnit", TitleUIViewModel.Names.Attr_TitleInfoUnits);
        BindText("ConditionDesc", TitleUIViewModel.Names.Attr_ConditionDesc);
        BindText("LimitTimeDesc", TitleUIViewModel.Names.Attr_LimitTimeDesc);
        BindText("BonusesDesc", TitleUIViewModel.Names.Attr_BonusesDesc);
    }

    protected override void EventsBinding() => BindClick("BtnComfirm", TitleUIViewModel.Names.Event_OnBtnComfirmUp);

    protected override void AddListeners() => Listen(EventNames.RefreshTitleInfo, UpdateDataUI);

    protected override void UpdateDataUI() => TitleUIViewModel.Instance!.RefreshTitleInfoUnits();
}

public class TitleInfoUnit : BaseUIBehaviour
{
    protected override void DataBinding() => BindText("Name", OOTitleInfoUnit.Names.Attr_Name);

    protected override void EventsBinding() => BindToggle(".", OOTitleInfoUnit.Names.Attr_Selected);
}
