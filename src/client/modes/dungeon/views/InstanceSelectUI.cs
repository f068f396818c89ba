using GameData;
using Package;

namespace Game;

/// <summary>The map of the story: a chapter with its stages, and the way to the chapters beside it.</summary>
public partial class InstanceSelectUI : UIBase<InstanceSelectUI>
{
    private const int Title = 110036;
    private const int FirstChapterText = 530360;
    private const int UnfinishedText = 505098;
    private const int ChapterLevelText = 505086;
    private const string ChapterLimit = "chapter_show";

    private static readonly DungeonType.ENUM[] Kinds = [DungeonType.ENUM.Normal, DungeonType.ENUM.Elite, DungeonType.ENUM.Team];

    // They outlive the view, which comes back where it was left.
    private static DungeonType.ENUM currentDungeonType = DungeonType.ENUM.Normal;
    private static int currentShowChapter = 1;

    private readonly Dictionary<DungeonType.ENUM, int> lastChapters = [];
    private ListPool stages;

    private static List<ChapterInfo> Chapters => DungeonManager.Instance.GetDataByInstanceType((int)currentDungeonType)!;

    private static ChapterInfo? CurrentChapter => Chapters.ElementAtOrDefault(currentShowChapter - 1);

    private static bool HasChapterBefore => currentShowChapter > DungeonManager.Instance.chapterStart;

    public void RefreshUI() => RefreshUI(currentShowChapter, currentDungeonType);

    public void RefreshUIByInstanceID(int instanceID)
    {
        if (InstanceManagerUI.FindChapter(instanceID) is { } chapter)
        {
            RefreshUI(chapter.chapterOrder, (DungeonType.ENUM)chapter.chapterType);
        }
    }

    /// <param name="chapter">its place among those of its kind; it shows as soon as its boxes are known</param>
    public void RefreshUI(int chapter, DungeonType.ENUM dungeonType) => BoxRewardManager.Instance.GetChapterAward(chapter, (int)dungeonType, () =>
    {
        if (DungeonManager.Instance.GetDataByInstanceType((int)dungeonType)?.ElementAtOrDefault(chapter - 1) == null)
        {
            return;
        }
        (currentShowChapter, currentDungeonType) = (chapter, dungeonType);
        lastChapters[dungeonType] = chapter;
        ShowTabs();
        ShowStages();
        ShowBox();
        ShowArrows();
        ShowIslands();
    });

    protected override void InitUI()
    {
        base.InitUI();
        stages = FindComponent<ListPool>("InstancesLayout");
        FindComponent<ButtonCustom>("BtnNormal").onClickCustom = _ => OpenKind(DungeonType.ENUM.Normal);
        FindComponent<ButtonCustom>("BtnElite").onClickCustom = static _ => InstanceManagerUI.OpenEliteDungeonUI();
        FindComponent<ButtonCustom>("BtnMulti").onClickCustom = _ => OpenKind(DungeonType.ENUM.Team);
        FindComponent<ButtonCustom>("BtnLastChapter").onClickCustom = _ => ShowChapterBefore();
        FindComponent<ButtonCustom>("BtnNextChapter").onClickCustom = _ => ShowNextChapter();
        FindComponent<ButtonCustom>("BtnBoxReward").onClickCustom = _ => OnClickBtnBoxReward();
        ListenToSwipes();
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetChapterAwardChangeNty, () =>
        {
            ShowTabs();
            ShowBox();
            ShowArrows();
        });
        Listen(DungeonManagerEvent.InstanceDataHaveChange, RefreshUI);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        lockBtnBoxReward = false;
        RefreshUI();
    }

    private static ZhuXianZhangJiePeiZhi? FindChapter(int order, DungeonType.ENUM type) =>
        DataReader<ZhuXianZhangJiePeiZhi>.DataList.Find(row => row.chapterOrder == order && row.chapterType == (int)type);

    /// <summary>A tab for each kind that has chapters. Those of the elite have a view of their own.</summary>
    private void ShowTabs()
    {
        foreach (var (name, kind) in new[] { "BtnNormal", "BtnElite", "BtnMulti" }.Zip(Kinds))
        {
            var tab = FindTransform(name);
            tab.SceneObject.SetActive(FindChapter(DungeonManager.Instance.chapterStart, kind) != null);
            tab.Find("Cm")!.SceneObject.SetActive(kind == currentDungeonType);
        }
        FindTransform("NormalBadge").SceneObject.SetActive(BoxRewardManager.Instance.CheckNormalDungeonBadge());
        FindTransform("EliteBadge").SceneObject.SetActive(BoxRewardManager.Instance.CheckEliteDungeonBadge());
    }

    private void OpenKind(DungeonType.ENUM kind)
    {
        if (kind == currentDungeonType)
        {
            return;
        }
        if (DungeonManager.Instance.GetDataByInstanceType((int)kind) is { Count: > 0 })
        {
            var last = DungeonManager.Instance.GetTheLastInstaceID((InstanceType)kind);
            RefreshUI(lastChapters.TryGetValue(kind, out var chapter) ? chapter : OrderOf(last), kind);
        }
        else
        {
            InstanceManagerUI.Load(kind, () => OpenKind(kind));
        }
    }

    private static int OrderOf(int stage) => InstanceManagerUI.FindChapter(stage)?.chapterOrder ?? 1;

    private void ShowStages()
    {
        var words = Words.Of(FindChapter(currentShowChapter, currentDungeonType)!.chapterName).Split(' ', 2);
        FindComponent<Text>("TextChapterTitle").Content = words.Length < 2 ? words[0] : $"{words[1]}<size=25>({words[0]})</size>";
        var shown = CurrentChapter!.dungeons
            .Select(dungeon => (Dungeon: dungeon, Row: DataReader<ZhuXianPeiZhi>.Get(dungeon.dungeonId)!))
            .Where(stage => stage.Row != null)
            .OrderBy(stage => stage.Row.instance)
            .ToList();
        stages.Create(shown.Count, index => stages.GetItemComponent<InstancesLayoutItem>(index).RefreshUI(
            shown[index].Row, DungeonManager.Instance.CheckLock(shown[index].Row.id).ISLock, index, shown[index].Dungeon.star, OnClickStage));
    }

    private void OnClickStage(int stage)
    {
        if (DungeonManager.Instance.CheckLock(stage) is { ISLock: true, LockReason: var reason })
        {
            Toast.Show(reason);
        }
        else if (currentDungeonType != DungeonType.ENUM.Team)
        {
            InstanceManagerUI.InstanceID = stage;
            InstanceManagerUI.OpenDetail(stage);
        }
    }

    /// <summary>Off where there is nothing to go to.</summary>
    private void ShowArrows()
    {
        var isShown = !HasChapterBefore || currentShowChapter < GlobalNumbers.Get(ChapterLimit);
        SetArrow("BtnLastChapter", HasChapterBefore, order => order < currentShowChapter);
        SetArrow("BtnNextChapter", isShown && FindChapter(currentShowChapter + 1, currentDungeonType) != null, order => order > currentShowChapter);
    }

    /// <param name="isBeyond">which chapters lie that way: a mark says that one of them has a box to open</param>
    private void SetArrow(string name, bool isOn, Predicate<int> isBeyond)
    {
        var arrow = FindComponent<ButtonCustom>(name);
        arrow.Enabled = isOn;
        ImageColorMgr.SetImageColor(arrow.GetComponent<Image>(), !isOn);
        FindTransform(name + "Badge").SceneObject.SetActive(
            DataReader<ZhuXianZhangJiePeiZhi>.DataList.Exists(row => row.chapterType == (int)currentDungeonType && isBeyond(row.chapterOrder) && HasBoxToOpen(row)));
    }

    private void ShowChapterBefore()
    {
        if (HasChapterBefore)
        {
            RefreshUI(currentShowChapter - 1, currentDungeonType);
        }
        else
        {
            Toast.Show(FirstChapterText);
        }
    }

    private void ShowNextChapter()
    {
        if (!CheckCanNextChapter() || FindChapter(currentShowChapter + 1, currentDungeonType) is not { } next)
        {
            return;
        }
        if (Chapters.Exists(chapter => chapter.chapterId == next.id))
        {
            RefreshUI(next.chapterOrder, currentDungeonType);
        }
        else
        {
            DungeonManager.Instance.SendGetDungeonDataReq(next.id, currentDungeonType, () => RefreshUI(next.chapterOrder, currentDungeonType));
        }
    }

    private static bool CheckCanNextChapter()
    {
        if (CurrentChapter is not { } chapter || chapter.dungeons.Exists(dungeon => !dungeon.clearance))
        {
            Toast.Show(UnfinishedText);
            return false;
        }
        if (FindChapter(currentShowChapter + 1, currentDungeonType) is { chapterLv: var level } && EntityWorld.Instance.EntSelf?.Lv < level)
        {
            Toast.Show(Words.Of(ChapterLevelText).Replace("{s1}", level.ToString()));
            return false;
        }
        return true;
    }
}
