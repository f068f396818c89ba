/*
 * Decides whether the chest of a VIP level can be opened, shows its contents and cost, and sends
 * the request to open it. OpenTreasure is the way in: it checks the chest, opens the window and
 * fills it through Show, which also remembers the chest. OnClickOK later sends the request for
 * that remembered chest, so Show must have run before a press has any effect.
 */
using GameData;

namespace Game;

/// <summary>What lies in the chest of a VIP level, and what it costs to open it.</summary>
public partial class TreasureUIViewModel : ViewModelBase
{
    private const int OpenText = 508009;
    private const int TakenText = 731541;
    private const int CountColor = 405;

    private VipXiaoGuo? VIPEffect;

    public static TreasureUIViewModel? Instance { get; private set; }

    public ObservableCollection<OOItem2Draw> ObatinItems { get; } = [];

    public string BtnOKText { get; set => Set(ref field, value); } = "";

    public bool ConsumeOn { get; set => Set(ref field, value); }

    public SpriteRenderer? ConsumeIcon { get; set => Set(ref field, value); }

    public string ConsumeNum { get; set => Set(ref field, value); } = "";

    /// <summary>Money and experience stand in words above the other things.</summary>
    public string SpecialItemText { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? VIPLevel10 { get; set => Set(ref field, value); }

    public SpriteRenderer? VIPLevel1 { get; set => Set(ref field, value); }

    /// <summary>The chest can be opened now. Says so if it has been.</summary>
    public static bool IsTreasureValid(int vipLevel, VipXiaoGuo dataVIPEffect)
    {
        // A taken chest brings up a toast, so this is no silent test; IsTreasureObtain answers
        // without one.
        if (IsTreasureObtain(vipLevel, dataVIPEffect))
        {
            Toast.Show(TakenText);
            return false;
        }
        // No information on the level's effect counts as not open.
        return VIPManager.Instance.GetVipEffectInfo(vipLevel, dataVIPEffect.effect) is { opened: true };
    }

    public static bool IsTreasureObtain(int vipLevel, VipXiaoGuo dataVIPEffect) =>
        VIPManager.Instance.GetVipEffectInfo(vipLevel, dataVIPEffect.effect) is { boxOpened: true };

    public static void OpenTreasure(int vipLevel, VipXiaoGuo dataVIPEffect)
    {
        if (IsTreasureValid(vipLevel, dataVIPEffect))
        {
            // Must come first: Instance is set in Awake, which the opening brings about.
            UIManagerControl.Instance.OpenUI("TreasureUI", UINodesManager.MiddleUIRoot);
            Instance!.Show(vipLevel, dataVIPEffect);
        }
        else
        {
            UIManagerControl.Instance.HideUI("TreasureUI");
        }
    }

    public void OnClickOK()
    {
        UIManagerControl.Instance.HideUI("TreasureUI");
        if (VIPEffect is { } chest)
        {
            VIPManager.Instance.SendOpenVipBox(chest.effect);
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    private void Show(int vipLevel, VipXiaoGuo chest)
    {
        VIPEffect = chest;
        // Level 12 gives the pictures for 1 and 2.
        VIPLevel10 = GameDataUtils.GetNumIcon10(vipLevel, NumType.Yellow_light, false);
        VIPLevel1 = GameDataUtils.GetNumIcon1(vipLevel, NumType.Yellow_light);
        BtnOKText = Words.Of(OpenText);
        // value2 is the item that pays and value3 how many of it; if either is 0, the cost is
        // hidden.
        ConsumeOn = chest is { value2: > 0, value3: > 0 };
        ConsumeIcon = ConsumeOn ? GameDataUtils.GetItemIcon(chest.value2) : null;
        ConsumeNum = $"{chest.value3}";
        // A lookup gives an empty group for a missing key, so a chest without special items simply
        // leaves the text empty.
        var things = VIPManager.Instance.GetVIPBox(chest.effect).ToLookup(static item => SpecialItem.IsSpecial(item.itemId));
        SpecialItemText = string.Join(", ", things[true].Select(static item =>
            GameDataUtils.GetItemName(item.itemId, true) + TextColorMgr.GetColorByID($"x{item.itemCount}", CountColor)));
        ObatinItems.Clear();
        ObatinItems.Add(things[false].Select(static item => new OOItem2Draw
        {
            ID = item.itemId,
            FrameIcon = GameDataUtils.GetItemFrame(item.itemId),
            ItemIcon = GameDataUtils.GetItemIcon(item.itemId),
            ItemName = Utils.GetItemNum(item.itemId, item.itemCount),
        }));
    }
}
