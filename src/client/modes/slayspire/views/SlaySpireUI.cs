using Package;

namespace Game;

/// <summary>
/// The tower: its floors at the left, from the player's own down to the first, and the doors of the chosen one. All that the
/// player wants of it goes to <see cref="SlaySpirePresenter"/>.
/// </summary>
public class SlaySpireUI : UIBase<SlaySpireUI>
{
    // Which of the remaining times has changed.
    public const int ProphesyKind = 1;
    public const int ChallengeKind = 2;

    private const int Title = 780000;
    private const int LockedText = 205000001;
    private const int ProphesyText = 205000002;
    private const int ChallengeText = 205000003;
    private const int FirstPassText = 205000004;
    private const int FastPassText = 205000005;
    private const int OreText = 19051723;

    /// <summary>Milliseconds.</summary>
    private const uint LongestWait = 1000;

    /// <summary>Of a floor's entry in the list.</summary>
    private const float FloorHeight = 69;

    private readonly List<LevelItem> m_LevelItemList = [];
    private ScrollRectCustom m_ScrollRect;
    private RectTransform m_LevelListRect;
    private RectTransform m_UpImage;
    private ListPool m_DoorListPool;
    private LevelItem m_Select;
    private SlaySpirePresenter? m_SlaySpirePresenter;

    /// <summary>A locked floor can't be looked at.</summary>
    public void OnClickLevelItem(int id)
    {
        if (id > SlaySpireManager.Instance.CurrentLevel)
        {
            Toast.Show(LockedText);
            return;
        }
        m_ScrollRect.Move2Page(SlaySpireManager.Instance.CurrentLevel - id, false);
    }

    /// <summary>Floors above the player's stand out of the list, where nobody can scroll to them.</summary>
    public void UpdateScrollVerticalSize(int currentlevel) =>
        m_LevelListRect.SizeDelta = m_LevelListRect.SizeDelta with { Y = currentlevel * FloorHeight };

    public void UpdateTimes(int type, int times)
    {
        switch (type)
        {
            case ProphesyKind:
                SetText("proLabel", Words.Of(ProphesyText, times));
                break;
            case ChallengeKind:
                SetText("chaLabel", Words.Of(ChallengeText, times));
                break;
        }
    }

    public void SetOreShow(bool isShow, int level)
    {
        ShowPart("FX", isShow);
        SetText("FXfont5", Words.Of(OreText, level));
    }

    public void UpdateFirstPassInfo(FirstPassInfo? info, int level)
    {
        ShowPart("FirstPass", info != null);
        if (info != null)
        {
            SetText("FirstPassTitle", Words.Of(FirstPassText, level));
            SetText("FirstPassName", info.roleName);
        }
    }

    public void UpdateFastPassInfo(FastPassInfo? info, int level)
    {
        ShowPart("FastPass", info != null);
        if (info != null)
        {
            SetText("FastPassTitle", Words.Of(FastPassText, level));
            SetText("FastPassName", info.roleName);
            SetText("FastTime", TimeConverter.GetTime(info.passTime, TimeFormat.HHMMSS));
        }
    }

    public void UpdateSelect(int id)
    {
        if (m_LevelItemList.Find(item => item.IsLevel(id)) is { } floor)
        {
            m_Select.SetItem(id, floor.ItemState, null);
        }
    }

    public void UpdateLevelItemState(int currentLevel) => m_LevelItemList.ForEach(item => item.UpdateState(currentLevel));

    public void ShowPassLevel(bool ispass) => ShowPart("PassImg", ispass);

    public void CreateDoors(List<PredictDoorInfo> doorInfos, PreviewDoor?[] previewDoors)
    {
        Array.Clear(previewDoors);
        m_DoorListPool.Create(Math.Min(doorInfos.Count, previewDoors.Length), index =>
        {
            var door = previewDoors[index] = m_DoorListPool.GetItemComponent<PreviewDoor>(index);
            door.SetDoor(index, doorInfos[index], OnClickDoorLeft, OnClickDoorRight);
        });
    }

    /// <summary>An entry for each floor up to this one, the highest first.</summary>
    public void CreateLevels(int count)
    {
        while (m_LevelItemList.Count < count)
        {
            m_LevelItemList.Add(CreateLevelItem(m_LevelItemList.Count + 1));
        }
        while (m_LevelItemList.Count > count)
        {
            SceneObject.Destroy(m_LevelItemList[^1].SceneObject);
            m_LevelItemList.RemoveAt(m_LevelItemList.Count - 1);
        }
        Place(m_UpImage, count);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_ScrollRect = FindComponent<ScrollRectCustom>("PanelLeft");
        m_ScrollRect.OnPageChanged = page => m_SlaySpirePresenter?.OnSelected(page);
        m_LevelListRect = FindComponent<RectTransform>("LevelList");
        m_UpImage = FindComponent<RectTransform>("UpBgImg");
        m_DoorListPool = FindComponent<ListPool>("DoorGrid");
        m_Select = FindComponent<LevelItem>("SelectRoot");
        On("HelpBtn", SlaySpirePresenter.OnClickHelpBtn);
        On("ChaRankBtn", SlaySpirePresenter.OnClickChanRankBtn);
        On("RewardBtn", SlaySpirePresenter.OnClickRewardBtn);
        On("CheckDigOreBtn", SlaySpirePresenter.OnClickDigOre);
        On("ResetSpire", SlaySpirePresenter.OnClickResetSpire);
    }

    /// <summary>Each showing asks the server anew: others climb and plunder, too.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        WaitUI.OpenUI(LongestWait);
        m_SlaySpirePresenter?.ReleaseSelf();
        m_SlaySpirePresenter = new SlaySpirePresenter(
            this, FindComponent<SpireBuffs>("SpireBuffs"), FindComponent<SpireBuffs>("SpireDeBuffs"), FindComponent<SlayPlayerInfo>("HeadInfo"));
        m_SlaySpirePresenter.OnLoadEnd();
        m_ScrollRect.OnHasBuilt = () =>
        {
            m_ScrollRect.OnHasBuilt = null;
            OnClickLevelItem(SlaySpireManager.Instance.CurrentLevel);
        };
    }

    protected override void OnDisable()
    {
        m_SlaySpirePresenter?.ReleaseSelf();
        m_SlaySpirePresenter = null;
        base.OnDisable();
    }

    private LevelItem CreateLevelItem(int id)
    {
        var entry = ResourceManager.GetInstantiate2Prefab(nameof(LevelItem))!;
        entry.Name = id.ToString();
        ViewTools.SetParent(m_LevelListRect, entry, false);
        entry.Transform.SetAsFirstSibling();
        Place((RectTransform)entry.Transform, id - 1);
        var item = entry.GetComponent<LevelItem>()!;
        item.SetItem(id, LevelItem.State.Lock, OnClickLevelItem);
        return item;
    }

    /// <summary>On top of so many floors. The list grows upwards from the ground.</summary>
    private static void Place(RectTransform part, int floors)
    {
        part.AnchorMin = part.AnchorMax = part.Pivot = new Vector2(0.5f, 0);
        part.AnchoredPosition = new Vector2(0, floors * FloorHeight);
    }

    private void OnClickDoorLeft(int id, PreviewDoor.DoorState state) => m_SlaySpirePresenter?.OnClickDoorLeftBtn(id, state);

    private void OnClickDoorRight(int id, PreviewDoor.DoorState state) => m_SlaySpirePresenter?.OnClickDoorRightBtn(id, state);
}
