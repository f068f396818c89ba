using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>The base of every widget and view: a fixed awake sequence, and its parts by their bare names.</summary>
public partial class BaseUIBehaviour : BaseEventListener
{
    private const int Keep = 0;
    private const int KeepPivot = -1;

    /// <summary>Seconds.</summary>
    private const float SinglePressTime = 0.5f;

    private bool m_bNameUnique;
    private bool m_bInited;

    /// <summary>The object is still as its template: a part that isn't there now is a mistake.</summary>
    private bool isWiring;

    /// <summary>Its template isn't the one that the class had first.</summary>
    private bool hasOwnNames;

    /// <summary>The root of all look-ups.</summary>
    protected Transform m_myTransform;

    private Dictionary<string, string> m_widgetToFullName;

    /// <summary>Text layout values that leave the template as it is.</summary>
    public static Dictionary<string, int> DefaultAdaptJson() => new()
    {
        ["Adapt_fontSize"] = 0,
        ["Adapt_sizeWidth"] = 9999,
        ["Adapt_sizeHeight"] = 9999,
        ["Adapt_positionX"] = 9999,
        ["Adapt_positionY"] = 9999,
    };

    /// <summary>Changes a text's place and letters for one language. 0 keeps a size or position, -1 a pivot or the line spacing.</summary>
    public static bool SetAdaptUIText(
        Transform targetTransform,
        int fontSize,
        float sizeWidth,
        float sizeHeight,
        float positionX,
        float positionY,
        TextAnchor aligment,
        bool isBestFit,
        float PivotX = KeepPivot,
        float PivotY = KeepPivot,
        HorizontalWrap honWrapMode = HorizontalWrap.Wrap,
        VerticalWrap verWrapMode = VerticalWrap.Truncate,
        float lineSpacing = KeepPivot)
    {
        if (targetTransform == null)
        {
            return false;
        }
        if (targetTransform is RectTransform rect)
        {
            var (size, pivot, position) = (rect.SizeDelta, rect.Pivot, rect.AnchoredPosition);
            rect.SizeDelta = new Vector2(sizeWidth == Keep ? size.X : sizeWidth, sizeHeight == Keep ? size.Y : sizeHeight);
            rect.Pivot = new Vector2(PivotX == KeepPivot ? pivot.X : PivotX, PivotY == KeepPivot ? pivot.Y : PivotY);
            rect.AnchoredPosition = new Vector2(positionX == Keep ? position.X : positionX, positionY == Keep ? position.Y : positionY);
        }
        if (targetTransform.GetComponent<Text>() is { } text)
        {
            text.FontSize = fontSize == Keep ? text.FontSize : fontSize;
            text.LineSpacing = lineSpacing == KeepPivot ? text.LineSpacing : lineSpacing;
            text.Alignment = aligment;
            text.BestFit = isBestFit;
            text.HorizontalOverflow = honWrapMode;
            text.VerticalOverflow = verWrapMode;
        }
        return true;
    }

    public static T? FindChildComponent<T>(Transform parent, string childName) where T : class =>
        parent == null ? null : parent.Find(childName)?.GetComponent<T>();

    /// <summary>Runs once. Only who wants another mode than the usual one calls it.</summary>
    public void AwakeBase(BindingContext.BindingContextMode bcm, bool nameUnique)
    {
        if (m_bInited)
        {
            return;
        }
        m_bInited = true;
        m_bNameUnique = nameUnique;
        FillNames();
        isWiring = true;
        InitUI();
        AdaptUIText();
        if (bcm != BindingContext.BindingContextMode.None)
        {
            DataBinding();
            EventsBinding();
            isWiring = false;
            BindContext(bcm);
        }
        isWiring = false;
        AddListenersWhenAwake();
    }

    /// <summary>Arms the awake sequence again, for a pooled widget that gets another object.</summary>
    public void ResetParent() => m_bInited = false;

    /// <summary>A part of the template. One that it lacks is a mistake, which is logged; null comes back then.</summary>
    public Transform FindTransform(string transformName)
    {
        var found = FindIfExist(transformName) ?? FindByOwnNames(transformName);
        if (found == null && isWiring)
        {
            Log.Warning($"{GetType().Name}: its template has no '{transformName}'");
        }
        return found!;
    }

    public Transform? FindTransformByParent(string transformName, string childName) => FindTransform(transformName)?.Find(childName);

    public T FindComponent<T>(string transformName) where T : class
    {
        if (FindTransform(transformName) is not { } part)
        {
            return null!;
        }
        var found = part.GetComponent<T>();
        if (found == null && isWiring)
        {
            Log.Warning($"{GetType().Name}: '{transformName}' in its template is no {typeof(T).Name}");
        }
        return found!;
    }

    protected void On(string button, Action press)
    {
        if (FindComponent<ButtonCustom>(button) is { } found)
        {
            found.onClickCustom = _ => press();
        }
    }

    /// <summary>For what can't be taken back: a second press right behind the first one is a mistake.</summary>
    protected void OnSingle(string button, Action press)
    {
        var single = Single<object?>(_ => press());
        On(button, () => single(null));
    }

    /// <summary>The same for the buttons of a list, whose rows may change places with the first press.</summary>
    public static Action<T> Single<T>(Action<T> press)
    {
        var pressedAt = float.MinValue;
        return pressed =>
        {
            if (FrameClock.UnscaledTime - pressedAt >= SinglePressTime)
            {
                pressedAt = FrameClock.UnscaledTime;
                press(pressed);
            }
        };
    }

    /// <summary>A button that can't be pressed now is grey.</summary>
    protected void Enable(string button, bool isOn)
    {
        var found = FindComponent<ButtonCustom>(button);
        ButtonColorMgr.SetButtonEnable(isOn, found, found.TargetGraphic as Image, null);
    }

    protected void ShowPart(string part, bool isShown) => FindTransform(part).SceneObject.SetActive(isShown);

    protected void SetText(string part, string words) => FindComponent<Text>(part).Content = words;

    /// <summary>The tabs Tab_1, Tab_2 … for the name "Tab_".</summary>
    protected TabRow FindTabs(string name, Action<int> onChosen)
    {
        var tabs = new List<TabItemBase>();
        for (var tab = FindComponent<TabItemBase>(name + 1); tab != null; tab = FindIfExist(name + (tabs.Count + 1))?.GetComponent<TabItemBase>())
        {
            tabs.Add(tab);
        }
        return new TabRow(tabs, onChosen);
    }

    public bool SetUITextContentIfExist(string targetTransform, int chineseDataID, Transform? parent = null)
    {
        var target = parent != null ? parent.Find(targetTransform) : FindTransform(targetTransform);
        return target != null
            && SetUITextContentIfExist(target.GetComponent<Text>(), Words.Of(chineseDataID));
    }

    public bool SetUITextContentIfExist(Text? targetText, string content)
    {
        if (targetText == null)
        {
            return false;
        }
        targetText.Content = content;
        return true;
    }

    /// <summary>Looks below another object from now on.</summary>
    public void FillTransform2Editor(Transform rootTransform)
    {
        m_myTransform = rootTransform;
        m_widgetToFullName = WidgetPathManager.FillFullNameData(GetType().Name, m_myTransform, m_bNameUnique);
    }

    protected override void Awake() => AwakeBase(FindMode(), false);

    /// <summary>Finds parts and wires controls.</summary>
    protected virtual void InitUI()
    {
    }

    protected virtual void AdaptUIText()
    {
    }

    protected virtual void DataBinding()
    {
    }

    protected virtual void EventsBinding()
    {
    }

    /// <summary>For parts that only some templates have.</summary>
    protected Transform? FindIfExist(string transformName)
    {
        if (m_widgetToFullName is null)
        {
            FillNames();
        }
        var found = m_widgetToFullName.TryGetValue(transformName, out var path) ? m_myTransform.Find(path) : null;
        if (found != null || m_myTransform.Name == transformName)
        {
            return found ?? m_myTransform;
        }
        return isWiring ? FindByOwnNames(transformName) : null;
    }

    /// <summary>The class has the names of its first template; this object may come from another.</summary>
    private Transform? FindByOwnNames(string transformName)
    {
        if (hasOwnNames)
        {
            return null;
        }
        hasOwnNames = true;
        m_widgetToFullName = WidgetPathManager.FillFullNameData("", m_myTransform, m_bNameUnique);
        return FindIfExist(transformName);
    }

    [MemberNotNull(nameof(m_widgetToFullName))]
    private void FillNames()
    {
        if (m_myTransform == null)
        {
            m_myTransform = Transform;
        }
        m_widgetToFullName = WidgetPathManager.FillFullNameData(GetType().Name, m_myTransform, m_bNameUnique);
    }

    /// <summary>A model beside the class is shown; a row without one shows what its list hands it.</summary>
    private BindingContext.BindingContextMode FindMode() =>
        GetComponent<ViewModelBase>() != null ? BindingContext.BindingContextMode.MonoBinding
        : GetComponent<BindingContext>() != null ? BindingContext.BindingContextMode.MockBinding
        : BindingContext.BindingContextMode.None;

    private void BindContext(BindingContext.BindingContextMode bcm)
    {
        var context = m_myTransform.GetComponentInParent<BindingContext>();
        if (context == null)
        {
            if (GetComponentInChildren<BindingBase>(true) != null)
            {
                Log.Error($"{GetType().Name}: its template has no {nameof(BindingContext)}, so nothing is bound");
            }
            return;
        }
        if (bcm == BindingContext.BindingContextMode.MonoBinding)
        {
            context.ViewModel = m_myTransform.GetComponentInParent<ViewModelBase>()!;
        }
        context.ContextMode = bcm;
        context.OnEnableSelf();
    }
}
