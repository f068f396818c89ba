using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class GemSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GemSelectUI"] = static () =>
        {
            Inlay();
            GemSelectUI.Open(EquipLibType.ELT.Weapon, 1);
        },
        ["GemSingleUI"] = static () =>
        {
            Inlay();
            GemSingleUI.Open(EquipLibType.ELT.Weapon, 2);
        },
        ["GemComposeUI"] = static () =>
        {
            Inlay();
            GemComposeUI.Open(EquipLibType.ELT.Weapon, 2);
        },
    };

    internal static void Inlay()
    {
        ItemsSamples.Fill();
        GemManager.Instance.equipSlots[0, 1] = new GemEmbedInfo { hole = 2, typeId = 30403, id = 1 };
        GemManager.Instance.equipSlots[0, 2] = new GemEmbedInfo { hole = 3 };
    }
}
