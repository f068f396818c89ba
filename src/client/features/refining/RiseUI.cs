namespace Game;

/// <summary>Refining of the body: a page for each stage that is open, and what all its points give.</summary>
public class RiseUI : UIBase<RiseUI>
{
    private const int Title = 110018;
    private const int AboutText = 70999;
    private const int DoneText = 530203;
    private const int LevelText = 70998;
    private const float SlideTime = 0.3f;

    private ListPool pages = null!;
    private ScrollRectCustom scroll = null!;

    /// <summary>Of the page in view, from 1 on.</summary>
    private int stage = 1;
    private float hiddenX;
    private bool isOut;

    /// <summary>A point is being lit: until then nothing else begins, and nobody leaves.</summary>
    private bool isBusy;

    private static CharacterManager Manager => CharacterManager.Instance;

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
            if (!isBusy)
            {
                LinkNavigationManager.OpenInFrontOfTown("RiseGoodsUI");
            }
        });
    }

    protected override void AddListeners()
    {
        Listen<int, bool>(EventNames.UpdateRiseItem, (_, _) => isBusy = true);
        Listen<int>(EventNames.UpdateRiseUIPoint, OnUpdateRiseUIPoint);
        Listen(EventNames.UpdateRiseUI, Refresh);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, "", () =>
        {
            if (!isBusy)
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
        isBusy = false;
        pages.Create(Manager.Stage, index => pages.GetItemComponent<RiseItem>(index).UpdateDataActive(index + 1));
        SwitchTips(stage - 1);
        ShowBar();
    }

    /// <summary>Lit now. A stage that is done goes on to shine first, and refreshes the window then.</summary>
    private void OnUpdateRiseUIPoint(int id)
    {
        ShowBar();
        SetText("Sum", Manager.GetAttrText());
        var page = pages.GetItemComponent<RiseItem>(stage - 1);
        page.UpdateLine(id);
        if (!Manager.IsDone(stage))
        {
            Refresh();
        }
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
