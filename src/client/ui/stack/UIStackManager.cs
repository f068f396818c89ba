namespace Game;

public class UIStack
{
    public string prefabName;
    public UIType type;

    /// <summary>What the view was opened under, and will be again.</summary>
    public Transform? Node;
}

/// <summary>
/// Remembers which full-screen views and pop-ups were opened on top of each other, so that closing one brings back what
/// it covered. A full-screen view and the pop-ups directly above it form a group. Names are unique, the bottom comes first.
/// </summary>
public class UIStackManager : BaseSubSystemManager
{
    private const string TownView = "TownUI";
    private const string BattleView = "BattleUI";

    private static UIStackManager instance;

    private readonly List<UIStack> m_listUIStacks = new();
    private readonly List<UIStack> m_listOpen = new();
    private readonly List<UIStack> m_lisRemove = new();

    public static UIStackManager Instance => instance ??= new UIStackManager();

    public override void Release() => ClearPush();

    public void PushUI(UIBase uiBase)
    {
        if (uiBase != null)
        {
            PushUI(uiBase.prefabName, uiBase.uiType, uiBase.Transform.Parent);
        }
    }

    public void PushUI(string prefabName, UIType uiType, Transform? parentNode)
    {
        if (!UIBase.IsNeedPush(uiType))
        {
            return;
        }
        var isNew = !PutOnTop(prefabName, uiType, parentNode);
        if (uiType == UIType.FullScreen)
        {
            HideGroupBelowTop();
        }
        if (isNew && uiType == UIType.FullScreen && prefabName is not (TownView or BattleView))
        {
            UIManagerControl.Instance.HideWindowsInFront();
        }
    }

    /// <summary>A view of this type has closed itself: what lies below comes back.</summary>
    public void PopUIPrevious(UIType uitp)
    {
        var fullScreens = GetStackCount();
        if (uitp == UIType.Pop && fullScreens > 0 && GetTheLastUIStack() is { type: UIType.Pop } top)
        {
            m_listUIStacks.Remove(top);
        }
        else if (uitp == UIType.FullScreen && fullScreens > 1)
        {
            PopRemove_FullScreen(1);
        }
        PopUILast_FullScreen();
    }

    /// <summary>
    /// A view has been closed for good. With a full-screen one its pop-ups go, and what is on top now comes back, unless the view was
    /// covered.
    /// </summary>
    public void Leave(string prefabName)
    {
        var index = m_listUIStacks.FindIndex(entry => entry.prefabName == prefabName);
        if (index < 0)
        {
            return;
        }
        var isCovered = m_listUIStacks.FindIndex(index + 1, static entry => entry.type == UIType.FullScreen) >= 0;
        var isFullScreen = m_listUIStacks[index].type == UIType.FullScreen;
        m_listUIStacks.RemoveAt(index);
        while (isFullScreen && index < m_listUIStacks.Count && m_listUIStacks[index] is { type: UIType.Pop } pop)
        {
            m_listUIStacks.RemoveAt(index);
            UIManagerControl.Instance.HideUI(pop.prefabName);
        }
        if (!isCovered)
        {
            PopUILast_FullScreen();
        }
    }

    /// <summary>What lies over the view goes, and the view stays as it is, be it hidden.</summary>
    public void ClearAbove(string prefabName)
    {
        var index = m_listUIStacks.FindIndex(entry => entry.prefabName == prefabName) + 1;
        if (index > 0)
        {
            var above = m_listUIStacks.GetRange(index, m_listUIStacks.Count - index);
            m_listUIStacks.RemoveRange(index, above.Count);
            above.ForEach(static entry => UIManagerControl.Instance.HideUI(entry.prefabName));
        }
    }

    /// <summary>Makes the named view the top and shows it with its group.</summary>
    public void PopUI(string kPrefabName, UIType utype)
    {
        PutOnTop(kPrefabName, utype, UINodesManager.NormalUIRoot);
        var entry = GetTheLastUIStack()!;
        if (entry.type == UIType.Pop)
        {
            PopUILast_FullScreen();
        }
        else
        {
            Reopen(entry);
        }
    }

    /// <summary>Back to the town's interface. Who fights gets back to that of his fight.</summary>
    public void PopTownUI()
    {
        var view = EntityWorld.Instance.IsEntitySelfInBattle && m_listUIStacks.Exists(static entry => entry.prefabName == BattleView) ? BattleView : TownView;
        PopUI(view, UIType.FullScreen);
        if (!UIManagerControl.Instance.IsOpen(view))
        {
            UIManagerControl.Instance.OpenUI(view, null, false, UIType.FullScreen);
        }
    }

    public void PopUILast_FullScreen()
    {
        m_listOpen.Clear();
        for (var i = m_listUIStacks.Count - 1; i >= 0; i--)
        {
            var entry = m_listUIStacks[i];
            if (entry.type is UIType.Pop or UIType.FullScreen)
            {
                m_listOpen.Add(entry);
            }
            if (entry.type != UIType.Pop)
            {
                break;
            }
        }
        OpenUI();
    }

    public void PopUIIfTarget(string prefab)
    {
        if (GetTheLastUIStack()?.prefabName != prefab || GetStackCount() == 0)
        {
            return;
        }
        while (GetTheLastUIStack() is { type: UIType.Pop } pop)
        {
            m_listUIStacks.Remove(pop);
            UIManagerControl.Instance.UnLoadUIPrefab(pop.prefabName);
        }
    }

    public UIStack? GetTheLastUIStack() => m_listUIStacks.Count == 0 ? null : m_listUIStacks[^1];

    /// <summary>Only full-screen views count.</summary>
    public int GetStackCount() => m_listUIStacks.Count(entry => entry.type == UIType.FullScreen);

    public void AddToStack(UIStack uistack) => m_listUIStacks.Add(uistack);

    public void RemoveFromStack(UIStack uistack) => m_listUIStacks.Remove(uistack);

    public void RemoveFromStack(int index)
    {
        if (index < m_listUIStacks.Count)
        {
            m_listUIStacks.RemoveAt(index);
        }
    }

    public void RemoveStack(string prefab) => m_listUIStacks.RemoveAll(entry => entry.prefabName == prefab);

    public void ClearPush() => m_listUIStacks.Clear();

    public void CheckBattleUI()
    {
        if (m_listUIStacks.Exists(static entry => entry.prefabName == BattleView))
        {
            Log.Error("==>重要调试日志, 战斗界面在栈中");
            DebugStack();
        }
    }

    public void DebugStack() => m_listUIStacks.ForEach(entry => Log.Error("listUIStacks[i].prefabName  " + entry.prefabName));

    public void PrintDebug()
    {
        foreach (var entry in m_listUIStacks.Where(entry => entry.Node != null))
        {
            Log.Error("=>listUIStacks, Node = " + entry.Node!.Name);
        }
    }

    protected override void AddListener()
    {
    }

    /// <summary>Removes what lies above the name; false when the stack doesn't hold it.</summary>
    private bool ReorganizePush(string name)
    {
        var index = m_listUIStacks.FindIndex(entry => entry.prefabName == name);
        if (index < 0)
        {
            return false;
        }
        m_listUIStacks.RemoveRange(index + 1, m_listUIStacks.Count - index - 1);
        return true;
    }

    /// <summary>True when the stack held it before.</summary>
    private bool PutOnTop(string prefabName, UIType type, Transform? node)
    {
        if (ReorganizePush(prefabName))
        {
            return true;
        }
        m_listUIStacks.Add(new UIStack { prefabName = prefabName, type = type, Node = node });
        return false;
    }

    /// <summary>The names are collected first: hiding a view may change the stack.</summary>
    private void HideGroupBelowTop()
    {
        var covered = new List<string>();
        for (var i = m_listUIStacks.Count - 2; i >= 0; i--)
        {
            covered.Add(m_listUIStacks[i].prefabName);
            if (m_listUIStacks[i].type != UIType.Pop)
            {
                break;
            }
        }
        covered.ForEach(UIManagerControl.Instance.HideUI);
    }

    private void PopRemove_FullScreen(int numToRemove)
    {
        m_lisRemove.Clear();
        for (var i = m_listUIStacks.Count - 1; i >= 0 && numToRemove > 0; i--)
        {
            m_lisRemove.Add(m_listUIStacks[i]);
            if (m_listUIStacks[i].type != UIType.Pop)
            {
                numToRemove--;
            }
        }
        foreach (var entry in m_lisRemove)
        {
            UIManagerControl.Instance.HideUI(entry.prefabName);
            m_listUIStacks.Remove(entry);
        }
    }

    /// <summary>Opens the collected group from the bottom up, or the town's view when nothing is left.</summary>
    private void OpenUI()
    {
        if (m_listOpen.Count == 0)
        {
            OpenTownIfThere();
            return;
        }
        foreach (var entry in m_listOpen.AsEnumerable().Reverse().ToArray())
        {
            Reopen(entry);
        }
    }

    private static void Reopen(UIStack entry)
    {
        if (!UIManagerControl.Instance.IsOpen(entry.prefabName))
        {
            UIManagerControl.Instance.OpenUI(entry.prefabName, entry.Node, false, entry.type);
        }
    }

    private static void OpenTownIfThere()
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: false })
        {
            return;
        }
        UIManagerControl.Instance.OpenUI(TownView, null, false, UIType.FullScreen);
        CamerasMgr.EnableCamera2Main(true);
    }
}
