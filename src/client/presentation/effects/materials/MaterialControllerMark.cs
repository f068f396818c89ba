namespace Game;

/// <summary>Remembers on a model who has changed its materials.</summary>
public class MaterialControllerMark : Behaviour
{
    [NotSaved] public MaterialControllerBase? Current;
}
