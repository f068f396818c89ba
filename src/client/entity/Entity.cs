using Package;

namespace Game;

/// <summary>Anything that the server reports on a map.</summary>
public abstract class Entity
{
    public abstract void OnCreate(MapObjInfo info, bool isClient);

    public abstract void OnDestroy();

    public abstract void OnEnterField();

    public abstract void OnLeaveField();

    public abstract void CreateActor();
}
