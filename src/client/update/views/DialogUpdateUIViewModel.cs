/*
 * Fills the update dialog from the running UpdateManager and passes the player's stop and restart
 * clicks on to it. Update polls the machine's state in every frame and writes the bound
 * properties, whose setters go through Change. A click on either button also locks that button for
 * a short count, which CountDown runs down for both buttons on one shared timer. Awake must have
 * run before Instance can return an object.
 */
using System.Runtime.CompilerServices;

namespace Game;

public partial class DialogUpdateUIViewModel : ViewModelBase
{
    /// <summary>
    /// Zero is counted too: the button shows 2s, 1s and 0s and is released at the third count, so a
    /// lock lasts about three seconds.
    /// </summary>
    private const int LockSeconds = 2;
    /// <summary>
    /// Must be below zero, since a count of 0 still belongs to a running lock.
    /// </summary>
    private const int NotLocked = -1;
    private const int LockedTextColor = 1000007;

    private static DialogUpdateUIViewModel? m_instance;

    private int limit_left_second = NotLocked;
    private int limit_right_second = NotLocked;

    /// <summary>Seconds towards the next count of the locks.</summary>
    private float time_scale;

    /// <summary>The dialog has never been filled.</summary>
    private bool IsFirst = true;

    /// <summary>Opens the dialog when there is none.</summary>
    public static DialogUpdateUIViewModel Instance
    {
        get
        {
            // Only Awake sets m_instance, so this relies on Open having run it by the time it
            // returns.
            if (m_instance == null)
            {
                Open(null);
            }
            return m_instance!;
        }
    }

    /// <summary>
    /// A null or empty title is replaced by the default words before the comparison, so the dialog
    /// is not left without a title.
    /// </summary>
    public string Title { get; set => Change(ref field, string.IsNullOrEmpty(value) ? Words.Of(530262) : value); }

    public string Content { get; set => Change(ref field, value); }

    public string BtnLeftText { get; set => Change(ref field, value); }

    public string BtnRightText { get; set => Change(ref field, value); }

    public SpriteRenderer? ImageBtnL { get; set => Change(ref field, value); }

    public SpriteRenderer? ImageBtnR { get; set => Change(ref field, value); }

    public float FillAmount { get; set => Change(ref field, value); }

    public string UpdateBarNum { get; set => Change(ref field, value); }

    public string UpdateBarDesc { get; set => Change(ref field, value); }

    /// <summary>
    /// The initial value goes straight into the backing field and does not pass through Change.
    /// </summary>
    public bool BtnLeftEnable { get; set => Change(ref field, value); } = true;

    public bool BtnRightEnable { get; set => Change(ref field, value); } = true;

    private static UpdateManager Machine => GameManager.Instance.CurrentUpdateManager;

    public static void Open(Transform? root) =>
        UIManagerControl.Instance.OpenUI("DialogUpdateUI", root != null ? root : UINodesManager.T4RootOfSpecial);

    public static void SetRoot(Transform root)
    {
        if (DialogUpdateUIView.Instance != null)
        {
            DialogUpdateUIView.Instance.Transform.SetParent(root, false);
        }
    }

    public void ShowAsOKCancel()
    {
        Open(null);
        // Only the first opening fills in the texts and sprites; later ones keep what the last
        // download or installation wrote.
        if (!IsFirst)
        {
            return;
        }
        IsFirst = false;
        ImageBtnL = ButtonColorMgr.GetButton(ButtonColorMgr.BTN.ORANGE);
        ImageBtnR = ButtonColorMgr.GetButton(ButtonColorMgr.BTN.YELLOW);
        Title = Words.Of(530266);
        Content = Words.Of(530267);
        ResetBtnLeft(true);
        ResetBtnRight(true);
    }

    public void Close() => DialogUpdateUIView.Instance?.Show(false);

    public void OnBtnCloseUp() => Close();

    /// <summary>Stops the download.</summary>
    public void OnBtnLeftUp()
    {
        // Restarts the shared second so that the first count lasts its full time; a lock running
        // on the other button is lengthened by the part already passed.
        time_scale = 0;
        limit_left_second = LockSeconds;
        BtnLeftEnable = false;
        BtnLeftText = Countdown(LockSeconds);
        Machine.Abort();
    }

    /// <summary>Starts it again.</summary>
    public void OnBtnRightUp()
    {
        // Without a player entity there is no level to pass on, and a running download is left
        // alone; in both cases the button isn't locked.
        if (EntityWorld.Instance.EntSelf == null || Machine.IsInDownloading())
        {
            return;
        }
        time_scale = 0;
        limit_right_second = LockSeconds;
        BtnRightEnable = false;
        BtnRightText = Countdown(LockSeconds);
        Machine.TryUpdateByRoleLv(EntityWorld.Instance.EntSelf.Lv, true);
    }

    protected override void Awake()
    {
        base.Awake();
        m_instance = this;
    }

    protected override void OnDisable()
    {
        // Drops any running lock, so that the dialog comes back with both buttons enabled and
        // their normal words.
        ResetBtnLeft(true);
        ResetBtnRight(true);
    }

    protected override void Update()
    {
        // Must come before the switch: a count may enable the buttons again, and ShowInstallation
        // then disables them in the same frame.
        CountDown();
        // Without a current state the value is null and no case matches, so the dialog keeps what
        // it shows.
        switch ((UpdateState?)Machine.CurrentState?.StateID)
        {
            case UpdateState.DownloadPatch:
                ShowDownload(Machine.GetDownloadedSize(), Machine.GetSizeAmmount());
                break;
            case UpdateState.ValidatePatch or UpdateState.InstallPatch:
                ShowInstallation();
                break;
            // If the run ended without the extend resources, for instance after a stop, the dialog
            // stays open and the right button can start it again.
            case UpdateState.End when Machine.IsExtendDownloaded():
                Close();
                break;
        }
    }

    private void CountDown()
    {
        time_scale += FrameClock.DeltaTime;
        if (time_scale < 1)
        {
            return;
        }
        // The excess is dropped, so even a frame of three seconds takes only one count off the
        // locks.
        time_scale = 0;
        // An unlocked button goes from -1 to -2 and is reset to -1, so its words and enabled state
        // are renewed at every count.
        if (--limit_left_second >= 0)
        {
            BtnLeftText = Countdown(limit_left_second);
        }
        else
        {
            ResetBtnLeft(true);
        }
        if (--limit_right_second >= 0)
        {
            BtnRightText = Countdown(limit_right_second);
        }
        else
        {
            ResetBtnRight(true);
        }
    }

    private void ShowDownload(long downloaded, long total)
    {
        Content = UpdateManager.GetDownloadMessage(downloaded, total);
        // A total of 0 would otherwise give NaN. With 50 of 200 bytes the bar stands at 0.25 and
        // the text gets 25; the cast cuts off fractions, so 199 of 200 gives 99.
        FillAmount = total == 0 ? 0 : (float)downloaded / total;
        UpdateBarDesc = Words.Of(513153, (int)(FillAmount * 100));
        UpdateBarNum = UpdateManager.GetRemainMessage(downloaded, total);
    }

    private void ShowInstallation()
    {
        Content = Words.Of(530263);
        FillAmount = 1;
        UpdateBarNum = "";
        UpdateBarDesc = "";
        // Disables both buttons and ends their locks; once the installation states are left, the
        // next count in CountDown enables them again.
        ResetBtnLeft(false);
        ResetBtnRight(false);
    }

    private void ResetBtnLeft(bool isOn)
    {
        BtnLeftEnable = isOn;
        limit_left_second = NotLocked;
        BtnLeftText = Words.Of(530264);
    }

    private void ResetBtnRight(bool isOn)
    {
        BtnRightEnable = isOn;
        limit_right_second = NotLocked;
        BtnRightText = Words.Of(530265);
    }

    /// <summary>Much of this is set in every frame; the widgets hear only of what is new.</summary>
    private void Change<T>(ref T stored, T value, [CallerMemberName] string memberName = "")
    {
        if (!EqualityComparer<T>.Default.Equals(stored, value))
        {
            Set(ref stored, value, memberName);
        }
    }

    private static string Countdown(int seconds) => TextColorMgr.GetColorByID(seconds + "s", LockedTextColor);
}
