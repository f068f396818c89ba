/*
 * Plain carriers of data with public, changeable fields, except CollisionInfo, whose hit is fixed
 * at construction.
 */
namespace Game;

public class DClass
{
    public int f1;
    public int f2;
}

public class NotiData(string name, object param)
{
    public string evName = name;
    public object evParam = param;
}

public class Injection
{
    public string name;
    public SceneObject value;
}

public class CollisionInfo(RaycastHit hit) : EventArgs
{
    public RaycastHit Hit { get; } = hit;
}
