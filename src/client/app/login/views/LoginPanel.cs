using System.Collections;

namespace Game;

/// <summary>The first view: the chosen server, the way into the game, and the account.</summary>
public class LoginPanel : UIBase<LoginPanel>
{
    private const string Button = "button_orange_1";
    private const string Layer = "UI";
    private const float FadeDelay = 0.5f;
    private const float FadeSpeed = 4;

    /// <summary>Without effects and birds; set in the template, as the next.</summary>
    public bool bNoAnim;
    public bool bNoLogo;

    private readonly Bird[] birds =
    [
        new Bird { Start = new Vector2(120, 170), End = new Vector2(1200, 1000), Last = new Vector2(700, 500) },
        new Bird { Start = new Vector2(200, 120), End = new Vector2(850, 600), Last = new Vector2(830, 550) },
    ];

    private SceneObject m_goSwitchAccout;
    private SceneObject? m_goSDK;
    private SceneObject m_goGetServer;
    private SceneObject? m_goBindAccout;
    private SceneObject? m_goCustomerService;
    private Text serverName;
    private Image flag;
    private bool bNoAnim1230;

    private int fxBackgroudID;
    private int fxLogoRolling;
    private int fxGuangID;

    private static LoginManager Manager => LoginManager.Instance;

    private static SDKManager Sdk => SDKManager.Instance;

    private static int Channel => Sdk.GetSDKType();

    /// <summary>The buttons of a login by WeChat or QQ, on the channels that have it.</summary>
    public void ShowLoginSDK(bool isShow)
    {
        if (m_goSDK != null)
        {
            m_goSDK.SetActive(isShow && Sdk.IsAndroidYSDK());
        }
    }

    /// <param name="isBinded">1 when the account is bound already</param>
    public void OnLoginSuccessPanel(int isBinded)
    {
        if (m_goBindAccout != null && !LoginChannels.WithoutBinding.Contains(Channel))
        {
            m_goBindAccout.SetActive(isBinded != 1);
        }
    }

    /// <summary>Shows the effects again that a view in front had switched off.</summary>
    public void OpenFXMeshRender()
    {
        foreach (var name in new[] { "denglujiemian(Clone)", "niao(Clone)", "denglujiemianguang(Clone)" })
        {
            ShowEffect(SceneObject.Find(name));
        }
        if (birds[1].Anchor is { ChildCount: > 0 } anchor)
        {
            ShowEffect(anchor.GetChild(0).SceneObject);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_goSwitchAccout = Find("SwitchAccout")!;
        m_goSDK = Find("SDK");
        m_goGetServer = Find("GetServer")!;
        m_goBindAccout = LoginChannels.WithoutBinding.Contains(Channel) ? null : Find("BindAccout");
        m_goCustomerService = Find("CustomerService");
        serverName = FindComponent<Text>("Name");
        flag = FindComponent<Image>("stateImage");
        birds[0].Anchor = (RectTransform)FindTransform("niaoObj")!;
        birds[1].Anchor = (RectTransform)FindTransform("niaoObj2")!;
        m_goSwitchAccout.SetActive(!Sdk.HasSDK() || Sdk.IsUserCenterOn());
        bNoAnim1230 = LoginChannels.WithoutBackground.Contains(Channel);
        var version = string.Join(".", GameManager.Instance.GetLocalVersions());
        Log.Info(version);
        SetUITextContentIfExist(FindComponent<Text>("LocalVersion"), version);
    }

    protected override void Start()
    {
        On("Goto", OnClickEnter);
        On("SwitchAccout", OnClickSwitchAccount);
        On("SNameImg", OnClickServer);
        On("GetServer", OnClickGetServer);
        On("Announcement", Manager.OpenAnnouncementUI);
        On("ButtonWeixin", () => Sdk.Login(Manager.OnGetLoginResp, 1));
        On("ButtonQQ", () => Sdk.Login(Manager.OnGetLoginResp, 2));
        SetUpBindAccount();
        if (m_goCustomerService != null && LoginChannels.WithServiceMail.Contains(Channel))
        {
            m_goCustomerService.SetActive(true);
            On("CustomerService", OnClickCustomerService);
        }
        if (!LoginChannels.WithoutBinding.Contains(Channel) && Find("UserRegulations") is { } regulations)
        {
            regulations.SetActive(true);
            On("UserRegulations", Sdk.OnClickUserRegulations);
        }
        SetUITextContentIfExist("GotoName", 530801);
        SetUITextContentIfExist("GetServerName", 530802);
        SetUITextContentIfExist("BtnSwicthServer", 530971);
        StartRoutine(FadeIn());
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        flag.SceneObject.SetActive(false);
        Manager.TrySetCurrentServer();
        if (!Sdk.IsLogin())
        {
            ShowLoginSDK(true);
        }
        AddEffects();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ShowLoginSDK(false);
        foreach (var id in new[] { fxBackgroudID, fxLogoRolling, fxGuangID, birds[0].Effect, birds[1].Effect })
        {
            FXSpineManager.Instance.DeleteSpine(id, true);
        }
    }

    protected override void Update()
    {
        m_goGetServer.SetActive(SystemConfig.IsDebugInfoOn);
        if (bNoAnim)
        {
            return;
        }
        var chance = Random.Shared.Next(1, 500);
        birds[0].Fly(chance < 50);
        birds[1].Fly(chance is > 50 and < 100);
    }

    protected override void AddListeners()
    {
        Listen<string>(EventNames.Update_CurrentServer_Name, OnUpdateServerName);
        Listen<int, int>(EventNames.ServerQueueLoginNty, OnServerQueueLoginNty);
    }

    private static void ShowEffect(SceneObject? effect)
    {
        if (effect?.GetComponent<SkeletalEffectPlayer>() is { } player)
        {
            player.Enabled = true;
        }
    }

    private SceneObject? Find(string name) => FindTransform(name)?.SceneObject;

    /// <summary>Takes the place of the account switch where that isn't shown.</summary>
    private void SetUpBindAccount()
    {
        if (m_goBindAccout == null || LoginChannels.WithServiceMail.Contains(Channel))
        {
            return;
        }
        if (!m_goSwitchAccout.ActiveSelf)
        {
            m_goBindAccout.Transform.LocalPosition = m_goSwitchAccout.Transform.LocalPosition;
        }
        m_goBindAccout.SetActive(true);
        On("BindAccout", Sdk.OpenVelkoraBindAccount);
    }

    private IEnumerator FadeIn()
    {
        var group = FindComponent<CanvasGroup>("all");
        yield return new WaitSeconds(FadeDelay);
        for (var alpha = 0f; alpha < 1; alpha += FadeSpeed * FrameClock.DeltaTime)
        {
            group.Alpha = alpha;
            yield return null;
        }
        group.Alpha = 1;
    }

    private void AddEffects()
    {
        var host = FindTransform("spineObj");
        if (!bNoAnim && !bNoAnim1230)
        {
            fxBackgroudID = Play(fxBackgroudID, 1230, host, 2002);
        }
        var hasOwnLogo = ShowPackageLogo();
        if (Find("defaultLogo") is { } logo)
        {
            logo.SetActive(!hasOwnLogo && !bNoLogo);
            ResourceManager.SetCodeSprite(logo.GetComponent<Image>()!, "logo_quarnelle");
        }
        if (bNoAnim)
        {
            return;
        }
        if (!hasOwnLogo && !bNoLogo)
        {
            fxLogoRolling = Play(fxLogoRolling, 1233, host, 2003);
            fxGuangID = Play(fxGuangID, 1232, host, 2005);
        }
        foreach (var bird in birds)
        {
            bird.Effect = Play(bird.Effect, 1231, bird.Anchor, 2001);
            bird.Reset();
        }
    }

    /// <summary>Some packages have a logo of their own, named after them.</summary>
    private bool ShowPackageLogo()
    {
        var isShown = false;
        foreach (var logo in FindTransform("logoRoot") ?? Enumerable.Empty<Transform>())
        {
            var isOwn = !bNoLogo && logo.Name == Application.Identifier;
            logo.SceneObject.SetActive(isOwn);
            isShown |= isOwn;
        }
        return isShown;
    }

    private static int Play(int id, int template, Transform host, int depth) =>
        FXSpineManager.Instance.ReplaySpine(id, template, host, "LoginUI", depth, null, Layer);

    private void OnClickEnter() => Manager.LoginProcess(serverName.Content);

    private void OnClickServer()
    {
        Manager.OpenServerUI();
        ServerPanel.Instance?.UpdateList();
    }

    private void OnClickSwitchAccount()
    {
        if (!Sdk.HasSDK())
        {
            Manager.OpenAccountUI();
        }
        else if (Sdk.IsAndroidYSDK())
        {
            Sdk.Logout();
            ShowLoginSDK(true);
        }
        else if (LoginChannels.WithUserCenter.Contains(Channel))
        {
            Sdk.OpenUserCenter();
        }
        else if (LoginChannels.WithSwitchPage.Contains(Channel))
        {
            Sdk.OpenVelkoraSwitchAccount();
        }
        else
        {
            Sdk.Logout();
        }
    }

    private static void OnClickCustomerService() => DialogBoxUIViewModel.Instance.ShowAsConfirm(
        "Service", "E-mail: " + LoginChannels.ServiceMail, null, Words.Of(330019), Button, UINodesManager.MiddleUIRoot);

    private static void OnClickGetServer()
    {
        NetworkManager.Instance.ConnectLoginOuterServer();
        NetworkManager.Instance.ConnectLoginInnerServer();
    }

    private void OnUpdateServerName(string name)
    {
        serverName.Content = name;
        Log.Info("已选定服务器:" + name);
        if (Manager.CurrentServerInfo is { } server)
        {
            ServerPanel.ShowFlag(flag, server.status);
        }
    }

    private static void OnServerQueueLoginNty(int count, int minute)
    {
        var wait = TimeConverter.GetTime(minute * 60, TimeFormat.HHMM_Chinese);
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            Words.Of(530365),
            Words.Of(530366, count, wait),
            Manager.SendCancelLoginReq,
            Manager.SendCancelLoginReq,
            false,
            Words.Of(530367),
            Button);
    }

    /// <summary>Flies up across the view, growing as it comes nearer.</summary>
    private sealed class Bird
    {
        private const float Speed = 120;
        private const float Growth = 0.005f;
        private const float FullSize = 0.5f;

        private bool isFlying;

        public RectTransform Anchor;
        public int Effect;

        public Vector2 Start { get; init; }

        public Vector2 End { get; init; }

        /// <summary>Beyond it the flight is over.</summary>
        public Vector2 Last { get; init; }

        public void Reset()
        {
            isFlying = false;
            Anchor.AnchoredPosition = Start;
            Anchor.LocalScale = Vector3.Zero;
        }

        public void Fly(bool starts)
        {
            if (!isFlying)
            {
                if (starts)
                {
                    Reset();
                    isFlying = true;
                }
                return;
            }
            var place = Anchor.AnchoredPosition;
            if (place.X > Last.X || place.Y > Last.Y)
            {
                isFlying = false;
                return;
            }
            Anchor.LocalScale = new Vector3(Anchor.LocalScale.X < FullSize ? Anchor.LocalScale.X + Growth : FullSize);
            var way = End - place;
            Anchor.AnchoredPosition = place + way * Math.Min(1, Speed * FrameClock.DeltaTime / way.Length());
        }
    }
}
