namespace Game;

/// <summary>The place of one part of an effect in the order of the canvases, or of all below it.</summary>
public class FXSorting : Behaviour
{
    private const int LeastOrder = 2;

    [Saved] private int _SortingOrder;
    [Saved] private bool _IsContainChildren;

    public int SortingOrder
    {
        set
        {
            _SortingOrder = Math.Max(LeastOrder, value);
            ResetDepth();
        }
    }

    public bool IsContainChildren
    {
        set
        {
            _IsContainChildren = value;
            ResetDepth();
        }
    }

    public void ResetDepth()
    {
        if (_IsContainChildren)
        {
            DepthManager.SetDepth(SceneObject, _SortingOrder);
        }
        else
        {
            GetComponent<Renderer>()?.SortingOrder = _SortingOrder;
        }
    }

    protected override void Start() => ResetDepth();
}
