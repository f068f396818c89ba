using GameData;

namespace Game;

/// <summary>A way to an item, and whether the player can go it now.</summary>
public class EquipFromItem : BaseUIBehaviour
{
    private const string Digits = "font_vip_";

    public static bool CanShow(DLuJingShuXing way)
    {
        var isThere = way.type != SourceReferenceUI.Stage || DataReader<ZhuXianPeiZhi>.Contains(SourceReferenceUI.StageOf(way));
        if (!isThere)
        {
            Log.Error("获取途径副本失败：Id =" + way.id);
        }
        return isThere;
    }

    public void Show(DLuJingShuXing way, Action<int> go)
    {
        SetUITextContentIfExist(FindComponent<Text>("TextTitle"), way.name);
        SetUITextContentIfExist(FindComponent<Text>("TextContent"), way.desc);
        ResourceManager.SetIconSprite(FindComponent<Image>("ImageIcon"), way.icon);
        GetComponent<ButtonCustom>()!.onClickCustom = _ => go(way.id);
        var (isOpen, level) = SourceReferenceUI.CheckIsOpen(way.systemOpenID);
        var isLocked = false;
        if (way.type == SourceReferenceUI.Stage)
        {
            var stage = SourceReferenceUI.StageOf(way);
            level = DataReader<ZhuXianPeiZhi>.Get(stage)?.minLv ?? 0;
            isOpen = !(EntityWorld.Instance.EntSelf?.Lv < level);
            isLocked = isOpen && DungeonManager.Instance.CheckLock(stage).ISLock;
        }
        var isForSale = way.type == SourceReferenceUI.BuyGold;
        ShowPart("ImageNotOpen", isLocked);
        ShowPart("ImageBuy", isOpen && isForSale);
        ShowPart("ImageGo", isOpen && !isLocked && !isForSale);
        ShowPart("LevelOpen", !isOpen);
        UIUtils.ShowImageText(FindTransform("ImageNum"), level, Digits);
    }
}
