using GameData;

namespace Game;

/// <summary>A small card that proposes one thing: what it is, a button to do it and, where it may be refused, one to close it.</summary>
public class EquipRecommendItem : BaseUIBehaviour
{
    public const int UsualDepth = 2000;

    private const string Template = nameof(EquipRecommendItem);
    private const int EquipmentTab = 2;
    private const int Marks = 3;

    private Text titleText;
    private Text itemNameText;
    private Text fightingText;
    private Text btnNameText;
    private Text itemStepText;
    private Image m_imageFrame;
    private Image m_imageIcon;
    private Transform excellentTrans;
    private Action? BtnCallBackAction;
    private Action? BtnCloseCallBack;
    private int equipFxID;
    private int m_itemID;
    private int showUIDepth;

    public string ItemNameContent { get => itemNameText.Content; set => itemNameText.Content = value; }

    public string FightingContent { get => fightingText.Content; set => fightingText.Content = value; }

    public bool FightingRegionActive
    {
        get => FindTransform("FightingRegion").SceneObject.ActiveSelf;
        set => Utils.SetTransformZOn(FindTransform("FightingRegion"), value);
    }

    /// <summary>One behind another card shows its edge only.</summary>
    public bool IsInFront { set => ShowPart("Face", value); }

    /// <summary>Lays a new card. Null where there is no template.</summary>
    public static EquipRecommendItem? Add(Transform region, string name)
    {
        if (ResourceManager.GetInstantiate2Prefab(Template) is not { } card)
        {
            return null;
        }
        card.Name = name;
        ViewTools.SetParent(region, card, true);
        return card.GetComponent<EquipRecommendItem>();
    }

    /// <summary>Takes the region's card again, if it has had one of this name.</summary>
    public static EquipRecommendItem? FindOrAdd(Transform region, string name)
    {
        if (region.Find(name) is not { } card)
        {
            return Add(region, name);
        }
        card.SceneObject.SetActive(true);
        return card.GetComponent<EquipRecommendItem>();
    }

    /// <summary>Proposes an item.</summary>
    /// <param name="BtnCallBack">null keeps the one before</param>
    public void UpdateUIData(int itemCfgID, string titleName, string btnName, Action? BtnCallBack, bool showCloseBtn, Action? closeCallBack, int depth)
    {
        DropEffect();
        if (GameTables.Instance.Row<Items>(itemCfgID) is not { } item)
        {
            Log.Info("item == null  itemID = " + itemCfgID);
            return;
        }
        (m_itemID, showUIDepth) = (itemCfgID, depth);
        var isEquipment = item.tab == EquipmentTab;
        GameDataUtils.SetItem(item, m_imageFrame, m_imageIcon);
        Utils.SetTransformZOn(FindTransform("ItemStep"), item.step > 0);
        itemStepText.Content = Words.Of(505023, item.step);
        FightingRegionActive = isEquipment;
        if (isEquipment)
        {
            Raise("ItemStep", "ExcellentAttrIconList", "ImageBinding");
        }
        Fill(titleName, GameDataUtils.GetItemName(itemCfgID, true), btnName, BtnCallBack ?? BtnCallBackAction, closeCallBack, showCloseBtn);
    }

    /// <summary>Proposes something that has a picture.</summary>
    public void UpdateUIData(
        int iconID, string titleName, string itemName, string btnName, Action? BtnCallBack, Action? closeCallBack, bool showCloseBtn, int depth) =>
        UpdateUIData(iconID, 1, titleName, itemName, btnName, BtnCallBack, closeCallBack, showCloseBtn, depth);

    /// <param name="iconColor">the quality of its frame</param>
    public void UpdateUIData(
        int iconID, int iconColor, string titleName, string itemName, string btnName, Action? BtnCallBack, Action? closeCallBack, bool showCloseBtn, int depth)
    {
        showUIDepth = depth;
        ResourceManager.SetSprite(m_imageFrame, GameDataUtils.GetItemFrameByColor(iconColor));
        ResourceManager.SetSprite(m_imageIcon, GameDataUtils.GetIcon(iconID));
        Utils.SetTransformZOn(FindTransform("ItemStep"), false);
        Utils.SetTransformZOn(excellentTrans, false);
        FightingRegionActive = false;
        Fill(titleName, itemName, btnName, BtnCallBack, closeCallBack, showCloseBtn);
    }

    /// <summary>How many of its attributes are as good as they can be.</summary>
    public void SetExcellentCount(int count)
    {
        Utils.SetTransformZOn(excellentTrans, count > 0);
        for (var i = 1; i <= Marks; i++)
        {
            Utils.SetTransformZOn(excellentTrans.Find("Image" + i), i <= count);
        }
        DropEffect();
        equipFxID = EquipGlobal.GetEquipIconFX(m_itemID, count, m_imageIcon.Transform, Template, showUIDepth);
    }

    public void SetEquipBinding(bool show) => Utils.SetTransformZOn(FindTransform("ImageBinding"), show);

    public void OnClickClose(SceneObject go)
    {
        DropEffect();
        SceneObject.SetActive(false);
        TownUI.Instance?.Settle();
    }

    protected override void InitUI()
    {
        titleText = FindComponent<Text>("TitleText");
        itemNameText = FindComponent<Text>("ItemName");
        fightingText = FindComponent<Text>("Fighting");
        btnNameText = FindComponent<Text>("BtnNameText");
        itemStepText = FindComponent<Text>("ItemStepText");
        m_imageFrame = FindComponent<Image>("ImageFrame");
        m_imageIcon = FindComponent<Image>("ImageIcon");
        excellentTrans = FindTransform("ExcellentAttrIconList");
        Utils.SetTransformZOn(excellentTrans, false);
        SetUITextContentIfExist("FightingName", 530271);
        FindComponent<ButtonCustom>("BtnReplace").onClickCustom = OnClickReplace;
        FindComponent<ButtonCustom>("CloseBtn").onClickCustom = OnCloseBtn;
    }

    private void Fill(string title, string name, string button, Action? action, Action? close, bool showCloseBtn)
    {
        (titleText.Content, itemNameText.Content, btnNameText.Content) = (title, name, button);
        (BtnCallBackAction, BtnCloseCallBack) = (action, close);
        Utils.SetTransformZOn(FindTransform("CloseBtn"), showCloseBtn);
        GuideManager.Instance.CheckQueue(false, false);
    }

    /// <summary>Above the effect of the picture.</summary>
    private void Raise(params ReadOnlySpan<string> parts)
    {
        foreach (var part in parts)
        {
            XUtility.AddMissingComponent<DepthOfUI>(FindTransform(part).SceneObject).SortingOrder = showUIDepth + 1;
        }
    }

    private void DropEffect()
    {
        FXSpineManager.Instance.DeleteSpine(equipFxID, false);
        equipFxID = 0;
    }

    /// <summary>The card is gone first, so that the action may lay the next.</summary>
    private void OnClickReplace(SceneObject go)
    {
        OnClickClose(go);
        BtnCallBackAction?.Invoke();
    }

    private void OnCloseBtn(SceneObject go)
    {
        OnClickClose(go);
        BtnCloseCallBack?.Invoke();
    }
}
