using Package;

namespace Game;

/// <summary>The role's letters. They come by themselves, and the client throws away those whose time is over.</summary>
public partial class MailManager : BaseSubSystemManager
{
    private const int TakenText = 502086;
    private const int NothingText = 502087;

    public static MailManager Instance { get; } = new();

    /// <summary>Players can write letters, too. Nothing in the game turns it on so far.</summary>
    public static bool MailSendOn { get; set; }

    /// <summary>The window sorts them.</summary>
    public List<MailInformation> MailInformations { get; } = [];

    /// <summary>A letter is unread or still holds something.</summary>
    public bool IsMailReadTipOn
    {
        get;
        private set
        {
            field = value;
            EventDispatcher.Broadcast(MailEvents.IsMailReadTipOn, value);
        }
    }

    public static bool HasAttachment(MailInfo mail) => mail is { drawMark: not 0, content.items.Count: > 0 };

    public bool CheckMailBtnActive() => IsMailReadTipOn || MailInformations.Exists(static mail => HasAttachment(mail.mailInfo));

    public MailInfo? FindMailInfoByUID(long uid) => MailInformations.Find(mail => mail.mailInfo.id == uid)?.mailInfo;

    /// <summary>Opens a letter.</summary>
    public void SendCheckMail(long mailUid)
    {
        MailUIViewModel.Instance?.MailDetailUID = mailUid;
        VitalSend(new CheckMailReq { id = mailUid });
    }

    public void SendDrawMailAttach(long mailUid) => VitalSend(new DrawMailAttachReq { id = mailUid, pos = 0 });

    public void SendDrawAllMailAttach() => VitalSend(new DrawAllMailAttachReq());

    public void SendDelMail(long mailUid) => VitalSend(new DelMailReq { id = mailUid });

    public void SendMail(long receiverUID, string content)
    {
        if (MailSendOn)
        {
            VitalSend(new SendMailReq { msg = new MailInfo { receivers = { new DetailInfo { id = receiverUID, label = "" } }, content = new ArticleContent { text = content } } });
        }
    }

    public override void Init()
    {
        base.Init();
        CheckMailReadTip();
    }

    public override void Release()
    {
        MailInformations.ForEach(static mail => mail.ResetTimeCountDown(0));
        MailInformations.Clear();
    }

    protected override void AddListener()
    {
        Answer<MailNotify>(down =>
        {
            down.msgs.ForEach(AddOne2Mails);
            CheckMailReadTip();
            MailUIViewModel.Refresh(true);
        });
        Answer<SendMailRes>(static _ => { });
        Answer<DrawMailAttachRes>(down =>
        {
            Toast.Show(TakenText);
            DelOfAnim(down.id);
        });
        Answer<DelMailRes>(down => DelOfAnim(down.id));
        Answer<CheckMailRes>(OnCheckMailRes);
        Answer<DrawAllMailAttachRes>(down =>
        {
            Toast.Show(down.itemIds.Count > 0 ? TakenText : NothingText);
            down.mailIds.ForEach(RemoveOne2Mails);
            CheckMailReadTip();
            MailUIViewModel.Refresh(true);
        });
    }

    private void OnCheckMailRes(CheckMailRes down)
    {
        FindMailInfoByUID(down.id)?.status = MailStatus.HasOpen;
        CheckMailReadTip();
        MailUIViewModel.Refresh(false);
        MailUIViewModel.Instance?.Update4MailDetailUI(down.id, down.info);
    }

    private void CheckMailReadTip() =>
        IsMailReadTipOn = MailInformations.Exists(static mail => mail.mailInfo.status == MailStatus.NoOpen || HasAttachment(mail.mailInfo));

    /// <summary>One that comes again takes the place of the old one.</summary>
    private void AddOne2Mails(MailInfo mailInfo)
    {
        RemoveOne2Mails(mailInfo.id);
        var mail = new MailInformation(mailInfo);
        MailInformations.Add(mail);
        mail.ResetTimeCountDown(mailInfo.timeoutSec);
    }

    private void RemoveOne2Mails(long uid)
    {
        if (MailInformations.Find(mail => mail.mailInfo.id == uid) is { } known)
        {
            MailInformations.Remove(known);
            known.ResetTimeCountDown(0);
        }
    }

    /// <summary>Its row leaves before the list closes up, and the next letter opens.</summary>
    private void DelOfAnim(long mailuid)
    {
        RemoveOne2Mails(mailuid);
        CheckMailReadTip();
        if (MailUIViewModel.Instance is not { IsActiveAndEnabled: true } window)
        {
            return;
        }
        var next = window.GetNextMail(mailuid);
        if (window.DelAnim(mailuid))
        {
            TimerHeap.AddTimer(LeavingRow.delDuration, 0, CloseUp);
        }
        else
        {
            CloseUp();
        }

        void CloseUp()
        {
            if (window != null && window.IsActiveAndEnabled && window.MailDetailUID == mailuid && next > 0)
            {
                SendCheckMail(next);
            }
            MailUIViewModel.Refresh(false);
        }
    }

    public static class MailStatus
    {
        public const int NoOpen = 0;
        public const int HasOpen = 1;
        public const string Sp_NoOpen = "youjian_1";
        public const string Sp_HasOpen = "youjian_2";
    }

    public static class MailEvents
    {
        /// <summary>With whether it is so (bool).</summary>
        public const string IsMailReadTipOn = "MailEvents.IsMailReadTipOn";
    }
}
