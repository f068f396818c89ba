/*
 * Lists the account's roles, shows the selected one as a dressed model and logs it in. RoleList
 * has to be set first: its setter derives the looks and the set of models, which PreAllLoadModel
 * then loads while it moves the loading bar. OnEnable rebuilds the rows and selects the first.
 * From then on a click on a row goes through OnClickRole to ShowModel, which sets RoleIndex, and
 * the login button uses the role at that index. The static lists outlive the view; rows and
 * preview belong to it.
 */
using Package;

namespace Game;

/// <summary>The account's roles on this server, with the selected one turning in its clothes.</summary>
public class RoleListUI : UIBase
{
    private const int Music = 118;
    private const int LoginMusic = 119;
    private const int ItemHeight = 94;
    private const int MostHeight = 386;

    /// <summary>More of them need scrolling.</summary>
    private const int VisibleRoles = 4;

    /// <summary>
    /// A set, so that roles with the same model load it once and are counted once.
    /// </summary>
    private static readonly HashSet<int> loadModelIDSet = [];
    private static List<RoleBriefInfo> roleBriefInfoList;
    private static int CurLoadNum;

    private readonly List<RoleListItem> mItems = [];
    private RolePreview preview;
    private RectTransform mRoleList;
    private Transform mContent;
    private int mRoleIndex = -1;

    /// <summary>What each role looks like. Setting the roles prepares it.</summary>
    public static List<ExteriorArithmeticUnit> ExteriorArithmeticUnitList { get; } = [];

    public static List<RoleBriefInfo> RoleList
    {
        get => roleBriefInfoList;
        set
        {
            roleBriefInfoList = value;
            ExteriorArithmeticUnitList.Clear();
            // The order is kept, so one index means the same role here, in roleBriefInfoList and
            // among the rows. ShowModel and OnClickLogin rely on that.
            ExteriorArithmeticUnitList.AddRange(value.Select(LookOf));
            loadModelIDSet.Clear();
            loadModelIDSet.UnionWith(ExteriorArithmeticUnitList.Select(look => look.FinalModelID));
        }
    }

    public int RoleIndex
    {
        get => mRoleIndex;
        private set
        {
            // ElementAtOrDefault gives null for -1, the value before any selection, and for an
            // index past the end, so there may be no row to unmark.
            mItems.ElementAtOrDefault(mRoleIndex)?.OnBeSel(false);
            mRoleIndex = value;
            mItems.ElementAtOrDefault(mRoleIndex)?.OnBeSel(true);
        }
    }

    /// <summary>Loads the careers first, for the way to a new role leads through here, then the roles' own models.</summary>
    public static void PreAllLoadModel(Action action) => SelectRoleUI.PreAllLoadModel(() =>
    {
        RoleLoadingUI.SetProgress(0.6f);
        CurLoadNum = 0;
        var count = loadModelIDSet.Count;
        // Without models no callback would ever come, so the action has to be called here.
        if (count == 0)
        {
            action?.Invoke();
            return;
        }
        // Walks a copy, for RoleList's setter changes the set and would break the loop if it were
        // called from a callback in the meantime.
        foreach (var id in loadModelIDSet.ToArray())
        {
            ModelDisplayManager.Instance.LoadModel(id, _ =>
            {
                CurLoadNum++;
                // The careers took the bar to 0.6 and the models share the rest: with four of them
                // it moves to 0.7, 0.8, 0.9 and 1.
                RoleLoadingUI.SetProgress(0.6f + 0.4f * CurLoadNum / count);
                // Only the callback that completes the count goes on, in whatever order the models
                // arrive.
                if (CurLoadNum == count)
                {
                    action?.Invoke();
                }
            });
        }
    }, true);

    public void ShowModel(int nRoleIndex)
    {
        // An index without a role, such as 0 for an empty list, leaves selection and model as they
        // are.
        if (ExteriorArithmeticUnitList.ElementAtOrDefault(nRoleIndex) is not { } look)
        {
            return;
        }
        RoleIndex = nRoleIndex;
        // Dressing and posing wait in the callback, since they need the loaded model.
        preview.Show(look.FinalModelID, ModelDisplayManager.OFFSET_TO_ROLESELECTUI_V3, model =>
        {
            model.Dress(look);
            model.PreciseSetAction("idle");
        });
    }

    protected override void Awake()
    {
        base.Awake();
        preview = new RolePreview(FindComponent<RawImage>("RawImageActor"), FindTransform("ImageTouchPlace").SceneObject);
    }

    protected override void InitUI()
    {
        base.InitUI();
        mRoleList = (RectTransform)FindTransform("RoleList");
        mContent = FindTransform("Content");
        SetUITextContentIfExist("Text", 530809, FindTransform("btnEnterGame"));
        FindComponent<ButtonCustom>("btnEnterGame").onClickCustom = OnClickLogin;
        FindComponent<ButtonCustom>("btnBack").onClickCustom = _ => BackToLogin(this, LoginMusic);
        FindComponent<ButtonCustom>("btnCreate").onClickCustom = _ =>
            UIManagerControl.Instance.OpenUI("SelectRoleUI", UINodesManager.NormalUIRoot, true);
    }

    protected override void AddListeners() => Listen(EventNames.CLOSE_SELECTCRATEPANEL, CloseSelectPanel);

    protected override void OnEnable()
    {
        base.OnEnable();
        LoginManager.Instance.ResetClickRoleTime();
        SetAsFirstSibling();
        preview.Open();
        // The rows must exist before ShowModel, which marks the selected one.
        ShowRoles();
        ShowModel(0);
        SoundManager.Instance?.PlayBGMByID(Music);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        preview.Close();
    }

    /// <summary>The account has to be logged in again: the server knows it by this connection.</summary>
    internal static void BackToLogin(UIBase view, int music)
    {
        view.Show(false);
        ClientApp.Instance?.ReInit();
        SoundManager.Instance?.PlayBGMByID(music);
        UIManagerControl.Instance.OpenUI("LoginUI");
    }

    /// <summary>
    /// Only activated magic goes into the look.
    /// </summary>
    private static ExteriorArithmeticUnit LookOf(RoleBriefInfo role) => ExteriorArithmeticUnit.Of(
        role.typeId, role.equipInfos, role.fashionList, role.wearWing, role.modelId,
        role.magicList.Where(static magic => magic.magicActivation).Select(static magic => (magic.magicType, magic.magicId, magic.magicLv)));

    private void ShowRoles()
    {
        // Each opening starts with fresh rows, as RoleList may have been set anew since the last
        // one.
        foreach (var item in mItems)
        {
            Destroy(item.SceneObject);
        }
        mItems.Clear();
        foreach (var role in roleBriefInfoList ?? [])
        {
            CreateItem(role);
        }
        var isLong = mItems.Count > VisibleRoles;
        // The list grows with its rows up to the limit: three take 282 and four 376, while five
        // would take 470 and get 386, so they scroll.
        mRoleList.SetSize(1, Math.Min(mItems.Count * ItemHeight, MostHeight));
        mRoleList.GetComponent<ScrollView>()!.MovementType = isLong ? MovementType.Elastic : MovementType.Clamped;
        FindTransform("imgDownTip").SceneObject.SetActive(isLong);
        FindTransform("btnCreate").SceneObject.SetActive(false);
    }

    private void CreateItem(RoleBriefInfo role)
    {
        var made = ResourceManager.GetInstantiate2Prefab("RoleListItem")!;
        ViewTools.SetParent(mContent, made, true);
        made.Name = role.roleId.ToString();
        var item = made.GetComponent<RoleListItem>()!;
        item.EventHandler = OnClickRole;
        // Read before the row is added, the count is the row's own place: 0 for the first.
        item.RoleListItemIndex = mItems.Count;
        item.SetData(role);
        mItems.Add(item);
    }

    private void OnClickRole(string type, int nRoleListItemIndex)
    {
        // Ignores the role already shown and clicks made while the preview still waits for a
        // model, so that selection and model stay together.
        if (type == RoleListItem.CLICK_ROLE && nRoleListItemIndex != mRoleIndex && !preview.IsWaiting)
        {
            ShowModel(nRoleListItemIndex);
        }
    }

    private void OnClickLogin(SceneObject go)
    {
        if (roleBriefInfoList?.ElementAtOrDefault(mRoleIndex) is not { } role)
        {
            return;
        }
        // On true the login is left out, and the broadcast leads to CloseSelectPanel, which
        // unloads this view.
        if (GameManager.Instance.CurrentUpdateManager.TryUpdateByRoleLv(role.lv, false))
        {
            EventDispatcher.Broadcast(EventNames.CLOSE_SELECTCRATEPANEL);
            return;
        }
        LoginManager.Instance.LoginRole(role.roleId);
        NativeCallManager.RegisterPush(role.roleId.ToString());
    }

    private void CloseSelectPanel()
    {
        Log.Info("CloseSelectPanel");
        UIManagerControl.Instance.UnLoadUIPrefab("RoleListUI");
    }
}
