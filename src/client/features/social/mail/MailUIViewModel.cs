using System.Globalization;
using Package;
using static Game.OOMailInfoUnit;

namespace Game;

/// <summary>The window of letters: all of them at the left, the open one beside them.</summary>
public partial class MailUIViewModel : ViewModelBase
{
    private const int Deliverer = 530371;
    private const int TimeLeft = 530372;
    private const int DeleteText = 502029;
    private const int DrawText = 502030;
    private const string Emphasis = "ff7d4b";

    /// <summary>Letters of its text that stand in the list.</summary>
    private const int BeginningLength = 14;

    private MailDetailBtnStatus thisMailDetailBtnStatus;

    /// <summary>The letter that can be read. After a press on another it stays until the server has sent that.</summary>
    private long shownUID;
    private TimeCountDown? m_TimeCountDown;

    public enum MailUIStatus
    {
        list = 0,
        list_detial = 1,
        send = 2,
        no_tip = 3,
    }

    public enum MailDetailBtnStatus
    {
        Draw = 0,
        Delete = 1,
    }

    /// <summary>Null before the window was first opened.</summary>
    public static MailUIViewModel? Instance { get => field ? field : null; private set; }

    public ObservableCollection<OOMailInfoUnit> MailInfoUnits { get; } = [];

    /// <summary>What lies in the open letter.</summary>
    public ObservableCollection<OOItem2Draw> MailItems { get; } = [];

    public bool MailListUIVisibility { get; set => Set(ref field, value); } = true;

    public bool MailDetailUIVisibility { get; set => Set(ref field, value); }

    public bool MailSendUIVisibility { get; set => Set(ref field, value); }

    public bool MailNoTipUIVisibility { get; set => Set(ref field, value); }

    public string MailTitle { get; set => Set(ref field, value); } = "";

    public string MailSender { get; set => Set(ref field, value); } = "";

    public string MailDate { get; set => Set(ref field, value); } = "";

    public string MailContent { get; set => Set(ref field, value); } = "";

    public string MailBtn1Name { get; set => Set(ref field, value); } = "";

    public string DownTime { get; set => Set(ref field, value); } = "";

    /// <summary>What the player writes.</summary>
    public string MailSendContent { get; set => Set(ref field, value); } = "";

    public long ReceiverUID { get; set; }

    /// <summary>The chosen letter; 0 for none.</summary>
    public long MailDetailUID
    {
        get;
        set
        {
            field = value;
            MarkOpenRow();
        }
    }

    public MailUIStatus UIStatus
    {
        get;
        set
        {
            field = value;
            MailListUIVisibility = value is MailUIStatus.list or MailUIStatus.list_detial;
            MailDetailUIVisibility = value == MailUIStatus.list_detial;
            MailSendUIVisibility = value == MailUIStatus.send;
            MailNoTipUIVisibility = value == MailUIStatus.no_tip;
        }
    }

    /// <summary>For who has changed the letters; nothing while the window is closed.</summary>
    /// <param name="resort">puts them in order anew</param>
    public static void Refresh(bool resort)
    {
        if (Instance is { IsActiveAndEnabled: true } window)
        {
            window.Update4MailListUI(resort);
        }
    }

    /// <summary>Unread ones first, then those that hold something, then the newest.</summary>
    public static int MailSortCompare(MailInformation a, MailInformation b) => Rank(a.mailInfo).CompareTo(Rank(b.mailInfo));

    public void ShowAs(MailUIStatus status, bool resort)
    {
        UIStatus = status;
        Update4MailListUI(resort);
    }

    /// <summary>Of a letter that goes: the one behind it or, at the end, before it; 0 when it was the only one.</summary>
    public long GetNextMail(long uid)
    {
        var row = MailInfoUnits.OClist.FindIndex(row => row.MailUID == uid);
        return row < 0 ? 0 : (MailInfoUnits.GetItem(row + 1) ?? MailInfoUnits.GetItem(row - 1))?.MailUID ?? 0;
    }

    /// <summary>False when the letter has no row.</summary>
    public bool DelAnim(long uid)
    {
        var row = MailInfoUnits.FirstOrDefault(row => row.MailUID == uid);
        row?.CallAction = true;
        return row != null;
    }

    /// <summary>Nothing when another letter was opened meanwhile.</summary>
    public void Update4MailDetailUI(long uid, MailInfo? mail)
    {
        if (uid != MailDetailUID || mail == null)
        {
            return;
        }
        shownUID = uid;
        if (UIStatus != MailUIStatus.send)
        {
            UIStatus = MailUIStatus.list_detial;
        }
        MailTitle = mail.title;
        MailSender = Words.Of(Deliverer);
        MailDate = DateOf(mail, "yyyy/MM/dd HH:mm");
        MailContent = mail.type == MailType.MT.Private ? mail.content.text.Plain() : mail.content.text;
        SetMailItems(mail.content.items);
        thisMailDetailBtnStatus = MailManager.HasAttachment(mail) ? MailDetailBtnStatus.Draw : MailDetailBtnStatus.Delete;
        MailBtn1Name = Words.Of(thisMailDetailBtnStatus == MailDetailBtnStatus.Draw ? DrawText : DeleteText);
        SetDownTime(mail.timeoutSec);
    }

    public void OnMailBtn1Up()
    {
        if (thisMailDetailBtnStatus == MailDetailBtnStatus.Draw)
        {
            MailManager.Instance.SendDrawMailAttach(shownUID);
        }
        else
        {
            MailManager.Instance.SendDelMail(shownUID);
        }
    }

    public void OnMailBtnOneKeyUp() => MailManager.Instance.SendDrawAllMailAttach();

    public void OnBtnSendUp()
    {
        MailManager.Instance.SendMail(ReceiverUID, MailSendContent);
        MailSendContent = "";
    }

    public void OnBtnBackUp() => ShowAs(MailUIStatus.list_detial, true);

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowAs(MailUIStatus.list, true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SetDownTime(0);
        MailDetailUID = 0;
    }

    private static (bool IsRead, bool IsEmpty, long Age, long Number) Rank(MailInfo mail) =>
        (mail.status == MailManager.MailStatus.HasOpen, !MailManager.HasAttachment(mail), -mail.buildDate, -mail.id);

    private static string DateOf(MailInfo mail, string format) =>
        TimeManager.Instance.CalculateLocalServerTimeBySecond((int)mail.buildDate).ToString(format, CultureInfo.InvariantCulture);

    /// <summary>One letter is always open, as long as there are any.</summary>
    private void Update4MailListUI(bool resort)
    {
        var mails = MailManager.Instance.MailInformations;
        if (resort)
        {
            mails.Sort(MailSortCompare);
        }
        MailInfoUnits.Clear();
        mails.ForEach(mail => MailInfoUnits.Add(MakeRow(mail.mailInfo)));
        if (mails.Count == 0)
        {
            UIStatus = MailUIStatus.no_tip;
        }
        else if (MailManager.Instance.FindMailInfoByUID(MailDetailUID) == null)
        {
            MailManager.Instance.SendCheckMail(mails[0].mailInfo.id);
        }
        else
        {
            MarkOpenRow();
        }
    }

    private void MarkOpenRow()
    {
        foreach (var row in MailInfoUnits)
        {
            row.IsSelected = row.MailUID == MailDetailUID;
        }
    }

    private static OOMailInfoUnit MakeRow(MailInfo mail) => new()
    {
        MailUID = mail.id,
        SenderUID = mail.sender?.id ?? 0,
        thisMailStatus = mail.status,
        SendName = mail.title,
        SendDate = DateOf(mail, "MM/dd"),
        MailContent = Shorten(mail.content.text),
        ButtonStatus = mail.type == MailType.MT.Private && MailManager.MailSendOn ? MailButtonStatus.Reply
            : MailManager.HasAttachment(mail) ? MailButtonStatus.Draw
            : MailButtonStatus.None,
    };

    private static string Shorten(string text)
    {
        var line = text.ReplaceLineEndings(" ");
        return line.Length > BeginningLength ? line[..BeginningLength] + "…" : line;
    }

    private void SetMailItems(List<DetailInfo> items)
    {
        MailItems.Clear();
        foreach (var thing in items)
        {
            var item = BackpackManager.Instance.GetItem(thing.cfgId);
            MailItems.Add(new OOItem2Draw
            {
                ID = item?.id ?? 0,
                FrameIcon = GameDataUtils.GetItemFrame(item),
                ItemIcon = GameDataUtils.GetItemIcon(item),
                ItemName = item == null ? "" : Utils.GetItemNum(item.id, thing.num),
            });
        }
    }

    private void SetDownTime(int seconds)
    {
        DownTime = "";
        m_TimeCountDown?.Dispose();
        m_TimeCountDown = seconds < 1 ? null : new TimeCountDown(seconds, TimeFormat.DHHMM_Chinese, ShowTime, () => DownTime = "", true);
        if (m_TimeCountDown != null)
        {
            ShowTime();
        }
    }

    private void ShowTime() => DownTime = Words.Of(TimeLeft, TextColorMgr.GetTextWithColor(m_TimeCountDown!.GetTime(), Emphasis));
}
