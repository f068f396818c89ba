namespace Game;

/// <summary>What a mode puts behind one of the two tabs.</summary>
/// <param name="showAction">told whether the tab is the chosen one now</param>
/// <param name="stretchElement">the panel that slides away together with the tabs</param>
public record struct TopLeftTabData(string name, Action<bool> showAction, SceneObject? stretchElement);

/// <summary>Two tabs at the upper left of the town's and the fights' interface. They slide out of the way with what they show.</summary>
public class TopLeftTabs
{
    private const float SlideTime = 0.3f;

    private static readonly Vector3 StretchOffset = new(-270, 0, 0);

    private readonly SceneObject strip;
    private readonly SceneObject TopLeftTabsBtnLeftImage;
    private readonly SceneObject TopLeftTabsBtnRightImage;
    private readonly TopLeftTab[] TopLeftTabList;

    /// <summary>What slides, and where it is while it is out.</summary>
    private readonly OrderedDictionary<BaseTweenPostion, Vector3> stretchInfo = [];

    private bool isTabsStretchOut = true;

    public TopLeftTabs(BaseUIBehaviour view)
    {
        strip = view.FindTransform("TopLeftTabs").SceneObject;
        TopLeftTabList = [view.FindComponent<TopLeftTab>("TopLeftTab0"), view.FindComponent<TopLeftTab>("TopLeftTab1")];
        TopLeftTabsBtnLeftImage = view.FindTransform("TopLeftTabsBtnLeftImage").SceneObject;
        TopLeftTabsBtnRightImage = view.FindTransform("TopLeftTabsBtnRightImage").SceneObject;
        view.FindComponent<ButtonCustom>("TopLeftTabsBtn").onClickCustom = OnClickTabsStretch;
    }

    /// <summary>Hides the strip, or shows it with the first tab chosen.</summary>
    public void ShowTopLeftTabs(bool isShow, params TopLeftTabData[] args)
    {
        Utils.SetTransformZOn(strip.Transform, isShow);
        ResetStretchInfo();
        if (!isShow)
        {
            Array.ForEach(TopLeftTabList, tab => tab.SetData(-1, "", null!, null!));
            return;
        }
        for (var i = 0; i < TopLeftTabList.Length; i++)
        {
            Utils.SetTransformZOn(TopLeftTabList[i].Transform, i < args.Length);
            if (i < args.Length)
            {
                TopLeftTabList[i].SetData(i, args[i].name, OnClickTopLeftTab, args[i].showAction);
                AddStretchInfo(args[i].stretchElement);
            }
            else
            {
                TopLeftTabList[i].SetData(-1, "", null!, null!);
            }
        }
        if (args.Length > 0)
        {
            OnClickTopLeftTab(0);
        }
    }

    public void OnClickTopLeftTab(int index)
    {
        for (var i = 0; i < TopLeftTabList.Length; i++)
        {
            TopLeftTabList[i].SetClickState(i == index);
        }
    }

    public void OnClickTabsStretch(SceneObject go)
    {
        isTabsStretchOut = !isTabsStretchOut;
        TopLeftTabsBtnLeftImage.SetActive(isTabsStretchOut);
        TopLeftTabsBtnRightImage.SetActive(!isTabsStretchOut);
        foreach (var (panel, rest) in stretchInfo.Where(entry => entry.Key))
        {
            panel.MoveTo(isTabsStretchOut ? rest : rest + StretchOffset, SlideTime);
        }
    }

    /// <summary>Everything is back at its place, and only the tabs themselves slide.</summary>
    private void ResetStretchInfo()
    {
        foreach (var (panel, rest) in stretchInfo.Where(entry => entry.Key))
        {
            panel.Reset(false, false);
            panel.Transform.LocalPosition = rest;
        }
        stretchInfo.Clear();
        Array.ForEach(TopLeftTabList, tab => AddStretchInfo(tab.SceneObject));
    }

    private void AddStretchInfo(SceneObject? element)
    {
        if (element == null)
        {
            return;
        }
        var panel = XUtility.AddMissingComponent<BaseTweenPostion>(element);
        stretchInfo.TryAdd(panel, element.Transform.LocalPosition);
    }
}
