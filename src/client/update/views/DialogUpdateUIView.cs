/*
 * Binds the dialog's named widgets to members of DialogUpdateUIViewModel through its Names
 * constants; the view itself keeps no state and handles no clicks.
 */
using Names = Game.DialogUpdateUIViewModel.Names;

namespace Game;

/// <summary>Lets a player in the game watch, stop and restart the background download of the extend resources.</summary>
public class DialogUpdateUIView : UIBase<DialogUpdateUIView>
{
    protected override void OnEnable()
    {
        base.OnEnable();
        // Off while the dialog is enabled and back on in OnDisable, whatever the value was before,
        // so the two assignments must stay paired.
        GuideUIView.IsDownOn = false;
        SetAsLastSibling();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GuideUIView.IsDownOn = true;
    }

    protected override void DataBinding()
    {
        base.DataBinding();
        BindText("titleName", Names.Attr_Title);
        BindText("Content", Names.Attr_Content);
        BindText("BtnLeftText", Names.Attr_BtnLeftText);
        BindText("BtnRightText", Names.Attr_BtnRightText);
        BindSprite("BtnLeftBg", Names.Attr_ImageBtnL);
        BindSprite("BtnRightBg", Names.Attr_ImageBtnR);
        BindFill("UpdateBarFg", Names.Attr_FillAmount);
        BindText("UpdateBarNum", Names.Attr_UpdateBarNum);
        BindText("UpdateBarDesc", Names.Attr_UpdateBarDesc);
    }

    protected override void EventsBinding()
    {
        base.EventsBinding();
        // The click and the enabled flag are two bindings on one button: the model locks the
        // button through the second name.
        BindClick("BtnLeft", Names.Event_OnBtnLeftUp).EnabledBinding.MemberName = Names.Attr_BtnLeftEnable;
        BindClick("BtnRight", Names.Event_OnBtnRightUp).EnabledBinding.MemberName = Names.Attr_BtnRightEnable;
        BindClick("BtnClose", Names.Event_OnBtnCloseUp);
    }
}
