using GameData;
using Package;

namespace Game;

/// <summary>A cell to choose by: a pet, a gem, a material or a piece of equipment. Its owner hears the taps and says what is chosen.</summary>
public class PetID : BaseUIBehaviour, IChoice
{
    private Image petFrame;
    private SelectImgType currentSelectType;

    /// <summary>How the chosen one is marked.</summary>
    public enum SelectImgType
    {
        Check = 0,
        HighLight = 1,
    }

    public int ItemID { get; private set; }

    /// <summary>Of one piece; 0 for other things.</summary>
    public long EquipID { get; private set; }

    /// <summary>For the owner to remember whom it shows.</summary>
    public PetInfo? petInfo { get; set; }

    public bool Selected
    {
        get;
        set
        {
            field = value;
            ShowPart(currentSelectType == SelectImgType.Check ? "ImageSelect" : "ImageSelect2", value);
        }
    }

    private ItemCell Cell => field ??= GetComponentInChildren<ItemCell>(true)!;

    public void SetItem(Pet? row, PetInfo info)
    {
        if (row != null)
        {
            ResourceManager.SetSprite(Cell.frame, PetManager.GetPetFrame01(info.star));
            ResourceManager.SetSprite(Cell.icon, PetManagerBase.GetSelfPetIcon2(row));
            ShowPetFrame(PetManager.GetPetFrame02(info.star));
        }
    }

    /// <param name="count">0 for none to be told</param>
    public void SetGemIcon(int itemID, int count)
    {
        ResetSelectImg(SelectImgType.HighLight);
        ShowThing(itemID, count > 0 ? count : null);
    }

    /// <summary>With how many of it the player has.</summary>
    public void SetItemData(int itemID) => ShowThing(itemID, BackpackManager.Instance.OnGetGoodCount(itemID));

    public void SetEquipItemData(int itemID, long equipID, SelectImgType selectType)
    {
        ResetSelectImg(selectType);
        ShowThing(itemID, null);
        EquipID = equipID;
        Cell.ShowMarks(EquipGlobal.GetExcellentAttrsCountByColor(equipID, 1));
        var piece = EquipGlobal.GetEquipSimpleInfoByEquipID(equipID);
        SetImageBinding(piece is { binding: true });
        if (piece is { suitId: > 0 } && EquipGlobal.GetEquipForgeCfgData(equipID) is { } suit)
        {
            ResourceManager.SetIconSprite(Cell.frame, suit.frame);
        }
    }

    public void ResetSelectImg(SelectImgType type)
    {
        ShowPart("ImageSelect", false);
        ShowPart("ImageSelect2", false);
        currentSelectType = type;
    }

    public void ShowLimit(bool isShow) => ShowPart("ImageLimit", isShow);

    public void SetRecommend(bool isShow) => ShowPart("ImageRecommend", isShow);

    public void SetImageBinding(bool isShow) => ShowPart("ImageBinding", isShow);

    public void SetItemFrameMask() => ShowPart("FrameMask", true);

    protected override void InitUI() => petFrame = FindComponent<Image>("ImageFramePet");

    /// <param name="count">null for none</param>
    private void ShowThing(int itemID, long? count)
    {
        AwakeBase(Foundation.Core.Databinding.BindingContext.BindingContextMode.None, false);
        (ItemID, EquipID) = (itemID, 0);
        Cell.Show(itemID);
        Cell.count.Content = count?.ToString() ?? "";
        ShowPetFrame(ResourceManagerBase.GetNullSprite());
    }

    private void ShowPetFrame(SpriteRenderer? frame) => ResourceManager.SetSprite(petFrame, frame);
}
