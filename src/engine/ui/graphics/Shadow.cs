namespace Engine;

/// <summary>A drop shadow.</summary>
public sealed class Shadow : EdgeEffect
{
    /// <summary>What has an outline throws the shadow of the outline.</summary>
    internal override void Apply(Geometry geometry)
    {
        var silhouette = geometry.FaceStart > 0 ? geometry.FaceStart : geometry.VertexCount;
        geometry.CopyBehind(0, silhouette, EffectDistance, EffectColor);
    }
}
