using Names = Game.InputUnitViewModel.Names;

namespace Game;

/// <summary>A title, an input field and a button, for views that ask for one text.</summary>
public class InputUnit : BaseUIBehaviour
{
    private const int ClickToWrite = 502074;

    protected override void InitUI()
    {
        base.InitUI();
        SetUITextContentIfExist("Placeholder", ClickToWrite);
    }

    protected override void DataBinding()
    {
        base.DataBinding();
        BindInput("Input", Names.Attr_Input);
        BindText("Title", Names.Attr_Title);
        BindText("BtnCommitText", Names.Attr_BtnText);
    }

    protected override void EventsBinding()
    {
        base.EventsBinding();
        BindClick("BtnCommit", Names.Event_OnBtnCommitUp);
    }
}
