namespace Game;

/// <summary>Water that runs down the lens.</summary>
public class WaterEffect() : LensCover(ShaderManager.ImageBlend, "ScreenWater");
