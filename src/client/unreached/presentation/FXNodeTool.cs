namespace Game;

/// <summary>For who makes effects: puts one where another node is.</summary>
public class FXNodeTool : Behaviour
{
    public Transform? ParentNode;

    /// <summary>Of a node anywhere in the scene, where none is given.</summary>
    public string ParentNodeName = "";

    /// <summary>It goes with the node from then on.</summary>
    public bool IsRunning;

    public void ResetPosition()
    {
        if ((ParentNode ?? SceneObject.Find(ParentNodeName)?.Transform) is { } parent)
        {
            ResetPosition(Transform, parent, IsRunning);
        }
        else
        {
            Debuger.Error("parent is null");
        }
    }

    public static void ResetPosition(Transform? fx, Transform? parent, bool isRunning)
    {
        if (fx == null || parent == null)
        {
            Debuger.Error(fx == null ? "fx is null" : "parent is null");
        }
        else if (!isRunning)
        {
            fx.Position = parent.Position;
        }
        else
        {
            fx.SetParent(parent, false);
            (fx.LocalPosition, fx.LocalRotation, fx.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        }
    }
}
