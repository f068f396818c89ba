/*
 * Draws a row of three switches, and below it a list of tools for scenes and one for effects, each
 * shown while its static flag is set. Turning on either list makes sure of a free camera, which
 * both share through cameraController. The text fields keep their content between redraws and are
 * read when a button beside them is pressed. The panel and its camera outlive a change of scene;
 * destroying the panel clears the flags and removes the camera.
 */
using System.Globalization;

namespace Game;

/// <summary>Scenes by their names, effects by their numbers, and a camera that goes anywhere.</summary>
public class SceneStats : GuiPanel
{
    public static bool IsSceneUI, IsCameraControllUI, IsFXUI;
    public static Camera? cameraController;

    private static readonly Vector3 EffectView = new(0, 0, -30);

    private bool fps;
    private string m_sceneInput = "", m_fxInput = "";

    protected override void Awake() => KeepOnLoad(SceneObject);

    /// <summary>The game's own camera is seen again.</summary>
    protected override void OnDestroy()
    {
        // The flags are static and would otherwise stay set after the panel is gone.
        IsSceneUI = IsCameraControllUI = IsFXUI = false;
        if (cameraController)
        {
            Destroy(cameraController.SceneObject);
        }
    }

    protected override void OnGUI()
    {
        // The flag is flipped only on a press, because && stops before it otherwise, and the
        // camera is made only when the flag turns on. Turning it off leaves the camera in place.
        if (Button(GetRectOfSwitch(0), "SceneUI") && (IsSceneUI = !IsSceneUI))
        {
            CreateCamera(Vector3.Zero);
        }
        if (Button(GetRectOfSwitch(1), "CameraUI"))
        {
            IsCameraControllUI = !IsCameraControllUI;
        }
        if (Button(GetRectOfSwitch(2), "FXUI") && (IsFXUI = !IsFXUI))
        {
            CreateCamera(EffectView);
        }
        if (IsSceneUI)
        {
            ShowScenes();
        }
        if (IsFXUI)
        {
            ShowEffects();
        }
    }

    /// <summary>
    /// Two columns below the switches: child 3 lies at x = 180 and y = 200.
    /// </summary>
    internal static Rect GetRectOfChild(int i) => new(i % 2 * 160 + 20, i / 2 * 50 + 150, 150, 45);

    /// <summary>
    /// The decimal point doesn't depend on the machine's language: "1.5" is read as 1.5 everywhere.
    /// </summary>
    internal static bool TryRead(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);

    private static Rect GetRectOfSwitch(int i) => new(i * 160 + 20, 0, 150, 55);

    private static void CreateCamera(Vector3 place)
    {
        // An existing camera stays where it is, so place counts only for the first call. Opening
        // effects after scenes doesn't move it to EffectView; ResetCamera does.
        if (cameraController)
        {
            return;
        }
        var node = new SceneObject("CameraController");
        KeepOnLoad(node);
        node.Transform.LocalPosition = place;
        node.AddComponent<CameraControl>();
        cameraController = node.AddComponent<Camera>();
        (cameraController.FarClip, cameraController.Depth) = (10000, 1);
    }

    private void ShowScenes()
    {
        m_sceneInput = TextField(GetRectOfChild(0), m_sceneInput);
        if (Button(GetRectOfChild(1), "LoadScene"))
        {
            Scenes.Load(m_sceneInput.Trim());
        }
        if (Button(GetRectOfChild(2), "CreateCamera"))
        {
            CreateCamera(Vector3.Zero);
        }
        if (Button(GetRectOfChild(3), "FPS") && UIUtils.AdvancedFPS is { } counter)
        {
            // Starts from false, so the first press shows the counter; without a counter the flag
            // isn't flipped.
            counter.SceneObject.SetActive(fps = !fps);
        }
        if (Button(GetRectOfChild(4), "FPS_X") && TryRead(m_sceneInput, out var x) && UIUtils.AdvancedFPS is { } moved)
        {
            // Only X comes from the field; Y is kept, and FPS_Y does the reverse.
            moved.LocalPosition = new Vector3(x, moved.LocalPosition.Y, 0);
        }
        if (Button(GetRectOfChild(5), "FPS_Y") && TryRead(m_sceneInput, out var y) && UIUtils.AdvancedFPS is { } lifted)
        {
            lifted.LocalPosition = new Vector3(lifted.LocalPosition.X, y, 0);
        }
        if (Button(GetRectOfChild(6), "Frame"))
        {
            FPSManager.Instance.FPSLimitOff();
        }
    }

    private void ShowEffects()
    {
        m_fxInput = TextField(GetRectOfChild(0), m_fxInput);
        if (Button(GetRectOfChild(1), "PlayFX") && TryRead(m_fxInput, out var effect))
        {
            // The number is read as a float and cut to an integer, so "12.7" plays effect 12.
            FXManager.Instance.PlayFXOfDisplay((int)effect, null, Vector3.Zero, Quaternion.Identity);
        }
        if (Button(GetRectOfChild(2), "ResetCamera") && cameraController)
        {
            cameraController.Transform.LocalPosition = EffectView;
        }
    }
}
