namespace Game;

/// <summary>For scripts, which can't name the type of a component.</summary>
public static class LuaUtil
{
    public static Button? GetButton(SceneObject go) => go.GetComponent<Button>();
}
