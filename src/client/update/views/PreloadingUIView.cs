namespace Game;

/// <summary>
/// What the player sees from the start to the login: how far the client is with versions, downloads and its first
/// resources. Whoever gets on reports it through the static operations, which do nothing while there is no view.
/// </summary>
public class PreloadingUIView : UIBase<PreloadingUIView>
{
    private const float SecondsPerBanner = 5;

    private LoadingBar bar;
    private Text m_lblProgressText;
    private Text m_downTime;
    private Text m_resVersion;
    private Image mBeginnerChestIcon;

    private SceneObject[] mScrollingImgGrounp;

    /// <summary>-1 until the banners are shown.</summary>
    private int mBgItrator = -1;

    /// <summary>Seconds since the banner last changed.</summary>
    private float mTimer;

    public static bool IsShowing => Instance is { SceneObject.ActiveSelf: true };

    public string Tips { get; private set; } = "";

    public static new void Close() => Instance?.Show(false);

    public static void SetProgressName(string name)
    {
        if (Instance is { } view && view.SetUITextContentIfExist(view.m_lblProgressText, name))
        {
            view.Tips = name;
        }
    }

    public static void SetDownTime(string time) => Instance?.SetUITextContentIfExist(Instance.m_downTime, time);

    /// <summary>The only way back: everything else moves the bar forward.</summary>
    public static void ResetProgress() => Instance?.bar.Reset();

    /// <summary>From 0 to 1, at once.</summary>
    public static void SetProgress(float percent) => Instance?.bar.Set(percent);

    /// <summary>From 0 to 1; the bar gets there little by little.</summary>
    public static void SetProgressInSmooth(float percent) => Instance?.bar.SetInSmooth(percent);

    public static void PlayProgressFX() => BusySign.Play(Instance?.FindComponent<ImageSequenceFrames>("LoadingFX"));

    /// <summary>For a download that takes its time: pictures to look at, and what it is rewarded with.</summary>
    public void ShowBeginnerAward()
    {
        ShowBannerImages();
        ShowBeginnerChest();
        ShowResVersion();
    }

    public void ShowBannerImages()
    {
        mScrollingImgGrounp = [FindTransform("Image").SceneObject, FindTransform("Image1").SceneObject, FindTransform("Image2").SceneObject];
        mBgItrator = 0;
        ShowButton("BannerBtnLeft", OnLeftArrowClicked);
        ShowButton("BannerBtnRight", OnRightArrowClicked);
    }

    public void ShowBeginnerChest()
    {
        ShowButton("BeginnerBox", onClickBeginnerBox);
        if (PreloadingManager.Instance.getPushDownLoadReward() is { } reward)
        {
            ResourceManager.SetSprite(mBeginnerChestIcon, GameDataUtils.GetItemIcon(reward.itemId));
        }
        else
        {
            Log.Error("push data was null");
        }
    }

    public void ShowResVersion() => SetUITextContentIfExist(m_resVersion, GameManager.Instance.ResVersion);

    public void RefreshBackGroundImg(bool isReverse)
    {
        var count = mScrollingImgGrounp.Length;
        mBgItrator = (mBgItrator + (isReverse ? count - 1 : 1)) % count;
        for (var i = 0; i < count; i++)
        {
            mScrollingImgGrounp[i].SetActive(i == mBgItrator);
        }
        mTimer = 0;
    }

    protected override void InitUI()
    {
        base.InitUI();
        bar = new LoadingBar(FindComponent<Slider>("Slider"));
        m_lblProgressText = FindComponent<Text>("ProgressText");
        m_downTime = FindComponent<Text>("downTime");
        m_resVersion = FindComponent<Text>("resVersion");
        mBeginnerChestIcon = FindComponent<Image>("BeginnerBoxBg");
        SetUITextContentIfExist("PromptDesc", 530810);
    }

    protected override void Update()
    {
        bar.Ease();
        TurnBanners();
    }

    private void TurnBanners()
    {
        if (mBgItrator < 0)
        {
            return;
        }
        mTimer += FrameClock.DeltaTime;
        if (mTimer >= SecondsPerBanner)
        {
            RefreshBackGroundImg(false);
        }
    }

    private void ShowButton(string name, ButtonCustom.VoidDelegateObj onClick)
    {
        var button = FindComponent<ButtonCustom>(name);
        button.SceneObject.SetActive(true);
        button.onClickCustom = onClick;
    }

    private void OnLeftArrowClicked(SceneObject go) => RefreshBackGroundImg(true);

    private void OnRightArrowClicked(SceneObject go) => RefreshBackGroundImg(false);

    private void onClickBeginnerBox(SceneObject go)
    {
        Log.Info("显示奖励信息");
        var reward = PreloadingManager.Instance.getPushDownLoadReward();
        if (reward is { ItemInfo.Count: > 0 })
        {
            PreloadingManager.Instance.OpenRewardUI(reward);
        }
        else
        {
            UIManagerControl.Instance.ShowToastText("Push data was null", UINodesManager.T4RootOfSpecial);
        }
    }
}
