namespace Game;

/// <summary>Small operations that many views share.</summary>
public static partial class UIUtils
{
    private static Transform m_AdvancedFPS;

    /// <summary>How many pixels of the screen one unit of the interface takes.</summary>
    public static float UIScaleFactor { get; set; } = 1;

    /// <summary>The frame-rate counter, made on first use.</summary>
    public static Transform? AdvancedFPS
    {
        get
        {
            if (m_AdvancedFPS == null && ResourceManager.GetInstantiate2Prefab("AdvancedFPSCounter") is { } counter)
            {
                ViewTools.SetParent(null, counter, true, "AdvancedFPSCounter");
                m_AdvancedFPS = counter.Transform;
            }
            return m_AdvancedFPS;
        }
    }

    /// <summary>Silences the sources that don't ask the sound settings, when all sound is off.</summary>
    public static void SwitchAudioVolume()
    {
        if (SystemConfig.IsAudioOn)
        {
            return;
        }
        Silence(CamerasMgr.MainCameraRoot);
        Silence(ClientApp.Instance);

        static void Silence(Component holder)
        {
            if (holder != null && holder.GetComponent<AudioSource>() is { } source)
            {
                source.Volume = 0;
            }
        }
    }

    /// <summary>Keeps a panel inside the screen.</summary>
    /// <param name="x">of its pivot, from the middle of the screen</param>
    /// <param name="pivot">0, 0.5 or 1 in each direction; another one is left alone</param>
    public static void GetBound(ref float x, ref float y, float width_targettran, float height_targettran, Vector2 pivot)
    {
        UIConst.GetRealScreenSize(out var width, out var height);
        x = GetBound(x, width_targettran, (int)width / 2, pivot.X);
        y = GetBound(y, height_targettran, (int)height / 2, pivot.Y);
    }

    /// <summary>Gives a rectangle outside the canvases the size on screen that it would have within them.</summary>
    public static void AdjustScale(RectTransform target)
    {
        target.LocalScale = new Vector3(UIScaleFactor, UIScaleFactor, 1);
        target.SizeDelta /= UIScaleFactor;
    }

    public static void SetHSV(Material material, List<float> colour)
    {
        var hsv = colour is { Count: > 2 } ? new Vector3(colour[0], colour[1], colour[2]) : UIConst.HSV_DEFAULT;
        material.SetFloat(ShaderPIDManager._HueShift, hsv.X);
        material.SetFloat(ShaderPIDManager._Sat, hsv.Y);
        material.SetFloat(ShaderPIDManager._Val, hsv.Z);
    }

    /// <summary>What is larger than the screen keeps its left or lower edge in it.</summary>
    private static float GetBound(float position, float size, float half, float pivot) => pivot is 0 or 0.5f or 1
        ? MathF.Max(MathF.Min(position, half - size * (1 - pivot)), size * pivot - half)
        : position;
}
