/*
 * Draws buttons that move and turn the chosen camera and set the length of a step, the angle and
 * the field of view; nothing is drawn unless SceneStats has the panel on and a camera.
 */
namespace Game;

/// <summary>Moves and turns the camera of <see cref="SceneStats"/> by steps.</summary>
public class CameraControl : GuiPanel
{
    private static readonly (string Name, Vector3 Axis)[] Axes = [("X", Vector3.UnitX), ("Y", Vector3.UnitY), ("Z", Vector3.UnitZ)];

    private string m_input = "";

    /// <summary>Metres.</summary>
    private float m_fdistance = 1;

    /// <summary>Degrees.</summary>
    private float m_fangle = 1;

    protected override void OnGUI()
    {
        if (!SceneStats.IsCameraControllUI || SceneStats.cameraController is not { } camera || !camera)
        {
            return;
        }
        m_input = TextField(SceneStats.GetRectOfChild(0), m_input);
        Read(1, "SetDistance", value => m_fdistance = value);
        Read(2, "SetAngle", value => m_fangle = value);
        Read(3, "SetFiledOfView", value => camera.FieldOfView = value);
        for (var i = 0; i < Axes.Length; i++)
        {
            var (name, axis) = Axes[i];
            // Moving takes slots 4 to 9, two for each axis, and turning 10 to 13, since only X and
            // Y turn. Without a press the step is zero and nothing moves.
            camera.Transform.LocalPosition += axis * m_fdistance * Steps(4 + i * 2, name);
            if (i < 2 && Steps(10 + i * 2, "R" + name) is not 0 and var turns)
            {
                camera.Transform.LocalEulerAngles += axis * m_fangle * turns;
            }
        }
    }

    /// <summary>
    /// Gives 1, -1 or 0. Both buttons are drawn at each call, minus in the given slot and plus in
    /// the next.
    /// </summary>
    private int Steps(int slot, string name) =>
        (Button(SceneStats.GetRectOfChild(slot + 1), name + "+") ? 1 : 0) - (Button(SceneStats.GetRectOfChild(slot), name + "-") ? 1 : 0);

    private void Read(int slot, string caption, Action<float> set)
    {
        // Text that can't be read as a number changes nothing and stays in the field to be
        // corrected.
        if (Button(SceneStats.GetRectOfChild(slot), caption) && SceneStats.TryRead(m_input, out var value))
        {
            set(value);
            m_input = "";
        }
    }
}
