using Package;

namespace Game;

/// <summary>The role's letters.</summary>
public partial class MailManager : BaseSubSystemManager
{
    private readonly List<MailInfo> mails = [];

    public static MailManager Instance { get; } = new();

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

    public bool CheckMailBtnActive() => IsMailReadTipOn || mails.Exists(HasAttachment);

    public override void Release()
    {
        mails.Clear();
        IsMailReadTipOn = false;
    }

    protected override void AddListener() => Answer<MailNotify>(down =>
    {
        mails.RemoveAll(known => down.msgs.Exists(news => news.id == known.id));
        mails.AddRange(down.msgs);
        IsMailReadTipOn = mails.Exists(mail => mail.status == 0 || HasAttachment(mail));
    });

    private static bool HasAttachment(MailInfo mail) => mail is { drawMark: not 0, content.items.Count: > 0 };

    public static class MailEvents
    {
        /// <summary>With whether it is so (bool).</summary>
        public const string IsMailReadTipOn = "MailEvents.IsMailReadTipOn";
    }
}
