namespace EntitySubSystem;

/// <summary>Steps out of the areas that others are about to strike.</summary>
public interface IWarningManager
{
    void UpdateActor(ActorParent? actor);

    bool ExecuteWarningMessage(Action? successCallBack, Action? moveEndCallBack);

    bool HasWarningMessage();

    void ClearWarningMessage();
}
