namespace Game;

/// <summary>Comes and goes with all that belongs to it: a gate, a bridge.</summary>
public class EmergeGear : GearParent
{
    private readonly List<Transform> result = [];

    protected override void Awake()
    {
        base.Awake();
        SceneObject.GetComponentsInChildren(true, result);
    }

    protected override void OnStateChanged() => result.ForEach(node => node.SceneObject.SetActive(IsUp));
}
