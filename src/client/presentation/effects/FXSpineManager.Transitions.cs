namespace Game;

/// <summary>What covers a change of scene that shows no loading view.</summary>
public partial class FXSpineManager
{
    public void ShowBattleStart1(int sceneID, Action action)
    {
        UIManagerControl.Instance.HideAll();
        action?.Invoke();
    }

    public void ShowBattleStart2(Action action) => action?.Invoke();
}
