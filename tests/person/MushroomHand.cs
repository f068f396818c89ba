#nullable enable
using Engine;
using Game;

namespace Play;

public static class MushroomHand
{
    /// <summary>A mushroom that can be hit: any but bombs, or one of a kind.</summary>
    public static RectTransform? FindGrown(this MushroomHitUI game, int kind = 0) => game.GetComponentsInChildren<MushroomHitItem>()
        .Where(item => kind == 0 ? item.mushroomId is not (0 or 3) : item.mushroomId == kind)
        .Select(static item => (RectTransform)item.Transform.Find("BtnHit")!)
        .FirstOrDefault(static button => button.SceneObject.ActiveSelf);
}
