/*
 * Shows a list of ButtonInfoData as a row of tabs and hides itself after a press.
 * ShowPopButtonTabs hides the old tabs, takes one tab per entry from GetTab, names it, and lets
 * SetPositions lay out the row. Naming has to come before the layout, because SetName measures the
 * width that the positions add up. Tabs are kept in the list and reused by index, so a shorter
 * list leaves the rest hidden.
 */
namespace Game;

/// <summary>A strip of tabs side by side.</summary>
public class PopButtonTabsView : UIBase
{
    private const float Frame = 30;
    private const float Height = 60;

    /// <summary>Where the first tab begins.</summary>
    public static float Offset;

    private static PopButtonTabsView m_Instance;

    private readonly List<PopButtonTab> m_listPopButtonTab = [];
    private Transform m_tranButtonTabs;
    private RectTransform m_rtranButtonTabsBackground;

    /// <summary>
    /// Reading this opens the strip when there is no instance yet.
    /// </summary>
    public static PopButtonTabsView Instance
    {
        get
        {
            if (m_Instance == null)
            {
                m_Instance = (PopButtonTabsView)UIManagerControl.Instance.OpenUI("PopButtonTabs", UINodesManager.MiddleUIRoot, false, UIType.NonPush)!;
            }
            return m_Instance!;
        }
    }

    public void ShowPopButtonTabs(List<ButtonInfoData> buttons)
    {
        HideButtons();
        if (buttons == null)
        {
            return;
        }
        for (var i = 0; i < buttons.Count; i++)
        {
            var data = buttons[i];
            var tab = GetTab(i);
            tab.SceneObject.SetActive(true);
            tab.SetIndex(i);
            tab.SetName(data.buttonName);
            // Each pass has its own data, so each tab keeps its own action. The action runs before
            // the strip hides, the reverse of the order in PopButtonsViewModel.
            tab.SetCallBack(() =>
            {
                data.onCall?.Invoke();
                if (this != null)
                {
                    Show(false);
                }
            });
        }
        SetPositions(buttons.Count);
    }

    public void HideButtons() => m_listPopButtonTab.ForEach(static tab => tab.SceneObject.SetActive(false));

    public void SetPositions(int num)
    {
        num = Math.Min(num, m_listPopButtonTab.Count);
        for (var i = 0; i < num; i++)
        {
            var tab = m_listPopButtonTab[i].Transform;
            // A tab starts where the ones before it end. With widths 100, 80 and 120 and Offset 0
            // they stand at 0, 100 and 180, and the background becomes 300 + 30 wide.
            tab.LocalPosition = new Vector3(CalLengthsZero2DstIndex(i - 1) + Offset, tab.LocalPosition.Y, 0);
        }
        m_rtranButtonTabsBackground.SizeDelta = new Vector2(CalLengthsZero2DstIndex(num - 1) + Frame, Height);
    }

    /// <summary>The length of the tabs up to this one.</summary>
    public float CalLengthsZero2DstIndex(int dstIndex) => m_listPopButtonTab.Take(dstIndex + 1).Sum(static tab => tab.WidthLength);

    protected override void InitUI()
    {
        base.InitUI();
        m_tranButtonTabs = FindTransform("ButtonTabs");
        m_rtranButtonTabsBackground = FindComponent<RectTransform>("ButtonTabsBackground");
    }

    private PopButtonTab GetTab(int index)
    {
        // Makes at most one tab, so indexes have to be asked for in rising order from 0.
        if (index == m_listPopButtonTab.Count)
        {
            var made = ResourceManager.GetInstantiate2Prefab("PopButtonTab")!;
            ViewTools.SetParent(m_tranButtonTabs, made, true, "PopButtonTab" + index);
            m_listPopButtonTab.Add(made.AddComponent<PopButtonTab>());
        }
        return m_listPopButtonTab[index];
    }
}
