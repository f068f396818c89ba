using Package;

namespace Game;

/// <summary>The gems of the bag that fit an empty hole of the equipment.</summary>
public class GemSelectUI : GemChooser<GemSelectUI>
{
    private EquipLibType.ELT part;
    private int hole;

    public static void Open(EquipLibType.ELT part, int hole)
    {
        if (OpenView() is { } view)
        {
            (view.part, view.hole) = (part, hole);
            view.Fill();
        }
    }

    protected override List<MaterialGem> FindGems() => GemGlobal.GetMaterialGems(part, hole);

    protected override (IEnumerable<string> Gains, bool CanCompose, string Tip) Describe(int item) =>
        (GemGlobal.GetStrAttrs(item), GemGlobal.IsCanCompose(item), GemGlobal.GetComposeGemTip(item));

    protected override void Inlay(MaterialGem gem) => GemManager.Instance.SendGemSysEmbedReq(part, hole, gem.gemId);

    protected override void Compose(int item, bool isAll)
    {
        if (isAll)
        {
            GemGlobal.ComposeGemAll(item);
        }
        else
        {
            GemGlobal.ComposeGemOne(item);
        }
    }
}
