namespace Game;

/// <summary>A part of an effect that strong devices show.</summary>
public class FXLOD : Behaviour
{
    /// <summary>The least quality level that shows it.</summary>
    public FXLODLevel MinLOD = FXLODLevel.Middle;

    public enum FXLODLevel
    {
        Middle = 250,
        High = 300,
    }

    /// <param name="isLowLod">the effect is somebody else's</param>
    public void Init(bool isLowLod) =>
        SceneObject.SetActive((isLowLod ? GameLevelManager.LODLevel.Normal : GameLevelManager.GameLevelVariable.LODLEVEL) >= (int)MinLOD);
}
