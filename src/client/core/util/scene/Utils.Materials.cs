namespace Game;

// A renderer's own copies: what changes here changes on no other. A missing renderer is ignored.
public static partial class Utils
{
    public static Material? GetShareMaterial(Renderer? render) => render ? render.Material : null;

    public static Material?[]? GetShareMaterials(Renderer? render) => render ? render.Materials : null;

    public static void SetShareMaterial(Renderer render, Material mat)
    {
        if (render)
        {
            render.Material = mat;
        }
    }

    public static void SetShareMaterials(Renderer render, Material[] mats)
    {
        if (render)
        {
            render.Materials = mats;
        }
    }

    /// <summary>The same material for every part.</summary>
    public static void SetShareMaterials(Renderer render, Material commonMat)
    {
        if (render)
        {
            render.SharedMaterials = Array.ConvertAll(render.SharedMaterials, _ => commonMat);
        }
    }

    /// <summary>Roles have no light of their own: there is none to switch or to turn.</summary>
    public static SceneObject? RoleLight => null;

    public static void EnableRoleLight(bool isShow)
    {
    }

    public static void SetRoleLightRotation(bool isReset, float rotateY)
    {
    }
}
