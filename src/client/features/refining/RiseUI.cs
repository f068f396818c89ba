using GameData;

namespace Game;

/// <summary>Refining of the body: a page for each stage that is open, and what all its points give.</summary>
public class RiseUI : UIBase<RiseUI>
{
    private const int Title = 110018;
    private const int AboutText = 70999;
    private const int DoneText = 530203;
    private const int LevelText = 70998;
    private const float SlideTime = 0.3f;

    /// <summary>Seconds. An answer that is lost on its way locks nobody in.</summary>
    private const float LongestLighting = 12;

    private ListPool pages = null!;
    private ScrollRectCustom scroll = null!;

    /// <summary>Of the page in view, from 1 on.</summary>
    private int stage = 1;
    private float hiddenX;
    private bool isOut;

    private float busyUntil;

    private static CharacterManager Manager => CharacterManager.Instance;

    /// <summary>A point is being lit: until then nothing else begins, and nobody leaves.</summary>
    private bool IsBusy => FrameClock.UnscaledTime < busyUntil;

    protected override void InitUI()
    {
        base.InitUI();
        pages = FindComponent<ListPool>("Grid");
        scroll = FindComponent<ScrollRectCustom>("Content");
        scroll.OnPageChanged += SwitchTips;
        scroll.OnHasBuilt += () => scroll.Move2Page(Manager.Stage - 1, true);
        SetText("Desc", Words.Of(AboutText));
        hiddenX = FindComponent<RectTransform>("Right").AnchoredPosition.X;
        On("left", () => scroll.Move2Previous());
        On("right", () => scroll.Move2Next());
        On("Handle", SlideAttributes);
        On("addButton", () =>
        {
            if (!IsBusy)
            {
                LinkNavigationManager.OpenInFrontOfTown("RiseGoodsUI");
            }
        });
    }

    protected override void AddListeners()
    {
        Listen<int, bool>(EventNames.UpdateRiseItem, (_, _) => busyUntil = FrameClock.UnscaledTime + LongestLighting);
        Listen<int>(EventNames.UpdateRiseUIPoint, OnUpdateRiseUIPoint);
        Listen(EventNames.UpdateRiseUI, () =>
        {
            Refresh();
            ShowPart("guide", Manager.Stage > stage);
        });
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, "", () =>
        {
            if (!IsBusy)
            {
                Close();
            }
        });
        stage = Math.Max(1, Manager.Stage);
        Refresh();
        scroll.Move2Page(stage - 1, true);
    }

    private void Refresh()
    {
        busyUntil = 0;
        pages.Create(Manager.Stage, index => pages.GetItemComponent<RiseItem>(index).UpdateDataActive(index + 1));
        SwitchTips(stage - 1);
        ShowBar();
    }

    /// <summary>Lit now, maybe on another page than the one in view. A stage that is done shines first, and the window is filled anew then.</summary>
    private void OnUpdateRiseUIPoint(int id)
    {
        var lit = GameTables.Instance.Row<LianTiShuXing>(id)?.stage ?? 0;
        if (!isVisible || lit == 0 || !Manager.IsDone(lit))
        {
            Refresh();
            return;
        }
        ShowBar();
        var page = pages.GetItemComponent<RiseItem>(lit - 1);
        page.UpdateLine(id);
        page.StartAllAnim();
    }

    private void ShowBar()
    {
        var whole = Manager.GetStageRiseValue();
        SetText("sum", $"{Manager.CurExp}/{whole}");
        FindComponent<Image>("Fill").FillAmount = whole > 0 ? (float)Manager.CurExp / whole : 0;
    }

    private void SwitchTips(int page)
    {
        stage = page + 1;
        var row = CharacterManager.GetRiseDataTpl(stage);
        var isTooEarly = EntityWorld.Instance.EntSelf?.Lv < row?.minLv;
        var isDone = Manager.IsDone(stage);
        ShowPart("Down", !isDone && !isTooEarly);
        SetText("tips", isDone ? Words.Of(DoneText) : isTooEarly ? Words.Of(LevelText, row!.minLv) : "");
        SetText("ItemTitle", Words.Of(row?.desc ?? 0));
        ShowPart("guide", false);
        ShowPart("left", page > 0);
        ShowPart("right", stage < Manager.Stage);
        SetText("Sum", Manager.GetAttrText());
    }

    private void SlideAttributes()
    {
        isOut = !isOut;
        var panel = FindComponent<RectTransform>("Right");
        StartRoutine(Auto.MoveToAnchoredPosition(panel, new Vector2(isOut ? 0 : hiddenX, panel.AnchoredPosition.Y), SlideTime, isOut ? EaseType.BackOut : EaseType.BackIn));
    }
}
