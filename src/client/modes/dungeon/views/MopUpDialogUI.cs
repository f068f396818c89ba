namespace Game;

/// <summary>Sweeps a stage once, or as often as it can still be tried.</summary>
public class MopUpDialogUI : UIBase<MopUpDialogUI>
{
    private const int SeriesLevel = 5;
    private const int RunsAfterReset = 3;
    private const int Unlimited = -1;

    // Where the line about free sweeps stands, below the way to VIP levels or in its place.
    private const float yNoVip = 43;
    private const float yVip = 17;

    // Words.
    private const int FreeLeftText = 505133;
    private const int SeriesText = 505134;
    private const int UnlimitedText = 505135;
    private const int SeriesLockedText = 510090;

    private ButtonCustom BtnMopOneTime;
    private ButtonCustom BtnMopTenTime;
    private Text TextLast;
    private int canMopupTime;
    private int CurrentInstanceID;

    private static bool IsSeriesLocked => !(EntityWorld.Instance.EntSelf?.VipLv >= SeriesLevel);

    public void RefreshUI(int instanceID)
    {
        CurrentInstanceID = instanceID;
        canMopupTime = DungeonManager.Instance.GetDungeonInfo(instanceID)?.remainingChallengeTimes switch
        {
            null or 0 => RunsAfterReset,
            var left => Math.Min(left.Value, MopupManager.MostRuns),
        };
        BtnMopTenTime.Transform.Find("Text")!.GetComponent<Text>()!.Content = Words.Of(SeriesText).Replace("xx", canMopupTime.ToString());
        FindTransform("BtnVip").SceneObject.SetActive(IsSeriesLocked);
        var line = (RectTransform)TextLast.Transform;
        line.AnchoredPosition = line.AnchoredPosition with { Y = IsSeriesLocked ? yNoVip : yVip };
        var free = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.SweepFree);
        TextLast.Content = free == Unlimited
            ? Words.Of(UnlimitedText)
            : Words.Of(FreeLeftText).Replace("xx", $"<color=white>{free - DungeonManager.Instance.UsedFreeMopUpTimes}</color>");
    }

    protected override void InitUI()
    {
        base.InitUI();
        TextLast = FindComponent<Text>("TextLast");
        BtnMopOneTime = FindComponent<ButtonCustom>("BtnMopOneTime");
        BtnMopTenTime = FindComponent<ButtonCustom>("BtnMopTenTime");
        BtnMopOneTime.onClickCustom = _ => MopupManager.Instance.StartMopup(CurrentInstanceID, 1);
        BtnMopTenTime.onClickCustom = _ => SweepSeries();
        FindComponent<ButtonCustom>("BtnVip").onClickCustom = _ => LinkNavigationManager.OpenVIPUI2Privilege();
    }

    protected override void AddListeners()
    {
        Listen(EventNames.CloseMopupBtn, () => SetButtons(false));
        Listen(EventNames.OpenMopupBtn, () => SetButtons(true));
        Listen(EventNames.UsedFreeMopUpTimesChange, () => RefreshUI(CurrentInstanceID));
        Listen(DungeonManagerEvent.InstanceDataHaveChange, () => RefreshUI(CurrentInstanceID));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        SetButtons(true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventDispatcher.Broadcast(EventNames.InstanceDetailShouldRefresh);
    }

    private void SweepSeries()
    {
        if (VIPPrivilegeManager.Instance.IsOpenSweepSeries())
        {
            MopupManager.Instance.StartMopup(CurrentInstanceID, canMopupTime);
        }
        else
        {
            Toast.Show(SeriesLockedText);
        }
    }

    /// <summary>Off while the answer to a sweep is awaited.</summary>
    private void SetButtons(bool isOn)
    {
        SetButton(BtnMopOneTime, isOn, !isOn);
        SetButton(BtnMopTenTime, isOn, !isOn || IsSeriesLocked);
    }

    /// <summary>A grey one can be on: it says what is missing.</summary>
    private static void SetButton(ButtonCustom button, bool isOn, bool isGrey)
    {
        button.Enabled = isOn;
        ImageColorMgr.SetImageColor(button.Transform.Find("ImageBG")!.GetComponent<Image>(), isGrey);
    }
}
