namespace Game;

/// <summary>Thins whatever is in this volume, which hangs before a camera.</summary>
public class TransparencyCulling : Behaviour
{
    protected override void OnTriggerEnter(Collider other) => ShaderEffectUtils.SetIsNearCamera(other.SceneObject, true);

    protected override void OnTriggerExit(Collider other) => ShaderEffectUtils.SetIsNearCamera(other.SceneObject, false);
}
