namespace Engine;

/// <summary>Changes the picture of the graphic on the same object.</summary>
public abstract class GraphicEffect : Behaviour
{
    internal abstract void Apply(Geometry geometry);

    protected void MarkGraphic() => GetComponent<Graphic>()?.MarkGeometry();

    protected override void OnEnable() => MarkGraphic();

    protected override void OnDisable() => MarkGraphic();
}
