namespace Game;

/// <summary>The magic gems of the bag that an ornament accepts.</summary>
public class MagicGemSelectUI : GemChooser<MagicGemSelectUI>
{
    private const int MagicGem = 13; // first type

    private int m_CurMagicID;
    private int currSlot;
    private List<int> m_lst_secondTypes = [];

    public static void Open(int magic, int slot, List<int> kinds)
    {
        if (OpenView() is { } view)
        {
            (view.m_CurMagicID, view.currSlot, view.m_lst_secondTypes) = (magic, slot, kinds);
            view.Fill();
        }
    }

    protected override List<MaterialGem> FindGems() =>
    [
        .. from kind in m_lst_secondTypes
           from goods in BackpackManager.Instance.GetGoodByType(MagicGem, kind)
           select new MaterialGem(goods.GetItemId(), goods.GetLongId(), goods.GetCount()),
    ];

    protected override (IEnumerable<string> Gains, bool CanCompose, string Tip) Describe(int item) =>
        (MagicGemGlobal.GetStrAttrs(item), MagicGemGlobal.IsCanCompose(item), MagicGemGlobal.GetComposeGemTip(item));

    protected override void Inlay(MaterialGem gem) => MagicGemManager.Instance.Send_MagicInlayOrRemoveStoneReq(
        m_CurMagicID, MagicGemManager.EMagicBoneOprateType.Embed, currSlot, gem.typeId);

    protected override void Compose(int item, bool isAll)
    {
        if (isAll)
        {
            MagicGemGlobal.ComposeGemAll(item);
        }
        else
        {
            MagicGemGlobal.ComposeGemOne(item);
        }
    }
}
