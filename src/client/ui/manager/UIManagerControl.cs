using GameData;

namespace Game;

/// <summary>
/// Opens, hides and releases views by the names of their templates. A view is instantiated once and kept;
/// what is open, what covers the world and what all of it does to cameras and effects is decided here.
/// </summary>
public partial class UIManagerControl
{
    /// <summary>Views from this sorting order on lie above the game and don't count as open.</summary>
    private const int OverlayDepth = 14000;

    private static UIManagerControl instance;

    private readonly List<UIBase> listBaseUI = new();
    private readonly Dictionary<string, SceneObject> mPrefabMap = new();

    /// <summary>The most recently opened last.</summary>
    private readonly List<UIBase> m_listOpenUI = new();

    /// <summary>A cut-scene has taken the whole interface away.</summary>
    public bool IsFakeHideAllUI;

    public static IViewGuide? Guide { get; set; }

    public static UIManagerControl Instance => instance ??= new UIManagerControl();

    /// <summary>Views of the machinery itself: they take no lock, tell nobody and don't touch the guide.</summary>
    public static bool IsSpecialUI(string prefabName) =>
        prefabName is "WaitingUI" or "WaitUI" or "GuideUI" or "PreloadingUI" or "NewContinueUI";

    /// <summary>Offers that greet the player at a day's first login.</summary>
    public static readonly string[] FirstLoginAlerts = ["HolidayUI", "PrivilegeUI", "FirstPayGiftUI"];

    public static bool IsFirstLoginAlertUI(string prefabName) => FirstLoginAlerts.Contains(prefabName);

    /// <summary>Opens a view now, as the first line of its markup says. Null when it can't be had.</summary>
    public UIBase? OpenUI(string prefabName)
    {
        var id = UIID.GetID(prefabName);
        return id > 0 && DataReader<UINameTable>.Get(id) is { } row
            ? OpenUI(prefabName, WidgetSystem.GetRoot(row.parent), row.hideTheVisible == 1, (UIType)row.type)
            : OpenUI(prefabName, null);
    }

    /// <summary>Opens a view elsewhere or otherwise than its markup says; without a parent under the normal root.</summary>
    public UIBase? OpenUI(string prefabName, Transform? parent, bool hideTheVisible = false, UIType uitp = UIType.NonPush)
    {
        parent = parent != null ? parent : UINodesManager.NormalUIRoot;
        if (FindOpen(prefabName, parent) is { } open)
        {
            return open;
        }
        return Guard(prefabName, () =>
        {
            PrepareOpening(prefabName, hideTheVisible || uitp == UIType.FullScreen);
            var view = InitLoadUI(prefabName, parent, uitp, InstantiateUINow(prefabName, parent));
            return ShowOpened(prefabName, view, !IsFirstLoginAlertUI(prefabName));
        });
    }

    /// <summary>Opens a view as the table of views says, its atlases first.</summary>
    public void OpenUI_Async(string prefabName, Action<UIBase?>? finish_callback = null, Transform? parent = null)
    {
        if (GameTables.Instance.Row<UINameTable>(UIID.GetID(prefabName)) is not { } row)
        {
            Log.Error("ui id is illegal, prefab name = " + prefabName);
            return;
        }
        WaitUI.OpenUI(0);
        var (name, type) = (row.name, (UIType)row.type);
        parent = parent != null ? parent : WidgetSystem.GetRoot(row.parent);
        if (FindOpen(name, parent) is { } open)
        {
            Finish(open);
            return;
        }
        Guard(name, () =>
        {
            PrepareOpening(name, row.hideTheVisible == 1 || type == UIType.FullScreen);
            return null;
        });
        AssetManager.AssetOfTPManager.Instance.LoadAtlas(
            PreloadUIBaseSystem.GetPreloads(name),
            () => InstantiateUI(name, parent, made => Finish(Guard(name, () => ShowOpened(name, InitLoadUI(name, parent, type, made), true)))),
            0);

        void Finish(UIBase? view)
        {
            WaitUI.CloseUI(0);
            finish_callback?.Invoke(view);
        }
    }

    public UIBase? LoadUINow(string prefabName, Transform? parent, UIType uitp) =>
        InitLoadUI(prefabName, parent, uitp, InstantiateUINow(prefabName, parent));

    public void LoadUI(string prefabName, Transform? parent, UIType uitp, Action<UIBase?> finish_callback) =>
        InstantiateUI(prefabName, parent, made => finish_callback?.Invoke(InitLoadUI(prefabName, parent, uitp, made)));

    public SceneObject? InstantiateUINow(string prefabName, Transform? parent)
    {
        var kept = GetFromPrefabMap(prefabName, parent);
        if (kept != null)
        {
            return kept;
        }
        var made = ResourceManager.GetInstantiate2Prefab(prefabName);
        Add2PrefabMap(prefabName, parent, made);
        return made;
    }

    public void InstantiateUI(string prefabName, Transform? parent, Action<SceneObject?> finish_callback)
    {
        var kept = GetFromPrefabMap(prefabName, parent);
        if (kept != null)
        {
            finish_callback(kept);
            return;
        }
        AssetManager.LoadAssetOfUI(prefabName, isLoaded => finish_callback(isLoaded ? InstantiateUINow(prefabName, parent) : null));
    }

    public UIBase? InitLoadUI(string prefabName, Transform? parent, UIType uitp, SceneObject? uiprefab)
    {
        var view = uiprefab != null ? uiprefab.GetComponent<UIBase>() : null;
        if (view == null)
        {
            Log.Warning($"There is no view {prefabName}");
            return null;
        }
        view.uiType = uitp;
        if (!view.inited)
        {
            listBaseUI.RemoveAll(other => other.prefabName == prefabName);
            listBaseUI.Add(view);
            view.Init(prefabName);
        }
        UIStackManager.Instance.PushUI(view);
        return view;
    }

    public SceneObject? GetFromPrefabMap(string prefabName, Transform? parent)
    {
        if (!mPrefabMap.TryGetValue(prefabName, out var kept))
        {
            return null;
        }
        if (kept == null)
        {
            mPrefabMap.Remove(prefabName);
            return null;
        }
        PutUnder(kept.Transform, parent);
        return kept;
    }

    public void Add2PrefabMap(string prefabName, Transform? parent, SceneObject? uiPrefab)
    {
        if (uiPrefab == null)
        {
            return;
        }
        uiPrefab.Name = prefabName;
        if (parent != null)
        {
            PutUnder(uiPrefab.Transform, parent);
        }
        mPrefabMap[prefabName] = uiPrefab;
    }

    /// <summary>Asked in every frame, so it allocates nothing.</summary>
    public UIBase? GetUIIfExist(string prefabName)
    {
        for (var i = string.IsNullOrEmpty(prefabName) ? -1 : listBaseUI.Count - 1; i >= 0; i--)
        {
            if (listBaseUI[i] is { } view && view && view.prefabName == prefabName)
            {
                return view;
            }
        }
        return null;
    }

    /// <summary>
    /// The player looks at something that covers or darkens the town, or waits for it behind the busy mask. Talks don't count.
    /// Asked in every frame.
    /// </summary>
    public bool IsWindowOpen => m_listOpenUI.Exists(static view =>
        view != null && view.isVisible && view.SceneObject.ActiveInHierarchy && (UIBase.IsNeedPush(view.uiType) || view.isMask)
        && view.prefabName is not ("TownUI" or "TalkUI") && (view.prefabName == "WaitUI" || !IsSpecialUI(view.prefabName)));

    /// <summary>What opens here lies over every window of the game.</summary>
    public Transform RootInFront => m_listOpenUI.Exists(static view => view is { isVisible: true, isMask: true } && view.Transform.Parent == UINodesManager.TopUIRoot)
        ? UINodesManager.TopUIRoot
        : UINodesManager.MiddleUIRoot;

    /// <summary>Not any more once the view is on its way out.</summary>
    public bool IsOpen(string prefabName) => GetUIIfExist(prefabName) is { isVisible: true, SceneObject.ActiveInHierarchy: true };

    public void HideUI(string prefabName)
    {
        if (GetUIIfExist(prefabName) is { } view && (view.isVisible || view.SceneObject.ActiveSelf))
        {
            view.Show(false);
        }
    }

    public void HideAll() => HideAllExcept();

    /// <summary>Hides the views of the game; overlays above it stay.</summary>
    public void HideAllExcept(params string[] exceptPrefabNames) => Hide(view =>
        (UINodesManager.CheckParentIsCanvas(view.Transform.Parent) || view.prefabName is "LoadingUI" or "BattleLoading") &&
        exceptPrefabNames?.Contains(view.prefabName) != true);

    /// <summary>Overlays, too: whose account they are about leaves.</summary>
    public void HideEverything() => Hide(static _ => true);

    public void HideAllInNormalUIRoot(string prefabName) => HideAllIn(UINodesManager.NormalUIRoot, prefabName);

    public void HideAllInMiddleUIRoot(string prefabName) => HideAllIn(UINodesManager.MiddleUIRoot, prefabName);

    /// <summary>
    /// Windows that lie over the town's views make room for a view of the whole screen, to which one of them may have led.
    /// Questions wait for their answer, and prizes until they are taken.
    /// </summary>
    public void HideWindowsInFront() => Hide(static view => view is { isMask: true, uiType: UIType.NonPush }
        && view.Transform.Parent == UINodesManager.MiddleUIRoot && view.prefabName is not ("DialogBoxUI" or "RewardUI") && !IsSpecialUI(view.prefabName));

    /// <summary>The player had asked for them in town, and they came only while his fight was loading.</summary>
    public void HideLateWindows() => Hide(static view => view is { isMask: true, isClick: true, uiType: UIType.NonPush } && view.Transform.Parent == UINodesManager.MiddleUIRoot);

    public void HideAllInNormalMiddleUIRoot(string prefabName)
    {
        UIStackManager.Instance.PopTownUI();
        HideAllInMiddleUIRoot(prefabName);
    }

    public void UnLoadUIPrefab(string prefabName)
    {
        if (string.IsNullOrEmpty(prefabName) || !mPrefabMap.Remove(prefabName, out var kept))
        {
            return;
        }
        EngineObject.Destroy(kept);
        var index = listBaseUI.FindLastIndex(view => view.prefabName == prefabName);
        if (index >= 0)
        {
            listBaseUI.RemoveAt(index);
        }
    }

    public void ClearAllUI()
    {
        listBaseUI.Clear();
        mPrefabMap.Clear();
    }

    public void RefreshlistOpenUI(UIBase uibase0, bool isOpen)
    {
        m_listOpenUI.RemoveAll(static view => view == null); // some get above the game only after they were taken in
        if (uibase0 == null || uibase0.uiDepth >= OverlayDepth)
        {
            return;
        }
        var parent = uibase0.Transform.Parent;
        if (parent != null && !UINodesManager.Is2DCanvasRoot(parent))
        {
            return;
        }
        m_listOpenUI.Remove(uibase0);
        if (isOpen)
        {
            m_listOpenUI.Add(uibase0);
        }
        if (!uibase0.GetIsIgnoreToSpine())
        {
            EventDispatcher.Broadcast(EventNames.ResetSpineRendering);
        }
    }

    /// <summary>Skeletal effects of a view are drawn only while no view opened later lies over it at the same depth. Its own pages don't.</summary>
    public bool IsShowSpine(string uibase)
    {
        var view = GetUIIfExist(uibase);
        if (view == null)
        {
            return true;
        }
        if (!view.SceneObject.ActiveSelf)
        {
            return false;
        }
        while (view.Transform.Parent?.GetComponentInParent<UIBase>() is { } around)
        {
            view = around; // what covers a page lies over the view that it belongs to
        }
        for (var i = m_listOpenUI.Count - 1; i >= 0 && m_listOpenUI[i] != view; i--)
        {
            var other = m_listOpenUI[i];
            if (other != null && !other.GetIsIgnoreToSpine() && other.uiDepth == view.uiDepth && !other.Transform.IsChildOf(view.Transform))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The world isn't drawn, nor heard, while a view covers it. One that opens during a cut-scene is seen behind it.</summary>
    public void SetMainCameraEnable()
    {
        var isOn = !listBaseUI.Exists(static view => view != null && view.isVisible && view.SceneObject.ActiveInHierarchy && view.hideMainCamera
            && view.GetComponentInParent<Canvas>() is not { Root.Enabled: false });
        CamerasMgr.EnableCamera2Main(isOn);
        SoundManager.TurnOnOff2Player(isOn);
        UINodesManager.SetNoEventsUIRootByMainCamera(isOn);
    }

    public void FakeHideAllUI(bool hide, int hide_nodes_2D = UINodeBit.BitDefault)
    {
        IsFakeHideAllUI = hide;
        UINodesManager.Show2DUI(!hide, hide_nodes_2D);
        UINodesManager.Show3DUI(!hide);
        SetMainCameraEnable();
        EventDispatcher.Broadcast(EventNames.FakeHideAllUI);
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, hide);
    }

    public void PrintMessage()
    {
        listBaseUI.ForEach(view => Log.Error("=>listBaseUI, PrefabName = " + view.prefabName));
        foreach (var name in mPrefabMap.Keys)
        {
            Log.Error("=>mPrefabMap, PrefabName = " + name);
        }
    }

    /// <summary>Where its anchors say, wherever the pivot of what it stands under is.</summary>
    private static void PutUnder(Transform transform, Transform? parent)
    {
        transform.SetParent(parent, false);
        transform.LocalPosition = Vector3.Zero;
        (transform as RectTransform)?.AnchoredPosition = Vector2.Zero;
        transform.LocalRotation = Quaternion.Identity;
        transform.LocalScale = Vector3.One;
    }

    private void Hide(Predicate<UIBase> isMeant)
    {
        for (var i = listBaseUI.Count - 1; i >= 0; i--)
        {
            if (i < listBaseUI.Count && listBaseUI[i] is { } view && view && view.isVisible && isMeant(view))
            {
                view.Show(false);
            }
        }
    }

    private static void HideAllIn(Transform? root, string prefabName)
    {
        if (root == null)
        {
            return;
        }
        for (var i = 0; i < root.ChildCount; i++)
        {
            var child = root.GetChild(i);
            if (child.SceneObject.ActiveSelf && child.GetComponent<UIBase>() is { isVisible: true } view && view.prefabName != prefabName)
            {
                view.isBeenPushed = true;
                view.Show(false);
            }
        }
    }

    /// <summary>An open view only moves under its new parent.</summary>
    private UIBase? FindOpen(string prefabName, Transform? parent)
    {
        if (!IsOpen(prefabName) || GetUIIfExist(prefabName) is not { } view)
        {
            return null;
        }
        PutUnder(view.Transform, parent);
        RefreshlistOpenUI(view, true);
        if (UIBaseHelp.HasCustomData(prefabName))
        {
            Guard(prefabName, () =>
            {
                view.FillAnew();
                return view;
            });
        }
        return view;
    }

    /// <summary>A view that fails while it opens shows what it can; the player must not stay behind the input lock.</summary>
    private UIBase? Guard(string prefabName, Func<UIBase?> open)
    {
        try
        {
            return open();
        }
        catch (Exception e)
        {
            Log.Exception(e);
            EventDispatcher.Broadcast(EventNames.UIOpenOfSuccess, prefabName);
            return GetUIIfExist(prefabName);
        }
    }

    private void PrepareOpening(string prefabName, bool hideTheVisible)
    {
        if (!IsSpecialUI(prefabName))
        {
            UIStateSystem.LockOfWaitOpenUI(prefabName);
        }
        if (hideTheVisible)
        {
            HideAllInNormalUIRoot(prefabName);
        }
    }

    /// <summary>A failed opening is announced too: that lifts the lock.</summary>
    private UIBase? ShowOpened(string prefabName, UIBase? view, bool checkGuide)
    {
        var isSpecial = IsSpecialUI(prefabName);
        if (view == null)
        {
            if (!isSpecial)
            {
                EventDispatcher.Broadcast(EventNames.UIOpenOfSuccess, prefabName);
            }
            Log.Error("加载失败 : " + prefabName);
            return null;
        }
        checkGuide &= !isSpecial;
        if (checkGuide)
        {
            Guide?.OnViewOpens();
        }
        RefreshlistOpenUI(view, true);
        BringToFront(view);
        view.Show(true);
        if (checkGuide)
        {
            Guide?.OnViewOpened();
        }
        return view;
    }

    /// <summary>
    /// A window that was open before lies over those opened since, as a new one does: it may have been called from one of them.
    /// Of the normal root only what pops up over its neighbours is raised: the others keep their order with the views of the town.
    /// </summary>
    private void BringToFront(UIBase view)
    {
        if (view.Transform.Parent is { } parent && (parent != UINodesManager.NormalUIRoot || view.uiType == UIType.Pop) && UINodesManager.Is2DCanvasRoot(parent))
        {
            view.SetAsLastSibling();
            if (IsOpen("DialogBoxUI") && GetUIIfExist("DialogBoxUI")!.Transform is var question && question.Parent == parent)
            {
                question.SetAsLastSibling(); // nobody gets past a question
            }
        }
    }

    public static class EventNames
    {
        public const string UIOpenOfSuccess = "UIManagerControl.UIOpenOfSuccess";
        public const string ResetSpineRendering = "UIManagerControl.ResetSpineRendering";
        public const string FakeHideAllUI = "UIManagerControl.FakeHideAllUI";
        public const string ForbiddenStick = "ControlStick.ForbiddenStick";
        public const string InterruptStick = "ControlStick.InterruptStick";
        public const string LockOffWaitNextGuide = "GuideManager.LockOffWaitNextGuide";

        /// <summary>The player looks at something else than the way that the game walks for him.</summary>
        public const string EndWalk = "UIManagerControl.EndWalk";
        public const string HideTipsUI = "UIManagerControl.HideTipsUI";
        public const string HidePopButtonsAdjustUI = "UIManagerControl.HidePopButtonsAdjustUI";
    }
}
