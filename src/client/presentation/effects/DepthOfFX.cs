namespace Game;

/// <summary>The place of an effect in the order of the canvases.</summary>
public class DepthOfFX : Behaviour
{
    private const int LeastOrder = 2;

    [Saved] private int _SortingOrder;

    public int SortingOrder
    {
        set
        {
            _SortingOrder = Math.Max(LeastOrder, value);
            ResetDepth();
        }
    }

    public void ResetDepth() => DepthManager.SetDepth(SceneObject, _SortingOrder);

    protected override void OnEnable() => ResetDepth();
}
