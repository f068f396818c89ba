using Package;

namespace Game;

/// <summary>What several clears of a stage at once have brought: a panel for each, one after another.</summary>
public class InstanceCleanFinishUI : UIBase<InstanceCleanFinishUI>
{
    // Milliseconds.
    private const int BetweenPanels = 1000;
    private const uint BeforeScrolling = 500;

    private ScrollRectCustom scroll;
    private ListPool panels;
    private SceneObject btnFinish;
    private List<List<DropItem>> clears = [];
    private int shown;
    private uint timer;
    private uint scrollTimer;

    /// <param name="listDrops">the last clear first</param>
    public void AddInstanceCleanFinishItems(List<List<DropItem>> listDrops)
    {
        StopTimers();
        panels.Clear();
        (clears, shown) = (listDrops, 0);
        btnFinish.SetActive(clears.Count < 2);
        if (clears.Count > 0)
        {
            timer = TimerHeap.AddTimer(0, BetweenPanels, AddPanel);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        scroll = FindComponent<ScrollRectCustom>("Scroll");
        panels = FindComponent<ListPool>("Content");
        btnFinish = FindTransform("BtnFinish").SceneObject;
        FindComponent<ButtonCustom>("BtnFinish").onClickCustom = _ => Close();
    }

    protected override void OnDisable()
    {
        StopTimers();
        panels.Clear();
        base.OnDisable();
    }

    private void AddPanel()
    {
        shown++;
        panels.Create(shown, index =>
        {
            if (index == shown - 1)
            {
                panels.GetItemComponent<InstanceCleanFinishItem>(index).SetRewardItems(clears[^shown], shown);
            }
        });
        if (shown == clears.Count)
        {
            TimerHeap.DelTimer(timer);
        }
        if (shown > 1)
        {
            scrollTimer = TimerHeap.AddTimer(BeforeScrolling, 0, ShowNewest);
        }
    }

    private void ShowNewest()
    {
        scroll.Move2Last(false);
        btnFinish.SetActive(shown == clears.Count);
    }

    private void StopTimers()
    {
        TimerHeap.DelTimer(timer);
        TimerHeap.DelTimer(scrollTimer);
    }
}
