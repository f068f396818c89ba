using GameData;

namespace Game;

/// <summary>What an effect covers: one shape, or two of which the second is added to the first or cut out of it.</summary>
public readonly struct EffectArea
{
    private readonly GraghMessage? first;
    private readonly GraghMessage? second;
    private readonly bool isCutOut;

    public EffectArea(Effect effect, XPoint basePoint)
    {
        var point = basePoint.ApplyOffset(effect.offset).ApplyOffset(effect.offset2).ApplyForwardFix(effect.forwardFixAngle);
        first = GraghMessage.Of(point, effect.range);
        second = GraghMessage.Of(point, effect.range2);
        isCutOut = effect.range2 is [< 0, ..];
    }

    /// <summary>What is cut out counts as covered.</summary>
    public IEnumerable<GraghMessage> Shapes => new[] { first, isCutOut ? null : second }.OfType<GraghMessage>();

    public bool Covers(Vector3 position, float hitRange)
    {
        var isInFirst = first?.InArea(position, hitRange) == true;
        var isInSecond = second?.InArea(position, hitRange) == true;
        return isCutOut ? isInFirst && !isInSecond : isInFirst || isInSecond;
    }
}
