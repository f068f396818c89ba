using Package;
using EWashType = Game.OrnamentMgrManager.EWashType;

namespace Game;

/// <summary>Further attributes of an ornament. An ordinary wash waits until it is kept, a better one counts at once.</summary>
public class OrnamentWashUI : BaseUIBehaviour
{
    private const int HelpTitle = 295100003;
    private const int HelpText = 295100004;

    private ListPool attributes = null!;

    private static OrnamentMgrManager Manager => OrnamentMgrManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        attributes = FindComponent<ListPool>("WashAttributes");
        On("Btn_wash", static () => Wash(EWashType.ePuTongWash, 1));
        On("Btn_refresh", static () => Wash(EWashType.ePuTongWash, 1));
        On("Btn_highwash", static () => Wash(EWashType.eGaoJiWash, 1));
        On("Btn_highwash2", static () => Wash(EWashType.eGaoJiWash, 10));
        OnSingle("Btn_save", static () => Decide(OrnamentMgrManager.eMagicWashSaveOrGiveUpReqType.Save));
        OnSingle("Btn_giveup", static () => Decide(OrnamentMgrManager.eMagicWashSaveOrGiveUpReqType.GiveUp));
        On("Btn_help", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    protected override void AddListeners()
    {
        Listen(OrnamentMgrManager.EventNames.MagicWashInfoRes, Refresh);
        Listen(OrnamentMgrManager.EventNames.Changed, Refresh);
        Listen(EventNames.OnUpdateGoods, Refresh);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    private static void Wash(EWashType type, int times)
    {
        if (Manager.WashInfo is { washInfo: var wash } info
            && ItemCost.CanPay((type == EWashType.ePuTongWash ? wash.commonItem : wash.seniorItem).Select(cost => (cost.itemId, (long)cost.itemNum * times))))
        {
            Manager.Send_MagicWashReq(info.magicId, type, times);
        }
    }

    private static void Decide(OrnamentMgrManager.eMagicWashSaveOrGiveUpReqType answer) =>
        Manager.Send_MagicWashSaveOrGiveUpReq(Manager.WashInfo!.magicId, answer);

    private void Refresh()
    {
        var wash = Manager.IsCurMagicHad ? Manager.WashInfo?.washInfo : null;
        ShowPart("nomagic", !Manager.IsCurMagicHad);
        ShowPart("Wash", wash != null);
        if (wash is null)
        {
            return;
        }
        var isWaiting = wash.nextAllAttr.Count > 0;
        var isMax = wash.curAllAttr.TrueForAll(static attribute => attribute.attrValue >= attribute.attrMaxValue);
        attributes.Create(wash.curAllAttr.Count, place => attributes.GetItemComponent<OrnamentWashLine>(place).Show(wash.curAllAttr[place], wash.nextAllAttr.ElementAtOrDefault(place)));
        SetText("curFight", wash.curFight.ToString());
        SetText("nextFight", isWaiting ? "→ " + wash.nextFight : "");
        foreach (var button in new[] { "Btn_wash", "Btn_highwash", "Btn_highwash2" })
        {
            ShowPart(button, !isWaiting);
            Enable(button, !isMax);
        }
        ShowPart("Btn_save", isWaiting);
        ShowPart("Btn_refresh", isWaiting);
        ShowPart("Btn_giveup", isWaiting);
        ShowCosts("Common", wash.commonItem);
        ShowCosts("Senior", wash.seniorItem);
    }

    private void ShowCosts(string name, List<MagicWashItem> costs)
    {
        for (var i = 0; i < costs.Count; i++)
        {
            CostItemShow.SetItem(FindTransform(name + (i + 1)).SceneObject, costs[i].itemId, costs[i].itemNum);
        }
    }
}

/// <summary>An attribute as it is, how far it can go, and what a wash would make of it.</summary>
public class OrnamentWashLine : BaseUIBehaviour
{
    public void Show(MagicWashAttr now, MagicWashAttr? next)
    {
        SetText("Name", AttrUtility.GetAttrName(now.attrType));
        SetText("Value", AttrUtility.GetAttrValueDisplay(now.attrType, now.attrValue) + "/" + AttrUtility.GetAttrValueDisplay(now.attrType, now.attrMaxValue));
        var gain = (next?.attrValue ?? now.attrValue) - now.attrValue;
        var words = AttrUtility.GetAttrValueDisplay(now.attrType, Math.Abs(gain));
        SetText("Gain", gain > 0 ? $"<color=#c6f041>+{words}</color>" : gain < 0 ? $"<color=#ff4638>-{words}</color>" : next is null ? "" : "—");
    }
}
