namespace Engine;

/// <summary>Fills what no solid thing covers with the scene's sky.</summary>
internal static class Sky
{
    private static readonly int TopId = Shader.PropertyToId("skyTop");
    private static readonly int HorizonId = Shader.PropertyToId("skyHorizon");
    private static readonly Material Material = new(Shader.FindBuiltIn("Sky"));
    private static readonly TriangleBuffer Triangles = new();
    private static readonly FlatVertex[] Corners = new FlatVertex[4];
    private static readonly uint[] Indices = [0, 1, 2, 0, 2, 3];

    public static void Draw(Camera camera, SceneSettings settings)
    {
        Material.SetColor(TopId, settings.SkyTop);
        Material.SetColor(HorizonId, settings.Fog ? settings.FogColor : settings.SkyHorizon);
        var distance = camera.FarClip * 0.999f;
        for (var i = 0; i < 4; i++)
        {
            var corner = new Vector3(i is 1 or 2 ? 1 : 0, i < 2 ? 0 : 1, distance);
            Corners[i].Position = camera.ViewportToWorldPoint(corner);
        }
        if (Gpu.Use(Material))
        {
            Triangles.Fill(Corners, Indices);
            Triangles.Draw(0, Indices.Length);
        }
    }
}
