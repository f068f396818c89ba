using Names = Game.MailUIViewModel.Names;

namespace Game;

public class MailUIView : UIBase<MailUIView>
{
    private const int Title = 110009;
    private const float RowSpacing = 98;

    protected override void DataBinding()
    {
        BindVisible("MailListUI", Names.Attr_MailListUIVisibility);
        BindVisible("MailDetailUI", Names.Attr_MailDetailUIVisibility);
        BindVisible("MailSendUI", Names.Attr_MailSendUIVisibility);
        BindVisible("MailNoTipUI", Names.Attr_MailNoTipUIVisibility);
        var rows = Bind<ListViewBinder>("MailListScroll");
        rows.PrefabName = nameof(MailInfoUnit);
        rows.m_spacing = RowSpacing;
        rows.SourceBinding.MemberName = Names.Attr_MailInfoUnits;
        BindText("MailTitle", Names.Attr_MailTitle);
        BindText("MailSender", Names.Attr_MailSender);
        BindText("MailDate", Names.Attr_MailDate);
        BindText("MailContent", Names.Attr_MailContent).SetHeight = true;
        BindText("MailBtn1Text", Names.Attr_MailBtn1Name);
        BindText("DownTime", Names.Attr_DownTime);
        BindList("Items", nameof(Item2Draw), Names.Attr_MailItems);
        BindInput("MailInput", Names.Attr_MailSendContent);
    }

    protected override void EventsBinding()
    {
        OnSingle("MailBtn1", static () => MailUIViewModel.Instance?.OnMailBtn1Up());
        BindClick("MailBtnOneKey", Names.Event_OnMailBtnOneKeyUp);
        OnSingle("SendUIBtnSend", static () => MailUIViewModel.Instance?.OnBtnSendUp());
        BindClick("SendUIBtnBack", Names.Event_OnBtnBackUp);
    }

    protected override void UpdateDataUI() => CurrenciesUIViewModel.ShowFor(this, Title);
}
