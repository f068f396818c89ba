using Game;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ComposingSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["MeltingPotUI"] = static () =>
        {
            ItemsSamples.Fill();
            UIManagerControl.Instance.OpenUI("MeltingPotUI");
        },
    };
}
