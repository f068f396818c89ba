namespace Game;

/// <summary>What the role has to spend and, for a view that covers the screen, that view's title and the way back.</summary>
public partial class CurrenciesUIViewModel : ViewModelBase
{
    private const int GoldSound = 10010;
    private const int DiamondSound = 10011;

    /// <summary>Before the first look at the purse, which is no gain.</summary>
    private const int DEFAULT_NUM = -1;

    private long m_oldGold = DEFAULT_NUM;
    private long m_oldDiamond = DEFAULT_NUM;
    private bool isShowingCurrencies = true;
    private Action? callback;

    /// <summary>The bar goes with it, unless another view has taken it over.</summary>
    private UIBase? owner;

    /// <summary>Opens the bar when there is none.</summary>
    public static CurrenciesUIViewModel Instance
    {
        get
        {
            if (field == null || !field)
            {
                OpenView();
            }
            return field!;
        }
        private set;
    }

    /// <summary>The fields of money are no buttons now.</summary>
    public bool IsCurrenciesBtnClickOff { get; private set; }

    public string Diamond { get; set => Set(ref field, value); } = "";

    public string Gold { get; set => Set(ref field, value); } = "";

    public string Strength { get; set => Set(ref field, value); } = "";

    public bool ShowSubUI { get; set => Set(ref field, value); }

    /// <summary>The title can stand without the money. The next showing has both again.</summary>
    public bool ShowCurrenciesClass { get => isShowingCurrencies; set => Set(ref isShowingCurrencies, value); }

    public bool ShowGoldAdd { get; set => Set(ref field, value); }

    public bool ShowDiamondAdd { get; set => Set(ref field, value); }

    public string BtnBackName { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? SubUIName { get; set => Set(ref field, value); }

    public static void Show(bool isShow)
    {
        if (!isShow)
        {
            CurrenciesUIView.Instance?.Show(false);
            return;
        }
        OpenView();
        Instance.ShowAsTopCenter();
    }

    /// <summary>What a view that covers the screen asks for whenever it is shown: its title, and a way back to the view before it.</summary>
    /// <param name="title">a number of the table of pictures that the code asks for</param>
    /// <param name="back">for a view with a page to go back to</param>
    public static void ShowFor(UIBase view, int title, string btnName = "", Action? back = null)
    {
        Show(true);
        Instance.SetSubUI(true, ResourceManager.GetCodeSprite(title), btnName, back ?? (() => UIStackManager.Instance.PopUIPrevious(view.uiType)));
        Instance.ShowCurrenciesClass = true;
        Instance.owner = view;
    }

    /// <param name="isShow">with title and way back</param>
    /// <param name="action">the way back; without one to the view before</param>
    public void SetSubUI(bool isShow, SpriteRenderer? uiName = null, string btnName = "", Action? action = null, bool isClickOff = false)
    {
        callback = action;
        owner = null;
        ShowSubUI = isShow;
        if (isShow)
        {
            SubUIName = uiName;
            BtnBackName = btnName;
            IsCurrenciesBtnClickOff = isClickOff;
        }
        ShowGoldAdd = SystemConfig.IsOpenPay;
        ShowDiamondAdd = SystemConfig.IsOpenPay;
    }

    public void SetName(SpriteRenderer? uiName) => SubUIName = uiName;

    public void SetCurrenciesBtnClickOff(bool isClickOff) => IsCurrenciesBtnClickOff = isClickOff;

    public void RefreshUI()
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        SetGold(self.Gold);
        SetDiamond(self.Diamond);
        Gold = AttrUtility.GetGoldValueStr(self.Gold);
        Diamond = self.Diamond.ToString();
        Strength = $"{self.Energy}/{self.EnergyLmt}";
        EventDispatcher.Broadcast(EventNames.OnGoldChanged);
    }

    public void OnClickDiamond()
    {
        if (!IsCurrenciesBtnClickOff && !UIManagerControl.Instance.IsOpen("PrivilegeUI"))
        {
            LinkNavigationManager.OpenVIPUI2Recharge(true);
        }
    }

    public void OnClickGold()
    {
        if (!IsCurrenciesBtnClickOff)
        {
            LinkNavigationManager.OpenGoldBuyUI();
        }
    }

    public void OnClickStrength()
    {
        if (!IsCurrenciesBtnClickOff && SystemOpenManager.IsSystemClickOpen(SystemID.Strength, 0, true))
        {
            LinkNavigationManager.BuyEnergy();
        }
    }

    public void OnClickBack()
    {
        if (callback != null)
        {
            callback();
        }
        else
        {
            UIStackManager.Instance.PopUIPrevious(UIType.FullScreen);
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable() => RefreshUI();

    protected override void OnDisable() => isShowingCurrencies = true;

    protected override void Update()
    {
        if (owner is not null && !(owner && owner.isVisible))
        {
            owner = null;
            Show(false);
        }
    }

    protected override void OnDestroy()
    {
        callback = null;
        base.OnDestroy();
    }

    protected override void AddListeners()
    {
        Listen(ParticularCityAttrChangedEvent.EnergyChanged, RefreshUI);
        Listen(ParticularCityAttrChangedEvent.GoldChanged, RefreshUI);
        Listen(ParticularCityAttrChangedEvent.DiamondChanged, RefreshUI);
    }

    private static void OpenView() => UIManagerControl.Instance.OpenUI("CurrenciesUI", UINodesManager.NormalUIRoot);

    public void SetGold(long gold) => Follow(ref m_oldGold, gold, GoldSound);

    public void SetDiamond(long diamond) => Follow(ref m_oldDiamond, diamond, DiamondSound);

    /// <summary>What has come in is heard.</summary>
    private static void Follow(ref long old, long now, int sound)
    {
        if (old != DEFAULT_NUM && old < now)
        {
            SoundManager.PlayUI(sound, false);
        }
        old = now;
    }

    /// <summary>Along the upper edge, in front of its neighbours.</summary>
    private void ShowAsTopCenter()
    {
        var rect = (RectTransform)Transform;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 0));
        (rect.AnchoredPosition, rect.LocalScale) = (Vector2.Zero, Vector3.One);
        rect.SetAsLastSibling();
    }
}
