namespace Game;

/// <summary>In a scene for creating roles: brings its view when the scene is there.</summary>
public class LoadLevel : Behaviour
{
    protected override void OnEnable()
    {
        LoadingUIView.Close();
        UIManagerControl.Instance.OpenUI("SelectRoleUI", UINodesManager.NormalUIRoot, true);
    }
}
