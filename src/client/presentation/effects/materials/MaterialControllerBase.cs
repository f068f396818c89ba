namespace Game;

/// <summary>
/// Part of an effect that changes how the one looks whom it is played on: frozen, dissolving, glowing. One at a time has a
/// model; its own materials return with the end of the last.
/// </summary>
public abstract class MaterialControllerBase : Behaviour
{
    /// <summary>What the model shows. Each renderer gets a copy.</summary>
    public Material? mat;

    /// <summary>The copies that the effect animates.</summary>
    private readonly List<Material> shown = [];
    private BorrowedLook look = new();
    private MaterialControllerMark? mark;

    /// <summary>Another one has taken the model over.</summary>
    private bool isOver;

    /// <summary>False waits until the model is free.</summary>
    protected abstract bool TakesOver { get; }

    /// <summary>A renderer's materials from now on. What the effect animates is to be added to the list.</summary>
    protected abstract Material?[] Change(Material?[] own, Material wanted, List<Material> animated);

    /// <summary>Reads what the animation starts from.</summary>
    protected virtual void InitValue(Material wanted)
    {
    }

    /// <summary>Writes what the animation has changed.</summary>
    protected abstract void Animate(Material material);

    protected override void OnEnable() => isOver = false;

    protected override void Update()
    {
        if (!isOver && !mark && mat is { } wanted)
        {
            Begin(wanted);
        }
        shown.ForEach(Animate);
    }

    protected override void OnDisable()
    {
        if (mark)
        {
            mark.Current = null;
        }
        look.GiveBack();
        Forget();
    }

    private void Begin(Material wanted)
    {
        if (GetComponentInParent<ActorFX>()?.HostRoot is not { } root || !root)
        {
            return;
        }
        var onModel = XUtility.AddMissingComponent<MaterialControllerMark>(root.SceneObject);
        if (onModel.Current is { } owner && owner)
        {
            if (!TakesOver)
            {
                return;
            }
            // The model's own materials go from hand to hand.
            (look, owner.look) = (owner.look, look);
            owner.isOver = true;
            owner.Forget();
        }
        (mark, onModel.Current) = (onModel, this);
        InitValue(wanted);
        look.Take(root.SceneObject, own => Change(own, wanted, shown));
    }

    private void Forget()
    {
        shown.Clear();
        mark = null;
    }
}
