using Names = Game.OOMailInfoUnit.Names;

namespace Game;

/// <summary>A letter in the list.</summary>
public partial class OOMailInfoUnit : ObservableObject
{
    public enum MailButtonStatus
    {
        None = 0,
        Draw = 1,
        Reply = 2,
    }

    public long MailUID { get; init; }

    public long SenderUID { get; init; }

    public SpriteRenderer? StatusIcon { get; set => Set(ref field, value); }

    public string SendName { get; set => Set(ref field, value); } = "";

    public string SendDate { get; set => Set(ref field, value); } = "";

    public string MailContent { get; set => Set(ref field, value); } = "";

    /// <summary>Its letter is the open one.</summary>
    public bool IsSelected { get; set => Set(ref field, value); }

    /// <summary>Players can be answered.</summary>
    public bool IsReplyShown { get; set => Set(ref field, value); }

    public bool HasThings { get; set => Set(ref field, value); }

    /// <summary>Lets the row leave its list.</summary>
    public bool CallAction { get => false; set => NotifyProperty(Names.Attr_CallAction, value); }

    /// <summary>One of <see cref="MailManager.MailStatus"/>.</summary>
    public int thisMailStatus
    {
        get;
        set
        {
            field = value;
            if (value is MailManager.MailStatus.NoOpen or MailManager.MailStatus.HasOpen)
            {
                StatusIcon = ResourceManager.GetIconSprite(value == MailManager.MailStatus.HasOpen ? MailManager.MailStatus.Sp_HasOpen : MailManager.MailStatus.Sp_NoOpen);
            }
        }
    }

    /// <summary>What its own button does.</summary>
    public MailButtonStatus ButtonStatus
    {
        get;
        set
        {
            field = value;
            IsReplyShown = value == MailButtonStatus.Reply;
            HasThings = value == MailButtonStatus.Draw;
        }
    }

    public void OnBtnUp()
    {
        if (MailUIViewModel.Instance!.MailDetailUID != MailUID)
        {
            MailManager.Instance.SendCheckMail(MailUID);
        }
    }

    public void OnBtn1Up()
    {
        if (ButtonStatus == MailButtonStatus.Draw)
        {
            MailManager.Instance.SendDrawMailAttach(MailUID);
        }
        else if (ButtonStatus == MailButtonStatus.Reply && MailManager.MailSendOn)
        {
            MailUIViewModel.Instance!.ReceiverUID = SenderUID;
            MailUIViewModel.Instance.ShowAs(MailUIViewModel.MailUIStatus.send, false);
        }
    }
}

public class MailInfoUnit : LeavingRow
{
    protected override void DataBinding()
    {
        BindSprite("StatusIcon", Names.Attr_StatusIcon);
        BindText("SendName", Names.Attr_SendName);
        BindText("SendDate", Names.Attr_SendDate);
        BindText("MailDesc", Names.Attr_MailContent);
        BindVisible("Selected", Names.Attr_IsSelected);
        BindVisible("Things", Names.Attr_HasThings);
        BindVisible("BtnReply", Names.Attr_IsReplyShown);
        BindLeaving(Names.Attr_CallAction);
    }

    protected override void EventsBinding()
    {
        BindClick("Row", Names.Event_OnBtnUp);
        BindClick("BtnReply", Names.Event_OnBtn1Up);
    }
}
