namespace EntitySubSystem;

/// <summary>Steps out of the areas that others are about to strike.</summary>
public interface IWarningManager
{
    /// <summary>Forgets the warning, whether there is a way out or not.</summary>
    bool ExecuteWarningMessage(Action? successCallBack, Action? moveEndCallBack);

    bool HasWarningMessage();

    void ClearWarningMessage();
}
